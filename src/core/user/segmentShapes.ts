import type { Shapes } from '@/core/storage/shapes';
import type { Segment } from './segment';
import type { MailFields, MailToInfo, OrganizationContact, SegmentFeatures } from './segmentFeatures';
import type { SegmentTheme, ThemePicture } from './segmentTheme';

const PICTURE: Shapes<ThemePicture> = { url: 'text', ratio: 'number', widthPercentage: 'number' };
const SIZE = { width: 'number', height: 'number' } as const;
const BY_LANGUAGE = { he: 'text', en: 'text', ar: 'text' } as const;
const MAIL: Shapes<MailFields> = { mailTo: 'text', cc: 'text', bcc: 'text', subject: 'text', body: 'text' };

export const MAIL_TO_SHAPES: Shapes<MailToInfo> = {
  ...MAIL,
  defaultMail: MAIL,
  mailToLocationOrgLoginError: MAIL,
  mailToLocationTalkToUs: MAIL,
  mailToLocationRateUs: MAIL,
  mailToLocationMandatoryJs: MAIL,
};

export const CONTACT_SHAPES: Shapes<OrganizationContact> = {
  titleText: 'text',
  bodyText: 'text',
  email: 'text',
  phone: 'text',
  whatsapp: 'text',
};

export const THEME_SHAPES: Shapes<SegmentTheme> = {
  color: 'text',
  colorDarker: 'text',
  mainColor: 'text',
  secondaryColor: 'text',
  gradientColorFrom: 'text',
  gradientColorTo: 'text',
  organizationLogin: {
    gradientFrom: 'text',
    gradientTo: 'text',
    titleColor: 'text',
    buttonColor: 'text',
    bottomText: 'text',
    employeeIdPlaceholder: 'text',
    organizationLogo: { uri: 'text', ratio: 'number', widthPercentage: 'number' },
  },
  homeBackgroundImage: 'text',
  homeScreenVerticalHeight: 'number',
  homeTopLogos: [{ uri: 'text', ...SIZE }],
  homeLogoBottom: 'text',
  homeLogoBottomWidth: 'number',
  homeLogoBottomHeight: 'number',
  depositMessage: 'text',
  depositButtonImage: PICTURE,
  homeScreenTrophy: PICTURE,
  corvenaOrgTopBarParams: {
    targetHeight: 'number',
    logo: { uri: 'text', dimensions: SIZE, widthPercentage: 'number' },
  },
  race: { title: 'text', description: 'text', endRaceTitle: 'text', endRaceDescription: 'text' },
  circleLogo: 'text',
  circleLogoSelected: 'text',
  stepsChallange1: 'text',
  stepsChallange2: 'text',
  competitionsAndStatisticsSmallLogo: 'text',
  competitionsAndStatisticsSmallLogoWidth: 'number',
  competitionsAndStatisticsSmallLogoHeight: 'number',
  storeChosenCategoryColor: 'text',
  circleGroupsSegmentSelected: 'text',
  circleGroupsSegmentNotSelected: 'text',
  groupsSegmentCircleWidth: 'number',
};

export const FEATURE_SHAPES: Shapes<SegmentFeatures> = {
  appType: 'number',
  loginIdentifier: 'text',
  identity: BY_LANGUAGE,
  accessibilityStatementLink: BY_LANGUAGE,
  mailToInfo: MAIL_TO_SHAPES,
  contactOrganizationModal: CONTACT_SHAPES,
  settingsScreenFeatures: { termsAndConditionsLink: 'text' },
  trainings: {
    homeButtonImage: 'text',
    recordedTrainingByUserParams: {
      trainingCoinsByType: 'record',
      maxVideoLength: 'number',
      maxAmountOfTrainings: 'number',
      timeToShow: 'text',
    },
  },
  bmiPopup: { showEachXDays: 'number' },
  modalReferralCompetition: { showEachXDays: 'number' },
  isWalkingDayCompetitionScreen: { winners: ['text'] },
  QRCode: { coinsPerScan: 'number', maxScanPerDay: 'number' },
  smartDevices: 'record',
  segmentCarouselName: 'text',
  raceTermsAndConditions: 'text',
  countDownFlags: { campaignStartDate: 'text', text: 'text', icon: 'text' },
  customizedHomeIcon: {
    iconSource: 'text',
    iconWidthPercentage: 'number',
    iconRatio: 'number',
    accessibilityLabel: 'text',
    navigateTo: 'text',
    routeParams: 'record',
  },
  externalLinkHomeIcon: { link: 'text', iconSource: 'text', text: 'text' },
};

export const SEGMENT_SHAPES: Shapes<Segment> = {
  segmentId: 'number',
  name: 'text',
  organizationCode: 'text',
  type: 'number',
  segmentFeatures: FEATURE_SHAPES,
  theme: THEME_SHAPES,
};
