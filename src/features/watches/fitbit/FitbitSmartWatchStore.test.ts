/*
 * Checks that a login missing one of its three ingredients opens nothing, and that a disconnect
 * changes the link and the error flag together.
 */
import { setUpApp } from '@test/setUpApp';
import { FitbitSmartWatchStore } from './FitbitSmartWatchStore';

test.each(['client id', 'token', 'endpoint'])('nothing opens without the %s', async (missing) => {
  const settings = missing === 'endpoint' ? { FITBIT_AUTHORIZE_URL: undefined } : {};
  const { rootStore, server, phone } = setUpApp({ settings });
  // The client id comes from the load's answer alone, so an empty answer leaves it undefined.
  if (missing === 'client id') server.replace('fitbit/getlastSyncWithFitbit', {});
  const store = new FitbitSmartWatchStore(rootStore);
  await store.load.run();
  if (missing === 'token') rootStore.userInfoStore.token = undefined;

  await store.loginToFitbit.run();
  expect(phone.read().activity).toEqual([]);
});

// An empty answer counts as success and clears both flags; a refusal keeps the link and raises the
// error.
test.each([
  [{}, false],
  [{ isSuccess: false, errorCode: 1 }, true],
] as const)('after a disconnect answered %j, still linked and in error: %s', async (answer, hasFailed) => {
  const { rootStore, server } = setUpApp();
  rootStore.userInfoStore.isFitbit = true;
  server.replace('fitbit/disconnect', answer);
  const store = new FitbitSmartWatchStore(rootStore);
  await store.disconnect.run();
  expect([rootStore.userInfoStore.isFitbit, store.isDisconnectFitbitError]).toEqual([hasFailed, hasFailed]);
});
