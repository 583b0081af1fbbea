import { logException, sendLog } from '@/core/logging/log';
import { HOUR_MS } from '@/core/time';
import type { LocationErrorCode } from '@/core/user/fields/phone';
import { locationService } from '@/platform/location';
import { type Coordinates, PositionError, positionErrorCodes } from '@/platform/location/types';
import type { RootStore } from '@/shell/RootStore';

export type LocationResultCode = 'PERMISSION_GRANTED' | LocationErrorCode;

const FULL_READ = { enableHighAccuracy: true, timeout: 30_000, maximumAge: HOUR_MS };
const SHORT_READ = { enableHighAccuracy: true, timeout: 5000, maximumAge: 10_000 };
const PERMISSION_PROBE = { ...SHORT_READ, timeout: 3000, showLocationDialog: false };

const FAILURE_CODES = new Map<number | null | undefined, LocationErrorCode>([
  [positionErrorCodes.denied, 'NO_PERMISSION'],
  [positionErrorCodes.unavailable, 'POSITION_UNAVAILABLE'],
  [positionErrorCodes.timeout, 'TIMEOUT'],
  [positionErrorCodes.settingsNotSatisfied, 'SETTINGS_NOT_SATISFIED'],
]);

const codeOf = (error: unknown) => (error instanceof PositionError ? error.code : undefined);

/** One of the lines by which the home's load is timed. */
export function logLoadingTime(message: string, details?: object): void {
  sendLog(message, null, { clientTime: new Date().toISOString(), ...details }, null, true, ['homeScreenLoadingTime']);
}

async function readPosition(): Promise<Coordinates | LocationErrorCode> {
  try {
    return (await locationService.getCurrentPosition(FULL_READ)).coords;
  } catch (error) {
    const errorCode = codeOf(error);
    sendLog({ message: 'getCurrentLocationError', extra: { errorCode }, tags: 'gpsError' });
    const failure = FAILURE_CODES.get(errorCode);
    if (!failure) throw error;
    return failure;
  }
}

/** Stores the position, or why there is none; earlier coordinates then stay. Rejects on a failure without a code. */
export async function getLocationAndSave({ userInfoStore }: RootStore): Promise<LocationResultCode> {
  const locationRes = await readPosition();
  logLoadingTime('getLocationAndSave', { locationRes });
  if (typeof locationRes === 'string') {
    userInfoStore.setLocationErrorCode(locationRes);
    return locationRes;
  }
  userInfoStore.setLocationErrorCode(null);
  userInfoStore.setLocationCoord(locationRes.latitude, locationRes.longitude);
  return 'PERMISSION_GRANTED';
}

/** A short read that stores and logs nothing, and never rejects. */
export async function getLocation(): Promise<{ coords: Coordinates | null; errorCode: number | null }> {
  try {
    return { coords: (await locationService.getCurrentPosition(SHORT_READ)).coords, errorCode: null };
  } catch (error) {
    return { coords: null, errorCode: codeOf(error) ?? null };
  }
}

/**
 * Finds out where the user is now: `getLocationAndSave` may answer with where they were an hour ago. It asks for the permission,
 * as an iPhone's settings do not offer what was never asked for. Resolves to whether the phone could tell, and never rejects.
 */
export async function locateUser({ userInfoStore }: RootStore): Promise<boolean> {
  await requestLocationPermission().catch((error: unknown) => logException(error, 'locateUser'));
  const { coords, errorCode } = await getLocation();
  userInfoStore.setLocationErrorCode(coords ? null : (FAILURE_CODES.get(errorCode) ?? 'POSITION_UNAVAILABLE'));
  if (coords) userInfoStore.setLocationCoord(coords.latitude, coords.longitude);
  return coords !== null;
}

export const getIsLocationAvailable = async () => (await getLocation()).coords !== null;

/** Finds out by reading. A refusal comes at once, so a read that times out was permitted. */
export async function getIsHasLocationPermissionForIos(): Promise<{ isHasPermission: boolean; error?: unknown }> {
  try {
    await locationService.getCurrentPosition(PERMISSION_PROBE);
    return { isHasPermission: true };
  } catch (error) {
    return { isHasPermission: codeOf(error) === positionErrorCodes.timeout, error };
  }
}

/** Shows the system's question, and tells whether the permission is now granted. */
export const requestLocationPermission = async () => (await locationService.requestPermission()) === 'granted';
