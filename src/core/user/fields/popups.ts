import { optional } from './optional';

/** Which popups and new items this phone has shown, and the counters that pace them. */
export const popupFields = {
  modalPopupDepositsCount: 0,
  modalPopupShownCount: 0,
  modalRatePopUpIsFilled: false,
  modalLikePopupIsFilled: false,
  modalTuslanLikePopupIsFilled: false,
  modalPenPalPopUpIsFilled: false,
  screenGympassInfoWasShownAtLeastOnce: false,
  /** ISO text. */
  modalBmiShowAt: optional<string>(),
  /** ISO text. */
  modalReferralCompetitionShownAt: optional<string>(),
  /** The words of the last news that the user has closed. */
  seenNews: optional<string>(),
  isDontShowModalApproveBidAnymore: false,
  /** The user chose not to confirm donations again. */
  isCheckedDonationPressed: false,
  isUserAnsweredPendrixRunners: false,
  isWeeklyBonusWasPressedAtLeastOnce: false,
  isGarminWasPressedAtLeastOnce: false,
  isPersonalDetailsAtLeastOnce: false,
  isPendrixRunnersWasPressedAtLeastOnce: false,
  isCommunityWasPressedAtLeastOnce: false,
  isSmartWatchItemPressedAtLeastOnce: false,
  isRedCircleHome: false,
  isRedCircleMyCoupons: false,
  isEnglishButtonChosen: false,
  isHebrewButtonChosen: false,
  isShowNoOrganizationCodeModal: false,
};
