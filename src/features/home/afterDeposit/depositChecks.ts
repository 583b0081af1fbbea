import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent, sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { TUSLAN_SEGMENT_ID } from '@/core/segmentIds';
import { persistQuietly } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { RootStore } from '@/shell/RootStore';
import { checkCityProximity } from '../location/cityProximity';
import type { StoredPopupFlag } from '../store/fields/popups';

const DEPOSITS_PER_POPUP = 7;

export type DepositCheck = (rootStore: RootStore) => Promise<void>;

/** The first popup waits for 7 deposits, and each one after it for 7 more than the last. */
function getShouldShowPopup({ modalPopupShownCount, modalPopupDepositsCount }: UserInfoStore): boolean {
  return modalPopupDepositsCount >= DEPOSITS_PER_POPUP * (modalPopupShownCount + 1);
}

/** Starts the wait for the next popup, which also silences the rest of this chain. */
function countPopup(user: UserInfoStore): Promise<void> {
  user.incModalPopupShownCount();
  user.setModalPopupDepositsCount(0);
  return persistQuietly(user);
}

/** Counts only when the popup opened: a user who is near no city must still get the other popups. */
export const checkShouldShowModalCity: DepositCheck = async ({ userInfoStore: user, screens }) => {
  if (getShouldShowPopup(user) && (await checkCityProximity(screens.storeHome, user.locationCoord)))
    await countPopup(user);
};

interface PacedPopup {
  flag: StoredPopupFlag;
  isOffered(user: UserInfoStore): boolean;
  eventName: string;
  isTestGroupSent?: boolean;
}

function paced({ flag, isOffered, eventName, isTestGroupSent }: PacedPopup): DepositCheck {
  return async ({ userInfoStore: user, screens }) => {
    // Tuslan's home has none of these, and must not report one as shown.
    const canShow = screens.storeHome.drawnPopups.includes(flag);
    if (!canShow || !isOffered(user) || !getShouldShowPopup(user)) return;
    screens.storeHome.showPopup(flag);
    sendAnalyticsEvent(eventName, isTestGroupSent ? { userTestGroup: user.userTestGroup } : undefined);
    await countPopup(user);
  };
}

const isTuslanLikeOpen = (user: UserInfoStore) =>
  user.segmentId === TUSLAN_SEGMENT_ID && !user.modalTuslanLikePopupIsFilled;

export const checkRate = paced({
  flag: 'modalRateIsVisible',
  isOffered: (user) => !user.modalRatePopUpIsFilled,
  eventName: analyticsEvents.HOME_RATE_POPUP_SHOWN,
});

export const checkTuslanLike = paced({
  flag: 'modalTuslanLikeIsVisible',
  isOffered: (user) => user.modalRatePopUpIsFilled && isTuslanLikeOpen(user),
  eventName: analyticsEvents.HOME_TUSLAN_LIKE_POPUP_SHOWN,
  isTestGroupSent: true,
});

export const checkLike = paced({
  flag: 'modalPendrixLikeIsVisible',
  isOffered: (user) => user.modalRatePopUpIsFilled && !isTuslanLikeOpen(user) && !user.modalLikePopupIsFilled,
  eventName: analyticsEvents.HOME_PENDRIX_LIKE_POPUP_SHOWN,
  isTestGroupSent: true,
});

export const checkPenPal = paced({
  flag: 'modalPenPalIsVisible',
  isOffered: (user) =>
    user.modalRatePopUpIsFilled &&
    user.modalLikePopupIsFilled &&
    !user.modalPenPalPopUpIsFilled &&
    !user.isMailingListOptIn,
  eventName: analyticsEvents.HOME_PEN_PAL_POPUP_SHOWN,
});

/** Comes every seventh deposit, whatever the pacing, and is not counted. */
export const checkCheckGympass: DepositCheck = async ({ userInfoStore: user, screens }) => {
  const isOffered =
    screens.storeHome.drawnPopups.includes('modalCheckGympassIsVisible') &&
    user.segmentFeatures?.isFitCredit &&
    !user.screenGympassInfoWasShownAtLeastOnce;
  const deposits = user.modalPopupDepositsCount;
  if (!isOffered || deposits === 0 || deposits % DEPOSITS_PER_POPUP !== 0) return;
  screens.storeHome.showPopup('modalCheckGympassIsVisible');
  logAnalyticEvent(analyticEventNumbers.CHECK_GYMPASS_MODAL_SHOWN);
};
