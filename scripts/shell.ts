import { spawnSync } from 'node:child_process';
import { availableParallelism } from 'node:os';

/** How many processes the bundler and the test runners may use. */
export const WORKERS = Number(process.env.WORKERS) || availableParallelism();

export const EXPO_ENVIRONMENT = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** The least that a production build needs. */
export const PRODUCTION_ENVIRONMENT = {
  APP_EDITION: 'PENDRIX',
  ENVIRONMENT_TYPE: 'production',
  BASE_URL: 'https://api.example.com/',
  LOCATOR_URL: 'https://locator.example.com/',
  PENDRIX_WEB_SITE_URL: 'https://www.example.com/',
};

export function fail(message: string): never {
  console.error(message);
  process.exit(1);
}

/** Runs a command, and ends this script when it fails. */
export function run(command: string, environment: Record<string, string> = {}): void {
  const env = { ...process.env, ...EXPO_ENVIRONMENT, ...environment };
  if (spawnSync(command, { stdio: 'inherit', shell: true, env }).status !== 0) fail(`Failed: ${command}`);
}
