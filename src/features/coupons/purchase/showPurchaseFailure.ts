import { t } from '@/core/i18n/t';
import type { FunctionName } from '@/core/server/functions';
import { getHttpUrl, isAnswerLost } from '@/core/server/httpErrors';
import { showFailureToast } from '@/ui/toast/showFailureToast';
import { showToast } from '@/ui/toast/showToast';

const CHARGES: FunctionName[] = [
  'screens/couponInfo/purchase',
  'screens/purchaseWithCreditCard/purchaseCouponWithToken',
];

/** For a purchase that failed: one whose answer was lost may have gone through, so nobody is told to send it again. */
export function showPurchaseFailure(error: unknown): void {
  const isCharge = CHARGES.some((name) => getHttpUrl(error)?.endsWith(name));
  if (isCharge && isAnswerLost(error)) showToast(t('couponInfo:noAnswer'), 'error', true);
  else showFailureToast();
}
