import type { Backend } from '@devserver/api/Backend';

/** Makes every resume load the generic home afresh, with its start checks and its location check. */
export function reloadOnResume(server: Backend): void {
  server.amend('screens/home/getSyncStepsBucketParams', (answer) =>
    answer.syncStepsBucketParams?.featureFlags?.push('isSyncV3'),
  );
}
