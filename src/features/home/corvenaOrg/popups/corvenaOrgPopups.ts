import type { PopupTable } from '../../popups/HomePopups';
import { sharedPopups } from '../../popups/sharedPopups';
import { ModalBonus } from './ModalBonus';
import { RegisterGiftPopup } from './RegisterGiftPopup';

export const corvenaOrgPopups: PopupTable = {
  // One popup per line.
  ...sharedPopups,
  modalWeeklyBonusIsVisible: ModalBonus,
  isRegistrationGiftModalVisible: RegisterGiftPopup,
};
