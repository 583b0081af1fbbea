import { when } from 'mobx';
import { getDeviceParameters } from '@/core/lifecycle/deviceParameters';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { updates } from '@/platform/updates';

/** Whoever shows the modal that sends the user to the app store. */
export interface ForceNativeModal {
  readonly isHomeShowingModal: boolean;
  setModalForceNativeIsVisible(isVisible: boolean): void;
}

/** Whether the app store has a version that the user must install. */
export async function checkIfHigherVersionExists(): Promise<boolean> {
  const { jsVersion, ...parameters } = await getDeviceParameters();
  const { isExists } = await httpCall('checkIfHigherVersionExists', { ...parameters, jsversion: jsVersion });
  return isExists;
}

/** Opens the store-update modal, unless another modal is open. It cannot be closed, so it waits as updates do. */
export function askForStoreUpdate(home: ForceNativeModal): void {
  when(
    () => !updates.isPostponed(),
    () => {
      if (!home.isHomeShowingModal) home.setModalForceNativeIsVisible(true);
    },
  );
}

/** Asks for a store update when the server demands one. Never rejects. */
export async function checkIsMandatoryVersionExists(home: ForceNativeModal): Promise<void> {
  try {
    if (await checkIfHigherVersionExists()) askForStoreUpdate(home);
  } catch (error) {
    logException(error);
  }
}
