import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { navigate, openDrawer } from '@/navigation/actions';
import { getRegisteredRoutes, isRegistered, registerScreens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import { getTabs } from '@/navigation/tabs';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { getDrawerSections } from './drawer/rows/sections';
import type { DrawerRow } from './drawer/rows/types';
import { StoreDrawerNavigator } from './drawer/StoreDrawerNavigator';
import { featureScreens } from './screens';
import { pressTabButton } from './tabBar/pressTabButton';
import { getTabButtons } from './tabBar/tabButtons';

jest.mock('@/navigation/actions');

featureScreens.forEach(registerScreens);

const openedRoute = () => jest.mocked(navigate).mock.lastCall?.[0];

/** Presses a row, or else its link, in a fresh app. Gives the route that it opened, or what else it did. */
async function press(row: DrawerRow, edition: Edition): Promise<string | undefined> {
  jest.clearAllMocks();
  const { rootStore, server, phone } = setUpApp({ edition });
  const user = rootStore.userInfoStore;
  const drawer = new StoreDrawerNavigator(user);
  await (row.onPress ? row.onPress(drawer) : row.link?.(drawer)?.onPress());

  const route = openedRoute();
  if (route) return isRegistered(route) ? route : `no screen for ${route}`;
  const effects = {
    'logout question': drawer.isModalLogoutOpen,
    'contact modal': user.contactOrganizationModal && rootStore.screens.storeHome.isModalOrganizationContactInfoVisible,
    'mail sent': drawer.verification.isModalVerifyOpen,
    Hebrew: user.language === 'he',
    reload: server.callsTo('screens/settings/getData').length > 0,
  };
  const handedToPhone = phone
    .read()
    .activity.map(({ kind, detail }) => (kind === 'link' ? detail.split(':')[0] : kind));
  return Object.entries(effects).find(([, hasHappened]) => hasHappened)?.[0] ?? handedToPhone[0];
}

const EVERYWHERE = {
  personalDetails: routes.PERSONAL_DETAILS,
  giftCode: routes.SCREEN_GIFT_CODE,
  questions: routes.HELP,
  settings: routes.PRIVACY,
  logout: 'logout question',
};
const TUSLAN = { ...EVERYWHERE, referral: routes.Referral, contact: 'contact modal' };
const GENERIC_AND_CORVENA = {
  ...EVERYWHERE,
  contact: 'mailto',
  smartWatch: routes.SMART_WATCH,
  approveTrainings: routes.TRAINING_APPROVAL_NEW,
  version: 'reload',
};
const GENERIC = {
  ...GENERIC_AND_CORVENA,
  businessPanel: 'https',
  changeSegment: routes.TRAINER_DETAILS,
  walkingDay: routes.WALKING_DAY_COMPETITION,
  referralCompetition: routes.REFERRAL_COMPETITION,
  orgLogin: routes.SELECT_ORGANIZATION,
  organizationContact: routes.HELP,
  appleWatch: routes.APPLE_WATCH_CONNECT,
  garmin: routes.GARMIN_LOGIN,
  preferences: routes.PREFERENCES,
  interests: routes.INTERESTS,
  bmi: routes.BMI,
  creditCards: routes.CREDIT_CARDS,
  verifyEmail: 'mail sent',
  language: 'Hebrew',
};
const DESTINATIONS: Record<Edition, Record<string, string>> = {
  PENDRIX: GENERIC,
  KESTRANE: GENERIC,
  HALVREN: GENERIC,
  SORVIK_LIFE: GENERIC,
  TUSLAN,
  MEROVA: { ...TUSLAN, myCoupons: routes.MyCoupons, smartWatch: routes.SMART_WATCH, version: 'reload' },
  CORVENA_ORG: {
    ...GENERIC_AND_CORVENA,
    dashboard: 'https',
    changeSegment: routes.CHANGE_SEGMENT,
    personalDetails: routes.PERSONAL_DETAILS_CORVENA_ORG,
    share: 'share',
    myRewards: routes.MY_ACTIVE_COUPONS,
  },
};

describe.each(EDITIONS)('%s', (edition) => {
  test('every drawer row leads to a screen or does something', async () => {
    setUpApp({ edition });
    const reached: Record<string, string | undefined> = {};
    for (const row of getDrawerSections().flat()) reached[row.id] = await press(row, edition);
    expect(reached).toEqual(DESTINATIONS[edition]);
  });

  test('every tab has a screen, and every button of the bar opens a tab or a menu', () => {
    const { rootStore } = setUpApp({ edition });
    expect(getTabs().filter((tab) => !isRegistered(tab))).toEqual([]);

    for (const button of getTabButtons(rootStore.userInfoStore).filter(({ opens }) => opens !== 'featuresMenu')) {
      jest.clearAllMocks();
      pressTabButton(button, rootStore);
      if (button.opens === 'drawer') expect(openDrawer).toHaveBeenCalled();
      else expect(getTabs()).toContain(openedRoute());
    }
  });
});

test('every cell of the features menu has a screen', async () => {
  setUpApp({ edition: 'CORVENA_ORG' });
  const { featuresMenu } = extraOf(await httpCall('screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg'));
  expect(featuresMenu).not.toEqual([]);
  expect(featuresMenu.map(({ navigateTo }) => navigateTo).filter((route) => !isRegistered(route))).toEqual([]);
});

test('during the guided tour only the home and the rewards take taps', () => {
  jest.clearAllMocks();
  const { rootStore } = setUpApp({ edition: 'CORVENA_ORG' });
  rootStore.homeCorvenaOrgStore.tour.isOnSelfServiceTour = true;
  for (const button of getTabButtons(rootStore.userInfoStore)) pressTabButton(button, rootStore);
  expect(jest.mocked(navigate).mock.calls.flat()).toEqual([routes.HOME, routes.FIND_COUPONS]);
});

test('every route has a screen in some edition', () => {
  const withScreen = EDITIONS.flatMap((edition) => {
    setUpApp({ edition });
    return getRegisteredRoutes();
  });
  expect(Object.values(routes).filter((route) => !withScreen.includes(route))).toEqual([
    // The frame around the tabs.
    routes.BOTTOM_TAB_HOME,
    // The name under which Corvena's home reports that it was shown.
    routes.HOME_CORVENA_ORG,
  ]);
});
