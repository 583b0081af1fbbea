import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { soundPartOf } from '@/core/user/storedShapes';
import { setHttpHeaders } from './headers';

/** Makes later calls carry the stored token and language, if there is a stored session. */
export async function makeSureJwtIsSet(): Promise<void> {
  const { localeInfo, token } = soundPartOf((await getObjectByKey(storageKeys.USER_INFO)) ?? {});
  setHttpHeaders(localeInfo?.language, token);
}
