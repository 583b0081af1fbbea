/*
 * Checks the summary as a pure function, and the statistics store against the app and server that
 * setUpApp provides. The store tests open the current period with showCurrent before anything
 * else; page(1) then goes one period back and page(-1) one forward. Where a test needs another
 * answer, it changes the member, the ledger or the reply before the call that reads it.
 */
import { DateTime } from 'luxon';
import { DAY_MS } from '@/core/time';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { setUpApp } from '@test/setUpApp';
import { StoreMyStatistics } from './StoreMyStatistics';
import { getSummaryData } from './summary';

test.each([
  ['week', 0, 4, 5, { metDays: 3, days: 5, coins: '+15/25' }],
  ['week', 0, -1, 5, undefined],
  ['week', 2, -1, 500, { metDays: 3, days: 7, coins: '+1,500/3,500' }],
  ['month', 1, -1, 5, { metDays: 3, days: 29, coins: '+15/145' }],
] as const)(
  'the summary of a %s, %s back, with today at %s',
  (timePeriodType, timePeriodsBack, today, coinsPerDay, summary) => {
    // Against the goal of 7000 three entries count: 7000 itself, the text '9000' and 8000, while
    // 6999 falls one short. With today at index 4 five days were possible, so 5 coins a day give
    // 15 of 25.
    const stepsDataArr = [7000, '9000', 6999, 8000, 0].map((steps, dayOfWeek) => ({
      steps,
      dayOfWeek,
      isToday: dayOfWeek === today,
    }));
    // A past month counts in full: the 29 days of this February at 5 coins make 145.
    const period = { startOfPeriod: '2024-02-01', endOfPeriod: '2024-02-29', totalSteps: 0, averageSteps: 0 };
    expect(
      getSummaryData({ ...period, stepsDataArr, stepsGoal: 7000 }, { timePeriodType, timePeriodsBack, coinsPerDay }),
    ).toEqual(summary);
  },
);

test('paging stops at the twelfth month, and at the first period of a new user', async () => {
  const { rootStore, member } = setUpApp({ edition: 'CORVENA_ORG' });
  const store = new StoreMyStatistics(rootStore);
  await store.showCurrent('month');
  // Set directly to spare eleven pages: from 11 back one more step is allowed, from 12 back none.
  store.timePeriodsBack = 11;
  expect(store.canGoBack).toBe(true);
  await store.page(1);
  expect(store.canGoBack).toBe(false);

  member.createdAt = new Date().toISOString();
  await store.showCurrent('week');
  expect(store).toMatchObject({ timePeriodsBack: 0, canGoBack: false });
});

test('a chosen day keeps its bubble when the steps of a walk arrive, until another period is opened or the day ends', async () => {
  const store = new StoreMyStatistics(setUpApp({ edition: 'CORVENA_ORG' }).rootStore);
  await store.showCurrent('week');
  const today = store.selectedDayIndex;
  expect(today).toBe(new Date().getDay());
  store.selectDay(1);
  await store.comeBack();
  expect(store.selectedDayIndex).toBe(1);

  await store.page(1);
  expect(store.selectedDayIndex).toBe(-1);
  await store.page(-1);
  expect(store.selectedDayIndex).toBe(today);

  // The same choice outlived comeBack above; here the day ends in between, which drops it.
  store.selectDay(1);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY_MS);
  await store.comeBack();
  clock.mockRestore();
  expect(store.selectedDayIndex).toBe(today + 1);
});

test('a period without a goal is drawn against the goal of the home', async () => {
  const { rootStore, server } = setUpApp({ edition: 'CORVENA_ORG' });
  rootStore.screens.storeHome.stepsPerDay = 6000;
  const store = new StoreMyStatistics(rootStore);
  await store.showCurrent('week');
  expect(store.chartGoal).toBe(7500);

  // A daily goal of 0 counts as none, so the home's 6000 replaces the 7500 above.
  ledgerOf(server.member('CORVENA_ORG'), server.world).dailyGoal = 0;
  await store.page(1);
  expect(store.chartGoal).toBe(6000);
});

test('a week is asked for from its Sunday, and keeps its name without dates, days or a week before it', async () => {
  const { rootStore, server } = setUpApp({ edition: 'CORVENA_ORG' });
  // The locale starts its week on Monday, yet the request must start on Sunday.
  rootStore.userInfoStore.localeInfo = {
    language: 'en',
    isRtl: false,
    countryCode: 'GB',
    isFirstDayOfWeekMonday: true,
  };
  const store = new StoreMyStatistics(rootStore);
  // Without dates, days or prevStepData in the reply, the store has to work out the name and
  // canGoBack by itself.
  server.replace('screens/myStatistics', { isSuccess: true, extra: { currentStepData: {} } });
  await store.showCurrent('week');
  await store.page(1);
  const [current] = server.callsTo('screens/myStatistics');
  const sunday = DateTime.fromISO(current?.timePeriod.startOfTimePeriod ?? '');
  expect(sunday.weekdayLong).toBe('Sunday');
  const [from, to] = [sunday.minus({ weeks: 1 }), sunday.minus({ days: 1 })].map((day) => day.toFormat('dd/MM/yy'));
  expect(store).toMatchObject({ load: { status: 'ready' }, timePaginatorText: `${from} - ${to}`, canGoBack: true });
});
