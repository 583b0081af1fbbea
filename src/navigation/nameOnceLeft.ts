import type { TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { rememberScreen } from './rememberScreen';

/**
 * For a form that its user may leave during the save: then a failure is told with the form's name. `ownText` is that of
 * `showFailureToast`.
 */
export async function nameOnceLeft(
  name: string,
  save: (isStillHere: () => boolean) => Promise<void>,
  ownText?: TextKey,
): Promise<void> {
  const isStillHere = rememberScreen();
  try {
    await save(isStillHere);
  } catch (error) {
    if (isStillHere()) throw error;
    logException(error, 'nameOnceLeft');
    showToast(newsOf(name, getFailureText(error, ownText)), 'error', true);
  }
}
