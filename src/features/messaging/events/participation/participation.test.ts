/*
 * Runs the store that confirms a public event participation against the server from `setUpApp`,
 * without rendering a screen. Each test builds its own app and store, sets a code and runs
 * `confirmParticipation`, while the server holds, loses or alters its answer. The outcome is read
 * from the store itself and from the coin balance in `userInfoStore`.
 */
import { isStaying } from '@/navigation/stayHere';
import { setUpApp } from '@test/setUpApp';
import { StorePublicEventParticipationConfirmation } from './StorePublicEventParticipationConfirmation';

test('a confirmed participation keeps its screen until it is answered, and adds its coins', async () => {
  const { rootStore, server } = setUpApp();
  // Read before the confirmation, as the old balance that the sum at the end builds on.
  const { coinsTotal } = rootStore.userInfoStore;
  const store = new StorePublicEventParticipationConfirmation(rootStore, 1);
  store.setParticipationIdentifier('walk25');
  const deliver = server.holdAnswer('screens/publicEventParticipationConfirmation/confirmParticipation');
  // Not awaited yet: the answer is held until `deliver`, so waiting here would never end.
  const confirming = store.confirmParticipation.run();
  expect(isStaying()).toBe(true);
  deliver();
  await confirming;
  expect([isStaying(), store.isConfirmed, rootStore.userInfoStore.coinsTotal]).toEqual([false, true, coinsTotal + 20]);
});

test('a code whose confirmation got no answer is confirmed by the next press, and another’s is not', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StorePublicEventParticipationConfirmation(rootStore, 1);
  const CONFIRM = 'screens/publicEventParticipationConfirmation/confirmParticipation';
  server.loseAnswer(CONFIRM);
  store.setParticipationIdentifier('WALK25');
  await store.confirmParticipation.run();
  expect(store.errorText).toBe('No answer came. Check your connection and try again.');

  // The two codes must end differently. WALK26 is refused with an "already" error, while WALK25,
  // whose answer was lost, counts as confirmed once it is sent again.
  server.restore(CONFIRM);
  store.setParticipationIdentifier('WALK26');
  await store.confirmParticipation.run();
  expect(store).toMatchObject({ isConfirmed: false, errorText: expect.stringMatching(/already/) });
  store.setParticipationIdentifier('WALK25');
  await store.confirmParticipation.run();
  expect(store.isConfirmed).toBe(true);
});

test('the balance is asked for when the confirmation leaves it out', async () => {
  const { rootStore, server, member } = setUpApp();
  const { userInfoStore } = rootStore;
  const { coinsTotal } = userInfoStore;
  // With `extra` deleted from the answer, the new balance comes through this hook.
  // `member.coinsTotal` is read when the hook runs, not when it is set.
  rootStore.lifecycleHooks.reloadHome = () => userInfoStore.setCoinsTotal(member.coinsTotal);
  server.amend('screens/publicEventParticipationConfirmation/confirmParticipation', (answer) => delete answer.extra);
  const store = new StorePublicEventParticipationConfirmation(rootStore, 1);
  store.setParticipationIdentifier('walk25');
  await store.confirmParticipation.run();
  expect([store.isConfirmed, userInfoStore.coinsTotal]).toEqual([true, coinsTotal + 20]);
});
