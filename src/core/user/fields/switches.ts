import { optional } from './optional';

export type FeatureFlag =
  | 'isAllowedToUpdateMeal'
  | 'isAmazfitWatch'
  | 'isCanUseShortConvertToCoinsAnimation'
  | 'isShowCoinsForWeeklyGoalReached'
  | 'isShowFitbit'
  | 'isShowGoalReachedPopupStepsWeeklyWithShareImg'
  | 'isShowHeartRateDebug'
  | 'isSmartWatchFeatureFlag'
  | 'isV16Tester'
  | 'isVersion4Merova'
  | 'isVersion5Merova'
  | 'isVersion7_5Merova'
  | 'isVersion8Merova'
  | 'isVersion9Merova'
  | 'isXiaomiPolarNewLogicFeatureFlag'
  | 'logVersion';

/** What the server switches on and off for this user. */
export const switchFields = {
  featureFlags: optional<Partial<Record<FeatureFlag, boolean>>>(),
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
