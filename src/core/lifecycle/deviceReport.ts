import { logException } from '@/core/logging/log';
import { getOnesignalPlayerId } from '@/core/push/pushService';
import { getTimezone } from '@/core/server/device';
import { httpCall } from '@/core/server/httpCall';
import { device } from '@/platform/device';
import type { RootStore } from '@/shell/RootStore';
import { getDeviceParameters } from './deviceParameters';

async function reportDevice({ userInfoStore }: RootStore): Promise<void> {
  await httpCall('getDataOnAppResume', {
    deviceParameters: await getDeviceParameters(),
    oneSignalPlayerId: await getOnesignalPlayerId(),
    locationCoord: userInfoStore.locationCoord,
    uniqueId: device.getUniqueId(),
    timezone: getTimezone(),
  });
}

/** Tells the server about this phone. Returns at once; a failure is only logged. */
export function peformOnAppResumeOrStartedChecks(rootStore: RootStore): void {
  reportDevice(rootStore).catch((error: unknown) => logException(error, 'peformOnAppResumeOrStartedChecks'));
}
