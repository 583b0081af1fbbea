/*
 * Checks the training texts, the paging store of the groups' list and the store of a single group,
 * without rendering a screen. Each test sets up the app anew and builds its store by hand. The
 * server that comes with it keeps the calls it was sent and can be told to fail, to change an
 * answer or to replace it, so most tests compare what the store holds with what it asked for.
 */
import { waitFor } from '@testing-library/react-native';
import { MINUTE_MS } from '@/core/time';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import { runningGroupPurchaseErrorCodes as codes } from './contract';
import { RunningGroupStore } from './RunningGroupStore';
import { StoreRunningGroups } from './StoreRunningGroups';
import { getFirstTraining, getNextEventText, getTrainingHours } from './trainingTexts';

// Jest lifts these calls above the imports, so the stores get the mocked modules too. The tests
// can then see whether `navigate` was called and choose what `rememberScreen` returns.
jest.mock('@/navigation/actions');
jest.mock('@/navigation/rememberScreen');

const GET_GROUPS = 'screens/runningGroups/getScreenData';
const EVENING = { start: '18:00', end: '19:30' };

// Key 7 is written before key 1 on purpose: whole-number keys are read in ascending order, so
// Sunday still comes first. The two ranges of Sunday give two texts. In June Israel is three hours
// ahead of UTC, so 15:30Z becomes 18:30, and 90 minutes later it is 20:00.
test('training texts run from Sunday, and the next training is in Israel time', () => {
  setUpApp({ edition: 'HALVREN' });
  expect(getTrainingHours({ 7: [EVENING], 1: [{ start: '06:00', end: '07:00' }, EVENING] })).toEqual([
    'Every Sunday 06:00-07:00',
    'Every Sunday 18:00-19:30',
    'Every Saturday 18:00-19:30',
  ]);
  expect(getNextEventText('2026-06-16T15:30:00Z', 90)).toBe('Next run: Tuesday, 18:30-20:00');
});

// In Hebrew and Arabic the hours stand between U+2066 and U+2069, which keep a left-to-right range
// in order inside right-to-left text. The split goes by spaces, two words for the day and the
// third for the hours, so each language needs a day phrase of two words and a range without
// spaces.
test.each([
  ['he', 'יום שלישי', '\u206618:00-19:30\u2069'],
  ['en', 'Every Tuesday', '18:00-19:30'],
  ['ar', 'يوم الثلاثاء', '\u206618:00-19:30\u2069'],
] as const)('in %s the first training splits into its day and its hours', (language, day, time) => {
  setUpApp({ edition: 'HALVREN', language });
  expect(getFirstTraining({ 3: [EVENING] })).toEqual({ day, time });
});

// Three calls lead to two requests. The second carries the id of the last group held, 406, and the
// third sends nothing, because a page of fewer than 6 groups has ended the paging.
test('the list pages until a short page', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = new StoreRunningGroups(rootStore);
  for (const isFirstPage of [true, false, false]) await store.getScreenData(isFirstPage);
  expect(store.groupsList).toHaveLength(8);
  expect(server.callsTo(GET_GROUPS)).toEqual([{ lastGroupId: null }, { lastGroupId: 406 }]);
});

// The two requests are the first page and one failed attempt; the other two rounds of the loop
// stop at the failed status. `comeBack` starts the retry without awaiting it, hence the `waitFor`.
test('after a failure the next page waits for “Try again” or the connection, though its card moves the end of the list', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = new StoreRunningGroups(rootStore);
  await store.getScreenData(true);
  server.fail(GET_GROUPS);
  for (let time = 0; time < 3; time += 1) await store.getScreenData();
  expect(server.callsTo(GET_GROUPS)).toHaveLength(2);
  server.restore(GET_GROUPS);
  await store.comeBack();
  await waitFor(() => expect(store.groupsList).toHaveLength(8));
});

test('a page that was asked for while the list starts over leaves no gap', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = new StoreRunningGroups(rootStore);
  // The first id of each answer, in the order of the requests: 1 and 7 build a list of twelve,
  // then the refresh gets 1 and the page asked for after group 12 gets 13. The refresh cuts the
  // list back to 1-6, so the store drops that page and asks again after 6, which gets 7. Had 13
  // been appended, it would have followed 6.
  const firstIds = [1, 7, 1, 13, 7];
  server.amend(GET_GROUPS, ({ extra }) => {
    const first = firstIds.shift() ?? 0;
    if (extra) extra.groups = Array.from({ length: 6 }, (_, index) => ({ groupId: first + index }));
  });
  await store.getScreenData(true);
  await store.getScreenData();
  await Promise.all([store.load.refresh(), store.getScreenData()]);
  await waitFor(() => expect(server.callsTo(GET_GROUPS).at(-1)).toEqual({ lastGroupId: 6 }));
  await waitFor(() => expect(store.groupsList.map(({ groupId }) => groupId).slice(5, 7)).toEqual([6, 7]));
});

// A training of 90 minutes that began 91 minutes ago is over, so the first `comeBack` loads again.
// The new answer's training began 89 minutes ago and has a minute to run, so the second `comeBack`
// sends nothing and the count stays at two.
test('a list left open loads again once the training that it calls the next has ended', async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const store = new StoreRunningGroups(rootStore);
  const tellNext = (minutes: number) =>
    server.amend(GET_GROUPS, ({ extra }) => {
      const userRunningGroupNextEventDate = new Date(Date.now() + minutes * MINUTE_MS).toISOString();
      Object.assign(extra ?? {}, { userRunningGroupNextEventDate, userRunningGroupNextEventDuration: 90 });
    });
  tellNext(-91);
  await store.getScreenData(true);
  tellNext(-89);
  await store.comeBack();
  await store.comeBack();
  expect(server.callsTo(GET_GROUPS)).toHaveLength(2);
});

// 77 is none of the known codes and gets the text for an inactive group. `toMatchObject` compares
// only the fields listed, so just the first row checks the modal's flag.
test.each([
  [codes.HALVREN_NOT_ELIGIBLE, { errorText: '', isModalNotEligibleUserHalvrenVisible: true }],
  [codes.USER_ALREADY_IN_GROUP, { errorText: 'You’re already in this group' }],
  [codes.USER_ALREADY_IN_DIFFERENT_GROUP, { errorText: 'You’re already in another running group' }],
  [77, { errorText: 'This group isn’t active right now' }],
])('the join check answers %i', async (errorCode, outcome) => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  server.replace('screens/runningGroup/validateIsCanJoinGroup', { errorCode });
  const store = new RunningGroupStore(rootStore, 401);
  await store.join.run(99);
  expect(store).toMatchObject(outcome);
  expect(navigate).not.toHaveBeenCalled();
});

// The function that `rememberScreen` returns tells whether the user is still there. The refusal is
// tested first, because `navigate` keeps its calls for the rest of the test. The 99 given to `run`
// comes out as the subscription price.
test("a passed join check leads on only while the user is still on the group's screen", async () => {
  const store = new RunningGroupStore(setUpApp({ edition: 'HALVREN' }).rootStore, 401);
  jest.mocked(rememberScreen).mockReturnValue(() => false);
  await store.join.run(99);
  expect(navigate).not.toHaveBeenCalled();

  jest.mocked(rememberScreen).mockReturnValue(() => true);
  await store.join.run(99);
  expect(navigate).toHaveBeenCalledWith(routes.RUNNING_GROUP_PERMISSIONS, {
    runningGroupSubscriptionPrice: 99,
    groupId: 401,
  });
});

// `resume` reaches the store through the root store, as code outside the screen would. The two
// calls are the failed load and the first resume; the resume after `dispose` must not add a third.
test("after a failed first load a resume asks for the route's group, until the screen closes", async () => {
  const { rootStore, server } = setUpApp({ edition: 'HALVREN' });
  const resume = () => rootStore.screens.runningGroupStore?.getScreenData();
  const store = new RunningGroupStore(rootStore, 401);
  server.fail('screens/runningGroup/getScreenData');
  await store.onMount();
  server.restore('screens/runningGroup/getScreenData');
  await resume();
  store.dispose();
  await resume();

  expect(store.load.status).toBe('ready');
  expect(server.callsTo('screens/runningGroup/getScreenData')).toEqual([{ groupId: 401 }, { groupId: 401 }]);
});
