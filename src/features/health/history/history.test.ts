import { DAY_MS } from '@/core/time';
import { NOW, setClock, setUpMerova } from '@test/setUpMerova';
import { categories } from './contract';
import { getCountOfGoldMedalsToShow } from './medals';
import { StoreHistoryMerova } from './StoreHistoryMerova';

const HISTORY = 'screens/historyMerova/getHistoryMeasurementsMerova';

async function setUpHistory() {
  const { server } = setUpMerova();
  const store = new StoreHistoryMerova();
  await store.getHistoryByMeasurement();
  return { server, store };
}

test.each([
  ['STEPS', [0, 2, 2.5, 4, 5], [0, 1, 0, 2, 3]],
  ['SLEEP', [2, 3, 5, 6], [0, 1, 2, 3]],
  ['WATER', [1, 3, 4, 7], [0, 1, 2, 3]],
  ['INTENSE_ACTIVITY', [29, 30, 60, 119, 120], [0, 1, 2, 2, 3]],
  ['BMI', [1, 2, 3, 5], [0, 1, 2, 3]],
] as const)('medals of %s', (name, performances, medals) => {
  expect(performances.map((performance) => getCountOfGoldMedalsToShow(categories[name], performance, 150))).toEqual(
    medals,
  );
});

test('paging stops at today and at the first data, and a category starts from the present', async () => {
  const { store } = await setUpHistory();
  await store.stepWeek(1);
  await store.stepMonth(1);
  for (let step = 0; step < 9; step++) await store.stepMonth(-1);
  expect([store.periodStart, store.currentDate.toFormat('yyyy-MM')]).toEqual(['14.06', '2025-11']);

  await store.stepWeek(-1);
  const loading = store.onFilterChanged(categories.WATER);
  await store.stepWeek(-1);
  await loading;
  expect([store.periodStart, store.periodEnd, store.currentDate.month]).toEqual(['14.06', '20.06', 6]);
});

test('a new week moves the present one on, and leaves an earlier one', async () => {
  const { store } = await setUpHistory();
  setClock(NOW + 14 * DAY_MS);
  await store.comeBack();
  expect([store.periodStart, store.currentDate.month, store.weekHistory]).toMatchObject(['28.06', 7, {}]);

  await store.stepWeek(-1);
  setClock(NOW + 21 * DAY_MS);
  await store.comeBack();
  expect([store.periodStart, store.isPressForwardDisabled]).toEqual(['21.06', false]);
});

test('a late answer is not shown as another category’s', async () => {
  const { store, server } = await setUpHistory();
  const release = server.hold(HISTORY);
  const late = store.onFilterChanged(categories.STEPS);
  await new Promise((resolve) => setTimeout(resolve, 20));
  server.restore(HISTORY);
  await store.onFilterChanged(categories.WATER);
  release();
  await late;
  expect(store.weekDaysArrayForGraph?.[3]?.value).toBe(3);
});

test('a failed load shows no other period or category, and paging goes on', async () => {
  const { store, server } = await setUpHistory();
  server.fail(HISTORY);
  await store.stepWeek(-1);
  expect(store.weekDaysArrayForGraph).toBeUndefined();
  expect(store.monthlyArrayByDaysForGraph).toHaveLength(30);

  await store.onFilterChanged(categories.SLEEP);
  expect(store.monthlyArrayByDaysForGraph).toBeUndefined();
  server.restore(HISTORY);
  await store.stepWeek(-1);
  expect(store.weekDaysArrayForGraph).toHaveLength(7);
});
