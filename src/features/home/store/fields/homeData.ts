import { optional } from '@/core/user/fields/optional';
import type { OnOpenModalParams } from '../../campaigns/contract';
import type { FreeInitialCoinsParams, PendrixEventPopupsParams, RegistrationGiftParams } from '../../contract';
import { carouselFields } from './carousels';

/** What each load replaces whole, and what a restart brings back until the next one. */
export const homeDataFields = {
  ...carouselFields,

  /**
   * The daily goal, and the bonus for a day that meets it. No call asks for that: the server pays it when the steps arrive.
   * Corvena shows a goal of 0 without it.
   */
  stepsPerDay: optional<number>(),
  coinsPerDay: optional<number>(),
  /** The goal was worked out from the user's own history. */
  isUserWithCalculatedStepsGoal: false,
  numDaysInCurrentMonth: optional<number>(),
  numDaysMetStepsGoalInCurrentMonth: optional<number>(),
  /** These two run from 0 to 100. */
  monthlyPerformancePercentage: optional<number>(),
  monthlyBonusPercentage: optional<number>(),
  /** @provisional */
  weeklyBonusCoins: optional<number>(),
  /** @provisional */
  totalMoneySaved: optional<number>(),

  activeAuctionIds: optional<number[]>(),
  /** @provisional No fit-credit period is running for the user. */
  isNoPeriodForFitCredit: false,
  isAllowedTrainings: false,
  isShowCampaignButton: false,
  isRacePromoVideo: false,
  isShowHomeRunningGroups: false,

  onOpenModal: optional<OnOpenModalParams>(),
  pendrixEventPopupsParams: optional<PendrixEventPopupsParams>(),
  shouldSeeModalVorrick: false,
  registrationGiftPopupsParams: optional<RegistrationGiftParams>(),
  freeInitialCoinsPopupParams: optional<FreeInitialCoinsParams>(),

  cityId: optional<number>(),
  /** These three times are ISO text. */
  cityPopupShownAt: optional<string>(),
  modalLocationShownAt: optional<string>(),
  /** When the newer location popup was shown, and the `isFromScreen` that `setlocationpopupshownat` brought. */
  newModalLocationShownAt: optional<{ shownAt?: string; isFromScreen?: boolean }>(),
};
