import type { Browser, CDPSession } from '@playwright/test';
import { Backend } from '@devserver/api/Backend';
import { startServer } from '@devserver/http/startServer';
import { App } from '../../e2e/support/App';
import { folderOf, type Subject } from './builds';
import { installStopwatch } from './stopwatch';

const SLOWDOWN = 4;

/** The app or the floor, not yet opened, in a browser profile and on a server of its own. */
export interface Trial {
  app: App;
  server: Backend;
  devtools: CDPSession;
  /** From here on the page runs as on a modest phone. */
  slowDown(): Promise<unknown>;
}

export class Lab {
  constructor(
    private readonly browser: Browser,
    private readonly runs: number,
  ) {}

  async trial<Result>(subject: Subject, measure: (trial: Trial) => Promise<Result>): Promise<Result> {
    const server = new Backend();
    const stop = await startServer(server, { port: 0, webBuild: folderOf(subject, 'web') });
    const page = await this.browser.newPage({ viewport: { width: 390, height: 844 }, timezoneId: 'Asia/Jerusalem' });
    try {
      // tsx wraps named functions in this helper, also those that are sent to the page.
      await page.addInitScript('globalThis.__name = (named) => named');
      await page.addInitScript(installStopwatch);
      const devtools = await page.context().newCDPSession(page);
      const slowDown = () => devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
      return await measure({ app: new App(page, server), server, devtools, slowDown });
    } finally {
      await page.close();
      stop();
    }
  }

  /** Takes the measurements in turns, run after run, so that a busy spell of the machine falls on all alike. */
  async inTurns<Name extends string, Result>(
    names: readonly Name[],
    measure: (name: Name) => Promise<Result>,
  ): Promise<(name: Name) => Result[]> {
    const taken: { name: Name; result: Result }[] = [];
    for (let run = 0; run < this.runs; run += 1) {
      for (const name of names) taken.push({ name, result: await measure(name) });
    }
    return (wanted) => taken.filter(({ name }) => name === wanted).map(({ result }) => result);
  }
}
