import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { Backend } from '@devserver/api/Backend';
import { LIVE_BUNDLE } from '@devserver/http/appRoutes';
import { LOOPBACK, startServer } from '@devserver/http/startServer';
import { EXPO_ENVIRONMENT, fail, run } from './shell';

const isLive = process.argv.includes('--live');

const port = Number(process.env.PORT ?? 4000);
if (!Number.isInteger(port) || port < 1 || port > 65_534)
  fail(`PORT must be a port number, not "${process.env.PORT}".`);
const bundlerPort = isLive ? port + 1 : undefined;

/** Runs the bundler beside this script, and resolves once it has the app ready. */
async function startBundler(itsPort: number): Promise<void> {
  const env = { ...process.env, ...EXPO_ENVIRONMENT, BROWSER: 'none' };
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
  await startServer(backend, { port, bundlerPort }).catch((error: NodeJS.ErrnoException) =>
    fail(
      error.code === 'EADDRINUSE' ? `Port ${port} is taken: set PORT to a free one.` : `PORT ${port}: ${error.message}`,
    ),
  );

  console.log('Building the app for the browser. Its address follows…');
  if (bundlerPort) await startBundler(bundlerPort);
  else run('npm run --silent build:web');
  console.log(`Open ${backend.world.origin}/ in a browser.`);
}

void main();
