import type { Unsubscribe } from '../emitter';
import { phoneEvents } from '../simulator/state';

export { exposeNavigation } from '../simulator/navigation';

/** The browser's drawer knows no gestures, so the simulated phone reports the swipe that opens it. */
export function onSimulatedEdgeSwipe(listener: () => void): Unsubscribe {
  return phoneEvents.on('edgeSwipe', listener);
}
