/*
 * Checks the challenge's paging, reward, texts and figures. The store tests run against the test
 * server, whose clock and records can be set directly, and share a helper that places the member
 * on a chosen day. The others call the pure functions or the server's endpoints without that
 * helper.
 */
import { when } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { DAY_MS } from '@/core/time';
import { challengeOf } from '@devserver/features/health/challenge';
import { setUpMerova, setUpMerovaHome } from '@test/setUpMerova';
import { fillArrayWithEmptyItems, getBarLabel } from '../../graphs/graphItems';
import { getChallengeDefinitionText } from '../definitionText';
import { goalTypes } from '../goalTypes';
import { CouponNameFit } from './CouponNameFit';
import { formatGraphData, getDurationTarget, getPercentageDifference, getPerformanceTarget } from './progressMath';
import { StoreChallengeMerova } from './StoreChallengeMerova';

const GRAPH = 'screens/getDremwellChallengeHistoryGraphData';

async function setUpChallenge(period: number, day: number) {
  const { rootStore, server, member } = setUpMerova();
  // Day 1 is the day of joining, so being on day 7 means having joined six days ago.
  const joinedOn = server.world
    .now()
    .startOf('day')
    .minus({ days: day - 1 });
  Object.assign(challengeOf(member), { status: 'progress', period, joinedOn });
  // With only one of the two ids given, the store has to ask the server for the pair.
  const store = new StoreChallengeMerova(rootStore, { challengeId: 1 });
  await store.onMount();
  // Mounting resolves without waiting for the graph, so the window is known only after this.
  await when(() => !store.graph.isFetching);
  return { store, server, shown: () => `${store.periodStart}-${store.periodEnd}` };
}

// Each row lists the window on opening, after going on and after going back. Day 7 of 10 opens on
// the last window, so going on changes nothing. In 7 days the second window is shifted to 3-7 to
// stay full, and going back from it lands on 1-5 again.
test.each([
  [4, 2, ['1-4', '1-4', '1-4']],
  [10, 7, ['6-10', '6-10', '1-5']],
  [7, 1, ['1-5', '3-7', '1-5']],
])('a challenge of %i days on day %i opens, goes on and goes back to %j', async (period, day, windows) => {
  const { store, shown } = await setUpChallenge(period, day);
  const seen = [shown()];
  await store.periodGoForwards();
  seen.push(shown());
  await store.periodGoBackwards();
  expect([...seen, shown()]).toEqual(windows);
});

test('a failed page leaves the paginator with the graph that is drawn', async () => {
  const { store, server, shown } = await setUpChallenge(10, 3);
  // The failure is set only after the first window has loaded, so it hits the page turn alone.
  server.fail(GRAPH);
  await store.periodGoForwards();
  expect([shown(), store.graphHistoryData[0]?.xAxis]).toEqual(['1-5', 'Day 1']);
});

test('fresh figures leave the user on the page that they turned to', async () => {
  const { store, shown } = await setUpChallenge(10, 7);
  await store.periodGoBackwards();
  // Without the kept window, this reload would open 6-10 again, the window of day 7.
  await store.load.refresh();
  await when(() => !store.graph.isFetching);
  expect(shown()).toBe('1-5');
});

test('the reward is sold only once the challenge is won, and then leaves the home', async () => {
  const { member, store } = await setUpMerovaHome();
  const challenge = challengeOf(member);
  const params = { couponTypeId: challenge.couponTypeId, dremwellChallengeId: challenge.challengeId };
  expect(await httpCall('screens/couponInfo/validatePurchase', params)).toMatchObject({ isSuccess: false });
  challenge.status = 'success';
  expect(await httpCall('screens/couponInfo/validatePurchase', params)).toMatchObject({ isSuccess: true });

  // Only a reward carries a challenge id, which sets it apart from the other coupons of the home.
  const rewards = () => store.coupons.filter((coupon) => coupon.challengeId);
  await store.getScreenData();
  expect(rewards()).toHaveLength(1);
  await httpCall('screens/couponInfo/purchase', params);
  await store.getScreenData();
  expect(rewards()).toHaveLength(0);
});

// Each row gives the line counts reported one after another, then the expected long-name flag,
// card height and font size. In the second row the flag stays set although the name ends on one
// line. The fifth goes from 18 down to 16, and the last stops at 13 however many lines are still
// reported.
test.each([
  ['a short name stays beside its price', [0, 1], false, 260, 18],
  ['a name that fits one line only over its price stays there', [2, 1], true, 230, 18],
  ['two lines', [2, 2], true, 240, 18],
  ['three lines', [4, 3], true, 310, 18],
  ['a longer name shrinks to four lines', [6, 5, 4], true, 320, 16],
  ['an endless name stops shrinking', [9, 9, 8, 8, 7, 7, 7], true, 320, 13],
])('the gold card: %s', (_case, layouts, isLongName, minHeightGoldCouponCard, textFontSize) => {
  const fit = new CouponNameFit();
  for (const lines of layouts) fit.onNameLayout(lines);
  expect(fit).toMatchObject({ isLongName, minHeightGoldCouponCard, textFontSize });
});

// 7 of 9 is 77.8 and goes to 80. 39 of 40 is 97.5, past 95, where steps of 1 apply, so it gives
// 98. 12 of 10 is capped at 100. The performance goes up from 40.1 to 45, but 95.5 gives 96.
test('the time rounds to the nearest step and the performance upwards', () => {
  expect([getDurationTarget(7, 9), getDurationTarget(39, 40), getDurationTarget(12, 10), getDurationTarget()]).toEqual([
    80, 98, 100, 0,
  ]);
  expect([40, 40.1, 95.5, undefined].map((percentage) => getPerformanceTarget(percentage))).toEqual([40, 45, 96, 0]);
});

// The difference is rounded to tenths, because subtracting 50 from 57.3 in floating point does not
// give exactly 7.3. An unknown figure gives no text at all.
test.each([
  [57.3, 50, '7.3% above the average. Well done!'],
  [40, 52.5, '12.5% to go to reach the average'],
  [50, 50, 'You are right on the average'],
  [undefined, 50, undefined],
])('%s against an average of %s', (user, average, text) => {
  setUpMerova();
  expect(getPercentageDifference(user, average)).toBe(text);
});

// A single week is worded without the length of the challenge, an unknown unit shows as dashes,
// and a goal type with no definition gives undefined.
test.each([
  [goalTypes.WATER, 3, 2, 'days', 'You need to enter the amount of water you drink for 2 days out of 10'],
  [goalTypes.BMI, 1, 1, 'weeks', 'You need to enter your weight for 1 week'],
  [goalTypes.SLEEP, 1, 2, 'months', 'You need to enter your hours of sleep for 2 --- out of 10'],
  [8, 1, 2, 'days', undefined],
])('the definition of goal %i at level %i', (goalType, level, challengeGoal, unitOfTime, text) => {
  setUpMerova();
  expect(getChallengeDefinitionText({ goalType, level, challengeGoal, unitOfTime, period: 10 })).toBe(text);
});

test('a short meals graph is drawn oldest first behind fillers, on a copy', () => {
  setUpMerova();
  // The amounts come newest first: with viewEnd 3, the 2 belongs to week 3 and the 0 to week 2.
  // The result is reversed and filled up to five columns in front. A 0 draws no bar label though
  // its item has one, and the last check shows that the filling left the two items alone.
  const dataForPeriod = [2, 0].map((completedAmount) => ({ completedAmount, isGoalReached: false }));
  const items = formatGraphData({ unitOfTime: 'weeks', viewEnd: '3', dataForPeriod }, goalTypes.FOOD);
  const columns = fillArrayWithEmptyItems(items).map((item) => [item.xAxis, getBarLabel(item)].join());
  expect(columns).toEqual([',', ',', ',', 'Week 2,', 'Week 3,2/3']);
  expect(items.map((item) => item.label)).toEqual(['0/3', '2/3']);
});

test('a lost challenge is followed by the next one', async () => {
  const { server, member } = setUpMerova();
  const getChallenge = async () => (await httpCall('screens/homeMerova/getData')).extra;
  await getChallenge();
  const joinedOn = server.world.now().plus({ days: 1 }).startOf('day');
  const { challengeId } = Object.assign(challengeOf(member), { status: 'progress', joinedOn });
  // Twelve days on, the challenge has run out with no results entered, so the home reports a
  // failure. That end is marked as seen before the clock moves another three days and the next
  // challenge is offered.
  server.world.advance(12 * DAY_MS);
  expect(await getChallenge()).toMatchObject({ challengeFailure: true });
  await httpCall('screens/homeMerova/updateLastSeenEndPopupChallenge', { challengeId });
  server.world.advance(3 * DAY_MS);
  expect(await getChallenge()).toMatchObject({ challengeId: challengeId + 1, challengeStatus: 'pending' });
});
