import { setUpApp } from '@test/setUpApp';
import { type PeriodParams, type PeriodType, periodTypes, type Standings } from './contract';
import { LeaderboardStore } from './LeaderboardStore';

const { DAILY, WEEKLY, MONTHLY } = periodTypes;

afterEach(() => jest.useRealTimers());

function setUp(now = '2025-03-12T10:00:00+02:00') {
  const app = setUpApp();
  jest.useFakeTimers({ now: new Date(now) });
  const request = jest.fn(async (_period: PeriodParams): Promise<Standings> => ({}));
  return { ...app, request, board: new LeaderboardStore('test', request) };
}

test.each<[PeriodType, number, (string | null)[], (string | null)[]]>([
  [DAILY, 30, ['12.03.2025', null], ['10.02.2025', null]],
  [WEEKLY, 12, ['09.03.2025', '15.03.2025'], ['15.12.2024', '21.12.2024']],
  [MONTHLY, 12, ['01.03.2025', '31.03.2025'], ['01.03.2024', '31.03.2024']],
])('period type %i pages %i steps back, and forward as far as the present', async (type, limit, present, earliest) => {
  const { board, request } = setUp();
  const dates = () => [board.period.params.periodFrom, board.period.params.periodTo];
  await board.selectPeriodType(type);
  expect(dates()).toEqual(present);

  for (let press = 0; press < 40; press++) await board.periodBackward();
  expect(dates()).toEqual(earliest);
  for (let press = 0; press < 40; press++) await board.periodForward();
  expect(dates()).toEqual(present);
  expect(request).toHaveBeenCalledTimes(1 + 2 * limit);
});

test('whoever comes back finds the latest ranking, today’s on a new day', async () => {
  const { board, request } = setUp();
  const comeBackAt = async (time: string) => {
    jest.setSystemTime(new Date(time));
    await board.comeBack();
    return [request.mock.calls.length, board.period.params.periodFrom];
  };
  await board.getLeaderboard();
  expect(await comeBackAt('2025-03-12T10:00:30+02:00')).toEqual([1, '12.03.2025']);
  expect(await comeBackAt('2025-03-12T18:00:00+02:00')).toEqual([2, '12.03.2025']);
  expect(await comeBackAt('2025-03-13T08:00:00+02:00')).toEqual([3, '13.03.2025']);
  await board.periodBackward();
  expect(await comeBackAt('2025-03-14T08:00:00+02:00')).toEqual([5, '12.03.2025']);
});

test("a month ends on its own last day, written in the user's pattern", async () => {
  const { board, rootStore } = setUp('2024-03-31T10:00:00+03:00');
  rootStore.userInfoStore.dateFormat = 'MM/DD/YYYY';
  await board.selectPeriodType(MONTHLY);
  await board.periodBackward();
  expect(board.period.params).toEqual({ periodType: 2, periodFrom: '02/01/2024', periodTo: '02/29/2024' });
});

test('a late answer neither writes its rows nor ends the wait for a newer one', async () => {
  const { board, request } = setUp();
  const answers: ((standings: Standings) => void)[] = [];
  request.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const [older, newer] = [board.periodBackward(), board.periodBackward()];

  answers[0]?.({ leaderboard: [{ userId: 1, name: 'Yesterday' }] });
  await older;
  expect(board.load.status).toBe('loading');
  answers[1]?.({ leaderboard: [{ userId: 2, name: 'Before' }] });
  await newer;
  expect(board.leaderboard).toEqual([{ userId: 2, userName: 'Before', place: 1, steps: 0, isOwn: false }]);
});
