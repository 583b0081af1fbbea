import { type Route, routes } from '@/navigation/routes';
import { competitionIds } from '@devserver/features/competitions/competitions';
import type { Figure, Row } from '../figure';
import { installTimerCounter, readHoldings } from '../lab/holdings';
import type { Trial } from '../lab/Lab';
import { openFloor, openHome, settle } from '../lab/settle';

const ROUNDS = 20;
const LIMIT_PERCENT = 10;

/** Screens of the stack, which are unmounted when closed. Each with the `testID` that shows that it has loaded. */
const MAIN_SCREENS: [route: Route, loaded: string, params?: object][] = [
  [routes.FIND_COUPONS_NEW, 'couponCard'],
  [routes.COUPON_INFO_NEW, 'couponDetails', { couponTypeId: 101 }],
  [routes.AUCTIONS_NEW_PENDRIX, 'auctionCard-1'],
  [routes.AUCTION_INFO_NEW, 'bidButton', { auctionId: 1 }],
  [routes.LEADERBOARD, 'rankingRow'],
  [routes.COMPETITIONS, 'rankingRow', { competitionId: competitionIds.totalSteps }],
  [routes.STATISTICS, 'totalSteps'],
  [routes.ARTICLES, 'articleCard-2'],
  [routes.DONATION_NEW, 'donationStatistics'],
  [routes.HELP, 'question03'],
];

async function visitMainScreens({ app }: Trial): Promise<void> {
  for (const [route, loaded, params] of MAIN_SCREENS) {
    await app.goTo(route, params);
    await app.id(loaded).first().waitFor();
    await app.phone.pressBack();
    await app.id('home').waitFor();
  }
}

async function visitFloorScreens({ app }: Trial): Promise<void> {
  for (let opened = 0; opened < MAIN_SCREENS.length; opened += 1) {
    await app.id('floorRow').first().dispatchEvent('click');
    await app.id('floorDetails').dispatchEvent('click');
  }
}

async function measure(trial: Trial, open: typeof openFloor, visit: typeof visitMainScreens) {
  async function readAfter(rounds: number) {
    for (let round = 0; round < rounds; round += 1) await visit(trial);
    await settle(trial.app);
    return readHoldings(trial);
  }
  await trial.app.page.addInitScript(installTimerCounter);
  await open(trial.app);
  return { first: await readAfter(1), last: await readAfter(ROUNDS - 1) };
}

const inMegabytes = (bytes: number) => (bytes / 1e6).toFixed(1);

export const leaks: Figure = async (lab) => {
  const [app, floor] = await Promise.all([
    lab.trial('app', (trial) => measure(trial, openHome, visitMainScreens)),
    lab.trial('floor', (trial) => measure(trial, openFloor, visitFloorScreens)),
  ]);

  const describe = ({ first, last }: typeof app) => `${inMegabytes(first.heap)} to ${inMegabytes(last.heap)} MB`;
  const growth = 100 * (app.last.heap / app.first.heap - 1);
  const heapRow: Row = {
    name: `heap, round 1 to ${ROUNDS}`,
    app: describe(app),
    floor: describe(floor),
    result: `${growth.toFixed(1)} %`,
    target: `at most ${LIMIT_PERCENT} %`,
    isMet: growth <= LIMIT_PERCENT,
  };
  const countRow = (kind: 'timers' | 'listeners'): Row => ({
    name: `${kind}, round 1 to ${ROUNDS}`,
    app: `${app.first[kind]} to ${app.last[kind]}`,
    floor: `${floor.first[kind]} to ${floor.last[kind]}`,
    result: '',
    target: 'no more',
    isMet: app.last[kind] <= app.first[kind],
  });
  return [heapRow, countRow('timers'), countRow('listeners')];
};
