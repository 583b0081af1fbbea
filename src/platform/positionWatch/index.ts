import { requestPermission } from '../simulator/permissions';
import { phoneEvents, readPhone } from '../simulator/state';
import type { PositionWatch, Watcher } from './types';

let watcher: Watcher | undefined;

// Whoever walks has moved.
phoneEvents.on('change', ({ steps, position }) => {
  if (!steps && !position) return;
  if (readPhone().isLocationOn) void watcher?.onFix({ coords: readPhone().position, timestamp: Date.now() });
  else watcher?.onError();
});

export const positionWatch: PositionWatch = {
  requestAlwaysPermission: () => requestPermission('location'),
  start: async (next) => void (watcher = next),
  stop: async () => void (watcher = undefined),
};
