/*
 * Lists the rows of the drawer for the editions without one of their own, in three sections:
 * features, account and logout. Each row is data plus small functions that read the drawer's store
 * when it is drawn or pressed, so rows come and go with the user's flags. Shared rows are spread
 * first and then given their title and conditions. A few are wrapped in newUntilPressed, which
 * keeps a flag on the user and saves it after the press.
 */
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { persistQuietly } from '@/core/user/persist';
import { byEdition } from '@/editions/byEdition';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { navigateToHelp } from '@/navigation/shortcuts';
import { isIos } from '@/platform/device';
import { settings } from '@/platform/settings';
import { rows, updateLink } from './shared';
import type { DrawerRow, DrawerSections } from './types';

/**
 * Limits newUntilPressed to flags of the user that it can set to true.
 */
type PressedFlag =
  | 'isPersonalDetailsAtLeastOnce'
  | 'isSmartWatchItemPressedAtLeastOnce'
  | 'isGarminWasPressedAtLeastOnce';

/** Marks a row with a red dot until its first press on this phone. */
function newUntilPressed(flag: PressedFlag, row: DrawerRow): DrawerRow {
  return {
    ...row,
    // A flag that was never set counts as not pressed, so a new user sees the dot.
    hasRedDot: ({ user }) => !user[flag],
    // The row's own press comes first, so navigation does not wait for the saving. The flag then
    // clears the dot at once, and the returned promise is that of the saving, not of the press.
    onPress(drawer) {
      row.onPress?.(drawer);
      drawer.user[flag] = true;
      return persistQuietly(drawer.user);
    },
  };
}

const featureRows: DrawerRow[] = [
  {
    id: 'businessPanel',
    title: 'Drawer:businessPanel.title',
    icon: 'storefront-outline',
    // Comes from the answer of the server, not from the user's properties, so the row can appear
    // after a refresh while the app runs.
    isShown: (drawer) => drawer.isBusinessDashboard,
    // Without a configured address the missing value is passed on, instead of a link made of the
    // path alone.
    onPress: () => openWebLink(settings.BUSINESS_DASHBOARD_URL && `${settings.BUSINESS_DASHBOARD_URL}business/login`),
    staysOpen: true,
  },
  newUntilPressed('isPersonalDetailsAtLeastOnce', { ...rows.personalDetails, title: 'Drawer:personalDetails.title' }),
  {
    id: 'walkingDay',
    title: 'Drawer:walkingDayCompetition',
    icon: 'walk-outline',
    // A flag that must be on: with no segment or no features the chain ends in undefined and the
    // row is hidden.
    isShown: ({ user }) => user.segmentFeatures?.isWalkingDayCompetitionScreen?.isShow,
    onPress: () => navigate(routes.WALKING_DAY_COMPETITION),
  },
  {
    id: 'referralCompetition',
    title: 'Drawer:referralCompetition',
    icon: 'trophy-outline',
    isShown: ({ user }) => user.segmentFeatures?.isScreenReferralCompetition,
    onPress: () => navigate(routes.REFERRAL_COMPETITION),
  },
  { ...rows.giftCode, title: 'Drawer:giftCode.title' },
  {
    id: 'orgLogin',
    title: 'Drawer:orgLogin.title',
    icon: 'business-outline',
    // Just the PENDRIX edition offers this, unless a flag hides it. The flag is read from
    // activeSegmentFeatures, while the rows around it use segmentFeatures.
    isShown: ({ user }) =>
      byEdition({ default: false, PENDRIX: !user.activeSegmentFeatures?.settingsScreenFeatures?.isHideOrgLogin }),
    onPress: () => navigate(routes.SELECT_ORGANIZATION, { isFromSettings: true }),
  },
  {
    ...rows.questions,
    title: 'Drawer:question.title',
    // The flag hides, so a missing one leaves the row visible, the opposite of the flags named
    // isShow.
    isShown: ({ user }) => !user.segmentFeatures?.settingsScreenFeatures?.isHideQA,
  },
  { ...rows.contact, title: 'Drawer:mailTo.title', isShown: ({ user }) => !user.isHideMailTo },
  {
    id: 'organizationContact',
    title: 'Drawer:organizationContact.title',
    icon: 'chatbubbles-outline',
    isShown: ({ user }) => Boolean(user.contactOrganizationModal),
    // The contact details open as a modal of the shared home state, not as a screen: the row goes
    // to help and then makes that modal visible.
    onPress({ user }) {
      navigateToHelp();
      user.rootStore.sharedHome.setModalOrganizationContactInfoVisible(true);
    },
    staysOpen: true,
  },
  newUntilPressed('isSmartWatchItemPressedAtLeastOnce', {
    ...rows.smartWatch,
    title: 'MerovaDrawerNavigator:drawerItem.smartWatch',
    // Decided by the edition alone; no flag of the user has a part in it.
    isShown: () => byEdition({ default: false, PENDRIX: true, HALVREN: true }),
  }),
  {
    id: 'appleWatch',
    title: 'Drawer:appleWatch.title',
    icon: 'logo-apple',
    isShown: isIos,
    onPress: () => navigate(routes.APPLE_WATCH_CONNECT),
  },
  newUntilPressed('isGarminWasPressedAtLeastOnce', {
    id: 'garmin',
    title: 'Drawer:garminLogin.title',
    icon: 'stopwatch-outline',
    // Read from the user whenever the row is drawn, so the text and its tone follow the state of
    // the connection.
    detail: ({ user }) =>
      user.isGarmin
        ? { text: t('Drawer:garminLogin.title.connected'), tone: 'good' }
        : { text: t('Drawer:garminLogin.title.disonnected'), tone: 'warning' },
    onPress: () => navigate(routes.GARMIN_LOGIN),
  }),
  {
    id: 'preferences',
    title: 'Drawer:preferences.title',
    icon: 'options-outline',
    // A user without a segment has preferences by default; inside a segment its flag must be on.
    // This is why the row shows for a null segment.
    isShown: ({ user }) => !user.segmentId || user.segmentFeatures?.isShowUserPreferences,
    onPress: () => navigate(routes.PREFERENCES),
  },
  {
    id: 'interests',
    title: 'Drawer:interests.title',
    icon: 'heart-outline',
    onPress: () => navigate(routes.INTERESTS),
  },
  { ...rows.approveTrainings, title: 'Drawer:approveTrainingsNew' },
  { ...rows.changeSegment, title: 'Drawer:trainerDetails.title', onPress: () => navigate(routes.TRAINER_DETAILS) },
  { id: 'bmi', title: 'Drawer:bmiCalculator.title', icon: 'calculator-outline', onPress: () => navigate(routes.BMI) },
  {
    id: 'creditCards',
    title: 'Drawer:creditCards.title',
    icon: 'card-outline',
    isShown: ({ user }) => !user.drawerFeatures?.isHideCreditCards,
    onPress: () => navigate(routes.CREDIT_CARDS),
  },
];

/**
 * Rows about the account itself; the version row gets a link here that depends on the state of the
 * update.
 */
const accountRows: DrawerRow[] = [
  { ...rows.settings, title: 'Drawer:settings.title' },
  {
    id: 'verifyEmail',
    title: 'Drawer:emailVerfication.title',
    icon: 'shield-checkmark-outline',
    // Without an email there is nothing to verify, and Boolean turns the empty text into false.
    isShown: ({ user }) => Boolean(user.email) && !user.segmentFeatures?.isHideEmailVerification,
    detail: ({ isEmailVerified }) =>
      isEmailVerified
        ? { text: t('Drawer:emailVerfication.true'), tone: 'good' }
        : { text: t('Drawer:emailVerfication.false'), tone: 'warning' },
    // Once verified, the row stays as a confirmation but can't be pressed, so no further mail is
    // asked for.
    isDisabled: (drawer) => drawer.isEmailVerified,
    // Follows the same task that the press starts, so the row looks busy until the sending ends.
    isBusy: ({ verification }) => verification.send.isRunning,
    onPress: ({ verification }) => verification.send.run(),
    staysOpen: true,
  },
  {
    id: 'language',
    title: 'Drawer:language.title',
    icon: 'language-outline',
    isShown: ({ user }) => user.isAdmin,
    // The text is in the language in use and names the other one, so it is written out here
    // instead of coming from the translations.
    link: ({ user }) => ({
      text: user.language === 'he' ? 'שנה לאנגלית' : 'Change to hebrew',
      onPress: () => user.switchLanguage(),
    }),
  },
  { ...rows.version, link: ({ update }) => updateLink(update) },
];

/** The rows of the editions that have no drawer of their own. */
export const genericRows: DrawerSections = [
  featureRows,
  accountRows,
  [{ ...rows.logout, title: 'Drawer:logOut.title' }],
];
