import { optional } from '@/core/user/fields/optional';
import type { RaceBannerData } from '@/features/races/contract';
import type { EncourageStepsParams, FillPersonalInfoParams, NewUserDiscountParams } from '../../contract';

export type ModalLocationMode =
  | 'MODAL_LOCATION_MODE_YES_NO'
  | 'MODAL_LOCATION_MODE_SETTINGS'
  | 'MODAL_LOCATION_MODE_HIDDEN';

/** What holds for this run of the app only. */
export const runFields = {
  mainCarouselPage: 0,
  /** Whether the user has bought something since the home's last load. Only a load tells the money saved by it. */
  hasBoughtSinceLoad: false,

  /** How often the server has told of the home. */
  answerCount: 0,

  isDepositInProgress: false,
  isSyncingStepsBuckets: false,
  remainingStepsForDeposit: optional<number>(),
  isRemovedIllegalStepsByAlgorithm: false,
  modalDepositCoins: optional<number>(),
  modalDepositSteps: optional<number>(),
  modalDepositSuccessMsg: optional<string>(),

  encourageStepsPopupIsVisible: false,
  encourageStepsPopupParams: optional<EncourageStepsParams>(),
  isBannerActualStepsVisible: false,

  /** The coupon that the home tab was opened with, until its modal has been shown. */
  couponIdToOpen: optional<number>(),
  selectedActiveCouponId: optional<number>(),
  selectedPurchasedCouponId: optional<number>(),

  /** False once the modal has been closed. */
  showModalFillPersonalInfo: optional<FillPersonalInfoParams | false>(),
  usersAmountGiftModalCollectionId: optional<number>(),
  newUserDiscountModalParams: optional<NewUserDiscountParams>(),

  modalCitySegmentId: optional<number>(),
  modalCitySegmentName: optional<string>(),
  modalCitySegmentCityId: optional<number>(),
  modalCitySegmentImageParams: optional<{ image?: string; imageHeight?: number; imageWidth?: number }>(),

  race: optional<RaceBannerData>(),
  userRunningGroup: optional<{ groupId: number }>(),
};
