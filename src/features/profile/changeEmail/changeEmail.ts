import { t, type TextKey } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { unlessMade } from '@/core/user/unlessMade';
import { tidyCase } from '@/core/validation/tidyText';
import { errorCodesEmail } from '../contract';
import { saveInTurn, updateUser } from '../saving';

const REFUSALS: Record<number, TextKey> = {
  [errorCodesEmail.NOT_VALID]: 'emailValidationErrors.1',
  [errorCodesEmail.TAKEN]: 'emailValidationErrors.2',
};

const convertErrorCodeToMessage = (errorCode: number) => t(REFUSALS[errorCode] ?? 'profile:saveFailed');

/** Whether a typed address is another than the user's own. */
export const isNewEmail = (typed: string) => tidyCase(typed) !== tidyCase(getRootStore().userInfoStore.email ?? '');

/** Replaces the user's address. Resolves to the text of a refusal, and rejects when the call fails. */
export const changeEmail = (typed: string) => saveInTurn(() => sendEmail(typed));

/** The same for a save that has its turn already: another would wait for it for ever. */
export async function sendEmail(typed: string): Promise<string | undefined> {
  const email = tidyCase(typed);
  const answer = await unlessMade(httpCall('changeEmail', { email }), () => !isNewEmail(email));
  if (answer && !answer.isSuccess) return convertErrorCodeToMessage(answer.errorCode);
  await updateUser({ email, ...(isNewEmail(email) && { isEmailVerified: false }) });
  return undefined;
}
