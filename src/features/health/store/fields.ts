import type { DateTime } from 'luxon';
import { optional } from '@/core/user/fields/optional';
import type { DayReachedGoal, WeekReachedGoal } from '@/features/steps/sync/contract';
import { intenseActivityFields } from '../activity/intenseActivityState';
import { type CardName, type CardStep, cardSteps } from '../cards/cardTables';
import { challengeFields } from '../challenge/challengeState';
import type { MerovaHomeData, WhatsNewModalParams } from '../contract';
import { nutritionFields } from '../nutrition/nutritionState';
import type { StepsRecord, WeeklyRecord } from '../records';
import { sleepFields } from '../sleep/sleepState';
import { waterFields } from '../water/waterState';
import { weightFields } from '../weight/weightState';
import { initially } from './initially';

const dayFields = {
  /** The day whose records are held; absent before the first load. */
  startOfPeriodDaily: optional<DateTime>(),
  isShowingTodayData: true,
  isShowingYesterdayData: false,
  isPressBackwardsDisabled: true,
  calculatedScorePercentage: 0,
  articles: optional<WeeklyRecord>(),
  /** Coins just won for articles. Every other goal has a field of its own, as their popups can be open together. */
  gainCoinsDelta: initially<number | null>(null),
};

const cardFields = {
  openCard: optional<CardName>(),
  cardStepToShow: initially<CardStep>(cardSteps.STEP_ONE),
  /** An update of sleep, weight or intense activity is in flight. */
  isSending: false,
  /** The update that last got no answer. It may have been saved, and have paid. */
  unansweredUpdate: optional<{ tag: string; coinsBefore: number }>(),
};

const stepsFields = {
  steps: optional<StepsRecord>(),
  isSyncingSteps: false,
  isStepsAnswerLost: false,
  isGetStepsReminder: false,
  reachedWeekGoalFromSync: optional<WeekReachedGoal>(),
  reachedDayGoalFromSync: optional<DayReachedGoal>(),
  /** The sync that reached the week's goal also asked for a rating. */
  isShowRatingPopup: false,
  dayReachedGoalSteps: optional<DayReachedGoal>(),
  isShowGoalReachedPopupStepsDaily: false,
  isShowGoalReachedPopupStepsWeekly: false,
  isShowGoalReachedPopupStepsWeeklyNew: false,
  gainCoinsDeltaStepsDaily: initially<number | null>(null),
  gainCoinsDeltaStepsWeekly: initially<number | null>(null),
  /** The sync found today's steps below the goal. */
  bannerCurrentStepsFromSync: false,
  isBannerCurrentStepsVisible: false,
  bannerColorMode: 0,
};

const popupFields = {
  /** The greeting of a member who was away. It waits for them to be on the home. */
  welcomeBack: optional<MerovaHomeData['welcomeBack']>(),
  isRatingPopupVisible: false,
  ratingScreenToShow: initially<CardStep>(cardSteps.STEP_ONE),
  ratingPopupShownCount: 0,
  whatsNewModalParams: optional<WhatsNewModalParams>(),
  isModalWhatsNewVisible: false,
  /** The announcement has not been shown yet. */
  isWhatsNewAwaited: false,
  isShowTurningEighteenPopup: false,
  showModalSyncExternalWatchApp: false,
  isCheckedDoNotShowWatchSyncPopup: false,
  isNotEntitledPopupVisible: false,
  supportPhoneNumber: optional<string>(),
  isShowWeeklyStepsPopover: false,
  isShowWeeklyActivityPopover: false,
  isSharePhotoModalVisible: false,
  isShareDefaultImage: false,
  /** `data` is Base64. */
  shareImage: optional<{ mime: string; data: string }>(),
};

const tourFields = {
  shouldShowAppTour: false,
  isTourOn: false,
  tourStep: initially<1 | 2 | 3>(1),
  isHideCirclesMenu: false,
  isHideWeeklyStatus: false,
};

/** Every field of `HomeMerovaStore`, with its first value. */
export const homeMerovaFields = {
  ...dayFields,
  ...cardFields,
  ...sleepFields,
  ...waterFields,
  ...weightFields,
  ...intenseActivityFields,
  ...nutritionFields,
  ...stepsFields,
  ...challengeFields,
  ...popupFields,
  ...tourFields,
};

export type HomeMerovaFields = typeof homeMerovaFields;
