import { LOG_LEVEL_WARN, logException, sendLog } from '@/core/logging/log';
import { sendPerformanceMetrics } from '@/core/metrics/performanceMetrics';
import { initOnesignal } from '@/core/push/pushService';
import { onReconnected } from '@/core/server/connection';
import { measureAppStart } from '@/core/startup/measure';
import { followLink, followWaitingLinks } from '@/features/groups/invite/joinLink';
import { canGoBack } from '@/navigation/actions';
import { openPopups } from '@/navigation/openPopups';
import { isNewsArriving, isSpending } from '@/navigation/stayHere';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { NativeService } from '@/platform/nativeService';
import { network } from '@/platform/network';
import { updates } from '@/platform/updates';
import type { AppStore } from './AppStore';
import { isConnectedChanged, probeAgain } from './connectivity';
import { handleNativeLog, handleNativeLogJs, handleOldPlayServices } from './nativeEvents';
import { stopDuringRaceServiceAndSaveDate } from './race';

async function checkDeviceIntegrity(): Promise<void> {
  if (await device.isCompromised()) sendLog({ message: 'rooted device', level: LOG_LEVEL_WARN, tags: 'important' });
}

/** Starts the app and listens to the phone. Returns what to call when the app's interface is torn down. */
export function runApp(appStore: AppStore): () => void {
  const { rootStore } = appStore;
  const user = rootStore.userInfoStore;

  function handleAppStateChange(state: AppStateName): void {
    if (state === 'active') {
      probeAgain();
      void appStore.resume();
    }
    if (state === 'background' && user.isUserLoggedIn) {
      sendPerformanceMetrics(user).catch((error: unknown) => logException(error, 'sendPerformanceMetrics'));
    }
  }

  const isOnTheWay = () => canGoBack() || openPopups.size > 0 || rootStore.unfinished.isAny;
  updates.postponeWhile(
    (isUnasked) =>
      isSpending() || isNewsArriving() || rootStore.duringRaceStore.isUnderWay || (isUnasked && isOnTheWay()),
  );
  measureAppStart();
  initOnesignal(rootStore);
  void appStore.start();
  checkDeviceIntegrity().catch((error: unknown) => logException(error, 'checkDeviceIntegrity'));

  const subscriptions = [
    network.subscribe((state) => void isConnectedChanged(state)),
    onReconnected(() => rootStore.changes.catchUp()),
    onReconnected(() => void followWaitingLinks()),
    appState.subscribe(handleAppStateChange),
    NativeService.addListener('OldPlayServices', handleOldPlayServices),
    NativeService.addListener('nativeLog', handleNativeLog),
    NativeService.addListener('nativeLogJs', handleNativeLogJs),
    links.subscribe((url) => void followLink(url)),
  ];

  return () => {
    stopDuringRaceServiceAndSaveDate(rootStore).catch((error: unknown) => logException(error, 'stopRaceService'));
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
