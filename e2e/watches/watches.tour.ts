/*
 * Takes pictures of the watch selection and of each device's screen, unconnected, connected,
 * pending and failing. Most stops open the selection, read from it which devices the edition
 * offers, and go through them, so a new device gets its picture without a change here. Server data
 * is prepared before the app starts, except for the Garmin and Fitbit accounts, which are linked
 * during the visit and reach the app through a resume.
 */
import type { Device } from '@/features/watches/selection/devices';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import { organizationOf } from '@devserver/people/segments';
import { waitForHome } from '../home/merovaSetups';
import type { App } from '../support/App';
import { tour, type TourStop } from '../support/tour';
import { daysAgo, linkAccounts, openDevice, setWatches, waitForWatchTimes } from './steps';

async function findDevices(app: App): Promise<Device[]> {
  // `all()` does not wait for elements, so the selection must already be in view. An id such as
  // `device-garmin` then yields `garmin`, in the order of the screen.
  const buttons = await app.page.getByTestId(/^device-/).all();
  const ids = await Promise.all(buttons.map((button) => button.getAttribute('data-testid')));
  return ids.map((id) => id?.replace('device-', '') as Device);
}

/** Their makers tell our server, so they bring no times with the phone's sync. */
const isLinkedAccount = (device: Device) => device === 'garmin' || device === 'fitbit';

function connectEverything(server: Backend, edition: Edition): void {
  // All times are a day old, well within the limit for a connection. `isGarmin` and `isFitbit` are
  // left out, because `linkAccounts` sets them later.
  const time = daysAgo(server, 1);
  setWatches(server, edition, {
    isXiaomi: true,
    isPolar: true,
    lastSyncWithGarmin: time,
    lastSyncWithAppleWatch: time,
    lastSyncWithMiFit: time,
    lastSyncWithMiFitSteps: time,
    lastSyncWithAmazfit: time,
    lastSyncWithPolar: time,
    lastSyncWithMiScale: time,
  });
}

// Not every edition's drawer has a row for it.
async function showSelection(app: App): Promise<void> {
  // The tab bar shows that the app has started; only then can it be sent to another screen.
  await app.id('tabBar').waitFor();
  await app.goTo('SMART_WATCH');
  await app.id('smartWatchScreen').waitFor();
}

const instructions: Omit<TourStop, 'editions'> = {
  name: 'instructions',
  open: { os: 'ios' },
  async visit({ app, shot }) {
    await showSelection(app);
    await shot('selection');
    // The names are read once, before the first device is opened, because the selection is not in
    // view during the loop.
    for (const device of await findDevices(app)) {
      await openDevice(app, device);
      await shot(`${device}-instructions`);
    }
  },
};

const connected: Omit<TourStop, 'editions'> = {
  name: 'connected',
  open: { os: 'ios' },
  prepare: connectEverything,
  async visit({ app, server, edition, shot }) {
    await showSelection(app);
    // Without this wait a device could be opened, and photographed as unconnected, before the app
    // knows its sync time.
    await waitForWatchTimes(server);
    const devices = await findDevices(app);
    for (const device of devices.filter((name) => !isLinkedAccount(name))) {
      await openDevice(app, device);
      await shot(`${device}-connected`);
    }
    // This sends the app to the background and back, so it comes after the devices that need no
    // linking.
    await linkAccounts(app, server, edition);
    for (const device of devices.filter(isLinkedAccount)) {
      await openDevice(app, device);
      // `openDevice` is content with either state, so the connected one is awaited here before the
      // picture.
      await app.id('watchConnected').waitFor();
      await shot(`${device}-connected`);
    }
  },
};

// The languages do not affect the small phone, which is always visited in Hebrew. The first stop
// therefore makes three tests: English, Arabic and Hebrew on the small phone.
tour('watches', [
  { ...instructions, editions: ['MEROVA'], languages: ['en', 'ar'], onSmallPhone: ['MEROVA'] },
  { ...instructions, editions: ['CORVENA_ORG', 'PENDRIX'], languages: ['en'] },
  { ...instructions, editions: ['KESTRANE'], languages: ['he'] },
  { ...connected, editions: ['MEROVA', 'CORVENA_ORG'], languages: ['he'], onSmallPhone: ['HALVREN'] },
  { ...connected, editions: ['TUSLAN', 'SORVIK_LIFE'], languages: ['en'] },
  {
    name: 'the operator’s pictures',
    editions: ['CORVENA_ORG', 'HALVREN', 'MEROVA'],
    languages: ['en'],
    open: { content: 'plates' },
    async visit({ app, edition, shot }) {
      await showSelection(app);
      await shot('plates-selection');
      await openDevice(app, edition === 'MEROVA' ? 'scale' : 'garmin');
      await shot('plates-device');
      if (edition === 'HALVREN') return;
      await openDevice(app, 'fitbit');
      await shot('plates-fitbit');
    },
  },
  {
    name: 'no watch for this phone',
    editions: ['CORVENA_ORG'],
    // The whole object is replaced, so every other device's flag goes with it. Only the Apple
    // Watch is left, and the stop does not ask for iOS, so the selection stays empty.
    prepare: ({ world }) => (organizationOf(world, 101).segmentFeatures.smartDevices = { isAppleWatch: true }),
    async visit({ app, shot }) {
      await showSelection(app);
      await shot('selection-empty');
    },
  },
  {
    name: 'Health Connect',
    editions: ['PENDRIX', 'MEROVA', 'CORVENA_ORG'],
    open: { os: 'no-health-connect' },
    async visit({ app, edition, shot }) {
      await showSelection(app);
      await openDevice(app, edition === 'MEROVA' ? 'xiaomi' : 'polar');
      await app.id('healthConnectBtn').click();
      await shot('health-connect-missing');
    },
  },
  {
    name: 'pending, permissions and errors',
    editions: ['MEROVA'],
    open: { phone: { permissions: { heartRate: 'denied' } } },
    prepare(server, edition) {
      connectEverything(server, edition);
      // This has to follow `connectEverything`, which would set the time again. Polar is then
      // without a sync and can be shown as pending.
      setWatches(server, edition, { lastSyncWithPolar: undefined });
      server.fail('fitbit/disconnect');
      server.fail('screens/garmin/disconnectGarmin');
    },
    async visit({ app, server, shot }) {
      await waitForHome(app, server);
      await showSelection(app);
      await openDevice(app, 'polar');
      await app.id('watchConnect').click();
      // A watch that still waits for its first sync already has the connected screen.
      await app.id('watchConnected').waitFor();
      await shot('pending');
      await openDevice(app, 'xiaomi');
      await shot('heart-rate');
      await linkAccounts(app, server, 'MEROVA');
      for (const device of ['garmin', 'fitbit'] as const) {
        await openDevice(app, device);
        await app.id('watchDisconnect').click();
        // Garmin reports the failure in an alert and Fitbit in an element of its own, so either
        // one ends the wait.
        await app.page.getByRole('alert').or(app.id('fitbitDisconnectError')).waitFor();
        await shot(`${device}-error`);
      }
      await app.goTo('SYNC_SMART_SCALE');
      await app.id('scalePermissionScreen').waitFor();
      await shot('scale-permission');
      await app.goTo('SYNC_WATCH');
      await app.id('syncWatchScreen').waitFor();
      await shot('sync-explanation');
    },
  },
]);
