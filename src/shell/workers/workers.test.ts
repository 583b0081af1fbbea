/*
 * Tests the background workers by what they leave behind: state, storage, server calls, calls on
 * the home's modals and activity on the test phone. Most tests dispatch to a store from
 * createActionStore, so rootSaga's wiring is covered too. The Facebook test runs its worker alone
 * through runSaga, with a dispatch that only records. Server answers arrive later, so those
 * results are awaited with waitFor.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { runSaga } from 'redux-saga';
import { ratePopupSetDepositCount, ratePopupSetShownCount, setRatePopUpIsFilled } from '@/core/actions/slices/auth';
import { fetchGroups } from '@/core/actions/slices/groups';
import { checkRate, confirmTerms } from '@/core/actions/slices/home';
import { connectWithFacebook, requestLogin, setEmail, setPassword } from '@/core/actions/slices/login';
import { checkMandatoryVersionExists } from '@/core/actions/slices/mandatoryversion';
import { requestIsPublicProfile } from '@/core/actions/slices/privacy';
import { getStateFromStorage } from '@/core/storage/legacyState';
import { getObjectByKey } from '@/core/storage/records';
import { currentToast } from '@/core/toast/showToast';
import { checkIsMandatoryVersionExists } from '@/core/versions/storeUpdate';
import { navigateToRegisterStep2 } from '@/navigation/shortcuts';
import { setUpApp } from '@test/setUpApp';
import { connectWithFacebookSaga, type FacebookLogin } from './connectWithFacebookSaga';
import { createActionStore } from './createActionStore';

// Replaces the navigation shortcuts with mocks, so the Facebook test can record the move to the
// sign-up instead of making it.
jest.mock('@/navigation/shortcuts');

function setUp(options?: Parameters<typeof setUpApp>[0]) {
  const app = setUpApp(options);
  // Stands in for the store of the home's modals. The workers get this same object on each getHome
  // call, so a test may change isHomeShowingModal after the set-up.
  const home = {
    isHomeShowingModal: false,
    setModalForceNativeIsVisible: jest.fn(),
    setModalTermsAndConditionsIsVisible: jest.fn(),
  };
  const store = createActionStore(() => home);
  return {
    ...app,
    home,
    state: store.getState,
    // Dispatches in the order given, which lets a test fill the state and start the worker in one
    // call.
    dispatch: (...actions: UnknownAction[]) => actions.forEach((action) => store.dispatch(action)),
    activity: () => app.phone.read().activity.map(({ kind }) => kind),
  };
}

test('the privacy switch flips at once, flips back on failure, and still works afterwards', async () => {
  const { server, state, dispatch, activity, member } = setUp();
  server.fail('setispublicprofile');
  dispatch(requestIsPublicProfile());
  // No wait is needed: the worker runs up to its server call within the dispatch.
  expect(state().privacy.isPublicProfile).toBe(true);
  await waitFor(() => expect(state().privacy.isPublicProfile).toBe(false));
  expect(activity()).toEqual(['dialog']);

  server.restore('setispublicprofile');
  // Works only because the worker caught the first failure; an escaped error would have ended
  // rootSaga and this action would do nothing.
  dispatch(requestIsPublicProfile());
  await waitFor(() => expect(member.info.isPublicProfile).toBe(true));
});

test('groups arrive page by page', async () => {
  const { server, state, dispatch } = setUp();
  for (const ids of [[3, 8], [9], []]) {
    server.replace('getgroups', { groups: ids.map((id) => ({ group_id: id, name: `Walkers ${id}` })) });
    dispatch(fetchGroups('walk'));
    // isFetching turns true during the dispatch, so this wait cannot end before the worker has
    // finished with the page.
    await waitFor(() => expect(state().groups.isFetching).toBe(false));
  }
  // Each request carries the last id of the page before it: null, then 8 from [3, 8], then 9 from
  // [9]. The empty third page sets the id back to null but keeps the groups already gathered.
  expect(server.callsTo('getgroups').map(({ lastGroupId }) => lastGroupId)).toEqual([null, 8, 9]);
  expect(Object.keys(state().groups.groupsById)).toEqual(['3', '8', '9']);
  expect(state().groups.lastGroupId).toBeNull();
});

// The rows sit on both sides of the limit: 9 and 10 deposits for the first popup, 29 and 30 for
// the third. In the last row 99 deposits open nothing, because the popup is already filled in.
test.each([
  { shown: 0, deposits: 9, isFilled: false, opens: false },
  { shown: 0, deposits: 10, isFilled: false, opens: true },
  { shown: 2, deposits: 29, isFilled: false, opens: false },
  { shown: 2, deposits: 30, isFilled: false, opens: true },
  { shown: 0, deposits: 99, isFilled: true, opens: false },
])('rate popup: %j', async ({ shown, deposits, isFilled, opens }) => {
  const { state, dispatch } = setUp();
  dispatch(
    ratePopupSetShownCount(shown),
    ratePopupSetDepositCount(deposits),
    setRatePopUpIsFilled(isFilled),
    checkRate(),
  );
  expect(state().home.isModalRateShown).toBe(opens);
  // The worker writes to storage only after it opens the popup, so otherwise nothing is stored at
  // all.
  const stored = opens ? { auth: { ratePopupShownCount: shown + 1, ratePopupDepositsCount: 0 } } : null;
  expect(await getStateFromStorage()).toEqual(stored);
});

test('the terms modal closes only once the server has the confirmation', async () => {
  const { server, home, dispatch } = setUp();
  server.fail('termsandcondition/confirm');
  dispatch(confirmTerms());
  // The error toast is the last step of a failed run, so once it shows, the modal would already
  // have been closed if it were going to be.
  await waitFor(() => expect(currentToast.get()?.kind).toBe('error'));
  expect(home.setModalTermsAndConditionsIsVisible).not.toHaveBeenCalled();

  server.restore('termsandcondition/confirm');
  dispatch(confirmTerms());
  await waitFor(() => expect(home.setModalTermsAndConditionsIsVisible).toHaveBeenCalledWith(false));
});

test.each([
  { nativeVersion: '1.9.0', isHomeShowingModal: false, asks: 1 },
  { nativeVersion: '1.9.0', isHomeShowingModal: true, asks: 0 },
  { nativeVersion: '2.1.0', isHomeShowingModal: false, asks: 0 },
])('store update, by worker and by call: %j', async ({ nativeVersion, isHomeShowingModal, asks }) => {
  const { home, state, dispatch } = setUp({ phone: { nativeVersion } });
  home.isHomeShowingModal = isHomeShowingModal;
  dispatch(checkMandatoryVersionExists());
  await waitFor(() => expect(state().mandatoryversion.isFetching).toBe(false));
  expect(home.setModalForceNativeIsVisible).toHaveBeenCalledTimes(asks);
  // The direct call must decide as the worker did, which doubles the count: 1 becomes 2, and 0
  // stays 0.
  await checkIsMandatoryVersionExists(home);
  expect(home.setModalForceNativeIsVisible).toHaveBeenCalledTimes(2 * asks);
});

test('a wrong password stores nothing; the right one stores the session and restarts', async () => {
  const { member, state, dispatch, activity } = setUp({ user: 'none' });
  const logIn = async (password: string) => {
    // The e-mail goes in upper case with spaces around it, and the right password below has a
    // space at its end, so the login also covers the tidying in loginSaga.
    dispatch(setEmail(` ${member.email.toUpperCase()} `), setPassword(password), requestLogin({}));
    await waitFor(() => expect(state().login.isSending).toBe(false));
    return (await getObjectByKey('USER_INFO'))?.token;
  };
  // The wrong password goes first, while storage holds no session; after a successful login a
  // missing token could no longer be checked.
  expect(await logIn('wrong')).toBeUndefined();
  expect(activity()).not.toContain('restart');
  expect(await logIn(`${member.password} `)).toBe(member.token);
  expect(activity()).toContain('restart');
});

const token = { isCancelled: false, token: 'fb' } as const;

// One row for each way out of the worker. effects lists the types of the dispatched actions and
// the recorded sign-up first, then what the phone showed.
test.each([
  { signIn: { isCancelled: true } as const, account: { exists: true }, event: 'facebook_cancel_popup', effects: [] },
  {
    signIn: { ...token, token: null },
    account: { exists: true },
    event: 'facebook_error_popup',
    effects: ['LOG_ERROR'],
  },
  { signIn: token, account: { exists: true }, event: 'facebook_is_exists', effects: ['LOGIN_REQUESTED'] },
  { signIn: token, account: { exists: false, facebookEmail: 'a@b.c' }, event: 'facebook_step_2', effects: ['sign-up'] },
  { signIn: token, account: { exists: false }, event: 'facebook_no_email', effects: ['dialog'] },
])('Facebook ends in $event', async ({ signIn, account, event, effects }) => {
  const { server, activity } = setUp({ user: 'none' });
  const facebook: FacebookLogin = { signIn: async () => signIn, isExists: async () => account };
  const seen: string[] = [];
  jest.mocked(navigateToRegisterStep2).mockImplementation(() => void seen.push('sign-up'));
  // Records the type and passes nothing on, so LOGIN_REQUESTED starts no login and LOG_ERROR opens
  // no dialog.
  const dispatch = ({ type }: UnknownAction) => seen.push(type);
  await runSaga({ dispatch }, connectWithFacebookSaga, facebook, connectWithFacebook({ mode: 'login' })).toPromise();

  expect([...seen, ...activity()]).toEqual(effects);
  // The worker does not wait for its analytics, so the event may arrive after it has ended.
  // Earlier steps send events too, and only the last one names the way out.
  await waitFor(() =>
    expect(server.callsTo('addAnalyticsEvent').at(-1)).toMatchObject({ eventName: event, extra: { mode: 'login' } }),
  );
});
