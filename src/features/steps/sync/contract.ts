import type { BmiRecord } from '@/features/health/records';
import type { EncourageStepsParams } from '@/features/home/contract';
import type { NativeDataPoint, WeightPoint } from '@/platform/nativeService/types';
import type { WatchTimestamps } from './watchTimestamps';

/** Names the run that read a bucket. `from` and `to` are epoch milliseconds as decimal texts. */
export interface ClientInfo {
  from: string;
  to: string;
  lastDataPointStart?: number | null;
  syncId: string;
}

/** One bucket of steps or heart rate. Whatever else the phone says about it is passed on unread. */
export interface DataPoint extends NativeDataPoint {
  steps?: number;
  heartRate?: number;
  isHeartRate?: boolean;
  clientInfo?: ClientInfo;
}

/** When sleep was last written by the sync and by hand, in epoch milliseconds. */
export interface SleepSyncDates {
  lastUpdateSleepSync?: number;
  lastUpdateSleepManual?: number;
}

export interface WeekReachedGoal {
  coinsForGoalWeekly?: number;
}

export interface DayReachedGoal {
  dayDate?: string;
  /** Here or in the next field. */
  gainCoinsDelta?: number;
  lastDayReachedGoal?: { gainCoinsDelta?: number };
}

/** What newly counted steps achieved. */
export interface SyncAchievements {
  calculatedScorePercentage?: number;
  lastWeekReachedGoal?: WeekReachedGoal;
  /** Merova promises 30 coins for a day's goal. No call asks for them: the server pays them when the steps arrive. */
  lastDayReachedGoal?: DayReachedGoal;
  /** The week's goal is to come with the question whether the user likes the app. */
  isShowRatingPopup?: boolean;
  /** @provisional The days whose steps changed, as "YYYY-MM-DD". */
  daysUpdatedFromSync?: string[];
}

/** The figures of the home that a sync refreshes. */
export interface HomeSteps {
  /** The steps that the next deposit turns into coins. */
  availableStepsForDeposit?: number;
  userTodaySteps?: number;
  encourageStepsPopupsParams?: EncourageStepsParams;
}

/** What an upload of weights adds to the answer. */
export interface WeightUploadAnswer {
  isNotUpdatedDocument?: boolean;
  coinsTotal?: number;
  /** The scale's two times come with every answer to `weightDataPoints`, also to an empty list, or it counts as not connected. */
  lastMiScaleSync?: number;
  lastSyncWithSmartScale?: number;
  bmi?: BmiRecord;
  isShowChallengeSuccessPopup?: boolean;
  lastDateToPurchaseCoupon?: string;
  couponName?: string;
  isShowSuccessPopup?: boolean;
  gainCoinsDelta?: number;
}

export interface UploadSuccess extends HomeSteps, SyncAchievements, WatchTimestamps, WeightUploadAnswer {
  isSuccess: true;
  /** This and the next three are for Merova's home. */
  todaySteps: number;
  dailyGoal: number;
  weeklyGoal: number;
  /** Of the user's week, which begins on Sunday, or on Monday where their `localeInfo` says so. */
  weeklySteps: number;
}

export type UploadAnswer = UploadSuccess | { isSuccess: false } | null;

declare module '@/core/lifecycle/contract' {
  interface SyncStepsBucketParams extends WatchTimestamps {
    isSmartWatch?: Record<string, number>;
    isSmartWatchFeatureFlag?: boolean;
    /** ISO 8601. */
    userCreatedAt?: string;
    /** @provisional */
    sleepSyncDates?: SleepSyncDates;
  }
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * A bucket that comes again, with the same `start` and mostly more steps, takes the place of the first. An iPhone also
     * gives the steps that it counted for whoever used it before. So where `os` is `ios`, take off what the same `device-id`
     * and `app-type` have brought other users in that bucket, or a family that shares the phone is paid twice for each step.
     * @provisional The name and the request's layout.
     */
    'screens/home/syncStepsBuckets': {
      params: {
        /**
         * A list of buckets `{ start, end, source, steps }`, with `isHeartRate` and `heartRate` in place of `steps` for the
         * heart. Times are epoch milliseconds. It is the list's JSON, compressed with LZ-String to Base64.
         */
        dataPointsJsonString?: string;
        weightDataPoints?: WeightPoint[];
        isLogDataPoints?: boolean;
        debugParams?: object;
      };
      answer: UploadAnswer;
    };
    'screens/home/syncStepsBucketsForGarmin': {
      params: void;
      answer: HomeSteps & Pick<WatchTimestamps, 'lastSyncWithGarminTimestamp'>;
    };
    'screens/home/completeSmartWatchFitnessData': {
      /** Packed like `dataPointsJsonString`. */
      params: { datapointsFromLastSync: string };
      answer: SyncAchievements & { isSuccess: boolean };
    };
  }
}
