import { getCurrentRoute, goBack } from './actions';
import type { Route } from './routes';

/** Goes back from a screen whose work is done, unless the user left it while the server was answering. */
export function closeScreen(...names: Route[]): void {
  if (names.some((name) => name === getCurrentRoute())) goBack();
}
