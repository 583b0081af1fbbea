/*
 * Brings up the Google API client through the native service and resolves once it is connected.
 * One module-wide promise stands for the running attempt, and the loop behind it has no limit, so
 * a caller may wait indefinitely.
 */
import { getEnvironmentParameter, getIsMakeE2eTestCompatible } from '@/core/environment';
import { sendLog } from '@/core/logging/log';
import { wait } from '@/core/time';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';

const RETRY_AFTER_MS = 6000;

let connecting: Promise<true> | undefined;

async function keepConnecting(): Promise<true> {
  while (!(await NativeService.IsGoogleApiClientConnected())) {
    sendLog({
      message: 'user try to register to googleFit',
      extra: { isConnected: false },
      tags: 'GOOGLE_FIT_CONNECT',
    });
    await NativeService.GoogleApiClientConnect();
    // Looks again at once, so that a success does not cost the six-second pause.
    if (await NativeService.IsGoogleApiClientConnected()) break;
    await wait(RETRY_AFTER_MS);
  }
  return true;
}

/** Connects Android's health store, trying for as long as it takes. Callers share one attempt. */
export async function connectToGoogleFit(): Promise<true | undefined> {
  if (isIos() || getIsMakeE2eTestCompatible() || getEnvironmentParameter('IS_DISABLE_GOOGLE_FIT')) return undefined;
  // Cleared on success and on failure alike, so a later call checks the connection anew.
  connecting ??= keepConnecting().finally(() => (connecting = undefined));
  return connecting;
}
