import { isStaying } from '@/navigation/stayHere';
import { setUpApp } from '@test/setUpApp';
import { StorePublicEventParticipationConfirmation } from './StorePublicEventParticipationConfirmation';

test('a confirmed participation keeps its screen until it is answered, and adds its coins', async () => {
  const { rootStore, server } = setUpApp();
  const { coinsTotal } = rootStore.userInfoStore;
  const store = new StorePublicEventParticipationConfirmation(rootStore, 1);
  store.setParticipationIdentifier('walk25');
  const deliver = server.holdAnswer('screens/publicEventParticipationConfirmation/confirmParticipation');
  const confirming = store.confirmParticipation.run();
  expect(isStaying()).toBe(true);
  deliver();
  await confirming;
  expect([isStaying(), store.isConfirmed, rootStore.userInfoStore.coinsTotal]).toEqual([false, true, coinsTotal + 20]);
});
