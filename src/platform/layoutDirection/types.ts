import type { NativeScrollEvent } from 'react-native';

export interface LayoutDirection {
  /** The direction this run of the app is laid out in. */
  readonly isRtl: boolean;
  /** Takes effect after a restart. */
  force(isRtl: boolean): void;
  /** A horizontal list's offset for a distance from its start: the browser counts below zero right to left. */
  toScrollOffset(fromStart: number): number;
  /** How far a horizontal list has moved from its start. */
  getMoved(scroll: Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>): number;
  /** Spread on the root view: the browser resolves `start` and `end` from it. */
  readonly rootProps: object;
}
