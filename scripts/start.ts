import { spawn } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { Backend } from '@devserver/api/Backend';
import { LIVE_BUNDLE } from '@devserver/http/appRoutes';
import { LOOPBACK, startServer } from '@devserver/http/startServer';
import { readDevelopmentServer } from './developmentServer';
import { EXPO_ENVIRONMENT, fail, run } from './shell';

const isLive = process.argv.includes('--live');

// A phone build reads the same file for where this server is.
if (existsSync('.env')) process.loadEnvFile();

function readAddressOrExit() {
  try {
    return readDevelopmentServer(process.env);
  } catch (error) {
    return fail(error instanceof Error ? error.message : String(error));
  }
}

const { host, port, origin } = readAddressOrExit();
const bundlerPort = isLive ? port + 1 : undefined;

const REFUSALS: Record<string, string> = {
  EADDRINUSE: `Port ${port} is taken: set PORT to a free one.`,
  EADDRNOTAVAIL: `DEV_HOST is not an address of this computer: ${host}.`,
};

/** Runs the bundler beside this script, and resolves once it has the app ready. */
async function startBundler(itsPort: number): Promise<void> {
  const env = {
    ...process.env,
    ...EXPO_ENVIRONMENT,
    BROWSER: 'none',
    // Keeps the bundler from downloading React Native's own developer tools, even offline. A browser has some.
    EXPO_UNSTABLE_HEADLESS: '1',
    // Without this the bundler turns pages away that are not at this computer's own address.
    EXPO_PACKAGER_PROXY_URL: origin,
  };
  spawn(`expo start --localhost --port ${itsPort}`, { env, shell: true, stdio: ['ignore', 'inherit', 'inherit'] }).on(
    'exit',
    () => fail(`The bundler stopped. It needs port ${itsPort}, the one after PORT.`),
  );
  const hasAnswered = () => fetch(`http://${LOOPBACK}:${itsPort}${LIVE_BUNDLE}`).then(Boolean, () => false);
  while (!(await hasAnswered())) await wait(300);
}

async function main() {
  // The server's file routes warn of a folder that is still to come.
  if (!isLive) mkdirSync('build/web', { recursive: true });

  const backend = new Backend();
  await startServer(backend, { host, port, bundlerPort }).catch((error: NodeJS.ErrnoException) =>
    fail(REFUSALS[error.code ?? ''] ?? `PORT ${port}: ${error.message}`),
  );

  console.log('Building the app for the browser. Its address follows…');
  if (bundlerPort) await startBundler(bundlerPort);
  else run('npm run --silent build:web');
  console.log(`Open ${backend.world.origin}/ in a browser.`);
}

void main();
