import { MINUTE_MS } from '@/core/time';
import { phoneControls } from '@/platform/simulator/controls';
import { enterRace } from '@devserver/features/races/demoEntries';
import { raceOf } from '@devserver/features/races/race';
import { setUpApp } from '@test/setUpApp';
import { StoreRaceStartupInfo } from './StoreRaceStartupInfo';

const LOAD = 'screens/raceStartupInfo/getScreenData';
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function registerTenMinutesEarly() {
  const { server, member } = setUpApp({ edition: 'HALVREN' });
  enterRace(server.world, member, 'registered');
  raceOf(server.world).launch = server.world.now().plus({ minutes: 10 });
  return { server, store: new StoreRaceStartupInfo(7) };
}

test('the start opens at the launch, and a failed reload keeps the screen and tries again', async () => {
  const { server, store } = registerTenMinutesEarly();
  await store.load.run();
  server.fail(LOAD);
  await pass(10 * MINUTE_MS);
  expect(server.callsTo(LOAD)).toHaveLength(2);
  expect(store.load).toMatchObject({ status: 'ready', data: { isAllowBegin: false } });

  server.restore(LOAD);
  await pass(MINUTE_MS);
  expect(server.callsTo(LOAD)).toHaveLength(3);
  expect(store.load.data?.isAllowBegin).toBe(true);
});

test('the start is open for whoever looks at a phone again that slept through the launch', async () => {
  const { server, store } = registerTenMinutesEarly();
  await store.load.run();
  jest.setSystemTime(Date.now() + 10 * MINUTE_MS);
  phoneControls.foreground();
  await pass(0);
  expect(server.callsTo(LOAD)).toHaveLength(2);
  expect(store.load.data?.isAllowBegin).toBe(true);
});

test.each(['2026-06-01T06:00:00Z', 'soon'])(
  'a shut start with the launch %s is not asked about again',
  async (date) => {
    const { server, store } = registerTenMinutesEarly();
    server.amend(LOAD, ({ extra }) => extra && (extra.launchAllowBegin = date));
    await store.load.run();
    await pass(MINUTE_MS);
    expect(server.callsTo(LOAD)).toHaveLength(1);
  },
);
