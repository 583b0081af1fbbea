import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { openWebLink } from '@/core/links/openLink';
import { performanceDataForBusinessOrigins, performanceMetricTypes } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import type { Fundraiser } from '../contract';

const origin = performanceDataForBusinessOrigins.DONATIONS;

/** Opens the sponsor's site, or else its coupons. */
export function onPressBusiness({ userInfoStore }: RootStore, sponsor: Fundraiser['sponsor']) {
  const { url, business_id: businessId } = sponsor ?? {};
  if (url) {
    void openWebLink(url, () => {
      if (!businessId) return;
      const metric = createPerformanceMetricObject(performanceMetricTypes.REDIRECT, businessId, null, { origin });
      userInfoStore.addPerformanceMetric(metric);
    });
  } else if (businessId) {
    navigate(routes.COUPON_TYPES, { businessId, origin });
    sendAnalyticsEvent(analyticsEvents.COUPON_TYPES, { businessId });
  }
}
