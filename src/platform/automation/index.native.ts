/*
 * On a phone both functions ignore their argument and return an unsubscriber that does nothing.
 */
import type { Unsubscribe } from '../emitter';
import type { ExposedNavigation } from './types';

export function exposeNavigation(_navigation: ExposedNavigation): Unsubscribe {
  return () => {};
}

export function onSimulatedEdgeSwipe(_listener: () => void): Unsubscribe {
  return () => {};
}
