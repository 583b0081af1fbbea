/*
 * Runs the store without drawing a screen, and reads the outcome from the test app's server, Redux
 * state and phone.
 */
import { device } from '@/platform/device';
import { setUpApp } from '@test/setUpApp';
import { StoreChangeSegment } from './StoreChangeSegment';

const CHANGE = 'screens/changeSegment/changeSegment';
const HARBOUR = { segment_id: 102, name: 'Harbour Foods' };

test('choosing a company records it once, keeps its name, reports it and restarts', async () => {
  const { rootStore, server, phone } = setUpApp({ edition: 'CORVENA_ORG' });
  const store = new StoreChangeSegment(rootStore, { companies: [HARBOUR] });

  // Two runs started together act as a double tap; just one call may reach the server.
  await Promise.all([store.choose.run(HARBOUR), store.choose.run(HARBOUR)]);

  // `isCorvenaOrg` is undefined for this store, and `toEqual` treats an undefined property as
  // absent.
  expect(server.callsTo(CHANGE)).toEqual([{ segmentId: 102, uniqueId: device.getUniqueId() }]);
  expect(rootStore.reduxStore.getState().trainerDetail.companyName).toBe('Harbour Foods');
  expect(server.callsTo('addAnalyticsEvent')).toMatchObject([
    { eventName: 'company_chosen', extra: { segmentId: 102 } },
  ]);
  expect(phone.read().activity.map(({ kind }) => kind)).toEqual(['restart']);
});

test('an organisation without a name is left out, and the others can be searched', async () => {
  const { rootStore } = setUpApp({ edition: 'CORVENA_ORG' });
  // The cast lets a number in where the type promises text; the filter must cope with it and not
  // throw.
  const numbered = { segment_id: 104, name: 365 as unknown as string };
  const store = new StoreChangeSegment(rootStore, { companies: [{ segment_id: 103 }, HARBOUR, numbered] });
  await store.onMount();
  expect(store.filteredList).toEqual([HARBOUR, numbered]);
  // Lower case on purpose: "harb" has to find "Harbour Foods".
  store.setSearchString('harb');
  expect(store.filteredList).toEqual([HARBOUR]);
});
