import { getEnvironmentParameter, getIsMakeE2eTestCompatible } from '@/core/environment';
import { t, type TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { compareVer } from '@/core/versions/compareVer';
import { nativeVersionGates } from '@/core/versions/nativeVersion';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { showAlert } from '@/platform/alert';
import { device, isIos } from '@/platform/device';
import { links } from '@/platform/links';
import { NativeService } from '@/platform/nativeService';
import { restartApp } from '@/platform/restart';
import { askForNotifications } from '../askForNotifications';
import { requestIosHealthDataPermissions } from './healthAuthorization';

/** In the order they are asked. */
const ANDROID_STEPS = [
  {
    request: 'requestStepsPermission',
    grants: 'isHasStepsPermission',
    refusal: 'fitnessPermission:steps.refused',
  },
  {
    request: 'subscribeToRecordingApi',
    grants: 'isSubscribedToRecordingApi',
    refusal: 'fitnessPermission:recording.refused',
  },
] as const;

async function isGrantedOnRequest({ request, grants }: (typeof ANDROID_STEPS)[number]): Promise<boolean> {
  try {
    await NativeService[request]();
    return (await NativeService.getFitnessRelatedPermissionStatus())[grants];
  } catch (error) {
    logException(error, request);
    return false;
  }
}

/** Explains a refusal, and what can still be done about it. */
async function showRefusal(refusal: TextKey): Promise<void> {
  const access = await NativeService.getStepsAccess();
  // The phone has just been asked to update its services.
  if (access === 'outdated') return;
  if (access !== 'blocked') return showAlert(t(refusal), undefined, [{ text: t('Common:OK') }]);
  showAlert(t(refusal), undefined, [
    { text: t('appAlert:close'), style: 'cancel' },
    { text: t('appAlert:openSettings'), onPress: () => void links.openSettings() },
  ]);
}

function enterHome(): void {
  navigateToHomeNew();
  // The start of the app had only this screen to show.
  void askForNotifications(getRootStore().userInfoStore);
}

async function startRequestingFitnessPermissions(isFromFlow: boolean): Promise<void> {
  if (getEnvironmentParameter('IS_DISABLE_GOOGLE_FIT')) return enterHome();
  for (const step of ANDROID_STEPS) {
    if (!(await isGrantedOnRequest(step))) return showRefusal(step.refusal);
  }
  return isFromFlow ? restartApp() : enterHome();
}

/** Asks for the step data and leads into the app. On Android a refusal shows an alert and leads nowhere. */
export async function requestFitnessPermissions(isFromFlow = false): Promise<void> {
  if (getIsMakeE2eTestCompatible()) return restartApp();
  if (!isIos()) return startRequestingFitnessPermissions(isFromFlow);

  if (compareVer(device.nativeVersion, nativeVersionGates.iosHealthPermission) > 0) {
    await requestIosHealthDataPermissions(NativeService.requestHealthDataAuthorizationSteps());
  }
  restartApp();
}
