import type { Settings } from '../settings/types';

/**
 * `steps` are the phone's own on Android, and HealthKit's on iOS, where `motion` (Motion & Fitness) guards the step
 * sensor. `heartRate` covers weight and sleep.
 */
export type Permission =
  | 'steps'
  | 'motion'
  | 'healthConnectSteps'
  | 'heartRate'
  | 'location'
  | 'notifications'
  | 'camera'
  | 'photos';

/**
 * `ask` shows the system's question at the next request, and so do `refused`, Android's first refusal, and `closed`, a first
 * question closed by Android's back key, which its libraries take for `denied`: a refusal for good. `unresponsive` is granted but never answers a read.
 */
export type PermissionState = 'ask' | 'closed' | 'granted' | 'refused' | 'denied' | 'unresponsive';

/** A measurement over a span of epoch milliseconds. */
export interface Sample {
  start: number;
  end: number;
  value: number;
}

/** Something the app handed to the phone: a link it opened, a text it shared, a sound it played. */
export interface Activity {
  kind: string;
  detail: string;
}

/** What the simulated phone is and holds. It outlives a restart of the app. */
export interface PhoneState {
  os: 'android' | 'ios';
  isTablet: boolean;
  nativeVersion: string;
  locale: string;
  simCountry: string | null;
  isForcedRtl: boolean | null;
  installReferrer: string | null;
  openingLink: string | null;
  isOnline: boolean;
  hasUpdate: boolean;
  isLocationOn: boolean;
  /** For mail, calls and WhatsApp. */
  hasContactApps: boolean;
  position: { latitude: number; longitude: number };
  permissions: Record<Permission, PermissionState>;
  /** Android only. Older Play services cannot record steps. */
  hasHealthConnect: boolean;
  hasCurrentPlayServices: boolean;
  hasStepSensor: boolean;
  /** When the app had Android record the phone's steps, in epoch milliseconds. Earlier ones are lost to it. */
  stepsRecordedFrom: number | null;
  steps: Sample[];
  /** What a watch's app has written into Health Connect. */
  watchSteps: Sample[];
  heartRate: Sample[];
  sleep: Sample[];
  weight: Sample[];
  clipboard: string;
  /** The address of a picture that was taken while Android ended the app. */
  lostPicture: string | null;
  activity: Activity[];
}

export type PhoneChanges = Partial<Omit<PhoneState, 'permissions'>> & {
  permissions?: Partial<PhoneState['permissions']>;
};

/** Handed to the page by whoever serves it, as the global `phoneSetup`. */
export interface PhoneSetup {
  settings: Settings;
  /** When given, the app is installed afresh with these stored records. */
  install?: Record<string, string>;
  phone?: PhoneChanges;
}

/** The buttons of the simulated phone, as the global `phone`. The launcher and the tests press them. */
export interface PhoneControls {
  read(): PhoneState;
  change(changes: PhoneChanges): void;
  /** Adds steps, taken over the last `minutes`. */
  walk(steps: number, minutes?: number): void;
  background(): void;
  foreground(): void;
  pressBack(): void;
  /** Pulls the side drawer out. */
  swipeFromEdge(): void;
  openLink(url: string): void;
  /** The user taps a push notification that carries this data. */
  deliverPush(additionalData: Record<string, unknown>): void;
  showQrCode(text: string): void;
  /** The system takes the memory of the web pages inside the app, as it does while the user is in another one. */
  endPages(): void;
  /** An alarm rings, or a call is declined: the system stops each video, and leaves it so. */
  interrupt(): void;
  sendNativeEvent(name: string, payload?: unknown): void;
  navigate(route: string, params?: object): void;
  readRoute(): string | undefined;
}
