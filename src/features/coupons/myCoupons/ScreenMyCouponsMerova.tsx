import { useRootStore } from '@/core/rootStore';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ActivatedCouponsList } from './ActivatedCouponsList';
import { MyCouponsModals } from './MyCouponsModals';
import { MyCouponsTopBar } from './MyCouponsTopBar';
import { useUpToDate } from './useUpToDate';

/** The coupons that a Merova member bought, as large cards. */
export function ScreenMyCouponsMerova() {
  const { getScreenData } = useRootStore().screens.storeMyCoupons;
  useUpToDate(() => getScreenData());
  return (
    <ScreenRoot testID="myCoupons">
      <CrossPlatformStatusBar />
      <MyCouponsTopBar isMerova />
      <ActivatedCouponsList isMerova />
      <MyCouponsModals />
    </ScreenRoot>
  );
}
