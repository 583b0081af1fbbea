import { languages } from '@/core/i18n/languages';
import { type OptionalShapes, withoutDamagedFields } from '@/core/storage/shapes';
import { type deviceFields, type serverFields, type UserInfo, userInfoFields } from './userInfo';

const OPTIONAL_SHAPES: OptionalShapes<typeof serverFields & typeof deviceFields> = {
  token: 'text',
  chatToken: 'text',
  userId: 'number',
  externalUserId: 'text',
  idNum: 'text',
  email: 'text',
  userPhone: 'text',
  gender: 'number',
  genderText: 'text',
  birthDate: 'text',
  userImageUrl: 'text',
  createdAt: 'number',
  userTestGroup: 'text',
  localeInfo: 'record',
  language: 'text',
  segment: 'record',
  segmentName: 'text',
  theme: 'record',
  mainColor: 'text',
  secondaryColor: 'text',
  tabsColor: 'text',
  pendrixSegmentFeatures: 'record',
  pendrixSegmentTheme: 'record',
  subSegmentId: 'number',
  subSegmentName: 'text',
  segmentLocaleSelfService: 'record',
  dateFormat: 'text',
  stepsPerCoin: 'number',
  contactOrganizationModal: 'record',
  mailToInfo: 'record',
  drawerFeatures: 'record',
  sideBarNavigationFlags: 'record',
  featureFlags: 'record',
  featuresControl: 'record',
  showDepositMessageForXDeposits: 'number',
  isSmartWatch: 'record',
  lastSyncWithAppleWatch: 'number',
  lastSyncWithMiFit: 'number',
  lastSyncWithMiFitSteps: 'number',
  lastSyncWithMiFitHeartRate: 'number',
  lastSyncWithAmazfit: 'number',
  lastSyncWithAmazfitHeartRate: 'number',
  lastSyncWithGarmin: 'number',
  lastSyncWithFitBit: 'number',
  lastSyncWithPolar: 'number',
  lastSyncWithPolarHeartRate: 'number',
  lastSyncPolarStepsDate: 'number',
  lastSyncWithGoogleFitHeartRate: 'number',
  lastSyncWithHealthKitHeartRate: 'number',
  lastSyncWithSmartScale: 'number',
  lastSyncWithMiScale: 'number',
  lastManualWeightInputDate: 'number',
  firstInstallTime: 'text',
  locationCoord: 'record',
  locationErrorCode: 'text',
  lastServiceStoppedDate: 'text',
  modalBmiShowAt: 'text',
  modalReferralCompetitionShownAt: 'text',
};

const isSpoken = (language: unknown) => Object.values(languages).some((spoken) => spoken === language);

/** What can be used of a stored user. A damaged field would otherwise crash every start, restart or not. */
export function soundPartOf<Stored extends UserInfo>(record: Stored): Stored {
  const sound = withoutDamagedFields(record, userInfoFields, OPTIONAL_SHAPES);
  return {
    ...sound,
    language: isSpoken(sound.language) ? sound.language : undefined,
    localeInfo: isSpoken(sound.localeInfo?.language) ? sound.localeInfo : undefined,
  };
}
