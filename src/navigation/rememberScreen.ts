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
