import { formatDate, getNowInUserZone } from '@/core/format/dates';
import { showToast } from '@/core/toast/showToast';
import { groupsJoinedBy } from '@devserver/features/groups/groups';
import { setUpApp } from '@test/setUpApp';
import { PERIOD_DAILY, PERIOD_MONTHLY, PERIOD_WEEKLY } from './contract';
import { getMetrics } from './metrics';
import { formatDateForBar } from './periods';
import { soleElement, STRIP_ELEMENT_GROUP, STRIP_ELEMENT_ME } from './stripElements';

jest.mock('@/core/toast/showToast');

async function open(edition: 'TUSLAN' | 'PENDRIX' = 'TUSLAN') {
  const app = setUpApp({ edition });
  const store = app.rootStore.uiStore.uiStoreStatistics;
  await store.resetData(false);
  return { ...app, store, asked: () => app.server.callsTo('getStatistics').at(-1) };
}

test('a user without a segment or groups opens on everybody, in a strip filled with empty cells', async () => {
  const { rootStore, store, asked } = await open('PENDRIX');
  rootStore.groupsStore.groups = [];
  expect(store.stripElements.map(({ id }) => id).slice(2)).toEqual(
    [0, 1, 2].map((index) => `STRIP_ELEMENT_EMPTY${index}`),
  );
  expect(asked()).toMatchObject({ groupId: null, segmentId: null, isFilterByUserId: false });
});

test('a group renamed meanwhile has its new name, one that was left gives way to the first circle, and a new one joins', async () => {
  const { store, server, rootStore, asked } = await open();
  const [left, ...others] = rootStore.groupsStore.groups.filter(({ segment_id }) => !segment_id);
  await store.selectStripElement({ type: STRIP_ELEMENT_GROUP, id: left?.group_id ?? 0, text: left?.name });
  expect(asked()?.groupId).toBe(left?.group_id);

  server.amend('myGroups', ({ myGroups = [] }) => myGroups.forEach((group) => (group.name += ' 2')));
  await store.comeBack(false);
  expect(store.load.data?.about.text).toBe(`${left?.name} 2`);

  const members = [{ user_id: rootStore.userInfoStore.userId ?? 0 }];
  server.replace('myGroups', {
    myGroups: [...others, { group_id: 777, name: 'New', members }, { group_id: 8, name: 'Odd' }],
  });
  await store.comeBack(false);
  expect(asked()).toMatchObject({ groupId: null, segmentId: 36 });
  expect(store.stripElements.map(({ id }) => id)).toContain(777);
});

test('someone who was removed from a group is told, and sees the first circle', async () => {
  const { store, server, member, asked } = await open();
  const joined = groupsJoinedBy(server.world, member)[0];
  joined?.joinedAt.delete(member.userId);
  await store.selectStripElement({ type: STRIP_ELEMENT_GROUP, id: joined?.groupId ?? 0 });
  expect(showToast).toHaveBeenCalledWith('This group is no longer open to you', 'error', true);
  expect(asked()).toMatchObject({ groupId: null, segmentId: 36 });
  expect(store.stripElements.map(({ id }) => id)).not.toContain(joined?.groupId);
  expect(store.load.status).toBe('ready');
});

test('a group with the number of the segment is still asked for as a group', async () => {
  const { store, server, asked } = await open();
  server.replace('getStatistics', { stepBars: [], stepsPerCoin: 100 });
  await store.selectStripElement({ type: STRIP_ELEMENT_GROUP, id: 36 });
  expect(asked()).toMatchObject({ groupId: 36, segmentId: null });
});

test.each([
  [PERIOD_DAILY, 30],
  [PERIOD_WEEKLY, 12],
  [PERIOD_MONTHLY, 12],
] as const)('period %s pages %s back, and a second visit starts over', async (period, limit) => {
  const { store, server } = await open();
  server.replace('getStatistics', { stepBars: [], stepsPerCoin: 100 });
  await store.onFilterChanged(period);
  for (let page = 1; page < limit; page++) await store.periodGoBackwards();
  expect(store).toMatchObject({ isCanGoBackwards: true, isCanGoForward: true });
  await store.periodGoBackwards();
  expect(store.isCanGoBackwards).toBe(false);

  await store.resetData(true);
  expect(store).toMatchObject({ isCanGoBackwards: true, isCanGoForward: false });
});

test('a second visit neither shows nor shares the figures of the first while it waits', async () => {
  const { store } = await open();
  expect(store.currUserPosition).toBeDefined();
  const visit = store.resetData(true);
  expect(store).toMatchObject({ currUserPosition: undefined, load: { status: 'loading' } });
  await visit;
  expect(store.load.data?.about.type).toBe(STRIP_ELEMENT_ME);
});

test('a late answer for an earlier circle is dropped', async () => {
  const { store, server } = await open();
  const release = server.hold('getStatistics');
  const slow = store.fetchStatistics();
  await new Promise((resolve) => setTimeout(resolve));
  server.restore('getStatistics');
  await store.selectStripElement(soleElement(STRIP_ELEMENT_ME));
  release();
  await slow;
  expect(store.load.data?.about.type).toBe(STRIP_ELEMENT_ME);
});

test('a circle that cannot be loaded does not stand over the figures of the last one', async () => {
  const { store, server } = await open();
  server.fail('getStatistics');
  await store.comeBack(false);
  expect(store.load.status).toBe('ready');
  await store.selectStripElement(soleElement(STRIP_ELEMENT_ME));
  expect(store.load.status).toBe('failed');
});

test('a shared place is encoded whole and leads to the app, with a past month written without its day', async () => {
  const { store, server, phone } = await open();
  server.replace('getStatistics', { stepBars: [], stepsPerCoin: 100, currUserPosition: { number: 3, steps: 12_500 } });
  await store.selectStripElement({ type: STRIP_ELEMENT_GROUP, id: 10, text: 'R&D #1' });
  await store.onFilterChanged(PERIOD_MONTHLY);
  await store.periodGoBackwards();
  await store.shareMyPosition();

  const month = formatDate(getNowInUserZone().minus({ months: 1 }), 'MM.YYYY');
  const text = `I walked 12,500 steps in ${month} and I’m number 3 in the group R&D #1!\nhttps://play.example/tuslan`;
  expect(phone.read().activity).toEqual([{ kind: 'link', detail: `whatsapp://send?text=${encodeURIComponent(text)}` }]);
});

test('bars are captioned by their period', () => {
  setUpApp();
  expect(['2024-06-03', 'soon', Date.now()].map((date) => formatDateForBar(date, PERIOD_WEEKLY))).toEqual([
    '3/6',
    '',
    'This week',
  ]);
});

const IMPERIAL = { lengthUnit: 'mi', volumeUnit: 'gallon' };

test.each([
  [undefined, {}, ['', '0', '', '', '', '0']],
  [undefined, IMPERIAL, ['', '', '', '', '', '']],
  [{ coins: 1200, km: 4, fuel: 100 }, IMPERIAL, ['1,200', '3', '', '', '', '26']],
  [{ km: 0.5, fuel: 0 }, IMPERIAL, ['', '0', '', '', '', '']],
])('the counters %j in %j read %j', (counters, units, numbers) => {
  expect(getMetrics(counters, null, units).map(({ number }) => number)).toEqual(numbers);
});

test('the words under the counters follow their numbers', () => {
  setUpApp({ edition: 'PENDRIX' });
  const labelsAt = (n: number) =>
    getMetrics({ coins: n, calories: n, time: n, fuel: n }, null).map(({ label }) => label);
  expect(labelsAt(1)).toEqual(expect.arrayContaining(['coin earned', 'calorie burnt', 'litre of fuel saved']));
  expect(labelsAt(1250)).toEqual(expect.arrayContaining(['coins earned', 'calories burnt', 'litres of fuel saved']));
});
