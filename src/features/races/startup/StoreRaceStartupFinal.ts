import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { showToast } from '@/ui/toast/showToast';
import type { StartupParams } from '../screens';

export class StoreRaceStartupFinal {
  readonly startupRace = new OneAtATime(
    'startupRace',
    async ({ raceId, heatGoal }: StartupParams) => {
      sendAnalyticsEvent(analyticsEvents.STARTUP_RACE_CLICK, { raceId });
      extraOf(await httpCall('screens/startupRace', { raceId }));
      navigate(routes.RACE_STARTUP_ANIMATION, { raceId, heatGoal });
    },
    () => showToast(t('Halvren:Race:startupFinal.error'), 'error'),
  );
}

export const [RaceStartupFinalProvider, useRaceStartupFinalStore] = createStoreContext(
  () => new StoreRaceStartupFinal(),
);
