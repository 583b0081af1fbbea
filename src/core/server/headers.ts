import { getAppType } from '@/core/appTypes';
import { jsVersion } from '@/core/versions/jsVersion';
import { device } from '@/platform/device';
import { clientSession, getTimezone } from './device';

let session: { language: string; token: string } | undefined;

/** Makes later calls speak for the user. Without a token nothing changes. */
export function setHttpHeaders(language: string | null | undefined, token: string | null | undefined): void {
  if (token) session = { language: language ?? '', token };
}

/** Makes later calls anonymous again. */
export function clearHttpHeaders(): void {
  session = undefined;
}

/** For our own server only. */
export function getAuthorizationHeader(): Record<string, string> {
  return session ? { Authorization: `Bearer ${session.token}` } : {};
}

/** The headers of every request. They are read per request, so even the first call carries them. */
export function getCommonHeaders(): Record<string, string> {
  return {
    ...(session && { 'Accept-Language': session.language }),
    'device-id': device.getUniqueId(),
    'js-version': String(jsVersion),
    'time-zone': getTimezone(),
    'app-type': String(getAppType()),
    'client-session': clientSession,
    'native-version': device.nativeVersion,
    os: device.os,
    'os-version': String(device.osVersion),
  };
}
