/*
 * Defines the coupon categories and lists them for a member. A fixed set is the same for
 * everybody, and a member with an organisation gets one more in front of it, named after that
 * organisation. Its id is computed by segmentCategoryIdOf, which the screen handlers also call, so
 * the list and the filtering agree on it.
 */
import { type CouponCategory, LAST_GENERAL_CATEGORY_ID } from '@/features/coupons/catalogue/contract';
import type { Call } from '../../../api/feature';
import { pictureUrl } from '../../../content/pictures';
import type { Localized } from '../../../localized';
import type { Member } from '../../../people/members';
import { organizationOf } from '../../../people/segments';

/**
 * `as const` keeps the literal numbers. The numbering has gaps and says nothing of the display
 * order.
 */
export const categoryIds = {
  FOOD: 1,
  SPORT: 2,
  BEAUTY: 3,
  FASHION: 4,
  ONLINE: 5,
  GYM: 7,
  HEALTH: 8,
  NEW: 9,
  HOT: 10,
  LEISURE: 12,
} as const;

/**
 * The array order is the order in which the app receives the categories.
 */
const CATEGORIES: [categoryId: number, picture: string, name: Localized][] = [
  [categoryIds.HOT, 'fire', { he: 'הכי חם', en: 'Hot', ar: 'الرائج' }],
  [categoryIds.NEW, 'sparkles', { he: 'חדש', en: 'New', ar: 'جديد' }],
  [categoryIds.FOOD, 'green-salad', { he: 'אוכל', en: 'Food', ar: 'طعام' }],
  [categoryIds.SPORT, 'running-shoe', { he: 'ספורט', en: 'Sport', ar: 'رياضة' }],
  [categoryIds.GYM, 'flexed-biceps-default', { he: 'כושר', en: 'Fitness', ar: 'لياقة' }],
  [categoryIds.HEALTH, 'herb', { he: 'בריאות', en: 'Health', ar: 'صحة' }],
  [categoryIds.BEAUTY, 'lotion-bottle', { he: 'טיפוח', en: 'Beauty', ar: 'جمال' }],
  [categoryIds.FASHION, 't-shirt', { he: 'אופנה', en: 'Fashion', ar: 'أزياء' }],
  [categoryIds.LEISURE, 'popcorn', { he: 'בילוי', en: 'Leisure', ar: 'ترفيه' }],
  [categoryIds.ONLINE, 'laptop', { he: 'אונליין', en: 'Online', ar: 'أونلاين' }],
];

const TUSLAN_CATEGORY_ID = 1026;

/** The category of the member's own organisation; none for a member without one. */
export function segmentCategoryIdOf({ segmentId, edition }: Member): number | undefined {
  // Tested against null, and before the edition, so a Tuslan member without a segment has no
  // category of their own either.
  if (segmentId === null) return undefined;
  // Tuslan has one fixed id. Elsewhere the segment id is added to the last general id, so segment
  // 5 lands five above it, in the range that isInCategory treats as an organisation's own.
  return edition === 'TUSLAN' ? TUSLAN_CATEGORY_ID : LAST_GENERAL_CATEGORY_ID + segmentId;
}

export function categoriesOf({ world, member, language }: Call): CouponCategory[] {
  const ownId = segmentCategoryIdOf(member);
  // organizationOf is called only once an own id exists, so it is not asked about a member without
  // a segment.
  const own: typeof CATEGORIES = ownId ? [[ownId, 'wrapped-gift', organizationOf(world, member.segmentId).name]] : [];
  return [...own, ...CATEGORIES].map(([categoryId, picture, name]) => ({
    categoryId,
    name: name[language],
    image_url_big: pictureUrl(world, { of: picture }),
    image_url_big_selected: pictureUrl(world, { of: picture }),
  }));
}
