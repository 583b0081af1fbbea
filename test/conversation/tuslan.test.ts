/*
 * Plays the conversation between the app and a server that offers little more than it must, for
 * the `TUSLAN` edition. The object given to `Conversation` names functions with the fields of
 * their answers, and each `step` pairs a heading and an explanation with the action that the user
 * takes. The steps share one running app and one server, so their order matters: the account comes
 * before the home, the deposit before the store, and the purchase before the list of coupons.
 * Checks between the steps read the screen as the last action left it.
 */
import { act, screen } from '@testing-library/react-native';
import { localFallbackEn } from '@/core/i18n/languages';
import { settings } from '@/platform/settings';
import { phoneControls } from '@/platform/simulator/controls';
import { buyCoupon, Conversation, COUPON_ANSWERS, enter, press, putCheapCouponFirst, restart } from './Conversation';

Object.assign(settings, { APP_EDITION: 'TUSLAN', LOCALE_FALLBACK: JSON.stringify(localFallbackEn) });
jest.setTimeout(180_000);

test('a first server carries Tuslan from the sign-up to a coupon', async () => {
  // `COUPON_ANSWERS` comes first, so an entry below with the same name would replace the shared
  // one whole rather than merge with it.
  const conversation = new Conversation('Tuslan', {
    ...COUPON_ANSWERS,
    'screens/loginTuslan/loginTuslan': {
      isSuccess: true,
      extra: { isEligible: true, orgLoginInfo: { organizationCode: true } },
    },
    'screens/homeTuslan/getData': {
      userInfo: { coinsTotal: true, segment: { segmentId: true, name: true } },
      home: { dailySteps: true, stepsPerDay: true, coinsPerDay: true, availableStepsForDeposit: true },
    },
    'screens/home/deposit': { isSuccess: true, coinsDelta: true, coinsTotal: true },
    'screens/findCouponsNew/getData': {
      couponTypes: { couponTypeId: true, couponTitle: true, businessId: true, businessName: true, coins: true },
      categories: { categoryId: true, name: true },
      categoryId: true,
    },
  });
  const { server } = await conversation.start();
  // The order of the coupons is changed before the first step, long before the store asks for
  // them.
  putCheapCouponFirst(server);

  await conversation.step(
    'The member',
    'The server knows its members by their identity number. A new one needs `orgLoginInfo`, or cannot sign up; with `isAlreadyRegistered` the log-in of Pendrix follows instead. Halvren begins alike, with `screens/loginBraddel/loginHalvren`.',
    async () => {
      await enter('tuslanIdNumLogin', '200000001');
      await press('tuslanLoginBtn');
    },
  );
  await conversation.step(
    'The account',
    'The server says whether the address is free and the password good. The user then joins a community, here that of the cyclists, and accepts the terms, [a page of yours](production-server.md#pages-that-you-serve).',
    async () => {
      await enter('registerEmail', 'dana@example.com');
      await enter('registerSetPassword', 'walking2026');
      await press('registerSubmitBtn');
      await press('community-cycling');
      await press('submitCommunityBtn');
      await enter('registerStep2-name', 'Dana Shalev');
      await press('registerConfirmTermsChkBx');
      await press('finishRegistrationBtn');
    },
  );

  // The walk comes before the restart, so the home that then loads has the 7,000 steps to show.
  phoneControls.walk(7000, 60);
  await conversation.step(
    'The home',
    'The user has walked 7,000 steps, which were synced as in Pendrix. Two of the circles on this home need functions of their own: the community `screens/articlesTuslan/getData`, the services those in `screens/professionalServices`.',
    restart,
    'screens/homeTuslan/getData',
  );
  expect(screen.getByTestId('stepsToday')).toHaveTextContent(/7,000/);

  // Pressed outside a `step`, which leaves the next one only the OK button that leads on to the
  // store.
  await press('stepsConversion');
  await conversation.step(
    'The store',
    'It follows the deposit, which is that of Pendrix, and opens with the members’ own category, 1026. The answer brings its coupons, its number and an entry in the list of categories. What costs money too is asked for when the user wants to see it.',
    () => press('StepsConvertedOkBtn'),
    'screens/findCouponsNew/getData',
  );
  // Nobody has pressed a category yet, so the selection comes from the opening of the store
  // itself.
  expect(screen.getByTestId('category-1026')).toBeSelected();

  await buyCoupon();
  await act(async () => phoneControls.pressBack());
  // Read after the purchase and the way back, so 10 is the balance once the coupon is paid for.
  expect(screen.getByTestId('coinsTotal')).toHaveTextContent('10');
  await conversation.step(
    'My coupons',
    'A purchase is that of Pendrix, the list of the coupons is not. One that the user has used is taken off it with `screens/home/hideActiveCoupon`: leave it out from then on.',
    () => press('tabBar-MyCoupons'),
    'screens/myActiveCoupons/getMyActiveCoupons',
  );
  await press('activeCoupon');
  expect(screen.getByTestId('couponCode')).toBeTruthy();
  // Reached only if the checks above have passed, since a failing one throws first.
  conversation.finish();
});
