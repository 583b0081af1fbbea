import type { Unsubscribe } from '../emitter';
import { phoneEvents } from '../simulator/state';

/** Lets the screen tour open any route on the simulated phone. Does nothing on a real one. */
export function exposeNavigation(navigate: (route: string, params?: object) => void): Unsubscribe {
  return phoneEvents.on('navigate', ({ route, params }) => navigate(route, params));
}
