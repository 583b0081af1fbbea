import { memo } from 'react';
import { performanceMetricTypes } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { useRootStore } from '@/core/rootStore';
import { EachTimeSeen } from '@/ui/lists/EachTimeSeen';
import { getOrigin, ListCard, type ListCardProps } from './ListCard';

/** A `ListCard` that reports an impression whenever it comes into view. */
export const CouponCardList = memo(function CouponCardList(props: ListCardProps) {
  const { userInfoStore } = useRootStore();
  const { item, categoryId, type, couponTypesCollectionId } = props;

  function reportImpression() {
    const { IMPRESSION } = performanceMetricTypes;
    const extra = { origin: getOrigin(props), categoryId };
    const metric = createPerformanceMetricObject(IMPRESSION, item.businessId, item.couponTypeId, extra);
    // Forced, or cards that come into view together would replace each other.
    userInfoStore.addPerformanceMetric({ ...metric, screenType: type, couponTypesCollectionId }, true);
  }

  return (
    <EachTimeSeen onSeen={reportImpression}>
      <ListCard {...props} />
    </EachTimeSeen>
  );
});
