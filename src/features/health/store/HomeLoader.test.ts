import { waitFor } from '@testing-library/react-native';
import { HOUR_MS } from '@/core/time';
import { promptsOf } from '@devserver/features/health/homeHandlers';
import { NOW, setClock, setUpMerova, setUpMerovaHome } from '@test/setUpMerova';
import { onCircleSelect } from '../cards/onCircleSelect';
import { changePortions } from '../nutrition/nutritionState';
import type { HomeMerovaStore } from './HomeMerovaStore';

jest.mock('@/navigation/actions');

const HOME = 'screens/homeMerova/getData';
const DAY = 'screens/homeMerova/getMeasurementsSummaryForDate';
const permissions = { steps: 'granted', heartRate: 'granted' } as const;

/** The user returns to the app. */
function comeBack(store: HomeMerovaStore) {
  store.loader.arrive();
  return store.onResume();
}

describe('the home’s load', () => {
  test('uploads the phone’s steps, sleep and weight, and shows what they earned, once', async () => {
    const { store, server, user, phone } = setUpMerova({
      phone: {
        permissions,
        sleep: [12, 36].map((hours) => ({
          start: NOW - hours * HOUR_MS,
          end: NOW - (hours - 7.5) * HOUR_MS,
          value: 1,
        })),
        weight: [{ start: NOW - HOUR_MS, end: NOW - HOUR_MS, value: 70 }],
      },
    });
    phone.walk(8000, 60);
    await store.getScreenData();

    expect(store).toMatchObject({
      sleep: { todayResult: 7.5 },
      bmi: { todayResult: expect.closeTo(24.8), weight: 70 },
      isShowGoalReachedPopupBmi: true,
      gainCoinsDeltaBmi: 100,
      isShowGoalReachedPopupStepsDaily: true,
      gainCoinsDeltaStepsDaily: 30,
    });
    expect([user.coinsTotal, user.lastSyncWithSmartScale]).toEqual([1390, NOW - HOUR_MS]);

    store.isShowGoalReachedPopupBmi = store.isShowGoalReachedPopupStepsDaily = false;
    await comeBack(store);
    expect(store).toMatchObject({ isShowGoalReachedPopupBmi: false, isShowGoalReachedPopupStepsDaily: false });
    expect(user.coinsTotal).toBe(1390);
    expect(server.callsTo('screens/home/syncStepsBuckets').at(-1)?.weightDataPoints).toEqual([]);
  });

  test('a goal is celebrated once, also when the answer that told of it was lost', async () => {
    const { store, server, phone } = setUpMerova({ phone: { permissions } });
    phone.walk(8000, 60);
    server.loseAnswer('screens/home/syncStepsBuckets');
    await store.getScreenData();
    expect(store.isShowGoalReachedPopupStepsDaily).toBe(true);

    store.isShowGoalReachedPopupStepsDaily = false;
    server.restore('screens/home/syncStepsBuckets');
    await comeBack(store);
    expect(store.isShowGoalReachedPopupStepsDaily).toBe(false);
  });

  test('a failed sleep upload stops nothing, and a minor’s weight stays on the phone', async () => {
    const sample = [{ start: NOW - 9 * HOUR_MS, end: NOW - HOUR_MS, value: 50 }];
    const { store, server, member } = setUpMerova({ phone: { permissions, sleep: sample, weight: sample } });
    member.birthDate = '2010-01-01';
    promptsOf(member).whatsNewModalParams = { title: 'New', description: 'Challenges' };
    server.fail('screens/homeMerova/syncSleep');
    await store.getScreenData();

    expect(store.isModalWhatsNewVisible).toBe(true);
    expect(server.callsTo('screens/home/syncStepsBuckets').filter((call) => call.weightDataPoints)).toEqual([]);
    onCircleSelect(store, 5);
    expect(store.openCard).toBe('nutritionCard');
  });

  test.each([
    [false, true],
    [true, false],
  ])(
    'with the share picture %s, the server’s wish for a rating joins the weekly goal: %s',
    async (isShared, isAsked) => {
      const { store, server, phone } = setUpMerova({ phone: { permissions } });
      server.amend(HOME, ({ extra }) =>
        Object.assign(extra?.userInfo.featureFlags ?? {}, { isShowGoalReachedPopupStepsWeeklyWithShareImg: isShared }),
      );
      phone.walk(70_000, 60);
      await store.getScreenData();
      expect(store).toMatchObject({ isShowGoalReachedPopupStepsWeekly: !isShared, isRatingPopupVisible: isAsked });
    },
  );

  test('of two challenge endings only the success is shown', async () => {
    const { store, server } = setUpMerova();
    server.amend(HOME, (answer) =>
      Object.assign(answer.extra ?? {}, {
        challengeSuccess: true,
        challengeFailure: true,
        challengeData: { challengeId: 7 },
      }),
    );
    await store.getScreenData();
    expect(store).toMatchObject({ isShowChallengeSuccessPopup: true, isShowChallengeFailurePopup: false });
  });

  test('an announcement that comes with a reached goal is shown the next time, and once', async () => {
    const { store, phone, member } = setUpMerova({ phone: { permissions } });
    promptsOf(member).whatsNewModalParams = { title: 'New', description: 'Challenges' };
    phone.walk(8000, 60);
    await store.getScreenData();
    expect(store).toMatchObject({ isShowGoalReachedPopupStepsDaily: true, isModalWhatsNewVisible: false });
    store.isShowGoalReachedPopupStepsDaily = false;
    await comeBack(store);
    expect(store).toMatchObject({ isModalWhatsNewVisible: true, whatsNewModalParams: { title: 'New' } });
    store.setIsModalWhatsNewVisible(false);
    await comeBack(store);
    expect(store.isModalWhatsNewVisible).toBe(false);
  });

  test('keeps the plate that is being filled, and the day that it is for', async () => {
    const { store, user } = setUpMerova();
    await store.getScreenData();
    user.featureFlags = { isAllowedToUpdateMeal: true };
    store.openCard = 'nutritionCard';
    changePortions(store, 'breakfast', 'carbs', 1);
    await comeBack(store);
    expect(store.dailyNutritionData?.breakfast.carbs).toBe(1);

    await store.periodGoBackwards();
    changePortions(store, 'dinner', 'fruits', 1);
    setClock(NOW + HOUR_MS);
    await comeBack(store);
    expect([store.periodStart, store.dailyNutritionData?.dinner.fruits]).toEqual(['16/06/2026', 1]);

    store.closeAllCards();
    setClock(NOW + 2 * HOUR_MS);
    await comeBack(store);
    expect(store.periodStart).toBe('17/06/2026');
  });

  test('what loads by itself leaves the user where they are, and greets them only when they come', async () => {
    const { store, server, member } = setUpMerova();
    await store.getScreenData();
    await store.periodGoBackwards();
    store.isShowGoalReachedPopupStepsWeekly = true;
    const greetings = { welcomeBack: { balanceToRestore: 500 }, isShowTurningEighteenPopup: true };
    Object.assign(promptsOf(member), greetings, { whatsNewModalParams: { title: 'New', description: 'Challenges' } });
    setClock(NOW + 14 * HOUR_MS);
    await store.getScreenData();
    const { startOfPeriodDaily, pager } = store;
    expect([startOfPeriodDaily?.day, pager.hasDayEnded]).toEqual([16, false]);
    const hidden = { welcomeBack: undefined, isShowTurningEighteenPopup: false, isModalWhatsNewVisible: false };
    expect(store).toMatchObject({ ...hidden, isShowGoalReachedPopupStepsWeekly: true });

    // The user comes back before the connection does.
    server.fail(HOME);
    await comeBack(store);
    server.restore(HOME);
    setClock(NOW + 21 * HOUR_MS);
    await store.getScreenData();
    expect(store).toMatchObject({ ...greetings, periodStart: '18/06/2026', isModalWhatsNewVisible: true });
  });

  test('a midnight that a waking phone makes up for is no reason to stay on an earlier day', async () => {
    const { store, server } = await setUpMerovaHome();
    await store.periodGoBackwards();
    setClock(NOW + 21 * HOUR_MS);
    const release = server.hold(HOME);
    const refreshing = store.getScreenData();
    await waitFor(() => expect(server.callsTo(HOME)).toHaveLength(3));
    store.loader.arrive();
    server.restore(HOME);
    release();
    await refreshing;
    await comeBack(store);
    expect(store.periodStart).toBe('18/06/2026');
  });

  test('a welcome in an answer that another has overtaken is given', async () => {
    const { store, server, member } = setUpMerova();
    await store.getScreenData();
    promptsOf(member).welcomeBack = { balanceToRestore: 500 };
    const deliver = server.holdAnswer(HOME);
    const arriving = comeBack(store);
    await waitFor(() => expect(server.callsTo(HOME)).toHaveLength(3));
    server.restore(HOME);
    const refreshing = store.loader.load.refresh();
    deliver();
    await Promise.all([arriving, refreshing]);
    expect(store.welcomeBack).toEqual({ balanceToRestore: 500 });
  });

  test('a figure that an answer leaves out is the last one known', async () => {
    const { store, server } = setUpMerova();
    await store.getScreenData();
    const { steps } = store;
    server.amend(HOME, ({ extra }) => delete extra?.steps);
    await comeBack(store);
    expect(store.steps).toEqual(steps);
    expect(store.isBannerCurrentStepsVisible).toBe(false);
  });

  test('welcomes a user back once, even if the server keeps asking', async () => {
    const { store, server } = setUpMerova();
    server.amend(HOME, (answer) => Object.assign(answer.extra ?? {}, { welcomeBack: { balanceToRestore: 500 } }));
    await store.getScreenData();
    expect(store.welcomeBack).toEqual({ balanceToRestore: 500 });
    store.setWelcomeBack(undefined);
    await store.getScreenData();
    expect(store.welcomeBack).toBeUndefined();
  });
});

describe('the day pager', () => {
  test('quick presses add up, and a late answer for a day passed by is dropped', async () => {
    const { store, server } = await setUpMerovaHome();
    const release = server.hold(DAY);
    const first = store.periodGoBackwards();
    await new Promise((resolve) => setTimeout(resolve));
    server.restore(DAY);
    await store.periodGoBackwards();
    release();
    await first;
    expect(store).toMatchObject({ periodStart: '15/06/2026', isShowingYesterdayData: false, isFetching: false });
  });

  test('a day that ends while another screen refreshes it is left for the new one', async () => {
    const { store } = await setUpMerovaHome();
    setClock(NOW + 14 * HOUR_MS);
    await store.getMeasurementsSummaryForDate();
    await store.getScreenData();
    expect(store.periodStart).toBe('18/06/2026');
  });

  test('stays on its day when a load fails, and never passes today', async () => {
    const { store, server } = await setUpMerovaHome();
    await store.periodGoFarwards();
    server.fail(DAY);
    await store.periodGoBackwards();
    expect(store).toMatchObject({ periodStart: '17/06/2026', isShowingTodayData: true, isFetching: false });
    server.restore(DAY);
    await store.periodGoBackwards();
    expect(store.periodStart).toBe('16/06/2026');
  });
});
