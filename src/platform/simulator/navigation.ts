import type { ExposedNavigation } from '../automation/types';
import type { Unsubscribe } from '../emitter';

let app: ExposedNavigation | undefined;
let waiting: [route: string, params?: object] | undefined;

/** Opens a route in the app, now or as soon as it has started. */
export function openRoute(route: string, params?: object): void {
  if (app?.navigate) app.navigate(route, params);
  else waiting = [route, params];
}

export const readRoute = () => app?.getCurrentRoute();

/** Lets the screen tour open any route on the simulated phone. */
export function exposeNavigation(navigation: ExposedNavigation): Unsubscribe {
  app = navigation;
  if (waiting && navigation.navigate) {
    navigation.navigate(...waiting);
    waiting = undefined;
  }
  return () => void (app = undefined);
}
