import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { showFailureToast } from '@/core/toast/showFailureToast';

/** Tells the server of a pressed heart, and the user of a failure. Never rejects; resolves to whether the server took it. */
export async function sendLike(couponTypeId: number, isLike: boolean): Promise<boolean> {
  const name = isLike ? 'screens/couponInfo/likeCoupon' : 'screens/couponInfo/unlikeCoupon';
  try {
    throwIfRefused(await httpCall(name, { couponTypeId }));
    return true;
  } catch (error) {
    logException(error, 'toggleLikeServer');
    showFailureToast(error);
    return false;
  }
}
