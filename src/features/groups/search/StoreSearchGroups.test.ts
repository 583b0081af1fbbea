/*
 * Drives a real StoreSearchGroups against the test server that setUpApp supplies, with navigation
 * and toasts mocked so that their calls can be counted. The cases follow a join from selected
 * group and typed password to its outcome, which lands in the modal or in a toast depending on
 * which group is open when the answer comes. Several tests keep a promise unawaited on purpose, so
 * that the user can act while the request is still under way.
 */
import { showToast } from '@/core/toast/showToast';
import { goBack } from '@/navigation/actions';
import { setUpApp } from '@test/setUpApp';
import { StoreSearchGroups } from './StoreSearchGroups';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

const JOIN = 'screens/searchGroups/joinGroup';

/**
 * Opens the join modal as a press on a search result would. The groups chosen through this helper
 * are not among the owners' userGroups, so the store keeps them as selected. The name matters: the
 * late-answer toasts below begin with it.
 */
function select(store: StoreSearchGroups, groupId: number, password: string) {
  store.setSelectedGroup({ groupId, name: 'A group', membersCount: 8 });
  store.setPasswordInput(password);
}

// Reads search.data and not groupsList, because groupsList is empty for an empty text anyway and
// would hide an answer that slipped in after the cancel.
test('a late answer does not refill a cleared list', async () => {
  const { server } = setUpApp();
  const store = new StoreSearchGroups({});
  const release = server.hold('screens/searchGroups/getData');
  const searching = store.setTextSearch('walk');
  await store.setTextSearch('');
  release();
  await searching;

  expect(store.search.data).toBeUndefined();
  expect(server.callsTo('screens/searchGroups/getData')).toEqual([{ searchText: 'walk', lastGroupId: null }]);
});

// The last column counts join requests. An empty or blank password is refused before the server is
// asked, hence 0, while the others cost one call. The typed text stays as it was, even the single
// space, until dismissModal clears it.
test.each([
  [12, '', 'Please enter the group’s password', 0],
  [12, ' ', 'Please enter the group’s password', 0],
  [12, 'sunset', 'That password isn’t right', 1],
  [99, 'any', 'This group no longer exists', 1],
  [22, 'team22', 'This group isn’t open to new members', 1],
])('joining %i with "%s" says "%s"', async (groupId, password, errorText, calls) => {
  const { server } = setUpApp();
  const store = new StoreSearchGroups({});
  select(store, groupId, password);
  await store.join.run();

  expect(store).toMatchObject({ errorText, passwordInput: password, selectedGroup: { groupId } });
  expect(server.callsTo(JOIN)).toHaveLength(calls);
  store.dismissModal();
  expect(store).toMatchObject({ errorText: '', passwordInput: '' });
});

// The password carries a right-to-left mark and spaces, which tidyText has to remove for the join
// to succeed. Both runs start before either is awaited, so one request proves that the second
// press was ignored.
test.each(['storeGroups', 'storeGroupsMerova'])('a double press joins once, and reloads %s', async (owner) => {
  const { server } = setUpApp();
  jest.mocked(goBack).mockClear();
  const getScreenData = jest.fn();
  const store = new StoreSearchGroups({ [owner]: { getScreenData, refresh: jest.fn() } });
  select(store, 12, ' sunrise\u200f ');
  await Promise.all([store.join.run(), store.join.run()]);

  expect(server.callsTo(JOIN)).toHaveLength(1);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(showToast).not.toHaveBeenCalled();
  expect(getScreenData.mock.calls).toEqual([[12]]);
});

// Nothing is awaited: a group found in userGroups goes straight to getScreenData(12), and no modal
// opens.
test('one of the own groups opens without its password', () => {
  setUpApp();
  const getScreenData = jest.fn();
  const store = new StoreSearchGroups({
    storeGroups: { userGroups: [{ group_id: 12 }], getScreenData, refresh: jest.fn() },
  });
  store.setSelectedGroup({ groupId: 12 });
  expect([store.selectedGroup, getScreenData.mock.calls]).toEqual([undefined, [[12]]]);
});

// By the time the answer arrives, group 99 is selected while the join belongs to 12. The store
// therefore keeps the open modal, refreshes the owner's list once and neither navigates nor loads
// group 12.
test('a join that is answered late is told of, and leaves alone what the user has opened since', async () => {
  const { server } = setUpApp();
  jest.mocked(goBack).mockClear();
  const owner = { getScreenData: jest.fn(), refresh: jest.fn() };
  const store = new StoreSearchGroups({ storeGroups: owner });
  select(store, 12, 'sunrise');
  const deliver = server.holdAnswer(JOIN);
  const joining = store.join.run();
  store.dismissModal();
  select(store, 99, 'any');
  deliver();
  await joining;

  expect(store.selectedGroup?.groupId).toBe(99);
  expect(showToast).toHaveBeenCalledWith(expect.stringMatching(/^A group: You’ve joined/), 'success', true);
  expect([goBack, owner.getScreenData, owner.refresh].map((call) => jest.mocked(call).mock.calls.length)).toEqual([
    0, 0, 1,
  ]);
});

// The failure belongs to group 12, so errorText must stay empty for group 13.
test('a join that was cancelled and then fails says so by name, and not in the next group’s modal', async () => {
  const { server } = setUpApp();
  const store = new StoreSearchGroups({});
  select(store, 12, 'sunrise');
  server.fail(JOIN);
  const joining = store.join.run();
  store.dismissModal();
  select(store, 13, 'waves');
  await joining;
  expect(store).toMatchObject({ errorText: '', selectedGroup: { groupId: 13 } });
  expect(showToast).toHaveBeenCalledWith('A group: We couldn’t add you. Please try again.', 'error', true);
});
