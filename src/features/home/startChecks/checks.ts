import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType } from '@/core/appTypes';
import { getEnvironmentParameter } from '@/core/environment';
import { getDiff, getNow } from '@/core/format/dates';
import { isSameId } from '@/core/isSameId';
import { getIsNotificationPermitted } from '@/core/push/pushService';
import { HALVREN_SEGMENT_ID, PENDRIX_SEGMENT_ID } from '@/core/segmentIds';
import { isPhoneAsking } from '@/features/onboarding/askForNotifications';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import type { HomeScreenData } from '../contract';
import { persistHome } from '../store/homeRecord';
import type { StoreHome } from '../store/StoreHome';

const DAYS_BETWEEN_NOTIFICATION_REMINDERS = 7;

/** What a check resolves to when another popup has opened while it was working out whether its own is due. */
export const HELD_BACK = 'heldBack';

export function checkShouldShowModalFillPersonalInfo(storeHome: StoreHome, { home }: HomeScreenData): void {
  storeHome.showModalFillPersonalInfo = home.showModalFillPersonalInfo ?? undefined;
}

export function checkShouldShowModalOperationVorrick(storeHome: StoreHome): void {
  const isDrawn =
    getAppType() === appTypes.HALVREN && storeHome.rootStore.userInfoStore.segmentId === HALVREN_SEGMENT_ID;
  if (isDrawn && !storeHome.isHomeShowingModal && storeHome.shouldSeeModalVorrick) {
    storeHome.isModalOperationVorrickVisible = true;
  }
}

export function checkShouldShowOnOpenModalPopup(storeHome: StoreHome): void {
  const { onOpenModal, rootStore } = storeHome;
  const { userId } = rootStore.userInfoStore;
  const isTester = onOpenModal?.testerUsers?.some((tester) => isSameId(tester, userId));
  if (!storeHome.isHomeShowingModal && (onOpenModal?.isShowOnOpenModal || isTester)) {
    storeHome.isOnOpenModalVisible = true;
  }
}

export function checkShouldShowRegistrationGiftPopup(storeHome: StoreHome): void {
  const params = storeHome.registrationGiftPopupsParams;
  if (params?.shouldShowRegistrationGiftPopup) storeHome.isRegistrationGiftModalVisible = true;
  else if (params?.shouldShowPopupRegistrationOutOfStock) storeHome.isRegistrationGiftOutOfStockModalVisible = true;

  if (params?.isSeenRegistrationGiftPopup && getAppType() !== appTypes.TUSLAN) {
    storeHome.isSeenRegistrationGiftPopup = true;
  }
}

export function checkShouldShowConfirmPassInfo(storeHome: StoreHome, { userInfo }: HomeScreenData): void {
  if (userInfo.segment?.segmentFeatures?.shouldConfirmPassInfoOrg && !userInfo.isConfirmedPassInfo) {
    storeHome.isModalConfirmPassInfoVisible = true;
  }
}

export function checkShouldShowUsersAmountGiftPopup(storeHome: StoreHome, { home }: HomeScreenData): void {
  if (storeHome.isHomeShowingModal || !home.usersAmountGiftParams?.isShowUsersAmountGiftPopup) return;
  storeHome.isUsersAmountGiftModalVisible = true;
  storeHome.usersAmountGiftModalCollectionId = home.usersAmountGiftParams.collectionId;
  SoundPlayer.PlayClaps(storeHome.rootStore.userInfoStore.isSoundOff);
}

export async function checkShouldShowNotificationsApprovalModal(storeHome: StoreHome) {
  // The phone's own question counts as a reminder.
  if (isPhoneAsking()) return HELD_BACK;
  const { userInfoStore: user } = storeHome.rootStore;
  const lastSeen = storeHome.approveNotificationModalLastSeen ?? user.notificationsAnsweredAt;
  const isRuledOut =
    storeHome.isHomeShowingModal ||
    storeHome.isDontShowPressedForisApproveNotificationModal ||
    !user.isRemindApproveNotifications ||
    (lastSeen && getDiff(getNow(), lastSeen, 'days') < DAYS_BETWEEN_NOTIFICATION_REMINDERS) ||
    getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE');
  if (isRuledOut || (await getIsNotificationPermitted())) return undefined;
  // The phone took its time to answer.
  if (storeHome.isHomeShowingModal) return HELD_BACK;

  logAnalyticEvent(analyticEventNumbers.SHOW_NOTIFICATIONS_APPROVAL_MODAL);
  storeHome.approveNotificationModalLastSeen = new Date().toISOString();
  storeHome.isApproveNotificationModalVisible = true;
  return persistHome(storeHome);
}

export function checkShouldShowFreeInitialCoinsPopup(storeHome: StoreHome): void {
  if (!storeHome.isHomeShowingModal && storeHome.freeInitialCoinsPopupParams?.shouldShowFreeInitialCoinsPopup) {
    storeHome.isFreeInitialCoinsModalVisible = true;
  }
}

export function checkShouldShowPendrixEventPopup(storeHome: StoreHome): void {
  if (storeHome.rootStore.userInfoStore.segmentId !== PENDRIX_SEGMENT_ID) return;
  const params = storeHome.pendrixEventPopupsParams;
  if (params?.isShowDunmaro) storeHome.isModalDunmaroVisible = true;
  else if (params?.isShowWalkingDayPopupExtraDays || params?.isShowWalkingDayPopup) {
    storeHome.modalWalkingDayIsVisible = true;
  }
}

export function checkShouldShowNewUserDiscountModal(storeHome: StoreHome, { home }: HomeScreenData): void {
  if (storeHome.isHomeShowingModal || !home.newUserDiscountModalParams?.shouldShowModal) return;
  storeHome.newUserDiscountModalParams = home.newUserDiscountModalParams;
  storeHome.isNewUserDiscountModalVisible = true;
}

export function checkShouldShowChangeDevice(storeHome: StoreHome, { home }: HomeScreenData): void {
  if (!storeHome.isHomeShowingModal && home.isChangedDevice) storeHome.isModalChangeDeviceVisible = true;
}

export function checkShouldShowPermissionReminder(storeHome: StoreHome, { home }: HomeScreenData): void {
  if (!storeHome.isHomeShowingModal && home.isShowNotificationPermissionReminder) {
    storeHome.isNotificationPermissionReminderModalVisible = true;
  }
}
