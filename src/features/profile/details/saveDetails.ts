/*
 * Works out which personal details differ from the user's record, sends just those and then writes
 * them to the record. Saves pass through a shared queue, and the comparison is made when a save's
 * turn comes, so it sees what an earlier one has stored.
 */
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { namesOf } from '@/core/state/fields';
import { unlessMade } from '@/core/user/unlessMade';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { PersonalDetails } from '../contract';
import { getSavedBirthDate, saveInTurn, updateUser } from '../saving';

/** The details as they were last saved. */
export function getSavedDetails({ name, userPhone = '', gender, birthDate, isMailingListOptIn }: UserInfoStore) {
  // A birth date of '1990-05-01' gives '1990'; no date gives an empty string.
  const birthYear = birthDate?.slice(0, 4) ?? '';
  return { name, phoneNumber: userPhone, gender, birthYear, birthDate, isMailingListOptIn };
}

/** Sends those of `edited` that differ from the user's own. Rejects on a refusal or a failed call. */
export const saveDetails = (user: UserInfoStore, edited: PersonalDetails) =>
  saveInTurn(() => sendChanges(user, edited));

async function sendChanges(user: UserInfoStore, edited: PersonalDetails): Promise<void> {
  const saved = getSavedDetails(user);
  // A copy, because the loop deletes unchanged entries and the caller's object must stay whole.
  const changes = { ...edited };
  for (const name of namesOf(changes)) if (changes[name] === saved[name]) delete changes[name];
  if (namesOf(changes).length === 0) return;

  // Reads the record afresh, since `saved` was taken before the call.
  const isMade = () => namesOf(changes).every((name) => changes[name] === getSavedDetails(user)[name]);
  const answer = await unlessMade(httpCall('screens/personalDetails/saveDetails', changes).then(extraOf), isMade);
  const { name, phoneNumber, gender, isMailingListOptIn } = changes;
  const birthDate = getSavedBirthDate(answer, changes);
  await updateUser({ name, userPhone: phoneNumber, gender, birthDate, isMailingListOptIn });
}
