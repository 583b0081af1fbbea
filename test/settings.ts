import type { Settings } from '@/platform/settings/types';

export const TEST_SETTINGS: Settings = {
  APP_EDITION: 'PENDRIX',
  ENVIRONMENT_TYPE: 'development',
  BASE_URL: 'http://localhost/api/',
  LOCATOR_URL: 'http://localhost/locator',
};

/** Tests start on a Wednesday morning, so that "today" and "this week" mean the same in every run. */
export const TEST_START_TIME = Date.parse('2026-06-17T11:00:00+03:00');
