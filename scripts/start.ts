import { spawn } from 'node:child_process';
import { Backend } from '@devserver/api/Backend';
import { startServer } from '@devserver/http/startServer';
import { EXPO_ENVIRONMENT, fail, run } from './shell';

const isLive = process.argv.includes('--live');

const port = Number(process.env.PORT ?? 4000);
if (!Number.isInteger(port) || port < 1 || port > 65_534)
  fail(`PORT must be a port number, not "${process.env.PORT}".`);
const bundlerPort = isLive ? port + 1 : undefined;

async function main() {
  const backend = new Backend();
  await startServer(backend, { port, bundlerPort }).catch((error: NodeJS.ErrnoException) =>
    fail(
      error.code === 'EADDRINUSE' ? `Port ${port} is taken: set PORT to a free one.` : `PORT ${port}: ${error.message}`,
    ),
  );

  if (bundlerPort) {
    const env = { ...process.env, ...EXPO_ENVIRONMENT, BROWSER: 'none' };
    spawn(`expo start --port ${bundlerPort}`, { env, shell: true, stdio: ['ignore', 'inherit', 'inherit'] }).on(
      'exit',
      () => fail(`The bundler stopped. It needs port ${bundlerPort}, the one after PORT.`),
    );
  } else {
    console.log('Building the app for the browser…');
    run('npm run --silent build:web');
  }
  console.log(`The app is at ${backend.world.origin}/`);
}

void main();
