import { jsVersion } from '@/core/versions/jsVersion';
import { device, isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import type { DeviceParameters } from './contract';

/** What the server is told about the phone and the app's versions. */
export async function getDeviceParameters(): Promise<DeviceParameters> {
  return {
    currentVersionName: device.nativeVersion,
    model: device.model,
    osVersion: device.osVersion,
    os: device.os,
    jsVersion,
    stepSensor: isIos() ? undefined : await NativeService.isHardwareStepsSensorAvailable(),
  };
}
