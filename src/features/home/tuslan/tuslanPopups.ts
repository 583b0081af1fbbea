/*
 * Extends the shared popups. The override follows the spread, or a shared entry would win.
 */
import type { PopupTable } from '../popups/HomePopups';
import { sharedPopups } from '../popups/sharedPopups';
import { ModalMigrationTuslan } from './ModalMigrationTuslan';

export const tuslanPopups: PopupTable = {
  ...sharedPopups,
  // One popup per line.
  isRegistrationGiftModalVisible: ModalMigrationTuslan,
};
