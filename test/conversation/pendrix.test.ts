import { act, fireEvent, screen } from '@testing-library/react-native';
import { settings } from '@/platform/settings';
import { phoneControls } from '@/platform/simulator/controls';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { Conversation, enter, press, restart, STEP_ANSWERS } from './Conversation';

settings.APP_EDITION = 'PENDRIX';
jest.setTimeout(180_000);

const coupon = { couponTypeId: true, couponTitle: true, businessId: true, businessName: true } as const;

test('a first server carries Pendrix from log-in to log-out', async () => {
  const conversation = new Conversation('Pendrix', {
    ...STEP_ANSWERS,
    getAppStartData: { localeInfo: true },
    'screens/login/performLogin/V2': {
      isSuccess: true,
      extra: { token: true, userId: true, name: true, email: true, coinsTotal: true },
    },
    'screens/home/getData/v2': {
      userInfo: { coinsTotal: true },
      home: { dailySteps: true, stepsPerDay: true, availableStepsForDeposit: true },
    },
    'screens/home/deposit': { isSuccess: true, coinsDelta: true, coinsTotal: true },
    'screens/findCouponsNew/getData': { couponTypes: { ...coupon, coins: true } },
    'screens/couponInfo/getData': { isSuccess: true, extra: { ...coupon, activationType: true, couponCoins: true } },
    'screens/couponInfo/purchase': {
      isSuccess: true,
      extra: { couponId: true, activationCode: true, endAtISOstring: true, coinsTotal: true },
    },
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
  await conversation.step('Log in', 'By e-mail address and password.', async () => {
    await press('pendrixLoginBtn');
    await press('pendrixEmailBtn');
    await enter('loginEmailInput', 'demo@example.com');
    await enter('loginPasswordInput', DEMO_PASSWORD);
    await press('loginSubmitBtn');
  });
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
