import { logException } from '@/core/logging/log';
import type { LocationCoord } from '@/core/user/fields/phone';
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
  HELD_BACK,
} from './checks';
import { openActiveCouponModal } from './openActiveCouponModal';
import { checkShouldShowBmiPopup } from './scheduledPopups';

/** `position` is where the user was when the load began. It may resolve to `HELD_BACK`. */
type StartCheck = (storeHome: StoreHome, answer: HomeScreenData, position?: LocationCoord) => unknown;

const checkEncourageSteps: StartCheck = (storeHome, { home }) =>
  storeHome.checkShouldShowEncourageStepsPopup(home.encourageStepsPopupsParams);

const checkCity: StartCheck = (storeHome, _answer, position) => checkCityProximity(storeHome, position, true);

/** In order of precedence. */
const START_CHECKS: StartCheck[] = [
  checkEncourageSteps,
  // The load began with this one, unless the popup that goes before it was due too.
  checkShouldShowBmiPopup,
  (storeHome) => openActiveCouponModal(storeHome, storeHome.couponIdToOpen),
  checkShouldShowModalOperationVorrick,
  checkShouldShowOnOpenModalPopup,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowConfirmPassInfo,
  checkShouldShowUsersAmountGiftPopup,
  checkCity,
  checkShouldShowNotificationsApprovalModal,
  checkShouldShowFreeInitialCoinsPopup,
  checkShouldShowPendrixEventPopup,
  checkShouldShowNewUserDiscountModal,
  checkShouldShowChangeDevice,
  checkShouldShowPermissionReminder,
];

/** These open even beside another popup. */
const OPEN_BESIDE_OTHERS = new Set<StartCheck>([
  checkEncourageSteps,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowConfirmPassInfo,
  checkCity,
  checkShouldShowPendrixEventPopup,
]);

/**
 * Starts the checks in order, waiting for none. One that fails is logged and stops no other. Those that an open popup
 * holds back go on once it has closed, by the latest answer: what the server has withdrawn by then does not open.
 */
export function runStartChecks(
  answer: HomeScreenData,
  storeHome: StoreHome,
  position?: LocationCoord,
  checks = START_CHECKS,
): void {
  const heldBack: StartCheck[] = [];
  const start = async (check: StartCheck) => {
    if ((await check(storeHome, answer, position)) === HELD_BACK) heldBack.push(check);
  };
  for (const check of checks) {
    if (storeHome.isHomeShowingModal && !OPEN_BESIDE_OTHERS.has(check)) heldBack.push(check);
    else start(check).catch((error: unknown) => logException(error, 'startChecks'));
  }
  storeHome.goOnGreeting = () => runStartChecks(storeHome.load.data ?? answer, storeHome, position, heldBack);
}
