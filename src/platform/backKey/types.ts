import type { Unsubscribe } from '../emitter';

export interface BackKey {
  /** The newest handler is asked first, and keeps the press to itself by returning true. */
  subscribe(handler: () => boolean): Unsubscribe;
}
