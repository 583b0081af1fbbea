import { getStateFromStorage, removeStateFromStorage, type LegacyState } from '@/core/storage/legacyState';
import { getObjectByKey, storageKeys } from '@/core/storage/records';
import { withoutDamagedFields } from '@/core/storage/shapes';
import type { RootStore } from '@/shell/RootStore';
import { persist } from './persist';
import { SEGMENT_SHAPES } from './segmentShapes';
import { setProps, setPropsNotComingFromServer } from './setProps';
import { soundPartOf } from './storedShapes';

async function migrateToNewPersistMechanism(rootStore: RootStore, legacyState: LegacyState | null): Promise<void> {
  if (!legacyState?.auth) return;
  if (await getObjectByKey(storageKeys.USER_INFO)) {
    // Earlier versions migrated without removing the old record, and left its token in the clear.
    if (legacyState.auth.token) await removeStateFromStorage();
    return;
  }

  const auth = soundPartOf(legacyState.auth);
  const { token, language, userId, name, email, coinsTotal, featuresControl } = auth;
  const { isAdmin, isLogSpecificUser, isSensor, isPublicProfile } = auth;
  const oldSegment = withoutDamagedFields(legacyState.segment ?? {}, SEGMENT_SHAPES);
  const segment = oldSegment.segmentId ? { ...oldSegment, segmentId: oldSegment.segmentId } : null;
  setProps({ token, language, userId, name, email, coinsTotal, featuresControl, segment }, rootStore);
  setProps({ isAdmin, isLogSpecificUser, isSensor, isPublicProfile }, rootStore);
  rootStore.userInfoStore.setFirstDepositIsMade(true);

  await persist(rootStore.userInfoStore);
  await removeStateFromStorage();
}

async function hydrate(rootStore: RootStore): Promise<void> {
  const stored = await getObjectByKey(storageKeys.USER_INFO);
  if (!stored) return;
  const record = soundPartOf(stored);
  // A locale that was already chosen for this run is newer than the stored one.
  setProps({ ...record, localeInfo: rootStore.userInfoStore.localeInfo ?? record.localeInfo }, rootStore);
  setPropsNotComingFromServer(record, rootStore);
}

/**
 * Fills the user-info store from storage, first moving an older version's record over.
 * It must run before the first `persist`, which would otherwise store an empty user over the session.
 */
export async function restoreUserInfo(rootStore: RootStore): Promise<void> {
  await migrateToNewPersistMechanism(rootStore, await getStateFromStorage());
  await hydrate(rootStore);
}
