/** "Mi" names the Xiaomi watch on the home's cards, "Xiaomi" in the status rule and on the server. */
export const smartWatchTypes = {
  APPLE: 'Apple',
  GARMIN: 'Garmin',
  MI: 'Mi',
  POLAR: 'Polar',
  AMAZFIT: 'Amazfit',
  XIAOMI: 'Xiaomi',
} as const;

/** The watches that sync through their maker's app. */
export type ExternalWatchType = (typeof smartWatchTypes)['POLAR' | 'XIAOMI' | 'AMAZFIT'];

export const smartWatchStatuses = {
  CONNECTED: 'connected',
  DISCONNECTED: 'disconnected',
  /** Tagged by the user, but no sync has arrived yet. */
  PENDING: 'pending',
  HEART_RATE_UNAVAILABLE: 'heartRateUnavailable',
} as const;

export type SmartWatchStatus = (typeof smartWatchStatuses)[keyof typeof smartWatchStatuses];
