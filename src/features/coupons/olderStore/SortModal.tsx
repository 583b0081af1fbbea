import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Modal } from '@/ui/modals/Modal';
import { TitleBig } from '@/ui/text/texts';
import {
  FIND_COUPONS_SORT_DISTANCE,
  FIND_COUPONS_SORT_NEW_TO_OLD,
  FIND_COUPONS_SORT_SCORE,
  findCity,
  getSortTypeDisplay,
} from './filters';

const OFFERED = [FIND_COUPONS_SORT_SCORE, FIND_COUPONS_SORT_DISTANCE, FIND_COUPONS_SORT_NEW_TO_OLD];

/** The older store's three sorts. A choice closes it and reloads. */
export const SortModal = observer(function SortModal() {
  const store = useRootStore().screens.storeFindCoupons;
  const title = t('findCoupons:sortModal.header');
  const close = () => store.setIsSortModalOpen(false);

  function choose(selectedSort: number) {
    close();
    // Without a place nothing is nearest. "Near me" asks for it, and says so if there is none.
    const isPlaceMissing =
      selectedSort === FIND_COUPONS_SORT_DISTANCE &&
      !findCity(store.selectedLocation) &&
      !store.rootStore.userInfoStore.locationCoord;
    void (isPlaceMissing ? store.showNearMe() : store.getScreenData({ selectedSort }));
  }

  return (
    <Modal
      isUsableAtOnce
      isVisible={store.isSortModalOpen}
      onBackdropPress={close}
      accessibilityLabel={title}
      style={styles.card}
    >
      <TitleBig role="heading" isCentered color={theme.text}>
        {title}
      </TitleBig>
      <RadioGroup
        options={OFFERED.map((value) => ({ value, label: getSortTypeDisplay(value), testID: `sortType-${value}` }))}
        value={store.selectedSort}
        onChange={choose}
        accessibilityLabel={title}
      />
      <PendrixButton variant="outlined" text={t('findCoupons:sortModal.close')} onPress={close} />
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 14, borderRadius: theme.radius.card },
});
