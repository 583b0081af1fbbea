import { waitFor } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import type { FunctionName } from '@/core/server/functions';
import { RefusalError } from '@/core/server/refusal';
import { HOUR_MS } from '@/core/time';
import { currentToast } from '@/core/toast/showToast';
import { goals } from '@/features/home/merova/popups/goals';
import { navigate } from '@/navigation/actions';
import { endGuard, guardedPlace, noteTouch } from '@/navigation/secondTap';
import { challengeOf } from '@devserver/features/health/challenge';
import { measurementsOn } from '@devserver/features/health/ledger';
import { NOW, setClock, setUpMerovaHome } from '@test/setUpMerova';
import { pickActivityType } from '../activity/intenseActivityState';
import { MEAL_TYPES } from '../nutrition/meals';
import { canSubmitMeal, changePortions } from '../nutrition/nutritionState';
import { toggleWaterCup } from '../water/waterState';
import { syncWeight } from '../weight/syncWeight';
import type { HomeMerovaStore } from './HomeMerovaStore';

jest.mock('@/navigation/actions');

const SLEEP = 'screens/homeMerova/updateHoursOfSleep';
const WATER = 'screens/homeMerova/updateCupsOfWater';
const WEIGHT = 'screens/homeMerova/updateUserBmi';
const ACTIVITY = 'screens/homeMerova/updateIntenseActivity';
const MEAL = 'screens/homeMerova/updateNutrition';
const FEEDBACK = 'screens/homeMerova/updateSatisfactionFeedback';
const DAY = 'screens/homeMerova/getMeasurementsSummaryForDate';
const REFUSAL = { isSuccess: false, errorCode: 3 } as const;

describe('sleep', () => {
  test.each([
    [22, 0, 6, 30, 8.5, null],
    [1, 0, 2, 0, 1, null],
    [17, 0, 7, 2, 14, null],
    [17, 0, 7, 12, undefined, 'You can log up to 14 hours of sleep'],
    [7, 0, 7, 0, undefined, 'Log at least one hour of sleep'],
  ])('from %i:%i to %i:%i sends %s', async (hour, minute, endHour, endMinute, hours, error) => {
    const { store, server } = await setUpMerovaHome();
    store.sleepStartTime = { hour, minute };
    store.sleepEndTime = { hour: endHour, minute: endMinute };
    await store.updateHoursOfSleep();
    expect([server.callsTo(SLEEP)[0]?.hoursOfSleep, store.sleepInputError]).toEqual([hours, error]);
  });

  test('a double tap saves once, and the goal brings its coins and popup', async () => {
    const { store, server, user } = await setUpMerovaHome();
    const scoreBefore = store.calculatedScorePercentage;
    await Promise.all([store.updateHoursOfSleep(), store.updateHoursOfSleep()]);
    expect(server.callsTo(SLEEP)).toHaveLength(1);
    expect(store).toMatchObject({ isShowGoalReachedPopupSleep: true, gainCoinsDeltaSleep: 10, isSending: false });
    expect(store.calculatedScorePercentage).toBeGreaterThan(scoreBefore);
    expect(user.coinsTotal).toBe(1260);
  });

  test('the coins of a goal are in the balance, also when the answer names them alone', async () => {
    const { store, server, user } = await setUpMerovaHome();
    server.amend(SLEEP, (answer) => answer.isSuccess && delete answer.extra.coinsTotal);
    await store.updateHoursOfSleep();
    await waitFor(() => expect(user.coinsTotal).toBe(1260));
    expect(store).toMatchObject({ isShowGoalReachedPopupSleep: true, gainCoinsDeltaSleep: 10 });
  });

  test('on an earlier day nothing is sent', async () => {
    const { store, server } = await setUpMerovaHome();
    await store.periodGoBackwards();
    await store.updateHoursOfSleep();
    expect(server.callsTo(SLEEP)).toEqual([]);
    expect(currentToast.get()?.text).toBe(t('HomeMerova:toast.OldDataUpdateRestricted'));
  });

  test('an answer that arrives on another day brings its coins but not its hours', async () => {
    const { store, server, user } = await setUpMerovaHome();
    const release = server.hold(SLEEP);
    const saving = store.updateHoursOfSleep();
    await store.periodGoBackwards();
    const { todayResult } = store.sleep;
    release();
    await saving;
    expect([store.sleep.todayResult, user.coinsTotal]).toEqual([todayResult, 1260]);
  });
});

describe('water', () => {
  test('a goal’s popup names the coins of its own answer, and none after one that earned nothing', async () => {
    const { store, server } = await setUpMerovaHome();
    const reach = async (gainCoinsDelta?: number) => {
      server.amend(WATER, (answer) => {
        if (answer.isSuccess !== false)
          Object.assign(answer.extra, { isShowGoalReachedPopupWater: true, gainCoinsDelta });
      });
      await toggleWaterCup(store, 20);
      return goals.isShowGoalReachedPopupWater.getContent(store).coinsText;
    };
    expect([await reach(10), await reach(), await reach(0)]).toEqual(['You earned 10', undefined, undefined]);
    expect(goals.isShowGoalReachedNutrition.getContent(store).coinsText).toBeUndefined();
  });

  test.each(['refused', 'dropped'])('a %s update empties the glass again', async (outcome) => {
    const { store, server } = await setUpMerovaHome();
    if (outcome === 'refused') server.replace(WATER, REFUSAL);
    else server.fail(WATER, 'drop');
    await toggleWaterCup(store, 20);
    server.restore(WATER);
    await toggleWaterCup(store, 4);
    expect(server.callsTo(WATER)).toEqual([{ cupsOfWater: 4 }, { cupsOfWater: 4 }]);
  });

  test('the glass that wins a challenge shows its popup in place of the water goal’s', async () => {
    const { store, server, member } = await setUpMerovaHome();
    const { challengeId, couponTypeId } = Object.assign(challengeOf(member), { challengeGoal: 1 });
    await store.joinChallenge({ challengeId, challengeTypeId: 3, period: 10, unitOfTime: 'days' });
    expect(store.challengeStatus).toBe('progress');

    for (const cup of [4, 5, 6, 7, 8]) await toggleWaterCup(store, cup);

    expect(store).toMatchObject({
      isShowChallengeSuccessPopup: true,
      isShowGoalReachedPopupWater: false,
      challengeStatus: 'no available suggestion',
    });
    expect(store.coupons[0]).toMatchObject({ couponTypeId, challengeId });
    expect(server.callsTo('screens/homeMerova/updateLastSeenEndPopupChallenge')).toEqual([{ challengeId }]);
  });
});

describe('weight and activity', () => {
  test.each<readonly [string, string | null]>([
    ['15', null],
    ['500', null],
    ['70,5', null],
    ['', 'Enter your weight'],
    ...['14.9', '500.5', 'abc', '0x46'].map((typed) => [typed, 'Enter a weight from 15 to 500 kg'] as const),
  ])('the weight "%s" gives the error %s', async (typed, error) => {
    const { store, server } = await setUpMerovaHome();
    store.userWeight = typed;
    await store.updateUserBmi();
    expect(store.userWeightInputError).toBe(error);
    expect(server.callsTo(WEIGHT)).toHaveLength(error ? 0 : 1);
    expect(store.isShowGoalReachedPopupBmi).toBe(!error);
  });

  test('a weight with a comma is sent as a number, and the next entry starts empty', async () => {
    const { store, server } = await setUpMerovaHome();
    store.openCard = 'bmiCard';
    store.userWeight = '71,5';
    await store.updateUserBmi();
    expect(server.callsTo(WEIGHT)).toEqual([{ userWeight: '71.5' }]);
    expect(store.userWeight).toBe('');

    // A weight that is corrected while the first is sent is still there to be saved.
    store.userWeight = '17';
    const saving = store.updateUserBmi();
    store.userWeight = '71';
    await saving;
    expect(store.userWeight).toBe('71');

    store.userWeight = '7';
    store.closeAllCards();
    expect(store.userWeight).toBe('');
  });

  test.each<readonly [string, string | null]>([
    ['10', null],
    ['90', null],
    ['91', 'One activity can last up to 90 minutes'],
    ...['9.5', '', 'abc'].map((typed) => [typed, 'Log at least 10 minutes'] as const),
  ])('the duration "%s" gives the error %s', async (typed, error) => {
    const { store, server } = await setUpMerovaHome();
    store.intenseActivityDuration = typed;
    await store.updateIntenseActivity();
    expect(store.intenseActivityInputError).toBe(error);
    expect(server.callsTo(ACTIVITY)).toHaveLength(error ? 0 : 1);
  });

  test('an unknown code or a lost connection is told, and keeps the entry', async () => {
    const { store, server } = await setUpMerovaHome();
    Object.assign(store, { cardStepToShow: 3, intenseActivityDuration: '30' });
    server.replace(ACTIVITY, { isSuccess: false, errorCode: 5 });
    await store.updateIntenseActivity();
    expect(currentToast.get()?.text).toBe(t('Common:Error'));
    server.fail(ACTIVITY, 'drop');
    await store.updateIntenseActivity();
    expect(currentToast.get()?.text).toBe(t('Common:failed.noAnswer'));
    expect(server.callsTo(ACTIVITY)).toHaveLength(2);
    expect(store).toMatchObject({ cardStepToShow: 3, intenseActivityDuration: '30', intenseActivityInputError: null });
  });
});

describe('meals', () => {
  test('only a changed meal with portions can be submitted', async () => {
    const { store } = await setUpMerovaHome();
    const afterChange = (change: 1 | -1) => {
      changePortions(store, 'breakfast', 'carbs', change);
      return canSubmitMeal(store, 'breakfast');
    };
    expect([afterChange(-1), afterChange(1)]).toEqual([false, true]);
    await Promise.all([store.updateMeal('breakfast'), store.updateMeal('breakfast')]);
    expect([afterChange(1), afterChange(-1), afterChange(-1)]).toEqual([true, false, false]);
  });

  test('a screen reader hears what a portion has made of the plate', async () => {
    const { store, phone } = await setUpMerovaHome();
    changePortions(store, 'breakfast', 'carbs', -1);
    changePortions(store, 'breakfast', 'carbs', 1);
    changePortions(store, 'breakfast', 'proteins', 1);
    const spoken = phone.read().activity.filter(({ kind }) => kind === 'announcement');
    expect(spoken.map(({ detail }) => detail)).toEqual([
      expect.stringContaining('100% carbs'),
      expect.stringContaining('50% carbs and 50% protein'),
    ]);
  });

  test('a plate waits for its own day while another is looked at', async () => {
    const { store } = await setUpMerovaHome();
    changePortions(store, 'breakfast', 'carbs', 1);
    await store.periodGoBackwards();
    expect(canSubmitMeal(store, 'breakfast')).toBe(false);
    await store.periodGoFarwards();
    expect(canSubmitMeal(store, 'breakfast')).toBe(true);
    await store.updateMeal('breakfast');
    await store.periodGoBackwards();
    await store.periodGoFarwards();
    expect([canSubmitMeal(store, 'breakfast'), store.mealsState?.breakfast]).toEqual([false, 1]);
  });

  test.each([
    ['refused', REFUSAL],
    ['without its record', { extra: JSON.parse('{}') }],
  ] as const)('an answer that is %s leaves the meal open and unsaved', async (_name, answer) => {
    const { store, server } = await setUpMerovaHome();
    changePortions(store, 'breakfast', 'fruits', 1);
    server.replace(MEAL, answer);
    await Promise.all([store.updateMeal('breakfast'), store.updateMeal('breakfast')]);
    expect(server.callsTo(MEAL)).toHaveLength(1);
    expect(canSubmitMeal(store, 'breakfast')).toBe(true);
    expect([store.mealComponentsOpenStateObject.breakfast, store.mealsState?.breakfast]).toEqual([true, 0]);
  });
});

describe('an answer that leaves out the goal', () => {
  test('of sleep keeps it, and celebrates a night that meets it', async () => {
    const { store, server } = await setUpMerovaHome();
    server.amend(SLEEP, (answer) => {
      if (answer.isSuccess !== false) answer.extra.sleep = { todayResult: 8 };
    });
    await store.updateHoursOfSleep();
    expect(store).toMatchObject({ isShowGoalReachedPopupSleep: true, gainCoinsDeltaSleep: 10 });
  });

  test('and the minutes of an activity keeps the one and adds the others', async () => {
    const { store, server } = await setUpMerovaHome();
    const { todayResult = 0, weeklyGoal } = store.intenseActivity ?? {};
    server.amend(ACTIVITY, (answer) => {
      if (answer.isSuccess !== false) answer.extra.intenseActivity = {};
    });
    store.intenseActivityDuration = '30';
    await store.updateIntenseActivity();
    expect(store.intenseActivity).toEqual({ todayResult: todayResult + 30, weeklyGoal });
  });

  test('and the number of meals keeps the one and counts the others', async () => {
    const { store, server, user } = await setUpMerovaHome();
    const { nutrition } = store;
    user.featureFlags = { isAllowedToUpdateMeal: true };
    server.amend(MEAL, ({ extra }) => {
      if (extra) extra.nutrition = {};
    });
    for (const mealType of MEAL_TYPES) {
      changePortions(store, mealType, 'fruits', 1);
      await store.updateMeal(mealType);
    }
    const { dailyGoal, nutritionGoalCoins } = nutrition ?? {};
    expect(store.nutrition).toMatchObject({ todayResult: 3, dailyGoal, nutritionGoalCoins });
  });
});

describe('after midnight', () => {
  const entries: [FunctionName, (store: HomeMerovaStore) => Promise<unknown>][] = [
    [SLEEP, (store) => store.updateHoursOfSleep()],
    [WATER, (store) => toggleWaterCup(store, 4)],
    [WEIGHT, (store) => store.updateUserBmi()],
    [ACTIVITY, (store) => store.updateIntenseActivity()],
    [MEAL, (store) => store.updateMeal('breakfast')],
    [FEEDBACK, (store) => store.updateMealFeedback(1)],
  ];

  test.each(entries)('%s sends nothing for the day that has ended, and the home moves on', async (name, enter) => {
    const { store, server } = await setUpMerovaHome();
    Object.assign(store, { userWeight: '70', intenseActivityDuration: '30' });
    setClock(NOW + 14 * HOUR_MS);
    await enter(store);
    await enter(store);
    expect(server.callsTo(name)).toEqual([]);
    await waitFor(() => expect(store.periodStart).toBe('18/06/2026'));
    expect(Object.values(store.waterCupsState)).not.toContain(true);
  });

  test('the dinner that was being filled is kept under yesterday, and saved there', async () => {
    const { store, server, user } = await setUpMerovaHome();
    user.featureFlags = { isAllowedToUpdateMeal: true };
    store.openCard = 'nutritionCard';
    changePortions(store, 'dinner', 'proteins', 1);
    setClock(NOW + 14 * HOUR_MS);
    await store.updateMeal('dinner');
    await waitFor(() => expect(currentToast.get()?.text).toBe(t('HomeMerova:toast.newDayWithMeal')));
    expect([store.periodStart, canSubmitMeal(store, 'dinner')]).toEqual(['17/06/2026', true]);
    await store.updateMeal('dinner');
    expect(server.callsTo(MEAL)).toMatchObject([{ mealType: 'dinner', isYesterdayData: true }]);
    expect(store.mealsState?.dinner).toBe(1);
  });

  test('a weight that was typed before stays, to be saved for the new day', async () => {
    const { store, server } = await setUpMerovaHome();
    Object.assign(store, { openCard: 'bmiCard', cardStepToShow: 2, userWeight: '70' });
    setClock(NOW + 14 * HOUR_MS);
    await store.updateUserBmi();
    await waitFor(() => expect(currentToast.get()?.text).toBe(t('HomeMerova:toast.newDay')));
    expect(store).toMatchObject({ periodStart: '18/06/2026', cardStepToShow: 2, userWeight: '70' });
    await store.updateUserBmi();
    expect(server.callsTo(WEIGHT)).toHaveLength(1);
  });

  test('yesterday’s meal is not saved for the day that has become yesterday, and the user is told', async () => {
    const { store, server } = await setUpMerovaHome();
    await store.periodGoBackwards();
    store.openCard = 'nutritionCard';
    changePortions(store, 'dinner', 'proteins', 1);
    setClock(NOW + 14 * HOUR_MS);
    await store.updateMeal('dinner');
    await waitFor(() => expect(currentToast.get()?.text).toBe(t('HomeMerova:toast.newDayMealLost')));
    expect([store.periodStart, server.callsTo(MEAL)]).toEqual(['16/06/2026', []]);
  });
});

describe('when the answer is lost', () => {
  const entries: [FunctionName, (store: HomeMerovaStore) => Promise<unknown>, object][] = [
    [SLEEP, (store) => store.updateHoursOfSleep(), { sleep: { todayResult: 8 } }],
    [WATER, (store) => toggleWaterCup(store, 4), { water: { todayResult: { cups: 4 } } }],
    [WEIGHT, (store) => store.updateUserBmi(), { bmi: { weight: 70 }, userWeight: '' }],
    [ACTIVITY, (store) => store.updateIntenseActivity(), { intenseActivity: { todayResult: 95 }, cardStepToShow: 1 }],
    [MEAL, (store) => store.updateMeal('breakfast'), { mealsState: { breakfast: 1 } }],
  ];

  test.each(entries)('%s is found in the day’s figures', async (name, save, saved) => {
    const { store, server } = await setUpMerovaHome();
    const openCard = name === WEIGHT ? 'bmiCard' : 'intenseActivityCard';
    Object.assign(store, { openCard, cardStepToShow: 3, userWeight: '70', intenseActivityDuration: '30' });
    changePortions(store, 'breakfast', 'fruits', 1);
    server.loseAnswer(name);
    await save(store);
    expect(store).toMatchObject(saved);
    expect([server.callsTo(name).length, currentToast.get()?.kind]).toEqual([1, undefined]);
  });

  test('a goal that was reached has its popup, with the coins that it paid', async () => {
    const { store, server } = await setUpMerovaHome();
    store.openCard = 'bmiCard';
    store.userWeight = '70';
    for (const [name] of entries) server.loseAnswer(name);
    await store.updateUserBmi();
    expect(goals.isShowGoalReachedPopupBmi.getContent(store).coinsText).toBe('You earned 50');
    await store.updateHoursOfSleep();
    expect(store).toMatchObject({ isShowGoalReachedPopupSleep: true, gainCoinsDeltaSleep: 10 });
    for (const cup of [4, 5, 6, 7]) await toggleWaterCup(store, cup);
    expect(store.isShowGoalReachedPopupWater).toBe(false);
    await toggleWaterCup(store, 8);
    expect(store).toMatchObject({ isShowGoalReachedPopupWater: true, gainCoinsDeltaWater: 5 });
    for (const minutes of ['45', '40']) {
      expect(store.isShowGoalReachedPopupIntenseActivity).toBe(false);
      store.intenseActivityDuration = minutes;
      await store.updateIntenseActivity();
    }
    expect(store.isShowGoalReachedPopupIntenseActivity).toBe(true);
  });

  test('coins that came for something else celebrate no goal', async () => {
    const { store, server, member } = await setUpMerovaHome();
    server.loseAnswer(WATER);
    member.coinsTotal += 30;
    await toggleWaterCup(store, 4);
    expect(store).toMatchObject({ isShowGoalReachedPopupWater: false, water: { todayResult: { cups: 4 } } });
  });

  test('minutes that nobody could ask about are not sent twice', async () => {
    const { store, server } = await setUpMerovaHome();
    Object.assign(store, { openCard: 'intenseActivityCard', cardStepToShow: 3, intenseActivityDuration: '30' });
    server.loseAnswer(ACTIVITY);
    server.fail(DAY, 'drop');
    await store.updateIntenseActivity();
    expect([store.cardStepToShow, currentToast.get()?.text]).toEqual([3, t('Common:failed.noAnswer')]);
    server.restore(ACTIVITY);
    server.restore(DAY);
    await store.getScreenData();
    await store.updateIntenseActivity();
    expect(server.callsTo(ACTIVITY)).toHaveLength(1);
    expect(store).toMatchObject({ cardStepToShow: 1, intenseActivity: { todayResult: 95 } });
  });

  test('minutes that never arrived are not taken for saved because a watch has added some', async () => {
    const { store, server, member } = await setUpMerovaHome();
    Object.assign(store, { openCard: 'intenseActivityCard', cardStepToShow: 3, intenseActivityDuration: '45' });
    server.fail(ACTIVITY, 'drop');
    measurementsOn(server.world, member, server.world.now()).activityMinutes += 12;
    await store.updateIntenseActivity();
    expect([store.cardStepToShow, currentToast.get()?.text]).toEqual([3, t('Common:failed.noAnswer')]);
    server.restore(ACTIVITY);
    await store.updateIntenseActivity();
    expect(store).toMatchObject({ cardStepToShow: 1, intenseActivity: { todayResult: 65 + 12 + 45 } });
  });

  test('a challenge that was joined opens', async () => {
    const { store, server } = await setUpMerovaHome();
    server.loseAnswer('screens/homeMerova/joinDremwellChallenge');
    const ids = { challengeId: store.challengeId ?? 0, challengeTypeId: store.challengeTypeId ?? 0 };
    await store.joinChallenge(ids);
    expect(navigate).toHaveBeenCalledWith('CHALLENGE_MEROVA', ids);
  });
});

test.each([true, false])(
  'a reminder whose answer was lost shows what the server has: changed %s',
  async (isChanged) => {
    const { store, server } = await setUpMerovaHome();
    const name = 'screens/homeMerova/updateGetReminderNotification';
    if (isChanged) server.loseAnswer(name);
    else server.fail(name, 'drop');
    await store.updateGetReminderNotification({ reminderType: 'sleep', isGetReminder: true });
    expect(store.isGetSleepReminder).toBe(isChanged);
    server.restore(name);
    await store.updateGetReminderNotification({ reminderType: 'sleep', isGetReminder: true });
    expect(currentToast.get()?.kind).toBeUndefined();
  },
);

test('the minutes that complete the week bring its coins', async () => {
  const { store, user } = await setUpMerovaHome();
  for (let entry = 0; entry < 2; entry += 1) {
    store.intenseActivityDuration = '45';
    await store.updateIntenseActivity();
  }
  expect(store.isShowGoalReachedPopupIntenseActivity).toBe(true);
  await waitFor(() => expect(user.coinsTotal).toBe(1275));
});

test('the first meal of a day without a record is saved', async () => {
  const { store, server, user } = await setUpMerovaHome();
  user.featureFlags = { isAllowedToUpdateMeal: true };
  server.amend('screens/homeMerova/getMeasurementsSummaryForDate', ({ nutrition }) => {
    delete nutrition?.dailyNutritionData;
  });
  await store.getMeasurementsSummaryForDate();
  expect([store.mealsState, canSubmitMeal(store, 'breakfast')]).toEqual([null, false]);
  changePortions(store, 'breakfast', 'carbs', 1);
  expect(canSubmitMeal(store, 'breakfast')).toBe(true);
  await store.updateMeal('breakfast');
  expect(store.mealsState).toMatchObject({ breakfast: 1 });
});

test('a saved meal stays logged when the answer does not repeat its portions, and another waits to be saved', async () => {
  const { store, server, user } = await setUpMerovaHome();
  user.featureFlags = { isAllowedToUpdateMeal: true };
  server.amend('screens/homeMerova/updateNutrition', (answer) => delete answer.extra?.nutrition.dailyNutritionData);
  changePortions(store, 'breakfast', 'carbs', 1);
  changePortions(store, 'lunch', 'carbs', 1);
  await store.updateMeal('breakfast');
  expect([store.mealsState, canSubmitMeal(store, 'breakfast')]).toMatchObject([{ breakfast: 1, lunch: 0 }, false]);
  expect(canSubmitMeal(store, 'lunch')).toBe(true);
});

describe('on a slow network', () => {
  test('a day that loads while a glass is on its way ends with that glass full', async () => {
    const { store, server } = await setUpMerovaHome();
    const deliverDay = server.holdAnswer('screens/homeMerova/getMeasurementsSummaryForDate');
    const loading = store.getMeasurementsSummaryForDate();
    const deliverWater = server.holdAnswer(WATER);
    const filling = toggleWaterCup(store, 4);
    deliverDay();
    await loading;
    deliverWater();
    await filling;
    await toggleWaterCup(store, 5);
    expect(server.callsTo(WATER)).toEqual([{ cupsOfWater: 4 }, { cupsOfWater: 5 }]);
  });

  test('portions that change while a meal is saved are kept, and can be saved next', async () => {
    const { store, server, user } = await setUpMerovaHome();
    user.featureFlags = { isAllowedToUpdateMeal: true };
    changePortions(store, 'lunch', 'carbs', 1);
    changePortions(store, 'breakfast', 'carbs', 1);
    const deliver = server.holdAnswer(MEAL);
    const saving = store.updateMeal('breakfast');
    changePortions(store, 'breakfast', 'fruits', 1);
    deliver();
    await saving;
    expect(store.mealsState).toMatchObject({ breakfast: 1, lunch: 0 });
    expect([canSubmitMeal(store, 'breakfast'), canSubmitMeal(store, 'lunch')]).toEqual([true, true]);
    expect(store.dailyNutritionData?.breakfast).toMatchObject({ carbs: 1, fruits: 1 });
    await store.updateMeal('breakfast');
    expect([canSubmitMeal(store, 'breakfast'), store.mealComponentsOpenStateObject.breakfast]).toEqual([false, false]);
  });

  test('a weight that is entered while the scale’s weights go up is not replaced by an older one', async () => {
    const { store, server, phone } = await setUpMerovaHome();
    phone.change({ permissions: { heartRate: 'granted' }, weight: [{ start: NOW - 1, end: NOW - 1, value: 68 }] });
    const deliver = server.holdAnswer('screens/home/syncStepsBuckets');
    const syncing = syncWeight(store);
    await waitFor(() => expect(server.callsTo('screens/home/syncStepsBuckets')).toHaveLength(2));
    store.userWeight = '70';
    await store.updateUserBmi();
    deliver();
    await syncing;
    expect(store.bmi.weight).toBe(70);
  });

  test.each([
    ['refused', { isSuccess: false, errorCode: 1 }],
    ['without a word of success', JSON.parse('{}')],
  ])('a join that is %s leaves the challenge on offer', async (_name, answer) => {
    const { store, server } = await setUpMerovaHome();
    server.replace('screens/homeMerova/joinDremwellChallenge', answer);
    await expect(store.joinChallenge({ challengeId: 1, challengeTypeId: 3 })).rejects.toThrow(RefusalError);
    expect(store.challengeStatus).toBe('pending');
    expect(navigate).not.toHaveBeenCalled();
  });
});

test('once an entry is saved, an impatient tap presses nothing in the place of its “Save”, while glasses fill quickly', async () => {
  const { store } = await setUpMerovaHome();
  const isGuardedAfter = async (save: () => Promise<unknown>) => {
    endGuard();
    noteTouch(195, 625);
    await save();
    return guardedPlace.get() !== undefined;
  };
  changePortions(store, 'breakfast', 'carbs', 1);
  expect(await isGuardedAfter(store.updateHoursOfSleep)).toBe(true);
  expect(await isGuardedAfter(() => store.updateMeal('breakfast'))).toBe(true);
  expect(await isGuardedAfter(store.updateCupsOfWater)).toBe(false);
  const saveAndTouch = (x: number, y: number) => () => {
    changePortions(store, 'breakfast', 'carbs', 1);
    const saving = store.updateMeal('breakfast');
    noteTouch(x, y);
    return saving;
  };
  expect(await isGuardedAfter(saveAndTouch(190, 620))).toBe(true);
  // By then the finger adds the next portions.
  expect(await isGuardedAfter(saveAndTouch(320, 400))).toBe(false);
});

test('an answer that comes late leaves the card alone that is open by then', async () => {
  const { store, server } = await setUpMerovaHome();
  const release = server.hold(WEIGHT);
  store.openCard = 'bmiCard';
  store.userWeight = '70';
  const saving = store.updateUserBmi();
  store.closeAllCards();
  store.openCard = 'intenseActivityCard';
  pickActivityType(store, 'yoga');
  store.intenseActivityDuration = '30';
  release();
  expect(await saving).toBe(true);
  expect(store).toMatchObject({ cardStepToShow: 3, intenseActivityDuration: '30' });
});

test.each([[[true]], [[true, false]]])('a reminder that is set to %j in vain stays off', async (flips) => {
  const { store, server } = await setUpMerovaHome();
  server.fail('screens/homeMerova/updateGetReminderNotification');
  const saving = flips.map((isGetReminder) =>
    store.updateGetReminderNotification({ reminderType: 'sleep', isGetReminder }),
  );
  expect(store.isGetSleepReminder).toBe(flips.at(-1));
  await Promise.all(saving);
  expect(store.isGetSleepReminder).toBe(false);
});
