/*
 * Holds what the buttons of the home's follow-up popups do: rating, liking a page and joining the
 * mailing list. The handlers work on the root store, closing the popup through the home store's
 * flags and noting the answer in the user's record. In most of them the answer is saved on the
 * device's side without waiting, and then a link is opened or an event sent. The mailing list is
 * different, as its answer counts only after the server has accepted it.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { withQuery } from '@/core/links/buildLinks';
import { getAppLink } from '@/core/links/getAppLink';
import { openLink, openWebLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl, mailToUrlLocations } from '@/core/links/supportMail';
import { logException } from '@/core/logging/log';
import { getBaseUrl } from '@/core/server/baseUrl';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { persistQuietly } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { RootStore } from '@/shell/RootStore';

/** @provisional the values */
const abTestingGroups = { GROUP_A: 1, GROUP_B: 2 } as const;

/** Which wording and page of a like popup the user gets. The stored record holds the group as text. */
export const getLikeVariant = ({ userTestGroup }: UserInfoStore) =>
  isSameId(userTestGroup, abTestingGroups.GROUP_A) ? 1 : 2;

/** A user who answered a popup waits only the shortest time for the next. */
function restartPacing(user: UserInfoStore): void {
  // Both counters go back together, since the choice of the next popup looks at how many were
  // shown and how many deposits were made since. The callers set their own flag first, so the save
  // that follows includes it.
  user.setModalPopupShownCount(0);
  user.setModalPopupDepositsCount(0);
  void persistQuietly(user);
}

/**
 * Marks the rating as answered before the store page opens, so it counts whether or not the user
 * goes on to rate there.
 */
export function rateApp({ userInfoStore: user, screens }: RootStore): void {
  screens.storeHome.modalRateIsVisible = false;
  user.setModalRatePopUpIsFilled(true);
  restartPacing(user);
  sendAnalyticsEvent(analyticsEvents.EVENT_RATE_FIVE_STAR, { appType: getAppType() });
  void openLink(getAppLink());
}

/**
 * Sets the same flag as rateApp, so feedback by mail also ends the asking for a rating. It leaves
 * the pacing counters alone, and therefore has to save the record itself.
 */
export function rateFeedback({ userInfoStore: user, screens }: RootStore): void {
  screens.storeHome.modalRateIsVisible = false;
  user.setModalRatePopUpIsFilled(true);
  void persistQuietly(user);
  sendAnalyticsEvent(analyticsEvents.EVENT_RATE_FEEDBACK);
  const mail = { subject: t('home:modalRate.emailTitle'), location: mailToUrlLocations.MAIL_TO_LOCATION_RATE_US };
  // The subject and location are spread after the sender's details and win over fields of the same
  // name.
  void openLink(getMailToUrl({ ...getMailSender(), ...mail, isMakersMailbox: true }));
}

/**
 * Cancelling leaves the flag and the counters as they were, so the like does not count as given.
 */
export function onPressPendrixLikeCancel({ userInfoStore: { userTestGroup }, screens }: RootStore): void {
  screens.storeHome.modalPendrixLikeIsVisible = false;
  sendAnalyticsEvent(analyticsEvents.HOME_PENDRIX_LIKE_POPUP_CANCEL, { userTestGroup });
}

export function onPressPendrixLikeOk({ userInfoStore: user, screens }: RootStore): void {
  screens.storeHome.modalPendrixLikeIsVisible = false;
  user.setModalLikePopupIsFilled(true);
  restartPacing(user);
  // The page depends on whether the user id is odd: 7 gives 2 and 8 gives 1. A missing id counts
  // as 0 and gives 1.
  const variant = (user.userId ?? 0) % 2 === 1 ? 2 : 1;
  void openWebLink(`${getBaseUrl()}facebookLike${variant}`);
  sendAnalyticsEvent(analyticsEvents.HOME_PENDRIX_LIKE_POPUP_OK, { userTestGroup: user.userTestGroup });
}

export function onPressTuslanLikeCancel({ userInfoStore: { userTestGroup }, screens }: RootStore): void {
  screens.storeHome.modalTuslanLikeIsVisible = false;
  sendAnalyticsEvent(analyticsEvents.HOME_TUSLAN_LIKE_POPUP_CANCEL, { userTestGroup });
}

/**
 * Has a flag of its own, apart from the other like popup. The page's variant comes from the test
 * group here, so a stored group of '1' leads to page 1.
 */
export function onPressTuslanLikeOk({ userInfoStore: user, screens }: RootStore): void {
  screens.storeHome.modalTuslanLikeIsVisible = false;
  user.setModalTuslanLikePopupIsFilled(true);
  restartPacing(user);
  // The page reads the token to reward the like. It is our own server's, and the opener never logs a link.
  void openWebLink(withQuery(`${getBaseUrl()}tuslanFaceBookLike${getLikeVariant(user)}`, { token: user.token }));
  sendAnalyticsEvent(analyticsEvents.HOME_TUSLAN_LIKE_POPUP_OK, { userTestGroup: user.userTestGroup });
}

/** Both buttons of the mailing-list popup and of its reminder. An answer that did not arrive is asked for again. */
export async function setMailingListOptInAndDate(rootStore: RootStore, isMailingListOptIn: boolean): Promise<void> {
  const { userInfoStore: user, screens } = rootStore;
  // A second tap finds both closed.
  if (!screens.storeHome.modalPenPalIsVisible && !screens.storeHome.isNotificationPermissionReminderModalVisible)
    return;
  // Both popups close before the request starts; this is what makes the check above stop a second
  // tap while the first is still on its way.
  screens.storeHome.modalPenPalIsVisible = false;
  screens.storeHome.hidePopup('isNotificationPermissionReminderModalVisible');
  try {
    // A refusal by the server is turned into an error, so it ends in the same catch as a lost
    // connection.
    throwIfRefused(await httpCall('screens/settings/setMailingListOptInAndDate', { isMailingListOptIn }));
    // The record changes only after the server's yes. On a failure both fields keep their old
    // values.
    user.isMailingListOptIn = isMailingListOptIn;
    user.setModalPenPalPopUpIsFilled(true);
    await persistQuietly(user);
  } catch (error) {
    // The error goes no further than this: it is logged and shown to the user, and the promise
    // still resolves. The popup stays closed until something opens it again.
    logException(error, 'setMailingListOptInAndDate');
    showFailureToast(error);
  }
}
