import { expect } from '@playwright/test';
import type { UserInfo } from '@/core/user/userInfo';
import type { Device } from '@/features/watches/selection/devices';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';

export const daysAgo = (server: Backend, days: number) => server.world.now().minus({ days }).toMillis();

export function setWatches(server: Backend, edition: Edition, fields: UserInfo): void {
  Object.assign(server.member(edition).info, fields);
}

/** Waits until the app knows when the watches synced, which only its own sync tells it. */
export async function waitForWatchTimes(server: Backend): Promise<void> {
  await expect.poll(() => server.callsTo('screens/home/syncStepsBuckets').length).toBeGreaterThan(0);
}

/** Links the Garmin and the Fitbit account, which the app learns on its next resume. */
export async function linkAccounts(app: App, server: Backend, edition: Edition): Promise<void> {
  const lastSync = daysAgo(server, 1);
  setWatches(server, edition, { isGarmin: true, isFitbit: true, lastSyncWithFitBit: lastSync });
  await app.phone.background();
  await app.phone.foreground();
}

export async function openWatches(app: App): Promise<void> {
  await openFromDrawer(app, 'smartWatch');
  await app.id('smartWatchScreen').waitFor();
}

/** Opens a device's screen from the selection, first leaving the device's screen that is open. */
export async function openDevice(app: App, device: Device): Promise<void> {
  if (!(await app.id('smartWatchScreen').isVisible())) await app.phone.pressBack();
  await app.id(`device-${device}`).click();
  await app.id('watchConnected').or(app.id('watchNotConnected')).waitFor();
}
