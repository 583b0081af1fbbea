import type { CarouselLists } from '@/features/home/carousels/carouselOrder';
import type { Call } from '../../api/feature';
import { organizationOf } from '../../people/segments';
import { categoriesOf, categoryIds } from '../coupons/catalogue/categories';
import { couponTypeRecord, likesOf } from '../coupons/catalogue/couponTypes';
import type { Offer } from '../coupons/catalogue/offers';
import { offersIn } from '../coupons/catalogue/selection';

const PAGE_SIZE = 4;

const SECONDARY_CATEGORY_IDS = [categoryIds.FOOD, categoryIds.SPORT, categoryIds.LEISURE];

/** One page of a carousel, counted from 0. */
export const pageOf = (offers: Offer[], call: Call, page = 0) =>
  offers.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE).map((offer) => couponTypeRecord(offer, call));

/** The first page of each carousel of the caller's home. */
export function carouselsOf(call: Call): CarouselLists {
  const { world, member } = call;
  const all = offersIn(world);
  const firstOf = (offers: Offer[]) => pageOf(offers, call);
  return {
    couponsAutoChange: firstOf(all.filter(({ ribbon, endAt }) => ribbon || endAt)),
    fitCreditCarouselByDistance: organizationOf(world, member.segmentId).segmentFeatures.isFitCredit
      ? firstOf(all.filter(({ fitCredit }) => fitCredit))
      : undefined,
    segmentCarousel: firstOf(offersIn(world, 'segment')),
    hotInPendrixCarousel: firstOf(offersIn(world, categoryIds.HOT).reverse()),
    mainCarousel: firstOf(all.filter(({ business }) => business.branch)),
    whatsNewCarousel: firstOf(offersIn(world, categoryIds.NEW)),
    onlineCarousel: firstOf(offersIn(world, categoryIds.ONLINE)),
    smartCarousel: firstOf(
      all.filter(({ couponTypeId }) => likesOf(member, world).has(couponTypeId) || couponTypeId % 9 === 0),
    ),
    secondaryCarousels: SECONDARY_CATEGORY_IDS.map((categoryId) => ({
      categoryId,
      categoryName: categoriesOf(call).find((category) => category.categoryId === categoryId)?.name ?? '',
      items: firstOf(offersIn(world, categoryId)),
    })),
  };
}
