import type { OnOpenModalParams } from '@/features/home/campaigns/contract';
import type { Backend } from '@devserver/api/Backend';
import { pictureUrl } from '@devserver/content/pictures';
import type { App } from '../support/App';

export async function resume(app: App): Promise<void> {
  await app.phone.background();
  await app.phone.foreground();
}

/** Makes every resume load the generic home afresh, start checks and all. */
export function reloadOnResume(server: Backend): void {
  server.amend('screens/home/getSyncStepsBucketParams', (answer) =>
    answer.syncStepsBucketParams?.featureFlags?.push('isSyncV3'),
  );
}

export const posterOf = ({ world }: Backend) => ({
  uri: pictureUrl(world, { of: ['beach-with-umbrella', 'tropical-drink', 'sun'], tone: 'sky', ratio: 0.5 }),
});

export const onOpenModalOf = (server: Backend, fields: OnOpenModalParams): OnOpenModalParams => ({
  isShowOnOpenModal: true,
  reference: 'summer',
  source: posterOf(server),
  ...fields,
});
