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
