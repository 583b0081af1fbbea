/*
 * Drives the leaderboard store against the faked server of setUpApp, with navigation and toasts
 * mocked so that their calls can be counted. The tests cover how far back paging goes, what a
 * leave that did not succeed does, and a reload that overlaps a change of period.
 */
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { navigate } from '@/navigation/actions';
import { setUpApp } from '@test/setUpApp';
import { type PeriodType, periodTypes } from '../leaderboard/contract';
import { StoreGroupLeaderBoardMerova } from './StoreGroupLeaderBoardMerova';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');
// Only getTimezone is replaced. The user's zone is Tokyo unless Israel is asked for, so the two
// differ on whatever machine the tests run.
jest.mock('@/core/server/device', () => ({
  ...jest.requireActual<object>('@/core/server/device'),
  getTimezone: (isIsrael?: boolean) => (isIsrael ? 'Asia/Jerusalem' : 'Asia/Tokyo'),
}));

afterEach(() => jest.useRealTimers());

// The creation time, 08:00 UTC, is 17:00 of the same day in Tokyo. That day is a Thursday, so its
// week runs from Sunday the 16th to Saturday the 22nd.
test.each<[PeriodType, string, string]>([
  [periodTypes.DAILY, '20.02.2025', '20.02.2025'],
  [periodTypes.WEEKLY, '16.02.2025', '16.02 - 22.02'],
  [periodTypes.MONTHLY, '01.02.2025', 'February 2025'],
])("east of Israel, period type %i pages back to the group's creation: %s", async (type, periodFrom, dateText) => {
  const { rootStore, server } = setUpApp({ edition: 'MEROVA' });
  // With advanceTimers the fake clock still moves along with real time, so awaited code that waits
  // on a timer can finish.
  jest.useFakeTimers({ now: new Date('2025-03-12T10:00:00+09:00'), advanceTimers: true });
  rootStore.userInfoStore.dateFormat = 'MM/DD/YYYY';
  // No own position in the answer: the rest must load all the same.
  server.replace('screens/groups/getData', {
    userGroups: [{ group_id: 10, name: 'Family', password: '1234', created_at: '2025-02-20T08:00:00Z' }],
  });
  // The id is a string here and a number in the server's list, so finding the group depends on a
  // comparison that accepts both.
  const store = new StoreGroupLeaderBoardMerova('10');
  await store.onMount();
  await store.board.selectPeriodType(type);
  // The group's first day is 20 days back, so 25 presses overshoot in every period type and the
  // last ones must change nothing.
  for (let press = 0; press < 25; press++) await store.board.periodBackward();

  expect([store.group?.name, store.dateText]).toEqual(['Family', dateText]);
  expect(server.callsTo('screens/groups/getData').at(-1)).toMatchObject({ periodFrom, isAllAppUsers: false });
});

test.each(['refused', 'failed'])('after a %s leave the user stays, and is told', async (outcome) => {
  const { server } = setUpApp({ edition: 'MEROVA' });
  // Drops the calls recorded so far, so that the expectations below speak of the leave alone.
  jest.clearAllMocks();
  if (outcome === 'failed') server.fail('screens/groupDetails/leaveGroup');
  else server.replace('screens/groupDetails/leaveGroup', { isSuccess: false, errorCode: 1 });

  await new StoreGroupLeaderBoardMerova(10).leaving.leave.run(10);
  expect(navigate).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith(t('Common:Error'), 'error');
});

test('a silent reload does not put the day under the chosen month', async () => {
  const { server } = setUpApp({ edition: 'MEROVA' });
  const store = new StoreGroupLeaderBoardMerova(10);
  await store.onMount();
  // The day's answer is held until the month has been chosen, which makes it arrive late for a
  // period no longer in view.
  const deliver = server.holdAnswer('screens/groups/getData');
  const refreshing = store.load.refresh();
  const choosing = store.board.selectPeriodType(periodTypes.MONTHLY);
  server.restore('screens/groups/getData');
  deliver();
  await Promise.all([refreshing, choosing]);
  expect(store.board.load.data?.leaderboard?.[0]?.steps).toBeGreaterThan(20_000);
});
