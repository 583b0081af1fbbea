/*
 * Runs `logout` against the test server and phone from `setUpApp`, then looks at what is left in
 * storage, on the phone and on the server. The cases cover failing helpers, a late answer and a
 * second session of the same member.
 */
import { waitFor } from '@testing-library/react-native';
import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { NativeService } from '@/platform/nativeService';
import { secureStorage } from '@/platform/storage';
import { logIn } from '@devserver/people/members';
import { setUpApp } from '@test/setUpApp';
import { logout } from './logout';
import { persist } from './persist';

test('a logout ends the session even when the sensor and the server both fail', async () => {
  const { server, member, phone } = setUpApp();
  jest.spyOn(NativeService, 'unregisterSensorWhenUserLogout').mockRejectedValue(new Error('no sensor'));
  server.fail('screens/settings/userLoggedOut');

  await logout({ isNotifyServer: true });

  // The single call still carries the token, so the notice must go out before the headers are
  // cleared.
  expect(server.calls).toMatchObject([
    { name: 'screens/settings/userLoggedOut', headers: { authorization: `Bearer ${member.token}` } },
  ]);
  expect(await getObjectByKey(storageKeys.USER_INFO)).toBeNull();
  // The list is matched in order and length: push is off and detached before the restart.
  expect(phone.read().activity).toMatchObject([
    { kind: 'pushEnabled', detail: 'false' },
    { kind: 'pushUser', detail: 'nobody' },
    { kind: 'restart' },
  ]);
});

test('an answer that comes between the logout and the restart is not stored', async () => {
  const { rootStore, server } = setUpApp();
  await persist(rootStore.userInfoStore);
  const release = server.holdAnswer('screens/home/getData/v2');
  const home = rootStore.screens.storeHome.getScreenData();
  // Without this wait the logout could begin before the request is under way.
  await waitFor(() => expect(server.callsTo('screens/home/getData/v2')).toHaveLength(1));

  await logout();
  release();
  await home;

  // Shows that the late answer was processed, so the empty storage below is not due to a failed
  // load.
  expect(rootStore.screens.storeHome.load.status).toBe('ready');
  expect(await Promise.all(Object.values(storageKeys).map(getObjectByKey))).toEqual([null, null]);
  expect(await secureStorage.get('token')).toBeNull();
});

test('a logout leaves the member’s other phones signed in', async () => {
  const { server, member } = setUpApp();
  const tokens = [member.token, logIn(member).token];
  await logout({ isNotifyServer: true });
  const replies = tokens.map((token) =>
    server.receive('getDataOnAppResume', {}, { authorization: `Bearer ${token}`, 'app-type': '1' }),
  );
  // The first token belongs to the phone that logged out, the second to the other login.
  expect(await Promise.all(replies)).toMatchObject([{ status: 401 }, { status: 200 }]);
});
