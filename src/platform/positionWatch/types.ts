import type { Coordinates } from '../location/types';

export interface PositionFix {
  coords: Coordinates;
  /** Epoch milliseconds. */
  timestamp: number;
}

export interface Watcher {
  /** The least distance between two fixes, in metres. */
  distanceFilter: number;
  onFix(fix: PositionFix): Promise<unknown>;
  onError(): void;
}

/** Positions that keep coming while the app is in the background, under the system's indicator. One watch at a time. */
export interface PositionWatch {
  /** Resolves to whether positions may be read in the background too. */
  requestAlwaysPermission(): Promise<boolean>;
  start(watcher: Watcher): Promise<void>;
  stop(): Promise<void>;
}
