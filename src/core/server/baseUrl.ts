import { settings } from '@/platform/settings';

let locatedBaseUrl: string | undefined;

/** The address that server function names are appended to; it ends with a slash. */
export function getBaseUrl(): string {
  return locatedBaseUrl ?? settings.BASE_URL;
}

/** Points every later call, and so the token, at `url`. The caller vouches for it; nothing means the build's own. */
export function replaceBaseUrl(url: string | undefined): void {
  locatedBaseUrl = url && (url.endsWith('/') ? url : `${url}/`);
}

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** Whether `url` has the scheme, host and port of the base URL. */
export function isOnOurServer(url: string): boolean {
  const origin = originOf(url);
  return origin !== undefined && origin === originOf(getBaseUrl());
}
