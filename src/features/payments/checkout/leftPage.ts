import { when } from 'mobx';
import { logException } from '@/core/logging/log';
import { isConnectionUp } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { hideErrorToast } from '@/core/toast/showToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { openPopups } from '@/navigation/openPopups';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { RootStore } from '@/shell/RootStore';
import type { PaymentPageMessage } from '../contract';
import type { CheckoutParams, PaidFor } from '../screens';
import { couponOf, finishCheckout } from './paymentPageMessage';

/** What a page that was left would have told, had it been paid. Rejects while nobody can tell. */
export async function findPayment(rootStore: RootStore, paidFor: PaidFor): Promise<PaymentPageMessage | undefined> {
  const { groupId, couponTypesBasket } = paidFor;
  if (groupId !== undefined) {
    const { isUserRegisteredToGroup } = extraOf(await httpCall('screens/runningGroup/getScreenData', { groupId }));
    return isUserRegisteredToGroup ? { isPurchaseTrainingGroupsSuccess: true } : undefined;
  }
  const { couponPurchases } = rootStore.screens.storeMyCoupons;
  const extra = await couponPurchases.findUnanswered(couponOf(paidFor));
  return extra && { isSuccess: 1, isMultiPurchaseSuccess: couponTypesBasket !== undefined, resFromPurchase: { extra } };
}

/**
 * The payment page was left before it told of an outcome. It may have been paid on all the same, so the payment is
 * looked for: at once, for whoever is still on the screen beneath, and before the next one.
 */
export async function leavePage(rootStore: RootStore, params: CheckoutParams, openedAt: number): Promise<void> {
  const { changes, screens } = rootStore;
  const noteUnanswered = () => screens.storeMyCoupons.couponPurchases.noteUnanswered(couponOf(params), openedAt);
  const isStillHere = rememberScreen();
  noteUnanswered();
  changes.note();
  changes.isOneUnanswered = true;
  await when(isConnectionUp);

  const payment = await findPayment(rootStore, params).catch((error: unknown) => logException(error, 'leavePage'));
  if (!payment) return refreshBalance(rootStore);
  if (!isStillHere() || openPopups.size > 0) return noteUnanswered();
  hideErrorToast();
  finishCheckout(rootStore, payment, params, false);
}
