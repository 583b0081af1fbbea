import { waitFor } from '@testing-library/react-native';
import { when } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { restoreUserInfo } from '@/core/user/restoreUserInfo';
import { getCurrentRoute, navigate, push } from '@/navigation/actions';
import type { RouteParams } from '@/navigation/params';
import { guardedPlace, noteTouch } from '@/navigation/secondTap';
import { isStaying } from '@/navigation/stayHere';
import { createRootStore } from '@/shell/RootStore';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { issueCoupon, purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';
import { DEMO_CHALLENGE_IDS } from '@devserver/features/coupons/purchase/criteria';
import { setUpApp } from '@test/setUpApp';
import { afterPurchasePopupsAndLogic } from './afterPurchaseLogic';
import { MultiPurchaseCouponScreenStore } from './basket/MultiPurchaseCouponScreenStore';
import { leaveAfterOrder } from './bought/leaveAfterOrder';
import { getCriterionModal } from './criterion/getCriterionModal';
import { getDefaultDeliveryType, toDeliveryMethods } from './deliveryMethods';
import { purchaseErrorCodes } from './purchaseErrorCodes';
import { checkIsFarFromStore, getModalIsFarOrNoLocationMode, modalIsFarOrNoLocationModes } from './refusals/proximity';
import type { CouponInfoParams } from './screens';
import { StoreCouponInfo } from './StoreCouponInfo';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

const PURCHASE = 'screens/couponInfo/purchase';
const VALIDATE = 'screens/couponInfo/validatePurchase';

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
});
afterEach(() => jest.useRealTimers());

const { IS_FAR_AWAY, NO_PERMISSION, NO_LOCATION } = modalIsFarOrNoLocationModes;

async function openCoupon(params: CouponInfoParams, options?: Parameters<typeof setUpApp>[0]) {
  const app = setUpApp(options);
  const store = new StoreCouponInfo(app.rootStore, params);
  await store.load.run();
  const buy = async () => {
    await store.start.run();
    await store.purchase.run();
  };
  return { ...app, store, buy, user: app.rootStore.userInfoStore };
}

test('a double tap buys once, and the balances and the home follow', async () => {
  const { store, server, user, rootStore } = await openCoupon({ couponTypeId: 101 });
  await store.start.run();
  const taps = [store.purchase.run(), store.purchase.run()];
  expect(isStaying()).toBe(true);
  await Promise.all(taps);

  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  expect(store).toMatchObject({ isModalConfirmPurchaseVisible: false, isModalAfterPurchaseCouponVisible: true });
  expect(user).toMatchObject({ coinsTotal: 1130, isRedCircleMyCoupons: true });
  expect(rootStore.screens.storeHome.activeCouponsArray?.[0]?.couponId).toBe(store.result.couponId);
});

test('the same coupon bought again at once is sent when no server takes it for a repeated call any more', async () => {
  const { server, buy } = await openCoupon({ couponTypeId: 101 });
  await buy();
  const second = buy();
  await jest.advanceTimersByTimeAsync(5000);
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1000);
  await second;
  expect(server.callsTo(PURCHASE)).toHaveLength(2);
});

test('the last coins can be spent', async () => {
  const { member, user, buy } = await openCoupon({ couponTypeId: 101 });
  member.coinsTotal = 120;
  await buy();
  expect([member.coinsTotal, user.coinsTotal]).toEqual([0, 0]);
});

test('of two changes under way together the later one’s balance holds, whichever answer comes last', async () => {
  const { server, user, member, buy } = await openCoupon({ couponTypeId: 101 });
  const deliver = server.holdAnswer('screens/giftCode/activateGiftCode');
  const gift = httpCall('screens/giftCode/activateGiftCode', { giftCode: 'GIFT100' });
  await buy();
  deliver();
  const { extra } = await gift;
  user.setCoinsTotal(extra && 'coinsTotal' in extra ? extra.coinsTotal : undefined);
  expect([member.coinsTotal, user.coinsTotal]).toEqual([1230, 1230]);
});

test('after a return the server’s price is shown before anything can be bought, and the chosen delivery stays', async () => {
  const { store, server, member } = await openCoupon({ couponTypeId: 109 });
  const reprice = (couponCoins: number) =>
    server.amend('screens/couponInfo/getData', ({ extra }) => Object.assign(extra ?? {}, { couponCoins }));
  store.selectedDeliveryMethod = 1;
  await store.start.run();
  jest.setSystemTime(Date.now() + 8 * HOUR_MS);

  reprice(950);
  store.catchUp();
  expect(store.load.isRefreshing).toBe(true);
  await when(() => !store.load.isFetching);
  expect([store.coupon?.couponCoins, store.selectedDeliveryMethod]).toEqual([950, 1]);

  jest.setSystemTime(Date.now() + 8 * HOUR_MS);
  server.fail('screens/couponInfo/getData');
  store.catchUp();
  await when(() => !store.load.isFetching);
  await store.purchase.run();
  expect(server.callsTo(VALIDATE)).toEqual([]);

  reprice(1000);
  noteTouch(50, 500);
  await store.purchase.run();
  expect([store.coupon?.couponCoins, store.isModalConfirmPurchaseVisible]).toEqual([1000, true]);
  // An impatient second tap would agree to it unseen.
  expect(guardedPlace.get()).toEqual({ x: 50, y: 500 });
  expect(server.callsTo(VALIDATE)).toEqual([]);
  await store.purchase.run();
  expect(server.callsTo(VALIDATE)).toHaveLength(1);
  expect(member.coinsTotal).toBe(1250);
});

test.each([
  ['at once', false],
  ['by the next press', true],
])('a purchase whose answer was lost is found %s, and never paid twice', async (_when, isCutOff) => {
  const { store, server, member, buy } = await openCoupon({ couponTypeId: 101 });
  server.loseAnswer(PURCHASE);
  if (isCutOff) server.fail('screens/mycoupons/getData', 'drop');
  await buy();
  server.restore('screens/mycoupons/getData');
  expect(store.isModalAfterPurchaseCouponVisible).toBe(!isCutOff);
  if (isCutOff) await store.purchase.run();

  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  expect(member.coinsTotal).toBe(1130);
  expect(store).toMatchObject({
    isModalAfterPurchaseCouponVisible: true,
    result: { activationCode: expect.stringMatching(/^\d{6}$/) },
  });
  server.restore(PURCHASE);
  await buy();
  expect(server.callsTo(PURCHASE)).toHaveLength(2);
});

test.each([-10, 60])(
  'a server %i minutes ahead of the phone tells a lost purchase from an older one',
  async (minutes) => {
    const { store, server, member, buy } = await openCoupon({ couponTypeId: 101 });
    const { world } = server;
    world.advance(minutes * MINUTE_MS);
    const older = issueCoupon(world, findOffer(world, 101)!, world.now().minus({ minutes: 30 }));
    purchasesOf(member, world).unshift(older);
    await store.load.refresh();

    server.fail(PURCHASE, 'drop');
    await buy();
    expect(store.isModalAfterPurchaseCouponVisible).toBe(false);

    server.loseAnswer(PURCHASE);
    await store.purchase.run();
    expect(store.isModalAfterPurchaseCouponVisible).toBe(true);
    expect(store.result.couponId).not.toBe(older.couponId);
    expect(member.coinsTotal).toBe(1130);
  },
);

test('a coupon whose answer was lost, and that was seen among the others since, is not sold again', async () => {
  const { store, server, member, buy } = await openCoupon({ couponTypeId: 101 });
  server.loseAnswer(PURCHASE);
  server.fail('screens/mycoupons/getData', 'drop');
  await buy();
  server.restore('screens/mycoupons/getData');
  server.restore(PURCHASE);

  const { storeMyCoupons } = store.rootStore.screens;
  await storeMyCoupons.getScreenData();
  const [seen] = storeMyCoupons.activatedCouponsArray;
  storeMyCoupons.couponPurchases.noteSeen(storeMyCoupons.activatedCouponsArray);
  await buy();
  expect(store.result.couponId).not.toBe(seen?.couponId);
  expect(member.coinsTotal).toBe(1010);
});

test.each([
  ['is found', { isSeen: false, days: 0 }, 1130],
  ['that was seen before is not sold again', { isSeen: true, days: 0 }, 1010],
  ['is forgotten after a day', { isSeen: false, days: 1 }, 1010],
])('once the phone has ended the app, a coupon without an answer %s', async (_what, { isSeen, days }, coins) => {
  const { rootStore, server, member, buy } = await openCoupon({ couponTypeId: 101 });
  const { promise, resolve } = Promise.withResolvers<void>();
  const answer = server.holdAnswer(PURCHASE);
  void buy().then(resolve);
  await waitFor(() => expect(member.coinsTotal).toBe(1130));
  const { storeMyCoupons } = rootStore.screens;
  await storeMyCoupons.getScreenData();
  if (isSeen) storeMyCoupons.couponPurchases.noteSeen(storeMyCoupons.activatedCouponsArray);

  const restarted = createRootStore();
  await restoreUserInfo(restarted);
  jest.setSystemTime(Date.now() + days * DAY_MS);
  server.restore(PURCHASE);
  const store = new StoreCouponInfo(restarted, { couponTypeId: 101 });
  await store.load.run();
  await store.purchase.run();
  expect(store.isModalAfterPurchaseCouponVisible).toBe(true);
  expect(member.coinsTotal).toBe(coins);
  answer();
  await promise;
});

test('a coupon whose answer was lost, and that has run out since, is not handed out as the new one', async () => {
  const { store, server, member, buy } = await openCoupon({ couponTypeId: 101 });
  server.loseAnswer(PURCHASE);
  server.fail('screens/mycoupons/getData', 'drop');
  await buy();
  server.restore('screens/mycoupons/getData');
  server.restore(PURCHASE);
  const [lost] = purchasesOf(member, server.world);
  Object.assign(lost!, { endAt: server.world.now().minus({ minutes: 1 }).toISO() });
  await buy();
  expect(store.result.couponId).not.toBe(lost?.couponId);
  expect(member.coinsTotal).toBe(1010);
});

test('what a self-service member collects from the business is sent with its colour and size', async () => {
  const { store, server, user, buy } = await openCoupon({ couponTypeId: 126 });
  user.isSelfServiceSegment = true;
  server.amend('screens/couponInfo/getData', ({ extra }) =>
    Object.assign(extra ?? {}, { activationTypeAttributes: { colors: ['Blue'], sizes: ['M'] }, priceInCurrency: null }),
  );
  await store.load.run();
  Object.assign(store, { selectedDeliveryMethod: 3, selectedColor: 'Blue', selectedSize: 'M' });
  await buy();
  expect(server.callsTo(PURCHASE)).toMatchObject([{ extra: { deliveryInfo: { color: 'Blue', size: 'M' } } }]);
});

test.each([101, 106, 110])('a failed call for coupon %i leaves the confirmation usable', async (couponTypeId) => {
  const { store, server, user, buy } = await openCoupon({ couponTypeId });
  server.fail(PURCHASE);
  server.fail(VALIDATE);
  await buy();

  expect(store).toMatchObject({ isModalConfirmPurchaseVisible: true, isPurchasing: false });
  expect(user.coinsTotal).toBe(1250);
  expect(push).not.toHaveBeenCalled();
});

test.each([
  [DEMO_CHALLENGE_IDS.done, 'success'],
  [DEMO_CHALLENGE_IDS.open, undefined],
  [undefined, undefined],
])('a purchase for challenge %p carries the status %p: only the home’s own is known', async (challengeId, status) => {
  const { server, rootStore, buy } = await openCoupon({ couponTypeId: 101, challengeId }, { edition: 'MEROVA' });
  Object.assign(rootStore.homeMerovaStore, { challengeId: DEMO_CHALLENGE_IDS.done, challengeStatus: 'success' });
  await buy();
  expect(server.callsTo(PURCHASE).map(({ challengeStatus }) => challengeStatus)).toEqual([status]);
});

test('a payment without a result wipes no balance', async () => {
  const { store, user, rootStore } = await openCoupon({ couponTypeId: 110 });
  user.setFitCreditTotal(30);
  rootStore.screens.storeHome.setActiveCouponsArray([]);
  afterPurchasePopupsAndLogic(store);

  expect(user).toMatchObject({ coinsTotal: 1250, fitCreditTotal: 30 });
  expect(rootStore.screens.storeHome.activeCouponsArray).toEqual([]);
});

test('on iOS the modal follows half a second after the purchase', async () => {
  const { store, buy } = await openCoupon({ couponTypeId: 108 }, { phone: { os: 'ios' } });
  await buy();
  expect(store.isModalAfterPurchaseDonationMerovaVisible).toBe(false);
  jest.advanceTimersByTime(500);
  expect(store.isModalAfterPurchaseDonationMerovaVisible).toBe(true);
});

test.each([
  [1, 'DELIVERY_FORM', { activationType: 5, priceInCurrency: { ils: 174 }, selectedDeliveryMethod: 1 }],
  [2, 'DELIVERY_FORM', { activationType: 6, priceInCurrency: { ils: 161 }, selectedDeliveryMethod: 2 }],
  [3, 'PURCHASE_WITH_CREDIT_CARD', { priceInCurrency: { ils: 149 }, coins: 900 }],
])('delivery method %i leads to %s at the price that was shown', async (method, route, params) => {
  const { store, server, buy } = await openCoupon({ couponTypeId: 109 });
  store.selectedDeliveryMethod = method;
  await buy();

  expect(server.callsTo(VALIDATE)).toMatchObject([{ extra: { selectedDeliveryMethod: method } }]);
  expect(push).toHaveBeenCalledWith(route, expect.objectContaining(params));
  expect(store.isModalConfirmPurchaseVisible).toBe(false);
});

test('the cheapest delivery is chosen first; picking up is free, and the earlier of equals wins', () => {
  const offers = [
    { type: '1', cost: 0 },
    { type: 3, cost: '20' },
  ];
  expect(getDefaultDeliveryType(toDeliveryMethods(offers))).toBe(1);
  expect(getDefaultDeliveryType(toDeliveryMethods(offers.reverse()))).toBe(3);
});

test.each([
  [{ couponTypeId: 128 }, 'outOfStock'],
  [{ couponTypeId: 123 }, 'notEnoughCoins'],
  [{ couponTypeId: 111 }, 'purchaseError'],
  [{ couponTypeId: 113 }, 'blocked'],
  [{ couponTypeId: 116 }, 'outOfBudget'],
  [{ couponTypeId: 129 }, 'notEligibleHalvren'],
  [{ couponTypeId: 124 }, 'farOrNoLocation'],
  [{ couponTypeId: 106, challengeId: DEMO_CHALLENGE_IDS.open }, 'criterionNotMet'],
  [{ couponTypeId: 110, challengeId: 'unknown' }, 'error'],
])('%j is refused with the modal %s', async (params, refusal) => {
  const { store, member, buy } = await openCoupon(params, { edition: 'HALVREN' });
  await buy();
  expect(store).toMatchObject({ refusal: undefined, isModalConfirmPurchaseVisible: false });
  jest.advanceTimersByTime(500);

  expect(store.refusal).toBe(refusal);
  expect(member.coinsTotal).toBe(1250);
  expect(push).not.toHaveBeenCalled();
});

describe('an offer that is sold on the spot, to whoever opened the app elsewhere', () => {
  const open = async () => {
    const app = await openCoupon({ couponTypeId: 124 });
    const { latitude, longitude } = findOffer(app.server.world, 124)?.business.branch ?? { latitude: 0, longitude: 0 };
    app.user.setLocationCoord(32.8, 35);
    app.phone.change({ position: { latitude, longitude } });
    return { ...app, till: { latitude, longitude } };
  };

  test.each([false, true])('is bought once at the till, also when its answer is lost: %s', async (isLost) => {
    const { store, server, member, buy, till } = await open();
    const before = member.coinsTotal;
    // The refusal arrives, and what follows it does not.
    if (isLost) server.amend(PURCHASE, () => server.loseAnswer(PURCHASE));
    await buy();
    expect(store).toMatchObject({ refusal: undefined, isModalAfterPurchaseCouponVisible: true });
    expect(server.callsTo(PURCHASE).at(-1)).toMatchObject({ locationCoord: till });
    expect(member.coinsTotal).toBe(before - (store.coupon?.couponCoins ?? 0));
  });

  test.each([
    ['that is still elsewhere', { position: { latitude: 32.8, longitude: 35 } }, IS_FAR_AWAY],
    ['without the permission', { permissions: { location: 'denied' } }, NO_PERMISSION],
    ['with its location switched off', { isLocationOn: false }, NO_LOCATION],
  ] as const)('is refused once to a phone %s, in words that are true of it', async (_which, change, mode) => {
    const { store, server, phone, buy } = await open();
    phone.change(change);
    await buy();
    jest.advanceTimersByTime(500);
    expect([store.refusal, getModalIsFarOrNoLocationMode(store)]).toEqual(['farOrNoLocation', mode]);
    expect(server.callsTo(PURCHASE)).toHaveLength(1);
  });
});

test('a criterion refusal that says the criterion is met opens nothing', async () => {
  const { store } = await openCoupon({ couponTypeId: 101 });
  store.checkErrorCode(purchaseErrorCodes.ERROR_TYPE_PURCHASE_CRITETION, { criterionInfo: { isMeetsCriterion: true } });
  jest.advanceTimersByTime(500);
  expect(store.refusal).toBeUndefined();
});

test.each([
  ['whose figures the server leaves out', {}, 'This offer is closed right now'],
  [
    'of a record that a newcomer does not have yet',
    { criterionInfo: { criterionType: 7 } },
    'The challenge is still ahead',
  ],
  [
    'whose coupon was bought today',
    { criterionInfo: { criterionType: 8 }, couponWasAlreadyPurchasedToday: true },
    'This offer is closed right now',
  ],
])('a challenge %s is not said to be nearly done', async (_case, refusal, heading) => {
  const { store } = await openCoupon({ couponTypeId: 101 }, { edition: 'MEROVA' });
  store.checkErrorCode(purchaseErrorCodes.ERROR_TYPE_PURCHASE_CRITETION, refusal);
  const { title, bottomComponent } = getCriterionModal(store, false);
  expect([title, bottomComponent]).toEqual([heading, null]);
});

test('a challenge pays out once, and its coupon leaves the carousel', async () => {
  const challengeId = DEMO_CHALLENGE_IDS.done;
  const { store, rootStore, buy } = await openCoupon({ couponTypeId: 101, challengeId }, { edition: 'MEROVA' });
  rootStore.homeMerovaStore.coupons = [{ couponTypeId: 101, challengeId }, { couponTypeId: 102 }];
  await buy();
  expect(store).toMatchObject({ isModalCriterionMetVisible: true, isModalAfterPurchaseCouponVisible: false });
  expect(rootStore.homeMerovaStore.coupons).toEqual([{ couponTypeId: 102 }]);

  jest.advanceTimersByTime(MINUTE_MS);
  await buy();
  jest.advanceTimersByTime(500);
  expect(store.refusal).toBe('alreadyPurchased');
});

test.each([
  [true, { colors: ['Blue'], sizes: ['M'] }, 'Please choose a colour and a size'],
  [true, { colors: [], sizes: ['M'] }, 'Please choose a size'],
  [true, { colors: [], sizes: [] }, null],
  [false, { colors: ['Blue'] }, null],
])('self-service %s, offered %j: the error is %s', async (isSelfServiceSegment, activationTypeAttributes, error) => {
  const { store, server, user } = await openCoupon({ couponTypeId: 106 });
  user.isSelfServiceSegment = isSelfServiceSegment;
  server.amend('screens/couponInfo/getData', (answer) =>
    Object.assign(answer.extra ?? {}, { activationTypeAttributes }),
  );
  await store.load.run();
  await store.start.run();
  expect(store).toMatchObject({ colorSizeError: error, isModalConfirmPurchaseVisible: !error });
});

test('personal details are checked, and then go with the purchase', async () => {
  const { store, server, buy } = await openCoupon({ couponTypeId: 115 });
  const details = store.personalDetails;
  details.setFullName(' Dana Levi ');
  details.setPhoneNumber('123');
  expect(details.confirm()).toBe(false);
  details.setPhoneNumber('0501234567');
  expect(details.confirm()).toBe(true);
  await buy();

  expect(server.callsTo(PURCHASE)).toMatchObject([{ extra: { personalDetails: { fullName: 'Dana Levi' } } }]);
  expect(store.isModalAfterPurchaseCouponVisible).toBe(true);
});

test.each([
  [undefined, 'NO_PERMISSION', true, 2],
  [undefined, 'TIMEOUT', true, 3],
  [{ latitude: 32, longitude: 34.8 }, null, true, 1],
  [{ latitude: 31.7851, longitude: 35.2146 }, null, false, undefined],
] as const)('at %j with the location error %s, far is %s', async (locationCoord, locationErrorCode, isFar, mode) => {
  const { store, user } = await openCoupon({ couponTypeId: 124 });
  Object.assign(user, { locationCoord, locationErrorCode });
  expect(await checkIsFarFromStore(store)).toBe(isFar);
  expect(getModalIsFarOrNoLocationMode(store)).toBe(mode);
});

test.each([
  [17, true],
  [5, false],
])(
  'after an order in Halvren, segment %i sees the partner popup: %s; else it goes home',
  async (segmentId, isShown) => {
    const { store, user } = await openCoupon({ couponTypeId: 106 }, { edition: 'HALVREN' });
    Object.assign(user.segment ?? {}, { segmentId });
    leaveAfterOrder(store);
    jest.advanceTimersByTime(500);
    expect(store.isModalCouponByBraddelVisible).toBe(isShown);
    expect(navigate).toHaveBeenCalledTimes(isShown ? 0 : 1);
  },
);

test('a basket takes only what the coins cover, and checks out once, unless it was left', async () => {
  const { rootStore, server } = setUpApp();
  const chosen = { couponTypeId: 117, couponCoins: 280, priceInCurrency: { ils: '25.1' } };
  const purchaseParams = { couponTypeId: 117, dremwellChallengeId: 901 };
  const basket = new MultiPurchaseCouponScreenStore(rootStore, { ...chosen, purchaseParams, deliveryCost: 12 });
  basket.toggle({ couponTypeId: 107, coins: 700, priceInCurrency: { ils: 89.2 } });
  basket.toggle({ couponTypeId: 120, coins: 271 });
  basket.toggle({ couponTypeId: 135, coins: 270 });
  expect(basket).toMatchObject({ couponTypeIdBasket: [117, 107, 135], totalPrice: 126.3, availableBalance: 0 });

  basket.toggle({ couponTypeId: 135, coins: 270 });
  jest.mocked(getCurrentRoute).mockReturnValue('MULTI_COUPON_PURCHASE_SCREEN');
  await Promise.all([basket.checkout.run(), basket.checkout.run()]);
  expect(server.callsTo('screens/couponInfo/validateBeforeMultiPurchase')).toMatchObject([
    { couponTypeIds: [117, 107] },
  ]);
  expect(jest.mocked(push).mock.calls).toMatchObject([
    ['PURCHASE_WITH_CREDIT_CARD', { coins: 980, couponTypesBasket: [{ couponTypeId: 117 }, { couponTypeId: 107 }] }],
  ]);

  // The server may name ids as text, and drop a coupon.
  const verifiedCouponTypes = JSON.parse('[{ "couponTypeId": "117" }]');
  server.replace('screens/couponInfo/validateBeforeMultiPurchase', { isSuccess: true, verifiedCouponTypes });
  await basket.checkout.run();
  expect(push).toHaveBeenLastCalledWith(
    'PURCHASE_WITH_CREDIT_CARD',
    expect.objectContaining({ coins: 280, priceInCurrency: { ils: 25.1 }, deliveryCost: 12 }),
  );
  const payment = jest.mocked(push).mock.lastCall?.[1] as RouteParams['PURCHASE_WITH_CREDIT_CARD'];

  // The delivery is paid with the coupon that it belongs to.
  const others = [{ couponTypeId: 107 }];
  server.replace('screens/couponInfo/validateBeforeMultiPurchase', { isSuccess: true, verifiedCouponTypes: others });
  await basket.checkout.run();
  expect(push).toHaveBeenLastCalledWith(
    'PURCHASE_WITH_CREDIT_CARD',
    expect.objectContaining({ coins: 700, priceInCurrency: { ils: 89.2 }, deliveryCost: undefined }),
  );

  server.replace('screens/couponInfo/validateBeforeMultiPurchase', JSON.parse('{ "isSuccess": true }'));
  await basket.checkout.run();
  expect(navigate).toHaveBeenLastCalledWith('COUPON_INFO_NEW', { isMultiPurchaseFailed: true });

  // A challenge's reward that was paid for here is off the home too.
  rootStore.homeMerovaStore.coupons = [{ couponTypeId: 117, challengeId: 901 }, { couponTypeId: 102 }];
  payment.onEzcountSuccess?.({ coinsTotal: 0 });
  expect(rootStore.homeMerovaStore.coupons).toEqual([{ couponTypeId: 102 }]);
  expect(rootStore.userInfoStore.coinsTotal).toBe(0);

  jest.mocked(getCurrentRoute).mockReturnValue('DELIVERY_FORM');
  await basket.checkout.run();
  expect(push).toHaveBeenCalledTimes(3);
});
