export interface Coordinates {
  latitude: number;
  longitude: number;
  accuracy?: number | null;
}

export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** Milliseconds. */
  timeout: number;
  /** How old a cached position may be, in milliseconds. */
  maximumAge?: number;
  /** On Android, offer to switch location on when it is off, once in a run of the app. */
  showLocationDialog?: boolean;
}

/** `blocked` is denied for good: only the phone's settings can change it. */
export type LocationPermission = 'undetermined' | 'granted' | 'denied' | 'blocked';

export const positionErrorCodes = { denied: 1, unavailable: 2, timeout: 3, settingsNotSatisfied: 5 } as const;

export class PositionError extends Error {
  override readonly name = 'PositionError';
  readonly code: number;

  constructor(reason: keyof typeof positionErrorCodes) {
    super(`No position: ${reason}`);
    this.code = positionErrorCodes[reason];
  }
}

export interface LocationService {
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Never asks for permission. Rejects with a `PositionError`. */
  getCurrentPosition(options: PositionOptions): Promise<{ coords: Coordinates }>;
}
