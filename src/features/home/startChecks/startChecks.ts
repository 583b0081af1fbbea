import { logException } from '@/core/logging/log';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { RootStore } from '@/shell/RootStore';
import type { HomeScreenData } from '../contract';
import { checkCityProximity } from '../location/cityProximity';
import type { StoreHome } from '../store/StoreHome';
import {
  checkShouldShowChangeDevice,
  checkShouldShowConfirmPassInfo,
  checkShouldShowFreeInitialCoinsPopup,
  checkShouldShowModalOperationVorrick,
  checkShouldShowNewUserDiscountModal,
  checkShouldShowNotificationsApprovalModal,
  checkShouldShowOnOpenModalPopup,
  checkShouldShowPendrixEventPopup,
  checkShouldShowPermissionReminder,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowUsersAmountGiftPopup,
} from './checks';
import { openActiveCouponModal } from './openActiveCouponModal';

/** `position` is where the user was when the load began. */
type StartCheck = (storeHome: StoreHome, answer: HomeScreenData, position?: LocationCoord) => unknown;

/** In order of precedence: most open their popup only while no other is showing. */
const START_CHECKS: StartCheck[] = [
  (storeHome, { home }) => storeHome.checkShouldShowEncourageStepsPopup(home.encourageStepsPopupsParams),
  (storeHome) => openActiveCouponModal(storeHome, storeHome.couponIdToOpen),
  checkShouldShowModalOperationVorrick,
  checkShouldShowOnOpenModalPopup,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowConfirmPassInfo,
  checkShouldShowUsersAmountGiftPopup,
  (storeHome, _answer, position) => checkCityProximity(storeHome, position, true),
  checkShouldShowNotificationsApprovalModal,
  checkShouldShowFreeInitialCoinsPopup,
  checkShouldShowPendrixEventPopup,
  checkShouldShowNewUserDiscountModal,
  checkShouldShowChangeDevice,
  checkShouldShowPermissionReminder,
];

/** Starts the checks in order, waiting for none. One that fails is logged and stops no other. */
export function runStartChecks(
  answer: HomeScreenData,
  { screens: { storeHome } }: RootStore,
  position?: LocationCoord,
): void {
  const start = async (check: StartCheck) => check(storeHome, answer, position);
  for (const check of START_CHECKS) start(check).catch((error: unknown) => logException(error, 'startChecks'));
}
