import type { RaceGift } from '@/features/races/contract';
import { optional } from './optional';

export interface LocationCoord {
  latitude: number;
  longitude: number;
}

export type LocationErrorCode = 'NO_PERMISSION' | 'TIMEOUT' | 'POSITION_UNAVAILABLE' | 'SETTINGS_NOT_SATISFIED';

/** Purchases that have got no answer so far. */
export interface OpenPurchases {
  /** By coupon type, in the server's time. */
  sentAt: Record<string, number>;
  /** The coupons that the user knows: these are not what was bought. */
  known: string[];
}

const noDurations: Record<string, number> = {};

/** What only this phone knows. */
export const phoneFields = {
  /** ISO text. */
  firstInstallTime: optional<string>(),
  firstDepositIsMade: false,
  depositsCountStartingFromInstall: 0,
  isSoundOff: false,
  isHasHeartRatePermission: false,
  /** Android only. The user was asked about notifications, whatever the answer. */
  isAskedForNotifications: false,
  /** When the user answered the phone's question about notifications, as ISO text. */
  notificationsAnsweredAt: optional<string>(),
  locationCoord: optional<LocationCoord>(),
  locationErrorCode: optional<LocationErrorCode | null>(),
  /** When the user answered the sign-up's question for the position, as ISO text. */
  locationAnsweredAt: optional<string>(),
  /** Seconds watched, by article id. */
  trainingDurations: noDurations,
  /** When the app went away while the race service ran, as ISO text. */
  lastServiceStoppedDate: optional<string | null>(),
  /** On offer until the user has ordered it or gone on without it. */
  raceGift: optional<RaceGift>(),
  openPurchases: optional<OpenPurchases>(),
};
