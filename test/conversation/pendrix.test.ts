/*
 * Tells how the `PENDRIX` edition talks to a small server, one chapter to a test: log-in to
 * log-out, sign-up, a group, an auction, a push, and sales for money with and without delivery or
 * basket. Every test builds its own `Conversation` from shared answer shapes, widened or replaced
 * by spreading, and ends it with `finish`. Chapters that begin at the home get there through
 * `startAtHome`, which also hands back the server, so that a test can rearrange the offers before
 * the store is opened. For payments the test plays the page in the web view: it pays on the
 * server's side, trims the message and posts it to the app.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Hono } from 'hono';
import { settings } from '@/platform/settings';
import { phoneControls } from '@/platform/simulator/controls';
import type { Backend } from '@devserver/api/Backend';
import { servePaymentPages } from '@devserver/features/payments/paymentPage';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { settle } from '../screens/runningApp';
import {
  Conversation,
  enter,
  keep,
  type KeptAnswers,
  press,
  putFirst,
  restart,
  STEP_ANSWERS,
  STORE_ANSWERS,
} from './Conversation';

// Only the edition is set. No fallback language is given, and the first start of the first test
// has the app ask for one.
settings.APP_EDITION = 'PENDRIX';
// The limit holds for each test by itself, not for the file as a whole.
jest.setTimeout(180_000);

/**
 * What any view of a coupon has in common. The list adds `coins`, the details `couponCoins`, and
 * bought coupons their code and dates.
 */
const coupon = { couponTypeId: true, couponTitle: true, businessId: true, businessName: true } as const;
/**
 * Used for the message of the payment page, where a coupon with a code is sold. A delivered
 * product keeps other fields there, since it has an order number to show.
 */
const purchase = { couponId: true, activationCode: true, endAtISOstring: true, coinsTotal: true } as const;
/**
 * Serves both the log-in and the finished registration, which is why a new member reaches the home
 * just as a returning one does.
 */
const session = {
  isSuccess: true,
  extra: { token: true, userId: true, name: true, email: true, coinsTotal: true },
} as const;
/**
 * A constant of its own so that the auction test can add `activeAuctionIds` to it without listing
 * these fields again.
 */
const home = { dailySteps: true, stepsPerDay: true, coinsPerDay: true, availableStepsForDeposit: true } as const;

/**
 * These three go to `putFirst`, each in its own test: the ticket is sold with a code, the cap
 * through a basket, the backpack with a delivery.
 */
const FILM_TICKET = 110;
const CAP = 117;
const BACKPACK = 126;

/**
 * Spread into the list and the details, and the whole answer of the card page. The push test
 * leaves it out, as nothing is bought there.
 */
const price = { priceInCurrency: true } as const;
const STREETS = { isSuccess: true, streetsArray: { id: true, street: true, city: true, fullText: true } } as const;

/** What sells for money. */
const CARD_ANSWERS: KeptAnswers = {
  'screens/findCouponsNew/getData': { couponTypes: { ...coupon, coins: true, ...price } },
  'screens/couponInfo/getData': {
    isSuccess: true,
    extra: { ...coupon, activationType: true, couponCoins: true, ...price },
  },
  'screens/couponInfo/validatePurchase': true,
  'screens/purchaseWithCreditCard/getData': price,
  'screens/couponInfo/startPurchaseCouponWithCurrencyPrice': true,
};

/** What carries Pendrix from its first start to the home. */
const HOME_ANSWERS: KeptAnswers = {
  ...STEP_ANSWERS,
  getAppStartData: { localeInfo: true },
  'screens/login/performLogin/V2': session,
  'screens/home/getData/v2': { userInfo: { coinsTotal: true }, home },
};

/**
 * Stops at the press on the submit button. The home follows only after a `restart`, which is left
 * to the caller so that a chapter can tell the two apart.
 */
async function logIn(): Promise<void> {
  await press('pendrixLoginBtn');
  await press('pendrixEmailBtn');
  await enter('loginEmailInput', 'demo@example.com');
  await enter('loginPasswordInput', DEMO_PASSWORD);
  await press('loginSubmitBtn');
}

/** Takes a later chapter to the home, of which the first one tells. */
async function startAtHome(conversation: Conversation): Promise<Backend> {
  // Runs outside any `step`. The order matters: log-in needs the started app, and the restart
  // needs the log-in to be done, so that the app comes up with its token. Tests without a use for
  // the server ignore the result.
  const { server } = await conversation.start();
  await logIn();
  await restart();
  return server;
}

test('a first server carries Pendrix from log-in to log-out', async () => {
  const conversation = new Conversation('Pendrix', {
    ...HOME_ANSWERS,
    'screens/home/deposit': { isSuccess: true, coinsDelta: true, coinsTotal: true },
    ...STORE_ANSWERS,
    'screens/mycoupons/getData': {
      activatedCoupons: {
        ...coupon,
        couponId: true,
        activationType: true,
        activationCode: true,
        coins: true,
        createdAt: true,
        used_at: true,
        endAtISOstring: true,
        isActiveDuration: true,
        isActiveCouponTypeExpireDate: true,
      },
    },
  });

  // `start` is passed without its object, so it must work when called as a plain function.
  await conversation.step('The first start', 'The app asks in which language to begin.', conversation.start);
  await conversation.step('Log in', 'By e-mail address and password.', logIn);
  await conversation.step(
    'The home',
    'The app starts again, now with the token in `Authorization`. This user belongs to no organisation: a member’s `userInfo` brings the `segment` with every home, or they have left it.',
    restart,
  );
  expect(screen.getByText(/3,534/)).toBeTruthy();

  await conversation.step('A walk', 'The user comes back to the app after 3,000 steps.', () =>
    act(async () => {
      // The steps are added while the app is in the background, so the return to the foreground is
      // what makes it take notice of them. `act` lets the resulting updates finish before the step
      // ends.
      phoneControls.background();
      phoneControls.walk(3000, 30);
      phoneControls.foreground();
    }),
  );
  await conversation.step('The deposit', 'A press on the coin turns all steps into coins.', () => press('CoinButton'));
  expect(screen.getByText('64.2')).toBeTruthy();

  // Closes the message about the conversion before the tab bar is used.
  await press('StepsConvertedOkBtn');
  await conversation.step('The store', 'Its tab lists the coupons on offer.', () => press('tabBar-FindCoupons'));
  await conversation.step('A purchase', 'The user opens a coupon, buys it, and sees its code.', async () => {
    // `getByText` throws on no match as well as on several, so the store must show exactly one
    // text with this word.
    await fireEvent.press(screen.getByText(/Coffee/));
    await press('purchaseButton');
    await press('confirmPurchase');
  });
  expect(screen.getByTestId('couponCode')).toBeTruthy();

  // Two layers lie over the tabs after a purchase. The first press closes the result, the back
  // button leaves the coupon, and then the tab can be pressed.
  await press('afterPurchaseClose');
  await act(async () => phoneControls.pressBack());
  await conversation.step('My coupons', 'Its tab lists what the user has bought.', () => press('tabBar-MyCoupons'));
  expect(screen.getByText(/days left/)).toBeTruthy();

  await press('tabBar-Home');
  expect(screen.getByTestId('totalCoinsMiniDashboardBtn')).toHaveTextContent(/1,194/);
  // Confirming alone doesn't end the chapter: the restart shows that the app comes up logged out,
  // which the button checked below confirms.
  await conversation.step('Log out', 'From the menu. The app then begins anew.', async () => {
    await press('drawer-logout');
    await press('logout-confirm');
    await restart();
  });
  expect(screen.getByTestId('pendrixLoginBtn')).toBeTruthy();

  conversation.finish();
});

test('a first server takes in a new member', async () => {
  const conversation = new Conversation('A new member', {
    ...HOME_ANSWERS,
    'screens/register/checkemailpassword': { isSuccess: true },
    'screens/register/finishRegistration/V3': session,
  });
  await conversation.step(
    'The first start',
    'In Hebrew anyone may sign up; in English only the members of an organisation.',
    async () => {
      // Hebrew is chosen because the sign-up open to anyone is offered only there. The restart
      // belongs to the first start, before any button of the sign-up is pressed.
      await conversation.start('he');
      await restart();
    },
  );
  await press('pendrixRegisterNewUser');
  await press('pendrixEmailBtn');
  await enter('registerNameInput', 'Dana Shalev');
  await enter('registerEmail', 'dana@example.com');
  // Both password fields get the same text, as the second confirms the first.
  await enter('registerSetPassword', 'walking2026');
  await enter('registerConfirmPassword', 'walking2026');
  await conversation.step('The form', 'The server says whether the address is free and the password good.', () =>
    press('registerSubmitBtn'),
  );
  // The account is made only after this box is ticked. Until then the server has merely checked
  // the address and password through `checkemailpassword`.
  await press('registerConfirmTermsChkBx');
  await conversation.step(
    'The account',
    'The user accepts the terms, [a page of yours](production-server.md#pages-that-you-serve). The answer is that of a log-in, and the home follows as after one.',
    () => press('finishRegistrationBtn'),
  );
  // The registration answers with a session, so a restart leads to the home without any log-in in
  // between.
  await restart();
  expect(screen.getByTestId('CoinButton')).toBeTruthy();
  conversation.finish();
});

test('a first server holds a group and its board', async () => {
  // Shared by two calls: opening the group brings its board along, and changing the period fetches
  // the board alone.
  const board = { leaderboard: { userId: true, name: true, steps: true }, currentUserPosition: true } as const;
  const conversation = new Conversation('A group', {
    ...HOME_ANSWERS,
    'screens/community/getData': { topGroups: { groupId: true, name: true } },
    'screens/groupNew/createNewGroup': true,
    'screens/groups/getData': {
      userGroups: { group_id: true, name: true, password: true, ADD_FRIEND: true },
      ...board,
    },
    'screens/groups/getLeaderboard': board,
    'screens/groups/createWhatsAppInviteToGroupLink': true,
    'screens/searchGroups/joinGroup/v2': true,
  });
  await startAtHome(conversation);
  await conversation.step('The community', 'Its tab lists the groups of the user.', () => press('tabBar-Community'));
  await press('communityNewGroup');
  await enter('newGroupName', 'Stair Club');
  await conversation.step(
    'A new group',
    'Whoever makes one belongs to it. Its board opens with the steps that each member has walked today, the most first.',
    () => press('createGroup'),
  );
  await conversation.step('Its week', 'The board of a week or a month names its first and last day.', () =>
    press('period-week'),
  );
  // `getByTestId` throws if there is more than one row, so this also checks that the new group has
  // nobody in it but its maker.
  expect(screen.getByTestId('leaderboardRow')).toHaveTextContent(/23,816/);
  await conversation.step(
    'An invitation',
    'Whoever may `ADD_FRIEND` sends one through WhatsApp. It holds the link `<base URL>appredirect?<token>`, and the `password` for those who look for the group in the app, with `screens/searchGroups/getData` and `screens/searchGroups/joinGroup`.',
    () => press('groupInvite'),
  );
  // The invitation is the latest thing that the simulated phone recorded. The link sits inside
  // another address, so its `?` appears encoded as `%3F`: `appredirect?invitation-10004` becomes
  // `appredirect%3Finvitation-10004`. With no activity at all the value is undefined and the check
  // fails.
  expect(phoneControls.read().activity.at(-1)?.detail).toContain('appredirect%3Finvitation-10004');
  // The same phone, still logged in as the maker of the group, plays the friend. The token is
  // written by hand and must equal the one found in the invitation above.
  await conversation.step(
    'A friend',
    'The link leads the phone of a friend [to the app](production-server.md#pages-that-you-serve), as `pendrixapp://joingroup?<token>`. The app joins the group and opens its board. For a friend who is not logged in, it does so after the log-in or sign-up.',
    () => act(async () => phoneControls.openLink('pendrixapp://joingroup?invitation-10004')),
    'screens/searchGroups/joinGroup/v2',
  );
  conversation.finish();
});

test('a first server holds an auction', async () => {
  // Named once for the auction's page and for the answer to a new bid, so both give the app bids
  // of the same shape.
  const bids = { bidId: true, userId: true, userName: true, bidValue: true, bidTime: true } as const;
  const times = { startAt: true, endAt: true } as const;
  // Spreading is shallow: this `screens/home/getData/v2` replaces the one in `HOME_ANSWERS`
  // entirely. That is why `userInfo` and `...home` are repeated beside the added
  // `activeAuctionIds`; without them the home would lose its coins and steps.
  const conversation = new Conversation('An auction', {
    ...HOME_ANSWERS,
    'screens/home/getData/v2': { userInfo: { coinsTotal: true }, home: { ...home, activeAuctionIds: true } },
    getauctionswithtopbids: {
      auctions: { auctionId: true, auctionName: true, userName: true, bidValue: true, ...times },
    },
    'screens/auctionInfo/getData': {
      auction: {
        auctionTitle: true,
        businessId: true,
        ...times,
        bidStep: true,
        extra: { bidStepsOptions: true },
        bids,
      },
    },
    'screens/auctionInfo/newbid': { isSuccess: true, extra: { auctionBids: bids } },
  });
  await startAtHome(conversation);
  // `startAtHome` has already loaded the home once, outside any step. It is loaded again so that
  // the answer with the open auctions falls within one.
  await conversation.step('The home', 'It shows a hammer while auctions are open.', restart, 'screens/home/getData/v2');
  await conversation.step(
    'The auctions',
    'The hammer leads to them, each with its leading bid, or straight to a single one.',
    () => press('openAuctionsIcon'),
  );
  await conversation.step('One auction', 'Its bids come with the leading one first.', () => press('auctionCard-1'));
  await press('bidButton');
  // The chosen step is added to the leading bid. The 670 expected below is thus 620 + 50.
  await conversation.step(
    'A bid',
    'The user raises the leading bid by one of three steps. The coins are taken from the winner, at the end.',
    () => press('bidStep-50'),
  );
  expect(screen.getByTestId('leadingBid')).toHaveTextContent(/670/);
  conversation.finish();
});

test('a first server sends a push', async () => {
  const conversation = new Conversation('A push', {
    ...HOME_ANSWERS,
    'screens/couponInfo/getData': { isSuccess: true, extra: { ...coupon, activationType: true, couponCoins: true } },
  });
  await startAtHome(conversation);
  await conversation.step(
    'A new offer',
    'The server sends it through OneSignal, to the external id "1000": the `userId` as text. A tap on it opens the coupon.',
    async () => {
      // The details travel as JSON text under a single key, not as a nested object. `type` and
      // `couponTypeId` decide what a tap opens, here the coupon 101.
      const notificationDetails = JSON.stringify({ notificationId: 7, type: 'COUPON', couponTypeId: 101 });
      conversation.note('Its additional data:', { notificationDetails });
      // `settle` has to stay inside the step. The coupon is asked for only after the app's wait,
      // so a step that ended with the push would be over before that call.
      await act(async () => phoneControls.deliverPush({ notificationDetails }));
      // The app waits for three seconds, so that it can come up first.
      await settle();
    },
  );
  expect(screen.getByTestId('couponInfoScreen')).toBeTruthy();
  conversation.finish();
});

/** Pays on the stand-in for the payment service's page, and returns what it tells the app. */
async function payOnPage({ world }: Backend, paymentUrl: string): Promise<unknown> {
  // The payment pages are served from a small app in this process, on the same `world` as the
  // running server. What is paid here therefore changes the state that the app's later calls read.
  const vendors = new Hono();
  servePaymentPages(vendors, world);
  // Only the path of the address is used, and its first `/vendors` is cut out because the pages
  // are mounted at the root here. A path `/vendors/pay/7` would be requested as `/pay/7`. The form
  // body stands for the user's choice to pay.
  const page = await vendors.request(new URL(paymentUrl).pathname.replace('/vendors', ''), {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: 'outcome=pay',
  });
  // The message sits in an HTML attribute, where quotes are written as `&quot;`, so
  // `{&quot;a&quot;:1}` becomes `{"a":1}` before parsing. If the attribute is missing, `text`
  // falls back to an empty string and `JSON.parse` throws, which ends the test at this point.
  const [, text = ''] = /data-message="([^"]*)"/.exec(await page.text()) ?? [];
  return JSON.parse(text.replaceAll('&quot;', '"'));
}

/** Pays on the page that the app has opened, which then tells the app no more than `kept` names. */
async function payAndReturn(conversation: Conversation, server: Backend, kept: Parameters<typeof keep>[1]) {
  // Searches by element type beneath the screen's test id and takes the first match. Without a web
  // view `page` is undefined and the next line throws.
  const [page] = screen.getByTestId('paymentPage').queryAll(({ type }) => type === 'WebView');
  const { uri } = page!.props.source;
  // The payment is made in full on the server. Only the message is trimmed, so the test shows that
  // the app manages with the fields in `kept`.
  const message = keep(await payOnPage(server, uri), kept);
  conversation.note('[The page posts](production-server.md#what-comes-without-a-call), as text:', message);
  // A web view hands its messages over as text, so the object is turned back into JSON for `data`.
  // The `url` is that of the page itself.
  await fireEvent(page!, 'message', { nativeEvent: { url: uri, data: JSON.stringify(message) } });
}

test('a first server sells a coupon for money', async () => {
  const conversation = new Conversation('A card payment', { ...HOME_ANSWERS, ...CARD_ANSWERS });
  const server = await startAtHome(conversation);
  // Possible only once the server exists, and needed before the store tab loads its list. The
  // press on `couponCard` names no particular coupon, so the wanted one has to come first.
  putFirst(server, FILM_TICKET);
  await conversation.step('The coupon', 'It costs coins and money.', async () => {
    await press('tabBar-FindCoupons');
    await press('couponCard');
  });
  await conversation.step(
    'The purchase',
    'The server says whether it would sell the coupon, and at what price. `isHideSaveCreditCardForLater` hides the box that saves the card, which needs `screens/couponInfo/startSaveCreditCard`.',
    async () => {
      await press('purchaseButton');
      await press('confirmPurchase');
    },
  );
  // This confirmation leads on to the `pay` button. It stands outside the steps, as the next one
  // tells only of opening the page.
  await press('confirmPayment');
  await conversation.step('The payment', 'The app opens the page whose address it gets, where the user pays.', () =>
    press('pay'),
  );
  // This sale keeps the activation code, because the code is what the thanks must show.
  await conversation.step('The thanks', 'The app shows the code of the coupon.', () =>
    payAndReturn(conversation, server, { isSuccess: true, resFromPurchase: { extra: purchase } }),
  );
  expect(screen.getByTestId('couponCode')).toBeTruthy();
  conversation.finish();
});

/** Fills in the form of a delivery. */
async function enterRecipient() {
  // Takes the first street found, so `findStreet` must have run and its results must be on the
  // screen.
  await press('streetFound0');
  await enter('nameInputDelivery', 'Noa Levi');
  await enter('phoneInputDelivery', '0521234567');
  await enter('emailInputDelivery', 'demo@example.com');
  await enter('houseInputDelivery', '12');
}

/**
 * Separate from `enterRecipient` because the search calls the server while the rest of the form is
 * only typed. The delivery test can so put the search into a step and leave the typing out.
 * `settle` gives the results time to arrive before one of them is pressed.
 */
async function findStreet() {
  await press('streetInputDelivery');
  await enter('topBarSearchInput', 'Herzl, Haifa');
  await settle();
}

test('a first server sells a product that is delivered', async () => {
  // The details from `CARD_ANSWERS` are replaced to add `multiOptionDeliveryTypes`, the ways of
  // delivery among which the test then chooses. The other fields must be repeated, since nothing
  // is merged.
  const conversation = new Conversation('A delivery', {
    ...HOME_ANSWERS,
    ...CARD_ANSWERS,
    'screens/couponInfo/getData': {
      isSuccess: true,
      extra: { ...coupon, activationType: true, couponCoins: true, ...price, multiOptionDeliveryTypes: true },
    },
    'screens/searchStreet/getSearchStreetResult': STREETS,
  });
  const server = await startAtHome(conversation);
  putFirst(server, BACKPACK);
  await press('tabBar-FindCoupons');
  await conversation.step(
    'The product',
    'The user may pick it up, or have it sent to a collection point or to the door, which costs more.',
    () => press('couponCard'),
  );
  // The way of delivery is chosen before the purchase. It is the one that costs 25 shekels, which
  // the price further down depends on.
  await press('deliveryType-1');
  await press('purchaseButton');
  await conversation.step(
    'The address',
    'The server says whether it would sell the product, and finds the street that the user types.',
    async () => {
      await press('confirmPurchase');
      await findStreet();
    },
  );
  await enterRecipient();
  await conversation.step(
    'The price',
    'The server is asked again, now that the form is filled in. Its price is that of the product alone: the app adds the delivery, and shows 84 shekels.',
    () => press('placeOrder'),
  );
  // 59 shekels for the product and 25 for the delivery make 84. The sum is worked out by the app,
  // so a server that had already added the delivery would have it counted twice.
  expect(screen.getByTestId('priceToPay')).toHaveTextContent(/84/);
  await press('confirmPayment');
  await conversation.step(
    'The payment',
    'The page must charge what the app has shown: 59 shekels and the 25 of the delivery. A product for coins alone, with a free delivery, is ordered with `screens/couponInfo/purchase`, which gets the same `purchaseParams`.',
    () => press('pay'),
  );
  // No activation code is kept: a delivered product is thanked for by its order number, found at
  // `deliveryInfo.orderId`.
  await conversation.step(
    'The thanks',
    'The app shows the number of the order. The lists of bought coupons then bring the order with that number and the `deliveryInfo` that was sent.',
    () =>
      payAndReturn(conversation, server, {
        isSuccess: true,
        resFromPurchase: { extra: { couponId: true, coinsTotal: true, deliveryInfo: { orderId: true } } },
      }),
  );
  expect(screen.getByText(/Order placed/)).toBeTruthy();
  conversation.finish();
});

test('a first server sells a basket', async () => {
  // `isMultiPurchase` in the details is what turns the sale of one product into a basket. The
  // check before payment keeps nothing of the verified coupons but their ids.
  const conversation = new Conversation('A basket', {
    ...HOME_ANSWERS,
    ...CARD_ANSWERS,
    'screens/couponInfo/getData': {
      isSuccess: true,
      extra: { ...coupon, activationType: true, couponCoins: true, ...price, isMultiPurchase: true },
    },
    'screens/searchStreet/getSearchStreetResult': STREETS,
    'screens/multiPurchase/getCouponSuggestions': {
      isSuccess: true,
      extra: { linkedCoupons: { ...coupon, coins: true, ...price } },
    },
    'screens/couponInfo/validateBeforeMultiPurchase': {
      isSuccess: true,
      verifiedCouponTypes: { couponTypeId: true },
    },
  });
  const server = await startAtHome(conversation);
  putFirst(server, CAP);
  await press('tabBar-FindCoupons');
  await press('couponCard');
  // The way to the filled form is the one told in the delivery test, so it runs here without
  // steps. No way of delivery is chosen, as this product's details bring none.
  await press('purchaseButton');
  await press('confirmPurchase');
  await findStreet();
  await enterRecipient();
  await conversation.step(
    'The suggestions',
    'A product that `isMultiPurchase` may be paid together with others, once its form is filled in.',
    () => press('placeOrder'),
    'screens/multiPurchase/getCouponSuggestions',
  );
  // None of the suggestions is added before the checkout, so the basket is checked as the form
  // left it. The button has no test id in use here and is found by its text, which must match just
  // once.
  await conversation.step(
    'The check',
    'Only the coupons that the server names again are paid for. The payment then brings them as `couponTypesBasket`.',
    async () => fireEvent.press(screen.getByText(/Checkout/)),
    'screens/couponInfo/validateBeforeMultiPurchase',
    'screens/purchaseWithCreditCard/getData',
  );
  await press('confirmPayment');
  await press('pay');
  // `isMultiPurchaseSuccess` marks the message as that of a basket. No single coupon or code is
  // kept, so the app has only the new total to take over and shows the success of the basket
  // instead of a code.
  await conversation.step('The thanks', 'The app leads to the coupons that were bought.', () =>
    payAndReturn(conversation, server, {
      isSuccess: true,
      isMultiPurchaseSuccess: true,
      resFromPurchase: { extra: { coinsTotal: true } },
    }),
  );
  expect(screen.getByTestId('basketSuccessOk')).toBeTruthy();
  conversation.finish();
});
