import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { navigate, push } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { guardAnswers } from '@/navigation/secondTap';
import { activationTypeCodes } from '../catalogue/activationTypes';
import { afterPurchaseLogic, afterPurchasePopupsAndLogic } from './afterPurchaseLogic';
import type { CouponInfo, PurchaseParams, PurchaseResult } from './contract';
import type { FoundPurchase } from './CouponPurchases';
import { isShipped } from './deliveryMethods';
import { getColorSizeError } from './options/colorAndSize';
import { checkIsFarFromStore, sendFromHere, shouldCheckProximity } from './refusals/proximity';
import type { StoreCouponInfo } from './StoreCouponInfo';

/** Opens the confirmation, unless something is missing first. */
export async function askToConfirm(store: StoreCouponInfo): Promise<void> {
  await store.makeSureOfPrice();
  // Everyone else chooses on the delivery form.
  store.colorSizeError = store.rootStore.userInfoStore.isSelfServiceSegment ? getColorSizeError(store) : null;
  if (store.colorSizeError) return;

  sendPurchaseEvent(store, analyticsEvents.COUPON_INFO_PURCHASE_PRESSED);
  if (shouldCheckProximity() && (await checkIsFarFromStore(store))) store.refusal = 'farOrNoLocation';
  else store.isModalConfirmPurchaseVisible = true;
}

/** Sends an event of the purchase's course, with the coupon that it is about. */
export function sendPurchaseEvent({ coupon, couponTypeId }: StoreCouponInfo, eventName: string) {
  sendAnalyticsEvent(eventName, { activationType: coupon?.activationType, couponTypeId });
}

/** Takes the coupon's road: the delivery form, the card payment, or a purchase for coins at once. */
export async function takeRoad(store: StoreCouponInfo): Promise<void> {
  // The confirmation shows a price that has changed, and waits to be pressed again by whoever has had time to see it.
  if (!(await store.makeSureOfPrice())) return void guardAnswers();
  const { coupon, roadType, priceInCurrency } = store;
  if (!coupon) return;
  sendPurchaseEvent(store, analyticsEvents.COUPON_INFO_MODAL_CONFIRM_PURCHASE_OK);

  const params = getCouponParams(store, coupon);
  if (!isShipped(roadType) && !priceInCurrency) return purchaseWithCoins(store, params);
  const isStillHere = rememberScreen();
  if (!(await validatePurchase(store, params)) || !isStillHere()) return;
  if (isShipped(roadType)) openDeliveryForm(store, coupon, params);
  else openCardPurchase(store, coupon, params);
}

function getCouponParams(store: StoreCouponInfo, coupon: CouponInfo): PurchaseParams {
  const isMultiOption = coupon.activationType === activationTypeCodes.MULTI_OPTION;
  const selectedDeliveryMethod = isMultiOption ? store.selectedDeliveryMethod : undefined;
  const personalDetails = store.personalDetails.confirmed;
  const { selectedColor: color, selectedSize: size } = store;
  // What is sent somewhere has them among its delivery details.
  const deliveryInfo = !isShipped(store.roadType) && (color || size) ? { color, size } : undefined;
  const extra = { selectedDeliveryMethod, personalDetails, deliveryInfo };
  return {
    couponTypeId: store.couponTypeId,
    locationCoord: store.rootStore.userInfoStore.locationCoord,
    extra: Object.values(extra).some(Boolean) ? extra : undefined,
    dremwellChallengeId: store.dremwellChallengeId,
    raceId: store.params.isFromPostRaceCouponPopup ? coupon.raceId : undefined,
  };
}

/** Whether the server would sell the coupon now. If not, the page explains why. */
export async function validatePurchase(store: StoreCouponInfo, params: PurchaseParams): Promise<boolean> {
  const answer = await sendFromHere(store, params, (sent) => httpCall('screens/couponInfo/validatePurchase', sent));
  const { couponPurchases } = store.rootStore.screens.storeMyCoupons;
  // A payment that the bank took late may have used up the coins, or the last coupon.
  const earlier = answer.isSuccess
    ? undefined
    : await couponPurchases.findUnanswered(store.couponTypeId).catch(() => undefined);
  store.isModalConfirmPurchaseVisible = false;
  if (earlier) showEarlier(store, earlier);
  else if (!answer.isSuccess) store.checkErrorCode(answer.errorCode, answer.extra);
  return answer.isSuccess;
}

/** Returns to the coupon's page, which tells what an earlier payment has bought. */
export function showEarlier(store: StoreCouponInfo, earlier: FoundPurchase) {
  const isMultiPurchaseSuccess = Boolean(store.coupon?.isMultiPurchase && isShipped(store.roadType));
  navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseSuccess });
  if (isMultiPurchaseSuccess) afterPurchaseLogic(store.rootStore, earlier);
  else afterPurchasePopupsAndLogic(store, earlier);
}

async function purchaseWithCoins(store: StoreCouponInfo, params: PurchaseParams): Promise<void> {
  const home = store.rootStore.homeMerovaStore;
  const challengeStatus = isSameId(home.challengeId, params.dremwellChallengeId) ? home.challengeStatus : undefined;
  const { couponPurchases } = store.rootStore.screens.storeMyCoupons;
  const answer = await sendFromHere(store, params, (sent) => couponPurchases.send({ ...sent, challengeStatus }));
  store.isModalConfirmPurchaseVisible = false;
  if (answer.isSuccess) afterPurchasePopupsAndLogic(store, answer.extra);
  else store.checkErrorCode(answer.errorCode, answer.extra);
}

// Pushed: a basket's suggestion opens a second coupon, whose screens must not take the place of the first one's.
function openDeliveryForm(store: StoreCouponInfo, coupon: CouponInfo, params: PurchaseParams) {
  push(routes.DELIVERY_FORM, {
    couponTypeId: store.couponTypeId,
    couponTitle: coupon.couponTitle,
    priceInCurrency: store.priceInCurrency,
    activationType: store.roadType,
    activationTypeAttributes: coupon.activationTypeAttributes,
    storeCouponInfo: store,
    dremwellChallengeId: params.dremwellChallengeId,
    raceId: params.raceId,
    selectedColor: store.selectedColor,
    selectedSize: store.selectedSize,
    selectedDeliveryMethod: params.extra?.selectedDeliveryMethod,
    isMultiPurchase: coupon.isMultiPurchase,
  });
}

export function openCardPurchase(store: StoreCouponInfo, coupon: CouponInfo, params: PurchaseParams) {
  // Its validation may have found the user elsewhere than the params say.
  const { locationCoord } = store.rootStore.userInfoStore;
  push(routes.PURCHASE_WITH_CREDIT_CARD, {
    couponTypeId: store.couponTypeId,
    storeCouponInfo: store,
    onEzcountSuccess: (result?: PurchaseResult) => afterPurchasePopupsAndLogic(store, result),
    locationCoord,
    couponTitle: coupon.couponTitle,
    businessLogo: coupon.businessLogo,
    priceInCurrency: coupon.priceInCurrency,
    deliveryCost: store.deliveryCost,
    coins: coupon.couponCoins,
    purchaseParams: { ...params, locationCoord },
  });
}
