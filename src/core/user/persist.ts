import { logException } from '@/core/logging/log';
import { cloneStore } from '@/core/storage/cloneStore';
import { persistObjectToKey, storageKeys } from '@/core/storage/records';
import { storedFieldNames } from './userInfo';
import type { UserInfoStore } from './UserInfoStore';

/** Writes the whole user-info store to storage. Rejects when the write fails. */
export function persist(userInfoStore: UserInfoStore): Promise<void> {
  return persistObjectToKey(storageKeys.USER_INFO, cloneStore(userInfoStore, storedFieldNames));
}

/** `persist` for a change that stands whether or not the phone can write it down: a failure is only logged. */
export function persistQuietly(userInfoStore: UserInfoStore): Promise<void> {
  return persist(userInfoStore).catch((error: unknown) => logException(error, 'persistUser'));
}
