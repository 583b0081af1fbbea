/*
 * Holds the starting values of the user's server-set switches. Plain switches start false and the
 * counter at 0, while the two grouped records and the deposit limit start undefined, though their
 * keys exist. A reader must therefore allow for a missing `featureFlags` before it looks at a flag
 * inside.
 */
import { optional } from './optional';

/** What is being rolled out, and to whom. */
export interface FeatureFlags {
  /**
   * Each flag may be left out; undefined then counts as off in a condition, but is not equal to
   * false.
   */
  isAllowedToUpdateMeal?: boolean;
  isAmazfitWatch?: boolean;
  isCanUseShortConvertToCoinsAnimation?: boolean;
  isShowCoinsForWeeklyGoalReached?: boolean;
  isShowFitbit?: boolean;
  isShowGoalReachedPopupStepsWeeklyWithShareImg?: boolean;
  isShowHeartRateDebug?: boolean;
  /**
   * `watchFields` has a field of the same name, which is a separate value.
   */
  isSmartWatchFeatureFlag?: boolean;
  isV16Tester?: boolean;
  isVersion4Merova?: boolean;
  isVersion5Merova?: boolean;
  isVersion7_5Merova?: boolean;
  isVersion8Merova?: boolean;
  isVersion9Merova?: boolean;
  isXiaomiPolarNewLogicFeatureFlag?: boolean;
  logVersion?: boolean;
}

/** What the server switches on and off for this user. */
export const switchFields = {
  featureFlags: optional<FeatureFlags>(),
  featuresControl: optional<{ is_ignore_timezone?: boolean; is_pendrix_analytics_on?: boolean }>(),
  isAllowedApproveTrainings: false,
  isAllowedTrainingVideos: false,
  isAllowedBelwinTrainingVideos: false,
  isAllowedLectures: false,
  isAllowedToShowImageInCompetition: false,
  isKelvaneHomePage: false,
  isNotShowAllEvents: false,
  isShowToMonthlyLeadersHome: false,
  isShowToMonthlyLeadersHomeToGroups: false,
  isBmiPopup: false,
  isModalReferralCompetition: false,
  isRemindApproveNotifications: false,
  isShowRatePopup: false,
  isHideCampaignPopups: false,
  /** The deposit message shows until this many deposits since installation. */
  showDepositMessageForXDeposits: optional<number>(),
  isDisconnectGarmin: false,
  isHasUnSeenActivities: false,
  unSeenActivitiesCount: 0,
};
