import type { Unsubscribe } from '../emitter';

export interface Links {
  /** The link that started the app. */
  getInitialUrl(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  subscribe(listener: (url: string) => void): Unsubscribe;
  /** Hands any address to the phone. Features use the checked opener in `core/links`. */
  open(url: string): Promise<void>;
  /** Opens the app's page in the phone's settings. */
  openSettings(): Promise<void>;
}
