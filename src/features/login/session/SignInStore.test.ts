/*
 * Drives the login stores against a simulated server and phone, and checks what was sent, what was
 * stored and where the user ends up. setUpApp comes first in a test, since it picks the edition
 * and the phone's state that the stores then meet. Logins by e-mail and by social account have a
 * group each; the table of error texts is checked last.
 */
import { waitFor } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import { clearStorage, getObjectByKey } from '@/core/storage/records';
import { navigate, reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { apple } from '@/platform/apple';
import { device } from '@/platform/device';
import { facebook } from '@/platform/facebook';
import { storage } from '@/platform/storage';
import { refuse, succeed } from '@devserver/api/feature';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { setUpApp } from '@test/setUpApp';
import { LoginStore } from '../email/LoginStore';
import { describeLoginError, getHelpMailUrl } from './errorTexts';
import { SignInStore } from './SignInStore';

// Replaces navigate and reset with mocks that do nothing, so a test reads the destination from
// their calls.
jest.mock('@/navigation/actions');

const LOGIN = 'screens/login/performLogin/V2';
// The session is really written to storage here, so a token left by one test would break the next
// one that expects undefined.
beforeEach(() => clearStorage());

const storedToken = async () => (await getObjectByKey('USER_INFO'))?.token;

/**
 * Lets both account sheets answer at once. The ending of the token tells the simulated server who
 * it is: `member` has a user already, `newcomer` has none.
 */
function signInAs(account: 'member' | 'newcomer') {
  // With givenName null the nickname is used, which is why `appleAccount` below expects the
  // fullName 'Rob'.
  const credential = { identityToken: `simulated-apple-${account}`, nonce: 'n', givenName: null, nickname: 'Rob' };
  jest.spyOn(apple, 'signIn').mockResolvedValue(credential);
  jest.spyOn(facebook, 'signIn').mockResolvedValue({ isCancelled: false, token: `simulated-facebook-${account}` });
}

describe('by e-mail', () => {
  test('a double tap sends one tidy request, stores the session and restarts', async () => {
    const { server, member, phone } = setUpApp({
      edition: 'HALVREN',
      user: 'none',
      phone: { permissions: { notifications: 'granted' } },
    });
    const store = new SignInStore({ idNum: '100000000' });
    // Spaces and capitals are typed on purpose: the request must carry the member's address
    // without them.
    const submit = () => store.withEmail(' Demo@Example.com ', DEMO_PASSWORD);

    // The second call starts before the first has its answer, so it meets a running attempt and
    // must send nothing.
    await Promise.all([submit(), submit()]);

    expect(server.callsTo(LOGIN)).toEqual([
      { email: member.email, password: DEMO_PASSWORD, idNum: '100000000', uniqueId: device.getUniqueId(), appType: 3 },
    ]);
    expect(await storedToken()).toBe(member.token);
    expect(phone.read().activity.map(({ kind }) => kind)).toEqual(['restart']);
  });

  test('the restart waits for the session to be stored', async () => {
    const { phone } = setUpApp({ user: 'none', phone: { permissions: { notifications: 'granted' } } });
    const { promise, resolve } = Promise.withResolvers<void>();
    // Kept before the spy takes its place; a call to storage.set inside the mock would end up in
    // the mock again.
    const store = storage.set;
    // Each write hangs on a promise that the test resolves by hand, which opens a gap between the
    // server's answer and the stored session.
    const write = jest.spyOn(storage, 'set').mockImplementation((...args) => promise.then(() => store(...args)));
    const submitted = new SignInStore().withEmail('demo@example.com', DEMO_PASSWORD);
    // Without this wait the empty activity below would prove nothing, as the login might not have
    // reached its write yet.
    await waitFor(() => expect(write).toHaveBeenCalled());
    expect(phone.read().activity).toEqual([]);

    resolve();
    await submitted;
    expect(phone.read().activity).toMatchObject([{ kind: 'restart' }]);
    write.mockRestore();
  });

  // The last column lists the passwords sent, in order. Outer spaces go before the first request,
  // so row one needs only one. 'walk 2026' is refused with code 3 and tried again as 'walk2026';
  // in row three the second try also has a straight quote.
  test.each([
    [' it’s 2026 ', 'it’s 2026', ['it’s 2026']],
    ['walk 2026', 'walk2026', ['walk 2026', 'walk2026']],
    ['it’s 2026', "it's2026", ['it’s 2026', "it's2026"]],
  ])('"%s" opens the account whose sign-up has stored "%s"', async (typed, password, sent) => {
    const { server, member } = setUpApp({ user: 'none' });
    member.password = password;
    await new SignInStore().withEmail('demo@example.com', typed);
    // Not every kind of login request has a password, so the `in` check is needed before reading
    // it.
    expect(server.callsTo(LOGIN).map((call) => 'password' in call && call.password)).toEqual(sent);
    expect(await storedToken()).toBe(member.token);
  });

  // The numbers are the error code and the count of requests. A blank address gives 2 and an empty
  // password 1, both before anything is sent. 'wrong' gives 3 after one request: tidying leaves it
  // unchanged, so there is no second try.
  test.each([
    [' ', 'secret', 2, 0],
    ['demo@example.com', '', 1, 0],
    ['demo@example.com', 'wrong', 3, 1],
  ])('"%s" with "%s" ends in code %i and no session', async (email, password, code, calls) => {
    const { server } = setUpApp({ user: 'none' });
    const store = new SignInStore();
    await store.withEmail(email, password);
    expect([store.error, server.callsTo(LOGIN).length, await storedToken()]).toEqual([code, calls, undefined]);
  });

  // Three paths to one kind of message: a dropped call rejects, 99 is not among `loginErrors` so
  // setError adds the general text, and a record without a token makes storeSession throw.
  test.each([
    ['a lost connection', undefined, 'Common:failed.noAnswer'],
    ['an unknown code', refuse(99), 'login:failed'],
    ['a success without a token', succeed({ name: 'Noa' }), 'login:failed'],
  ] as const)('%s is shown as a failure', async (_case, answer, text) => {
    const { server, phone } = setUpApp({ user: 'none' });
    if (answer) server.replace(LOGIN, answer);
    else server.fail(LOGIN, 'drop');
    const store = new SignInStore();
    await store.withEmail('demo@example.com', DEMO_PASSWORD);
    expect(store).toMatchObject({ errorText: t(text), isSending: false });
    expect(phone.read().activity).toEqual([]);
  });

  // 'ask' leads to the notification screen on both systems. With 'denied' the question has been
  // put already, so iOS moves on to the other permissions.
  test.each([
    ['android', 'ask', routes.ALLOW_NOTIFICATIONS, { isRestartApp: true, isUnderage: false }],
    ['ios', 'ask', routes.ALLOW_NOTIFICATIONS, { isRestartApp: true, isUnderage: false }],
    ['ios', 'ask', routes.ALLOW_NOTIFICATIONS, { isRestartApp: true, isUnderage: true }],
    ['ios', 'denied', routes.ALLOW_PERMISSIONS, { isRestartApp: true, isFromLogin: true, isUnderage: true }],
  ] as const)('on %s, with notifications at "%s", %s follows with %j', async (os, notifications, route, params) => {
    const { rootStore, member } = setUpApp({ user: 'none', phone: { os, permissions: { notifications } } });
    // Has to happen before the login, whose answer fills the store that isUnderage is read from.
    if (params.isUnderage) member.birthDate = '2009-04-12';
    await new SignInStore().withEmail('demo@example.com', DEMO_PASSWORD);
    expect(jest.mocked(reset).mock.calls).toEqual([[route, params]]);
    expect(rootStore.userInfoStore.language).toBe('en');
  });

  test('a refusal leaves once something else is typed', async () => {
    setUpApp({ user: 'none' });
    const store = new LoginStore();
    // The setters are called detached from their store, so they must stay bound to it. Each turn
    // submits again, because typing in the turn before has cleared the refusal.
    for (const type of [store.setEmail, store.setPassword]) {
      await store.submitLogin();
      expect(store.signIn.error).toBeDefined();
      type('noa');
      expect(store.signIn.error).toBeUndefined();
    }
  });

  test('a forgotten password carries the typed address, but not while a login runs', async () => {
    setUpApp({ user: 'none' });
    const store = Object.assign(new LoginStore(), { email: 'Noa@example.com', password: 'wrong' });
    // Not awaited, so the first forgotPassword falls into the running login and must not navigate.
    // Only the second one counts, hence the single expected call, with the address as typed.
    const sending = store.submitLogin();
    store.forgotPassword();
    await sending;
    store.forgotPassword();
    expect(jest.mocked(navigate).mock.calls).toEqual([
      [routes.RESET_PASSWORD, { email: 'Noa@example.com', onSent: expect.any(Function) }],
    ]);
  });

  // In MEROVA an empty password or Hebrew letters in the address disable the button, while a bare
  // 'a' does not. KESTRANE leaves it enabled even with both fields empty.
  test.each([
    ['MEROVA', 'a', 'x', false],
    ['MEROVA', 'a@b.c', '', true],
    ['MEROVA', '12@נועה', 'x', true],
    ['KESTRANE', '', '', false],
  ] as const)('in %s, "%s" and "%s" disable the button: %s', (edition, email, password, isDisabled) => {
    setUpApp({ edition, user: 'none' });
    expect(Object.assign(new LoginStore(), { email, password }).isButtonDisabled).toBe(isDisabled);
  });
});

describe('by a social account', () => {
  const orgLoginInfo = { organizationCode: '2001', idNum: '200000001' };
  const appleAccount = { fullName: 'Rob', appleIdentityToken: 'simulated-apple-newcomer', appleNonce: 'n' };

  test.each(['withApple', 'withFacebook'] as const)('%s logs a known account in', async (method) => {
    const { server, member } = setUpApp({ user: 'none' });
    signInAs('member');
    await new SignInStore()[method](false);
    // The store was made without parameters, so the identity number must go out as null and not be
    // left off.
    expect(server.callsTo(LOGIN)).toMatchObject([{ idNum: null }]);
    expect(await storedToken()).toBe(member.token);
  });

  // objectContaining is loose only about the outer keys; the record inside must match whole. So
  // the name 'Dana' may appear only in CORVENA_ORG, which also nests orgLoginInfo where the others
  // spread it.
  test.each([
    ['PENDRIX', false, routes.REGISTER_STEP_2, { ...appleAccount, ...orgLoginInfo }],
    ['HALVREN', true, routes.REGISTER_STEP_2, { ...appleAccount, ...orgLoginInfo }],
    ['TUSLAN', false, routes.SELECT_TUSLAN_COMMUNITIES, { ...appleAccount, ...orgLoginInfo }],
    ['CORVENA_ORG', true, routes.REGISTER_CORVENA_ORG_STEP_6, { name: 'Dana', ...appleAccount, orgLoginInfo }],
  ] as const)('a new Apple account in %s (sign-up: %s) goes to %s', async (edition, isRegister, route, record) => {
    setUpApp({ edition, user: 'none' });
    signInAs('newcomer');
    await new SignInStore({ orgLoginInfo, registrationWizardInfo: { name: 'Dana' } }).withApple(isRegister);
    expect(jest.mocked(navigate).mock.calls).toEqual([
      [route, expect.objectContaining({ registrationWizardInfo: record })],
    ]);
  });

  // The flag means opposite things: withApple takes whether this is a sign-up, withFacebook
  // whether it comes from the login screen. Hence false for the one and true for the other.
  test.each([
    ['HALVREN', 'withApple', false, { errorText: expect.stringContaining('Apple') }],
    ['HALVREN', 'withFacebook', true, { error: 4 }],
    ['TUSLAN', 'withApple', false, { errorText: expect.stringContaining('Apple') }],
    ['TUSLAN', 'withFacebook', true, { error: 4 }],
    ['CORVENA_ORG', 'withApple', false, { errorText: expect.stringContaining('Apple') }],
    ['CORVENA_ORG', 'withFacebook', true, { errorText: expect.stringContaining('Facebook') }],
  ] as const)('the login screen of %s refuses a new account %s', async (edition, method, flag, state) => {
    setUpApp({ edition, user: 'none' });
    signInAs('newcomer');
    const store = new SignInStore({ idNum: '100000000' });
    await store[method](flag);
    expect(store).toMatchObject(state);
    expect(navigate).not.toHaveBeenCalled();
  });

  test.each(['withApple', 'withFacebook'] as const)(
    '%s opens a second account only for who wants one, after coming to log in',
    async (method) => {
      setUpApp({ user: 'none' });
      signInAs('newcomer');
      // Exactly false makes signUpWith hold the account back in unknownAccount; true or a missing
      // value would go straight on to the sign-up.
      const store = new SignInStore({ isNewUser: false });
      await store[method](false);
      // Stands for a "no": the held account is dropped, so the openNewUser after it has nothing to
      // continue with.
      store.forgetUnknownAccount();
      store.openNewUser();
      expect(navigate).not.toHaveBeenCalled();

      await store[method](false);
      store.openNewUser();
      // By it the last step knows its user again, who may look back.
      expect(navigate).toHaveBeenCalledWith(routes.REGISTER_STEP_2, expect.objectContaining({ form: store }));
    },
  );

  test('in Corvena, whoever came by an install link signs up with the organisation’s code', async () => {
    setUpApp({ edition: 'CORVENA_ORG', user: 'none' });
    signInAs('newcomer');
    const segmentFeatures = { isHidePhoneOnRegistration: true };
    // Expected twice in the result: its code and identity number spread into the record, and the
    // whole object under orgLoginInfo. The features also travel beside the record.
    const found = { ...orgLoginInfo, segment: { segment_id: 101, segmentFeatures } };
    await new SignInStore({ isNewUser: true, orgLoginInfo: found }).withFacebook(false);
    expect(navigate).toHaveBeenCalledWith(
      routes.REGISTER_CORVENA_ORG_STEP_6,
      expect.objectContaining({
        segmentFeatures,
        registrationWizardInfo: expect.objectContaining({ ...orgLoginInfo, orgLoginInfo: found }),
      }),
    );
  });

  // Pairs each method with the server function that looks the account up, so the connection is
  // lost before any login is sent.
  test.each([
    ['withApple', 'screens/loginOrRegister/isUserExistsByAppleAccount'],
    ['withFacebook', 'isExist'],
  ] as const)('%s tells of a lost connection', async (method, name) => {
    const { server } = setUpApp({ user: 'none' });
    signInAs('member');
    server.fail(name, 'drop');
    const store = new SignInStore();
    await store[method](false);
    expect(store.errorText).toBe(t('Common:failed.noAnswer'));
  });

  test('a cancelled sheet sends and shows nothing', async () => {
    const { server } = setUpApp({ user: 'none' });
    jest.spyOn(apple, 'signIn').mockResolvedValue(undefined);
    jest.spyOn(facebook, 'signIn').mockResolvedValue({ isCancelled: true });
    const store = new SignInStore();
    await store.withApple(false);
    await store.withFacebook(false);
    // The whole list of calls is compared, so even a lookup of the account would fail this.
    expect([server.calls, store.error, store.errorText]).toEqual([[], undefined, undefined]);
  });
});

test('only some codes offer a mail, which names the phone', () => {
  setUpApp({ edition: 'SORVIK_LIFE', user: 'none' });
  // Makes one word per code from 1 to 8, with '-' for a code that has no mail or no entry at all.
  const mailsOf = (isRegistration: boolean) =>
    [1, 2, 3, 4, 5, 6, 7, 8].map((code) => describeLoginError(code, isRegistration)?.link?.mail ?? '-').join(' ');
  // At a login 3 and 6 offer the password mail and 5 the uniqueId one; in a sign-up only 7 offers
  // a mail, because the two tables number their errors differently.
  expect(mailsOf(false)).toBe('- - password - uniqueId password - -');
  expect(mailsOf(true)).toBe('- - - - - - uniqueId -');
  expect(describeLoginError(5)?.text).toContain('Sorvik Life');
  expect(decodeURIComponent(getHelpMailUrl('password', '123'))).toContain(`123\nDevice ID: ${device.getUniqueId()}`);
});
