// Exports the Hermes bundles of both platforms, and checks that nothing made for development is in them, and that what
// must run first does.
import { globSync, mkdirSync, readFileSync, statSync } from 'node:fs';
import { fail, PRODUCTION_ENVIRONMENT, run, WORKERS } from './shell';

const OUTPUT = 'build/phones';
const DEVELOPMENT_ONLY = /^\/(devserver|gallery|e2e|test|src\/platform\/simulator)\//;
/** A module runs when it is first used, and the effects of these two cannot wait that long. */
const RUN_IN_ORDER = [
  '/index.ts',
  '/src/platform/splash/index.native.ts',
  '/src/platform/positionWatch/index.native.ts',
  '/src/shell/App.tsx',
];

mkdirSync(OUTPUT, { recursive: true });
run(
  `expo export --platform android --platform ios --source-maps --output-dir ${OUTPUT} --max-workers ${WORKERS} > ${OUTPUT}.log`,
  PRODUCTION_ENVIRONMENT,
);

for (const platform of ['android', 'ios']) {
  const [bundle] = globSync(`${OUTPUT}/_expo/static/js/${platform}/*.hbc`);
  if (!bundle) fail(`The ${platform} bundle was not made.`);

  const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  if (!sources.includes('/src/shell/App.tsx')) fail(`The ${platform} source map does not list the app's files.`);
  const strays = sources.filter((source) => DEVELOPMENT_ONLY.test(source));
  if (strays.length > 0) fail(`The ${platform} bundle holds development code: ${strays.join(', ')}`);
  // A bundle holds its modules in the order in which they are first asked for.
  const places = RUN_IN_ORDER.map((source) => sources.indexOf(source));
  if (places.some((place, index) => place < (places[index - 1] ?? 0))) {
    fail(`The ${platform} bundle does not run these in order: ${RUN_IN_ORDER.join(', ')}`);
  }

  console.log(`${platform}: ${(statSync(bundle).size / 1e6).toFixed(1)} MB, ${sources.length} modules`);
}
