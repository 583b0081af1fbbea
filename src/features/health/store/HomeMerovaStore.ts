// oxlint-disable typescript/no-unsafe-declaration-merging -- the constructor adds the fields that the interface declares
import { extendObservable, makeAutoObservable } from 'mobx';
import { DAY_FULL_DATE_SLASH } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { getRandomInt } from '@/core/getRandomInt';
import { useRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { FlipQueue } from '@/core/state/FlipQueue';
import { readNumber } from '@/core/validation/measurementLimits';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { emptyActivityInput, intenseActivityUpdate } from '../activity/intenseActivityState';
import { type CardStep, cardSteps } from '../cards/cardTables';
import { joinChallenge } from '../challenge/challengeState';
import type { JoinChallengeParams } from '../challenge/records';
import { copyMeals, createMealsStateObject } from '../nutrition/meals';
import { mealFeedbackUpdate, mealUpdate } from '../nutrition/nutritionState';
import type { MealType, ReminderType, SatisfactionFeedback } from '../records';
import { sleepUpdate } from '../sleep/sleepState';
import { countCups, waterUpdate } from '../water/waterState';
import { emptyWeightInput, weightUpdate } from '../weight/weightState';
import { DayPager } from './DayPager';
import { homeMerovaFields, type HomeMerovaFields } from './fields';
import { HomeLoader } from './HomeLoader';
import { rememberNews } from './homePopups';
import { checkIsToday, sendMeasurement, tellToRepeat } from './sendMeasurement';
import { tellServer } from './tellServer';

export const reminderFields = {
  sleep: 'isGetSleepReminder',
  steps: 'isGetStepsReminder',
  water: 'isGetWaterReminder',
} as const;

export interface HomeMerovaStore extends HomeMerovaFields {}

/**
 * The Merova home: the shown day's measurements, the open card, the challenge and the popups.
 * Each measurement keeps its fields and its update in its own folder; `fields.ts` gathers them.
 */
export class HomeMerovaStore {
  readonly loader: HomeLoader = new HomeLoader(this);
  readonly pager: DayPager = new DayPager(this);
  private readonly reminders = new FlipQueue();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
    extendObservable(this, homeMerovaFields);
  }

  get featureFlags() {
    return this.rootStore.userInfoStore.featureFlags;
  }

  get isUnderage(): boolean {
    return this.rootStore.userInfoStore.isUnderage;
  }

  /** Loads today and runs the syncs. Never rejects. */
  getScreenData() {
    return this.loader.run();
  }

  onResume() {
    this.isShowGoalReachedPopupStepsWeekly = false;
    return this.getScreenData();
  }

  // The shown day

  get periodStart(): string {
    return formatDate(this.startOfPeriodDaily, DAY_FULL_DATE_SLASH);
  }

  get isFetching(): boolean {
    return this.pager.load.isFetching;
  }

  get isPressForwardDisabled(): boolean {
    return this.isShowingTodayData;
  }

  periodGoBackwards() {
    return this.pager.move(-1);
  }

  periodGoFarwards() {
    return this.pager.move(1);
  }

  /** Loads the shown day again, unless it has ended: then the home moves on when it is next in view. */
  async getMeasurementsSummaryForDate() {
    if (!this.pager.hasDayEnded) await this.pager.move(0);
  }

  // The cards. An update resolves to whether it was saved.

  get isSleepCardVisible(): boolean {
    return this.openCard === 'sleepCard';
  }

  get initialDailyNutritionData() {
    return copyMeals(this.nutrition?.dailyNutritionData);
  }

  get mealsState() {
    return createMealsStateObject(this.initialDailyNutritionData);
  }

  closeAllCards() {
    this.openCard = undefined;
    this.resetCardInput();
  }

  /** Returns the open card to its first step. */
  resetCardInput() {
    this.cardStepToShow = cardSteps.STEP_ONE;
    this.isWantToChangeHoursOfSleep = false;
    Object.assign(this, emptyWeightInput, emptyActivityInput);
  }

  async updateHoursOfSleep() {
    return checkIsToday(this) && sendMeasurement(this, sleepUpdate);
  }

  updateCupsOfWater() {
    return sendMeasurement(this, waterUpdate, countCups(this.waterCupsState));
  }

  updateUserBmi() {
    return sendMeasurement(this, weightUpdate, this.userWeight);
  }

  updateIntenseActivity() {
    return sendMeasurement(this, intenseActivityUpdate, readNumber(this.intenseActivityDuration));
  }

  updateMeal(mealType: MealType) {
    return sendMeasurement(this, mealUpdate, mealType, copyMeals(this.dailyNutritionData));
  }

  updateMealFeedback(satisfactionFeedback: SatisfactionFeedback) {
    return sendMeasurement(this, mealFeedbackUpdate, satisfactionFeedback);
  }

  async updateNutritionScreenShowDate() {
    const call = httpCall('screens/homeMerova/updateNutritionScreenShowDate');
    if (await tellServer('updateNutritionScreenShowDate homeMerova', call)) this.nutritionScreenParams = {};
  }

  /** Flips the switch at once, and back when the server does not take the choice. */
  updateGetReminderNotification(choice: { reminderType: ReminderType; isGetReminder: boolean }) {
    const { reminderType, isGetReminder } = choice;
    const field = reminderFields[reminderType];
    const putBack = (isOn: boolean) => (this[field] = isOn);
    const send = () => {
      const call = httpCall('screens/homeMerova/updateGetReminderNotification', choice).catch((error: unknown) =>
        this.loader.lookFor(error, () => this[field] === isGetReminder),
      );
      return tellServer('updateGetReminderNotification homeMerova', call, tellToRepeat);
    };
    putBack(isGetReminder);
    return this.reminders.send(reminderType, isGetReminder, send, putBack);
  }

  joinChallenge(params: JoinChallengeParams) {
    return joinChallenge(this, params);
  }

  showWelcomeToChallenge() {
    this.isShowWelcomeToChallengePopUp = true;
  }

  setChallengeItemPositionY(y: number) {
    this.challengeItemPositionY = y;
  }

  // Popups, the banner and the tour

  setWelcomeBack(welcomeBack: HomeMerovaFields['welcomeBack']) {
    this.welcomeBack = welcomeBack;
  }

  setIsModalWhatsNewVisible(isVisible: boolean) {
    this.isModalWhatsNewVisible = isVisible;
    if (!isVisible) rememberNews(this);
  }

  setShowModalSyncExternalWatchApp(isVisible: boolean) {
    this.showModalSyncExternalWatchApp = isVisible;
  }

  saveExternalWatchPopupParamsToDB() {
    this.showModalSyncExternalWatchApp = false;
    const isDoNotShowAgain = this.isCheckedDoNotShowWatchSyncPopup;
    return tellServer(
      'saveExternalWatchPopupParams',
      httpCall('screens/homeMerova/saveExternalWatchPopupParams', { isDoNotShowAgain }),
      isDoNotShowAgain ? tellToRepeat : undefined,
    );
  }

  toggleDoNotShowWatchSyncPopup() {
    this.isCheckedDoNotShowWatchSyncPopup = !this.isCheckedDoNotShowWatchSyncPopup;
  }

  /** Opens one of the weekly status's popovers, or none. */
  setWeeklyPopover(openFlag: 'isShowWeeklyStepsPopover' | 'isShowWeeklyActivityPopover' | undefined) {
    this.isShowWeeklyStepsPopover = openFlag === 'isShowWeeklyStepsPopover';
    this.isShowWeeklyActivityPopover = openFlag === 'isShowWeeklyActivityPopover';
  }

  showRatingScreen(screen: CardStep) {
    this.ratingScreenToShow = screen;
  }

  hideRatingPopup() {
    this.isRatingPopupVisible = false;
    this.ratingScreenToShow = cardSteps.STEP_ONE;
  }

  updateRatingModalCounter() {
    this.ratingPopupShownCount += 1;
    return tellServer('updateRatingModalCounter', httpCall('screens/homeMerova/updateRatingModalCounter'));
  }

  setAppTourShowDate() {
    return tellServer('setAppTourShowDate', httpCall('screens/homeMerova/setAppTourShowDate'));
  }

  /** Puts the challenge's tip away, and tells the server that it was read. */
  updateShowChallengeTipBannerDate() {
    this.challengeTip = undefined;
    const call = httpCall('screens/homeMerova/updateShowChallengeTipBannerDate', {});
    return tellServer('updateShowChallengeTipBannerDate', call);
  }

  openBanner() {
    if (!this.isBannerCurrentStepsVisible) this.bannerColorMode = getRandomInt(0, 1);
    this.isBannerCurrentStepsVisible = true;
  }

  closeBanner() {
    this.isBannerCurrentStepsVisible = false;
  }

  /** Opens the share preview with a picture that the user picked. */
  uploadPhoto(image: { mime: string; data: string }) {
    this.openSharePreview(image);
  }

  shareDefaultImage() {
    this.openSharePreview(undefined);
  }

  private openSharePreview(image: HomeMerovaFields['shareImage']) {
    this.shareImage = image;
    this.isShareDefaultImage = !image;
    this.isSharePhotoModalVisible = false;
    navigate(routes.SHARE_PREVIEW, { storeToUse: this });
  }
}

export const useHomeMerovaStore = () => useRootStore().homeMerovaStore;
