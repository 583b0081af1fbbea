/*
 * Keeps the last state that the simulator reported, beginning with 'active'.
 */
import { phoneEvents } from '../simulator/state';
import type { AppStateFacility, AppStateName } from './types';

let current: AppStateName = 'active';
// Never unsubscribed, so `current` keeps up even while nobody else listens.
phoneEvents.on('appState', (state) => (current = state));

export const appState: AppStateFacility = {
  get current() {
    return current;
  },
  subscribe: (listener) => phoneEvents.on('appState', listener),
};
