/** Whether each of the homes' popups is open. */
export const popupFlags = {
  // Deposits
  modalDepositIsOpen: false,
  modalNotEnoughStepsIsVisible: false,
  modalRateIsVisible: false,
  modalPendrixLikeIsVisible: false,
  modalTuslanLikeIsVisible: false,
  modalPenPalIsVisible: false,
  modalCheckGympassIsVisible: false,

  // Start popups
  isModalReferralCompetitionIsVisible: false,
  isBmiPopupVisible: false,
  isModalOperationVorrickVisible: false,
  isOnOpenModalVisible: false,
  isRegistrationGiftModalVisible: false,
  isRegistrationGiftOutOfStockModalVisible: false,
  isModalConfirmPassInfoVisible: false,
  isUsersAmountGiftModalVisible: false,
  modalCityIsVisible: false,
  isApproveNotificationModalVisible: false,
  isFreeInitialCoinsModalVisible: false,
  isModalDunmaroVisible: false,
  modalWalkingDayIsVisible: false,
  isNewUserDiscountModalVisible: false,
  isModalChangeDeviceVisible: false,

  // Coupons
  modalAfterPurchaseCouponIsVisible: false,
  modalAfterPurchaseFitCreditByHealthCoinsIsVisible: false,
  isModalCouponPurchaseSuccessfulVisible: false,
  isModalDeleteActiveCouponVisible: false,
  modalConfirmActivateIsVisible: false,
  isPostRaceCouponModalVisible: false,

  // The dashboard's explanations
  modalWeeklyBonusIsVisible: false,
  isModalTotalCoinsVisible: false,
  isModalTotalMoneySavedVisible: false,
  isModalDailyStepsGoalVisible: false,
  modalNoPeriodForFitCreditIsVisible: false,

  // Notices
  modalMandatoryJsIsVisible: false,
  modalForceNativeIsVisible: false,
  modalTermsAndConditionsIsVisible: false,
  isLocationModalNewVisible: false,
  isModalOrganizationContactInfoVisible: false,
  isNotificationPermissionReminderModalVisible: false,
};

export type StoredPopupFlag = keyof typeof popupFlags;

/** The members of the home store that say whether a popup is open: the flags above, and four that are computed. */
export type PopupFlag =
  | StoredPopupFlag
  | 'isCompetitionWinnerPopupVisible'
  | 'isModalFillPersonalInfoVisible'
  | 'isModalLocationVisible'
  | 'modalPreloadFitCreditIsVisible';
