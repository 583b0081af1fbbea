import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { TextMed } from '@/ui/text/texts';
import type { SortChoice } from './SortChoice';

interface Props {
  store: SortChoice;
  /** A centred pill with a label, in place of the bare icon. */
  isFromCollectionScreen?: boolean;
}

/** Opens the sort sheet. It wears a red dot while its list is sorted. */
export const SortButton = observer(function SortButton({ store, isFromCollectionScreen }: Props) {
  const title = t('modalSortCoupons:collectionButton:title');
  return (
    <PlatformTouchable
      accessibilityLabel={store.isSortedCoupons ? t('modalSortCoupons:button.sorted') : title}
      testID="sortButton"
      hitSlop={4}
      onPress={store.open}
      style={[styles.pill, isFromCollectionScreen && styles.labelled]}
    >
      {isFromCollectionScreen && <TextMed color={theme.text}>{title}</TextMed>}
      <Icon name="swap-vertical" size={20} color={theme.accentText} />
      {store.isSortedCoupons && <View testID="sortRedDot" style={styles.redDot} />}
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  pill: {
    minWidth: 42,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 21,
    borderWidth: 1,
    borderColor: theme.border,
    backgroundColor: theme.surface,
  },
  labelled: { alignSelf: 'center', minWidth: 135, marginVertical: 8, boxShadow: theme.shadow.card },
  redDot: {
    position: 'absolute',
    top: -2,
    start: 2,
    width: 11,
    height: 11,
    borderRadius: 7,
    backgroundColor: '#FE0000',
  },
});
