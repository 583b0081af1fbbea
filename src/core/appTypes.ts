import { settings } from '@/platform/settings';

export const appTypes = {
  PENDRIX: 1,
  KESTRANE: 2,
  HALVREN: 3,
  MEROVA: 4,
  TUSLAN: 5,
  CORVENA_ORG: 6,
  SORVIK_LIFE: 7,
} as const;

export type AppType = (typeof appTypes)[keyof typeof appTypes];

/** The build's edition, fixed for the life of the process. */
export function getAppType(): AppType {
  return appTypes[settings.APP_EDITION];
}

export function getIsCorvenaOrg(): boolean {
  return getAppType() === appTypes.CORVENA_ORG;
}
