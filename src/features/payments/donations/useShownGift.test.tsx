import { renderHook } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { doDonate } from './doDonate';
import { createFundraisersLoad } from './history/createFundraisersLoad';
import { useShownGift } from './useShownGift';

test('a gift that was lost before its page had loaded is not given twice', async () => {
  const { rootStore, server } = setUpApp();
  await createFundraisersLoad(rootStore).run();
  const getFundraiser = () => rootStore.reduxStore.getState().donations.activeFundraiser;
  const page = await renderHook(
    ({ isLoaded }: { isLoaded: boolean }) => useShownGift(isLoaded ? getFundraiser() : null),
    {
      initialProps: { isLoaded: false },
    },
  );
  server.loseAnswer('fundraising/donate');
  server.fail('fundraising/getinfo', 'drop');
  await expect(doDonate('50', getFundraiser())).rejects.toThrow();
  server.restore('fundraising/donate');
  server.restore('fundraising/getinfo');

  await createFundraisersLoad(rootStore).run();
  await page.rerender({ isLoaded: true });
  await doDonate('50', getFundraiser());
  expect(server.callsTo('fundraising/donate')).toHaveLength(1);
});
