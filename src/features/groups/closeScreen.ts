import { getCurrentRoute, goBack } from '@/navigation/actions';
import type { Route } from '@/navigation/routes';

/** Goes back from a screen whose work is done, unless the user left it while the server was answering. */
export function closeScreen(...names: Route[]): void {
  if (names.some((name) => name === getCurrentRoute())) goBack();
}
