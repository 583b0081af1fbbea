import { getIsCorvenaOrg } from '@/core/appTypes';
import { ModalLocation } from '@/features/onboarding/location/ModalLocation';
import { ModalLocationNew } from '@/features/onboarding/location/ModalLocationNew';
import { ModalDeposit } from '../deposit/ModalDeposit';
import { ModalNotEnoughSteps } from '../deposit/ModalNotEnoughSteps';
import type { PopupTable } from './HomePopups';

/** The popups that both the generic and the Tuslan home draw. */
export const sharedPopups: PopupTable = {
  // One popup per line.
  modalDepositIsOpen: ModalDeposit,
  modalNotEnoughStepsIsVisible: ModalNotEnoughSteps,
  isLocationModalNewVisible: () => <ModalLocationNew />,
  isModalLocationVisible: () => <ModalLocation isCorvenaOrg={getIsCorvenaOrg()} />,
};
