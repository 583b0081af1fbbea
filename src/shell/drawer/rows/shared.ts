/*
 * Supplies the drawer rows that the editions' lists are built from, with their ids, icons, presses
 * and conditions, mostly without titles. The row functions take the drawer's store as an argument,
 * so nothing is kept here and what a row shows follows the current user and update state. Two
 * helpers make the email warning and the update button.
 */
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl } from '@/core/links/supportMail';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { navigateToHelp } from '@/navigation/shortcuts';
import type { drawerTexts } from '@/resources/texts/shell/drawer';
import type { StoreDrawerNavigator } from '../StoreDrawerNavigator';
import type { ScriptUpdateState } from '../version/ScriptUpdateState';
import { getVersionText, isVersionShown } from '../version/versionText';
import type { DrawerRow, RowDetail, RowLink } from './types';

function writeToSupport({ user }: StoreDrawerNavigator) {
  const subject = t('Drawer:mailTo.subject', undefined, user.segmentId);
  // The order of the spreads matters: fields of the user's mailToInfo replace the sender's fields
  // and the subject where the names are equal.
  return openLink(getMailToUrl({ ...getMailSender(), subject, ...user.mailToInfo }));
}

// The rows that several editions have. Each edition gives them its own wording.
export const rows = {
  personalDetails: { id: 'personalDetails', icon: 'person-outline', onPress: () => navigate(routes.PERSONAL_DETAILS) },
  referral: { id: 'referral', icon: 'people-outline', onPress: () => navigate(routes.Referral) },
  giftCode: { id: 'giftCode', icon: 'gift-outline', onPress: () => navigate(routes.SCREEN_GIFT_CODE) },
  smartWatch: { id: 'smartWatch', icon: 'watch-outline', onPress: () => navigate(routes.SMART_WATCH) },
  questions: { id: 'questions', icon: 'help-circle-outline', onPress: navigateToHelp },
  settings: { id: 'settings', icon: 'settings-outline', onPress: () => navigate(routes.PRIVACY) },
  logout: { id: 'logout', icon: 'log-out-outline', onPress: (drawer) => drawer.setIsModalLogoutOpen(true) },
  changeSegment: {
    id: 'changeSegment',
    icon: 'swap-horizontal-outline',
    // An admin sees the row whatever the flags say. Others need isShowChangeSegment and a segment
    // that does not set isHideOrgLogin; missing segment features count as not hiding it, since the
    // optional chain then gives undefined.
    isShown: ({ user, isShowChangeSegment }) =>
      user.isAdmin || (isShowChangeSegment && !user.segmentFeatures?.settingsScreenFeatures?.isHideOrgLogin),
    onPress: () => navigate(routes.CHANGE_SEGMENT),
  },
  approveTrainings: {
    id: 'approveTrainings',
    icon: 'checkmark-done-outline',
    isShown: ({ user }) => user.isAllowedApproveTrainings,
    onPress: () => navigate(routes.TRAINING_APPROVAL_NEW),
    staysOpen: true,
  },
  contactModal: {
    id: 'contact',
    icon: 'mail-outline',
    // The choice is made at the press, from the user's current flag. This row has the same id as
    // `contact` below, so a list holding both would have two equal test ids.
    onPress: (drawer) =>
      drawer.user.contactOrganizationModal
        ? drawer.user.rootStore.screens.storeHome.setModalOrganizationContactInfoVisible(true)
        : writeToSupport(drawer),
    staysOpen: true,
  },
  contact: {
    id: 'contact',
    icon: 'mail-outline',
    onPress: writeToSupport,
    staysOpen: true,
  },
  version: {
    id: 'version',
    // A set status replaces the title, so a half-finished download reads "Downloading package:
    // 50%". When a sync ends up to date the status is undefined and the translated title returns.
    title: ({ update }) => update.codePushStatus ?? t('Drawer:updateVersion.title'),
    icon: 'sync-outline',
    isShown: ({ user }) => isVersionShown(user),
    detail: () => ({ text: getVersionText(), tone: 'plain' }),
    // The button is there only while an update is offered by the server or pending on the phone.
    link: ({ update }) => (update.isUpdateWaiting ? updateLink(update) : undefined),
    onPress: (drawer) => drawer.secretClickCountClicked(),
    staysOpen: true,
  },
} satisfies Record<string, Partial<DrawerRow>>;

/** What the user has yet to do about their address. */
export const getEmailNote = ({ user }: StoreDrawerNavigator, notVerified: keyof typeof drawerTexts): RowDetail => ({
  text: t(user.email ? notVerified : 'Drawer:personalDetails.noEmail'),
  tone: 'warning',
});

/** The version row's button. */
export function updateLink(update: ScriptUpdateState): RowLink {
  // Asks for installation at the next resume, while the fetch started by `refresh` waits for the
  // next restart.
  return { text: t('Drawer:updateVersionItem.button.title'), onPress: () => update.updateVersion() };
}
