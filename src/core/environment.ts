import { settings } from '@/platform/settings';
import type { Settings } from '@/platform/settings/types';

type EnvironmentParameter = Extract<keyof Settings, `IS_${string}` | 'LOCALE_FALLBACK'>;

/** A switch for development, demos and automated tests; nothing when the build does not set it. */
export function getEnvironmentParameter<Name extends EnvironmentParameter>(name: Name): Settings[Name] {
  return settings[name];
}

/** Whether this build is driven by automated tests on a device. */
export function getIsMakeE2eTestCompatible(): boolean {
  return Boolean(getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE'));
}

/** Whether this is one of the staging builds. */
export const isInStaging = () => settings.ENVIRONMENT_TYPE?.includes('staging') ?? false;

/** Whether this is the build that goes to the stores. */
export const getIsInProd = () => settings.ENVIRONMENT_TYPE === 'production';
