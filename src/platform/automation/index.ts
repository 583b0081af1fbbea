import type { Unsubscribe } from '../emitter';
import { phoneEvents } from '../simulator/state';

type Navigate = (route: string, params?: object) => void;

let exposed: Navigate | undefined;
let waiting: Parameters<Navigate> | undefined;

phoneEvents.on('navigate', ({ route, params }) => {
  if (exposed) exposed(route, params);
  else waiting = [route, params];
});

/** Lets the screen tour open any route on the simulated phone, also one asked for earlier. Does nothing on a real one. */
export function exposeNavigation(navigate: Navigate): Unsubscribe {
  exposed = navigate;
  if (waiting) navigate(...waiting);
  waiting = undefined;
  return () => void (exposed = undefined);
}
