import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent, sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { persistQuietly } from '@/core/user/persist';
import { getCurrentRoute, navigate, push } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { guardAnswers } from '@/navigation/secondTap';
import type { RootStore } from '@/shell/RootStore';
import { afterPurchaseLogic } from '../purchase/afterPurchaseLogic';
import { leaveAfterOrder } from '../purchase/bought/leaveAfterOrder';
import type { PurchaseParams } from '../purchase/contract';
import type { FoundPurchase } from '../purchase/CouponPurchases';
import { purchaseErrorCodes as codes } from '../purchase/purchaseErrorCodes';
import { isExplained } from '../purchase/refusals/checkErrorCode';
import { openCardPurchase, showEarlier, validatePurchase } from '../purchase/roads';
import type { DeliveryFormStore } from './DeliveryFormStore';
import { getPurchaseParams } from './getPurchaseParams';
import { validateInputs } from './validateInputs';

const refusalTexts: Partial<Record<number, TextKey>> = {
  // Only a race's gift needs this text: other offers have a page, which tells that they are sold out.
  [codes.ERROR_TYPE_OUT_OF_STOCK]: 'DeliveryForm:errorMessageGiftOutOfStock',
  [codes.ERROR_TYPE_DELIVERY_INFO_PHONE_NOT_VALID]: 'DeliveryForm:errorMessagePhone',
  [codes.ERROR_TYPE_DELIVERY_INFO_EMAIL_NOT_VALID]: 'DeliveryForm:errorMessageEmail',
  [codes.ERROR_TYPE_DELIVERY_INFO_FULL_NAME_NOT_VALID]: 'DeliveryForm:errorMessageName',
  [codes.ERROR_TYPE_DELIVERY_INFO_FULL_ADRESS_NOT_VALID]: 'DeliveryForm:errorMessageCity',
};

/** Places the order for coins, or hands it to the payment screens. */
export async function purchaseCoupon(store: DeliveryFormStore): Promise<void> {
  store.isTried = true;
  // The form stays in sight for a moment after its order, and must not take a second one.
  if (store.order || store.isLocked || !validateInputs(store) || !(await isPriceAgreed(store))) return;
  const purchaseParams = getPurchaseParams(store);
  await (store.params.priceInCurrency ? purchasePriceInCurrencyCoupon : purchaseWithCoins)(store, purchaseParams);
}

/** The coins were agreed to on the coupon's page. If they have changed since, the form says so, and asks again. */
async function isPriceAgreed(store: DeliveryFormStore): Promise<boolean> {
  const page = store.params.storeCouponInfo;
  await page?.makeSureOfPrice();
  const coins = page?.coupon?.couponCoins;
  if (coins === undefined || coins === (store.agreedCoins ?? coins)) return true;
  store.agreedCoins = coins;
  store.errorMessage = t('DeliveryForm:errorMessagePriceChanged', { coins });
  guardAnswers();
  return false;
}

async function purchaseWithCoins(store: DeliveryFormStore, purchaseParams: PurchaseParams) {
  const { isRaceJoiningGift, raceId, dremwellChallengeId: challengeId } = store.params;
  const { userInfoStore, screens } = store.rootStore;
  const { couponPurchases } = screens.storeMyCoupons;
  const answer = await couponPurchases.send({ ...purchaseParams, isRaceJoiningGift, raceId });
  if (isRaceJoiningGift && userInfoStore.raceGift) userInfoStore.raceGift.orderedAt = undefined;
  const page = store.params.storeCouponInfo;
  store.attributes = answer.extra?.attributes ?? store.attributes;
  if (!answer.isSuccess) {
    const { errorCode, extra } = answer;
    // Nobody should look through their details because an offer is sold out.
    if (page && isExplained(errorCode)) page.checkErrorCode(errorCode, extra);
    else store.errorMessage = t(refusalTexts[errorCode] ?? 'DeliveryForm:errorMessageGeneral');
    return;
  }

  const result: FoundPurchase = answer.extra ?? {};
  // An earlier try has bought it as a coupon to collect.
  if (result.isSent === false && page) return showEarlier(page, result);
  // An earlier try may have sent the parcel elsewhere than the form says by now.
  store.order = result.isSent
    ? { ...result.deliveryInfo }
    : { ...purchaseParams.extra?.deliveryInfo, orderId: result.deliveryInfo?.orderId };
  if (isRaceJoiningGift) userInfoStore.raceGift = undefined;
  afterPurchaseLogic(store.rootStore, result, { challengeId, isRaceJoiningGift });
  logAnalyticEvent(analyticEventNumbers.SUCCESS_PURCHASE_FROM_DELIVERY_FORM_SCREEN);
  store.isModalCouponPurchaseSuccessVisible = true;
}

async function purchasePriceInCurrencyCoupon({ params, isSave }: DeliveryFormStore, purchaseParams: PurchaseParams) {
  const { couponTypeId, storeCouponInfo, isMultiPurchase } = params;
  const coupon = storeCouponInfo?.coupon;
  if (!coupon) throw new Error('A payment must begin on the page of its coupon.');
  sendAnalyticsEvent(analyticsEvents.APPROVE_DELIVERY_INFO_BUTTON, {
    saveInfoForFuturePurchases: isSave,
    couponTypeId,
  });

  const { locationCoord, extra: { personalDetails } = {} } = purchaseParams;
  // A coupon that asks for personal details would be refused again without them.
  const extra = personalDetails && { personalDetails };
  if (!(await validatePurchase(storeCouponInfo, { couponTypeId, locationCoord, extra }))) return;

  // The user may have gone back while the server was answering.
  if (getCurrentRoute() !== routes.DELIVERY_FORM) return;
  if (!isMultiPurchase) return openCardPurchase(storeCouponInfo, coupon, purchaseParams);
  const { couponCoins, priceInCurrency, couponTitle, imageLink } = coupon;
  push(routes.MULTI_COUPON_PURCHASE_SCREEN, {
    couponTypeId,
    couponCoins,
    priceInCurrency,
    deliveryCost: storeCouponInfo.deliveryCost,
    couponTitle,
    imageLink,
    purchaseParams,
  });
}

/** Closes the order's summary, and goes on to the race whose gift it was, or home. */
export function leaveForm(store: DeliveryFormStore) {
  const { isRaceJoiningGift, raceId } = store.params;
  if (!isRaceJoiningGift || raceId === undefined) return leaveAfterOrder(store);
  store.isModalCouponPurchaseSuccessVisible = false;
  goOnToRace(store.rootStore, raceId);
}

/** The race's gift has been ordered or refused. */
export function goOnToRace({ userInfoStore }: RootStore, raceId: number) {
  userInfoStore.raceGift = undefined;
  void persistQuietly(userInfoStore);
  navigate(routes.RACE_STARTUP_INFO, { raceId });
}
