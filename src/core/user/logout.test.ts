import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { NativeService } from '@/platform/nativeService';
import { setUpApp } from '@test/setUpApp';
import { logout } from './logout';
import { persist } from './persist';

test('a logout ends the session even when the sensor and the server both fail', async () => {
  const { rootStore, server, member, phone } = setUpApp();
  jest.spyOn(NativeService, 'unregisterSensorWhenUserLogout').mockRejectedValue(new Error('no sensor'));
  server.fail('screens/settings/userLoggedOut');

  await logout({ isNotifyServer: true });

  expect(server.calls).toMatchObject([
    { name: 'screens/settings/userLoggedOut', headers: { authorization: `Bearer ${member.token}` } },
  ]);
  expect(await getObjectByKey(storageKeys.USER_INFO)).toBeNull();
  expect(phone.read().activity).toMatchObject([{ kind: 'pushEnabled', detail: 'false' }, { kind: 'restart' }]);

  await persist(rootStore.userInfoStore);
  expect((await getObjectByKey(storageKeys.USER_INFO))?.token).toBeFalsy();
});
