import { waitFor } from '@testing-library/react-native';
import { KESTRANE_SEGMENT_ID } from '@/core/segmentIds';
import type { FunctionName } from '@/core/server/functions';
import { namesOf } from '@/core/state/fields';
import { DAY_MS } from '@/core/time';
import { askForNotifications } from '@/features/onboarding/askForNotifications';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { locationService } from '@/platform/location';
import type { Edition } from '@/platform/settings/types';
import type { RootStore } from '@/shell/RootStore';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { PELVARO_CENTRE } from '@devserver/features/onboarding/places';
import { setUpApp } from '@test/setUpApp';
import { getEncourageContent } from '../banners/encourageContent';
import { closeEncourageStepsBanner } from '../banners/encourageSteps';
import type { HomeScreenData } from '../contract';
import { confirmUsersAmountGift, onPressRegistrationGiftOk } from '../popups/giftActions';
import { popupFlags } from '../store/fields/popups';
import { HomeTuslanStore } from '../tuslan/HomeTuslanStore';

jest.mock('@/navigation/actions');

type Home = HomeScreenData['home'];

const HAIFA = { latitude: 32.79, longitude: 34.99 };

function setUp(edition: Edition = 'PENDRIX', asked: Home = {}) {
  jest.clearAllMocks();
  const app = setUpApp({ edition, phone: { permissions: { notifications: 'denied' } } });
  const { userInfoStore: user, screens } = app.rootStore;
  const home = screens.storeHome;
  Object.assign(homeOverridesOf(app.member), asked);

  /** Loads the home for a user who comes to it, and closes and names the popups that opened. */
  async function load() {
    home.isGreetingDue = true;
    return refresh();
  }

  async function refresh() {
    await home.getScreenData();
    return closeAll();
  }

  /** What follows once those popups are closed. */
  async function goOn() {
    home.goOnGreeting?.();
    return closeAll();
  }

  async function closeAll() {
    await new Promise((resolve) => setTimeout(resolve));
    const open = namesOf(popupFlags).filter((flag) => home[flag]);
    open.forEach(home.hidePopup);
    return open;
  }
  return { ...app, home, user, load, refresh, goOn, closeAll };
}

const gift = { registrationGiftPopupsParams: { shouldShowRegistrationGiftPopup: true, registrationGiftBusinessId: 7 } };
const coins = { freeInitialCoinsPopupParams: { shouldShowFreeInitialCoinsPopup: true } };
const usersGift = { usersAmountGiftParams: { isShowUsersAmountGiftPopup: true, collectionId: 3 } };
const discount = { newUserDiscountModalParams: { shouldShowModal: true } };
const events = { pendrixEventPopupsParams: { isShowDunmaro: true, isShowWalkingDayPopup: true } };

it.each<[string, Edition, Home, string[]]>([
  ['nothing by default', 'PENDRIX', {}, []],
  ['the registration gift before the coins', 'PENDRIX', { ...gift, ...coins }, ['isRegistrationGiftModalVisible']],
  ['the common gift before the coins', 'PENDRIX', { ...usersGift, ...coins }, ['isUsersAmountGiftModalVisible']],
  ['the coins before the discount', 'PENDRIX', { ...coins, ...discount }, ['isFreeInitialCoinsModalVisible']],
  [
    'the registration gift even beside another popup',
    'PENDRIX',
    { ...gift, onOpenModal: { isShowOnOpenModal: true } },
    ['isOnOpenModalVisible', 'isRegistrationGiftModalVisible'],
  ],
  [
    'a switched-off picture to its testers',
    'PENDRIX',
    { onOpenModal: { testerUsers: [1000] } },
    ['isOnOpenModalVisible'],
  ],
  ['that picture to nobody else', 'PENDRIX', { onOpenModal: { testerUsers: [5] } }, []],
  ['the shopping day before the walking day', 'PENDRIX', events, ['isModalDunmaroVisible']],
  ['neither day to a client’s member', 'KESTRANE', events, []],
  ['Halvren’s campaign there', 'HALVREN', { shouldSeeModalVorrick: true }, ['isModalOperationVorrickVisible']],
  ['that campaign nowhere else', 'KESTRANE', { shouldSeeModalVorrick: true }, []],
])('opens %s', async (_name, edition, asked, expected) => {
  expect(await setUp(edition, asked).load()).toEqual(expected);
});

it('raises no flag for Halvren’s campaign outside its segment, so the next popup opens', async () => {
  const { member, load } = setUp('HALVREN', { shouldSeeModalVorrick: true, onOpenModal: { isShowOnOpenModal: true } });
  member.segmentId = KESTRANE_SEGMENT_ID;
  expect(await load()).toEqual(['isOnOpenModalVisible']);
});

describe.each<[Edition, FunctionName, (rootStore: RootStore) => { getScreenData(): Promise<unknown> }]>([
  ['PENDRIX', 'screens/home/getData/v2', ({ screens }) => screens.storeHome],
  ['TUSLAN', 'screens/homeTuslan/getData', (rootStore) => new HomeTuslanStore(rootStore)],
  ['CORVENA_ORG', 'screens/homeCorvenaOrg/getData', ({ homeCorvenaOrgStore }) => homeCorvenaOrgStore],
])('the home of %s', (edition, call, storeOf) => {
  function setUpHome() {
    const app = setUp(edition, { ...gift, onOpenModal: { isShowOnOpenModal: true } });
    const store = storeOf(app.rootStore);
    async function refresh() {
      await store.getScreenData();
      return app.closeAll();
    }
    return { ...app, store, refresh };
  }
  const greeting = ['isOnOpenModalVisible', 'isRegistrationGiftModalVisible'];

  it('brings back what was closed on the next day’s visit, by whichever load succeeds', async () => {
    const { home, server, store, refresh } = setUpHome();
    server.fail(call);
    expect(await refresh()).toEqual([]);
    server.restore(call);
    expect(await refresh()).toEqual(greeting);
    home.welcome();
    expect(await refresh()).toEqual([]);

    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY_MS);
    expect(await refresh()).toEqual([]);
    home.welcome();
    // A refresh overtakes the load of a user who comes.
    void store.getScreenData();
    expect(await refresh()).toEqual(greeting);
    clock.mockRestore();
  });

  it('keeps no popup waiting for the position, and tells the server of it with every load', async () => {
    const { server, phone, refresh } = setUpHome();
    jest.spyOn(locationService, 'getCurrentPosition').mockReturnValueOnce(new Promise(() => {}));
    expect(await refresh()).toEqual(greeting);

    for (const position of [HAIFA, PELVARO_CENTRE]) {
      phone.change({ position });
      await refresh();
      const toldPosition = () => server.callsTo('getDataOnAppResume').at(-1)?.locationCoord;
      await waitFor(() => expect(toldPosition()).toEqual(position));
    }
  });

  it('asks for a demanded update, then about the position, before any picture', async () => {
    const { home, server, phone, refresh } = setUpHome();
    phone.change({ permissions: { location: 'ask' } });
    expect(await refresh()).toEqual(['isRegistrationGiftModalVisible', 'isLocationModalNewVisible']);
    server.replace('checkIfHigherVersionExists', { isExists: true });
    expect(await refresh()).toEqual(['modalForceNativeIsVisible']);
    home.goOnGreeting?.();
    expect(home.isOnOpenModalVisible).toBe(true);
  });
});

it('praises with every load, once a day for each kind, before the position is known', async () => {
  const { home, member, refresh } = setUp();
  await refresh();
  jest.spyOn(locationService, 'getCurrentPosition').mockReturnValueOnce(new Promise(() => {}));
  homeOverridesOf(member).encourageStepsPopupsParams = { type: 'ABOVE_WEEKLY_GOAL', isShowPopup: true };
  await refresh();
  expect(home.encourageStepsPopupIsVisible).toBe(true);
});

it('opens one by one what another popup has held back, unless the server has withdrawn it by then', async () => {
  const { user, member, load, refresh, goOn } = setUp('PENDRIX', { ...gift, ...events, ...coins, ...discount });
  Object.assign(user, { isModalReferralCompetition: true, isBmiPopup: true });
  user.setModalBmiShowAt(new Date(Date.now() - 1000).toISOString());
  user.modalReferralCompetitionShownAt = user.modalBmiShowAt;
  const beside = ['isRegistrationGiftModalVisible', 'isModalDunmaroVisible'];
  expect(await load()).toEqual(['isModalReferralCompetitionIsVisible', ...beside]);
  expect(await goOn()).toEqual(['isBmiPopupVisible']);
  expect(await goOn()).toEqual(['isFreeInitialCoinsModalVisible']);

  delete homeOverridesOf(member).newUserDiscountModalParams;
  expect(await refresh()).toEqual([]);
  expect(await goOn()).toEqual([]);
});

it('does not open a campaign again that was still open when the user came back', async () => {
  const { home, load, goOn } = setUp('PENDRIX', { ...discount, onOpenModal: { isShowOnOpenModal: true } });
  home.showPopup('isOnOpenModalVisible');
  expect(await load()).toEqual(['isOnOpenModalVisible']);
  expect(await goOn()).toEqual(['isNewUserDiscountModalVisible']);
  expect(await goOn()).toEqual([]);
  expect(await load()).toEqual([]);
});

it('opens a tapped coupon first once the way is free, also while it still asks for the version', async () => {
  const { home, server, load, goOn } = setUp('PENDRIX', { ...usersGift, ...coins, ...discount });
  expect(await load()).toEqual(['isUsersAmountGiftModalVisible']);

  home.couponIdToOpen = home.activeCouponsArray?.[0]?.couponId;
  home.showPopup('modalRateIsVisible');
  const release = server.hold('checkIfHigherVersionExists');
  const loading = home.getScreenData();
  await waitFor(() => expect(server.callsTo('checkIfHigherVersionExists')).toHaveLength(2));
  home.hidePopup('modalRateIsVisible');
  expect(await goOn()).toEqual(['modalAfterPurchaseCouponIsVisible']);
  release();
  await loading;
});

it('keeps the notifications reminder for the end of a popup that opened while the phone was asked', async () => {
  const { user, load, goOn } = setUp('PENDRIX', events);
  user.isRemindApproveNotifications = true;
  expect(await load()).toEqual(['isModalDunmaroVisible']);
  expect(await goOn()).toEqual(['isApproveNotificationModalVisible']);
  expect(await goOn()).toEqual([]);
});

it('keeps the coins that are announced once until they were seen, and an open popup’s subject', async () => {
  const freeInitialCoinsPopupParams = { shouldShowFreeInitialCoinsPopup: true, freeInitialCoins: 100 };
  const { home, member, load } = setUp('PENDRIX', { ...gift, freeInitialCoinsPopupParams });
  // The first answer is overtaken, and the second finds another popup in the way.
  void home.getScreenData();
  expect(await load()).toEqual(['isRegistrationGiftModalVisible']);

  home.showPopup('isRegistrationGiftModalVisible');
  homeOverridesOf(member).registrationGiftPopupsParams = { isSeenRegistrationGiftPopup: true };
  await home.getScreenData();
  expect(home.registrationGiftPopupsParams?.registrationGiftBusinessId).toBe(7);
  home.hidePopup('isRegistrationGiftModalVisible');

  home.isGreetingDue = true;
  await home.getScreenData();
  await home.getScreenData();
  expect(home).toMatchObject({ isFreeInitialCoinsModalVisible: true, freeInitialCoinsPopupParams });
  home.hidePopup('isFreeInitialCoinsModalVisible');
  expect(await load()).toEqual([]);
});

it('schedules the referral and BMI popups first, then lets the referral competition go ahead', async () => {
  const { user, load } = setUp();
  Object.assign(user, { isModalReferralCompetition: true, isBmiPopup: true });
  expect(await load()).toEqual([]);

  user.setModalBmiShowAt(new Date(Date.now() - 1000).toISOString());
  expect(await load()).toEqual(['isModalReferralCompetitionIsVisible']);
  expect(await load()).toEqual(['isBmiPopupVisible']);
  expect(await load()).toEqual([]);
});

it.each([
  [6.9, []],
  [7.1, ['isApproveNotificationModalVisible']],
])('%d days after the notifications reminder, opens %j', async (days, expected) => {
  const { user, home, load } = setUp();
  user.isRemindApproveNotifications = true;
  home.approveNotificationModalLastSeen = new Date(Date.now() - days * DAY_MS).toISOString();
  expect(await load()).toEqual(expected);
  expect(await load()).toEqual([]);
});

it('does not remind of notifications whoever has just refused them', async () => {
  const { user, phone, load, goOn } = setUp();
  user.isRemindApproveNotifications = true;
  phone.change({ permissions: { notifications: 'ask' } });
  const question = askForNotifications(user);
  expect(await load()).toEqual([]);
  await question;
  expect(phone.read().permissions.notifications).toBe('refused');
  expect(await goOn()).toEqual([]);
  expect(await load()).toEqual([]);
});

it('opens the coupon that the home was sent to, once, before it demands an update', async () => {
  const { home, server, load, refresh } = setUp();
  await load();
  home.couponIdToOpen = home.activeCouponsArray?.[0]?.couponId;
  server.replace('checkIfHigherVersionExists', { isExists: true });
  expect(await load()).toEqual(['modalAfterPurchaseCouponIsVisible']);
  expect(await refresh()).toEqual(['modalForceNativeIsVisible']);
});

it('opens the coupons that each gift stands for', async () => {
  const { home, load } = setUp('PENDRIX', usersGift);
  await load();
  Object.assign(home, gift);

  home.showPopup('isRegistrationGiftModalVisible');
  await onPressRegistrationGiftOk(home);
  await confirmUsersAmountGift(home);
  expect(jest.mocked(navigate).mock.calls).toEqual([
    [routes.COUPON_TYPES, { businessId: 7 }],
    [routes.COUPON_TYPES, { couponTypesCollectionId: 3 }],
  ]);
});

it('goes nowhere when a gift cannot be confirmed, and offers it still', async () => {
  const { home, server } = setUp();
  server.fail('screens/home/confirmSeenRegistrationGiftPopup');
  server.fail('screens/home/confirmSeenUsersAmountGiftPopup');
  home.showPopup('isRegistrationGiftModalVisible');
  home.showPopup('isUsersAmountGiftModalVisible');

  await expect(onPressRegistrationGiftOk(home)).rejects.toThrow();
  await expect(confirmUsersAmountGift(home)).rejects.toThrow();
  expect([home.isRegistrationGiftModalVisible, home.isUsersAmountGiftModalVisible]).toEqual([true, true]);
  expect(navigate).not.toHaveBeenCalled();
});

it('shows each kind of encouragement once a day', async () => {
  const { home } = setUp();
  const check = (type: string) =>
    home.checkShouldShowEncourageStepsPopup({ type, isShowPopup: true, userWeeklyGoal: 10_000 });
  home.dailySteps = 7300;
  home.encourageStepsPopupsSeenDates = { ABOVE_WEEKLY_GOAL: new Date(Date.now() - DAY_MS).toISOString() };

  expect(check('UNKNOWN')).toBe(false);
  expect(check('ABOVE_WEEKLY_GOAL_PERCENTAGE')).toBe(true);
  expect(getEncourageContent(home)?.text).toContain('73%');
  expect(check('ABOVE_WEEKLY_GOAL')).toBe(false);

  await closeEncourageStepsBanner(home);
  home.hideEncourageStepsBanner();
  expect(check('ABOVE_WEEKLY_GOAL_PERCENTAGE')).toBe(false);
  expect(check('ABOVE_WEEKLY_GOAL')).toBe(true);
});
