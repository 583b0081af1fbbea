import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { setHttpHeaders } from './headers';

/** Makes later calls carry the stored token and language, if there is a stored session. */
export async function makeSureJwtIsSet(): Promise<void> {
  const userInfo = await getObjectByKey(storageKeys.USER_INFO);
  setHttpHeaders(userInfo?.localeInfo?.language, userInfo?.token);
}
