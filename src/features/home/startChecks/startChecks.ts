import { logException } from '@/core/logging/log';
import type { RootStore } from '@/shell/RootStore';
import type { HomeScreenData } from '../contract';
import type { StoreHome } from '../store/StoreHome';
import {
  checkShouldShowConfirmPassInfo,
  checkShouldShowFreeInitialCoinsPopup,
  checkShouldShowModalOperationVorrick,
  checkShouldShowNewUserDiscountModal,
  checkShouldShowNotificationsApprovalModal,
  checkShouldShowOnOpenModalPopup,
  checkShouldShowPendrixEventPopup,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowUsersAmountGiftPopup,
} from './checks';
import { openActiveCouponModal } from './openActiveCouponModal';

type StartCheck = (storeHome: StoreHome, answer: HomeScreenData) => unknown;

/** In order of precedence: most open their popup only while no other is showing. */
const START_CHECKS: StartCheck[] = [
  (storeHome, { home }) => storeHome.checkShouldShowEncourageStepsPopup(home.encourageStepsPopupsParams),
  (storeHome) => openActiveCouponModal(storeHome, storeHome.couponIdToOpen),
  checkShouldShowModalOperationVorrick,
  checkShouldShowOnOpenModalPopup,
  checkShouldShowRegistrationGiftPopup,
  checkShouldShowConfirmPassInfo,
  checkShouldShowUsersAmountGiftPopup,
  checkShouldShowNotificationsApprovalModal,
  checkShouldShowFreeInitialCoinsPopup,
  checkShouldShowPendrixEventPopup,
  checkShouldShowNewUserDiscountModal,
];

/** Starts the checks in order, waiting for none. One that fails is logged and stops no other. */
export function runStartChecks(answer: HomeScreenData, { screens: { storeHome } }: RootStore): void {
  const start = async (check: StartCheck) => check(storeHome, answer);
  for (const check of START_CHECKS) start(check).catch((error: unknown) => logException(error, 'startChecks'));
}
