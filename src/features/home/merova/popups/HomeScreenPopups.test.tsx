/*
 * Renders the whole popup layer of the Merova home over a test store and checks which popup shows,
 * in which order, and what closing it sets off. Each test raises flags through `showPopups` and
 * then changes the store or presses a button. Timers are fake throughout, so delayed steps happen
 * only when `pass` moves the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import * as environment from '@/core/environment';
import * as random from '@/core/getRandomInt';
import type { HomeMerovaFields } from '@/features/health/store/fields';
import { askForNotifications } from '@/features/onboarding/askForNotifications';
import { handleStepsPopupsParams } from '@/features/steps/sync/handleStepsPopupsParams';
import { navigateToServerRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { NativeService } from '@/platform/nativeService';
import { renderPopup } from '@test/renderPopup';
import { setUpMerova } from '@test/setUpMerova';
import { checkShouldShowOnOpenModalPopup } from '../../startChecks/checks';
import { HomeScreenPopups } from './HomeScreenPopups';

jest.mock('@/navigation/actions');

/**
 * Renders with no flag raised and raises the given ones afterwards, as happens on a home that is
 * already open. The fake clock is installed first, so that timers started by the store or the
 * popups fall under it.
 */
async function showPopups(fields: Partial<HomeMerovaFields>) {
  jest.useFakeTimers();
  const { store } = setUpMerova();
  // One `runInAction` for all fields lets observers see them change together; flags assigned one
  // by one outside it could open popups in between. `act` then flushes the renders that follow.
  const change = (changes: Partial<HomeMerovaFields>) =>
    act(async () => void runInAction(() => Object.assign(store, changes)));
  await renderPopup(<HomeScreenPopups />);
  await change(fields);
  return { store, change };
}

/**
 * Advances the fake clock inside `act`, so that store changes made by a timer are rendered before
 * the next expectation.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

// `showPopups` installs fake timers in each test, and they would otherwise stay on for the next
// one.
afterEach(() => jest.useRealTimers());

// The mocked draw is 0 when the water popup mounts and 1 when the steps popup does. If the water
// popup drew its content again on a later render, it would lose the title it got with 0.
test('of two open popups each keeps its own coins, and its title', async () => {
  const draw = jest.spyOn(random, 'getRandomInt').mockReturnValue(0);
  const { store, change } = await showPopups({ isShowGoalReachedPopupWater: true, gainCoinsDeltaWater: 5 });
  draw.mockReturnValue(1);
  await change({ isShowGoalReachedPopupStepsDaily: true, gainCoinsDeltaStepsDaily: 30 });
  expect(screen.getByText('You earned 30')).toBeTruthy();

  // Closing the steps popup clears its own coins only, so the water popup beneath comes up with
  // its 5.
  await fireEvent.press(screen.getByText('Again tomorrow!'));
  expect(store.gainCoinsDeltaStepsDaily).toBeNull();
  expect(screen.getByText('You earned 5')).toBeTruthy();
  expect(screen.getByText('Cheers!')).toBeTruthy();
});

// Three flags rise at once. The failure popup covers the goal, and the rating is left out of the
// open popups for as long as a goal is open, so they come as failure, goal, rating.
test('popups that open together show one by one, and a rating is asked for after the celebration', async () => {
  const { change } = await showPopups({
    isShowGoalReachedPopupStepsWeekly: true,
    isRatingPopupVisible: true,
    isShowChallengeFailurePopup: true,
  });
  // Hidden elements count too, so a list with one entry shows that the waiting popups are not
  // drawn at all, rather than merely lying underneath.
  const isDrawn = (testId: string) => screen.queryByTestId(testId, { includeHiddenElements: true }) !== null;
  const findDrawn = () => ['challengeFailureOk', 'goalPopupClose', 'ratingPopup'].filter(isDrawn);
  expect(findDrawn()).toEqual(['challengeFailureOk']);
  await change({ isShowChallengeFailurePopup: false });
  expect(findDrawn()).toEqual(['goalPopupClose']);
  await change({ isShowGoalReachedPopupStepsWeekly: false });
  expect(findDrawn()).toEqual(['ratingPopup']);
});

test('a week’s celebration is for an earlier week once the home shows another', async () => {
  const steps = { weeklySteps: 45_000, weeklyGoal: 45_000 };
  const { change } = await showPopups({ steps, isShowGoalReachedPopupStepsWeeklyNew: true });
  expect(screen.getByText(/your weekly steps goal/)).toBeTruthy();
  // The total falls from 45,000 to below the goal while the popup stays open, so the new wording
  // must come from a description worked out again from the store.
  await change({ steps: { ...steps, weeklySteps: 40_000 } });
  expect(screen.getByText(/the steps goal of an earlier week/)).toBeTruthy();
});

test('none lies under a question of the phone', async () => {
  const { store } = await showPopups({ isRatingPopupVisible: true });
  // `resolve` stays in the test's hands, so the phone's question remains open until the test
  // answers it.
  const { promise: answer, resolve } = Promise.withResolvers<undefined>();
  jest.spyOn(NativeService, 'GoogleApiClientConnect').mockReturnValueOnce(answer);
  await act(async () => void askForNotifications(store.rootStore.userInfoStore));
  // The rating flag is still raised here. The popup is only held back, and it returns by itself
  // once the question is answered.
  expect(screen.queryByTestId('ratingPopup')).toBeNull();
  await act(async () => resolve(undefined));
  expect(screen.getByTestId('ratingPopup')).toBeTruthy();
});

test('a goal that is reached under a campaign’s popup is celebrated once that closes', async () => {
  const { store } = await showPopups({ reachedDayGoalFromSync: { gainCoinsDelta: 30 } });
  const { storeHome } = store.rootStore.screens;
  // The campaign's popup opens before the steps handler runs, so the day's goal arrives while the
  // home is already showing a notice.
  await act(async () => {
    storeHome.onOpenModal = { title: 'Summer' };
    storeHome.showPopup('isOnOpenModalVisible');
    handleStepsPopupsParams(store);
  });
  expect(screen.queryByText('You earned 30', { includeHiddenElements: true })).toBeNull();

  await fireEvent.press(screen.getByTestId('onOpenModalOkBtn'));
  expect(screen.getByText('You earned 30')).toBeTruthy();
});

// Both notices are requested while the tour holds them back. The first request wins: after the
// tour the forced notice opens, and the campaign's does not follow along with it.
test('of two notices that fall due during the tour, one opens at its end', async () => {
  const { store, change } = await showPopups({ isTourOn: true });
  const { storeHome } = store.rootStore.screens;
  await act(async () => {
    storeHome.showPopup('modalForceNativeIsVisible');
    storeHome.onOpenModal = { isShowOnOpenModal: true };
    checkShouldShowOnOpenModalPopup(storeHome);
  });
  expect(screen.queryByTestId('forceNativeOkBtn')).toBeNull();

  await change({ isTourOn: false });
  expect(screen.getByTestId('forceNativeOkBtn')).toBeTruthy();
  expect(screen.queryByTestId('onOpenModalOkBtn')).toBeNull();
});

// The flag is raised once and stays up while nothing shows; opening the sleep card is enough to
// bring the popup out.
test('the sleep popup waits for its card', async () => {
  const { change } = await showPopups({ isShowGoalReachedPopupSleep: true });
  expect(screen.queryByTestId('merovaSleepGoalModal')).toBeNull();
  await change({ openCard: 'sleepCard' });
  expect(screen.getByTestId('merovaSleepGoalModal')).toBeTruthy();
});

// Each row holds the flag, whether the run is automated, and whether the popup is expected. An
// automated run suppresses only some goals: the older weekly popup and the water one still show.
test.each([
  ['isShowGoalReachedPopupIntenseActivity', false, true],
  ['isShowGoalReachedPopupIntenseActivity', true, false],
  ['isShowGoalReachedPopupStepsDaily', true, false],
  ['isShowGoalReachedPopupStepsWeeklyNew', true, false],
  ['isShowGoalReachedPopupStepsWeekly', true, true],
  ['isShowGoalReachedPopupWater', true, true],
])('%s, in an automated run: %s, shows its popup: %s', async (flag, isAutomated, isShown) => {
  const automation = jest.spyOn(environment, 'getIsMakeE2eTestCompatible').mockReturnValue(isAutomated);
  await showPopups({ [flag]: true });
  const popups = screen.queryAllByTestId('goalPopupClose');
  // Restored before the expectation, since a failing one would throw and leave the mock in place
  // for the rows after it.
  automation.mockRestore();
  expect(popups).toHaveLength(isShown ? 1 : 0);
});

// The store holds the day with the year first, while the popup writes it with the day first.
test('a steps goal of an earlier day is dated', async () => {
  await showPopups({ isShowGoalReachedPopupStepsDaily: true, dayReachedGoalSteps: { dayDate: '2026-06-16' } });
  expect(screen.getByText('You reached your steps goal on 16/06/2026.')).toBeTruthy();
});

// The limit lies between the rows: after 3 closings the user is still asked, after 4 no more.
test.each([
  [3, true],
  [4, false],
])('after %d closings, dismissing the weekly popup asks for a rating: %s', async (ratingPopupShownCount, isAsked) => {
  const { store } = await showPopups({ isShowGoalReachedPopupStepsWeeklyNew: true, ratingPopupShownCount });
  await fireEvent.press(screen.getByTestId('goalPopupClose'));
  // Stopping at 499 ms and then passing 1 more pins the delay at 500 ms; a single step of 500
  // would also accept a shorter one.
  await pass(499);
  expect(store.isRatingPopupVisible).toBe(false);
  await pass(1);
  expect(store.isRatingPopupVisible).toBe(isAsked);
});

// A known route name is translated, another is passed on with its parameters, and an external
// address or a bare `WEB` leads to no navigation.
test.each([
  [{ route: 'REFER_FRIEND' }, [[routes.Referral, undefined]]],
  [{ route: 'ARTICLE', routeParams: { articleId: 4 } }, [['ARTICLE', { articleId: 4 }]]],
  [{ route: 'ARTICLES', externalUrl: 'https://merova.example' }, []],
  [{ route: 'WEB' }, []],
])('an announcement with %j navigates to %j', async (link, calls) => {
  // The mocked function is shared by all rows, so calls from an earlier row would be counted in
  // this one.
  jest.mocked(navigateToServerRoute).mockClear();
  await showPopups({
    isModalWhatsNewVisible: true,
    whatsNewModalParams: { title: 'New', description: 'Look', ...link },
  });
  await fireEvent.press(screen.getByTestId('whatsNewOk'));
  // The link is followed 300 ms after the press. Without this step the list of calls would be
  // empty in every row.
  await pass(300);
  expect(jest.mocked(navigateToServerRoute).mock.calls).toEqual(calls);
});

// With neither a goal nor a coupon name in the store, the stages that would name them drop out and
// only the joining stage is left.
test('the way to a challenge’s coupon leaves out a goal and a name that the server has not told', async () => {
  await showPopups({ isShowWelcomeToChallengePopUp: true });
  expect(screen.getByText('Join the challenge')).toBeTruthy();
  expect(screen.queryByText(/Unlock:|its goal/)).toBeNull();
});

// The raised flag is not enough: the popup also needs `isXiaomi` or `isPolar` on the user.
test('the watch reminder is not shown to a user without such a watch', async () => {
  await showPopups({ showModalSyncExternalWatchApp: true });
  expect(screen.queryByTestId('openWatchApp')).toBeNull();
});
