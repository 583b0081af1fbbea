import { runInAction } from 'mobx';
import { copyFields } from '@/core/state/fields';
import { withoutDamagedFields } from '@/core/storage/shapes';
import type { RootStore } from '@/shell/RootStore';
import { USER_SHAPES } from './storedShapes';
import { deviceFields, serverFields, type StoredUserInfo, type UserInfo } from './userInfo';

/** Writes the server's fields that `record` carries into the user-info store. Device-only fields stay as they are. */
export function setProps(sent: UserInfo | null | undefined, { userInfoStore, changes }: RootStore): void {
  if (!sent) return;
  changes.isOneUnanswered = false;
  const record = withoutDamagedFields(sent, USER_SHAPES, serverFields);
  const { token, localeInfo, language, segment, coinsTotal } = record;
  runInAction(() => {
    // The segment's own name and look come first, so that the record's fields can refine them.
    if (segment !== undefined) userInfoStore.setSegment(segment);
    copyFields(
      serverFields,
      {
        ...record,
        // Only a logout ends the session, and the app is never left without a language.
        token: token || undefined,
        localeInfo: localeInfo ?? undefined,
        // The server may never have heard of the choice that was made on this phone.
        language: localeInfo?.language ?? ((!userInfoStore.localeInfo && language) || undefined),
        // A balance is never lost to an answer that has none.
        coinsTotal: coinsTotal ?? undefined,
      },
      userInfoStore,
    );
  });
}

/** Writes the device-only fields of a stored record into the user-info store. */
export function setPropsNotComingFromServer(record: StoredUserInfo, { userInfoStore }: RootStore): void {
  const filled = Object.fromEntries(Object.entries(record).filter(([, value]) => value));
  runInAction(() => copyFields(deviceFields, filled, userInfoStore));
}
