/*
 * Describes how to reach the shop, coupon, auction, donation and payment screens. Offers are named
 * by their role in the demo catalogue, and the rows use those names instead of bare ids; the race
 * visits borrow one too. Some screens receive their business through params and others read it
 * from the store, so both ways are prepared from the same id.
 */
import { setBusinessId } from '@/core/actions/slices/businessInfo';
import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import { pictureUrl } from '@devserver/content/pictures';
import { BUSINESSES } from '@devserver/features/coupons/catalogue/businesses';
import type { RunningApp } from '../runningApp';
import type { Visits } from './types';

/** Offers of the demo catalogue. */
export const offers = { forCoins: 101, delivered: 135, forMoney: 110, inBasket: 117 };
const RUNNING_AUCTION = { auctionId: 1 };

const { businessId } = BUSINESSES.cafe;
/**
 * BUSINESS_INFO and CHOOSE_COUPON_TYPE get no params, so the chosen business has to be in the
 * redux store before they open.
 */
const chooseBusiness = ({ rootStore }: RunningApp) => rootStore.reduxStore.dispatch(setBusinessId(businessId));

/**
 * MULTI_COUPON_PURCHASE_SCREEN takes its coupon id twice, at the top level and inside
 * purchaseParams. Both use offers.inBasket, 117, and must stay equal. The delivery form likewise
 * pairs a delivered offer with the delivery activation type.
 */
export const rewardVisits = {
  BUSINESS_INFO: { editions: ['SORVIK_LIFE'], before: chooseBusiness },
  CHOOSE_COUPON_TYPE: { editions: ['SORVIK_LIFE'], before: chooseBusiness },
  COUPON_IMAGE: {
    editions: ['SORVIK_LIFE'],
    // The address is made from the running server's world, so it cannot be written down as a
    // constant.
    params: ({ server }) => ({ couponImages: [pictureUrl(server.world, { of: ['pizza'], tone: 'peach' })] }),
  },
  COUPON_TYPES: { editions: ['PENDRIX', 'MEROVA'], params: { businessId } },
  FIND_COUPONS: { editions: ['PENDRIX', 'KESTRANE', 'CORVENA_ORG'] },
  FIND_COUPONS_NEW: { editions: ['TUSLAN'] },
  LIKED_COUPONS: { editions: ['SORVIK_LIFE'] },
  PREFERENCES: { editions: ['SORVIK_LIFE'] },
  SEARCH_ALL: { editions: ['KESTRANE'] },
  SEARCH_COUPONS: { editions: ['PENDRIX'] },

  COUPON_INFO_NEW: { editions: ['PENDRIX', 'MEROVA', 'CORVENA_ORG'], params: { couponTypeId: offers.forCoins } },
  MULTI_COUPON_PURCHASE_SCREEN: {
    editions: ['PENDRIX'],
    params: {
      couponTypeId: offers.inBasket,
      couponCoins: 280,
      priceInCurrency: { ils: 25 },
      purchaseParams: { couponTypeId: offers.inBasket },
    },
  },
  DELIVERY_FORM: {
    editions: ['PENDRIX', 'CORVENA_ORG'],
    params: { couponTypeId: offers.delivered, activationType: activationTypeCodes.DELIVERY },
  },
  MY_ACTIVE_COUPONS: { editions: ['CORVENA_ORG'] },
  MyCoupons: { editions: ['PENDRIX', 'MEROVA', 'TUSLAN'] },
  Referral: { editions: ['SORVIK_LIFE'] },
  SCREEN_GIFT_CODE: { editions: ['SORVIK_LIFE'] },

  AUCTIONS: { editions: ['TUSLAN'] },
  AUCTIONS_NEW_PENDRIX: { editions: ['PENDRIX'] },
  AUCTION_INFO: { editions: ['TUSLAN'], params: RUNNING_AUCTION },
  AUCTION_INFO_NEW: { editions: ['PENDRIX'], params: RUNNING_AUCTION },

  CREDIT_CARDS: { editions: ['SORVIK_LIFE'] },
  DONATIONS: { editions: ['PENDRIX'] },
  DONATION_NEW: { editions: ['PENDRIX'] },
  EZCOUNT_CHECKOUT: {
    editions: ['SORVIK_LIFE'],
    // Starts from the origin of the running server, so the checkout page is requested from the
    // development server and not from a real payment service.
    params: ({ server }) => ({ paymentUrl: `${server.world.origin}/vendors/payments/1` }),
  },
  FIT_CREDIT: { editions: ['PENDRIX'] },
  PURCHASE_WITH_CREDIT_CARD: {
    editions: ['PENDRIX'],
    params: { couponTypeId: offers.forMoney, coins: 300, priceInCurrency: { ils: 19 } },
  },
} satisfies Partial<Visits>;
