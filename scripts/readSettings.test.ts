import { readFileSync } from 'node:fs';
import { SETTING_KINDS } from '@/platform/settings/types';
import { readSettings } from './readSettings';

const production = {
  ENVIRONMENT_TYPE: 'production',
  BASE_URL: 'https://api.example.com/v1',
  LOCATOR_URL: 'https://locator.example.com',
};

test('a production build takes its addresses and flags, and none of the development server', () => {
  expect(readSettings({ ...production, APP_EDITION: 'merova', IS_DEV: '0' })).toEqual({
    ...production,
    APP_EDITION: 'MEROVA',
    BASE_URL: 'https://api.example.com/v1/',
    IS_DEV: false,
  });
});

test.each([
  [{ NODE_ENV: 'production' }, /^BASE_URL is missing/],
  [{ ...production, BASE_URL: 'http://api.example.com/' }, /^BASE_URL must be an https address/],
  [{ ...production, LOG_URL: 'logs' }, /^LOG_URL must be an https address/],
  [{ APP_EDITION: 'other' }, /^APP_EDITION must be one of/],
  [{ IS_DEV: 'yes' }, /^IS_DEV must be 1 or 0/],
  [{ LOCALE_FALLBACK: '{' }, /^LOCALE_FALLBACK must be JSON/],
])('%j is refused', (environment, message) => {
  expect(() => readSettings(environment)).toThrow(message);
});

test('.env.example documents every setting', () => {
  const example = readFileSync('.env.example', 'utf8');
  expect(Object.keys(SETTING_KINDS).filter((name) => !example.includes(`\n${name}=`))).toEqual([]);
});
