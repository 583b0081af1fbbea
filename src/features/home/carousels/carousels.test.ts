import { act, renderHook } from '@testing-library/react-native';
import { DAY_MS } from '@/core/time';
import { setUpApp } from '@test/setUpApp';
import { formatExpiry } from '../activeCoupons/formatExpiry';
import { formatDistance } from './cards/formatDistance';
import type { CarouselLists } from './carouselOrder';
import { getShownCarousels } from './shownCarousels';
import { usePagedCoupons } from './usePagedCoupons';

afterEach(() => jest.restoreAllMocks());

const coupons = (...ids: number[]) => ids.map((couponTypeId) => ({ couponTypeId }));
const items = coupons(1);

const LISTS: CarouselLists = {
  promotedBusinessCarousel: { items },
  segmentCarousel: items,
  hotInPendrixCarousel: items,
  mainCarousel: items,
  whatsNewCarousel: [],
  onlineCarousel: items,
  smartCarousel: items,
  secondaryCarousels: [
    // Neither of these two is drawn, but both are counted.
    { categoryId: 1017, categoryName: 'The organisation’s own', items },
    { categoryId: 1, categoryName: 'Food', items: [] },
    { categoryId: 2, categoryName: 'Sport', items },
  ],
};

test.each([
  ['PENDRIX', true, 'promotedBusiness#1 segment#2 10#3 5#5 smart#6 2#9 closeToMe#4'],
  ['PENDRIX', false, 'promotedBusiness#1 10#2 5#4 smart#5 2#8 closeToMe#3'],
  ['TUSLAN', true, 'segment#1 10#2 5#4 2#7 closeToMe#3'],
  ['CORVENA_ORG', false, 'segment#- 10#1 5#3 2#6 closeToMe#2'],
] as const)('%s draws and numbers its carousels (segment available: %s)', (edition, isSegmentAvailable, expected) => {
  const user = Object.assign(setUpApp({ edition }).rootStore.userInfoStore, { isSegmentAvailable });
  const shown = getShownCarousels(LISTS, user).map(
    ({ categoryId, carouselIndex }) => `${categoryId}#${carouselIndex ?? '-'}`,
  );
  expect(shown.join(' ')).toBe(expected);
});

test.each([
  ['TUSLAN', 'Sizzling'],
  ['CORVENA_ORG', 'Hot on Corvena'],
] as const)('%s titles its hot carousel %s when the server names it', (edition, title) => {
  const user = setUpApp({ edition }).rootStore.userInfoStore;
  user.language = 'en';
  expect(getShownCarousels({ hotInPendrixCarousel: items }, user, { 10: 'Sizzling' })).toMatchObject([{ title }]);
});

test('a page adds only new coupons; a failed one is asked for again, and an empty one is not', async () => {
  const { server } = setUpApp({ edition: 'TUSLAN' });
  const PAGE = 'screens/home/getCouponsForCarousel';
  const { result, rerender } = await renderHook(() => usePagedCoupons(coupons(1, 2), 3));
  const reachEnd = () => act(async () => result.current.loadMore?.());

  server.fail(PAGE);
  await reachEnd();
  server.restore(PAGE);
  server.replace(PAGE, {});
  await reachEnd();
  server.replace(PAGE, { couponTypes: { carouselItems: coupons(2, 3) } });
  await reachEnd();

  expect(server.callsTo(PAGE).map(({ page }) => page)).toEqual([1, 1, 2]);
  expect(result.current.items).toEqual(coupons(1, 2, 3));

  // The home is still open the next day, when an offer may have ended.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY_MS);
  await rerender(undefined);
  expect(result.current.items).toEqual(coupons(1, 2));
  server.replace(PAGE, { couponTypes: { carouselItems: coupons(4) } });
  await reachEnd();
  expect(server.callsTo(PAGE).at(-1)).toMatchObject({ page: 1 });
  expect(result.current.items).toEqual(coupons(1, 2, 4));
});

test.each([
  [0, 'km', ''],
  [999.456, 'km', '999.45 m'],
  [1050, 'km', '1 km'],
  [1299, undefined, '1.2 km'],
  [1600, 'mi', '1 mi'],
  [2500, 'mi', '1.5 mi'],
])('%d metres in %s read %j', (metres, unit, text) => {
  setUpApp();
  expect(formatDistance(metres, unit)).toBe(text);
});

test('a coupon that ends today shows its hour, and any other its date', () => {
  setUpApp();
  expect(formatExpiry(new Date(new Date().setHours(18, 30)).toISOString())).toBe('18:30');
  expect(formatExpiry(new Date(2040, 2, 5, 12).toISOString())).toBe('05.03.40');
});
