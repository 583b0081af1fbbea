import { persistQuietly } from '@/core/user/persist';
import { handleStepsPopupsParams } from '@/features/steps/sync/handleStepsPopupsParams';
import { markChallengeEndSeen, showChallengeSuccess } from '../challenge/challengeState';
import type { HomePrompts, MerovaHomeData, WhatsNewModalParams } from '../contract';
import type { StepsRecord } from '../records';
import type { HomeMerovaStore } from './HomeMerovaStore';
import { startTour } from './homeTour';

export type Greetings = Pick<HomePrompts, 'welcomeBack' | 'whatsNewModalParams' | 'isShowTurningEighteenPopup'>;

/** Adds what an answer announces, unless it is on screen by now. */
export function keepGreetings(greetings: Greetings, prompts: HomePrompts, store: HomeMerovaStore): void {
  const { welcomeBack, whatsNewModalParams, isShowTurningEighteenPopup } = prompts;
  if (welcomeBack) greetings.welcomeBack = welcomeBack;
  if (whatsNewModalParams && !store.isModalWhatsNewVisible) greetings.whatsNewModalParams = whatsNewModalParams;
  if (isShowTurningEighteenPopup && !store.isShowTurningEighteenPopup) greetings.isShowTurningEighteenPopup = true;
}

export function writePrompts(store: HomeMerovaStore, prompts: HomePrompts): void {
  store.isNotEntitledPopupVisible = Boolean(prompts.isNotEntitled);
  store.supportPhoneNumber = prompts.supportPhoneNumber;
  store.challengeTip = prompts.challengeTip;
  store.ratingPopupShownCount = prompts.ratingPopupShownCount ?? 0;
  store.nutritionScreenParams = prompts.nutritionScreenParams ?? {};
}

/** Opens what the server asks for until the user has seen it. Only they close it. */
export function raisePrompts(store: HomeMerovaStore, prompts: HomePrompts): void {
  store.shouldShowAppTour = Boolean(prompts.shouldShowAppTour);
  if (store.shouldShowAppTour) startTour(store);
  store.showModalSyncExternalWatchApp ||= Boolean(prompts.showModalSyncExternalWatchApp);
}

const wordsOf = ({ title, description }: WhatsNewModalParams) => `${title}\n${description}`;

export function showGreetings(store: HomeMerovaStore, greetings: Greetings): void {
  store.isShowTurningEighteenPopup ||= Boolean(greetings.isShowTurningEighteenPopup);
  const { whatsNewModalParams: news } = greetings;
  // The server goes on telling it, as nobody says that it was seen.
  if (!news || wordsOf(news) === store.rootStore.userInfoStore.seenNews) return;
  store.whatsNewModalParams = news;
  store.isWhatsNewAwaited = true;
}

export function rememberNews({ whatsNewModalParams: news, rootStore: { userInfoStore: user } }: HomeMerovaStore): void {
  if (!news) return;
  user.seenNews = wordsOf(news);
  void persistQuietly(user);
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
