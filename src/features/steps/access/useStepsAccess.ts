import { useEffect, useState } from 'react';
import { getEnvironmentParameter, getIsMakeE2eTestCompatible } from '@/core/environment';
import { openLink } from '@/core/links/openLink';
import { logException } from '@/core/logging/log';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { appState } from '@/platform/appState';
import { isIos } from '@/platform/device';
import { links } from '@/platform/links';
import { NativeService } from '@/platform/nativeService';
import type { StepsAccess } from '@/platform/nativeService/types';
import { settings } from '@/platform/settings';

async function getStepsAccess(): Promise<StepsAccess> {
  if (isIos() || getIsMakeE2eTestCompatible() || getEnvironmentParameter('IS_DISABLE_GOOGLE_FIT')) return 'granted';
  // The first home of a run has the phone ask, and until then nothing is amiss.
  await NativeService.GoogleApiClientConnect();
  return NativeService.getStepsAccess();
}

/** Whether this phone's steps can be read, and what to do when they cannot. It follows the phone's settings. */
export function useStepsAccess() {
  const [access, setAccess] = useState<StepsAccess>('granted');
  const mend = useOneAtATime('mendStepsAccess', async () => {
    const current = await getStepsAccess();
    if (current === 'outdated') await openLink(settings.PLAY_SERVICES_STORE_URL);
    else if (current === 'sensorless') navigate(routes.SMART_WATCH);
    else if (current !== 'granted') {
      await NativeService.requestStepsPermission();
      // A question closed by the back key counts as blocked, too, and yet the phone asks it again.
      if (current === 'blocked' && (await getStepsAccess()) === 'blocked') await links.openSettings();
    }
    setAccess(await getStepsAccess());
  });

  useEffect(() => {
    const check = () =>
      getStepsAccess().then(setAccess, (error: unknown) => logException(error, 'getStepsAccess', true));
    void check();
    return appState.subscribe((state) => void (state === 'active' && check()));
  }, []);

  return { access, mend };
}
