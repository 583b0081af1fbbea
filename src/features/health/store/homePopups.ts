import { handleStepsPopupsParams } from '@/features/steps/sync/handleStepsPopupsParams';
import { markChallengeEndSeen, showChallengeSuccess } from '../challenge/challengeState';
import type { HomePrompts, MerovaHomeData } from '../contract';
import type { StepsRecord } from '../records';
import type { HomeMerovaStore } from './HomeMerovaStore';
import { startTour } from './homeTour';

export function writePrompts(store: HomeMerovaStore, prompts: HomePrompts): void {
  store.isNotEntitledPopupVisible = Boolean(prompts.isNotEntitled);
  store.supportPhoneNumber = prompts.supportPhoneNumber;
  store.shouldShowAppTour = Boolean(prompts.shouldShowAppTour);
  // The tour hides every popup, and one who is not entitled must see that first.
  if (store.shouldShowAppTour && !prompts.isNotEntitled) startTour(store);
  store.challengeTip = prompts.challengeTip;
  store.ratingPopupShownCount = prompts.ratingPopupShownCount ?? 0;
  // An announcement is sent once: it is kept until the user has seen it.
  if (prompts.whatsNewModalParams && !store.isModalWhatsNewVisible) {
    store.whatsNewModalParams = prompts.whatsNewModalParams;
    store.isWhatsNewAwaited = true;
  }
  store.nutritionScreenParams = prompts.nutritionScreenParams ?? {};
  // Only the user closes these.
  store.isShowTurningEighteenPopup ||= Boolean(prompts.isShowTurningEighteenPopup);
  store.showModalSyncExternalWatchApp ||= Boolean(prompts.showModalSyncExternalWatchApp);
}

/** Raises one popup: for a challenge that ended, else for the week's steps goal, else for the day's. */
function handleChallengePopupsParams(homeData: MerovaHomeData, store: HomeMerovaStore): void {
  const { challengeSuccess, challengeFailure, challengeData = {} } = homeData;
  if (challengeSuccess) {
    showChallengeSuccess(store, challengeData);
    void markChallengeEndSeen(challengeData);
  } else if (challengeFailure) {
    store.isShowChallengeFailurePopup = true;
    store.challengePercentage = challengeData.percentage;
    void markChallengeEndSeen(challengeData);
  } else {
    handleStepsPopupsParams(store);
  }
}

/** Tells by the figures which goals were reached, where the answer that reported them was lost. */
export function findReachedGoals(store: HomeMerovaStore, before: StepsRecord, after: StepsRecord = {}): void {
  const isReached = (was = 0, is = 0, goal = 0) => was < goal && is >= goal;
  if (isReached(before.weeklySteps, after.weeklySteps, after.weeklyGoal)) store.reachedWeekGoalFromSync ??= {};
  if (isReached(before.todayResult, after.todayResult, after.dailyGoal)) store.reachedDayGoalFromSync ??= {};
}

function checkShouldShowModalWhatsNew(store: HomeMerovaStore): void {
  const isCelebrating = store.isShowGoalReachedPopupStepsWeekly || store.isShowGoalReachedPopupStepsDaily;
  if (!store.isWhatsNewAwaited || isCelebrating) return;
  store.isWhatsNewAwaited = false;
  store.setIsModalWhatsNewVisible(true);
}

/** The steps banner is a last push, not a greeting for every visit. */
const isNearGoal = ({ todayResult = 0, dailyGoal = 0 }: StepsRecord = {}) => todayResult >= 0.9 * dailyGoal;

/** What the home announces once its syncs are over. Each finding of a sync is announced once. */
export function announceResults(store: HomeMerovaStore, homeData: MerovaHomeData): void {
  handleChallengePopupsParams(homeData, store);
  checkShouldShowModalWhatsNew(store);
  if (store.bannerCurrentStepsFromSync && store.isShowingTodayData && isNearGoal(store.steps)) store.openBanner();
  store.reachedWeekGoalFromSync = undefined;
  store.reachedDayGoalFromSync = undefined;
  store.bannerCurrentStepsFromSync = false;
}
