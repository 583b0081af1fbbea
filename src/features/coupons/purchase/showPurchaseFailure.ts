import { showFailureToast } from '@/core/toast/showFailureToast';

/** For a purchase that failed: one whose answer was lost may have gone through, so nobody is told to send it again. */
export const showPurchaseFailure = (error: unknown) => showFailureToast(error, undefined, 'couponInfo:noAnswer');
