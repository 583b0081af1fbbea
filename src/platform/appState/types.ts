/*
 * The contract that the native and the simulated app state both fulfil.
 */
import type { Unsubscribe } from '../emitter';

export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateFacility {
  readonly current: AppStateName;
  subscribe(listener: (state: AppStateName) => void): Unsubscribe;
}
