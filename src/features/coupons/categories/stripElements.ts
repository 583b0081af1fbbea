import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID, type SegmentId } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { images } from '@/editions/pictures/images';
import type { CouponCategory } from '../catalogue/contract';
import {
  FIND_COUPONS_STRIP_CATEGORIES_BUTTON,
  FIND_COUPONS_STRIP_TYPE_ALL,
  FIND_COUPONS_STRIP_TYPE_AUCTIONS,
} from './stripTypes';

export interface StripElement extends CouponCategory {
  /** The picture of one of the app's own entries. */
  picture?: number;
}

const all = (name: string) => ({ categoryId: FIND_COUPONS_STRIP_TYPE_ALL, name, picture: shoppingBags });

const auctions = (name: string) => ({
  categoryId: FIND_COUPONS_STRIP_TYPE_AUCTIONS,
  name,
  picture: images.auctionWillStartHummer,
});

/** The store's strip: the server's categories between the app's own entries. Empty without categories. */
export function getStripElements(categories: CouponCategory[], segmentId: SegmentId | undefined): StripElement[] {
  if (categories.length === 0) return [];
  const hasAuctions = byEdition({ default: segmentId !== TUSLAN_APP_SEGMENT_ID, TUSLAN: true, CORVENA_ORG: false });
  return [
    { categoryId: FIND_COUPONS_STRIP_CATEGORIES_BUTTON, name: t('findCouponsScreenNew:menu.categories') },
    all(t('findCouponsScreenNew:menu.all')),
    ...categories,
    ...(hasAuctions ? [auctions(t('findCouponsScreenNew:menu.auctions'))] : []),
  ];
}

/** The older store's strip. */
export const getOlderStripElements = (categories: CouponCategory[]): StripElement[] => [
  all(t('findCoupons:uiStore.stripTypes.case1')),
  auctions(t('findCoupons:uiStore.stripTypes.case2')),
  ...categories,
];
