/*
 * Turns a stored offer into the coupon type that the app's lists show, and works out the figures
 * that go with it. couponTypeRecord is the entry point: it takes name, description and logo from
 * businessRecord, then adds the price, distance, like, popularity and decorations. Distance and
 * popularity are exported because the sorting and the category filter use the same values that are
 * shown.
 */
import type { LocationCoord } from '@/core/user/fields/phone';
import type { CouponType, DisplayAttributesCouponType } from '@/features/coupons/catalogue/couponType';
import type { Call } from '../../../api/feature';
import { pictureUrl } from '../../../content/pictures';
import { hasDemoPast, type Member } from '../../../people/members';
import { chance, slice, type World } from '../../../world';
import { businessRecord } from './businesses';
import type { Offer } from './offers';

const METRES_PER_DEGREE = 111_320;

/** The ids of the coupon types that a member likes, the latest last. */
export const likesOf = slice((member: Member, world: World) => new Set(hasDemoPast(member, world) ? [112, 110] : []));

/**
 * A whole number that serves as the score, the sort key and the test for the hot category.
 * Rounding comes first, so a chance of 0.597 gives 60 and passes a limit of 60. Sorting calls this
 * repeatedly, so `chance` has to answer the same for the same id.
 */
export const popularityOf = ({ couponTypeId }: Offer) => Math.round(chance('popularity', couponTypeId) * 100);

/** Metres to the offer's branch; nothing for an online offer or an unknown position. */
export function distanceTo({ business: { branch } }: Offer, from?: LocationCoord): number | undefined {
  // Callers must tell undefined from 0, which is a real distance for someone standing at the
  // branch.
  if (!branch || !from) return undefined;
  // Degrees of longitude shrink towards the poles, so the difference is scaled by the cosine of
  // the latitude, which Math.cos needs in radians.
  const east = (branch.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  // Treats the ground as flat, which is close enough within a country. From the Dizengoff branch
  // to the port, 0.0150 degrees north and about 0.0005 east come to roughly 1,671 metres.
  return Math.round(Math.hypot(east, branch.latitude - from.latitude) * METRES_PER_DEGREE);
}

function displayAttributesOf(
  { ribbon, endAt, hasSticker }: Offer,
  { world, language }: Call,
): DisplayAttributesCouponType {
  const sticker = { url: pictureUrl(world, { of: 'glowing-star' }), top: 8, left: 8, widthPercentageSmall: 14 };
  // A ribbon has no Arabic field: the app shows `hebrewText` in both right-to-left languages.
  const text = ribbon && { hebrewText: language === 'ar' ? ribbon.ar : ribbon.he, englishText: ribbon.en };
  // Each decoration stands alone and is undefined when the offer lacks it, so an offer may show
  // several at once.
  return {
    textPatch: text && { isDisplayed: true, patchColor: '#C92A55', textColor: '#FFFFFF', text },
    timer: endAt ? { endAt } : undefined,
    patch: hasSticker ? { ...sticker, widthPercentageBig: 16 } : undefined,
  };
}

/** An offer as the lists get it, in the caller's language. */
export function couponTypeRecord(offer: Offer, call: Call, locationCoord?: LocationCoord): CouponType {
  const { world, member, language } = call;
  const { couponTypeId, business, coins, ils, fitCredit } = offer;
  const { name, description, image_url: logo } = businessRecord(business, call);
  const photo = pictureUrl(world, { of: offer.pictures, tone: offer.tone, ratio: 1.8 });
  // An `ils` of 0 counts as no money price, whereas fit credit is tested against undefined.
  // Without a position, `distance` stays undefined.
  return {
    couponTypeId,
    couponTitle: offer.title[language],
    businessId: business.businessId,
    businessName: name,
    description,
    businessLogo: logo,
    bussinessImage: logo,
    image: photo,
    couponImage: photo,
    coins,
    priceInCurrency: ils ? { ils } : undefined,
    location: business.branch?.city[language],
    distance: distanceTo(offer, locationCoord),
    isOnline: !business.branch,
    isLike: likesOf(member, world).has(couponTypeId),
    isFitCredit: fitCredit !== undefined,
    score: popularityOf(offer),
    displayAttributesCouponType: displayAttributesOf(offer, call),
  };
}
