/*
 * Builds the rows of both stores' category strips by joining the server's categories with entries
 * that the app adds itself. The app's entries have text ids in place of numbers, translated names,
 * and a look chosen by segment. The newer strip opens with the menu button and may leave out
 * auctions; the older one has no menu button and starts with "all" and auctions, even when there
 * are no categories.
 */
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

/** How one of the app's own entries looks. */
interface OwnLook {
  /**
   * A bundled image, used when the element has neither a glyph nor an address from the server.
   */
  picture?: number;
  glyph?: IconName;
}

/**
 * A category of the server fits as it is, since the fields of the look are optional; its picture
 * comes from `image_url_big`.
 */
export interface StripElement extends CouponCategory, OwnLook {}

/**
 * Each look sets either `picture` or `glyph`. If both were set, the cell would draw the glyph.
 */
const looks: Record<'default' | 'TUSLAN' | 'HALVREN', Record<'all' | 'auctions', OwnLook>> = {
  default: { all: { picture: shoppingBags }, auctions: { picture: images.auctionWillStartHummer } },
  TUSLAN: { all: { glyph: 'bag-handle' }, auctions: { picture: gavelTuslan } },
  HALVREN: { all: { glyph: 'basket' }, auctions: { picture: gavelHalvren } },
};

const all = (name: string, segmentId: SegmentId | undefined) => ({
  categoryId: FIND_COUPONS_STRIP_TYPE_ALL,
  name,
  ...bySegment(segmentId, looks).all,
});

const auctions = (name: string, segmentId: SegmentId | undefined) => ({
  categoryId: FIND_COUPONS_STRIP_TYPE_AUCTIONS,
  name,
  ...bySegment(segmentId, looks).auctions,
});

/** The store's strip: the server's categories between the app's own entries. Empty without categories. */
export function getStripElements(categories: CouponCategory[], segmentId: SegmentId | undefined): StripElement[] {
  // Otherwise the menu button and "all" would stand alone before the categories arrive.
  if (categories.length === 0) return [];
  // The Tuslan app shows auctions whatever the segment and CORVENA_ORG never does; under `default`
  // they are hidden from Tuslan's segment. Three categories in the Tuslan app thus give 2 + 3 + 1
  // = 6 elements.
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
