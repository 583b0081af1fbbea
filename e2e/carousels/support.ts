/*
 * Builds the poster and the parameters of the home's opening modal; the caller's fields are spread
 * last, so they win over the defaults, the poster included.
 */
import type { OnOpenModalParams } from '@/features/home/campaigns/contract';
import type { Backend } from '@devserver/api/Backend';
import { pictureUrl } from '@devserver/content/pictures';

export const posterOf = ({ world }: Backend) => ({
  uri: pictureUrl(world, { of: ['beach-with-umbrella', 'tropical-drink', 'sun'], tone: 'sky', ratio: 0.5 }),
});

export const onOpenModalOf = (server: Backend, fields: OnOpenModalParams): OnOpenModalParams => ({
  isShowOnOpenModal: true,
  reference: 'summer',
  source: posterOf(server),
  ...fields,
});
