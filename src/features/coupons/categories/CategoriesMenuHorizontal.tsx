/*
 * Draws the horizontal strip of categories and scrolls it so that the chosen one sits in the
 * middle where there is room. The active id gives an index, the index gives a scroll offset, and
 * that offset is applied both when it changes and when the content is measured. A press only
 * reports the id to the host, which answers with a new `activeCategoryId`.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { isSameId } from '@/core/isSameId';
import { getScreenDimensions } from '@/editions/scale';
import { layoutDirection } from '@/platform/layoutDirection';
import { List } from '@/ui/lists/List';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import type { CategoryId } from '../catalogue/contract';
import { CategoriesMenuItem, DISC_SIZE, ROW_HEIGHT, STRIP_CELL_WIDTH } from './CategoriesMenuItem';
import type { StripElement } from './stripElements';

interface Props {
  items: StripElement[];
  activeCategoryId: CategoryId | undefined;
  onPressItem: (categoryId: CategoryId) => unknown;
}

/** The strip of categories, which keeps the chosen one in its middle. */
export function CategoriesMenuHorizontal({ items, activeCategoryId, onPressItem }: Props) {
  const list = useRef<FlatList<StripElement>>(null);
  // It is -1 when no element has the active id: then no item is marked and the strip rests at its
  // start.
  const selectedIndex = items.findIndex(({ categoryId }) => isSameId(activeCategoryId, categoryId));
  // The middle of the chosen cell minus half a window. In a window of 400 a cell is 80 wide, so
  // index 4 gives 4.5 * 80 - 200 = 160, while index 1 gives -80, which is raised to 0.
  const fromStart = Math.max(0, (selectedIndex + 0.5) * STRIP_CELL_WIDTH - getScreenDimensions().width / 2);
  const offset = layoutDirection.toScrollOffset(fromStart);

  // Moves with an animation, for a choice made while the strip is shown. The first placement comes
  // from `onContentSizeChange`, without animation, because a list cannot scroll to cells that are
  // not laid out yet.
  useEffect(() => {
    list.current?.scrollToOffset({ offset });
  }, [offset]);

  return (
    // The role is not the list's own: TalkBack would no longer know it as one that scrolls.
    <View role="tablist">
      <List
        ref={list}
        horizontal
        data={items}
        extraData={selectedIndex}
        keyExtractor={({ categoryId }) => String(categoryId)}
        renderItem={({ item, index }) => (
          <CategoriesMenuItem
            item={item}
            isSelected={index === selectedIndex}
            onPress={() => onPressItem(item.categoryId)}
          />
        )}
        onContentSizeChange={() => list.current?.scrollToOffset({ offset, animated: false })}
        testID="categoryStrip"
        style={styles.strip}
      />
    </View>
  );
}

/** Stands in for the strip while the categories load. */
export function CategoriesLoader() {
  // Five cells of a fifth of the window each fill its width exactly.
  return (
    <Skeleton testID="categoriesLoader" style={[styles.strip, styles.bones]}>
      {Array.from({ length: 5 }, (_, index) => (
        <View key={index} style={styles.cell}>
          <Bone width={DISC_SIZE} height={DISC_SIZE} radius={DISC_SIZE / 2} />
          <Bone width={44} height={10} />
        </View>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: ROW_HEIGHT },
  bones: { flexDirection: 'row' },
  cell: { width: STRIP_CELL_WIDTH, alignItems: 'center', gap: 8, paddingTop: 4 },
});
