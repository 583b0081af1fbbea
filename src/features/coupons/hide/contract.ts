import type { Acknowledgement } from '@/core/server/functions';

/** Why a coupon leaves the active ones. The app never sends the last. */
export const hideActiveCouponReasons = {
  USER_HIDE_ALREADY_USED: { number: 1 },
  USER_HIDE_NOT_RELEVANT: { number: 2 },
  VALIDATION_TOOL: { number: 3 },
} as const;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** Takes a coupon off the active ones. `hideType` is 1 when it was used, 2 when it is not wanted any more. @changing */
    'screens/home/hideActiveCoupon': { params: { couponId: number; hideType: number }; answer: Acknowledgement };
  }
}
