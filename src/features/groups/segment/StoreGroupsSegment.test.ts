/*
 * Checks which board StoreGroupsSegment asks for on entry and after a press on a circle, and which
 * circle ends up selected. Requests are compared as the test server received them, so scope and
 * period are both covered.
 */
import { waitFor } from '@testing-library/react-native';
import { NIMBREL_SEGMENT_ID } from '@/core/segmentIds';
import { setUpApp } from '@test/setUpApp';
import { type SegmentEntryParams, StoreGroupsSegment } from './StoreGroupsSegment';

// Each row pairs route params with the scope and period expected in the request. In the last row
// the sum flag outranks groupId, and its own value, true, is what travels as competitionId.
test.each<[SegmentEntryParams, object]>([
  [{}, { isSegment: true, periodType: 0 }],
  [
    { competitionId: null, isMonthly: true },
    { isSegment: true, periodType: 2 },
  ],
  [{ competitionId: 301 }, { competitionId: 301, periodType: 0 }],
  [{ groupId: 21 }, { groupId: 21, periodType: 0 }],
  [
    { groupId: 21, isSumCompetitionDefault: true },
    { competitionId: true, isSumCompetition: true, periodType: 0 },
  ],
])('entering with %j asks for %j', async (entry, request) => {
  const { rootStore, server } = setUpApp({ edition: 'TUSLAN' });
  const store = new StoreGroupsSegment(rootStore);
  await store.getScreenData(entry);

  expect(server.callsTo('screens/groupsSegment/getData')).toEqual([{ ...store.board.period.params, ...request }]);
  expect(store.circleElementsList.map(({ id }) => id)).toEqual([301, 'SEGMENT_CIRCLE', 21]);
});

// This segment puts sum circles first, and a sum has the negated number of its competition: circle
// -301 asks for competition 301. Pressing group 21 afterwards must not bring the sum back.
test('the first sum circle is selected once, and another circle then stays selected', async () => {
  const { rootStore, server } = setUpApp({ edition: 'TUSLAN' });
  rootStore.userInfoStore.segment = {
    segmentId: NIMBREL_SEGMENT_ID,
    segmentFeatures: { isShowSumCompetitionsCircleDefault: true },
  };
  const store = new StoreGroupsSegment(rootStore);
  await store.getScreenData({});
  // getScreenData does not wait for the sum's board, which is requested separately, so the test
  // has to.
  await waitFor(() => expect(store.board.load.status).toBe('ready'));
  expect(store.circleElementsListSelectedId).toBe(-301);
  expect(server.callsTo('screens/groupsSegment/getSumLeaderboard')).toMatchObject([{ competitionId: 301 }]);

  await store.onPressCircle({ id: 21, type: 'USER_GROUPS' });
  expect(store.circleElementsList.map(({ id }) => id)).toEqual([-301, 301, 21, 'SEGMENT_CIRCLE']);
  expect(store.circleElementsListSelectedId).toBe(21);
  expect(server.callsTo('screens/groupsSegment/getLeaderboard')).toMatchObject([{ groupId: 21 }]);
});

// Group 21 is renumbered to 301 to clash with a competition. Matching by number alone would find
// two circles and could ask for the wrong board.
test('a group with the number of a competition shows its own board', async () => {
  const { rootStore, server } = setUpApp({ edition: 'TUSLAN' });
  server.amend('screens/groupsSegment/getData', ({ userSegmentGroups }) => {
    if (userSegmentGroups?.[0]) userSegmentGroups[0].group_id = 301;
  });
  const store = new StoreGroupsSegment(rootStore);
  await store.getScreenData({});
  await store.onPressCircle({ id: 301, type: 'USER_GROUPS' });

  expect(server.callsTo('screens/groupsSegment/getLeaderboard')).toMatchObject([{ groupId: 301 }]);
  expect(store.circleElementsList.filter(store.isSelected)).toMatchObject([{ type: 'USER_GROUPS' }]);
});
