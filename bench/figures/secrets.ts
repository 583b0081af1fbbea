import type { Figure } from '../figure';
import { settle } from '../lab/settle';
import { openCoupons } from './scrolling';

const COUPONS = 100;

declare global {
  var secureWrites: number;
}

/** Runs in the page, before the app: the simulated phone keeps its secure store in a folder of the browser's own. */
function countSecureWrites(): void {
  globalThis.secureWrites = 0;
  const counted = {
    apply(write: () => unknown, disk: unknown, args: unknown[]) {
      if (String(args[0]).includes('/secure/')) secureWrites += 1;
      return Reflect.apply(write, disk, args);
    },
  };
  const { setItem, removeItem } = Storage.prototype;
  Object.assign(Storage.prototype, {
    setItem: new Proxy(setItem, counted),
    removeItem: new Proxy(removeItem, counted),
  });
}

/** The token's writes while so many coupons scroll past that their impressions reach the server. */
export const secrets: Figure = async (lab) => {
  const writes = await lab.trial('app', async (trial) => {
    const { app, server } = trial;
    await app.page.addInitScript(countSecureWrites);
    await openCoupons(trial);
    const card = app.id('couponCard').first();
    await card.waitFor();
    await settle(app);
    await app.page.evaluate(() => (globalThis.secureWrites = 0));

    const countReported = () =>
      server
        .callsTo('addPerformanceMetrics/v2')
        .reduce((total, { performanceMetrics }) => total + performanceMetrics.length, 0);
    await card.hover();
    while (countReported() < COUPONS) {
      await app.page.mouse.wheel(0, 500);
      // A card counts as seen when it is still there at the next look.
      await app.page.waitForTimeout(600);
    }
    return app.page.evaluate(() => secureWrites);
  });
  return [
    {
      name: `secure-store writes while scrolling ${COUPONS} coupons`,
      app: String(writes),
      floor: '',
      result: '',
      target: 'none',
      isMet: writes === 0,
    },
  ];
};
