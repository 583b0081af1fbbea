import { ModalDeposit } from '../deposit/ModalDeposit';
import { ModalNotEnoughSteps } from '../deposit/ModalNotEnoughSteps';
import type { PopupTable } from '../popups/HomePopups';
import { ModalMigrationTuslan } from './ModalMigrationTuslan';

export const tuslanPopups: PopupTable = {
  // One popup per line.
  modalDepositIsOpen: ModalDeposit,
  modalNotEnoughStepsIsVisible: ModalNotEnoughSteps,
  isRegistrationGiftModalVisible: ModalMigrationTuslan,
};
