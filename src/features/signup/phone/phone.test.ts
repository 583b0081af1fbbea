/*
 * Runs the phone and code stores without their screens, against a development server whose calls
 * can be held back, failed or refused. The tests drive the public methods in the order a user
 * would, then compare the store's fields, the recorded server calls and the mocked navigation.
 * Much of the timing is deliberate: a request is held so that typing or another request can happen
 * while it is pending, and released afterwards.
 */
import { waitFor } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import { getLoginInfo } from '@/features/login/merova/getLoginInfo';
import { navigate } from '@/navigation/actions';
import { refuse } from '@devserver/api/feature';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { setUpApp } from '@test/setUpApp';
import { otpCodeErrorCodes } from './contract';
import { OtpCodeStore } from './OtpCodeStore';
import { StoreSaveMerovaUserPhoneNumber } from './StoreSaveMerovaUserPhoneNumber';

// Navigation is replaced by a mock, so moving on shows only as a recorded call and the store stays
// usable after it.
jest.mock('@/navigation/actions');

const SEND = 'screens/otpCode/sendOtpCode';
const VALIDATE = 'screens/otpCode/validateOtpCode';
const LOGIN = 'screens/login/performLogin/V2';
const registrationWizardInfo = { name: 'Dana', idNum: '200000001', email: 'dana@example.com' };

const setUp = () => setUpApp({ edition: 'MEROVA', user: 'none' });
const loginInfoOf = (userIdForLogin: number) =>
  getLoginInfo({
    name: 'Noa',
    userIdForLogin,
    phoneNumber: '0500000000',
    version: '2',
    idNum: '100000000',
    languageCode: 'en',
  });

function enter(store: StoreSaveMerovaUserPhoneNumber, digits: string) {
  store.setDigits(digits);
  return store.validatePhone.run();
}

test('a number typed while one is being sent is ignored', async () => {
  const { server } = setUp();
  const store = new StoreSaveMerovaUserPhoneNumber({ registrationWizardInfo });
  // The first call starts its run before the second one types, so the second setDigits finds the
  // store busy and is dropped, and no second request goes out.
  await Promise.all([enter(store, '0521234567'), enter(store, '0521234568')]);
  expect(server.callsTo(SEND)).toEqual([
    { phone: '0521234567', name: 'Dana', appType: 4, idNum: '200000001', languageCode: 'en', appHash: null },
  ]);
  expect(store.digits).toBe('0521234567');
});

// The rows fail at three different points: the first number is refused locally despite its ten
// digits, the second by the server's answer, and the third by a call that fails and reaches the
// catch of isAccepted.
test.each([
  ['0421234567', undefined, 'SaveMerovaUserPhoneNumber:errortext.invalidPhoneNumber'],
  ['0521234567', otpCodeErrorCodes.RATE_LIMITER_EXCEEDED, 'OtpCode:errorText.rateLimiterExceeded'],
  ['0521234567', undefined, 'SaveMerovaUserPhoneNumber:errorText.general'],
] as const)('%s with the refusal %s stays and shows %s', async (digits, code, text) => {
  const { server } = setUp();
  if (code) server.replace(SEND, refuse(code));
  else server.fail(SEND);
  const store = new StoreSaveMerovaUserPhoneNumber({ registrationWizardInfo });
  await enter(store, digits);
  expect(store.errorText).toBe(t(text));
  // The preceding test does navigate, so this relies on the mock's calls being cleared between
  // tests.
  expect(navigate).not.toHaveBeenCalled();
});

test('in a login, a code is sent only once the new number is saved', async () => {
  const { server, member } = setUp();
  const { userId, email } = member;
  // The wrong password makes the server refuse the number change, which must stop the code from
  // being sent. Only the second round gets through, hence one send in total.
  for (const password of ['wrong', member.password]) {
    const loginInfo = { ...(await loginInfoOf(userId)), userId, email, password };
    await enter(new StoreSaveMerovaUserPhoneNumber({ isFromLogin: true, loginInfo }), '0521234567');
  }
  expect([server.callsTo(SEND).length, member.phone]).toEqual([1, '0521234567']);
});

test('the code screen stays busy until the login ends, and shows its refusal', async () => {
  const { server, member } = setUp();
  const store = new OtpCodeStore({
    isFromLogin: true,
    loginInfo: { ...(await loginInfoOf(member.userId)), idNum: '1' },
  });
  // Holding the login keeps the check running after the code itself was accepted.
  const release = server.hold(LOGIN);
  store.setCode(DEMO_OTP_CODE);
  const validation = store.validateCode();
  // Waiting for the login call makes sure that the next lines act during the login and not during
  // the code check.
  await waitFor(() => expect(server.callsTo(LOGIN)).toHaveLength(1));

  await Promise.all([store.validateCode(), store.sendOtpCodeAgain()]);
  release();
  await validation;

  // Neither the repeated check nor the resend may add a call to this list.
  expect(server.calls.map(({ name }) => name)).toEqual([VALIDATE, LOGIN]);
  // This refusal is not one of the two that setError picks out, so it ends in the general text.
  expect(store).toMatchObject({ isValidating: false, errorText: t('OtpCode:errorText.general') });
});

test('a code that comes while the screen loads and a new one is asked for is checked', async () => {
  const { server, member } = setUp();
  const { userId } = member;
  const store = new OtpCodeStore({ isFromLogin: true, isLoginVersion9: true, loginInfo: await loginInfoOf(userId) });
  const release = [server.hold('screens/otpCode/getUser'), server.hold(SEND)];
  // The resend has to start before the code is typed, because it empties the row when it begins.
  const waiting = [store.onMount(), store.sendOtpCodeAgain()];
  store.setCode(DEMO_OTP_CODE);
  await store.validateCode();
  // Checked while both requests are still held, which shows that the check waits for neither.
  expect(server.callsTo(LOGIN)).toHaveLength(1);
  release.forEach((answer) => answer());
  await Promise.all(waiting);
});

test('an unfinished code stays; a wrong one leaves the row empty, or to one that came during its check', async () => {
  const { server } = setUp();
  const store = new OtpCodeStore({ registrationWizardInfo });
  store.setCode('00000');
  await store.validateCode();
  // The literal text also proves that the length is filled in. Five digits never reach the server,
  // so the row keeps them.
  expect(store).toMatchObject({ code: '00000', errorText: 'The code has 6 digits' });

  store.setCode('000000');
  await store.validateCode();
  expect(store).toMatchObject({ code: '', errorText: t('OtpCode:errorText.invalidCode') });

  const release = server.hold(VALIDATE);
  store.setCode('000001');
  const validation = store.validateCode();
  // Replaces 000001 while its check is held. The refusal then finds another full code in the row
  // and checks that one, so the single navigation comes from the second code.
  store.setCode(DEMO_OTP_CODE);
  release();
  await validation;
  expect([store.code, jest.mocked(navigate).mock.calls.length]).toEqual(['', 1]);
});

test('a code whose answer is lost stays typed, and can be sent again', async () => {
  const { server } = setUp();
  const store = new OtpCodeStore({ registrationWizardInfo });
  server.fail(VALIDATE, 'drop');
  store.setCode(DEMO_OTP_CODE);
  await store.validateCode();
  expect(store).toMatchObject({
    code: DEMO_OTP_CODE,
    errorText: t('Common:failed.noAnswer'),
    isAnswerLost: true,
  });
  server.restore(VALIDATE);
  // Nothing is typed again: the code that survived the lost answer is the one sent.
  await store.validateCode();
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a resend names the address and no hash', async () => {
  const { server } = setUp();
  const record = { ...registrationWizardInfo, phoneNumber: '0521234567' };
  await new OtpCodeStore({ registrationWizardInfo: record }).sendOtpCodeAgain();
  // toEqual treats an undefined field as absent but would reject a null one, so an appHash of null
  // would fail here.
  expect(server.callsTo(SEND)).toEqual([
    { ...registrationWizardInfo, phone: '0521234567', appType: 4, languageCode: 'en' },
  ]);
});
