import { isToday } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { HomeScreenData } from '../contract';
import { checkCityProximity } from '../location/cityProximity';
import type { StoredPopupFlag } from '../store/fields/popups';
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

/** With the popup that waits for its turn. A check without one opens its popup even beside another. */
type StartStep = [check: StartCheck, popup?: StoredPopupFlag];

/** In order of precedence. */
const START_STEPS: StartStep[] = [
  [(storeHome, { home }) => storeHome.checkShouldShowEncourageStepsPopup(home.encourageStepsPopupsParams)],
  // The load began with this one, unless the popup that goes before it was due too.
  [checkShouldShowBmiPopup, 'isBmiPopupVisible'],
  [(storeHome) => openActiveCouponModal(storeHome, storeHome.couponIdToOpen), 'modalAfterPurchaseCouponIsVisible'],
  [checkShouldShowModalOperationVorrick, 'isModalOperationVorrickVisible'],
  [checkShouldShowOnOpenModalPopup, 'isOnOpenModalVisible'],
  [checkShouldShowRegistrationGiftPopup],
  [checkShouldShowConfirmPassInfo],
  [checkShouldShowUsersAmountGiftPopup, 'isUsersAmountGiftModalVisible'],
  [(storeHome, _answer, position) => checkCityProximity(storeHome, position, true)],
  [checkShouldShowNotificationsApprovalModal, 'isApproveNotificationModalVisible'],
  [checkShouldShowFreeInitialCoinsPopup, 'isFreeInitialCoinsModalVisible'],
  [checkShouldShowPendrixEventPopup],
  [checkShouldShowNewUserDiscountModal, 'isNewUserDiscountModalVisible'],
  [checkShouldShowChangeDevice, 'isModalChangeDeviceVisible'],
  [checkShouldShowPermissionReminder, 'isNotificationPermissionReminderModalVisible'],
];

/**
 * Starts the checks in order, waiting for none. One that fails is logged and stops no other. Those that an open popup
 * holds back go on once it has closed, by the latest answer: what the server has withdrawn by then does not open.
 */
export function runStartChecks(
  answer: HomeScreenData,
  storeHome: StoreHome,
  position?: LocationCoord,
  steps = START_STEPS,
): void {
  const heldBack: StartStep[] = [];
  const start = async (step: StartStep) => {
    const [check, popup] = step;
    if ((await check(storeHome, answer, position)) === HELD_BACK) heldBack.push(step);
    if (popup && storeHome[popup]) storeHome.greetedWith.set(popup, Date.now());
  };
  for (const step of steps) {
    const [, popup] = step;
    if (!popup || !storeHome.isHomeShowingModal)
      start(step).catch((error: unknown) => logException(error, 'startChecks'));
    // One that is still open since the last greeting has had its turn, and so has one that another return of the day brought.
    else if (!storeHome[popup] && !isToday(storeHome.greetedWith.get(popup) ?? 0)) heldBack.push(step);
  }
  storeHome.goOnGreeting = () => runStartChecks(storeHome.load.data ?? answer, storeHome, position, heldBack);
}
