import { when } from 'mobx';
import { logException } from '@/core/logging/log';
import { isConnectionUp } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { hideErrorToast } from '@/core/toast/showToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { openPopups } from '@/navigation/openPopups';
import { rememberScreen } from '@/navigation/rememberScreen';
import { isStaying } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import type { PaymentPageMessage } from '../contract';
import type { CheckoutParams, PaidFor } from '../screens';
import { couponOf, finishCheckout } from './paymentPageMessage';

/** How long a bank may take over a payment. */
const BANK_MS = 8000;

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

/** Whoever pays in the bank's app may return to an app that the phone has ended meanwhile. */
export function notePage({ screens }: RootStore, paidFor: PaidFor, openedAt: number): void {
  if (paidFor.groupId !== undefined) return;
  screens.storeMyCoupons.couponPurchases.noteUnanswered(couponOf(paidFor), openedAt);
}

/**
 * The payment page was left before it told of an outcome. It may have been paid on all the same, so the payment is
 * looked for: at once and a little later, for whoever is still on the screen beneath, and before the next one.
 */
export async function leavePage(rootStore: RootStore, params: CheckoutParams, openedAt: number): Promise<void> {
  const { changes } = rootStore;
  const isStillHere = rememberScreen();
  const isFree = () => isStillHere() && openPopups.size === 0 && !isStaying();
  notePage(rootStore, params, openedAt);
  changes.note();
  changes.isOneUnanswered = true;
  await when(isConnectionUp);

  async function tellOfPayment(): Promise<boolean> {
    const payment = await findPayment(rootStore, params).catch((error: unknown) => logException(error, 'leavePage'));
    if (!payment) return false;
    if (isFree()) {
      hideErrorToast();
      finishCheckout(rootStore, payment, params, false);
    } else {
      notePage(rootStore, params, openedAt);
    }
    return true;
  }
  if (await tellOfPayment()) return;
  await refreshBalance(rootStore);
  setTimeout(() => isFree() && void tellOfPayment(), BANK_MS);
}
