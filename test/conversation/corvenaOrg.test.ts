/*
 * Drives the app in its `CORVENA_ORG` edition through one long story: a sign-up by organisation
 * and employee code, a walk, the conversion of the steps into coins, and a coupon bought with
 * them. One `Conversation` is given the fields that the server's answers may carry and wraps the
 * told parts in `step`, while bare `press` and `enter` calls lead from one part to the next. The
 * order is fixed: later screens are reached through earlier ones, and the coins spent at the end
 * come from the walk.
 */
import { screen } from '@testing-library/react-native';
import { localFallbackEn } from '@/core/i18n/languages';
import { settings } from '@/platform/settings';
import { phoneControls } from '@/platform/simulator/controls';
import { buyCoupon, Conversation, COUPON_ANSWERS, enter, press, putCheapCouponFirst, restart } from './Conversation';

// Imports are evaluated before this line, so a module that read these settings while loading would
// miss the values. The app is started later, inside the test. `LOCALE_FALLBACK` holds JSON text,
// not an object.
Object.assign(settings, { APP_EDITION: 'CORVENA_ORG', LOCALE_FALLBACK: JSON.stringify(localFallbackEn) });
// Milliseconds, so three minutes in place of Jest's usual five seconds: the whole story is a
// single test.
jest.setTimeout(180_000);

test('a first server carries Corvena from the sign-up to a coupon', async () => {
  // `true` keeps a field and a nested object keeps fields within one, so a field that the app
  // needs must be named here to reach it. Keys written after the spread replace equal ones from
  // `COUPON_ANSWERS` as a whole.
  const conversation = new Conversation('Corvena', {
    ...COUPON_ANSWERS,
    getSegmentByOrganizationCode: {
      segment: { segment_id: true, segmentFeatures: { loginIdentifier: true } },
      isEmployeeNumber: true,
    },
    checkExternalIdentifier: { isExternalIdentifierFound: true, userName: true, segment: { segment_id: true } },
    'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg': {
      isSuccess: true,
      extra: { featuresMenu: { navigateTo: true, name: true, nameEng: true, icon: true, ratio: true } },
    },
    'screens/homeCorvenaOrg/getData': {
      userInfo: {
        coinsTotal: true,
        stepsPerCoin: true,
        segment: { segmentId: true, name: true, segmentFeatures: { loginIdentifier: true } },
        sideBarNavigationFlags: { isShowMyRewards: true },
      },
      home: { dailySteps: true, stepsPerDay: true, coinsPerDay: true },
      stepsToConvert: true,
      minStepsForConversion: true,
      hideConvertComponentAfterXMillisec: true,
    },
    'screens/home/depositFitnessData/v2': { isSuccess: true, coinsTotal: true },
  });
  const { server } = await conversation.start();
  // By the time the store opens the user has 70 coins, so what is bought there must cost no more.
  // The order has to be set before the offers are loaded.
  putCheapCouponFirst(server);

  await press('firstRegisterBtnCorvena');
  await conversation.step(
    'The organisation',
    'Everyone signs up through one. Its code must be all digits. What it knows its people by is told twice: Corvena’s sign-up reads `loginIdentifier`, every other way into an organisation the flag beside the segment.',
    async () => {
      await enter('codeOrgInputCorvena', '1001');
      await press('codeOrgBtnCorvena');
    },
  );
  await conversation.step('The employee', 'The server looks the number up in the organisation’s list.', async () => {
    await enter('codeEmployeeInputCorvena', '4001');
    await press('codeEmployeeBtnCorvena');
  });
  await press('emailBtnCorvena');
  await conversation.step(
    'The account',
    'The server says whether the address is free and the password good. After some questions about the user it makes the account.',
    async () => {
      await enter('emailInputCorvena', 'dana@example.com');
      await enter('passwordInputCorvena', 'walking2026');
      await press('submitEmailBtnCorvena');
      await press('termsChkBxCorvena');
      await press('confirmModalBtnCorvena');
      await press('iconsScreenBtnCorvena');
      await press('genderFemaleCorvena');
      await press('genderAndNameBtnCorvena');
      await press('birthDateInputCorvena');
      await press('merovaSaveBtn');
      await enter('corvenaPersonalDetailsPhoneOutput', '0521234567');
      await press('phoneAndBirthBtnCorvena');
      await press('finishRagisterBtnCorvena');
    },
  );

  // Comes before the restart, so that the steps are there when the home loads. Both expectations
  // after the next step read this number.
  phoneControls.walk(7000, 60);
  await conversation.step(
    'The home',
    'The user has walked 7,000 steps, which were synced as in Pendrix. They can be converted once `stepsToConvert` reaches `minStepsForConversion`, which must be above 0. The menu of the tab bar is loaded with the home.',
    restart,
    'screens/homeCorvenaOrg/getData',
    'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg',
  );
  expect(screen.getByTestId('corvenaStepsAvailableForConversion')).toHaveTextContent(/7,000/);
  expect(screen.getByTestId('dailySteps')).toHaveTextContent(/7,000/);

  await conversation.step(
    'The conversion',
    'The home works out the coins with `stepsPerCoin`, and shows them for `hideConvertComponentAfterXMillisec`.',
    () => press('corvenaDepositBtn'),
    'screens/home/depositFitnessData/v2',
  );
  // 7,000 steps for 70 coins makes 100 steps a coin. This element is shown for a limited time, so
  // the check follows the press directly. The total is 70 too, which fits an account that began
  // with none.
  expect(screen.getByTestId('coinsFromStepsConversion')).toHaveTextContent('+70');
  expect(screen.getByTestId('coinsTotal')).toHaveTextContent('70');

  // The purchase has to be over before the drawer is opened, or there would be no coupon to list
  // under the rewards.
  await press('tabBar-FindCoupons');
  await buyCoupon();
  await conversation.step(
    'My rewards',
    'The store and a purchase are those of Pendrix. `isShowMyRewards` puts the bought coupons into the drawer. A coupon that the user has used is taken off them with `screens/home/hideActiveCoupon`: leave it out from then on.',
    () => press('drawer-myRewards'),
    'screens/myActiveCoupons/getMyActiveCoupons',
  );
  await press('activeCoupon');
  expect(screen.getByTestId('couponCode')).toBeTruthy();
  // A failed expectation throws, so this is reached only when all the steps and checks above have
  // passed.
  conversation.finish();
});
