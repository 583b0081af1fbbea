/*
 * Draws the menu store's features as a grid inside a modal. The open flag and the load's status
 * decide what is seen: nothing during a fetch, then a failure with a retry, a notice for an empty
 * list, or the cells. A pressed cell hands its item back to the store, which navigates and closes
 * the menu.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Modal } from '@/ui/modals/Modal';
import { Siblings } from '@/ui/states/Boundary';
import { FailedState } from '@/ui/states/FailedState';
import { TextRegular } from '@/ui/text/texts';
import type { MenuItem } from './contract';
import { useFeaturesMenuCorvenaOrgStore } from './StoreMenuCorvenaOrg';

function Cell({ item, onPress }: { item: MenuItem; onPress: () => void }) {
  const name = isRightToLeft() ? item.name : item.nameEng;
  // Puts each word on a line of its own under the picture, while the aria-label keeps the name
  // unbroken. Both names are optional, and an item without one shows just its picture.
  const wordPerLine = name?.replaceAll(' ', '\n');
  // In left-to-right layout an ampersand also ends its line: "Arts&Crafts" becomes "Arts &" above
  // "Crafts".
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <CommonImage source={{ uri: item.icon }} widthPercentage={14} ratio={item.ratio} />
      <TextRegular isCentered isWithoutScale color={BLACK}>
        {isRightToLeft() ? wordPerLine : wordPerLine?.replaceAll('&', ' &\n')}
      </TextRegular>
    </Pressable>
  );
}

/** The features menu. Opened while it is still loading, it appears when the answer arrives. */
export const MenuCorvenaOrg = observer(function MenuCorvenaOrg() {
  const store = useFeaturesMenuCorvenaOrgStore();
  // The open flag stays set during a retry, so the modal hides while the load is fetching and
  // returns with the result without another press.
  return (
    <Modal
      isUsableAtOnce
      isVisible={store.isOpenMenu && !store.load.isFetching}
      onBackdropPress={store.close}
      accessibilityLabel={t('NavigationCorvenaOrg:tabBarTop.menu')}
      style={styles.card}
    >
      {store.load.status === 'failed' && <FailedState error={store.load.error} onRetry={store.getMenuFeatures} />}
      {store.load.status === 'ready' && store.featuresMenu.length === 0 && (
        <TextRegular isCentered style={styles.empty}>
          {t('navigation:featuresMenu.empty')}
        </TextRegular>
      )}
      <View style={styles.grid}>
        <Siblings subject={store.featuresMenu}>
          {store.featuresMenu.map((item, index) => (
            <Cell key={index} item={item} onPress={() => store.choose(item)} />
          ))}
        </Siblings>
      </View>
    </Modal>
  );
});

/**
 * Three cells of 33.33% add up to 99.99%, so they fit in one row and the fourth wraps.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 8, paddingVertical: 8, borderRadius: theme.radius.card },
  grid: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', alignItems: 'center', gap: 8, paddingVertical: 24, borderRadius: theme.radius.field },
  pressed: { backgroundColor: theme.tint },
  empty: { padding: 24 },
});
