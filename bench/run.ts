// Measures the app beside a bare one, and prints a Markdown table. See docs/performance.md.
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { CHROMIUM_ARGUMENTS, findChromium } from '../scripts/chromium';
import { fail } from '../scripts/shell';
import { type Figure, type Row, toMarkdown } from './figure';
import { bundles } from './figures/bundles';
import { leaks } from './figures/leaks';
import { mountedRows, scrolling } from './figures/scrolling';
import { secrets } from './figures/secrets';
import { start } from './figures/start';
import { sync } from './figures/sync';
import { taps } from './figures/taps';
import { ticks } from './figures/ticks';
import { views } from './figures/views';
import { build } from './lab/builds';
import { Lab } from './lab/Lab';

/** Lanes that run side by side, each with its own floor. A slowed page keeps about two cores busy. */
const TIMED: Record<string, Figure>[] = [{ start }, { taps, scrolling }, { sync }];
/** Counts do not depend on the machine's load: they are taken once, and all at the same time. */
const COUNTED: Record<string, Figure> = { bundles, rows: mountedRows, ticks, leaks, views, secrets };
const NAMES = [...TIMED, COUNTED].flatMap(Object.keys);

const { values: options } = parseArgs({
  options: {
    runs: { type: 'string', default: '7' },
    only: { type: 'string', multiple: true, default: NAMES },
  },
});
const runs = Number(options.runs);
// `Number` gives NaN for `abc` and 2.5 for `2.5`; neither is an integer, so both are refused here,
// ahead of the builds.
if (!Number.isInteger(runs) || runs < 1) fail('--runs takes a whole number from 1.');
if (options.only.some((name) => !NAMES.includes(name))) fail(`--only takes one of: ${NAMES.join(', ')}.`);

/**
 * Keeps the order of the table above, whatever the order of the `--only` options. A lane with
 * nothing chosen gives an empty list, and so no rows.
 */
const chosen = (figures: Record<string, Figure>) =>
  Object.entries(figures).filter(([name]) => options.only.includes(name));

/**
 * Writes progress to stderr, which leaves stdout to the table at the end of `main`. Work that
 * rejects prints no line, and its error goes on to the caller.
 */
async function step<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  const startedAt = Date.now();
  const result = await work();
  console.error(`✓ ${name} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
  return result;
}

async function main(): Promise<void> {
  // Has to finish first, since each trial serves the web folders that this fills.
  await step('browser builds', () => build('web'));
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_ARGUMENTS });
  const lab = new Lab(browser, runs);
  const take = ([name, figure]: [string, Figure]) => step(name, () => figure(lab));

  // The figures of one lane wait for each other and so do not compete for the processor; only
  // different lanes overlap.
  async function takeOneByOne(lane: Record<string, Figure>): Promise<Row[]> {
    const rows: Row[] = [];
    for (const figure of chosen(lane)) rows.push(...(await take(figure)));
    return rows;
  }

  // `Promise.all` returns the lanes in their listed order, whichever ends first, so the table's
  // rows keep their places. The counts start only once every lane is done, because running them
  // all at once would disturb the timings.
  const timed = await Promise.all(TIMED.map(takeOneByOne));
  const counted = await Promise.all(chosen(COUNTED).map(take));
  await browser.close();
  console.log(toMarkdown([...timed, ...counted].flat()));
}

main().catch((error: unknown) => fail(error instanceof Error ? String(error.stack) : String(error)));
