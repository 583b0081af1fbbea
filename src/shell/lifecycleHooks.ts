import type { LifecycleHooks } from '@/core/lifecycle/hooks';
import { syncFitnessData } from '@/features/steps/sync/syncFitnessData';

/** The features' share in start-up and resume. */
export const lifecycleHooks: LifecycleHooks = {
  // One hook per line.
  syncFitnessData: ({ userInfoStore: { userId, isGarmin } }, syncStepsBucketParams) =>
    syncFitnessData({ userId, isGarmin, syncStepsBucketParams }),
};
