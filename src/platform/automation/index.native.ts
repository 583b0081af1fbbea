import type { Unsubscribe } from '../emitter';

export function exposeNavigation(_navigate: (route: string, params?: object) => void): Unsubscribe {
  return () => {};
}

export function onSimulatedEdgeSwipe(_listener: () => void): Unsubscribe {
  return () => {};
}
