import type { Edition } from '@/platform/settings/types';
import type { Organization } from './segments';

const SELF_RECORD = {
  trainingCoinsByType: { 1: 4, 2: 3, 3: 4, 4: 6 },
  maxVideoLength: 300,
  maxAmountOfTrainings: 3,
  timeToShow: '7',
};

/** What each edition's demo organisations have switched on. */
export const DEMO_SWITCHES: Record<Edition, Pick<Organization, 'segmentFeatures' | 'info'>> = {
  PENDRIX: {
    segmentFeatures: {
      isShowArticlesHomeButton: true,
      isShowReferralHomeButton: true,
      isShowQRScannerIconOnHomeScreen: true,
      isEditEmailEnabled: true,
      QRCode: { coinsPerScan: 2, maxScanPerDay: 5 },
      trainings: { recordedTrainingByUserParams: SELF_RECORD },
      isHideLocation: false,
    },
    info: {
      isDisconnectGarmin: true,
      isAllowedTrainingVideos: true,
      isAllowedApproveTrainings: true,
      isSegmentAvailable: true,
    },
  },
  KESTRANE: {
    segmentFeatures: {
      isShowHomeOrganizationRace: true,
      isShowArticlesHomeButton: true,
      isShowReferralHomeButton: true,
      isHideLocation: false,
    },
    info: {
      isSegmentAvailable: true,
    },
  },
  HALVREN: {
    segmentFeatures: {
      isScreenReferralCompetition: true,
      raceTermsAndConditions: 'https://halvren.example/races/terms',
      isWalkingDayCompetitionScreen: { isShow: true, winners: ['Maya Peretz', 'Yousef Haddad', 'Daniel Cohen'] },
      isEditEmailEnabled: true,
      isHideLocation: false,
    },
    info: {
      isDisconnectGarmin: true,
      isAllowedBelwinTrainingVideos: true,
      isAllowedLectures: true,
      isSegmentAvailable: true,
    },
  },
  MEROVA: {
    segmentFeatures: {
      isHideLocation: false,
    },
    info: {
      isDisconnectGarmin: true,
      isSmartWatchFeatureFlag: true,
      featureFlags: {
        isAmazfitWatch: true,
        isShowCoinsForWeeklyGoalReached: true,
        isShowGoalReachedPopupStepsWeeklyWithShareImg: true,
        isShowFitbit: true,
        isV16Tester: true,
        isVersion4Merova: true,
        isVersion5Merova: true,
        isVersion7_5Merova: true,
        isVersion8Merova: true,
        isVersion9Merova: true,
        isXiaomiPolarNewLogicFeatureFlag: true,
      },
      isSegmentAvailable: true,
    },
  },
  TUSLAN: {
    segmentFeatures: {
      isHideLocation: false,
    },
    info: {
      isDisconnectGarmin: true,
      isSegmentAvailable: true,
    },
  },
  CORVENA_ORG: {
    segmentFeatures: {
      loginIdentifier: 'employeeNumber',
      isSupportDoesntIdentifyGender: true,
      groupCompetitonChat: true,
      smartDevices: {
        isAppleWatch: true,
        isGarminWatch: true,
        isFitBitWatch: true,
        isPolarWatch: true,
        isXiaomiWatch: true,
        isAmazfitWatch: true,
      },
      isSmallFullSegemntCompetition: true,
      isHideLocation: false,
    },
    info: {
      isDisconnectGarmin: true,
      isAllowedToShowImageInCompetition: true,
      sideBarNavigationFlags: {
        isShowPersonalDetails: true,
        isShowShare: true,
        isShowGiftCode: true,
        isShowMyRewards: true,
        isShowSmartWatch: true,
      },
      isSegmentAvailable: true,
    },
  },
  SORVIK_LIFE: {
    segmentFeatures: {
      isFitCredit: true,
      isShowArticlesHomeButton: true,
      isHideLocation: false,
    },
    info: {
      isDisconnectGarmin: true,
      isShowToMonthlyLeadersHome: true,
      isSegmentAvailable: true,
    },
  },
};
