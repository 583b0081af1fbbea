import { compareVer } from '@/core/versions/compareVer';
import { canGoBack, goBack, reset } from '@/navigation/actions';
import type { ParamsOf } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { device, isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import { restartApp } from '@/platform/restart';
import { requestIosHealthDataPermissions } from '../fitness/healthAuthorization';

type Params = ParamsOf<typeof routes.ALLOW_PERMISSIONS>;

/** The first native version that asks a minor for less. */
const AGE_AWARE_VERSION = '2.0.0';

/** Outside a login the screen must be the only one. Its fresh copy finds nothing to go back to, so this ends. */
export function holdStack(params: Params): void {
  if (!params.isFromLogin && canGoBack()) reset(routes.ALLOW_PERMISSIONS, params);
}

function requestAuthorization(isUnderage: boolean | undefined) {
  if (compareVer(device.nativeVersion, AGE_AWARE_VERSION) < 0) return NativeService.requestHealthDataAuthorization();
  return NativeService.requestHealthDataAuthorization(isUnderage ? 'true' : 'false');
}

/** Asks for the health data, and leaves the screen whatever the answer. */
export async function allowHealthData({ isRestartApp, isUnderage }: Params): Promise<void> {
  if (isIos()) await requestIosHealthDataPermissions(requestAuthorization(isUnderage));
  else await NativeService.GoogleApiClientConnect();

  if (isRestartApp || !canGoBack()) restartApp();
  else goBack();
}
