/*
 * Checks that a finished heat loads with its outcome filled in, and that the user's coins are
 * right whether or not the answer gives a total.
 */
import { enterRace } from '@devserver/features/races/demoEntries';
import { setUpApp } from '@test/setUpApp';
import { StoreSummaryRace } from './StoreSummaryRace';

test.each([
  [2000, 2000],
  // The answer tells of the reward, and the home of the balance.
  [undefined, 1290],
])('the result shows, and a total of %s leaves the user %d coins', async (coinsTotal, coins) => {
  const { rootStore, server, member } = setUpApp({ edition: 'HALVREN' });
  enterRace(server.world, member, 'finished');
  // The flag is taken out of the answer, so the true expected below has to be worked out while
  // loading.
  server.amend('race/memberHeat/getScreenData', (heat) =>
    Object.assign(heat, { coinsTotal, isSuccessfullyFinishedRace: undefined }),
  );
  rootStore.lifecycleHooks.reloadHome = () => rootStore.userInfoStore.setCoinsTotal(1290);

  const store = new StoreSummaryRace(rootStore, 7);
  await store.onMount();
  expect(store.load.data).toMatchObject({ isSuccessfullyFinishedRace: true, steps: 5040 });
  expect(rootStore.userInfoStore.coinsTotal).toBe(coins);
});
