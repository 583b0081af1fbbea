import { isIos } from '@/platform/device';
import { settings } from '@/platform/settings';

/** The store page of this edition on this platform. An edition without pages of its own leads to Pendrix's. */
export function getAppLink(): string | undefined {
  const edition = settings.APP_EDITION;
  if (edition === 'CORVENA_ORG') return settings.STORE_REDIRECT_CORVENA_ORG;
  const listed = edition === 'KESTRANE' || edition === 'SORVIK_LIFE' ? 'PENDRIX' : edition;
  return settings[`${isIos() ? 'APP_STORE' : 'PLAY_STORE'}_${listed}`];
}

/** What a user sends to others, and under it where to get the app. */
export const withAppLink = (message: string) => [message, getAppLink()].filter(Boolean).join('\n');
