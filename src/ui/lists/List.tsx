import { observer } from 'mobx-react-lite';
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { isIos } from '@/platform/device';
import { layoutDirection } from '@/platform/layoutDirection';
import { Spinner } from '@/ui/states/Spinner';
import { Boundary, Siblings } from '../states/Boundary';
import { FailedState } from '../states/FailedState';
import { RowsSkeleton } from '../states/ListSkeletons';
import type { Loadable } from '../states/LoadState';
import { EachTimeSeen } from './EachTimeSeen';
import { ListCell } from './ListCell';
import { MisplacedRow } from './onScreen';

export interface ListProps<Item> extends Omit<
  FlatListProps<Item>,
  'data' | 'onEndReached' | 'ListHeaderComponent' | 'ListFooterComponent'
> {
  data: readonly Item[] | undefined;
  /** The load of the first page. Until it is ready, the placeholder or the failure stands under the header. */
  load?: Loadable;
  placeholder?: ReactElement;
  /** Asks for the next page. Never called while the list is empty or a page is loading. */
  onEndReached?: () => void;
  isLoadingMore?: boolean;
  /** Give it after a next page failed: the list ends in a retry button. */
  onRetryMore?: () => void;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  ref?: Ref<FlatList<Item>>;
}

/**
 * The rows' keys, each its own: React leaves rows that share a key standing when their items go. A row that cannot tell
 * its key, or tells another's, is known by its place, and left to `renderItem`: it may be drawn all the same.
 */
function keysOf<Item>(items: readonly Item[], keyExtractor: (item: Item, index: number) => string): string[] {
  const taken = new Set<string>();
  return items.map((item, index) => {
    let key = '';
    try {
      key = keyExtractor(item, index);
    } catch {}
    if (!key || taken.has(key)) return `row ${index}`;
    taken.add(key);
    return key;
  });
}

/** A `FlatList` with its loading, failed and paging states. `ListEmptyComponent` shows only after a good load. */
export const List = observer(function List<Item>({
  data,
  renderItem,
  keyExtractor,
  load,
  placeholder = <RowsSkeleton />,
  onEndReached,
  isLoadingMore,
  onRetryMore,
  ListEmptyComponent,
  ListHeaderComponent,
  ListFooterComponent,
  contentContainerStyle,
  onScroll,
  ref,
  ...listProps
}: ListProps<Item>) {
  const status = load?.status ?? 'ready';
  // The copy makes this component observe the items; the list inside does not.
  const loadedItems = status === 'ready' && data ? [...data] : [];
  const [brokenItems, setBrokenItems] = useState<ReadonlySet<Item>>(new Set());
  const isBroken = loadedItems.length > 0 && loadedItems.every((item) => brokenItems.has(item));
  const items = isBroken ? [] : loadedItems;
  const keys = keyExtractor && keysOf(items, keyExtractor);

  function tryAgain() {
    setBrokenItems(new Set());
    load?.retry();
  }

  const askForMore = items.length > 0 && !isLoadingMore && !onRetryMore ? onEndReached : undefined;
  const withoutItems = {
    loading: placeholder,
    failed: <FailedState error={load?.error} onRetry={() => load?.retry()} />,
    ready: ListEmptyComponent,
  };

  // A browser's list misreads its offsets right to left: it would drop cards in sight and never reach its end. A phone's
  // takes a short row that nobody has seen for one at its end, and asks only once.
  // So a row draws all its cards, and a marker tells when the end shows.
  const rowProps = {
    disableVirtualization: true,
    initialNumToRender: Math.max(items.length, 1),
    showsHorizontalScrollIndicator: false,
  };
  const endMarker = listProps.horizontal && onEndReached && (
    <EachTimeSeen key={items.length} onSeen={() => askForMore?.()} style={styles.endMarker} />
  );

  const footer = (
    <>
      {endMarker}
      {isLoadingMore && (
        <View style={styles.more}>
          <Spinner />
        </View>
      )}
      {!isLoadingMore && onRetryMore && <FailedState isCompact onRetry={onRetryMore} />}
      <Siblings subject={data}>{ListFooterComponent}</Siblings>
    </>
  );

  // What its cards need to know where they are.
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => list.current as FlatList<Item>);
  const [row] = useState({ list, moved: 0 });
  const isMisplaced = listProps.horizontal && layoutDirection.isRtl && isIos();
  const followRow: typeof onScroll = (event) => {
    row.moved = layoutDirection.getMoved(event.nativeEvent);
    onScroll?.(event);
  };

  return (
    <MisplacedRow value={isMisplaced ? row : undefined}>
      <FlatList
        ref={list}
        onScroll={isMisplaced ? followRow : onScroll}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.5}
        {...(listProps.horizontal ? rowProps : { onEndReached: askForMore && (() => askForMore()) })}
        {...listProps}
        {...(keys && { keyExtractor: (_item: Item, index: number) => keys[index] ?? `row ${index}` })}
        data={items}
        renderItem={(info) =>
          renderItem ? (
            <Boundary
              tag="drawRow"
              subject={info.item}
              onFailed={() => setBrokenItems((broken) => new Set(broken).add(info.item))}
            >
              <ListCell {...info} renderItem={renderItem} />
            </Boundary>
          ) : null
        }
        contentContainerStyle={[items.length === 0 && styles.fill, contentContainerStyle]}
        ListEmptyComponent={
          isBroken ? <FailedState isCompact={!!listProps.horizontal} onRetry={tryAgain} /> : withoutItems[status]
        }
        ListHeaderComponent={
          ListHeaderComponent ? <Siblings subject={data}>{ListHeaderComponent}</Siblings> : undefined
        }
        ListFooterComponent={footer}
      />
    </MisplacedRow>
  );
});

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  more: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  // Reaches back over the last card, so that the next page is asked for a little early.
  endMarker: { position: 'absolute', end: 0, top: 0, bottom: 0, width: 120, pointerEvents: 'none' },
});
