import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import type { ServerResult } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { afterPurchasePopupsAndLogic } from '@/features/coupons/purchase/afterPurchaseLogic';
import type { PurchaseRefusal, PurchaseResult } from '@/features/coupons/purchase/contract';
import { isExplained } from '@/features/coupons/purchase/refusals/checkErrorCode';
import { navigate, pop, replace } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { findPayment } from '../checkout/leftPage';
import { finishCheckout } from '../checkout/paymentPageMessage';
import type { Order } from '../contract';
import { isPaymentPage } from '../paymentPage';
import type { StorePurchaseWithCreditCard as Store } from './StorePurchaseWithCreditCard';

export type PaymentWay = 'saveCard' | 'savedCard' | 'hostedPage';

function checkedAddress(address: string | undefined): string {
  if (!isPaymentPage(address)) throw new Error('The server named no secure payment page.');
  return address;
}

/** Whether a refusal has words of its own on the coupon's page, which then tells them: "try again" helps nobody here. */
function isRefusalTold({ params }: Store, answer: ServerResult<unknown, number, PurchaseRefusal>): boolean {
  if (answer.isSuccess || !isExplained(answer.errorCode)) return false;
  const { storeCouponInfo, couponTypesBasket } = params;
  if (couponTypesBasket) navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseFailed: true });
  else storeCouponInfo?.checkErrorCode(answer.errorCode, answer.extra);
  return Boolean(couponTypesBasket ?? storeCouponInfo);
}

async function saveCard(store: Store, order: Order) {
  const isStillHere = rememberScreen();
  const { isFromTrainingGroups, runningGroupSubscriptionPrice, groupId, onEzcountSuccess, couponTypeId } = store.params;
  const group = { isFromTrainingGroups, runningGroupSubscriptionPrice, groupId };
  const answer = await httpCall('screens/couponInfo/startSaveCreditCard', { ...order, ...group });
  if (isRefusalTold(store, answer)) return;
  const saveCreditUrl = checkedAddress(extraOf(answer)?.saveCreditUrl);
  if (!isStillHere()) return;
  navigate(routes.EZCOUNT_CHECKOUT, { saveCreditUrl, onEzcountSuccess, couponTypeId, groupId });
  store.hasOpenedPage = true;
}

async function savedCard(store: Store, order: Order) {
  const isStillHere = rememberScreen();
  const answer = await store.rootStore.screens.storeMyCoupons.couponPurchases.once(order.couponTypeId, () =>
    httpCall('screens/purchaseWithCreditCard/purchaseCouponWithToken', {
      ...order,
      lastFourDigitsCreditCard: store.lastFourDigits,
      isDelivryAfterPurchaseWithTokenSupported: true,
    }),
  );
  if (!isRefusalTold(store, answer)) finish(store, order, extraOf(answer), isStillHere());
}

/** Shows what was bought on the page that the purchase began on. */
function finish(store: Store, order: Order, result: PurchaseResult, isStillHere: boolean) {
  const { storeCouponInfo } = store.params;
  const deliveryInfo = order.purchaseParams?.extra?.deliveryInfo;
  // What is sent to someone came through the delivery form, which closes too.
  if (isStillHere) pop(deliveryInfo?.userName ? 2 : 1);
  store.isLeft = true;
  if (storeCouponInfo) afterPurchasePopupsAndLogic(storeCouponInfo, { deliveryInfo, ...result });
}

async function hostedPage(store: Store, order: Order) {
  const isStillHere = rememberScreen();
  const answer = await httpCall('screens/couponInfo/startPurchaseCouponWithCurrencyPrice', {
    ...order,
    couponTypesBasket: store.couponTypesBasketIds,
    discountCode: store.discount.discountCode,
  });
  if (isRefusalTold(store, answer)) return;
  // The code may be what is refused, as someone else has used it since: then its field says so, and the price is back.
  if (!answer.isSuccess) await store.discount.renew().catch((error: unknown) => logException(error, 'hostedPage'));
  const paymentUrl = checkedAddress(extraOf(answer)?.paymentUrl);
  if (!isStillHere()) return;
  const { onEzcountSuccess, couponTypeId, couponTypesBasket } = store.params;
  replace(routes.EZCOUNT_CHECKOUT, { paymentUrl, onEzcountSuccess, couponTypeId, couponTypesBasket });
  store.isLeft = true;
}

const ways = { saveCard, savedCard, hostedPage };

/** What is sent, with the name and phone that the server may have asked for since this screen was opened. */
function getPurchaseParams({ params: { purchaseParams, storeCouponInfo } }: Store) {
  const personalDetails = storeCouponInfo?.personalDetails.confirmed;
  return purchaseParams && personalDetails
    ? { ...purchaseParams, extra: { ...purchaseParams.extra, personalDetails } }
    : purchaseParams;
}

/** What the page of an earlier try was left without telling. A group's page opens from here alone. */
async function findEarlier({ rootStore, params, hasOpenedPage }: Store) {
  return params.groupId === undefined || hasOpenedPage ? findPayment(rootStore, params) : undefined;
}

/** Charges the saved card, or opens the page on which a card is typed. Rejects when the server refuses. */
export async function startPurchase(store: Store): Promise<void> {
  const { locationCoord, segmentId } = store.rootStore.userInfoStore;
  const { couponTypeId } = store.params;
  if (segmentId !== MEROVA_SEGMENT_ID && couponTypeId) {
    sendAnalyticsEvent(analyticsEvents.INSERT_CREDIT_CARD_DETAILS_BUTTON, { couponTypeId });
  }
  const order = { couponTypeId, locationCoord, purchaseParams: getPurchaseParams(store) };
  const isStillHere = rememberScreen();
  // Whoever takes their code out from here on has not approved the full price on the saved card.
  const { way } = store;
  const earlier = await findEarlier(store);
  if (!earlier) return ways[way](store, order);
  if (couponTypeId) finish(store, order, earlier.resFromPurchase?.extra ?? {}, isStillHere());
  else if (isStillHere()) finishCheckout(store.rootStore, earlier, store.params, false);
}
