import { useEffect } from 'react';
import type { ScreenProps } from '@/navigation/params';
import { useStoreHome } from '../store/useStoreHome';
import { openActiveCouponModal } from './openActiveCouponModal';

/** Opens the coupon that the home was navigated to with. One that the home does not hold yet waits for the next load. */
export function useCouponOfParams(params: ScreenProps<'HOME'>['params']): void {
  const storeHome = useStoreHome();
  useEffect(() => {
    storeHome.couponIdToOpen = params.couponId;
    openActiveCouponModal(storeHome, params.couponId);
  }, [params, storeHome]);
}
