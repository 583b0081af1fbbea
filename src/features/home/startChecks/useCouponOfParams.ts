import { useEffect } from 'react';
import { getRootStore } from '@/core/rootStore';
import type { ScreenProps } from '@/navigation/params';
import { openActiveCouponModal } from './openActiveCouponModal';

/** Opens the coupon that the home was navigated to with. One that the home does not hold yet waits for the next load. */
export function useCouponOfParams(params: ScreenProps<'HOME'>['params']): void {
  useEffect(() => {
    const { storeHome } = getRootStore().screens;
    storeHome.couponIdToOpen = params.couponId;
    openActiveCouponModal(storeHome, params.couponId);
  }, [params]);
}
