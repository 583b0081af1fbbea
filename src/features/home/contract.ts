import type { PerformanceMetric } from '@/core/metrics/contract';
import type { Acknowledgement } from '@/core/server/functions';
import type { ProgramFinishedScreenData } from '@/core/startup/contract';
import type { RecordOf } from '@/core/state/fields';
import type { Segment } from '@/core/user/segment';
import type { UserInfo } from '@/core/user/userInfo';
import type { ActivatedCoupon } from '@/features/coupons/myCoupons/contract';
import type { HomeRecord } from './store/fields/all';

export const encourageStepsTypes = {
  ABOVE_DAILY_GOAL: 'ABOVE_WEEKLY_GOAL',
  ABOVE_DAILY_GOAL_PERCENTAGE: 'ABOVE_WEEKLY_GOAL_PERCENTAGE',
  ABOVE_DAILY_STEPS_AMOUNT: 'ABOVE_DAILY_STEPS_AMOUNT',
} as const;

export interface EncourageStepsParams {
  /** One of `encourageStepsTypes`; a newer server may know more. */
  type: string;
  isShowPopup?: boolean;
  dailyStepsAmount?: number;
  /** Despite its name, the daily goal. */
  userWeeklyGoal?: number;
}

export interface RegistrationGiftParams {
  shouldShowRegistrationGiftPopup?: boolean;
  shouldShowPopupRegistrationOutOfStock?: boolean;
  isSeenRegistrationGiftPopup?: boolean;
  registrationGiftBusinessId?: number;
  /** The gift's coins, spelled out. */
  coinsQuantityWord?: string;
}

export interface UsersAmountGiftParams {
  isShowUsersAmountGiftPopup?: boolean;
  collectionId?: number;
}

export interface FreeInitialCoinsParams {
  shouldShowFreeInitialCoinsPopup?: boolean;
  freeInitialCoins?: number;
}

export interface NewUserDiscountParams {
  shouldShowModal?: boolean;
  /** @provisional */
  discountPercentage?: string;
  /** @provisional */
  discountCode?: string;
}

export interface FillPersonalInfoParams {
  isShowModalFillPersonalInfo?: boolean;
  isShowFirstTime?: boolean;
}

export interface PendrixEventPopupsParams {
  isShowDunmaro?: boolean;
  isShowWalkingDayPopup?: boolean;
  isShowWalkingDayPopupExtraDays?: boolean;
}

/** A bought coupon that can be used now. */
export interface HomeActiveCoupon extends ActivatedCoupon {
  isFitCredit?: boolean;
  /** Corvena's home sends the business's picture and the end under these names. */
  bussinessImage?: string | null;
  endAt?: string;
  /** @provisional Its time starts only when the user activates it. */
  isAwaitingActivation?: boolean;
}

/** What one load asks for. Unlike the rest of the home record, the store does not keep it. */
interface HomeInstructions {
  programFinishedDate: string;
  programFinishedScreenData: ProgramFinishedScreenData;
  /** @provisional */
  mandatoryJsVersion: number;
  /** @provisional The user's steps were so far counted on another phone. */
  isChangedDevice: boolean;
  /** @provisional The user is to be reminded to agree to messages. */
  isShowNotificationPermissionReminder: boolean;
  encourageStepsPopupsParams: EncourageStepsParams;
  usersAmountGiftParams: UsersAmountGiftParams;
  newUserDiscountModalParams: NewUserDiscountParams;
  showModalFillPersonalInfo: FillPersonalInfoParams | false;
}

/** The home's figures, coupons and popups. */
interface HomeData extends HomeRecord, RecordOf<HomeInstructions> {}

export interface HomeScreenData {
  userInfo: UserInfo;
  home: HomeData;
  /** The server is under too much load to work. */
  isPreventActionDueLoad?: boolean;
  headLine?: string;
  textMessage?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/home/getData/v2': {
      params: {
        locationCoord: null;
        mainCarouselPage: number;
        performanceMetrics: PerformanceMetric[];
        isSeenRegistrationGiftPopup: boolean;
      };
      answer: HomeScreenData;
    };
    /** @changing */
    'screens/home/confirmSeenRegistrationGiftPopup': { params: void; answer: Acknowledgement };
    /** @changing */
    'screens/home/confirmSeenUsersAmountGiftPopup': { params: void; answer: Acknowledgement };
    /** @changing */
    setcity: { params: { cityId?: number }; answer: { segment?: Segment } };
    /** @changing */
    'screens/home/userChangeDevice': { params: void; answer: Acknowledgement };
    /** @provisional */
    'screens/home/setModalFillPersonalInfoShowDate': { params: { isShowFirstTime?: boolean }; answer: Acknowledgement };
    /** @changing */
    addOrgUserInformationrConfirmation: { params: void; answer: Acknowledgement };
    /** @changing */
    'screens/settings/setMailingListOptInAndDate': { params: { isMailingListOptIn: boolean }; answer: Acknowledgement };
    'screens/home/getIsAnsweredPendrixRunners': { params: void; answer: { isPressedPendrixRunners?: boolean } };
  }
}
