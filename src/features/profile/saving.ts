import { DateTime } from 'luxon';
import { getRootStore } from '@/core/rootStore';
import { makeQueue } from '@/core/state/makeQueue';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { genderTexts } from '@/core/user/gender';
import { persistQuietly } from '@/core/user/persist';
import { setProps } from '@/core/user/setProps';
import type { UserInfo } from '@/core/user/userInfo';
import type { PersonalDetails } from './contract';

/** Makes what the server has accepted the user's own, on every screen and after a restart. */
export function updateUser(changes: UserInfo): Promise<void> {
  setProps({ ...changes, genderText: changes.gender ? genderTexts[changes.gender] : undefined }, getRootStore());
  return persistQuietly(getRootStore().userInfoStore);
}

/** The birth date after a save: the server's, or what was sent. A year alone moves the known date. */
export function getSavedBirthDate(answer: PersonalDetails | undefined, sent: PersonalDetails): string | undefined {
  const { birthDate = sent.birthDate } = answer ?? {};
  if (birthDate || !sent.birthYear) return birthDate;
  const known = getRootStore().userInfoStore.birthDate ?? `${sent.birthYear}-01-01`;
  const moved = DateTime.fromISO(known, { setZone: true }).set({ year: Number(sent.birthYear) });
  return moved.toISODate() ?? undefined;
}

/** For every save of the details: a late answer never brings back what was changed since. */
export const saveInTurn = makeQueue();

/** Saving the same again does no harm, so a lost answer asks for just that. */
export const showSaveFailure = (error: unknown) =>
  showFailureToast(error, 'profile:saveFailed', 'Common:failed.noAnswer');

/** Clears the drawer's dot. */
export function markPersonalDetailsSeen(): void {
  const { userInfoStore } = getRootStore();
  userInfoStore.setIsPersonalDetailsAtLeastOnce(true);
  void persistQuietly(userInfoStore);
}
