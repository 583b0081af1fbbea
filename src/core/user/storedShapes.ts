import { languages } from '@/core/i18n/languages';
import { type OptionalShapes, withoutDamagedFields } from '@/core/storage/shapes';
import { CONTACT_SHAPES, FEATURE_SHAPES, MAIL_TO_SHAPES, SEGMENT_SHAPES, THEME_SHAPES } from './segmentShapes';
import { type deviceFields, type serverFields, type UserInfo, userInfoFields } from './userInfo';

export const USER_SHAPES: OptionalShapes<typeof serverFields & typeof deviceFields> = {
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
  localeInfo: { language: 'text', countryCode: 'text', timeZone: 'text', lengthUnit: 'text', volumeUnit: 'text' },
  language: 'text',
  segment: SEGMENT_SHAPES,
  segmentName: 'text',
  theme: THEME_SHAPES,
  mainColor: 'text',
  secondaryColor: 'text',
  tabsColor: 'text',
  pendrixSegmentFeatures: FEATURE_SHAPES,
  pendrixSegmentTheme: THEME_SHAPES,
  subSegmentId: 'number',
  subSegmentName: 'text',
  segmentLocaleSelfService: { weekStartDay: 'text', dateFormat: 'text' },
  dateFormat: 'text',
  stepsPerCoin: 'number',
  contactOrganizationModal: CONTACT_SHAPES,
  mailToInfo: MAIL_TO_SHAPES,
  drawerFeatures: {},
  sideBarNavigationFlags: {},
  featureFlags: {},
  featuresControl: {},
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
  locationCoord: { latitude: 'number', longitude: 'number' },
  locationErrorCode: 'text',
  locationAnsweredAt: 'text',
  notificationsAnsweredAt: 'text',
  lastServiceStoppedDate: 'text',
  raceGift: {
    raceId: 'number',
    preRegistrationLimit: 'number',
    orderedAt: 'number',
    coupon: {
      couponTypeId: 'number',
      title: 'text',
      description: 'text',
      imageUrl: 'text',
      activationType: 'number',
      activationTypeAttributes: {
        colors: ['text'],
        sizes: ['text'],
        shippingPointsFromList: ['text'],
        afterPurchaseButtonText: 'text',
      },
    },
  },
  openPurchases: { sentAt: 'record', known: ['text'] },
  modalBmiShowAt: 'text',
  seenNews: 'text',
  modalReferralCompetitionShownAt: 'text',
};

const isSpoken = (language: unknown) => Object.values(languages).some((spoken) => spoken === language);

/** What can be used of a stored user. A damaged field would otherwise crash every start, restart or not. */
export function soundPartOf<Stored extends UserInfo>(record: Stored): Stored {
  const sound = withoutDamagedFields(record, USER_SHAPES, userInfoFields);
  return {
    ...sound,
    language: isSpoken(sound.language) ? sound.language : undefined,
    localeInfo: isSpoken(sound.localeInfo?.language) ? sound.localeInfo : undefined,
  };
}
