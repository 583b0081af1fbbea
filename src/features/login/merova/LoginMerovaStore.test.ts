/*
 * Runs the login store against the development server's API and checks where each verdict leads,
 * which text a refusal shows and what is dialled. Navigation is mocked, so its recorded calls
 * stand for the screens reached. Most tests build the app through setUp, start submit and then
 * read the store; the last one skips the store and logs in with a record from getLoginInfo.
 */
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { login } from '../session/login';
import { getLoginInfo } from './getLoginInfo';
import { LoginMerovaStore } from './LoginMerovaStore';

// The tests compare whole lists of calls, so each must begin with an empty one.
jest.mock('@/navigation/actions');

const CHECK = 'screens/loginMerova/loginMerova';
const NOA = { userIdNum: '100000000', firstName: 'Noa', lastName: 'Levi', phoneNumber: '050-0000000' };

/**
 * Starts the Merova edition with nobody logged in. The values are copied, so typing in a test
 * cannot change NOA, and they are assigned directly, which bypasses the tidying in setValue.
 */
function setUp(values = NOA, nativeVersion = '2.1.0') {
  const app = setUpApp({ edition: 'MEROVA', user: 'none', phone: { nativeVersion } });
  return { ...app, store: Object.assign(new LoginMerovaStore(), { values: { ...values } }) };
}

// The identity number picks the server's verdict: a registered member, a new one, or a minor
// without a claim. toMatchObject ignores parameters not listed here, but the outer array still
// demands exactly one navigation.
test.each([
  [
    '100000000',
    routes.OTP_CODE,
    { isFromLogin: true, loginInfo: { userIdForLogin: 4000, appType: 4, isOtpWithCode: true, appHash: ' ' } },
  ],
  ['200000001', routes.SAVE_MEROVA_USER_PHONE_NUMBER, { registrationWizardInfo: { name: 'Noa Levi' } }],
  ['200000002', routes.PARENTS_APPROVAL, { idNum: '200000002', firstName: 'Noa', lastName: 'Levi', language: 'en' }],
])('%s goes on to %s', async (userIdNum, route, params) => {
  await setUp({ ...NOA, userIdNum }).store.submit.run();
  expect(jest.mocked(navigate).mock.calls).toMatchObject([[route, params]]);
});

test('a name is the same whichever apostrophe the phone types, and without one', async () => {
  const { store, member } = setUp();
  member.name = { he: "ג'ורג' כהן", en: 'George Cohen', ar: 'جورج كوهين' };
  // A plain apostrophe, the Hebrew geresh, a typographic apostrophe and none at all.
  for (const firstName of ["ג'ורג'", 'ג׳ורג׳', 'ג’ורג’', 'גורג']) {
    store.values = { ...NOA, firstName, lastName: 'כהן' };
    await store.submit.run();
  }
  // Each run replaces the errors, so the empty object speaks for the last spelling alone; the four
  // navigations prove that every spelling passed.
  expect([store.errors, jest.mocked(navigate).mock.calls.length]).toEqual([{}, 4]);
});

test('bad fields get their texts and nothing is sent; typing clears only its own', async () => {
  // A blank first name counts as empty, and the landline number is refused as a phone. All four
  // fields fail, then typing a first name leaves three errors.
  const { store, server } = setUp({ userIdNum: '1', firstName: ' ', lastName: '', phoneNumber: '03-1234567' });
  await store.submit.run();
  store.setValue('firstName', 'N');
  const shown = Object.entries(store.errors).flatMap(([field, text]) => (text ? [field] : []));
  expect([shown, server.calls]).toEqual([['userIdNum', 'lastName', 'phoneNumber'], []]);
});

test.each([
  ['lastName', 'Cohen'],
  ['userIdNum', '200000001'],
] as const)('nobody is refused or led on for the old %s once it is corrected', async (field, old) => {
  const { store } = setUp({ ...NOA, [field]: old });
  // Not awaited, so the correction below happens while the old value is being checked. Its answer
  // would be a refusal for Cohen and another screen for 200000001; both must be dropped.
  const check = store.submit.run();
  store.setValue(field, NOA[field]);
  await check;
  expect([store.errors, jest.mocked(navigate).mock.calls]).toEqual([{}, []]);
});

// Code 10 depends on the native version: 1.9.9 names the age of 18, 10.0.0 that of 16. The unknown
// code 77 gets the same general text as code 4.
test.each([
  [1, '2.1.0', 'can’t continue', 'serviceCenter'],
  [11, '2.1.0', 'can’t continue', 'serviceCenter'],
  [6, '2.1.0', 'still being handled', undefined],
  [9, '2.1.0', 'Too many attempts', undefined],
  [10, '1.9.9', 'age of 18', undefined],
  [10, '10.0.0', 'age of 16', undefined],
  [14, '2.1.0', 'a valid ID number', undefined],
  [4, '2.1.0', 'Something went wrong', 'callCenter'],
  [77, '2.1.0', 'Something went wrong', 'callCenter'],
])('code %i in version %s, after an earlier refusal, says "%s" and offers %s', async (code, version, text, help) => {
  // The wrong last name brings a first refusal, so the second run also shows that its text and
  // help are replaced.
  const { store, server } = setUp({ ...NOA, lastName: 'Cohen' }, version);
  await store.submit.run();
  expect(store.errors.userIdNum).toContain('doesn’t match');

  server.replace(CHECK, refuse(code));
  await store.submit.run();
  expect([store.errors.userIdNum, store.help]).toEqual([expect.stringContaining(text), help]);
});

test('only a fault of the server’s refers to the call centre', async () => {
  const { store, server } = setUp();
  // A dropped connection gives a text of its own beside the form; the plain failure further down
  // counts as the server's fault and offers the call centre.
  server.fail(CHECK, 'drop');
  await store.submit.run();
  expect([store.failureText, store.errors, store.help]).toEqual([t('Common:failed.noAnswer'), {}, undefined]);
  server.fail(CHECK);
  await store.submit.run();
  expect([store.failureText, store.help]).toEqual([undefined, 'callCenter']);
});

// In the link the hyphen is dropped and = and ? are encoded, while a text without a number dials
// nothing.
test.each([
  ['03-555;ext=9?x', ['tel:03555;ext%3D9%3Fx']],
  ['call us', []],
])('another phone is refused under its own field, and support at "%s" dials %j', async (supportPhone, dialled) => {
  const { store, server, phone } = setUp({ ...NOA, phoneNumber: '0521111111' });
  await store.submit.run();
  expect([store.isPhoneRefused, Object.keys(store.errors)]).toEqual([true, ['phoneNumber']]);

  server.replace('screens/login/getContactSupportModal', { phone: supportPhone });
  await store.callSupportContact.run();
  expect(phone.read().activity.map(({ detail }) => detail)).toEqual(dialled);
});

test.each([
  ['123456', true],
  ['000000', false],
])('the login record with the one-time code %s logs in: %s', async (otpCode, isLoggedIn) => {
  const { rootStore } = setUp();
  const member = { name: 'Noa Levi', userIdForLogin: 4000, idNum: NOA.userIdNum, phoneNumber: NOA.phoneNumber };
  const loginInfo = await getLoginInfo({ ...member, version: '2.1.0', languageCode: 'en' });
  // The code is checked within the login itself, so the wrong one must leave the user logged out
  // although isOtpValidated is set.
  await login({ ...loginInfo, isOtpValidated: true, dontSendOtpCode: true, otpCode }, { setError() {} });
  expect(rootStore.userInfoStore.isUserLoggedIn).toBe(isLoggedIn);
});
