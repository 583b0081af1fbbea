import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { findChromium } from './chromium';
import { fail } from './shell';
import { runSideBySide, runSteps } from './steps';

const FONTS = 'fonts-noto-color-emoji fonts-ipafont-gothic';

function makeSureOfChromium(): void {
  if (findChromium()) return;
  if (process.env.CHROMIUM_PATH) fail(`CHROMIUM_PATH names no file: ${process.env.CHROMIUM_PATH}`);

  console.log('Installing Chromium for the browser tests, with fonts for flags and Japanese…');
  const attempt = (command: string) => spawnSync(command, { encoding: 'utf8', shell: true, timeout: 600_000 }).stderr;
  let problem = attempt('playwright install chromium');
  if (process.getuid?.() === 0) {
    const packages = findChromium() ? FONTS : `chromium ${FONTS}`;
    problem = attempt(`apt-get update -qq && apt-get install -y -qq --no-install-recommends ${packages}`);
  }
  if (!findChromium()) fail(`${problem}\nThe browser tests need Chromium: install it, or set CHROMIUM_PATH to it.`);
}

async function testAll(): Promise<void> {
  await runSteps({
    Format: 'oxfmt --check',
    Lint: 'npm run --silent lint',
    Types: 'npm run --silent typecheck',
    'Unused code': 'npm run --silent unused',
    'Server functions page': 'npm run --silent docs:server -- --check',
    'Texts to confirm': 'npm run --silent docs:texts -- --check',
    'Content files page': 'npm run --silent docs:content -- --check',
  });

  // The builds keep only one core busy for most of their time.
  await runSideBySide(
    { 'Unit tests': 'npm run --silent test:unit' },
    {
      'Phone bundles': 'npm run --silent build:phones',
      'Browser build': 'npm run --silent build:web',
      'Native projects': 'npm run --silent check:editions',
    },
  );

  // A shot of an earlier run must not stand in for one that is no longer taken.
  rmSync('build/tour', { recursive: true, force: true });
  await runSteps({ 'Journeys and screen tour': 'npm run --silent test:browser' });
}

makeSureOfChromium();
testAll().catch((error: unknown) => fail(error instanceof Error ? error.message : String(error)));
