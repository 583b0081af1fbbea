import type { Unsubscribe } from '../emitter';

export interface Network {
  /** Reports the current state soon after subscribing, and every change after that. */
  subscribe(listener: (state: { isConnected: boolean }) => void): Unsubscribe;
}
