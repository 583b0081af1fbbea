/*
 * Builds the full page of one offer out of records made elsewhere. The usage record is spread in
 * first, then the listed record gives price, image and like, the business gives texts and links,
 * and the terms give delivery options and flags. Two carousels of other offers close the page.
 * Nothing is changed here, apart from terms being created on their first reading.
 */
import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import type { CouponInfo } from '@/features/coupons/purchase/contract';
import { isShipped } from '@/features/coupons/purchase/deliveryMethods';
import type { Call } from '../../../api/feature';
import { pictureUrl } from '../../../content/pictures';
import { businessRecord } from '../catalogue/businesses';
import { couponTypeRecord } from '../catalogue/couponTypes';
import { type Offer, offersOf } from '../catalogue/offers';
import { VALID_DAYS } from '../myCoupons/purchases';
import { couponUsageRecord } from './couponUsage';
import { DEMO_TEXTS } from './demoTexts';
import { termsOf } from './terms';

const CAROUSEL_LENGTH = 6;
/**
 * The duration is sent in minutes: 30 valid days times 1,440 is 43,200.
 */
const MINUTES_IN_DAY = 24 * 60;

/** An offer as its own page gets it. */
export function couponInfoRecord(offer: Offer, call: Call): CouponInfo {
  const { world, language } = call;
  const listed = couponTypeRecord(offer, call);
  const business = businessRecord(offer.business, call);
  const { deliveryOffers, isMultiPurchase, isGymPass, raceId } = termsOf(world, offer);
  const isDonation = offer.activationType === activationTypeCodes.DONATION;
  // Delivery options make an offer goods even when its activation type is not a shipped one. Goods
  // get the shipping text and a picture list.
  const isGoods = isShipped(offer.activationType) || deliveryOffers !== undefined;
  const description = DEMO_TEXTS[isDonation ? 'donationDescription' : 'description'][language];
  // At most two close-ups follow the listed image, so goods show up to three pictures. Without a
  // listed image the page gets no picture list at all.
  const closeUps = offer.pictures.slice(0, 2).map((of) => pictureUrl(world, { of, tone: offer.tone, ratio: 1.8 }));
  // Filtering comes before the cut, so the limit of six counts only offers that belong. The two
  // uses below cannot overlap: one takes the same business, the other takes different businesses
  // of the same category.
  const carousel = (belongs: (other: Offer) => boolean) =>
    offersOf(world)
      .filter((other) => other !== offer && belongs(other))
      .slice(0, CAROUSEL_LENGTH)
      .map((other) => couponTypeRecord(other, call));

  return {
    ...couponUsageRecord(offer, call),
    couponDescription: description.replace('{site}', business.site_url ?? ''),
    businessDescription: business.description,
    imageLink: listed.image,
    couponImages: isGoods && listed.image ? [listed.image, ...closeUps] : undefined,
    couponCoins: offer.coins,
    priceInCurrency: listed.priceInCurrency,
    couponDuration: VALID_DAYS * MINUTES_IN_DAY,
    location: business.location,
    shippingLocation: isGoods ? DEMO_TEXTS.shipping[language] : undefined,
    siteUrl: business.site_url,
    facebookUrl: business.facebook_url,
    instagramUrl: business.instagram_url,
    displayAttributesCouponType: listed.displayAttributesCouponType,
    multiOptionDeliveryTypes: deliveryOffers,
    isCouponLiked: listed.isLike,
    isMultiPurchase,
    isGymPass,
    raceId,
    couponsFromSameBusiness: carousel((other) => other.business === offer.business),
    similarCoupons: carousel(
      (other) => other.business !== offer.business && other.business.categoryId === offer.business.categoryId,
    ),
  };
}
