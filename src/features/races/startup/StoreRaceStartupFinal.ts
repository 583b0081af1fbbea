import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import type { StepsAccess } from '@/platform/nativeService/types';
import type { StartupParams } from '../screens';
import { requestRaceSteps } from '../sync/readRaceSteps';

/** The one try that everyone has would be lost without a step counted. */
function explainMissingSteps(access: StepsAccess): void {
  // The phone has just been asked to update its services.
  if (access === 'outdated') return;
  if (access === 'sensorless') {
    return showAlert(t('Halvren:Race:noMotion.title'), t('Halvren:Race:noMotion.text.noSensor'), [
      { text: t('Common:OK') },
    ]);
  }
  showAlert(t('Halvren:Race:noMotion.title'), t(`Halvren:Race:noMotion.text.${device.os}`), [
    { text: t('Halvren:Race:noMotion.later'), style: 'cancel' },
    { text: t('Halvren:Race:noMotion.settings'), onPress: () => void links.openSettings() },
  ]);
}

/** An answer can get lost when the heat has already begun, and the next try may then be refused. */
async function hasStarted(): Promise<boolean> {
  try {
    return (await httpCall('screens/duringRace/getScreenData')).isSuccess;
  } catch {
    return false;
  }
}

export class StoreRaceStartupFinal {
  readonly startupRace = new OneAtATime(
    'startupRace',
    (params: StartupParams) => stayHere(() => this.start(params)),
    (error) => showFailureToast(error, 'Halvren:Race:startupFinal.error'),
  );

  private async start({ raceId, heatGoal }: StartupParams): Promise<void> {
    sendAnalyticsEvent(analyticsEvents.STARTUP_RACE_CLICK, { raceId });
    const access = await requestRaceSteps();
    if (access !== 'granted') return explainMissingSteps(access);
    try {
      extraOf(await httpCall('screens/startupRace', { raceId }));
    } catch (error) {
      if (!(await hasStarted())) throw error;
    }
    // From now on all ways to the race lead to the run, also when its screen cannot load.
    getRootStore().duringRaceStore.setIsInProgress(true);
    navigate(routes.RACE_STARTUP_ANIMATION, { raceId, heatGoal });
  }
}

export const [RaceStartupFinalProvider, useRaceStartupFinalStore] = createStoreContext(
  () => new StoreRaceStartupFinal(),
);
