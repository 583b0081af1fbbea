import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID, type SegmentId } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { images } from '@/editions/pictures/images';
import { bySegment } from '@/editions/segments';
import gavelHalvren from '@/resources/pictures/auctions/gavel-halvren.svg';
import gavelTuslan from '@/resources/pictures/auctions/gavel-tuslan.svg';
import type { IconName } from '@/ui/Icon';
import type { CouponCategory } from '../catalogue/contract';
import {
  FIND_COUPONS_STRIP_CATEGORIES_BUTTON,
  FIND_COUPONS_STRIP_TYPE_ALL,
  FIND_COUPONS_STRIP_TYPE_AUCTIONS,
} from './stripTypes';

export interface StripElement extends CouponCategory {
  /** The picture of one of the app's own entries. */
  picture?: number | IconName;
}

type OwnPictures = Record<'all' | 'auctions', number | IconName>;

/** The pictures of the app's own entries, in each client's look. */
const pictures: Record<'default' | 'TUSLAN' | 'HALVREN', OwnPictures> = {
  default: { all: shoppingBags, auctions: images.auctionWillStartHummer },
  TUSLAN: { all: 'bag-handle', auctions: gavelTuslan },
  HALVREN: { all: 'basket', auctions: gavelHalvren },
};

const all = (name: string, segmentId: SegmentId | undefined) => ({
  categoryId: FIND_COUPONS_STRIP_TYPE_ALL,
  name,
  picture: bySegment(segmentId, pictures).all,
});

const auctions = (name: string, segmentId: SegmentId | undefined) => ({
  categoryId: FIND_COUPONS_STRIP_TYPE_AUCTIONS,
  name,
  picture: bySegment(segmentId, pictures).auctions,
});

/** The store's strip: the server's categories between the app's own entries. Empty without categories. */
export function getStripElements(categories: CouponCategory[], segmentId: SegmentId | undefined): StripElement[] {
  if (categories.length === 0) return [];
  const hasAuctions = byEdition({ default: segmentId !== TUSLAN_APP_SEGMENT_ID, TUSLAN: true, CORVENA_ORG: false });
  return [
    { categoryId: FIND_COUPONS_STRIP_CATEGORIES_BUTTON, name: t('findCouponsScreenNew:menu.categories') },
    all(t('findCouponsScreenNew:menu.all'), segmentId),
    ...categories,
    ...(hasAuctions ? [auctions(t('findCouponsScreenNew:menu.auctions'), segmentId)] : []),
  ];
}

/** The older store's strip. */
export const getOlderStripElements = (
  categories: CouponCategory[],
  segmentId: SegmentId | undefined,
): StripElement[] => [
  all(t('findCoupons:uiStore.stripTypes.case1'), segmentId),
  auctions(t('findCoupons:uiStore.stripTypes.case2'), segmentId),
  ...categories,
];
