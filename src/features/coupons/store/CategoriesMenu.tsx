import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { isSameId } from '@/core/isSameId';
import { theme } from '@/editions/theme';
import { useBackToFold } from '@/navigation/useOwnBack';
import type { CategoryId } from '../catalogue/contract';
import { CategoriesLoader, CategoriesMenuHorizontal } from '../categories/CategoriesMenuHorizontal';
import { CategoriesMenuItem, ROW_HEIGHT } from '../categories/CategoriesMenuItem';
import { getStripElements } from '../categories/stripElements';
import { FIND_COUPONS_STRIP_CATEGORIES_BUTTON } from '../categories/stripTypes';
import { useFindCouponsNewStore } from './FindCouponsNewStore';

const NUMBER_OF_COLUMNS = 4;
const RESIZE = { duration: 600, easing: Easing.inOut(Easing.ease) };
/** The strip returns while the menu is still shrinking. */
const CLOSE_DELAY_MILLISEC = 400;

/** The store's categories: a strip that its first button unfolds into a grid. */
export const CategoriesMenu = observer(function CategoriesMenu() {
  const store = useFindCouponsNewStore();
  const [phase, setPhase] = useState<'strip' | 'open' | 'closing'>('strip');
  const items = getStripElements(store.categories, store.rootStore.userInfoStore.segmentId);

  const height = ROW_HEIGHT * (phase === 'open' ? Math.ceil(items.length / NUMBER_OF_COLUMNS) : 1);
  const animatedHeight = useAnimatedStyle(() => ({ height: withTiming(height, RESIZE) }));
  useEffect(() => {
    if (phase !== 'closing') return undefined;
    const timer = setTimeout(() => setPhase('strip'), CLOSE_DELAY_MILLISEC);
    return () => clearTimeout(timer);
  }, [phase]);

  useBackToFold(phase === 'open', () => setPhase('closing'));

  function press(categoryId: CategoryId) {
    const isMenuButton = categoryId === FIND_COUPONS_STRIP_CATEGORIES_BUTTON;
    if (phase === 'open') setPhase('closing');
    else if (isMenuButton) setPhase('open');
    if (!isMenuButton) void store.setSelectedCategoryId(categoryId);
  }

  const isSelected = (categoryId: CategoryId) =>
    categoryId === FIND_COUPONS_STRIP_CATEGORIES_BUTTON || isSameId(store.activeCategoryId, categoryId);

  if (items.length === 0 && !store.isFetching) return null;
  return (
    <Animated.View style={[styles.menu, animatedHeight]}>
      {phase !== 'strip' ? (
        <ScrollView
          testID="categoriesExpanded"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.grid}
        >
          {items.map((item) => (
            <View key={item.categoryId} style={styles.column}>
              <CategoriesMenuItem
                item={item}
                isSelected={isSelected(item.categoryId)}
                onPress={() => press(item.categoryId)}
              />
            </View>
          ))}
        </ScrollView>
      ) : store.isFetching ? (
        <CategoriesLoader />
      ) : (
        <CategoriesMenuHorizontal items={items} activeCategoryId={store.activeCategoryId} onPressItem={press} />
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  menu: { maxHeight: '60%', overflow: 'hidden', borderBottomWidth: 1, borderColor: theme.border },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  column: { width: `${100 / NUMBER_OF_COLUMNS}%`, alignItems: 'center' },
});
