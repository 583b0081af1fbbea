/*
 * Sells coupons and running group subscriptions for money. Each purchase is first turned into a
 * sale with a price in shekels, a `refusal` check and a `complete` step, by `saleOf` or
 * `subscriptionTo`. The start requests check for a refusal and hand `complete` to a payment page,
 * so nothing is sold before the page calls it. `purchaseCouponWithToken` needs no page: it checks
 * the saved card, records the charge and sells at once.
 */
import { sumOf, toHundredths } from '@/core/math';
import { purchaseErrorCodes } from '@/features/coupons/purchase/purchaseErrorCodes';
import type { Order, PaymentPageMessage } from '@/features/payments/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { getOffer } from '../coupons/purchase/handlers';
import { findRefusal } from '../coupons/purchase/refusals';
import { priceOf, sell } from '../coupons/purchase/sell';
import { joinRunningGroup, PRICE_SHEKELS, refusalOf } from '../groups/runningGroupHandlers';
import { DISCOUNT_CODE, discountOn, discountUsesOf, findDiscountError, FREE_CODE, percentOf } from './discounts';
import { chargesOf, openPayment, servePaymentPages } from './paymentPage';

export const savedCardOf = slice((_member: Member): { lastFourDigits?: string } => ({}));

/** The coupons of an order: what they cost, what stands in their way, and their sale. */
function saleOf({ couponTypeId = 0, locationCoord, purchaseParams }: Order, call: Call, basket = [couponTypeId]) {
  // Without a basket the order's own coupon is the single line.
  const lines = basket.map((id) => {
    // The rest of a basket joins the first coupon's parcel, at no cost of delivery.
    const own = purchaseParams?.couponTypeId === id ? purchaseParams : undefined;
    const { deliveryInfo, personalDetails } = purchaseParams?.extra ?? {};
    const extra = { deliveryInfo, personalDetails };
    return { offer: getOffer(call.world, id), params: { extra, ...own, couponTypeId: id, locationCoord } };
  });
  // A function, not a value, so that each call judges the state of that moment. The first line
  // refused decides for the whole basket.
  const refusal = () => lines.map(({ offer, params }) => findRefusal(offer, params, call)).find(Boolean);
  // Call it only after `refusal` has found nothing, or part of a basket could be sold. The answer
  // is the result of the last line.
  const sellAll = () => lines.map(({ offer, params }) => sell(offer, params, call)).at(-1) ?? {};
  return {
    shekels: toHundredths(sumOf(lines, ({ offer, params }) => priceOf(call.world, offer, params))),
    refusal,
    sellAll,
    // The page may stand open for long, so the order is checked again when it is paid.
    complete: (): PaymentPageMessage =>
      refusal() ? { isSuccess: 0 } : { isSuccess: 1, resFromPurchase: { extra: sellAll() } },
  };
}

function subscriptionTo(groupId: number, { world, member }: Call) {
  return {
    shekels: PRICE_SHEKELS,
    refusal() {
      const errorCode = refusalOf(world, member, groupId);
      // Compared with undefined, so that an error code of 0 would still refuse.
      return errorCode === undefined ? undefined : refuse(errorCode);
    },
    complete(): PaymentPageMessage {
      joinRunningGroup(world, member, groupId);
      return { isSuccess: 1, isPurchaseTrainingGroupsSuccess: true };
    },
  };
}

export const cardPayments = defineFeature({
  signedIn: {
    'screens/purchaseWithCreditCard/getData'({ couponTypeId, couponTypeIdBasket }, call) {
      const { shekels } = saleOf({ couponTypeId }, call, couponTypeIdBasket);
      // A discount is offered for a single coupon with a price, not for a basket.
      return {
        ...savedCardOf(call.member),
        isOtherCard: false,
        isSaveForLater: false,
        isHideSaveCreditCardForLater: false,
        isDiscountAvailable: !couponTypeIdBasket && shekels > 0,
        // An offer for coins names no shekels, whatever its delivery costs.
        priceInCurrency: shekels ? { ils: shekels } : undefined,
      };
    },

    'screens/purchaseWithCreditCard/applyDiscount'({ code, couponTypeId }, call) {
      const errorCode = findDiscountError(code, call);
      if (errorCode) return { errorCode };
      const { shekels } = saleOf({ couponTypeId }, call);
      const priceAfterDiscount = toHundredths(shekels - discountOn(shekels, code));
      return { priceAfterDiscount, discountText: `${percentOf(code)}%` };
    },

    'screens/couponInfo/startPurchaseCouponWithCurrencyPrice'({ couponTypesBasket, discountCode, ...order }, call) {
      const { world, member } = call;
      if (discountCode && findDiscountError(discountCode, call)) return refuse(purchaseErrorCodes.ERROR_TYPE_GENERAL);
      const sale = saleOf(order, call, couponTypesBasket);
      // Worked out from the price of the one coupon, as in `applyDiscount`, so the price shown
      // there is the price charged. If the code takes 8 off a coupon of 80, the page asks for 72.
      const discount = discountCode
        ? discountOn(saleOf({ couponTypeId: order.couponTypeId }, call).shekels, discountCode)
        : 0;
      function complete() {
        const message = sale.complete();
        // The code is used up only once the sale succeeds, so a page left unpaid does not spend
        // it. Capitals make different spellings count as one code.
        if (discountCode && message.isSuccess) discountUsesOf(world).set(discountCode.toUpperCase(), member.userId);
        return { ...message, isMultiPurchaseSuccess: couponTypesBasket !== undefined };
      }
      const shekels = toHundredths(sale.shekels - discount);
      // The `??` opens a payment page only when there is no refusal.
      return sale.refusal() ?? succeed({ paymentUrl: openPayment(world, { shekels, complete }) });
    },

    'screens/couponInfo/startSaveCreditCard'({ groupId, ...order }, call) {
      const sale = groupId ? subscriptionTo(groupId, call) : saleOf(order, call);
      // The page passes on the digits of the card. They are saved before the sale completes, so
      // the card stays saved even if the order is refused by then.
      function complete(lastFourDigits: string) {
        savedCardOf(call.member).lastFourDigits = lastFourDigits;
        return sale.complete();
      }
      return sale.refusal() ?? succeed({ saveCreditUrl: openPayment(call.world, { shekels: sale.shekels, complete }) });
    },

    'screens/purchaseWithCreditCard/purchaseCouponWithToken'({ lastFourDigitsCreditCard, ...order }, call) {
      const { lastFourDigits } = savedCardOf(call.member);
      // The first test matters when no card is saved: a request without digits would otherwise
      // compare undefined with undefined and pass.
      if (!lastFourDigits || lastFourDigits !== lastFourDigitsCreditCard)
        return refuse(purchaseErrorCodes.ERROR_TYPE_GENERAL);
      const sale = saleOf(order, call);
      const refusal = sale.refusal();
      if (refusal) return refusal;
      // The refusal has to be checked above this line, as a charge recorded here is not taken
      // back.
      chargesOf(call.world).push(sale.shekels);
      return succeed(sale.sellAll());
    },

    'screens/creditCards/getData': (_params, { member }) => savedCardOf(member),

    'screens/creditCards/deleteCreditCard'(_params, { member }) {
      // Clears the field and keeps the object, which later calls of `savedCardOf` share.
      savedCardOf(member).lastFourDigits = undefined;
      return null;
    },
  },

  vendors: servePaymentPages,
  hints: () => ({ 'Discount code': DISCOUNT_CODE, 'Code for the whole price': FREE_CODE }),
});
