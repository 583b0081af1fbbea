import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { NOW, setUpMerova } from '@test/setUpMerova';
import { ExternalWatchStore } from './ExternalWatchStore';
import { polar } from './polar';
import { xiaomi } from './xiaomi';

jest.mock('@/core/toast/showToast');

const DISCONNECT = 'changeExternalWatchAppUserToRegularUser';

test.each([
  ['isXiaomi', xiaomi],
  ['isPolar', polar],
] as const)('%s survives a refusal, which is told, and is cleared by one call', async (flag, watch) => {
  const { rootStore, server, user } = setUpMerova({ phone: { permissions: { heartRate: 'granted' } } });
  Object.assign(user, { [flag]: true, [watch.lastSyncField]: NOW, isHasHeartRatePermission: true });
  const store = new ExternalWatchStore(rootStore, watch);
  store.onMount();

  // A refusal must leave both the flag and the status alone, as the server still has the user
  // linked.
  server.replace(DISCONNECT, { isSuccess: false, errorCode: 1 });
  await store.disconnect.run();
  expect([user[flag], store.connectedStatus]).toEqual([true, 'connected']);
  expect(showToast).toHaveBeenCalledWith(t('GarminLogin:disconnectError'), 'error');

  server.replace(DISCONNECT, {});
  // Two runs at once make one call, and the third finds the flag cleared and returns early. With
  // the refused call before them that makes the two calls counted below.
  await Promise.all([store.disconnect.run(), store.disconnect.run()]);
  await store.disconnect.run();
  expect([user[flag], store.connectedStatus]).toEqual([false, 'disconnected']);
  expect(server.callsTo(DISCONNECT)).toHaveLength(2);
  expect(new ExternalWatchStore(rootStore, watch).connectedStatus).toBe('disconnected');
  store.dispose();
});

test('a watch is disconnected also for a user who has left before the answer, or whose answer was lost', async () => {
  const { rootStore, server, user } = setUpMerova({ phone: { permissions: { heartRate: 'granted' } } });
  async function leaveWhileDisconnecting(finish: () => unknown) {
    Object.assign(user, { isPolar: true, lastSyncWithPolar: NOW, isHasHeartRatePermission: true });
    const store = new ExternalWatchStore(rootStore, polar);
    store.onMount();
    const disconnecting = store.disconnect.run();
    // Disposing ends the store's reactions but not the `when` that `disconnect` has set up, and
    // that one still clears the sync times after the user has left.
    store.dispose();
    await finish();
    await disconnecting;
    return new ExternalWatchStore(rootStore, polar).connectedStatus;
  }
  // `hold` is evaluated before the helper starts, so the answer is already held back when
  // `disconnect` runs.
  expect(await leaveWhileDisconnecting(server.hold(DISCONNECT))).toBe('disconnected');

  server.fail(DISCONNECT, 'drop');
  expect(await leaveWhileDisconnecting(() => undefined)).toBe('connected');
  // The lost answer left the user linked. Clearing the flag later, as fresh user data would, sets
  // off the `when` that is still waiting from the dropped attempt.
  user.isPolar = false;
  expect(new ExternalWatchStore(rootStore, polar).connectedStatus).toBe('disconnected');
});

test.each([
  ['Xiaomi', 'granted', 'connected'],
  ['Xiaomi', 'denied', 'heartRateUnavailable'],
  ['Polar', 'granted', 'connected'],
] as const)('%s with the heart-rate permission %s is then %s', async (type, heartRate, status) => {
  const { rootStore, user } = setUpMerova({ phone: { permissions: { heartRate } } });
  user.lastSyncWithMiFit = user.lastSyncWithPolar = NOW;
  const store = new ExternalWatchStore(rootStore, type === 'Polar' ? polar : xiaomi);
  // Without the reactions the newly granted permission would reach the user but not
  // `connectedStatus`.
  store.onMount();
  await store.askForHeartRate.run();
  expect(store.connectedStatus).toBe(status);
  store.dispose();
});

test('a watch whose tag fails stays disconnected', async () => {
  const { rootStore, server } = setUpMerova();
  server.fail('screens/smartWatch/setIsSmartWatch');
  const store = new ExternalWatchStore(rootStore, xiaomi);
  // The tag is written to the user only after the answer has been accepted, so a failure leaves
  // nothing that could read as pending.
  await store.tag.run();
  expect(store.connectedStatus).toBe('disconnected');
});

test('a watch that waits for its first sync shows it as it comes', async () => {
  const { rootStore, user } = setUpMerova({ phone: { permissions: { heartRate: 'granted' } } });
  // With the feature flag off, a recent tag would skip pending and read as connected straight
  // away.
  Object.assign(user, { isSmartWatchFeatureFlag: true, isHasHeartRatePermission: true });
  const store = new ExternalWatchStore(rootStore, xiaomi);
  store.onMount();
  await store.tag.run();
  expect(store.connectedStatus).toBe('pending');

  // MobX runs the reaction within the assignment, so the next line needs no waiting.
  user.lastSyncWithMiFit = NOW;
  expect(store.connectedStatus).toBe('connected');
  store.dispose();
});
