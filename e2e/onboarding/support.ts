import type { Backend } from '@devserver/api/Backend';
import type { App } from '../support/App';

/** Makes a resume run its own location check. */
export function turnOnResumeCheck(server: Backend): void {
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) =>
    Object.assign(syncStepsBucketParams ?? {}, { featureFlags: ['isSyncV3'] }),
  );
}

export async function resume(app: App): Promise<void> {
  await app.phone.background();
  await app.phone.foreground();
}
