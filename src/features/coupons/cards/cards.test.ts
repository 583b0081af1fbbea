/*
 * Checks the pure helpers behind the cards, the location line and the patch placement, along with
 * the auction's time-left text. Nothing is rendered.
 */
import { MINUTE_MS } from '@/core/time';
import { getAuctionTimeLeftText } from '@/features/auctions/timers/AuctionTimeLeft';
import { setUpApp } from '@test/setUpApp';
import type { CouponType } from '../catalogue/couponType';
import { getLocationLine } from './locationLine';
import { getPatchPlacement } from './PatchImage';

beforeEach(() => void setUpApp());

// 12,345.678 metres are 12.345678 km and must show as 12.34: the decimals are cut, not rounded.
// The last row shows that `is_online` overrides both distance and place.
test.each<[Partial<CouponType>, string]>([
  [{}, ''],
  [{ distance: 12_345.678, branchLocation: 'Haifa' }, '12.34 km · Haifa'],
  [{ distance: 500, location: '24/7' }, '0.5 km · Online'],
  [{ distance: 500, location: 'Haifa', is_online: true }, 'Online'],
])('the location line of %j', (fields, line) => {
  expect(getLocationLine({ couponTypeId: 1, ...fields })).toBe(line);
});

// With no small placement, the patch's own `top` of 1 applies and the width is half the default
// 30, so 15.
test.each([
  ['plain', { top: 1, widthPercentage: 40 }],
  ['medium', { top: 2, end: 3, widthPercentage: 22 }],
  ['small', { top: 1, widthPercentage: 15 }],
] as const)('a corner picture with only a medium placement, in %s mode', (mode, placement) => {
  const patch = { url: '', top: 1, mediumPatch: { top: 2, right: 3, widthPercentage: 22 } };
  expect(getPatchPlacement(patch, mode)).toEqual(placement);
});

test.each([
  [125.5, '2:05 hours left'],
  [2945.5, '49:05 hours left'],
  [45.8, '45 minutes left'],
  [-180, 'Ended 3 hours ago'],
])('an auction that ends in %d minutes', (minutes, text) => {
  expect(getAuctionTimeLeftText(new Date(Date.now() + minutes * MINUTE_MS).toISOString())).toBe(text);
  expect(getAuctionTimeLeftText(undefined)).toBe('');
});
