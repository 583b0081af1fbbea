/*
 * Runs the swipe against the development server's world, with only the failure toast mocked. Each
 * test builds its own app through setUp, swipes by calling convert, and checks the store, the
 * saved user and the toast.
 */
import { waitFor } from '@testing-library/react-native';
import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { setUpApp } from '@test/setUpApp';

jest.mock('@/core/toast/showFailureToast');

const SWIPE = 'screens/home/depositFitnessData/v2';

async function setUp() {
  const app = setUpApp({ edition: 'CORVENA_ORG' });
  const { homeCorvenaOrgStore: home, userInfoStore: user } = app.rootStore;
  // The home load brings the offer, so it has to finish before a test swipes.
  await home.getScreenData();
  return { ...app, user, conversion: home.conversion, ledger: ledgerOf(app.member, app.server.world) };
}

test('a swipe stores the new balance', async () => {
  const { conversion, member } = await setUp();
  expect(await conversion.convert()).toBe(true);
  await waitFor(async () => expect((await getObjectByKey(storageKeys.USER_INFO))?.coinsTotal).toBe(member.coinsTotal));
});

test('a swipe that fails says so and can be repeated; one that is refused brings what the server holds', async () => {
  const { conversion, server, ledger } = await setUp();
  server.fail(SWIPE);
  expect(await conversion.convert()).toBe(false);
  // A failed deposit leaves the offer of 3420 steps as it was, so the same swipe can be tried
  // again.
  expect(conversion).toMatchObject({ isTouchedConvert: false, stepsAvailableToConvert: 3420 });

  server.restore(SWIPE);
  ledger.availableSteps = 0;
  expect(await conversion.convert()).toBe(false);
  expect(showFailureToast).toHaveBeenCalledTimes(2);
  // The reload after a refusal is not awaited by convert, so its effect has to be waited for.
  await waitFor(() => expect(conversion.isShown).toBe(false));
});
