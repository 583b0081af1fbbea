import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { formatExternalLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { performanceMetricTypes } from '@/core/metrics/contract';
import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { CouponInfo } from '../contract';

/**
 * The ways to reach a business, by the coupon's field that holds each. A network's mark has its own colour; four editions
 * have a picture of their own for the others.
 */
export const contacts = [
  {
    field: 'businessPhone',
    name: 'phone',
    flag: 'isPhone',
    redirectTo: 'PHONE',
    iconName: 'call',
    iconColor: undefined,
    picture: 'businessPhone',
    testID: 'phoneContact',
  },
  {
    field: 'siteUrl',
    name: 'website',
    flag: 'isSite',
    redirectTo: 'SITE',
    iconName: 'globe-outline',
    iconColor: undefined,
    picture: 'businessWebsite',
    testID: 'siteContact',
  },
  {
    field: 'facebookUrl',
    name: 'facebook',
    flag: 'isFacebook',
    redirectTo: 'FACEBOOK',
    iconName: 'logo-facebook',
    iconColor: '#1467D9',
    picture: undefined,
    testID: 'facebookContact',
  },
  {
    field: 'instagramUrl',
    name: 'instagram',
    flag: 'isInstagram',
    redirectTo: 'INSTAGRAM',
    iconName: 'logo-instagram',
    iconColor: '#C62F74',
    picture: undefined,
    testID: 'instagramContact',
  },
] as const;

/** Opens a contact outside the app, and counts the visit for the business. */
export function contactBusiness(contact: (typeof contacts)[number], coupon: CouponInfo, userInfoStore: UserInfoStore) {
  const { field, flag, redirectTo } = contact;
  const { businessId, couponTypeId } = coupon;
  void openLink(formatExternalLink(coupon[field] ?? '', field === 'businessPhone'), () => {
    userInfoStore.addPerformanceMetric(
      createPerformanceMetricObject(performanceMetricTypes.REDIRECT, businessId, null, { redirectTo }),
    );
    const parameters = { [flag]: true, couponTypeId, businessId, segmentId: userInfoStore.segmentId };
    sendAnalyticsEvent(analyticsEvents.COUPON_INFO_CONTACT, parameters);
  });
}
