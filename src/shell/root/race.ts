import { appTypes, getAppType } from '@/core/appTypes';
import { sendLog } from '@/core/logging/log';
import type { AppStartData } from '@/core/startup/contract';
import { wait } from '@/core/time';
import { persist } from '@/core/user/persist';
import { navigate, untilHomeMounted } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import type { RootStore } from '../RootStore';

const RACE_SCREEN_DELAY_MS = 3000;

/** Returns a Halvren runner to the race under way, once the home has had time to open. */
export function navigateToRaceScreen(appStartData: AppStartData | undefined): void {
  if (getAppType() !== appTypes.HALVREN || !appStartData?.inRaceProgress) return;
  void Promise.all([wait(RACE_SCREEN_DELAY_MS), untilHomeMounted()]).then(() => navigate(routes.DURING_RACE));
}

/** Notes that the app went away under a running race service, so that the next start begins afresh. */
export async function stopDuringRaceServiceAndSaveDate(rootStore: RootStore): Promise<void> {
  const appType = getAppType();
  if (isIos() || appType !== appTypes.HALVREN || !rootStore.duringRaceStore.markServiceStopped()) return;

  const extra = { backgroundJobIsRunning: true, appType, isHalvren: true };
  sendLog({ message: 'stopDuringRaceServiceAndSaveDate', extra, tags: 'important' });
  rootStore.userInfoStore.lastServiceStoppedDate = new Date().toISOString();
  await persist(rootStore.userInfoStore);
}
