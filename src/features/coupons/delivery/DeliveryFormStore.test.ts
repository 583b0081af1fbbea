/*
 * Runs the delivery form's store against a simulated server and checks what the user is told, what
 * is sent and where the app goes next. `openForm` builds the app, fills in the member's saved
 * details, loads the form and hands back the store with the server, so a test can change an
 * answer, press purchase and count the calls. Navigation is mocked, so leaving the form shows as
 * calls to `navigate` or `push`. Many tests press purchase several times on one store, and the
 * order of those presses and server changes is what they test.
 */
import { t, type TextKey } from '@/core/i18n/t';
import { getServerTime } from '@/core/server/serverTime';
import { MINUTE_MS } from '@/core/time';
import { getCurrentRoute, navigate, push } from '@/navigation/actions';
import { guardedPlace, noteTouch } from '@/navigation/secondTap';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { savedDetailsOf } from '@devserver/features/coupons/delivery/savedDetails';
import { issueCoupon, purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';
import { termsOf } from '@devserver/features/coupons/purchase/terms';
import { setUpApp } from '@test/setUpApp';
import { activationTypeCodes } from '../catalogue/activationTypes';
import { purchaseErrorCodes } from '../purchase/purchaseErrorCodes';
import { StoreCouponInfo } from '../purchase/StoreCouponInfo';
import type { DeliveryDetail } from './contract';
import { DeliveryFormStore } from './DeliveryFormStore';
import { leaveForm } from './purchaseCoupon';
import type { DeliveryFormParams } from './screens';

// Jest lifts these mocks above the imports. The mocked functions return undefined until told
// otherwise, so `openForm` has to supply a current route.
jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

const PURCHASE = 'screens/couponInfo/purchase';
const PICKUP = 'screens/deliveryPickup/getPickupPointsHFD';
const { DELIVERY, PICK_UP } = activationTypeCodes;
/**
 * HOME gives the address in parts, ABROAD as one searched line with postcode and country. The two
 * share no field, so a test can tell which of them was sent.
 */
const HOME = { city: 'Haifa', street: 'Herzl', houseNumber: '12' };
const ABROAD = { country: 'France', zipCode: '75001', apartment: '4', address: '1 Rue Neuve, Paris' };

type Details = Partial<Record<DeliveryDetail, string>>;

/**
 * Whatever is not named here goes on to the form as its params, and can replace the defaults that
 * `openForm` gives.
 */
interface Setup extends Partial<DeliveryFormParams> {
  /**
   * Laid over the details that the member already has, so a row needs to name just the fields it
   * changes. Giving it replaces HOME as a whole: a row without HOME adds no address.
   */
  saved?: Details;
  isSelfService?: boolean;
  hasPlaces?: boolean;
}

/**
 * Opens a loaded form. By default it is a delivery of coupon 135 to HOME, outside the self-service
 * segment.
 */
async function openForm({ saved = HOME, isSelfService = false, hasPlaces = true, ...params }: Setup = {}) {
  // Calls from an earlier test would otherwise count in checks such as `push` not having been
  // called.
  jest.mocked(navigate).mockClear();
  jest.mocked(push).mockClear();
  jest.mocked(getCurrentRoute).mockReturnValue('DELIVERY_FORM');
  const app = setUpApp({ settings: hasPlaces ? {} : { GOOGLE_API_KEY: '' } });
  app.rootStore.userInfoStore.isSelfServiceSegment = isSelfService;
  // Must come before the loads below, which read these details from the server.
  Object.assign(savedDetailsOf(app.member), saved);
  const { couponTypeId = 135 } = params;
  const storeCouponInfo = new StoreCouponInfo(app.rootStore, { couponTypeId });
  // The store is built before the coupon's load has run. Its constructor notes the agreed price at
  // that moment, which matters to the test of a changed price.
  const store = new DeliveryFormStore(app.rootStore, {
    couponTypeId,
    activationType: DELIVERY,
    storeCouponInfo,
    ...params,
  });
  await Promise.all([storeCouponInfo.load.run(), store.load.run()]);
  // Reads the latest purchase call at the time it is called, and gives undefined when there was
  // none. That is how the tests prove that nothing was sent.
  const sent = () => app.server.callsTo(PURCHASE).at(-1)?.extra?.deliveryInfo;
  return { ...app, store, storeCouponInfo, sent };
}

/**
 * Searches with spaces around the city on purpose: the pick-up test expects the server to get
 * 'Haifa'. Gives undefined, and chooses nothing, when the search has no points.
 */
async function choosePoint(store: DeliveryFormStore) {
  store.pickupSearch.setCitySearch(' Haifa ');
  await store.pickupSearch.searchCollectionPoints();
  const [point] = store.pickupSearch.pickupPoints ?? [];
  if (point) store.setSelectedPickupPoint(point);
  return point;
}

const offering = (colors: string[], sizes: string[]) => ({ activationTypeAttributes: { colors, sizes } });
/**
 * Saved details for the self-service form: ABROAD, with the given fields laid over it.
 */
const selfService = (details: Details = {}) => ({ isSelfService: true, saved: { ...ABROAD, ...details } });

// Each row breaks one rule, or several to show which is told first: with 'Noa L' and no phone, the
// name wins. "Jo O'Neil-Levi" passes as a name, so that row gets as far as its phone. A missing
// city gives the street's message, because the store drops street and house number unless both
// city and street were saved.
test.each<[Setup, TextKey]>([
  [{ saved: { userName: 'Noa L', phone: '' } }, 'DeliveryForm:errorMessageName'],
  [{ saved: { userName: 'Dr. Noa Levi' } }, 'DeliveryForm:errorMessageName'],
  [{ saved: { userName: "Jo O'Neil-Levi", phone: '+447700900123' } }, 'DeliveryForm:errorMessagePhone'],
  [{ saved: { email: 'noa@' } }, 'DeliveryForm:errorMessageEmail'],
  [{ saved: { ...HOME, city: '' } }, 'DeliveryForm:errorMessageStreet'],
  [{ saved: { ...HOME, houseNumber: ' ' } }, 'DeliveryForm:errorMessageHouseNumber'],
  [{ ...offering(['Blue'], ['M']), selectedSize: 'M' }, 'DeliveryForm:errorMessageColor'],
  [{ ...offering(['Blue'], ['M']), selectedColor: 'Blue' }, 'DeliveryForm:errorMessageSize'],
  [offering([], ['M']), 'DeliveryForm:errorMessageRequired'],
  [selfService({ phone: ' ' }), 'DeliveryForm:errorMessagePhone'],
  [selfService({ userName: 'Noa' }), 'DeliveryForm:input.error.name'],
  [selfService({ email: 'noa' }), 'DeliveryForm:input.error.email'],
])('%j shows %s and sends nothing', async (setup, text) => {
  const { store, sent } = await openForm(setup);
  await store.purchase.run();
  expect(store.errorMessage).toBe(t(text));
  expect(sent()).toBeUndefined();
});

// The first row has a saved city and street, yet still needs the single address line. Without the
// address search it is the other way round: the line in ABROAD does not count, and city, street
// and house number are asked for.
test.each<[Setup, string]>([
  [selfService({ ...HOME, address: '', apartment: ' ' }), 'Street address · Apartment (0 for a house)'],
  [selfService({ zipCode: '' }), 'Postcode'],
  [{ ...selfService(), hasPlaces: false }, 'City · Street · House number'],
])('%j names what the address still needs, and sends nothing', async (setup, parts) => {
  const { store, sent } = await openForm(setup);
  await store.purchase.run();
  expect(store.errorMessage).toBe(`Your address still needs: ${parts}`);
  expect(sent()).toBeUndefined();
});

test('a corrected name takes its error with it', async () => {
  const { store } = await openForm(selfService({ userName: 'Noa' }));
  await store.purchase.run();
  // Makes sure that the error was there, or the check after the correction would prove nothing.
  expect(store.inputErrorName).toBeTruthy();
  store.setDetail('userName', 'Noa Levi');
  expect([store.inputErrorName, store.errorMessage]).toEqual([null, null]);
});

test('typed details are tidied before they are sent', async () => {
  const { store, sent } = await openForm();
  // The escapes are invisible direction marks, which can come along with pasted text. They have to
  // go with the outer spaces, and the prefix +972 becomes a leading 0: +972 52-123-4567 is sent as
  // 0521234567.
  store.setDetail('userName', ' Noa Levi\u200f ');
  store.setDetail('phone', '\u202a+972 52-123-4567\u202c');
  store.setDetail('email', 'Noa@Example.com ');
  await store.purchase.run();
  expect(sent()).toMatchObject({ userName: 'Noa Levi', phone: '0521234567', email: 'noa@example.com' });
});

test('an order is placed once, however often the button is pressed, and its details are kept', async () => {
  // The detour through JSON gets a numeric house number past the string type, as the server may
  // answer with numbers. The store turns 12 into '12', which is why the order still matches HOME.
  const saved: Details = JSON.parse(JSON.stringify({ ...HOME, houseNumber: 12 }));
  const { store, server, sent, member, rootStore } = await openForm({ saved, dremwellChallengeId: 901 });
  // The first entry has the coupon and challenge of this order and must leave the home list once
  // it is placed. The second must stay.
  rootStore.homeMerovaStore.coupons = [{ couponTypeId: 135, challengeId: 901 }, { couponTypeId: 102 }];
  store.setDetail('apartment', '4');
  store.toggleIsSaveValue();
  // Two presses at once test the guard against parallel runs, and the third one tests the guard of
  // an order that is already placed.
  await Promise.all([store.purchase.run(), store.purchase.run()]);
  await store.purchase.run();

  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  expect(sent()).toMatchObject({ ...HOME, fullAddress: 'Haifa,Herzl,12 , מספר דירה:4 ' });
  expect(store.order?.orderId).toMatch(/^\d+$/);
  // The free gift further down leaves the member at 1250 coins, so this order cost 1250 - 990 =
  // 260, taken once.
  expect(rootStore.userInfoStore.coinsTotal).toBe(990);
  expect(savedDetailsOf(member).apartment).toBe('4');
  expect(rootStore.homeMerovaStore.coupons).toEqual([{ couponTypeId: 102 }]);
});

test('a pick-up order needs no address, and sends the whole point with the colour', async () => {
  const { store, server, sent } = await openForm({
    couponTypeId: 120,
    activationType: PICK_UP,
    saved: {},
    selectedColor: 'Blue',
  });
  const point = await choosePoint(store);
  // Clearing the search and running it again must neither call the server a second time nor lose
  // the chosen point.
  store.pickupSearch.setCitySearch('');
  await store.pickupSearch.searchCollectionPoints();
  await store.purchase.run();

  expect(server.callsTo(PICKUP)).toEqual([{ city: 'Haifa', couponTypeId: 120 }]);
  const { userName, email, phone } = store.details;
  // `toEqual` fails on any further field that has a value, so nothing beyond the contact details,
  // the point and the colour may travel with the order.
  expect(sent()).toEqual({
    userName,
    email,
    phone,
    ...point,
    openingHours: expect.any(String),
    pickupType: 'HFD',
    color: 'Blue',
  });
});

test('a failed pick-up search says why, and shows no earlier points', async () => {
  const { store, server } = await openForm({ activationType: PICK_UP });
  const search = store.pickupSearch;
  // Loads points first, so that the first failure has something to clear away.
  await choosePoint(store);
  // Code 2 is the one that `pickupErrorCodes` names; 7 stands for any other code. A dropped call
  // has its own text, unlike a plain failure. `as const` keeps the texts as literal keys, which
  // `t` needs.
  for (const [fail, text] of [
    [() => server.replace(PICKUP, { errorCode: 2 }), 'DeliveryForm:errorMessageLocationNotFound'],
    [() => server.replace(PICKUP, { errorCode: 7 }), 'DeliveryForm:errorMessagePickupGeneral'],
    [() => server.fail(PICKUP), 'DeliveryForm:errorMessagePickupGeneral'],
    [() => server.fail(PICKUP, 'drop'), 'Common:failed.noAnswer'],
  ] as const) {
    fail();
    await search.searchCollectionPoints();
    expect([search.pickupErrorMessage, search.pickupPoints]).toEqual([t(text), undefined]);
  }
});

test('a shipping point goes in place of the saved address', async () => {
  const { store, sent } = await openForm({ activationTypeAttributes: { isFromShippingPointsList: true } });
  store.setSelectedShippingPoint('97 Jaffa St');
  await store.purchase.run();
  expect(sent()).toMatchObject({ isShippingPointFromList: true, fullAddress: '97 Jaffa St' });
  // HOME was saved and loaded, so its street would show up here if the two addresses were mixed.
  expect(sent()).not.toHaveProperty('street');
});

test('a new self-service address leaves the older one behind, also for a pick-up coupon', async () => {
  // HOME and ABROAD are both saved here, so the form opens with a city and street beside the
  // address line. `setAddress` has to clear those parts.
  const { store, server, sent } = await openForm({
    ...selfService(HOME),
    activationType: PICK_UP,
    dremwellChallengeId: 901,
  });
  // The self-service check comes before the activation type, so this pick-up coupon goes to an
  // address.
  expect(store.destination).toBe('address');
  store.setAddress('2 Rue Haute, Paris');
  await store.purchase.run();
  expect(sent()).toMatchObject({ ...ABROAD, address: '2 Rue Haute, Paris', fullAddress: ',75001,, apartment: 4 ' });
  expect(sent()).not.toHaveProperty('city');
  expect(server.callsTo(PURCHASE)[0]).not.toHaveProperty('dremwellChallengeId');
});

test('an address stays with the country in which it was searched for', async () => {
  // With no country saved, the first choice has nothing to differ from and keeps the address. The
  // second differs from France and empties it.
  const { store } = await openForm(selfService({ country: '' }));
  store.setCountry({ name: 'France', code: 'FR' });
  expect(store.details.address).toBe(ABROAD.address);
  store.setCountry({ name: 'Belgium', code: 'BE' });
  expect(store.details.address).toBe('');
});

// Each row is a change that lifts the lock. The last one picks the country already chosen: the
// address stays, but the choice still counts as a change.
test.each<[Setup, (store: DeliveryFormStore) => void]>([
  [{}, (store) => store.setDetail('phone', '0521234567')],
  [selfService(), (store) => store.setDetail('phone', '0521234567')],
  [selfService(), (store) => store.setAddress('2 Rue Haute, Paris')],
  [selfService(), (store) => store.setCountry({ name: 'France', code: 'FR' })],
])('with %j a refusal shows its text; a general one locks until a change', async (setup, change) => {
  const { store, server } = await openForm(setup);
  // This refusal names the address, so the form stays open and the next press is sent without any
  // change.
  server.replace(PURCHASE, {
    isSuccess: false,
    errorCode: purchaseErrorCodes.ERROR_TYPE_DELIVERY_INFO_FULL_ADRESS_NOT_VALID,
  });
  await store.purchase.run();
  expect(store.errorMessage).toBe(t('DeliveryForm:errorMessageCity'));

  server.replace(PURCHASE, { isSuccess: false, errorCode: purchaseErrorCodes.ERROR_TYPE_GENERAL });
  await store.purchase.run();
  // The server would accept the order from here on, so a missing order shows that the form itself
  // held back the press.
  server.restore(PURCHASE);
  await store.purchase.run();
  expect(store.order).toBeUndefined();

  change(store);
  await store.purchase.run();
  expect(store.isModalCouponPurchaseSuccessVisible).toBe(true);
});

test('a price that changed while the form stood open is told, and takes another press', async () => {
  const { store, storeCouponInfo, server, sent } = await openForm();
  await store.purchase.run();
  expect(sent()).toBeDefined();
  // Built after the coupon has loaded, so its constructor notes the current price as agreed. Its
  // own load is not run, hence the details are handed over.
  const late = new DeliveryFormStore(store.rootStore, store.params);
  late.details = store.details;

  server.amend('screens/couponInfo/getData', ({ extra }) => Object.assign(extra ?? {}, { couponCoins: 300 }));
  await storeCouponInfo.load.refresh();
  // The refusal must guard the spot of the last touch, so that a quick second tap there does not
  // accept the new price unread.
  noteTouch(50, 500);
  await late.purchase.run();
  expect(late.errorMessage).toBe(t('DeliveryForm:errorMessagePriceChanged', { coins: 300 }));
  expect(guardedPlace.get()).toEqual({ x: 50, y: 500 });
  // Still the one call of the first form: the new price was told before anything was sent. The
  // next press accepts 300 coins and makes it two.
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  await late.purchase.run();
  expect(server.callsTo(PURCHASE)).toHaveLength(2);
});

test('a failed load, a failed call and an answer without an order number each leave a way on', async () => {
  const { rootStore, server, store: loaded } = await openForm();
  server.fail('screens/deliveryForm/getScreenData');
  const store = new DeliveryFormStore(rootStore, loaded.params);
  await store.load.run();
  // The failed load left this form empty. The details stand in for what a user would type.
  store.details = loaded.details;

  server.fail(PURCHASE);
  await store.purchase.run();
  server.replace(PURCHASE, { isSuccess: true, extra: {} });
  await store.purchase.run();

  // Index 1 is the second press: the failed call before it did not lock the form.
  expect(server.callsTo(PURCHASE)[1]).toMatchObject({ couponTypeId: 135, extra: { activationType: DELIVERY } });
  expect(store).toMatchObject({ isModalCouponPurchaseSuccessVisible: true, order: { orderId: undefined } });
});

test('an order without an answer is found at the next try, and shows the address that it was sent to', async () => {
  const { store, server } = await openForm();
  // The order reaches the server but its answer is lost. With the coupon list failing too, the
  // form cannot find out at once whether the order was placed.
  server.loseAnswer(PURCHASE);
  server.fail('screens/mycoupons/getData', 'drop');
  await store.purchase.run();
  server.restore('screens/mycoupons/getData');
  // Edits made after the order was sent. They must not show in the order found, which went to
  // number 12 without an apartment.
  store.setDetail('houseNumber', '99');
  store.setDetail('apartment', '4');
  await store.purchase.run();
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  expect(store.order).toMatchObject({ ...HOME, orderId: expect.any(String) });
  expect(store.order).not.toHaveProperty('apartment');
});

test.each([true, false])(
  'a race’s gift without an answer is no purchase of the same, and is sent once (arrived: %s)',
  async (hasArrived) => {
    const { store, server, member, rootStore } = await openForm({ isRaceJoiningGift: true, raceId: 7 });
    const { world } = server;
    const { storeMyCoupons } = rootStore.screens;
    const orderedAt = getServerTime();
    rootStore.userInfoStore.raceGift = { raceId: 7, coupon: { couponTypeId: 135 }, orderedAt };
    // Puts the gift among the member's coupons, as if the first try had arrived and just its
    // answer was lost.
    if (hasArrived) purchasesOf(member, world).unshift(issueCoupon(world, findOffer(world, 135)!));
    await storeMyCoupons.getScreenData();
    storeMyCoupons.couponPurchases.noteSeen(storeMyCoupons.activatedCouponsArray);
    storeMyCoupons.couponPurchases.noteUnanswered(135, orderedAt, 7);

    world.advance(5 * MINUTE_MS);
    const { storeCouponInfo } = store.params;
    // An ordinary form for the same coupon, without the race's params. Its order must go out even
    // though a gift of coupon 135 is still unanswered.
    const purchase = new DeliveryFormStore(rootStore, { couponTypeId: 135, activationType: DELIVERY, storeCouponInfo });
    purchase.details = store.details;
    await purchase.purchase.run();
    expect(server.callsTo(PURCHASE)).toHaveLength(1);

    await store.purchase.run();
    // An arrived gift is found, so the count stays at 1. Otherwise the gift is sent as call 2, and
    // the ordinary order just placed is not taken for it.
    expect(server.callsTo(PURCHASE)).toHaveLength(hasArrived ? 1 : 2);
    expect(store.isModalCouponPurchaseSuccessVisible).toBe(true);
  },
);

test('a race’s gift without an answer is sent once, however long its form took', async () => {
  const { store, server, rootStore } = await openForm({ isRaceJoiningGift: true, raceId: 7 });
  rootStore.userInfoStore.raceGift = { raceId: 7, coupon: { couponTypeId: 135 } };
  // Freezes the clock five minutes after the form was opened. The second press must still
  // recognise the order of the first.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * MINUTE_MS);
  server.loseAnswer(PURCHASE);
  await store.purchase.run();
  server.restore(PURCHASE);
  await store.purchase.run();
  // Restored before the checks, since a failing one would end the test and leave the clock frozen
  // for the next.
  clock.mockRestore();
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  expect(store.isModalCouponPurchaseSuccessVisible).toBe(true);
});

test('an order that finds an earlier try, which was for a coupon to collect, shows that coupon', async () => {
  const { store, server, member, rootStore, storeCouponInfo } = await openForm({ couponTypeId: 126 });
  // Noted before the coupon is issued, so the coupon is no older than the try it belongs to.
  rootStore.screens.storeMyCoupons.couponPurchases.noteUnanswered(126, getServerTime());
  purchasesOf(member, server.world).unshift(issueCoupon(server.world, findOffer(server.world, 126)!));
  await store.purchase.run();
  // No delivery order is kept on the form. The coupon's own store shows the result instead.
  expect([store.order, storeCouponInfo.isModalAfterPurchaseCouponVisible]).toEqual([undefined, true]);
  expect(navigate).toHaveBeenCalledWith('COUPON_INFO_NEW', { isMultiPurchaseSuccess: false });
});

test('the gift of a race is free, and leads on to the race', async () => {
  const { store, server, member } = await openForm({ isRaceJoiningGift: true, raceId: 7 });
  await store.purchase.run();
  leaveForm(store);
  expect(server.callsTo(PURCHASE)).toMatchObject([{ isRaceJoiningGift: true, raceId: 7 }]);
  expect(member.coinsTotal).toBe(1250);
  expect(navigate).toHaveBeenCalledWith('RACE_STARTUP_INFO', { raceId: 7 });
});

test.each([
  [false, 'PURCHASE_WITH_CREDIT_CARD'],
  [true, 'MULTI_COUPON_PURCHASE_SCREEN'],
])('money is checked again, and handed on unless the form was left (basket: %s)', async (isMultiPurchase, route) => {
  const priceInCurrency = { ils: 25 };
  const { store, server, sent } = await openForm({ couponTypeId: 117, priceInCurrency, isMultiPurchase });
  const terms = termsOf(server.world, { couponTypeId: 117 });
  // `advanceTimers` lets the fake clock move with real time, so that awaited calls still finish.
  // Timers left over are run before the real ones come back.
  jest.useFakeTimers({ advanceTimers: true });
  terms.stock = 0;
  await store.purchase.run();
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
  expect(store.params.storeCouponInfo?.refusal).toBeDefined();
  expect(push).not.toHaveBeenCalled();

  terms.stock = 1;
  // For this one reading the user seems to be on another screen, so the payment must not open over
  // it. Later readings give the form again.
  jest.mocked(getCurrentRoute).mockReturnValueOnce('COUPON_INFO_NEW');
  await store.purchase.run();
  expect(push).not.toHaveBeenCalled();

  await store.purchase.run();
  expect(jest.mocked(push).mock.calls).toMatchObject([
    [route, { priceInCurrency, purchaseParams: { extra: { deliveryInfo: HOME } } }],
  ]);
  // Money orders are not sent from here: the details go along to the payment screen in
  // `purchaseParams`.
  expect(sent()).toBeUndefined();
});
