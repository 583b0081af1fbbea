import { useRootStore } from '@/core/rootStore';
import { useOnFocus } from '@/navigation/focus';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ActivatedCouponsList } from './ActivatedCouponsList';
import { MyCouponsModals } from './MyCouponsModals';
import { MyCouponsTopBar } from './MyCouponsTopBar';

/** The coupons that a Merova member bought, as large cards. */
export function ScreenMyCouponsMerova() {
  useOnFocus(useRootStore().screens.storeMyCoupons.getScreenData);
  return (
    <ScreenRoot testID="myCoupons">
      <CrossPlatformStatusBar />
      <MyCouponsTopBar isMerova />
      <ActivatedCouponsList isMerova />
      <MyCouponsModals />
    </ScreenRoot>
  );
}
