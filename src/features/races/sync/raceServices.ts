import { t } from '@/core/i18n/t';
import { sendLog } from '@/core/logging/log';
import { MINUTE_MS } from '@/core/time';
import { theme } from '@/editions/theme';
import { BackgroundSteps } from '@/platform/backgroundSteps';
import { isIos } from '@/platform/device';
import { positionWatch } from '@/platform/positionWatch';
import type { PositionFix } from '@/platform/positionWatch/types';

export const SYNC_INTERVAL_MS = MINUTE_MS;
const DISTANCE_FILTER_METRES = 50;

/** What keeps a run syncing while the app is not in front. */
interface RaceService {
  /** `onWake` is each chance to sync, and must not reject. */
  startService(onWake: (location?: PositionFix) => Promise<void>): Promise<void>;
  stopService(): Promise<void>;
}

let wakeTimer: ReturnType<typeof setInterval> | undefined;

const RaceStepsService: RaceService = {
  async startService(onWake) {
    clearInterval(wakeTimer);
    wakeTimer = setInterval(() => void onWake(), SYNC_INTERVAL_MS);
    await BackgroundSteps.startService({
      title: t('Halvren:Race:notification.title'),
      text: t('Halvren:Race:notification.text'),
      color: theme.accent,
    });
  },
  stopService() {
    clearInterval(wakeTimer);
    return BackgroundSteps.stopService();
  },
};

const logImportant = (message: string) => sendLog({ message, tags: 'important' });

const RaceLocationWatch: RaceService = {
  async startService(onFix) {
    if (!(await positionWatch.requestAlwaysPermission())) return logImportant('No permission granted');
    await positionWatch.start({
      distanceFilter: DISTANCE_FILTER_METRES,
      onFix,
      onError: () => logImportant('error onLocation'),
    });
  },
  stopService: () => positionWatch.stop(),
};

export const getRaceService = () => (isIos() ? RaceLocationWatch : RaceStepsService);

export const showStepsInNotification = (steps: number) =>
  BackgroundSteps.updateNotification(t('Halvren:Race:notification.steps', { count: steps }));
