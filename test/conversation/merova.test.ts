/*
 * Plays one day of a member in the `MEROVA` edition: log-in with a one-time code, then water,
 * sleep, weight, activity and a meal, and at the end the history. The cards of the home are worked
 * through in turn, with one `step` around the action that reports a measurement and bare presses
 * to open the card or close a popup. All of it shares one `Conversation` and one server, so what
 * an earlier card earned or recorded still counts when the last expectations read the home.
 */
import { screen } from '@testing-library/react-native';
import { localFallbackEn } from '@/core/i18n/languages';
import { settings } from '@/platform/settings';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { Conversation, enter, press, restart, STEP_ANSWERS } from './Conversation';

// Set at module level, ahead of the test that starts the app. The fallback texts are turned into
// JSON because the setting is a string.
Object.assign(settings, { APP_EDITION: 'MEROVA', LOCALE_FALLBACK: JSON.stringify(localFallbackEn) });
jest.setTimeout(180_000);

test('a first server carries Merova through its home', async () => {
  // Kept apart from `measured` because both the home and the answer to a new cup carry it. `as
  // const` gives the values the literal type `true`; without it they would widen to `boolean`.
  const water = { water: true } as const;
  // What water, sleep and weight answer with. Activity and nutrition name only
  // `calculatedScorePercentage` below, so their answers bring the app no coins.
  const score = { calculatedScorePercentage: true, gainCoinsDelta: true, coinsTotal: true } as const;
  // The shape of a single entry, used for the week and for both views of the month.
  const entry = { date: true, value: true, isGoalReached: true } as const;
  const measured = {
    calculatedPercentage: true,
    sleep: true,
    bmi: true,
    steps: true,
    intenseActivity: true,
    articles: true,
    nutrition: true,
  } as const;
  const conversation = new Conversation('Merova', {
    ...STEP_ANSWERS,
    'screens/loginMerova/loginMerova': true,
    'screens/otpCode/validateOtpCode': true,
    'screens/login/performLogin/V2': {
      isSuccess: true,
      extra: { token: true, userId: true, name: true, coinsTotal: true, segment: { segmentId: true } },
    },
    'screens/homeMerova/getData': {
      isSuccess: true,
      extra: { userInfo: { coinsTotal: true }, timePaginator: { isShowingTodayData: true }, ...water, ...measured },
    },
    'screens/homeMerova/updateCupsOfWater': { extra: { ...water, ...score, isShowGoalReachedPopupWater: true } },
    'screens/homeMerova/updateHoursOfSleep': {
      isSuccess: true,
      extra: { sleep: true, ...score, isShouldSeePopUpForReachingSleepGoal: true },
    },
    'screens/homeMerova/updateIntenseActivity': {
      isSuccess: true,
      extra: { intenseActivity: true, calculatedScorePercentage: true },
    },
    'screens/homeMerova/updateNutrition': { extra: { nutrition: true, calculatedScorePercentage: true } },
    'screens/homeMerova/updateUserBmi': { isSuccess: true, extra: { bmi: true, ...score } },
    'screens/historyMerova/getHistoryMeasurementsMerova': {
      extra: {
        userCreatedAt: true,
        weeklyDaysHistoryArray: entry,
        monthlyHistoryByDays: entry,
        monthlyHistoryByWeeks: entry,
      },
    },
  });

  // `start` is handed over as a bare function, so it can't rely on being called as a method of
  // `conversation`. It gets no language here, unlike a call such as `start('he')`.
  await conversation.step(
    'The first start',
    'Merova begins in the language of the build, here English.',
    conversation.start,
  );
  await press('landingMerovaBtn');
  await conversation.step(
    'Log in',
    'The member gives name, identity number and phone number. The first call has the server send a code to that phone.',
    async () => {
      // The code field is filled in the same step because it follows the log-in button's call. The
      // code comes from the development server's own constant, so the two can't drift apart, and
      // no further button is pressed after it.
      await enter('merova-userIdNum', '100000000');
      await enter('merova-firstName', 'Noa');
      await enter('merova-lastName', 'Levi');
      await enter('merova-phoneNumber', '0500000000');
      await press('merovaLoginBtn');
      await enter('merovaOtpInput', DEMO_OTP_CODE);
    },
  );
  await conversation.step(
    'The home',
    'It shows what was measured today, and then counts the steps. The upload that meets the day’s goal earns 30 coins: it also gets `"lastDayReachedGoal": { "gainCoinsDelta": 30 }`.',
    restart,
  );
  await press('merovaCircle-waterCard');
  // The test id joins the number of the cup with its state, so this finds cup 4 only while it is
  // still empty. With three cups full before, the count becomes 3 + 1 = 4.
  await conversation.step('A glass of water', 'The user has had three, and fills the fourth.', () =>
    press('waterCup4_false'),
  );
  expect(screen.getByTestId('merovaWaterNumOfCups')).toHaveTextContent(/4/);

  await press('merovaCircle-sleepCard');
  // The night crosses midnight though both times carry one date: 7 − 23 = −16, and a day more
  // makes the 8 hours expected below.
  await conversation.step(
    'A night’s sleep',
    'From 23:00 to 7:00. Both times carry the date of today. The sleep’s `goalBonus` is paid for its daily goal.',
    () => press('merovaSleepTabBtn'),
  );
  // Deals with the popup for the sleep goal, which the answer asks for with
  // `isShouldSeePopUpForReachingSleepGoal`, before going on to the next card.
  await press('merovaSleepGoalModal');
  expect(screen.getByTestId('hoursSleptToday')).toHaveTextContent(/8/);

  await press('merovaCircle-bmiCard');
  await press('merovaBmiEnabledBtn');
  await enter('bmiWeightInput', '70');
  await conversation.step('A weigh-in', 'The first of a week earns the 50 coins that the app promises.', () =>
    press('bmiSaveWeightInputBtn'),
  );

  // The weigh-in brings up a popup of its own, which is answered before the next card is pressed.
  await press('goalReachedPopupBmiBtn');
  await press('merovaCircle-intenseActivityCard');
  await press('addActivityBtn');
  await press('activityType-yoga');
  await enter('activityDurationInput', '30');
  await conversation.step('An activity', 'Half an hour of yoga counts towards the week.', () =>
    press('activitySaveBtn'),
  );

  // Breakfast is the meal to use here: lunch and dinner open only at certain hours, so a test with
  // them would depend on the time at which it runs.
  await press('merovaCircle-nutritionCard');
  await press('add-breakfast-proteins');
  await conversation.step(
    'A meal',
    'Breakfast, of one portion. Lunch can be entered from noon, dinner from 18:00, in Israel time. The coins for all three come once the user has said how they were, with `screens/homeMerova/updateSatisfactionFeedback`.',
    () => press('mealSubmit-breakfast'),
  );
  await conversation.step('The history', 'Its tab opens with the steps, and shows a week and a month.', () =>
    press('tabBar-History'),
  );

  // Back on the home, since the last step left the app on the history tab.
  await press('tabBar-Home');
  expect(screen.getByTestId('weeklyGoal-steps')).toHaveTextContent(/22,818/);
  // `getByText` would throw if the number stood in more than one place. `getAllByText` accepts
  // several, still throws on none, and the first match is checked.
  expect(screen.getAllByText('1,310')[0]).toBeVisible();
  // Comes last, so it is not reached if a step or an expectation above has thrown.
  conversation.finish();
});
