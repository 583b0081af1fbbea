/*
 * Lists the taps that move coins or money, as entries for the sending tests. Several purchases
 * start on the same screen and end at different buttons, because the request under test goes out
 * at a different tap: for a delivered offer in KESTRANE, `confirmPurchase` sends the validation
 * and `placeOrder` the purchase. Requests of the earlier steps are answered as usual, since the
 * fault comes in only at the button. What the server must already hold, such as a card or an
 * address, is put there by `prepare`.
 */
import { savedDetailsOf } from '@devserver/features/coupons/delivery/savedDetails';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { DISCOUNT_CODE } from '@devserver/features/payments/discounts';
import type { Member } from '@devserver/people/members';
import { offers } from '../visits/rewards';
import type { Send } from './types';

/**
 * Decides which request `pay` sends. With the same steps, a member without this card is expected
 * to start `startPurchaseCouponWithCurrencyPrice`, and one with it `purchaseCouponWithToken`.
 * Deleting a card needs it as well, since there must be one to delete.
 */
const saveCard = (member: Member) => (savedCardOf(member).lastFourDigits = '4242');
/**
 * Fills in the member's saved details in place, so an order can be placed without any step that
 * types an address.
 */
const saveAddress = (member: Member) =>
  Object.assign(savedDetailsOf(member), { city: 'Haifa', street: 'Herzl', houseNumber: '12', apartment: '4' });

/**
 * The two taps that open most longer purchases, spread before the steps that follow them. Not `as
 * const`, because a read-only array would not fit `steps`, which is a mutable one; for the same
 * reason nothing should push to this shared array.
 */
const BUY = ['purchaseButton', 'confirmPurchase'];
const inPendrix = { edition: 'PENDRIX' } as const;
/**
 * Screen and offer belong together here: `couponTypeId` picks the offer sold for money, whose
 * purchase goes on to a payment. Four sends build on it, and a `params` of their own would replace
 * this one whole.
 */
const cardPurchase = { ...inPendrix, on: 'COUPON_INFO_NEW', params: { couponTypeId: offers.forMoney } } as const;

/** What moves coins or money. */
export const spendingSends: Send[] = [
  { calls: 'screens/home/deposit', ...inPendrix, on: 'HOME', button: 'CoinButton' },
  { calls: 'screens/home/deposit', edition: 'HALVREN', on: 'HOME', button: 'halvrenDepositBtn' },
  { calls: 'screens/home/deposit', edition: 'TUSLAN', on: 'HOME', button: 'stepsConversion' },
  {
    calls: 'screens/home/depositFitnessData/v2',
    edition: 'CORVENA_ORG',
    on: 'HOME',
    button: 'corvenaDepositBtn',
    asksAgain: true,
  },

  {
    calls: 'screens/couponInfo/purchase',
    ...inPendrix,
    on: 'COUPON_INFO_NEW',
    steps: ['purchaseButton'],
    button: 'confirmPurchase',
  },
  {
    calls: 'screens/couponInfo/purchase',
    edition: 'MEROVA',
    on: 'COUPON_INFO_NEW',
    steps: ['merovaCouponInfoPurchaseBtn'],
    button: 'confirmPurchase',
  },
  {
    calls: 'screens/couponInfo/purchase',
    edition: 'KESTRANE',
    on: 'COUPON_INFO_NEW',
    params: { couponTypeId: offers.delivered },
    prepare: saveAddress,
    steps: BUY,
    button: 'placeOrder',
  },
  {
    calls: 'screens/couponInfo/validatePurchase',
    edition: 'KESTRANE',
    on: 'COUPON_INFO_NEW',
    params: { couponTypeId: offers.delivered },
    steps: ['purchaseButton'],
    button: 'confirmPurchase',
  },
  {
    calls: 'screens/couponInfo/validateBeforeMultiPurchase',
    ...inPendrix,
    on: 'COUPON_INFO_NEW',
    params: { couponTypeId: offers.inBasket },
    prepare: saveAddress,
    steps: [...BUY, 'placeOrder', 'addToBasket-107'],
    button: { name: /Checkout/ },
  },
  {
    calls: 'screens/giftCode/activateGiftCode',
    edition: 'SORVIK_LIFE',
    on: 'SCREEN_GIFT_CODE',
    steps: [['giftCodeInput', 'gift100']],
    button: { name: 'Get my gift' },
  },

  {
    calls: 'screens/couponInfo/startPurchaseCouponWithCurrencyPrice',
    ...cardPurchase,
    steps: [...BUY, 'confirmPayment'],
    button: 'pay',
  },
  {
    calls: 'screens/couponInfo/startSaveCreditCard',
    ...cardPurchase,
    steps: [...BUY, 'saveCard', 'confirmPayment'],
    button: 'pay',
  },
  {
    calls: 'screens/purchaseWithCreditCard/purchaseCouponWithToken',
    ...cardPurchase,
    prepare: saveCard,
    steps: [...BUY, 'confirmPayment'],
    button: 'pay',
  },
  {
    calls: 'screens/purchaseWithCreditCard/applyDiscount',
    ...cardPurchase,
    steps: [...BUY, ['discountInput', DISCOUNT_CODE]],
    button: 'applyDiscount',
  },
  {
    calls: 'screens/creditCards/deleteCreditCard',
    edition: 'SORVIK_LIFE',
    on: 'CREDIT_CARDS',
    prepare: saveCard,
    button: 'deleteCard',
  },
  { calls: 'screens/fitCredit/startLoadFitCreditProcess', ...inPendrix, on: 'FIT_CREDIT', button: 'loadFitCredit' },
  {
    calls: 'fundraising/donate',
    edition: 'KESTRANE',
    on: 'DONATION_NEW',
    steps: [['coinsToDonate', '100']],
    button: 'donate',
  },
  {
    calls: 'fundraising/donate',
    edition: 'KESTRANE',
    on: 'DONATIONS',
    steps: [['coinsToDonate', '100'], 'donate'],
    button: 'confirmDonation',
  },

  {
    calls: 'screens/auctionInfo/newbid',
    ...inPendrix,
    on: 'AUCTION_INFO_NEW',
    steps: [{ name: 'Place a bid' }],
    button: 'bidStep-50',
  },
  {
    calls: 'screens/auctionInfo/newbid',
    edition: 'HALVREN',
    on: 'AUCTION_INFO',
    steps: ['bidButton'],
    button: { name: 'Confirm' },
  },

  {
    calls: 'screens/registerToRace',
    edition: 'HALVREN',
    on: 'REGISTER_TO_RACE_FINAL',
    // The made-up refusal comes after the server has registered the member, which the banner would tell.
    prepare: (_member, server) => server.fail('getRaceBannerData'),
    button: 'approveHeat',
  },
  { calls: 'screens/startupRace', edition: 'HALVREN', on: 'RACE_STARTUP_FINAL', button: 'startupFinalButton' },
  { calls: 'race/finishRace', edition: 'HALVREN', on: 'DURING_RACE', steps: ['stopRace'], button: 'confirmStopRace' },
];
