/*
 * Runs StoreGroups against the server and phone that setUpApp provides, and checks which circle is
 * selected and whose rows are on the board after refusals, lost connections and late answers. The
 * server can fail, hold or amend a named call, and callsTo lists the requests that reached it, so
 * a test can count loads as well as read the state. Toasts and rememberScreen are mocked; the
 * latter stands for whether the user is still on the screen. The sharing tests for a ranking call
 * shareSocialMedia without a store.
 */
import { waitFor } from '@testing-library/react-native';
import { showToast } from '@/core/toast/showToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import { sharing } from '@/platform/sharing';
import { groupsJoinedBy } from '@devserver/features/groups/groups';
import { setUpApp } from '@test/setUpApp';
import { periodTypes } from '../leaderboard/contract';
import { shareSocialMedia } from '../leaderboard/shareSocialMedia';
import { StoreGroups } from './StoreGroups';

jest.mock('@/core/toast/showToast');
jest.mock('@/navigation/rememberScreen');

test('an id that came as text selects its group, ranked by steps', async () => {
  const store = new StoreGroups(setUpApp().rootStore);
  // The text '11' is stored as it came; the circle is found because ids are compared with isSameId
  // and not with ===.
  await store.getScreenData('11');
  await waitFor(() => expect(store.board.load.status).toBe('ready'));

  expect(store.selectedGroup).toMatchObject({ title: 'Weekend Hikers', LEAVE_GROUP: true });
  const steps = store.board.leaderboard.map((row) => row.steps);
  expect(steps).toHaveLength(6);
  // The copy matters: sort works in place, so without it the rows would be compared with
  // themselves.
  expect(steps).toEqual([...steps].sort((first, second) => second - first));
});

test('CORVENA_ORG has no circle for all users: it opens on the first group, or empty', async () => {
  const { rootStore, server, member } = setUpApp({ edition: 'CORVENA_ORG' });
  const store = new StoreGroups(rootStore);
  await store.getScreenData();
  expect(store.circleElementsList.map(({ id }) => id)).toEqual(['CREATE_NEW_GROUP', 'SEARCH_GROUP', 10, 11, 21]);
  // The load asks for all users first. That matches no circle here, so the store turns to group 10
  // and asks once for its ranking.
  await waitFor(() => expect(server.callsTo('screens/groups/getLeaderboard')).toMatchObject([{ groupId: 10 }]));

  // A group that was asked for is shown, and a refresh keeps it.
  await store.getScreenData(11);
  await store.refresh();
  expect(store.selectedGroup).toMatchObject({ id: 11 });

  for (const group of groupsJoinedBy(server.world, member)) group.joinedAt.clear();
  await store.getScreenData();
  expect(store.isEmptyScreen).toBe(true);
});

test.each(['PENDRIX', 'CORVENA_ORG'] as const)(
  'in %s a refused board is left only by whoever was removed from its group, and once',
  async (edition) => {
    const { rootStore, server } = setUpApp({ edition });
    const store = new StoreGroups(rootStore);
    await store.getScreenData(10);

    // The refusal alone proves nothing. The user's groups still name group 10, so the board merely
    // fails and the selection stays.
    server.fail('screens/groups/getLeaderboard', 429);
    await store.board.selectPeriodType(periodTypes.WEEKLY);
    expect(store.board.load.status).toBe('failed');
    expect(store.selectedGroup).toMatchObject({ id: 10 });
    expect(showToast).not.toHaveBeenCalled();

    // With the group missing from the user's groups, the next refusal counts as a removal.
    server.amend('myGroups', (answer) => (answer.myGroups = []));
    // The first getData call came from opening group 10, and the second is the reload that follows
    // the removal.
    await store.board.getLeaderboard();
    await waitFor(() => expect(server.callsTo('screens/groups/getData')).toHaveLength(2));
    expect(showToast).toHaveBeenCalledWith('This group is no longer open to you', 'error', true);
    // The screen's own list may still name the group, as Corvena's first.
    await waitFor(() => expect(store.board.load.isFetching).toBe(false));
    // Counted again once the board is at rest, because a loop of leaving and selecting the same
    // group would show up as a third call.
    expect(server.callsTo('screens/groups/getData')).toHaveLength(2);
  },
);

test('a silent reload does not put the old ranking under a new choice', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGroups(rootStore);
  await store.getScreenData();
  // Holds the answer for all users until the user has turned to group 10.
  const deliver = server.holdAnswer('screens/groups/getData');
  const refreshing = store.refresh();
  await store.onPressCircle({ id: 10, type: 'USER_GROUPS' });
  const ranking = store.board.leaderboard;
  deliver();
  await refreshing;
  // The late answer was asked for under another choice, so its groups are taken over but its rows
  // are not.
  expect(store.board.leaderboard).toEqual(ranking);
  expect(store.selectedGroup).toMatchObject({ id: 10 });
});

test('a ranking is shown though the home has brought another date format since it was asked for', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGroups(rootStore);
  const deliver = server.holdAnswer('screens/groups/getData');
  const loading = store.getScreenData(10);
  // Changes how dates are written in a request, but not the period itself. The store compares the
  // period's start in milliseconds, so the answer still fits the choice.
  rootStore.userInfoStore.dateFormat = 'MM/DD/YYYY';
  deliver();
  await loading;
  await waitFor(() => expect(store.board.load.status).toBe('ready'));
  expect(store.board.leaderboard).not.toHaveLength(0);
});

test('a group that was opened offline is still the one on show when the connection is back', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGroups(rootStore);
  server.fail('screens/groups/getData', 'drop');
  await store.getScreenData(10);
  // This reload fails as well, so the list of groups is still empty. An empty list that was never
  // loaded must not count as the group being gone.
  await store.refresh();
  server.restore('screens/groups/getData');
  await store.refresh();
  expect(store.selectedGroup).toMatchObject({ id: 10 });
});

test('whoever has no organisation shares their place in the app', async () => {
  const { phone } = setUpApp();
  shareSocialMedia({ position: 2, steps: 5400 });
  await waitFor(() => expect(phone.read().activity).toHaveLength(1));
  expect(phone.read().activity[0]?.detail).toContain(encodeURIComponent('number 2 in Pendrix!'));
});

test("a group's name cannot cut or change the shared link", async () => {
  const { phone } = setUpApp();
  // Unescaped, & would start another parameter, # would cut the query off and % would spoil the
  // decoding. One intact text parameter shows that all three were encoded.
  shareSocialMedia({ position: 2, steps: 5400 }, 'R&D #1 100%');
  await waitFor(() => expect(phone.read().activity).toHaveLength(1));
  const link = new URL(phone.read().activity[0]?.detail ?? '');
  expect([...link.searchParams]).toEqual([['text', expect.stringContaining('number 2 in R&D #1 100%!')]]);
});

test('an invitation whose link comes late opens nothing for someone who has left', async () => {
  const { rootStore, server, phone } = setUpApp();
  const store = new StoreGroups(rootStore);
  await store.getScreenData(10);
  const deliver = server.holdAnswer('screens/groups/createWhatsAppInviteToGroupLink');
  // The function that rememberScreen returns answers false, as for a user who has moved on before
  // the link arrives.
  jest.mocked(rememberScreen).mockReturnValue(() => false);
  const inviting = store.onPressInviteFriend();
  deliver();
  await inviting;
  expect(phone.read().activity).toEqual([]);

  jest.mocked(rememberScreen).mockReturnValue(() => true);
  await store.onPressInviteFriend();
  expect(phone.read().activity).toHaveLength(1);
});

test('whoever has called off a share on an iPhone, which then never answers, can invite again', async () => {
  const { rootStore, server } = setUpApp({ edition: 'CORVENA_ORG' });
  const store = new StoreGroups(rootStore);
  await store.getScreenData(10);
  jest.mocked(rememberScreen).mockReturnValue(() => true);
  // A promise that never settles stands for the share sheet that gives no answer.
  const share = jest.spyOn(sharing, 'shareText').mockReturnValue(new Promise(() => {}));
  void store.onPressInviteFriend();
  await waitFor(() => expect(share).toHaveBeenCalled());
  await waitFor(
    () => {
      // The press is repeated inside the wait because one made too early may be ignored while the
      // first invitation is still running; a second request for a link shows that the way is free
      // again.
      void store.onPressInviteFriend();
      expect(server.callsTo('screens/groups/createWhatsAppInviteToGroupLink')).toHaveLength(2);
    },
    { timeout: 3000 },
  );
});
