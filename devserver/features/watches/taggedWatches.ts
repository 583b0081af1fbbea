import { MINUTE_MS } from '@/core/time';
import type { UserInfo } from '@/core/user/userInfo';
import type { ExternalWatchType } from '@/features/watches/smartWatchTypes';
import type { Member } from '../../people/members';
import type { World } from '../../world';

const FIRST_SYNC_AFTER_MS = MINUTE_MS;

/** What the server knows of a watch that synced at `time`, or with null, of one that it has forgotten. */
const recordsOf = (time: number | null): Record<string, UserInfo> & Record<ExternalWatchType, UserInfo> => ({
  Xiaomi: { isXiaomi: !!time, lastSyncWithMiFit: time, lastSyncWithMiFitSteps: time, lastSyncWithMiFitHeartRate: time },
  Polar: { isPolar: !!time, lastSyncWithPolar: time, lastSyncPolarStepsDate: time, lastSyncWithPolarHeartRate: time },
  Amazfit: { lastSyncWithAmazfit: time, lastSyncWithAmazfitHeartRate: time },
});

/** Plays the makers' apps: a watch starts to sync a minute after it was tagged. */
export function syncTaggedWatches(world: World, { info }: Member): void {
  const now = world.now().toMillis();
  for (const [watch, taggedAt] of Object.entries(info.isSmartWatch ?? {})) {
    if (now - taggedAt >= FIRST_SYNC_AFTER_MS) Object.assign(info, recordsOf(now)[watch]);
  }
}

export function forgetWatch({ info }: Member, watch: ExternalWatchType): void {
  Object.assign(info, recordsOf(null)[watch]);
  delete info.isSmartWatch?.[watch];
}
