import { logException } from '@/core/logging/log';
import { getScreenKey } from './container';

/**
 * Remembers the screen in view, for an action that goes on after the server's answer. The returned function tells
 * whether the user is still there: if not, the answer must open and close nothing.
 *
 *     const isStillHere = rememberScreen();
 *     const answer = await httpCall('screens/bmi/updateBmiStats', params);
 *     if (isStillHere()) navigate(routes.BMI_RESULTS, answer);
 */
export function rememberScreen(): () => boolean {
  const key = getScreenKey();
  return () => getScreenKey() === key;
}

/**
 * For what only leads on, such as a look-up: whoever has left its screen, or its popup by `isOpen`, no longer waits for it.
 * Then it resolves to nothing, and its failure is not told.
 *
 *     const verdict = await whileHere(lookUpOrganization(organizationCode));
 */
export async function whileHere<Answer>(request: Promise<Answer>, isOpen = () => true): Promise<Answer | undefined> {
  const isScreenInView = rememberScreen();
  const isStillHere = () => isScreenInView() && isOpen();
  try {
    const answer = await request;
    return isStillHere() ? answer : undefined;
  } catch (error) {
    if (isStillHere()) throw error;
    logException(error, 'whileHere');
    return undefined;
  }
}
