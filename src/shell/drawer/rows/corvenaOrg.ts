/*
 * Lists the rows of the Corvena drawer in four sections: the dashboard, the personal rows, help,
 * and the version with the logout. Many start from a shared row, spread first so that the title
 * and conditions written after it win. Those wrapped in reported also send an analytics event when
 * pressed. What shows depends largely on the user's side bar flags, and the export at the end
 * gives the rows their default of leaving the drawer open.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { withQuery } from '@/core/links/buildLinks';
import { createMailCorvenaOrg, getSelfServiceUrl, openShareTab } from '@/core/links/corvenaOrgLinks';
import { openLink, openWebLink } from '@/core/links/openLink';
import { getMailSender } from '@/core/links/supportMail';
import { getClientName } from '@/editions/appName';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { getEmailNote, rows } from './shared';
import type { DrawerRow, DrawerSections } from './types';

/** Makes a row's press send an analytics event too. */
function reported(event: keyof typeof analyticsEvents, row: DrawerRow): DrawerRow {
  return {
    ...row,
    // Replaces the press of the spread row, so it has to call the original itself. The event
    // follows as soon as that call returns, without waiting for a promise, and takes the ids from
    // the user of that moment.
    onPress(drawer) {
      row.onPress?.(drawer);
      sendAnalyticsEvent(analyticsEvents[event], { userId: drawer.user.userId, segmentId: drawer.user.segmentId });
    },
  };
}

const dashboardRow: DrawerRow = {
  id: 'dashboard',
  title: 'DrawerNavigatorCorvenaOrg:dashboard',
  icon: 'stats-chart-outline',
  isShown: (drawer) => drawer.isShowSelfServiceDashboard,
  onPress({ user }) {
    // The dashboard signs the user in by this token, so the link goes to the configured address only and is never logged.
    const dashboard = getSelfServiceUrl();
    // When no address is configured, && passes the missing value on as it is, so no link is built
    // around the token.
    return openWebLink(dashboard && withQuery(`${dashboard}redirect`, { access_token: user.token }));
  },
};

const personalRows: DrawerRow[] = [
  reported('EVENT_GO_TO_TRAINER_DETAILS', { ...rows.changeSegment, title: 'DrawerNavigatorCorvenaOrg:changeSegment' }),
  { ...rows.approveTrainings, title: 'DrawerNavigatorCorvenaOrg:approveTrainings', served: 'approveTrainings' },
  reported('EVENT_GO_TO_PERSONAL_DETAILS', {
    ...rows.personalDetails,
    title: 'DrawerNavigatorCorvenaOrg:personalDetails',
    // The flags may be null; the chain then gives undefined and the row stays hidden. The other
    // rows with such a flag work the same way.
    isShown: ({ user }) => user.sideBarNavigationFlags?.isShowPersonalDetails,
    // The note is for an address still to be verified. It is left out once that is done, and also
    // where the segment hides verification, as the user could do nothing about it there.
    detail: (drawer) =>
      drawer.isEmailVerified || drawer.user.segmentFeatures?.isHideEmailVerification
        ? undefined
        : getEmailNote(drawer, 'DrawerNavigatorCorvenaOrg:personalDetails.notVerified'),
    onPress: () => navigate(routes.PERSONAL_DETAILS_CORVENA_ORG),
  }),
  reported('REFERRAL_SHARE_CODE', {
    id: 'share',
    title: 'DrawerNavigatorCorvenaOrg:share',
    icon: 'share-social-outline',
    isShown: ({ user }) => user.sideBarNavigationFlags?.isShowShare,
    onPress: ({ user }) => openShareTab(getClientName(), user.segment?.organizationCode),
  }),
  reported('EVENT_GO_TO_REDEEM_GIFT_CODE', {
    ...rows.giftCode,
    title: 'DrawerNavigatorCorvenaOrg:giftCode',
    // Keeps the drawer from staying open for this row: its own staysOpen is spread after the
    // default in corvenaOrgRows and so wins.
    isShown: ({ user }) => user.sideBarNavigationFlags?.isShowGiftCode,
    staysOpen: false,
  }),
  reported('MY_COUPONS_ACTIVATED_COUPONS_LIST', {
    id: 'myRewards',
    title: 'DrawerNavigatorCorvenaOrg:myRewards',
    icon: 'ribbon-outline',
    isShown: ({ user }) => user.sideBarNavigationFlags?.isShowMyRewards,
    onPress: () => navigate(routes.MY_ACTIVE_COUPONS),
  }),
  reported('NAV_TO_CONNECT_WITH_SMARTWATCH', {
    ...rows.smartWatch,
    title: 'DrawerNavigatorCorvenaOrg:smartWatch',
    isShown: ({ user }) => user.sideBarNavigationFlags?.isShowSmartWatch,
  }),
];

const helpRows: DrawerRow[] = [
  reported('NAV_TO_QUESTIONS_AND_ANSWERS', { ...rows.questions, title: 'DrawerNavigatorCorvenaOrg:qa' }),
  {
    ...rows.contact,
    title: 'DrawerNavigatorCorvenaOrg:contactUs',
    // A missing mailToInfo spreads to nothing. The sender's fields come after it and replace
    // fields of the same name.
    onPress: ({ user: { mailToInfo, isSelfServiceSegment } }) =>
      openLink(createMailCorvenaOrg({ ...mailToInfo, ...getMailSender(), isSelfServiceSegment })),
  },
  { ...rows.settings, title: 'DrawerNavigatorCorvenaOrg:settings' },
];

/**
 * The order here is the order on the screen, and each inner array is a section of its own. The
 * mapping below copies the rows, so the shared ones are not changed for other editions.
 */
const sections: DrawerSections = [
  [dashboardRow],
  personalRows,
  helpRows,
  [rows.version, { ...rows.logout, title: 'DrawerNavigatorCorvenaOrg:logOut' }],
];

/** This drawer waits open under the screens that it leads to, unless a row says otherwise. */
export const corvenaOrgRows: DrawerSections = sections.map((section) =>
  section.map((row) => ({ staysOpen: true, ...row })),
);
