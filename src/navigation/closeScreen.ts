import { getCurrentRoute, goBack } from './actions';
import type { Route } from './routes';

/**
 * Goes back from a screen whose work is done, unless it is no longer in view: the user left it while the server was
 * answering, or has tapped twice. Says whether it did.
 */
export function closeScreen(...names: Route[]): boolean {
  const isInView = names.some((name) => name === getCurrentRoute());
  if (!isInView) return false;
  goBack();
  return true;
}
