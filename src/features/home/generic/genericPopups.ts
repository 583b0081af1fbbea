import { ModalReferralCompetition, ModalWalkingDay } from '../popups/eventPopups';
import {
  FreeInitialCoinsModal,
  RegistrationGiftModal,
  RegistrationGiftOutOfStockModal,
  UsersAmountGiftModal,
} from '../popups/giftPopups';
import type { PopupTable } from '../popups/HomePopups';
import { ApproveNotificationModal, ModalChangeDevice, ModalConfirmPassInfo } from '../popups/permissionPopups';
import { sharedPopups } from '../popups/sharedPopups';

export const genericPopups: PopupTable = {
  ...sharedPopups,
  // One popup per line.
  isModalReferralCompetitionIsVisible: ModalReferralCompetition,
  isRegistrationGiftModalVisible: RegistrationGiftModal,
  isRegistrationGiftOutOfStockModalVisible: RegistrationGiftOutOfStockModal,
  isModalConfirmPassInfoVisible: ModalConfirmPassInfo,
  isUsersAmountGiftModalVisible: UsersAmountGiftModal,
  isApproveNotificationModalVisible: ApproveNotificationModal,
  isFreeInitialCoinsModalVisible: FreeInitialCoinsModal,
  modalWalkingDayIsVisible: ModalWalkingDay,
  isModalChangeDeviceVisible: ModalChangeDevice,
};
