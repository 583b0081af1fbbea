/*
 * Draws two tabs over one boolean of the store, and nothing at all while the category is not
 * selected. The choice lives in the store: a press on the other tab calls togglePriceFilter, and
 * the observer draws the tabs again when the flag changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { TUSLAN_WHITE_1 } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { useFindCouponsNewStore } from './FindCouponsNewStore';

/** Switches the Tuslan category between coupons for coins alone and coupons that also cost money. */
export const SegmentCategoryFilter = observer(function SegmentCategoryFilter() {
  const store = useFindCouponsNewStore();
  if (!store.isSegmentCatagorySelected) return null;

  // The label colour is worked out from this same value, so the text stays matched to the pill
  // when a user brings their own secondary colour.
  const backgroundColor = store.rootStore.userInfoStore.secondaryColor ?? theme.tint;
  // The toggle is not told which tab was pressed, so onSelect has to drop a press on the tab that
  // is already selected.
  const selected = store.segmentCatagoryOnlyCostsHealthCoinsSelected ? 'coins' : 'money';
  return (
    <SegmentedTabs
      tabs={[
        { value: 'coins', label: t('tuslanShop.tuslanCatagory.withOnlyHealthCoins'), testID: 'priceFilter-coins' },
        { value: 'money', label: t('tuslanShop.tuslanCatagory.withRegularPayment'), testID: 'priceFilter-money' },
      ]}
      selected={selected}
      onSelect={(value) => value !== selected && void store.togglePriceFilter()}
      indicatorColor={TUSLAN_WHITE_1}
      labelStyle={{ color: readableOn(backgroundColor) }}
      selectedLabelStyle={styles.selectedLabel}
      style={[styles.pill, { backgroundColor }]}
    />
  );
});

const styles = StyleSheet.create({
  pill: { marginHorizontal: '8%', marginTop: 12, marginBottom: 6 },
  selectedLabel: { color: theme.accentText },
});
