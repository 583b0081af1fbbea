import { useEffect } from 'react';
import { getRootStore } from '@/core/rootStore';
import { useIsScreenInView } from '@/ui/overlay/screenInView';
import type { BoughtCoupon } from '../purchase/contract';

/** For a list of the user's coupons, which tells what a purchase without an answer has brought. */
export function useSeen(coupons: readonly BoughtCoupon[]) {
  const isInView = useIsScreenInView();
  useEffect(() => {
    if (isInView) getRootStore().screens.storeMyCoupons.couponPurchases.noteSeen(coupons);
  }, [isInView, coupons]);
}
