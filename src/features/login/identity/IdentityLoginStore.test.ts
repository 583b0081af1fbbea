/*
 * Drives IdentityLoginStore with the real checks against a fake server, while navigation is
 * mocked, so each outcome shows as a navigate call, an error text or the modal's flag. The shared
 * cases run for both editions; the last four tests cover a number edited in flight, limited
 * members and the wording of each edition's refusals.
 */
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { halvrenCheck, tuslanCheck } from './identityChecks';
import { IdentityLoginStore } from './IdentityLoginStore';

jest.mock('@/navigation/actions');

const CHECKS = { HALVREN: halvrenCheck, TUSLAN: tuslanCheck };
/**
 * The literal types let these names serve as server function names in fail and restore.
 */
const LOGINS = { HALVREN: 'screens/loginBraddel/loginHalvren', TUSLAN: 'screens/loginTuslan/loginTuslan' } as const;

async function submit(edition: keyof typeof CHECKS, idNum: string) {
  const store = new IdentityLoginStore(CHECKS[edition]);
  store.setUserIdNum(idNum);
  await store.submit.run();
  return store;
}

describe.each(['HALVREN', 'TUSLAN'] as const)('%s', (edition) => {
  // An empty list stands for the modal: no navigation, and the flag is true. The leading space in
  // the first row must be gone by the time the number reaches LOGIN.
  test.each([
    [' 100000000', [[routes.LOGIN, { idNum: '100000000' }]]],
    ['200000001', [[routes.REGISTER, { orgLoginInfo: expect.objectContaining({ idNum: '200000001' }) }]]],
    ['300000000', []],
  ])('"%s" opens %j, or else the modal', async (idNum, opened) => {
    setUpApp({ edition, user: 'none', language: 'he' });
    const store = await submit(edition, idNum);
    // Compares the whole call list, so the mock has to start each case without calls.
    expect(jest.mocked(navigate).mock.calls).toEqual(opened);
    expect(store.isModalNotEligibleUserVisible).toBe(opened.length === 0);
  });

  test.each(['', '1', '12a45', '123456789012'])('"%s" is not sent, and an edit clears its error', async (idNum) => {
    const { server } = setUpApp({ edition, user: 'none' });
    const store = await submit(edition, idNum);
    expect([store.errorText, server.calls]).toEqual(['Please enter a valid ID number', []]);
    // '1' is itself invalid, yet the error goes: an edit clears it without checking the new text.
    store.setUserIdNum('1');
    expect(store.errorText).toBeUndefined();
  });

  test('whoever comes back from the next screen no longer finds the error of an earlier try', async () => {
    const { server } = setUpApp({ edition, user: 'none' });
    server.fail(LOGINS[edition]);
    const store = await submit(edition, '200000001');
    expect(store.errorText).toBeTruthy();
    server.restore(LOGINS[edition]);
    // The same store runs again. Only this second try navigates, hence the single call.
    await store.submit.run();
    expect([store.errorText, jest.mocked(navigate).mock.calls.length]).toEqual([undefined, 1]);
  });
});

test('a number that was corrected meanwhile is not called ineligible for the old one', async () => {
  setUpApp({ edition: 'HALVREN', user: 'none' });
  const store = new IdentityLoginStore(halvrenCheck);
  store.setUserIdNum('300000000');
  const login = store.submit.run();
  // The edit has to come before the await. Once the run had ended, '300000000' would already have
  // opened the modal.
  store.setUserIdNum('200000001');
  await login;
  expect(store.isModalNotEligibleUserVisible).toBe(false);
});

test('a limited Halvren member is stopped, and may then go on', async () => {
  setUpApp({ edition: 'HALVREN', user: 'none' });
  const store = await submit('HALVREN', '200000002');
  expect(store).toMatchObject({ isModalNotEligibleUserVisible: true, isLimitedUser: true });
  await store.continueAsLimitedUser();
  expect(navigate).toHaveBeenCalledWith(routes.REGISTER, expect.anything());
});

// The first row sets both flags and expects the text for a bad number, which pins the order of the
// checks in halvrenCheck. '11' passes the local check, so the replaced answer is reached.
test.each([
  [{ invalidIdStructure: true, loginRateLimiterIsExceeded: true }, 'a valid ID number'],
  [{ loginRateLimiterIsExceeded: true }, 'Too many attempts'],
])('Halvren words %j', async (answer, text) => {
  setUpApp({ edition: 'HALVREN', user: 'none' }).server.replace('screens/loginBraddel/loginHalvren', answer);
  expect((await submit('HALVREN', '11')).errorText).toContain(text);
});

// Code 2 is the rate limiter's in tuslanLoginErrors; 9 is not listed there and falls to the
// general text.
test.each([
  [2, 'Too many attempts'],
  [9, 'couldn’t check'],
])('Tuslan words code %i', async (code, text) => {
  setUpApp({ edition: 'TUSLAN', user: 'none' }).server.replace('screens/loginTuslan/loginTuslan', refuse(code));
  expect((await submit('TUSLAN', '11')).errorText).toContain(text);
});
