import { useRef, useState } from 'react';
import { FlatList, type ListRenderItem, type StyleProp, type ViewStyle } from 'react-native';
import { performanceMetricTypes, type PerformanceMetric } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { useRootStore } from '@/core/rootStore';
import { List, type ListProps } from './List';
import { ListCell } from './ListCell';
import { OnceSeen } from './OnceSeen';
import { useWatchOnScreen } from './onScreen';

interface Offer {
  /** An entry without either id, such as a filler, is not reported. */
  businessId?: number | null;
  couponTypeId?: number | null;
}

interface Props<Entry> extends Omit<ListProps<Entry>, 'ref' | 'renderItem'> {
  renderItem: ListRenderItem<Entry>;
  getExtraForImpressions: (entry: Entry) => PerformanceMetric['extra'];
  /** The view around each entry: `{ flex: 1 }` for cards that share a row's width. */
  entryStyle?: StyleProp<ViewStyle>;
}

/** A `List`, vertical or horizontal, that reports an impression of each entry the user gets to see. */
export function FlatListWithImpressions<Entry extends Offer>({
  renderItem,
  getExtraForImpressions,
  entryStyle,
  ...listProps
}: Props<Entry>) {
  const { userInfoStore } = useRootStore();
  const list = useRef<FlatList<Entry>>(null);
  const [isOnScreen, setIsOnScreen] = useState(false);

  useWatchOnScreen(
    () => list.current?.getNativeScrollRef(),
    (share) => setIsOnScreen(share > 0),
  );

  const report = (entry: Entry) => {
    const { businessId, couponTypeId } = entry;
    if (businessId == null && couponTypeId == null) return;
    const extra = getExtraForImpressions(entry);
    const metric = createPerformanceMetricObject(
      performanceMetricTypes.IMPRESSION,
      businessId ?? undefined,
      couponTypeId,
      extra,
    );
    // Forced, or entries that come into sight together would replace each other.
    userInfoStore.addPerformanceMetric(metric, true);
  };

  return (
    <List
      {...listProps}
      ref={list}
      renderItem={(info) => (
        <OnceSeen onSeen={() => report(info.item)} isPaused={!isOnScreen} style={entryStyle}>
          <ListCell {...info} renderItem={renderItem} />
        </OnceSeen>
      )}
    />
  );
}
