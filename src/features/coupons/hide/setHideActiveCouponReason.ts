import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';

/** Takes a coupon off the user's active ones. Rejects when the server fails or refuses. */
export const setHideActiveCouponReason = (couponId: number, hideType: number) =>
  httpCall('screens/home/hideActiveCoupon', { couponId, hideType }).then(throwIfRefused);
