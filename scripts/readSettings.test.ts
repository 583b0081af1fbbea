/*
 * Tests the path from environment variables to settings, and from those to a release's build
 * number, runtime and certificate. Each case passes its own environment object, so the variables
 * of the test run play no part. Two tests look for files in the repository's root and need to
 * start there.
 */
import { readFileSync } from 'node:fs';
import { SETTING_KINDS } from '@/platform/settings/types';
import { readRelease } from './readRelease';
import { readSettings } from './readSettings';

const production = {
  APP_EDITION: 'MEROVA',
  ENVIRONMENT_TYPE: 'production',
  BASE_URL: 'https://api.example.com/v1',
  LOCATOR_URL: 'https://locator.example.com',
  PENDRIX_WEB_SITE_URL: 'https://www.example.com/',
};

test('a production build takes its addresses and flags, and none of the development server', () => {
  // The lower-case edition is matched in capitals, `BASE_URL` gains its last slash, and "0"
  // becomes false, which keeps the test switch `IS_DEV` from being refused.
  expect(readSettings({ ...production, APP_EDITION: 'merova', IS_DEV: '0' })).toEqual({
    ...production,
    BASE_URL: 'https://api.example.com/v1/',
    IS_DEV: false,
  });
});

// The rows without `ENVIRONMENT_TYPE` or `NODE_ENV` are development builds, so a malformed value
// is refused there too.
test.each([
  [{ NODE_ENV: 'production' }, /^APP_EDITION is missing/],
  [{ NODE_ENV: 'production', APP_EDITION: 'merova' }, /^BASE_URL is missing/],
  [{ ...production, IS_MOCK_DATA_POINTS: '1' }, /^IS_MOCK_DATA_POINTS is for tests/],
  [{ ...production, BASE_URL: 'http://api.example.com/' }, /^BASE_URL must be an https address/],
  [{ ...production, LOG_URL: 'logs' }, /^LOG_URL must be an https address/],
  [{ APP_EDITION: 'other' }, /^APP_EDITION must be one of/],
  [{ IS_DEV: 'yes' }, /^IS_DEV must be 1 or 0/],
  [{ LOCALE_FALLBACK: '{' }, /^LOCALE_FALLBACK must be JSON/],
])('%j is refused', (environment, message) => {
  expect(() => readSettings(environment)).toThrow(message);
});

/**
 * `readRelease` takes the build's number and certificate from the raw environment, and the rest
 * from the parsed settings.
 */
const release = (environment: Record<string, string>, version = '2.1.0') =>
  readRelease(environment, readSettings({ ...production, ...environment }), version);
const updates = { UPDATES_URL: 'https://updates.example.com/' };

test('a release has a number above all before it, and a runtime of its own edition', () => {
  // Each field takes two digits: 2, 1, 0 and the default build 1 give 2 01 00 01.
  expect(release({})).toEqual({ buildNumber: 2_010_001, runtimeVersion: '2.1.0-merova', certificate: undefined });
  expect(release({ BUILD_OF_VERSION: '12' }).buildNumber).toBe(2_010_012);
  // Build 99 of 2.1.0 is 2010099, still below 2010101 for the first build of 2.1.1. A build 100
  // would carry into the version's last field, hence the refusal below.
  expect(release({ BUILD_OF_VERSION: '99' }).buildNumber).toBeLessThan(release({}, '2.1.1').buildNumber);
  expect(() => release({ BUILD_OF_VERSION: '100' })).toThrow(/^BUILD_OF_VERSION must be/);
});

test('a release with script updates takes only signed ones', () => {
  expect(() => release(updates)).toThrow(/^UPDATES_CERTIFICATE is missing/);
  expect(() => release({ ...updates, UPDATES_CERTIFICATE: 'none.pem' })).toThrow(/^UPDATES_CERTIFICATE names no file/);
  // Only the file's existence is checked here, so an existing file of another kind will do.
  expect(release({ ...updates, UPDATES_CERTIFICATE: 'package.json' }).certificate).toBe('package.json');
});

test('a development build looks for the server where it was started', () => {
  const addressOf = (environment: object) => readSettings({ ...environment }).BASE_URL;
  expect(addressOf({})).toBe('http://127.0.0.1:4000/api/');
  expect(addressOf({ DEV_HOST: '192.168.1.20', PORT: '5000' })).toBe('http://192.168.1.20:5000/api/');
  expect(() => addressOf({ DEV_HOST: 'http://192.168.1.20' })).toThrow(/^DEV_HOST must be/);
});

test('.env.example documents every setting', () => {
  const example = readFileSync('.env.example', 'utf8');
  // The line break before the name makes it start a line, so a commented-out setting, or a longer
  // name with the same ending, does not count.
  expect(Object.keys(SETTING_KINDS).filter((name) => !example.includes(`\n${name}=`))).toEqual([]);
});
