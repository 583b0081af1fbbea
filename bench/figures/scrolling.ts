import { compareTimes, type Figure, type Row } from '../figure';
import type { Lab, Trial } from '../lab/Lab';
import { openFloor, openHome, settle } from '../lab/settle';
import { LIST_LENGTH } from '../listLength';

const LIMIT = 2;
const MOST_ROWS = LIST_LENGTH / 5;

const toLength = <Item>(items: Item[], change: (item: Item, index: number) => Item) =>
  Array.from({ length: Math.ceil(LIST_LENGTH / items.length) }, () => items)
    .flat()
    .slice(0, LIST_LENGTH)
    .map(change);

export async function openCoupons({ app, server }: Trial) {
  server.amend('screens/findCouponsNew/getData', (answer) => {
    answer.couponTypes = toLength(answer.couponTypes ?? [], (coupon, index) => ({
      ...coupon,
      couponTypeId: index + 1,
    }));
  });
  await openHome(app);
  await app.goTo('FIND_COUPONS_NEW');
}

async function openLeaderboard({ app, server }: Trial) {
  server.amend('screens/groupsSegment/getData', (answer) => {
    answer.leaderboard = toLength(answer.leaderboard ?? [], (leader, index) => ({ ...leader, userId: index + 1 }));
  });
  await openHome(app);
  await app.goTo('LEADERBOARD');
}

const LISTS = {
  floor: { row: 'floorRow', open: ({ app }: Trial) => openFloor(app) },
  coupons: { row: 'couponCard', open: openCoupons },
  leaderboard: { row: 'rankingRow', open: openLeaderboard },
};

type ListName = keyof typeof LISTS;

/** Runs in the page: scrolls the list of this row by `step` pixels a frame, as far as `distance` or to its end. */
async function scroll(firstRow: Element, { step, distance }: { step: number; distance: number }) {
  let list = firstRow;
  while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  const selector = `[data-testid="${firstRow.getAttribute('data-testid')}"]`;

  let longTasksMs = 0;
  const observer = new PerformanceObserver((tasks) => {
    for (const { duration } of tasks.getEntries()) longTasksMs += duration;
  });
  observer.observe({ type: 'longtask' });

  let mostRows = 0;
  let movedAt = performance.now();
  // A list grows as its rows are measured: only a second without a move is its end.
  while (list.scrollTop < distance && performance.now() - movedAt < 1000) {
    const before = list.scrollTop;
    list.scrollTop += step;
    const hasMoved = list.scrollTop > before;
    await new Promise(requestAnimationFrame);
    if (hasMoved) movedAt = performance.now();
    mostRows = Math.max(mostRows, list.querySelectorAll(selector).length);
  }
  await new Promise((resolve) => setTimeout(resolve, 200));
  return { longTasksMs, mostRows, scrolled: list.scrollTop };
}

function scrollList(lab: Lab, name: ListName, distance: number, step: number, isSlowed: boolean) {
  return lab.trial(name === 'floor' ? 'floor' : 'app', async (trial) => {
    await LISTS[name].open(trial);
    const firstRow = trial.app.id(LISTS[name].row).first();
    await firstRow.waitFor();
    await settle(trial.app);
    if (isSlowed) await trial.slowDown();
    const result = await firstRow.evaluate(scroll, { step, distance });
    if (result.scrolled < Math.min(distance, LIST_LENGTH * 50)) throw new Error(`The ${name} list ended early.`);
    return result;
  });
}

const APP_LISTS = ['coupons', 'leaderboard'] as const;

/** The time spent in tasks of over 50 ms during a brisk scroll of five screens. */
export const scrolling: Figure = async (lab) => {
  const timesOf = await lab.inTurns(
    ['floor', ...APP_LISTS],
    async (name) => (await scrollList(lab, name, 4200, 60, true)).longTasksMs,
  );
  return APP_LISTS.map((name) =>
    compareTimes(`long tasks while scrolling, ${name}`, timesOf(name), timesOf('floor'), LIMIT),
  );
};

/** The most rows that are mounted at once on the way to a list's end. */
export const mountedRows: Figure = async (lab) => {
  const countRows = async (name: ListName) => (await scrollList(lab, name, Infinity, 2000, false)).mostRows;
  const floor = await countRows('floor');
  const rows: Row[] = [];
  for (const name of APP_LISTS) {
    const app = await countRows(name);
    rows.push({
      name: `rows mounted of ${LIST_LENGTH}, ${name}`,
      app: String(app),
      floor: String(floor),
      result: '',
      target: `at most ${MOST_ROWS}`,
      isMet: app <= MOST_ROWS,
    });
  }
  return rows;
};
