import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium';
import { fail, run } from './shell';

const STEPS = {
  Format: 'oxfmt --check',
  Lint: 'npm run --silent lint',
  Types: 'npm run --silent typecheck',
  'Unused code': 'npm run --silent unused',
  'Server functions page': 'npm run --silent docs:server -- --check',
  'Unit tests': 'npm run --silent test:unit',
  'Phone bundles': 'npm run --silent build:phones',
  'Native projects': 'npm run --silent check:editions',
  'Browser build': 'npm run --silent build:web',
  'Journeys and screen tour': 'npm run --silent test:browser',
};

function makeSureOfChromium(): void {
  if (findChromium()) return;
  if (process.env.CHROMIUM_PATH) fail(`CHROMIUM_PATH names no file: ${process.env.CHROMIUM_PATH}`);

  const attempt = (command: string) => spawnSync(command, { stdio: 'inherit', shell: true, timeout: 600_000 });
  attempt('playwright install chromium');
  if (!findChromium() && process.getuid?.() === 0) attempt('apt-get update -qq && apt-get install -y -qq chromium');
  if (!findChromium()) fail('The browser tests need Chromium: install it, or set CHROMIUM_PATH to it.');
}

makeSureOfChromium();
for (const [name, command] of Object.entries(STEPS)) {
  const start = Date.now();
  console.log(`\n▸ ${name}`);
  run(command);
  console.log(`✓ ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
}
