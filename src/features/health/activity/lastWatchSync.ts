/*
 * Picks the watch with the latest sync and words how long ago that was. The table of watches
 * drives both functions: it names the user field with each sync time and, for some, a second one
 * for heart rate. Callers pass the watch found by getSmartWatch on to getLastSync with the same
 * user.
 */
import { getFromNow } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { MINUTE_MS } from '@/core/time';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { getTimestampAndReturnNowIfInFuture } from '@/features/watches/lastSyncText';
import { smartWatchTypes } from '@/features/watches/smartWatchTypes';
import { isIos } from '@/platform/device';

const QUARTER_HOUR_MS = 15 * MINUTE_MS;

/** Of two watches that synced at the same time, the earlier one here is shown. */
const watches = [
  { type: smartWatchTypes.AMAZFIT, name: 'Amazfit', field: 'lastSyncWithAmazfit' },
  {
    type: smartWatchTypes.POLAR,
    name: 'Polar',
    field: 'lastSyncWithPolar',
    heartRateField: 'lastSyncWithPolarHeartRate',
  },
  { type: smartWatchTypes.MI, name: 'Mi', field: 'lastSyncWithMiFit', heartRateField: 'lastSyncWithMiFitHeartRate' },
  { type: smartWatchTypes.APPLE, name: 'Apple Watch', field: 'lastSyncWithAppleWatch' },
  { type: smartWatchTypes.GARMIN, name: 'Garmin', field: 'lastSyncWithGarmin' },
] as const;

type Watch = (typeof watches)[number];

/** The watch that synced last, if any did. */
export function getSmartWatch(user: UserInfoStore): Watch | undefined {
  // Amazfit takes part only while its feature flag is on, however recent its sync.
  const known = watches.filter(({ type }) => type !== smartWatchTypes.AMAZFIT || user.featureFlags?.isAmazfitWatch);
  // A missing time counts as 0, so when no watch has synced the maximum is 0 and the result is
  // undefined.
  const latestWatchSync = Math.max(...known.map(({ field }) => user[field] ?? 0));
  return latestWatchSync ? known.find(({ field }) => user[field] === latestWatchSync) : undefined;
}

/** Says how fresh a watch's data is. */
export function getLastSync(user: UserInfoStore, watch: Watch): string {
  const syncTime = user[watch.field] ?? 0;
  const names = { smartWatchName: watch.name, syncText: getFromNow(getTimestampAndReturnNowIfInFuture(syncTime)) };
  // Start of the current quarter hour: at 10:07 it is 10:00. A sync at 10:01 is then up to date,
  // while one at 9:59 gets a relative time although it is only 8 minutes old. Future times also
  // pass as up to date.
  const quarterStart = Math.floor(Date.now() / QUARTER_HOUR_MS) * QUARTER_HOUR_MS;
  if (syncTime > quarterStart) return t('HomeMerova:intenseActivityCard.smart.synced', names);
  if (!user.featureFlags?.isXiaomiPolarNewLogicFeatureFlag || !('heartRateField' in watch)) {
    return t('HomeMerova:intenseActivityCard.smart.watch', names);
  }

  const phoneHeartRate = isIos() ? user.lastSyncWithHealthKitHeartRate : user.lastSyncWithGoogleFitHeartRate;
  // Compares the steps with the newer of two heart-rate times, the watch's own and the one from
  // the phone's health service. A tie goes to steps.
  const isStepsLatest = syncTime >= Math.max(user[watch.heartRateField] ?? 0, phoneHeartRate ?? 0);
  return t(`HomeMerova:intenseActivityCard.smart.watch.mi.polar.${isStepsLatest ? 'steps' : 'heartRate'}`, names);
}
