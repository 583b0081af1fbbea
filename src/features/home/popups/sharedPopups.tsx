/*
 * Maps the name of each popup's visibility flag to the component that draws it. The update popups
 * are spread in first, so an entry below with the same key would replace one of them.
 */
import { getIsCorvenaOrg } from '@/core/appTypes';
import { OnOpenModal } from '../campaigns/OnOpenModal';
import { ModalDeposit } from '../deposit/ModalDeposit';
import { ModalNotEnoughSteps } from '../deposit/ModalNotEnoughSteps';
import { ModalLocation } from '../location/ModalLocation';
import { ModalLocationNew } from '../location/ModalLocationNew';
import { updatePopups } from '../updates/updatePopups';
import type { PopupTable } from './HomePopups';

/** The popups that the generic, Tuslan and Corvena homes all draw. */
export const sharedPopups: PopupTable = {
  ...updatePopups,
  // One popup per line.
  isOnOpenModalVisible: OnOpenModal,
  modalDepositIsOpen: ModalDeposit,
  modalNotEnoughStepsIsVisible: ModalNotEnoughSteps,
  // Wrapped because this modal is drawn without the popup's props.
  isLocationModalNewVisible: () => <ModalLocationNew />,
  // The app type is asked for at each draw, not once when the module loads.
  isModalLocationVisible: () => <ModalLocation isCorvenaOrg={getIsCorvenaOrg()} />,
};
