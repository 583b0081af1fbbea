/*
 * Covers the BMI feature from its arithmetic and input checks up to its two stores. The store
 * tests run against a simulated server whose answers are replaced, made to fail, or drawn from a
 * member's ledger. Navigation is mocked, so a test can tell whether a screen would have opened.
 */
import { navigate } from '@/navigation/actions';
import { ledgerOf, weigh } from '@devserver/features/health/ledger';
import { setUpApp } from '@test/setUpApp';
import { type BmiInputs, calculateBMI, validateInputs } from './bmiInputs';
import { StoreBmiResults } from './StoreBmiResults';
import { StorePhysicalStats } from './StorePhysicalStats';

jest.mock('@/navigation/actions');

const HISTORY = 'screens/bmiResults/getScreenData';
const YEAR = new Date().getFullYear();
const VALID: BmiInputs = { height: '170', weight: '70', gender: 1, birthYear: '1990' };

test.each([
  [160, 64, '25.0'],
  [180, 120, '33.0'],
  [190, 50, '15.5'],
])('%i cm and %i kg give %s', (height, weight, bmi) => expect(calculateBMI(height, weight)).toBe(bmi));

// Rows with two faults pin the order of the checks: height comes before weight, weight before
// gender, gender before birth year. The years pin the edge, where an age of 100 passes and 101
// does not.
test.each<[Partial<BmiInputs>, RegExp]>([
  [{ height: '250', birthYear: String(YEAR - 100) }, /^$/],
  [{ height: '', weight: '' }, /your height/],
  [{ height: '251' }, /height from/],
  [{ weight: '501', gender: undefined }, /weight from/],
  [{ gender: undefined, birthYear: '' }, /gender/],
  [{ birthYear: '' }, /your year/],
  [{ birthYear: String(YEAR - 101) }, /look right/],
  [{ birthYear: String(YEAR + 1) }, /look right/],
])('the inputs %j are answered with %s', (changes, error) => {
  setUpApp();
  // Valid inputs give undefined, which toMatch cannot take, hence the fallback to text.
  expect(validateInputs({ ...VALID, ...changes }) ?? '').toMatch(error);
});

test('a refused calculation says so and keeps the form', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StorePhysicalStats(rootStore);
  server.replace('screens/bmi/updateBmiStats', { isSuccess: false, errorCode: 1 });
  store.change(VALID);
  await store.submit.run();
  expect(store).toMatchObject({ inputs: VALID, errorText: expect.stringMatching(/try again/) });
  expect(navigate).not.toHaveBeenCalled();
});

test('a bonus is in the balance, also when the answer names the bonus alone', async () => {
  const { rootStore, server, member } = setUpApp();
  const { userInfoStore } = rootStore;
  // Stands in for the reload that fetches the balance, and counts how often it is asked for.
  const reloadHome = jest.fn(() => userInfoStore.setCoinsTotal(member.coinsTotal));
  Object.assign(rootStore.lifecycleHooks, { reloadHome });
  const store = new StorePhysicalStats(rootStore);
  store.change(VALID);
  // The first answer names coins without a total, so the balance has to come from a reload. The
  // second names neither, and the count of one below shows that it causes no further reload.
  for (const extra of [{ coins: 20 }, {}]) {
    member.coinsTotal = 1270;
    server.replace('screens/bmi/updateBmiStats', { isSuccess: true, extra });
    await store.submit.run();
  }
  expect([userInfoStore.coinsTotal, reloadHome.mock.calls.length]).toEqual([1270, 1]);
});

test('weeks are charted oldest first, and the period buttons outlast an empty period and a failure', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreBmiResults(rootStore);
  // Newest first, to prove the sorting. The text with a trailing space still parses to 24.37,
  // while "unknown" has no figure and drops out, which leaves two points, just enough for a line.
  const bmiHistory = [
    { week: '2026-06-14', bmi: '24.37 ' },
    { week: '2026-06-07', bmi: 25 },
    { week: '2026-05-31', bmi: 'unknown' },
  ];
  server.replace(HISTORY, { extra: { bmiHistory } });
  await store.onMount();
  expect(store.load.data?.map(({ bmi }) => bmi)).toEqual([25, 24.37]);

  server.replace(HISTORY, { extra: { bmiHistory: [] } });
  // Not awaited yet, so that the next line sees the two earlier weeks while the empty period is
  // still loading.
  const loading = store.getChartData('LAST_YEAR');
  expect(store.shownWhileLoading).toHaveLength(2);
  await loading;
  server.fail(HISTORY);
  await store.getChartData('ALL_PERIOD');
  expect([store.hasPeriodButtons, store.load.status]).toEqual([true, 'failed']);
});

test('whoever measures seldom sees the line of all their weeks at once, and can choose another period', async () => {
  const { rootStore, server, member } = setUpApp();
  const { world } = server;
  ledgerOf(member, world).clear();
  // Only one of the two entries falls within the last three months, so the store goes on to the
  // whole period, where both make a line.
  for (const monthsAgo of [0, 14]) weigh(world, member, world.now().minus({ months: monthsAgo }), 70 + monthsAgo);

  const store = new StoreBmiResults(rootStore);
  await store.onMount();
  expect(store.load.data).toHaveLength(2);
  expect([store.hasPeriodButtons, store.currentPeriodType]).toEqual([true, 'ALL_PERIOD']);

  // A year holds a single entry, yet the choice stands, because a line has been drawn before.
  await store.getChartData('LAST_YEAR');
  expect(store.load.data).toHaveLength(1);
  expect([store.hasPeriodButtons, store.currentPeriodType]).toEqual([true, 'LAST_YEAR']);
});

test('a gender that comes as text is chosen in the form', async () => {
  const { rootStore, server } = setUpApp();
  // Parsed from text because the contract types gender as a number and would not admit "1" in a
  // literal.
  server.replace('screens/bmi/getData', JSON.parse('{"isSuccess":true,"extra":{"gender":"1"}}'));
  const store = new StorePhysicalStats(rootStore);
  await store.load.run();
  expect(store.inputs.gender).toBe(1);
});
