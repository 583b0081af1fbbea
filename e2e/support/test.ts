import { test as base, expect, type Page } from '@playwright/test';
import { Backend } from '@devserver/api/Backend';
import { startServer } from '@devserver/http/startServer';
import { TEST_START_TIME } from '@test/settings';
import { App } from './App';
import { watchForLeaks } from './secrets';

function watchForProblems(page: Page, origin: string): string[] {
  const problems: string[] = [];
  page.on('pageerror', (error) => problems.push(`Page error: ${error.stack ?? error.message}`));
  page.on('request', (request) => {
    const url = request.url();
    if (url.startsWith('http') && !url.startsWith(origin)) problems.push(`Request to a foreign host: ${url}`);
  });
  page.on('response', (response) => {
    const isFile = response.request().method() === 'GET';
    if (isFile && response.status() === 404) problems.push(`Missing file: ${response.url()}`);
  });
  return problems;
}

// The browser keeps compiled scripts by their address, so a worker's servers follow each other on one port.
let workerPort = 0;

/**
 * Every test gets a server of its own. It fails on a page error, a missing text or file, a call without a handler, or a
 * leaked secret.
 */
export const test = base.extend<{ server: Backend; app: App; hasDamagedAnswers: boolean }>({
  /** For a test whose answers cannot be drawn: React then reports each time that a boundary stepped in. */
  hasDamagedAnswers: [false, { option: true }],

  async server({}, use) {
    const server = new Backend(TEST_START_TIME);
    const stop = await startServer(server, { port: workerPort }).catch(() => startServer(server, { port: 0 }));
    workerPort = Number(new URL(server.world.origin).port);
    await use(server);
    stop();
  },

  async app({ page, server, hasDamagedAnswers }, use) {
    const problems = watchForProblems(page, server.world.origin);
    const findLeaks = watchForLeaks(page, server);
    await page.clock.install({ time: server.world.now().toMillis() });
    await use(new App(page, server));
    const leaks = await findLeaks();
    // Or this app would go on calling the next test's server.
    await page.goto('about:blank');
    // Left to itself, the browser holds on to the memory of many closed apps. `requestGC` would drop the code too.
    await page.evaluate('gc()');

    const missingTexts = server
      .callsTo('logs')
      .map((batch) => JSON.stringify(batch))
      .filter((batch) => batch.includes('translation missing'));
    const unexpected = problems.filter((problem) => !(hasDamagedAnswers && problem.includes('React error #520')));
    expect([...unexpected, ...server.problems, ...missingTexts, ...leaks]).toEqual([]);
  },
});
