import { getLanguage } from '@/core/i18n/locale';
import { findRootStore } from '@/core/rootStore';
import { settings } from '@/platform/settings';
import { byEdition } from '../byEdition';
import { bySegment } from '../segments';
import { servedPictures, type ServedPictureName } from './all';
import type { ServedPicture } from './types';

/** The address of a file on the operator's content server, or nothing when this build has none. */
export const getServedAddress = (path: string | undefined) =>
  path && settings.CONTENT_URL ? settings.CONTENT_URL + path : undefined;

/** How a served picture is drawn for this user. In an observer it follows the user's language and client. */
export function findServedPicture(name: ServedPictureName) {
  const entry: ServedPicture = servedPictures[name];
  const picture = {
    ...entry,
    ...entry.languages?.[getLanguage()],
    ...bySegment(findRootStore()?.userInfoStore.segmentId, { default: undefined, ...entry.clients }),
    ...byEdition({ default: undefined, ...entry.editions }),
  };
  return { ...picture, address: getServedAddress(picture.path) };
}
