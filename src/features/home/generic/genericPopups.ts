import { ModalDeposit } from '../deposit/ModalDeposit';
import { ModalNotEnoughSteps } from '../deposit/ModalNotEnoughSteps';
import { ModalReferralCompetition, ModalWalkingDay } from '../popups/eventPopups';
import {
  FreeInitialCoinsModal,
  RegistrationGiftModal,
  RegistrationGiftOutOfStockModal,
  UsersAmountGiftModal,
} from '../popups/giftPopups';
import type { PopupTable } from '../popups/HomePopups';
import { ApproveNotificationModal, ModalConfirmPassInfo } from '../popups/permissionPopups';

export const genericPopups: PopupTable = {
  // One popup per line.
  modalDepositIsOpen: ModalDeposit,
  modalNotEnoughStepsIsVisible: ModalNotEnoughSteps,
  isModalReferralCompetitionIsVisible: ModalReferralCompetition,
  isRegistrationGiftModalVisible: RegistrationGiftModal,
  isRegistrationGiftOutOfStockModalVisible: RegistrationGiftOutOfStockModal,
  isModalConfirmPassInfoVisible: ModalConfirmPassInfo,
  isUsersAmountGiftModalVisible: UsersAmountGiftModal,
  isApproveNotificationModalVisible: ApproveNotificationModal,
  isFreeInitialCoinsModalVisible: FreeInitialCoinsModal,
  modalWalkingDayIsVisible: ModalWalkingDay,
};
