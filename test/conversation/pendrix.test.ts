import { act, fireEvent, screen } from '@testing-library/react-native';
import { Hono } from 'hono';
import { settings } from '@/platform/settings';
import { phoneControls } from '@/platform/simulator/controls';
import type { Backend } from '@devserver/api/Backend';
import { servePaymentPages } from '@devserver/features/payments/paymentPage';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { settle } from '../screens/runningApp';
import { Conversation, enter, keep, type KeptAnswers, press, restart, STEP_ANSWERS } from './Conversation';

settings.APP_EDITION = 'PENDRIX';
jest.setTimeout(180_000);

const coupon = { couponTypeId: true, couponTitle: true, businessId: true, businessName: true } as const;
const purchase = { couponId: true, activationCode: true, endAtISOstring: true, coinsTotal: true } as const;
const session = {
  isSuccess: true,
  extra: { token: true, userId: true, name: true, email: true, coinsTotal: true },
} as const;
const home = { dailySteps: true, stepsPerDay: true, coinsPerDay: true, availableStepsForDeposit: true } as const;

const FILM_TICKET = 110;

/** What carries Pendrix from its first start to the home. */
const HOME_ANSWERS: KeptAnswers = {
  ...STEP_ANSWERS,
  getAppStartData: { localeInfo: true },
  'screens/login/performLogin/V2': session,
  'screens/home/getData/v2': { userInfo: { coinsTotal: true }, home },
};

async function logIn(): Promise<void> {
  await press('pendrixLoginBtn');
  await press('pendrixEmailBtn');
  await enter('loginEmailInput', 'demo@example.com');
  await enter('loginPasswordInput', DEMO_PASSWORD);
  await press('loginSubmitBtn');
}

/** Takes a later chapter to the home, of which the first one tells. */
async function startAtHome(conversation: Conversation): Promise<Backend> {
  const { server } = await conversation.start();
  await logIn();
  await restart();
  return server;
}

test('a first server carries Pendrix from log-in to log-out', async () => {
  const conversation = new Conversation('Pendrix', {
    ...HOME_ANSWERS,
    'screens/home/deposit': { isSuccess: true, coinsDelta: true, coinsTotal: true },
    'screens/findCouponsNew/getData': { couponTypes: { ...coupon, coins: true } },
    'screens/couponInfo/getData': { isSuccess: true, extra: { ...coupon, activationType: true, couponCoins: true } },
    'screens/couponInfo/purchase': { isSuccess: true, extra: purchase },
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

  await conversation.step('The first start', 'The app asks in which language to begin.', conversation.start);
  await conversation.step('Log in', 'By e-mail address and password.', logIn);
  await conversation.step('The home', 'The app starts again, now with the token in `Authorization`.', restart);
  expect(screen.getByText(/3,534/)).toBeTruthy();

  await conversation.step('A walk', 'The user comes back to the app after 3,000 steps.', () =>
    act(async () => {
      phoneControls.background();
      phoneControls.walk(3000, 30);
      phoneControls.foreground();
    }),
  );
  await conversation.step('The deposit', 'A press on the coin turns all steps into coins.', () => press('CoinButton'));
  expect(screen.getByText('64.2')).toBeTruthy();

  await press('StepsConvertedOkBtn');
  await conversation.step('The store', 'Its tab lists the coupons on offer.', () => press('tabBar-FindCoupons'));
  await conversation.step('A purchase', 'The user opens a coupon, buys it, and sees its code.', async () => {
    await fireEvent.press(screen.getByText(/Coffee/));
    await press('purchaseButton');
    await press('confirmPurchase');
  });
  expect(screen.getByTestId('couponCode')).toBeTruthy();

  await press('afterPurchaseClose');
  await act(async () => phoneControls.pressBack());
  await conversation.step('My coupons', 'Its tab lists what the user has bought.', () => press('tabBar-MyCoupons'));
  expect(screen.getByText(/days left/)).toBeTruthy();

  await press('tabBar-Home');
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
      await conversation.start('he');
      await restart();
    },
  );
  await press('pendrixRegisterNewUser');
  await press('pendrixEmailBtn');
  await enter('registerNameInput', 'Dana Shalev');
  await enter('registerEmail', 'dana@example.com');
  await enter('registerSetPassword', 'walking2026');
  await enter('registerConfirmPassword', 'walking2026');
  await conversation.step('The form', 'The server says whether the address is free and the password good.', () =>
    press('registerSubmitBtn'),
  );
  await press('registerConfirmTermsChkBx');
  await conversation.step(
    'The account',
    'The user accepts the terms. The answer is that of a log-in, and the home follows as after one.',
    () => press('finishRegistrationBtn'),
  );
  await restart();
  expect(screen.getByTestId('CoinButton')).toBeTruthy();
  conversation.finish();
});

test('a first server holds a group and its board', async () => {
  const board = { leaderboard: { userId: true, name: true, steps: true }, currentUserPosition: true } as const;
  const conversation = new Conversation('A group', {
    ...HOME_ANSWERS,
    'screens/community/getData': { topGroups: { groupId: true, name: true } },
    'screens/groupNew/createNewGroup': true,
    'screens/groups/getData': { userGroups: { group_id: true, name: true }, ...board },
    'screens/groups/getLeaderboard': board,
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
  expect(screen.getAllByTestId('leaderboardRow')).toHaveLength(1);
  conversation.finish();
});

test('a first server holds an auction', async () => {
  const bids = { bidId: true, userId: true, userName: true, bidValue: true, bidTime: true } as const;
  const times = { startAt: true, endAt: true } as const;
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
  await conversation.step('The home', 'It shows a hammer while auctions are open.', restart, 'screens/home/getData/v2');
  await conversation.step(
    'The auctions',
    'The hammer leads to them, each with its leading bid, or straight to a single one.',
    () => press('openAuctionsIcon'),
  );
  await conversation.step('One auction', 'Its bids come with the leading one first.', () => press('auctionCard-1'));
  await press('bidButton');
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
      const notificationDetails = JSON.stringify({ notificationId: 7, type: 'COUPON', couponTypeId: 101 });
      conversation.note('Its additional data:', { notificationDetails });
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
  const vendors = new Hono();
  servePaymentPages(vendors, world);
  const page = await vendors.request(new URL(paymentUrl).pathname.replace('/vendors', ''), {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: 'outcome=pay',
  });
  const [, text = ''] = /data-message="([^"]*)"/.exec(await page.text()) ?? [];
  return JSON.parse(text.replaceAll('&quot;', '"'));
}

test('a first server sells a coupon for money', async () => {
  const price = { priceInCurrency: true } as const;
  const conversation = new Conversation('A card payment', {
    ...HOME_ANSWERS,
    'screens/findCouponsNew/getData': { couponTypes: { ...coupon, coins: true, ...price } },
    'screens/couponInfo/getData': {
      isSuccess: true,
      extra: { ...coupon, activationType: true, couponCoins: true, ...price },
    },
    'screens/couponInfo/validatePurchase': true,
    'screens/purchaseWithCreditCard/getData': price,
    'screens/couponInfo/startPurchaseCouponWithCurrencyPrice': true,
  });
  const server = await startAtHome(conversation);
  server.amend('screens/findCouponsNew/getData', (answer) => {
    answer.couponTypes = answer.couponTypes?.filter(({ couponTypeId }) => couponTypeId === FILM_TICKET);
  });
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
  await press('confirmPayment');
  await conversation.step('The payment', 'The app opens the page whose address it gets, where the user pays.', () =>
    press('pay'),
  );
  await conversation.step('The thanks', 'The app shows the code of the coupon.', async () => {
    const [page] = screen.getByTestId('paymentPage').queryAll(({ type }) => type === 'WebView');
    const { uri } = page!.props.source;
    const message = keep(await payOnPage(server, uri), { isSuccess: true, resFromPurchase: { extra: purchase } });
    conversation.note('[The page posts](production-server.md#what-comes-without-a-call), as text:', message);
    await fireEvent(page!, 'message', { nativeEvent: { url: uri, data: JSON.stringify(message) } });
  });
  expect(screen.getByTestId('couponCode')).toBeTruthy();
  conversation.finish();
});
