import type { Language } from '@/core/i18n/languages';

type Switch =
  | 'groupCompetitonChat'
  | 'isApplyThemeColorForLeaders'
  | 'isEditEmailEnabled'
  | 'isFitCredit'
  | 'isGlobalSegment'
  | 'isHideActiveCoupons'
  | 'isHideAllCarousels'
  | 'isHideBirthDateOnRegistration'
  | 'isHideBMIPeriodButtons'
  | 'isHideEmailVerification'
  | 'isHideLocation'
  | 'isHidePhoneOnRegistration'
  | 'isHideSearchBarOnHomeScreen'
  | 'isHideSegmentLeaders'
  | 'isScreenReferralCompetition'
  | 'isSelectOrganizationGroup'
  | 'isShowArticlesHomeButton'
  | 'isShowHomeOrganizationRace'
  | 'isShowModalFillPersonalInfo'
  | 'isShowQRScannerIconOnHomeScreen'
  | 'isShowReferralHomeButton'
  | 'isShowSumCompetitionsCircleDefault'
  | 'isShowTrophyInMonthlyLeadersHome'
  | 'isShowUserPreferences'
  | 'isSmallFullSegemntCompetition'
  | 'isSupportDoesntIdentifyGender'
  | 'isWeeklyGoalsPositiveEncouragment'
  | 'shouldConfirmPassInfoOrg'
  | 'shouldPassCompanyNameOnRegistration'
  | 'shouldPassPhoneNumberOnRegistration'
  | 'trainingVideos';

export interface MailFields {
  mailTo?: string;
  cc?: string;
  bcc?: string;
  subject?: string;
  body?: string;
}

/** Where support mail goes, in general and from particular screens. */
export interface MailToInfo extends MailFields {
  defaultMail?: MailFields;
  mailToLocationOrgLoginError?: MailFields;
  mailToLocationTalkToUs?: MailFields;
  mailToLocationRateUs?: MailFields;
  mailToLocationMandatoryJs?: MailFields;
}

export interface OrganizationContact {
  titleText?: string;
  bodyText?: string;
  email?: string;
  phone?: string;
  whatsapp?: string;
}

export interface RecordedTrainingByUserParams {
  /** Coins for a minute of approved video, by training type. */
  trainingCoinsByType?: Record<number, number>;
  /** In seconds. */
  maxVideoLength: number;
  maxAmountOfTrainings: number;
  timeToShow?: string;
}

/** A segment's switches and settings. A feature adds the keys that only it reads by augmenting this interface. */
export interface SegmentFeatures extends Partial<Record<Switch, boolean>> {
  appType?: number;
  /**
   * What the organisation knows its people by. Corvena's sign-up reads it, and without it sends no identifier with the account.
   * The other ways into an organisation read the flags of `OrganizationLookup`: send both.
   */
  loginIdentifier?: 'employeeNumber' | 'idNum' | 'phone';
  /** What the organisation calls itself in texts. */
  identity?: Partial<Record<Language, string>>;
  accessibilityStatementLink?: Partial<Record<Language, string>>;
  mailToInfo?: MailToInfo;
  contactOrganizationModal?: OrganizationContact;
  settingsScreenFeatures?: { isHideQA?: boolean; isHideOrgLogin?: boolean; termsAndConditionsLink?: string };
  trainings?: { homeButtonImage?: string; recordedTrainingByUserParams?: RecordedTrainingByUserParams };
  bmiPopup?: { showEachXDays: number };
  modalReferralCompetition?: { showEachXDays: number };
  isWalkingDayCompetitionScreen?: { isShow: boolean; winners?: string[] };
  QRCode?: { coinsPerScan: number; maxScanPerDay: number };
  /** The watches on offer, in the order of their buttons. */
  smartDevices?: Record<string, boolean>;
  segmentCarouselName?: string;
  raceTermsAndConditions?: string;
}
