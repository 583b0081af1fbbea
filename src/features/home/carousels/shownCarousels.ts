import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins as origins } from '@/core/metrics/contract';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { CategoryId } from '@/features/coupons/catalogue/contract';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import {
  type CarouselLists,
  getIndexOfCarouselByShownCarouselsObject,
  getSecondaryCarouselsWithoutSegment,
} from './carouselOrder';
import { carouselTypes } from './contract';
import type { CarouselPlace } from './CouponsCarousel';

/** The server's titles for the hot, new and online carousels. */
export type CarouselNames = Partial<Record<number, string>>;

export interface ShownCarousel extends CarouselPlace {
  categoryId: CategoryId;
  origin: number;
  title: string;
  items: CouponType[];
  /** Sent by a press on a card. */
  analyticsEventName: string;
  /** The store has no such category, so there is no show-all link. */
  isNotExpandable?: boolean;
  /** The store's category from which further pages come. */
  pagedCategoryId?: number;
  isMini?: boolean;
}

type Carousel = Omit<ShownCarousel, 'items' | 'analyticsEventName'> & {
  items?: CouponType[] | null;
  /** The event of the Tuslan and Corvena homes, which tell their carousels apart by it. */
  ownEvent?: string;
};

/** The carousels that have coupons, top to bottom. */
export function getShownCarousels(
  lists: CarouselLists,
  user: UserInfoStore,
  names: CarouselNames = {},
): ShownCarousel[] {
  const { segmentId, segmentName, segmentFeatures, isSegmentAvailable } = user;
  const isCorvenaOrg = getIsCorvenaOrg();
  const isGeneric = !isCorvenaOrg && getAppType() !== appTypes.TUSLAN;
  const titleOf = (categoryId: number, key: TextKey) => names[categoryId] || t(key, null, segmentId);

  const businessName = lists.promotedBusinessCarousel?.items?.[0]?.businessName;
  const promoted: Carousel = {
    categoryId: carouselTypes.CATEGORY_PROMOTED_BUSINESS,
    items: lists.promotedBusinessCarousel?.items,
    title: t(businessName ? 'home:promotedBusinessCarousel.title' : 'home:promotedBusinessCarousel.noName', {
      businessName,
    }),
    origin: origins.PROMOTED_BUSINESS_CAROUSEL,
    isNotExpandable: true,
  };
  const fitCredit: Carousel = {
    categoryId: carouselTypes.CATEGORY_FIT_CREDIT_BY_DISTANCE,
    items: lists.fitCreditCarouselByDistance,
    title: t('home:fitCreditCarousel.title'),
    origin: origins.FIT_CREDIT_CAROUSEL_BY_DISTANCE,
    isNotExpandable: true,
  };
  const segment: Carousel = {
    categoryId: carouselTypes.CATEGORY_SEGMENT,
    items: isGeneric && !isSegmentAvailable ? undefined : lists.segmentCarousel,
    title:
      segmentFeatures?.segmentCarouselName ||
      t(segmentName ? 'home:segmentCarousel.title' : 'home:segmentCarousel.members', { segmentName }, segmentId),
    origin: origins.SEGMENT_CAROUSEL,
    ownEvent: analyticsEvents.HOME_COUPON_FROM_SEGMENT_CAROUSEL,
  };
  const hot: Carousel = {
    categoryId: carouselTypes.CATEGORY_HOT_IN_PENDRIX,
    items: lists.hotInPendrixCarousel,
    title: isCorvenaOrg
      ? t('CorvenaOrg:carusels:hotInCorvena')
      : titleOf(carouselTypes.CATEGORY_HOT_IN_PENDRIX, 'home:screenHome.hotInPendrix'),
    origin: origins.HOT_IN_PENDRIX_CAROUSEL,
    ownEvent: isCorvenaOrg ? analyticsEvents.HOME_COUPON_FROM_HOT_IN_CORVENA_ORG_CAROUSEL : undefined,
  };
  const whatsNew: Carousel = {
    categoryId: carouselTypes.CATEGORY_WHATS_NEW,
    items: lists.whatsNewCarousel,
    title: titleOf(carouselTypes.CATEGORY_WHATS_NEW, 'Home.whatsNewCarousel.title'),
    origin: origins.WHATS_NEW_CAROUSEL,
    ownEvent: analyticsEvents.HOME_COUPON_FROM_WHATS_NEW_CAROUSEL,
  };
  const online: Carousel = {
    categoryId: carouselTypes.CATEGORY_SHOPPING_ONLINE,
    items: lists.onlineCarousel,
    title: titleOf(carouselTypes.CATEGORY_SHOPPING_ONLINE, 'Home.OnlineCarousel.title'),
    origin: origins.ONLINE_CAROUSEL,
    ownEvent: analyticsEvents.HOME_COUPON_FROM_ONLINE_CAROUSEL,
  };
  const smart: Carousel = {
    categoryId: carouselTypes.CATEGORY_SMART,
    items: lists.smartCarousel,
    title: t('home:smartCarousel.title'),
    origin: origins.SMART_CAROUSEL,
    isNotExpandable: true,
    isMini: true,
  };
  const secondary = getSecondaryCarouselsWithoutSegment(lists).map(({ categoryId, categoryName, items }): Carousel => ({
    categoryId,
    items,
    title: categoryName,
    origin: origins.SECONDARY_CAROUSEL,
    ownEvent: analyticsEvents.HOME_COUPON_FROM_SECONDARY_CAROUSELS_CAROUSEL,
    pagedCategoryId: categoryId,
  }));
  const nearMe: Carousel = {
    categoryId: carouselTypes.CATEGORY_CLOSE_TO_ME,
    items: lists.mainCarousel,
    title: t('home:screenHome.headline1'),
    origin: origins.COUPONS_NEAR_ME,
    ownEvent: analyticsEvents.HOME_COUPON_FROM_NEAR_ME_CAROUSEL,
    isNotExpandable: true,
  };

  const stack = isGeneric
    ? [promoted, fitCredit, segment, hot, whatsNew, online, smart, ...secondary, nearMe]
    : [segment, hot, whatsNew, online, ...secondary, nearMe];
  const positions = getIndexOfCarouselByShownCarouselsObject(
    isGeneric
      ? lists
      : { ...lists, promotedBusinessCarousel: null, fitCreditCarouselByDistance: null, smartCarousel: null },
    isSegmentAvailable,
  );

  return stack.flatMap(({ items, ownEvent, ...carousel }) => {
    if (!items?.length) return [];
    const analyticsEventName = (!isGeneric && ownEvent) || analyticsEvents.HOME_CAROUSEL_COUPON;
    return { ...carousel, items, analyticsEventName, carouselIndex: positions[carousel.categoryId] };
  });
}
