import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `isFromMultiPurchase` turns to the purchased list. */
    [routes.MyCoupons]: { isFromMultiPurchase?: boolean };
  }
}

const myActiveCoupons = async () => (await import('../active/MyActiveCoupons')).MyActiveCoupons;

export const myCouponsScreens: Screens = {
  [routes.MyCoupons]: {
    default: async () => (await import('./ScreenMyCoupons')).ScreenMyCoupons,
    MEROVA: async () => (await import('./ScreenMyCouponsMerova')).ScreenMyCouponsMerova,
    TUSLAN: myActiveCoupons,
  },
  [routes.MY_ACTIVE_COUPONS]: myActiveCoupons,
};
