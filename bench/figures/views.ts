import { EDITIONS } from '@/platform/settings/types';
import type { Figure, Row } from '../figure';
import { settle } from '../lab/settle';
import { firstCouponOf } from './start';

const LIMIT = 600;

/** The elements of the home as its first coupon is painted, with all that lies under and around it. */
export const views: Figure = async (lab) => {
  const rows: Row[] = [];
  for (const edition of EDITIONS) {
    const { first, atRest } = await lab.trial('app', async ({ app }) => {
      await app.page.addInitScript((selector) => {
        const count = () => document.querySelectorAll('#root *').length;
        globalThis.firstViews = whenPainted(selector).then(count);
      }, firstCouponOf(edition));
      await app.open({ edition });
      const counted = await app.page.evaluate(() => firstViews);
      await settle(app, 1500);
      return { first: counted, atRest: await app.page.locator('#root *').count() };
    });
    rows.push({
      name: `views mounted as the home shows its data, ${edition}`,
      app: `${first}, at rest ${atRest}`,
      floor: '',
      result: '',
      target: `at most ${LIMIT}`,
      isMet: first <= LIMIT,
    });
  }
  return rows;
};

declare global {
  var firstViews: Promise<number>;
}
