import { httpCall } from '@/core/server/httpCall';
import { HOUR_MS } from '@/core/time';
import { runningAuctionsOf } from '@devserver/features/auctions/demoAuctions';
import { setUpApp } from '@test/setUpApp';
import type { Auction } from './contract';
import { sortAuctionsByTime } from './list/sortAuctionsByTime';
import { getSprintAuctionPeriodText } from './sprintPeriodText';
import { getPeriodUntilAuctionEnded, getUnitWord } from './timers/period';

const NOW = Date.parse('2026-06-17T09:00:00Z');
const inHours = (hours: number) => new Date(NOW + hours * HOUR_MS).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  setUpApp();
});
afterEach(() => jest.useRealTimers());

test('the list holds running auctions by their end, coming ones by day, then the 30 that ended last', () => {
  const auction = (auctionId: number, start: number, end: number): Auction => ({
    auctionId,
    auctionName: '',
    startAt: inHours(start),
    endAt: inHours(end),
  });
  const ended = Array.from({ length: 35 }, (_, index) => auction(135 - index, -2000, -24 * (35 - index)));
  const others = [auction(5, 72, 99), auction(3, 26, 99), auction(4, 25, 99), auction(2, -9, 8), auction(1, 0, 2)];

  const ids = sortAuctionsByTime([...ended, ...others]).map(({ auctionId }) => auctionId);
  expect(ids).toEqual([1, 2, 3, 4, 5, ...Array.from({ length: 30 }, (_, index) => 101 + index)]);
});

test.each([
  [1, 'day'],
  [2, 'two days'],
  [20, '20 days'],
  [45, 'month'],
  [71, 'two months'],
  [155, '5 months'],
])('a sprint that began %d days ago counts the last %s', (days, period) => {
  const since = inHours(-24 * days - 1);
  expect(getSprintAuctionPeriodText(since)).toBe(`Sprint: coins from the last ${period}`);
  expect(getSprintAuctionPeriodText(since, true)).toContain(`in the last ${period} count`);
});

test.each([
  [-1, 'earned today'],
  [-20, 'from the last day'],
])('a sprint that began %d hours from now counts the coins %s', (hours, coins) => {
  expect(getSprintAuctionPeriodText(inHours(hours))).toBe(`Sprint: coins ${coins}`);
});

test.each([
  [3601, '01 hour, 00 minutes, 01 second'],
  [7260, '02 twoHours, 01 minute, 00 seconds'],
  [359_999, '99 hours, 59 minutes, 59 seconds'],
  [360_000, '04 days, 04 hours, 00 minutes'],
  [8_640_000, '100 days, 00 hours, 00 minutes'],
])('%d seconds left read %s', (seconds, reading) => {
  const fields = getPeriodUntilAuctionEnded(seconds);
  expect(fields.map((field) => `${field.digits} ${getUnitWord(field).split('.').at(-1)}`).join(', ')).toBe(reading);
});

test('a sprint counts what was earned since it began, and once every auction is over the next ones open', async () => {
  const { server, member } = setUpApp();
  const getCoins = async () =>
    (await httpCall('screens/auctionInfo/getData', { auctionId: 4 })).auction?.userTotalCoins;
  expect(await getCoins()).toBe(65);
  member.coinsTotal += 34.2;
  expect(await getCoins()).toBe(99.2);

  server.world.advance(241 * HOUR_MS);
  const { auctions = [] } = await httpCall('getauctionswithtopbids', {});
  expect(new Set(auctions.map(({ auctionId }) => auctionId)).size).toBe(auctions.length);
  expect(runningAuctionsOf({ world: server.world, member })).not.toHaveLength(0);
});
