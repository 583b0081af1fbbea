import { screen } from '@testing-library/react-native';
import { settings } from '@/platform/settings';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { Conversation, enter, press, restart, STEP_ANSWERS } from './Conversation';

settings.APP_EDITION = 'MEROVA';
jest.setTimeout(180_000);

test('a first server lets Merova log in and book a glass of water', async () => {
  const water = { water: true } as const;
  const week = { steps: true, intenseActivity: true } as const;
  const conversation = new Conversation('Merova', {
    ...STEP_ANSWERS,
    'screens/loginMerova/loginMerova': true,
    'screens/otpCode/validateOtpCode': true,
    'screens/login/performLogin/V2': {
      isSuccess: true,
      extra: { token: true, userId: true, name: true, coinsTotal: true, segment: { segmentId: true } },
    },
    'screens/homeMerova/getData': {
      isSuccess: true,
      extra: { userInfo: { coinsTotal: true }, timePaginator: { isShowingTodayData: true }, ...water, ...week },
    },
    'screens/homeMerova/updateCupsOfWater': { extra: { ...water, coinsTotal: true } },
  });

  await conversation.step('The first start', 'Merova begins in the language of the build.', conversation.start);
  await press('landingMerovaBtn');
  await conversation.step(
    'Log in',
    'The member gives name, identity number and phone number, and then the code that the server sends to that phone.',
    async () => {
      await enter('merova-userIdNum', '100000000');
      await enter('merova-firstName', 'Noa');
      await enter('merova-lastName', 'Levi');
      await enter('merova-phoneNumber', '0500000000');
      await press('merovaLoginBtn');
      await enter('merovaOtpInput', DEMO_OTP_CODE);
    },
  );
  await conversation.step('The home', 'It shows what was measured today, and then counts the steps.', restart);
  await press('merovaCircle-waterCard');
  await conversation.step('A glass of water', 'The user has had three, and fills the fourth.', () =>
    press('waterCup4_false'),
  );
  expect(screen.getByTestId('merovaWaterNumOfCups')).toHaveTextContent(/4/);
  conversation.finish();
});
