/*
 * Loads an id without an event and expects the error kept in the load to be classed as a refusal.
 */
import { whyFailed } from '@/core/server/whyFailed';
import { setUpApp } from '@test/setUpApp';
import { PublicEventInfoStore } from './PublicEventInfoStore';

test('an event that is gone counts as no longer available, not as a fault of ours', async () => {
  setUpApp();
  const { load } = new PublicEventInfoStore(999);
  await load.run();
  expect(whyFailed(load.error)).toBe('refused');
});
