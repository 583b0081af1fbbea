import { expect } from '@playwright/test';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { challengeOf } from '@devserver/features/health/challenge';
import { promptsOf } from '@devserver/features/health/homeHandlers';
import { waitForHome } from '../home/merovaSetups';
import { centreOf, resume, turnWheel } from '../support/gestures';
import { openCard, showPreviousDay } from '../support/merovaHome';
import { test } from '../support/test';

const HOME = 'screens/homeMerova/getData';
const YESTERDAY = '16/06/2026';
const ONLY_TODAY = 'Only today’s figures can be changed';

test('a wheel turns under the finger that has just opened it', async ({ app, page }) => {
  await app.open({ edition: 'MEROVA' });
  await openCard(app, 'sleepCard');
  await app.passTime(1000);
  await app.holdingTimers(async () => {
    // The home glides to the card: this waits until it stands still.
    await app.id('merovaWokeUpTime').click();
    const hours = app.id('merovaWakeUpTimePicker').getByLabel('Hour');
    await expect(hours.getByRole('radio', { name: '07' })).toBeChecked();
    await app.passTime(400);
    const { x, y } = await centreOf(hours);
    // The last row is where the finger was.
    await page.mouse.move(x, y + 80);
    await page.mouse.wheel(0, 76);
    await expect(hours.getByRole('radio', { name: '09' })).toBeChecked();
  });
});

test('sleep and water are saved for today, and for no earlier day', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA' });
  await openCard(app, 'sleepCard');
  await app.id('merovaSleepTabBtn').click();
  expect(await app.sent('screens/homeMerova/updateHoursOfSleep')).toMatchObject({ hoursOfSleep: 8 });
  await expect(app.id('goalCoins')).toHaveText('You earned 10');
  await app.id('merovaSleepGoalModal').click();
  expect(await app.sent('screens/home/saveUserSeenPopup')).toEqual({ type: 'SLEEP_GOAL_REACHED', isMerova: true });
  await expect(app.id('hoursSleptToday')).toContainText('8 hours');
  await expect(app.text('1,260')).toBeVisible();

  await app.id('updateSleepAmountBtn').click();
  await app.id('merovaWokeUpTime').click();
  await turnWheel(app.id('merovaWakeUpTimePicker').getByLabel('Hour'), 'ArrowUp');
  await app.id('merovaSaveBtn').click();
  await expect(app.id('merovaWokeUpTime')).not.toHaveText('07:00');

  await openCard(app, 'waterCard');
  await app.id('waterCup7_false').click();
  expect(await app.sent('screens/homeMerova/updateCupsOfWater')).toEqual({ cupsOfWater: 4 });
  await expect(app.id('merovaWaterNumOfCups')).toHaveText('You drank 4 of 8 glasses');
  await app.page.getByRole('switch').click();
  expect(await app.sent('screens/homeMerova/updateGetReminderNotification')).toEqual({
    reminderType: 'water',
    isGetReminder: false,
  });
  await app.phone.change({ permissions: { notifications: 'denied' } });
  await app.page.getByRole('switch').click();
  await app.button('Open settings').click();
  expect(await app.activity('settings')).toHaveLength(1);
  await expect(app.page.getByRole('switch')).not.toBeChecked();
  await app.phone.change({ permissions: { notifications: 'granted' } });
  await resume(app);
  await expect(app.page.getByRole('switch')).toBeChecked();

  await showPreviousDay(app, YESTERDAY);
  await app.page.getByRole('checkbox', { name: 'Glass 20' }).click();
  await expect(app.text(ONLY_TODAY)).toBeVisible();
  await openCard(app, 'sleepCard');
  await expect(app.id('hoursSleptToday')).toBeVisible();
  await expect(app.id('updateSleepAmountBtn')).toBeHidden();
  await openCard(app, 'bmiCard');
  await app.id('merovaBmiEnabledBtn').click();
  await expect(app.id('bmiWeightInput')).toBeHidden();
  expect(server.callsTo('screens/homeMerova/updateCupsOfWater')).toHaveLength(1);
});

test('a weight and an activity are checked and saved, and a glass wins the challenge', async ({ app, server }) => {
  const { challengeId, couponTypeId } = Object.assign(challengeOf(server.member('MEROVA')), {
    status: 'progress',
    challengeGoal: 1,
    joinedOn: server.world.now().startOf('day'),
  });
  await app.open({ edition: 'MEROVA' });
  await openCard(app, 'bmiCard');
  await app.id('merovaBmiEnabledBtn').click();
  await app.type('bmiWeightInput', '14');
  await app.id('bmiSaveWeightInputBtn').click();
  await expect(app.id('bmiWeightInputErr')).toHaveText('Enter a weight from 15 to 500 kg');
  await app.retype('bmiWeightInput', '70');
  await app.page.keyboard.press('Enter');
  await expect(app.id('bmiWeightInput')).not.toBeFocused();
  expect(server.callsTo('screens/homeMerova/updateUserBmi')).toEqual([]);
  await app.id('bmiSaveWeightInputBtn').click();
  await expect(app.id('goalCoins')).toHaveText('You earned 50');
  await app.id('goalReachedPopupBmiBtn').click();
  await expect(app.text('Your latest BMI is 24.8')).toBeVisible();
  expect(server.callsTo('screens/homeMerova/updateUserBmi')).toEqual([{ userWeight: '70' }]);

  async function logYoga(minutes: string) {
    await app.id('addActivityBtn').click();
    await app.button('Yoga').click();
    await expect(app.id('activitySaveBtn')).toBeInViewport({ ratio: 1 });
    await app.type('activityDurationInput', minutes);
    await app.id('activitySaveBtn').click();
  }
  await openCard(app, 'intenseActivityCard');
  await logYoga('30');
  expect(await app.sent('screens/homeMerova/updateIntenseActivity')).toEqual({
    intenseActivityType: 'yoga',
    intenseActivityDuration: '30',
  });
  await logYoga('70');
  await expect(app.text('You can log up to 90 minutes a day')).toBeVisible();

  await openCard(app, 'waterCard');
  for (const cup of [4, 5, 6, 7, 8]) await app.id(`waterCup${cup}_false`).click();
  await expect(app.id('challengeSuccessOk')).toBeVisible();
  expect(await app.sent('screens/homeMerova/updateLastSeenEndPopupChallenge')).toEqual({ challengeId });
  await app.id('challengeSuccessOk').click();
  expect(await app.sent('screens/couponInfo/getData')).toMatchObject({ couponTypeId });
  await app.phone.pressBack();
  await expect(app.id('challengeSuccessOk')).toBeHidden();
  await expect(app.id('goalCoins')).toBeHidden();
  await expect(app.id('merovaPurchaseItem0').getByTestId('purchaseReward')).toBeVisible();
});

test('an entry outlasts a lost connection, another app, a waiting update and midnight', async ({ app, server }) => {
  const saveDinner = app.id('mealSubmit-dinner');
  await app.open({ edition: 'MEROVA', phone: { hasUpdate: true } });
  await waitForHome(app, server);
  await openCard(app, 'waterCard');
  await app.phone.change({ isOnline: false });
  await app.id('waterCup4_false').click();
  await expect(app.id('toast')).toContainText('You’re offline');
  await expect(app.id('waterCup4_false')).not.toBeChecked();
  await app.phone.change({ isOnline: true });
  await app.id('waterCup4_false').click();
  await expect(app.id('merovaWaterNumOfCups')).toHaveText('You drank 4 of 8 glasses');
  await app.phone.pressBack();
  await expect(app.id('measurementCard')).toBeHidden();

  await openCard(app, 'nutritionCard');
  await showPreviousDay(app, YESTERDAY);
  await app.id('meal-dinner').click();
  await app.id('add-dinner-fruits').click();
  const loads = server.callsTo(HOME).length;
  expect((await app.phone.read()).hasUpdate).toBe(false);
  await app.phone.background();
  await app.passTime(2 * MINUTE_MS);
  await app.phone.foreground();
  await expect.poll(() => server.callsTo(HOME).length).toBe(loads + 2);
  await expect(app.text(YESTERDAY)).toBeVisible();
  await expect(saveDinner).toBeVisible();
  await app.id('merovaDay-forward').click();
  await expect(saveDinner).toBeHidden();

  await app.passTime(12 * HOUR_MS);
  await app.id('meal-dinner').click();
  await app.id('add-dinner-proteins').click();
  await app.passTime(2 * HOUR_MS);
  await expect(app.id('toast')).toContainText('A new day has begun');
  await saveDinner.click();
  await expect(app.id('mealSaved-dinner')).toBeVisible();
  expect(await app.sent('screens/homeMerova/updateNutrition')).toMatchObject({ isYesterdayData: true });
});

test('nutrition is explained once, meals are logged, and a full day asks its question', async ({ app, server }) => {
  promptsOf(server.member('MEROVA')).nutritionScreenParams = { isShowNutritionScreen: true };
  await app.open({ edition: 'MEROVA' });
  await app.id('merovaCircle-nutritionCard').click();
  await app.sent('screens/homeMerova/updateNutritionScreenShowDate');
  await expect(app.text('What makes a balanced diet?')).toBeVisible();
  await expect(app.id('nutritionIntroduction')).toBeHidden();
  await app.id('nutritionExplanationDone').click();
  await openCard(app, 'nutritionCard');

  await app.id('meal-lunch').click();
  await app.id('add-lunch-carbs').click();
  await expect(app.text('Lunch can be logged from 12:00')).toBeVisible();
  await app.id('add-breakfast-proteins').click();
  await app.id('add-breakfast-vegetables').click();
  await expect(app.text('Your plate was 50% veggies and 50% protein?')).toBeVisible();
  await app.id('mealSubmit-breakfast').click();
  await expect(app.id('mealSaved-breakfast')).toBeInViewport();
  await expect(app.id('add-breakfast-proteins')).toBeHidden();

  await showPreviousDay(app, YESTERDAY);
  await app.id('meal-dinner').click();
  await app.id('add-dinner-fruits').click();
  await app.id('mealSubmit-dinner').click();
  await app.button('So-so').click();
  expect(await app.sent('screens/homeMerova/updateSatisfactionFeedback')).toMatchObject({
    satisfactionFeedback: 2,
    isYesterdayData: true,
  });
  await expect(app.id('goalCoins')).toHaveText('For dessert: 20 coins');
  await app.button('Wonderful').click();
  await expect(app.id('mealFeedbackAnswer')).toContainText('So-so');

  await app.id('cardHelp').click();
  await expect(app.id('nutritionQuestion')).toHaveCount(9);
  await app.id('nutritionHowTo').click();
  await expect(app.id('nutritionIntroduction')).toBeVisible();
  expect(server.callsTo('screens/homeMerova/updateNutritionScreenShowDate')).toHaveLength(1);
});
