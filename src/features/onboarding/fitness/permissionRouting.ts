import { getIsMakeE2eTestCompatible } from '@/core/environment';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import { restartApp } from '@/platform/restart';

/** Whether the app may read the steps and has them recorded. */
export async function hasFitnessPermissions(): Promise<boolean> {
  const status = await NativeService.getFitnessRelatedPermissionStatus();
  return status.isHasStepsPermission && status.isSubscribedToRecordingApi;
}

/** Ends a sign-up: restarts into the app, by way of the fitness-permission screen unless Android has granted it all. */
export async function continueToNextScreen(segmentTheme?: SegmentTheme): Promise<void> {
  if (!isIos() && (await hasFitnessPermissions())) restartApp();
  else navigate(routes.ALLOW_PERMISSIONS_NEW, { segmentTheme, isFromFlow: true });
}

/** Like `continueToNextScreen`, but the same on both systems, and without the screen in an automated test. */
export async function continuePermissionsScreenCommon(): Promise<void> {
  if (getIsMakeE2eTestCompatible() || (await hasFitnessPermissions())) restartApp();
  else navigate(routes.ALLOW_PERMISSIONS_NEW, { isFromFlow: true });
}
