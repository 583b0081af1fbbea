import { getIsMakeE2eTestCompatible } from '@/core/environment';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { appState } from '@/platform/appState';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';

/**
 * An iPhone is asked for its health data after the login. Whoever closed the app there is asked by the next sync, as
 * Android users are: no step would ever count otherwise. So is a minor who has come of age, for the rest. The phone shows
 * only questions that it has not asked yet.
 */
export async function askIphoneForSteps({ isUnderage }: UserInfoStore): Promise<void> {
  // A race syncs behind a locked screen, too.
  if (!isIos() || appState.current === 'background' || getIsMakeE2eTestCompatible()) return;
  await NativeService.requestHealthDataAuthorization(isUnderage ? 'true' : 'false');
}
