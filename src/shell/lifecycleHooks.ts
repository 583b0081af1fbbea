import type { LifecycleHooks } from '@/core/lifecycle/hooks';

/** The features' share in start-up and resume. */
export const lifecycleHooks: LifecycleHooks = {
  // One hook per line.
};
