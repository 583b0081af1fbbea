/*
 * Runs the store against the app from `setUpApp`, picks the second heat and then takes heats away
 * from the front of the answer, to see where the choice goes.
 */
import { setUpApp } from '@test/setUpApp';
import { StoreRegisterToRaceChooseHeat } from './StoreRegisterToRaceChooseHeat';

const LOAD = 'screens/registerToRaceChooseHeat/getScreenData';

test('a heat stays chosen when others close, and none is chosen in its place when it closes itself', async () => {
  const { server } = setUpApp({ edition: 'HALVREN' });
  const store = new StoreRegisterToRaceChooseHeat();
  await store.load.run();
  store.chooseHeat(1);
  const close = async (count: number) => {
    server.amend(LOAD, ({ heats }) => heats?.splice(0, count));
    await store.load.refresh();
    return [store.activeIndex, store.selectedHeat?.type];
  };
  // The second heat has moved up, so the same type now stands at index 0.
  expect(await close(1)).toEqual([0, 'stride']);
  expect(await close(2)).toEqual([undefined, undefined]);
});
