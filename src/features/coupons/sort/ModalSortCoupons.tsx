import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { getClientName } from '@/editions/appName';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { optionTexts, type SortChoice } from './SortChoice';

/** The sheet of sort options. */
export const ModalSortCoupons = observer(function ModalSortCoupons({ store }: { store: SortChoice }) {
  return (
    <BottomSheet
      isVisible={store.modalSortCouponsIsVisible}
      onClose={store.close}
      title={t('modalSortCoupons:title')}
      testID="sortSheet"
    >
      <Options sortOptionId={store.sortOptionId} onConfirm={store.confirm} />
    </BottomSheet>
  );
});

// Mounted with each opening, so a pick that was not confirmed is forgotten.
function Options({ sortOptionId, onConfirm }: { sortOptionId: number; onConfirm: (sortOptionId: number) => void }) {
  const [picked, setPicked] = useState(sortOptionId);
  const options = optionTexts.map(({ sortOptionId: value, text }) => ({
    value,
    label: t(text, { client: getClientName() }),
    testID: `sortOption-${value}`,
  }));
  return (
    <>
      <RadioGroup
        options={options}
        value={picked}
        onChange={setPicked}
        accessibilityLabel={t('modalSortCoupons:title')}
        style={styles.options}
      />
      <PendrixButton text={t('SyncSmartScale:button')} testID="sortConfirm" onPress={() => onConfirm(picked)} />
    </>
  );
}

const styles = StyleSheet.create({
  options: { marginBottom: 20, paddingTop: 10, borderTopWidth: 1, borderColor: theme.border },
});
