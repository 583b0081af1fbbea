import { type Edition, EDITIONS } from '@/platform/settings/types';
import { compareTimes, type Figure, inMilliseconds, median, type Row } from '../figure';
import type { Trial } from '../lab/Lab';
import { byId } from '../lab/stopwatch';

declare global {
  var startedAt: Promise<number>;
}

/** What every call takes longer on the slow network. */
const DELAY_MS = 200;
/** The locator, the start data and the home's own load each need the answer before. Nothing else may wait in line. */
const CALLS_IN_A_ROW = 3;

/** On a fresh install, a coupon can be on the home only once the server's answer has been drawn. */
export const firstCouponOf = (edition: Edition) =>
  edition === 'MEROVA' ? byId('merovaPurchaseItem0') : '[data-testid^="CarouselItem-"]';

async function timeStart({ app, slowDown }: Trial, selector: string, edition?: Edition): Promise<number> {
  await app.page.addInitScript((awaited) => (globalThis.startedAt = whenPainted(awaited)), selector);
  await slowDown();
  await app.open({ edition });
  return app.page.evaluate(() => startedAt);
}

const slowNetwork = (edition: Edition) => `${edition} on a slow network` as const;

/**
 * From the request for the page, with nothing cached, to the first frame of the signed-in home with its data. A browser
 * also parses and compiles both apps meanwhile, which a phone's build has done beforehand, so this has no target.
 */
export const start: Figure = async (lab) => {
  const names = EDITIONS.flatMap((edition) => [edition, slowNetwork(edition)] as const);
  const timesOf = await lab.inTurns(['floor', ...names], (name) => {
    if (name === 'floor') return lab.trial('floor', (trial) => timeStart(trial, byId('floorRow')));
    const edition = EDITIONS.find((one) => name.startsWith(one)) ?? 'PENDRIX';
    return lab.trial('app', (trial) => {
      if (name !== edition) trial.server.delayMs = DELAY_MS;
      return timeStart(trial, firstCouponOf(edition), edition);
    });
  });

  function compareNetworks(edition: Edition): Row {
    const added = median(timesOf(slowNetwork(edition))) - median(timesOf(edition));
    const limit = CALLS_IN_A_ROW * DELAY_MS;
    return {
      name: `added by ${DELAY_MS} ms a call, ${edition}`,
      app: inMilliseconds(added),
      floor: '',
      result: '',
      target: `at most ${limit} ms`,
      isMet: added <= limit,
    };
  }
  return [
    ...EDITIONS.map((edition) => compareTimes(`cold start, ${edition}`, timesOf(edition), timesOf('floor'))),
    ...EDITIONS.map(compareNetworks),
  ];
};
