/*
 * Describes tab buttons as plain data and picks the list for one user. getTabButtons chooses by
 * edition first, then by segment or by the self-service flag. TabBarTop draws what it returns,
 * pressTabButton acts on a tapped entry, and usePurchaseMark reads its purchaseMark. The entries
 * are module constants shared by all calls, so changing one in place would change it for every
 * later render.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import type { TextKey } from '@/core/i18n/t';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { byEdition } from '@/editions/byEdition';
import type { Tab } from '@/editions/sets/types';
import { type Route, routes } from '@/navigation/routes';
import type { IconName } from '@/ui/Icon';

const icons = {
  home: { active: 'home', inactive: 'home-outline' },
  bell: { active: 'notifications', inactive: 'notifications-outline' },
  store: { active: 'bag-handle', inactive: 'bag-handle-outline' },
  ticket: { active: 'ticket', inactive: 'ticket-outline' },
  people: { active: 'people', inactive: 'people-outline' },
  chart: { active: 'stats-chart', inactive: 'stats-chart-outline' },
  grid: { active: 'grid', inactive: 'grid-outline' },
  menu: { active: 'menu', inactive: 'menu-outline' },
} satisfies Record<string, Record<'active' | 'inactive', IconName>>;

/** One button of a tab bar. */
export interface TabButton {
  /**
   * A route is navigated to, 'drawer' opens the drawer, and 'featuresMenu' makes TabBarTop draw a
   * MenuButton instead of a Button. The value is also the React key and is compared with the
   * selected tab, so it must be unique within one list.
   */
  opens: Route | 'drawer' | 'featuresMenu';
  icon: Record<'active' | 'inactive', IconName>;
  /** Its icons in the sets of the clients. */
  inSet?: Tab;
  label: TextKey;
  /** What a screen reader says, where that is not the label. */
  spokenLabel?: TextKey;
  /** How the button marks unseen activities. */
  badge?: 'dot' | 'count';
  /**
   * A press sets the user's isHasUnSeenActivities to false, whether or not this button shows a
   * badge itself: the history button of merovaButtons has no badge and still clears it.
   */
  clearsBadge?: boolean;
  /** The user's flag by which a purchase puts a dot on the button. */
  purchaseMark?: 'isRedCircleHome' | 'isRedCircleMyCoupons';
  /** Takes no taps while the home's guided tour runs. */
  waitsForTour?: boolean;
  /**
   * Sent by pressTabButton with the user and segment ids; a button without it sends nothing. A
   * press ignored because of the tour sends nothing either.
   */
  event?: string;
}

/**
 * Only this list uses inSet and purchaseMark. Its activities entry is the one getTabButtons can
 * leave out, and it is also the only one here with a badge.
 */
const genericButtons: TabButton[] = [
  {
    opens: routes.ACTIVITIES,
    icon: icons.bell,
    inSet: 'activities',
    label: 'navigation:tabs.activities',
    badge: 'dot',
    clearsBadge: true,
  },
  { opens: routes.FIND_COUPONS, icon: icons.store, inSet: 'store', label: 'navigation:tabs.findCoupons' },
  {
    opens: routes.HOME,
    icon: icons.home,
    inSet: 'home',
    label: 'navigation:tabs.home',
    purchaseMark: 'isRedCircleHome',
  },
  {
    opens: routes.MyCoupons,
    icon: icons.ticket,
    inSet: 'myCoupons',
    label: 'navigation:tabs.myCoupons',
    purchaseMark: 'isRedCircleMyCoupons',
  },
  { opens: routes.COMMUNITY, icon: icons.people, inSet: 'community', label: 'navigation:tabs.community' },
];

/**
 * No entry has a spokenLabel, so the label is also what a screen reader says.
 */
const merovaButtons: TabButton[] = [
  { opens: 'drawer', icon: icons.menu, label: 'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:OpenDrawerButton' },
  {
    opens: routes.HISTORY,
    icon: icons.chart,
    label: 'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:HistoryButton',
    clearsBadge: true,
  },
  { opens: routes.HOME, icon: icons.home, label: 'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:HomeButton' },
  {
    opens: routes.GROUPS_MEROVA,
    icon: icons.people,
    label: 'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:GroupsButton',
  },
  {
    opens: routes.ACTIVITIES,
    icon: icons.bell,
    label: 'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:ActivitiesButton',
    badge: 'dot',
    clearsBadge: true,
  },
];

const tuslanButtons: TabButton[] = [
  {
    opens: routes.MyCoupons,
    icon: icons.ticket,
    label: 'NavigationTuslan:tabBarTop.myCoupons',
    spokenLabel: 'HomeTuslan:AccessibilityTuslanTabBarComponent:MyCouponsButton',
  },
  {
    opens: routes.HOME,
    icon: icons.home,
    label: 'NavigationTuslan:tabBarTop.home',
    spokenLabel: 'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:HomeButton',
  },
  {
    opens: routes.MY_ACTIVITY,
    icon: icons.chart,
    label: 'NavigationTuslan:tabBarTop.myActivity',
    spokenLabel: 'HomeTuslan:AccessibilityTuslanTabBarComponent:MyActivityButton',
  },
];

/**
 * Keyed by name because getTabButtons arranges the same entries in two orders. With satisfies each
 * entry is checked against TabButton while the keys stay known, so a misspelt name fails to
 * compile.
 */
const corvena = {
  home: {
    opens: routes.HOME,
    icon: icons.home,
    label: 'NavigationCorvenaOrg:tabBarTop.home',
    spokenLabel: 'CorvenaOrg:AccessibilityTabBarComponent:HomeButton',
    event: analyticsEvents.BOTTOM_BAR_HOME,
  },
  findCoupons: {
    opens: routes.FIND_COUPONS,
    icon: icons.store,
    label: 'NavigationCorvenaOrg:tabBarTop.myCoupons',
    event: analyticsEvents.BOTTOM_BAR_STORE,
  },
  menu: { opens: 'featuresMenu', icon: icons.grid, label: 'NavigationCorvenaOrg:tabBarTop.menu' },
  myActivity: {
    opens: routes.MY_ACTIVITY,
    icon: icons.chart,
    label: 'NavigationCorvenaOrg:tabBarTop.myActivity',
    spokenLabel: 'HomeTuslan:AccessibilityTuslanTabBarComponent:MyActivityButton',
    waitsForTour: true,
    event: analyticsEvents.BOTTOM_BAR_ACTIVITIES,
  },
  myUpdates: {
    opens: routes.ACTIVITIES,
    icon: icons.bell,
    label: 'NavigationCorvenaOrg:tabBarTop.myUpdates',
    badge: 'count',
    clearsBadge: true,
    waitsForTour: true,
    event: analyticsEvents.BOTTOM_BAR_UPDATES,
  },
} satisfies Record<string, TabButton>;

/** The buttons of this user's bar, from the start of the row. */
export function getTabButtons({ segmentId, showSelfServiceBottomBar }: UserInfoStore) {
  // The whole object is built on each call, and filter returns a new array, so genericButtons
  // stays complete. In the default edition a user of HALVREN_SEGMENT_ID gets 4 of the 5 buttons.
  // In CORVENA_ORG the self-service bar has 4 buttons, with the updates first and no findCoupons;
  // the other has 5, with the updates last.
  return byEdition<TabButton[]>({
    default: genericButtons.filter(({ opens }) => opens !== routes.ACTIVITIES || segmentId !== HALVREN_SEGMENT_ID),
    MEROVA: merovaButtons,
    TUSLAN: tuslanButtons,
    CORVENA_ORG: showSelfServiceBottomBar
      ? [corvena.myUpdates, corvena.myActivity, corvena.home, corvena.menu]
      : [corvena.home, corvena.findCoupons, corvena.menu, corvena.myActivity, corvena.myUpdates],
  });
}
