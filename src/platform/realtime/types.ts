import type { TokenDetails, TokenRequest } from 'ably';

/** What our server issues for the realtime service. The stand-in service adds its own address. */
export type RealtimeToken = (TokenRequest | TokenDetails) & { standInUrl?: string };

export interface RealtimeClient {
  onStateChange(listener: (state: string) => void): void;
  /** Listens to every message of a channel. Resolves once the subscription is in place. */
  subscribe(channelName: string, onMessage: () => void): Promise<void>;
  close(): void;
}

export interface Realtime {
  /** A new client, which connects by itself and asks for a token whenever it needs one. */
  connect(token: RealtimeToken, renewToken: () => Promise<RealtimeToken>): Promise<RealtimeClient>;
}
