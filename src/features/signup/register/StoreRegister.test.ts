import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { refuse, succeed } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { getTextFromRegisterErrorType } from './checkEmailPassword';
import { PASSWORD_HAS_SPACES } from './password';
import { StoreRegister } from './StoreRegister';

jest.mock('@/navigation/actions');

const CHECK = 'screens/register/checkemailpassword';
/**
 * The two addresses differ in case and by a blank, yet count as equal once tidied, so a case fails
 * only by what it overrides.
 */
const VALID = {
  name: 'Dana',
  // A keyboard that completes the address adds a space.
  email: 'Dana@example.com ',
  confirmEmail: 'dana@EXAMPLE.com',
  password: 'walk-2026',
  confirmPassword: 'walk-2026',
};

// Each password row sits at the edge of one rule. `walk202` has 7 characters where 8 are needed.
// The Hebrew one has 9, but no letter from A to Z. The one with a line break fails because the
// pattern's dot does not match it. `walk 2026 now` has letters, digits and length enough, so only
// its spaces are at fault.
test.each([
  ['PENDRIX', { name: ' ', email: '' }, 9],
  ['PENDRIX', { email: '', password: '' }, 2],
  ['PENDRIX', { password: '' }, 1],
  ['PENDRIX', { password: 'walk202' }, 12],
  ['PENDRIX', { password: 'walkwalk' }, 13],
  ['PENDRIX', { password: 'הליכה2026' }, 13],
  ['PENDRIX', { password: 'walk\n2026' }, 13],
  ['PENDRIX', { password: 'walk 2026 now' }, PASSWORD_HAS_SPACES],
  ['PENDRIX', { confirmPassword: '' }, 10],
  ['PENDRIX', { confirmPassword: 'Walk-2026' }, 8],
  ['MEROVA', { confirmEmail: 'other@example.com' }, 11],
] as const)('%s refuses %j with code %i, and sends nothing', async (edition, inputs, code) => {
  const { server } = setUpApp({ edition, user: 'none' });
  // Later arguments win, so `inputs` replaces the valid values. Assigning directly also bypasses
  // `setText`.
  const store = Object.assign(new StoreRegister({}), VALID, inputs);
  await store.submit.run();
  expect([store.error, server.calls]).toEqual([code, []]);
});

// None of these editions asks for the password twice, so `confirmPassword` is not tested in them.
test.each([
  ['HALVREN', routes.REGISTER_STEP_2],
  ['TUSLAN', routes.SELECT_TUSLAN_COMMUNITIES],
  ['MEROVA', routes.SAVE_MEROVA_USER_PHONE_NUMBER],
] as const)('a double tap in %s checks once and opens %s with the merged record', async (edition, route) => {
  const { server } = setUpApp({ edition, user: 'none' });
  // The server's name is there to lose: the typed name must win in the merged record.
  if (edition !== 'HALVREN') server.replace(CHECK, succeed({ email: 'dana@example.com', name: 'Not kept' }));
  const orgLoginInfo = { organizationCode: '1', idNum: '7', nameFromExternalSheetData: 'דנה' };
  // `VALID` overwrites the name that the constructor took from `orgLoginInfo`, so it is put back
  // last.
  const store = Object.assign(new StoreRegister({ orgLoginInfo }), VALID, { confirmPassword: '' }, { name: 'דנה' });

  // Both runs start before any answer has come, as with two quick taps.
  await Promise.all([store.submit.run(), store.submit.run()]);

  // An array must match in length too, so this also proves that one call was made.
  expect(server.callsTo(CHECK)).toMatchObject([{ email: 'dana@example.com', name: 'דנה' }]);
  expect(jest.mocked(navigate).mock.calls).toMatchObject([
    [
      route,
      { registrationWizardInfo: { ...orgLoginInfo, email: 'dana@example.com', password: VALID.password, name: 'דנה' } },
    ],
  ]);
});

// The typo itself passes the local rules, so the check is really sent with it.
test.each([
  ['email', 'dana@exmaple.com'],
  ['name', 'Dnaa'],
] as const)('the %s that is corrected during the check is not signed up with its old spelling', async (field, typo) => {
  const { server } = setUpApp({ user: 'none' });
  const store = Object.assign(new StoreRegister({}), VALID, { [field]: typo });
  // Holding the answer leaves a gap in which the field can change while the request is under way.
  const answer = server.holdAnswer(CHECK);
  const check = store.submit.run();
  store.setText(field, VALID[field]);
  answer();
  await check;
  // The answer was about the typo, so it must not open the next step; the second run sends the
  // corrected value and does.
  expect(navigate).not.toHaveBeenCalled();
  await store.submit.run();
  expect(jest.mocked(navigate).mock.calls).toMatchObject([
    [routes.REGISTER_STEP_2, { registrationWizardInfo: { email: 'dana@example.com', name: VALID.name } }],
  ]);
});

// Code 99 stands in no table and so gets the general text with the mail link. For code 4 the store
// first tries to log in with the typed details, and the text shows only because that brings no
// success.
test.each([
  [refuse(4), 'existEmail', false],
  [refuse(7), 'existsUniqueId', true],
  [refuse(99), 'generalError', true],
  ['', 'generalError', true],
])('the answer %j shows %s', async (answer, text, isWithMail) => {
  const { server } = setUpApp({ user: 'none' });
  server.replace(CHECK, answer);
  const store = Object.assign(new StoreRegister({}), VALID);
  await store.submit.run();
  expect(store.error && getTextFromRegisterErrorType(store.error)).toEqual({
    errorText: `Registration:Alert.${text}.text`,
    isWithMail,
  });
});

// The failed call reaches the store through the error callback of `submit`, which sets
// `UNKNOWN_ERROR`.
test('a lost connection shows the general text', async () => {
  const { server } = setUpApp({ user: 'none' });
  server.fail(CHECK);
  const store = Object.assign(new StoreRegister({}), VALID);
  await store.submit.run();
  expect(store.error && getTextFromRegisterErrorType(store.error).errorText).toBe(
    'Registration:Alert.generalError.text',
  );
});

// Curly quotes with a long dash in one field and straight quotes with two hyphens in the other
// must tidy to the same text, or the store would refuse them as different.
test('an iPhone’s quotes and dashes are turned back in a new password, which it writes in two ways', async () => {
  const { server } = setUpApp({ user: 'none' });
  const passwords = { password: '“it’s”—2026', confirmPassword: `"it's"--2026` };
  const store = Object.assign(new StoreRegister({}), VALID, passwords);
  await store.submit.run();
  expect(server.callsTo(CHECK)).toMatchObject([{ password: `"it's"--2026` }]);
  expect(jest.mocked(navigate).mock.calls).toMatchObject([
    [routes.REGISTER_STEP_2, { registrationWizardInfo: { password: `"it's"--2026` } }],
  ]);
});

// The blank inside `walk 2026` is refused before any call, while those around ` walk-2026 ` are
// cut off. The single call expected at the end proves both.
test('only blanks around a password are dropped, and an error goes when a field is corrected', async () => {
  const { server } = setUpApp({ user: 'none' });
  const store = Object.assign(new StoreRegister({}), VALID, { password: 'walk 2026' });
  await store.submit.run();
  store.setText('password', ' walk-2026 ');
  expect(store.error).toBeUndefined();
  await store.submit.run();
  expect(server.callsTo(CHECK)).toMatchObject([{ password: 'walk-2026' }]);
});
