import type { Unsubscribe } from '../emitter';

type Navigate = (route: string, params?: object) => void;

let navigateInApp: Navigate | undefined;
let waiting: Parameters<Navigate> | undefined;

/** Opens a route in the app, now or as soon as it has started. */
export function openRoute(route: string, params?: object): void {
  if (navigateInApp) navigateInApp(route, params);
  else waiting = [route, params];
}

/** Lets the screen tour open any route on the simulated phone. */
export function exposeNavigation(navigate: Navigate): Unsubscribe {
  navigateInApp = navigate;
  if (waiting) navigate(...waiting);
  waiting = undefined;
  return () => void (navigateInApp = undefined);
}
