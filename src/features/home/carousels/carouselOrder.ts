import type { RecordOf } from '@/core/state/fields';
import { LAST_GENERAL_CATEGORY_ID } from '@/features/coupons/catalogue/contract';
import type { carouselFields } from '../store/fields/carousels';
import { carouselTypes, type SecondaryCarousel } from './contract';

export type CarouselLists = RecordOf<typeof carouselFields>;

export type CarouselPositions = Partial<Record<number | string, number>>;

/** The place of each carousel, from 1, that its impressions and presses report. It is not the order of drawing. */
export function getIndexOfCarouselByShownCarouselsObject(
  lists: CarouselLists,
  isSegmentAvailable: boolean,
): CarouselPositions {
  const countedWhenFilled = [
    [carouselTypes.CATEGORY_PROMOTED_BUSINESS, lists.promotedBusinessCarousel?.items],
    [carouselTypes.CATEGORY_FIT_CREDIT_BY_DISTANCE, lists.fitCreditCarouselByDistance],
    [carouselTypes.CATEGORY_SEGMENT, isSegmentAvailable ? lists.segmentCarousel : undefined],
    [carouselTypes.CATEGORY_HOT_IN_PENDRIX, lists.hotInPendrixCarousel],
    [carouselTypes.CATEGORY_CLOSE_TO_ME, lists.mainCarousel],
    [carouselTypes.CATEGORY_WHATS_NEW, lists.whatsNewCarousel],
    [carouselTypes.CATEGORY_SHOPPING_ONLINE, lists.onlineCarousel],
    [carouselTypes.CATEGORY_SMART, lists.smartCarousel],
  ] as const;
  const ids = [
    ...countedWhenFilled.filter(([, items]) => items?.length).map(([categoryId]) => categoryId),
    ...(lists.secondaryCarousels ?? []).map(({ categoryId }) => categoryId),
  ];
  return Object.fromEntries(ids.map((categoryId, index) => [categoryId, index + 1]));
}

/** The organisation's own category has a carousel of its own, so it is left out of these. */
export function getSecondaryCarouselsWithoutSegment({ secondaryCarousels }: CarouselLists): SecondaryCarousel[] {
  return (secondaryCarousels ?? []).filter(({ categoryId }) => categoryId <= LAST_GENERAL_CATEGORY_ID);
}
