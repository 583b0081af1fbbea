import { type Edition, EDITIONS } from '@/platform/settings/types';
import { compareTimes, type Figure } from '../figure';
import type { Trial } from '../lab/Lab';
import { byId } from '../lab/stopwatch';

declare global {
  var startedAt: Promise<number>;
}

const LIMIT = 1.5;

/** On a fresh install, a coupon can be on the home only once the server's answer has been drawn. */
const firstCouponOf = (edition: Edition) =>
  edition === 'MEROVA' ? byId('merovaPurchaseItem0') : '[data-testid^="CarouselItem-"]';

async function timeStart({ app, slowDown }: Trial, selector: string, edition?: Edition): Promise<number> {
  await app.page.addInitScript((awaited) => (globalThis.startedAt = whenPainted(awaited)), selector);
  await slowDown();
  await app.open({ edition });
  return app.page.evaluate(() => startedAt);
}

/** From the request for the page, with nothing cached, to the first frame of the signed-in home with its data. */
export const start: Figure = async (lab) => {
  const timesOf = await lab.inTurns(['floor', ...EDITIONS], (name) =>
    name === 'floor'
      ? lab.trial('floor', (trial) => timeStart(trial, byId('floorRow')))
      : lab.trial('app', (trial) => timeStart(trial, firstCouponOf(name), name)),
  );
  return EDITIONS.map((edition) => compareTimes(`cold start, ${edition}`, timesOf(edition), timesOf('floor'), LIMIT));
};
