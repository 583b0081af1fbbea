import { runInAction } from 'mobx';
import { toDateTime } from '@/core/format/dates';
import type { SyncStepsBucketParams } from '@/core/lifecycle/contract';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { WATCH_TIMESTAMPS } from './watchTimestamps';

/** Takes over what the server knows of the user's watches. What it leaves out is cleared. */
export function updateStoreWithTimestamps(user: UserInfoStore, timestamps: SyncStepsBucketParams): void {
  runInAction(() => {
    for (const [name, field] of WATCH_TIMESTAMPS) user[field] = timestamps[name];
    user.isSmartWatch = timestamps.isSmartWatch;
    user.isSmartWatchFeatureFlag = Boolean(timestamps.isSmartWatchFeatureFlag);
    user.createdAt = toDateTime(timestamps.userCreatedAt ?? Date.now()).toMillis();
  });
}
