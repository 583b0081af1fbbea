import { getIsMakeE2eTestCompatible } from '@/core/environment';
import { logException } from '@/core/logging/log';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import { reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import { restartApp } from '@/platform/restart';

/** Whether the app may read the steps and has them recorded. */
export async function hasFitnessPermissions(): Promise<boolean> {
  const status = await NativeService.getFitnessRelatedPermissionStatus();
  return status.isHasStepsPermission && status.isSubscribedToRecordingApi;
}

/** The account exists by now, so a phone that cannot tell must not leave its user on the form. */
function hasPermissionsAfterSignUp(): Promise<boolean> {
  return hasFitnessPermissions().catch((error: unknown) => {
    logException(error, 'hasFitnessPermissions');
    return false;
  });
}

/** Ends a sign-up: restarts into the app, by way of the fitness-permission screen unless Android has granted it all. */
export async function continueToNextScreen(segmentTheme?: SegmentTheme): Promise<void> {
  if (!isIos() && (await hasPermissionsAfterSignUp())) restartApp();
  else reset(routes.ALLOW_PERMISSIONS_NEW, { segmentTheme, isFromFlow: true });
}

/** Like `continueToNextScreen`, but the same on both systems, and without the screen in an automated test. */
export async function continuePermissionsScreenCommon(): Promise<void> {
  if (getIsMakeE2eTestCompatible() || (await hasPermissionsAfterSignUp())) restartApp();
  else reset(routes.ALLOW_PERMISSIONS_NEW, { isFromFlow: true });
}
