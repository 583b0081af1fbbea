import type { Acknowledgement, ServerPayload, ServerResult } from '@/core/server/functions';
import type { UserInfo } from '@/core/user/userInfo';
import type { OnOpenModalParams } from '@/features/home/campaigns/contract';
import type { SleepSyncDates } from '@/features/steps/sync/contract';
import type {
  ChallengeData,
  ChallengeTip,
  HomeChallenge,
  JoinChallengeParams,
  MerovaCoupon,
} from './challenge/records';
import type {
  BmiRecord,
  DailyNutritionData,
  DaySummary,
  IntenseActivityType,
  MealType,
  NutritionRecord,
  ReminderType,
  SatisfactionFeedback,
  SleepRecord,
  WaterRecord,
  WeeklyRecord,
} from './records';

export const userSleepCardErrorCodes = {
  ERROR_TYPE_USER_HOURS_OF_SLEEP_EXCEED: 1,
  ERROR_TYPE_USER_HOURS_OF_SLEEP_NOT_ENOUGH: 2,
  ERROR_TYPE_OTHER: 3,
} as const;

export const userIntenseActivityCardErrorCodes = {
  ERROR_TYPE_INTENSE_ACTIVITY_DURATION_EXCEEDED: 1,
  ERROR_TYPE_INTENSE_ACTIVITY_DURATION_NOT_ENOUGH: 2,
  ERROR_TYPE_INTENSE_ACTIVITY_DURATION_DAILY_MAX_TOTAL_EXCEEDED: 3,
  ERROR_TYPE_OTHER: 4,
} as const;

export const userBmiCardErrorCodes = {
  ERROR_TYPE_USER_WEIGHT_INVALID: 1,
  ERROR_TYPE_USER_WEIGHT_EMPTY: 2,
  ERROR_TYPE_OTHER: 3,
} as const;

/** What an accepted measurement may bring besides its own record. */
export interface MeasurementRewards {
  calculatedScorePercentage?: number;
  coinsTotal?: number;
  gainCoinsDelta?: number;
  isShowChallengeSuccessPopup?: boolean;
  challengeData?: ChallengeData;
}

type UpdateAnswer<Extra> = ServerResult<MeasurementRewards & Extra>;

export interface WhatsNewModalParams {
  route?: string;
  routeParams?: object;
  externalUrl?: string;
  title: string;
  description: string;
  okText?: string;
  image?: { uri: string; ratio: number; widthPercentage: number };
}

export interface NutritionScreenParams {
  isShowFirstTime?: boolean;
  isShowNutritionScreen?: boolean;
}

/** The home's popups and tour that the server asks for. */
export interface HomePrompts {
  isNotEntitled?: boolean;
  supportPhoneNumber?: string;
  shouldShowAppTour?: boolean;
  isShowTurningEighteenPopup?: boolean;
  showModalSyncExternalWatchApp?: boolean;
  ratingPopupShownCount?: number;
  /** For as long as it is news. Each phone shows the same words once. */
  whatsNewModalParams?: WhatsNewModalParams;
  nutritionScreenParams?: NutritionScreenParams;
  challengeTip?: ChallengeTip;
  mandatoryJsVersion?: number;
  onOpenModal?: OnOpenModalParams;
  /** Present for a user who is back after a long absence. */
  welcomeBack?: { balanceToRestore: number };
}

/** The Merova home, showing today. */
export interface MerovaHomeData extends DaySummary, HomeChallenge, HomePrompts {
  userInfo: UserInfo;
  merovaCarousel?: MerovaCoupon[];
  challengeCouponTypes?: MerovaCoupon[];
  /** A challenge has ended, and the user has not seen how. */
  challengeSuccess?: boolean;
  challengeFailure?: boolean;
  challengeData?: ChallengeData;
  reminders?: Partial<Record<ReminderType, boolean>>;
  sleepSyncDates?: SleepSyncDates;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional The name and the answer's layout. */
    'screens/homeMerova/getData': { params: void; answer: ServerResult<MerovaHomeData> };
    /** @provisional The answer's layout. */
    'screens/homeMerova/getIsUnderage': { params: void; answer: { isUnderage: boolean } };
    /** `date` is the day's local midnight in UTC, so its date part can be the day before. */
    'screens/homeMerova/getMeasurementsSummaryForDate': { params: { date: string }; answer: DaySummary };

    /**
     * Both times carry today's date: a bedtime later than the time of rising was the evening before. A refusal's code is one
     * of `userSleepCardErrorCodes`. @changing
     */
    'screens/homeMerova/updateHoursOfSleep': {
      params: { hoursOfSleep: number; sleepStartTime: string; sleepEndTime: string };
      answer: UpdateAnswer<{ sleep: SleepRecord; isShouldSeePopUpForReachingSleepGoal?: boolean }>;
    };
    /** `cupsOfWater` is the day's total. @changing */
    'screens/homeMerova/updateCupsOfWater': {
      params: { cupsOfWater: number };
      answer: ServerPayload<MeasurementRewards & { water: WaterRecord; isShowGoalReachedPopupWater?: boolean }>;
    };
    /**
     * The BMI also needs the height, which came with the sign-up or with `screens/bmi/updateBmiStats`. The app promises 50
     * coins for it once a week, and 100 for a weight from a smart scale, which comes with the steps. A refusal's code is one
     * of `userBmiCardErrorCodes`. @changing
     */
    'screens/homeMerova/updateUserBmi': {
      params: { userWeight: string };
      answer: UpdateAnswer<{ bmi: BmiRecord; lastManualWeightInputDate?: number }>;
    };
    /**
     * The server allows 90 minutes a day. `isShowSuccessPopup` tells that these completed the week's goal. A refusal's code is
     * one of `userIntenseActivityCardErrorCodes`. @changing
     */
    'screens/homeMerova/updateIntenseActivity': {
      params: { intenseActivityType: IntenseActivityType | null; intenseActivityDuration: string };
      answer: UpdateAnswer<{ intenseActivity: WeeklyRecord; isShowSuccessPopup?: boolean }>;
    };
    /** @changing */
    'screens/homeMerova/updateNutrition': {
      params: { mealType: MealType; dailyNutritionData?: DailyNutritionData; isYesterdayData: boolean };
      answer: ServerPayload<MeasurementRewards & { nutrition: NutritionRecord }>;
    };
    /** @changing */
    'screens/homeMerova/updateSatisfactionFeedback': {
      params: { satisfactionFeedback: SatisfactionFeedback; isYesterdayData: boolean; paginatorDate: string };
      answer: UpdateAnswer<{ isShowGoalReachedNutrition?: boolean }>;
    };

    /** A list of nights `{ start, end, source }`, packed like the steps' `dataPointsJsonString`. */
    'screens/homeMerova/syncSleep': { params: { encodedSleepData: string }; answer: Acknowledgement };

    /** @changing */
    'screens/homeMerova/joinDremwellChallenge': { params: JoinChallengeParams; answer: ServerResult };
    /** @changing */
    'screens/homeMerova/updateLastSeenEndPopupChallenge': { params: { challengeId?: number }; answer: Acknowledgement };

    /** @changing */
    'screens/homeMerova/updateShowChallengeTipBannerDate': { params: Record<string, never>; answer: Acknowledgement };
    /** @changing */
    'screens/homeMerova/updateNutritionScreenShowDate': { params: void; answer: Acknowledgement };
    /** @changing @provisional */
    'screens/homeMerova/updateGetReminderNotification': {
      params: { reminderType: ReminderType; isGetReminder: boolean };
      answer: Acknowledgement;
    };
    /** @changing @provisional */
    'screens/homeMerova/saveExternalWatchPopupParams': {
      params: { isDoNotShowAgain: boolean };
      answer: Acknowledgement;
    };
    /** @changing @provisional */
    'screens/homeMerova/updateRatingModalCounter': { params: void; answer: Acknowledgement };
    /** @changing @provisional */
    'screens/homeMerova/setAppTourShowDate': { params: void; answer: Acknowledgement };
  }
}
