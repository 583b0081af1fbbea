/*
 * Plays the life of the group details store against the test server: editing, saving, being
 * removed by someone else and leaving. Where a test passes storeGroups, it also checks the list of
 * groups behind the screen, which the store refreshes without waiting for it; hence the waitFor
 * around those checks. Toasts and navigation are mocked, so a test can see what the user is told
 * and whether they are sent back.
 */
import { waitFor } from '@testing-library/react-native';
import { showToast } from '@/core/toast/showToast';
import { goBack } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { groupsJoinedBy } from '@devserver/features/groups/groups';
import { setUpApp } from '@test/setUpApp';
import { StoreGroups } from '../board/StoreGroups';
import { periodTypes } from '../leaderboard/contract';
import { StoreGroupDetails } from './StoreGroupDetails';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');
// By default the user is still on the screen. A test that needs someone who has gone on overrides
// this for the next call with mockReturnValueOnce.
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: jest.fn(() => () => true) }));

const SAVE = 'screens/groupDetails/setGroupDetails';

test('a failed save keeps the form with what was typed, and only a success closes it', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGroupDetails(rootStore, { groupId: 10 });
  await store.onMount();
  store.setIsInEdit(true);
  store.setGroupNameNew('Gate Walkers');
  store.setGroupDescriptionTextNew('Noon, by the gate');
  server.fail(SAVE);
  await store.save.run();
  // What comes back with the connection writes over nothing that is being typed.
  await store.load.refresh();
  // The draft keeps the new name while groupName still holds the saved one, so the failed save has
  // changed nothing that counts as saved.
  expect(store).toMatchObject({ isInEdit: true, groupNameNew: 'Gate Walkers', groupName: 'Lunch Walkers' });

  server.restore(SAVE);
  await store.save.run();
  // Index 0 is the save that failed, index 1 the one after the server was restored. The second
  // carries the full draft without any retyping.
  expect(server.callsTo(SAVE)[1]?.newDetails).toEqual({ name: 'Gate Walkers', description: 'Noon, by the gate' });
  expect(store).toMatchObject({ isInEdit: false, groupName: 'Gate Walkers', groupNameNew: '' });
});

test('a name of blanks is told as such, and the form stays', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGroupDetails(rootStore, { groupId: 10 });
  await store.onMount();
  store.setIsInEdit(true);
  store.setGroupNameNew('  ');
  // The name error stops this save before any request, and before the step that closes the form.
  await store.save.run();
  expect(store).toMatchObject({ isInEdit: true, nameError: 'Please give your group a name' });
  store.setGroupNameNew(' Gate Walkers ');
  await store.save.run();
  // One name in the list proves both points: the blank name was never sent, and the blanks around
  // the second were cut off.
  expect(server.callsTo(SAVE).map(({ newDetails }) => newDetails.name)).toEqual(['Gate Walkers']);
});

test('whoever empties the description is told that it stays', async () => {
  const { rootStore } = setUpApp();
  const store = new StoreGroupDetails(rootStore, { groupId: 10 });
  await store.onMount();
  store.setIsInEdit(true);
  // A blank differs from the saved description, so the save goes ahead instead of ending as
  // unchanged.
  store.setGroupDescriptionTextNew(' ');
  await store.save.run();
  expect(store).toMatchObject({ isInEdit: false, groupDescriptionText: expect.stringContaining('park') });
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('can’t be removed'), undefined, true);
});

test('a name typed while the description is being saved is saved too, and the groups behind show it', async () => {
  const { rootStore, server } = setUpApp();
  const storeGroups = new StoreGroups(rootStore);
  await storeGroups.getScreenData(10);
  const store = new StoreGroupDetails(rootStore, { groupId: 10, storeGroups });
  await store.onMount();
  store.setIsInEdit(true);
  store.setGroupDescriptionTextNew('Noon, by the gate');
  // Holding the answer keeps the first save open, so that the name below is typed while its
  // request is under way.
  const deliver = server.holdAnswer(SAVE);
  const saving = store.save.run();
  // The first request was made with an empty name, so this one can reach the server just by a
  // further request within the same run.
  store.setGroupNameNew('Gate Walkers');
  deliver();
  await saving;
  expect(store).toMatchObject({ groupName: 'Gate Walkers', groupDescriptionText: 'Noon, by the gate' });
  await waitFor(() => expect(storeGroups.selectedGroup?.title).toBe('Gate Walkers'));
});

test('someone who was removed from the group is told, and does not find it in the list behind', async () => {
  const { rootStore, server, member } = setUpApp();
  const storeGroups = new StoreGroups(rootStore);
  await storeGroups.getScreenData(10);
  // The membership is taken away on the server after the groups were loaded, so the list behind
  // still shows group 10 and the store has to learn of the removal from a refusal.
  groupsJoinedBy(server.world, member)
    .find(({ groupId }) => groupId === 10)
    ?.joinedAt.delete(member.userId);
  await new StoreGroupDetails(rootStore, { groupId: 10, storeGroups }).onMount();
  await waitFor(() => expect(storeGroups.userGroups.map(({ group_id }) => group_id)).not.toContain(10));
  expect(showToast).toHaveBeenCalledWith('This group is no longer open to you', 'error', true);
});

test('someone who was removed while editing the group is told so when they save', async () => {
  const { rootStore, server, member } = setUpApp();
  const storeGroups = new StoreGroups(rootStore);
  await storeGroups.getScreenData(10);
  const store = new StoreGroupDetails(rootStore, { groupId: 10, storeGroups });
  await store.onMount();
  store.setIsInEdit(true);
  store.setGroupNameNew('Gate Walkers');
  groupsJoinedBy(server.world, member)
    .find(({ groupId }) => groupId === 10)
    ?.joinedAt.delete(member.userId);
  await store.save.run();
  await waitFor(() => expect(storeGroups.userGroups.map(({ group_id }) => group_id)).not.toContain(10));
  // The second attempt must say the same as the first. The Set drops repeats, so the check is
  // about the wording and not about how many toasts there were.
  await store.save.run();
  expect(new Set(jest.mocked(showToast).mock.calls.map(([text]) => text))).toEqual(
    new Set(['This group is no longer open to you']),
  );

  // This one save is made by someone who then leaves the screen. The toast must open with the
  // saved name, "Lunch Walkers", and not with the unsaved "Gate Walkers".
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  await store.save.run();
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/^Lunch Walkers: .*weren’t saved/), 'error', true);
});

test('someone who was removed from the group is told so when they want to leave it, and is out', async () => {
  const { rootStore, server, member } = setUpApp();
  const storeGroups = new StoreGroups(rootStore);
  await storeGroups.getScreenData(10);
  const store = new StoreGroupDetails(rootStore, { groupId: 10, storeGroups });
  groupsJoinedBy(server.world, member)
    .find(({ groupId }) => groupId === 10)
    ?.joinedAt.delete(member.userId);
  // Being refused because one is no longer a member counts as having left: there is one toast and
  // one step back, with no general failure text beside them.
  await store.leaving.leave.run(10);
  expect(jest.mocked(showToast).mock.calls).toEqual([['This group is no longer open to you', 'error', true]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('whoever goes back to the group’s board before they are out of it does not hear that they were removed', async () => {
  const { rootStore, server, member } = setUpApp();
  const storeGroups = new StoreGroups(rootStore);
  await storeGroups.getScreenData(10);
  const store = new StoreGroupDetails(rootStore, { groupId: 10, storeGroups });
  // Used up by the leaving below, which then takes the user to be on another screen already.
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  const deliver = server.holdAnswer('screens/groupDetails/leaveGroup');
  const leaving = store.leaving.leave.run(10);
  // The server has carried out the leaving while its answer is still held back. In that gap the
  // board asks about a group that the user is no longer in.
  await waitFor(() => expect(groupsJoinedBy(server.world, member).map(({ groupId }) => groupId)).not.toContain(10));
  await storeGroups.board.selectPeriodType(periodTypes.WEEKLY);
  deliver();
  await leaving;
  await waitFor(() => expect(storeGroups.userGroups.map(({ group_id }) => group_id)).not.toContain(10));
  // The selection must move off the group that is gone, and nobody who chose to leave should read
  // that they were removed.
  expect(storeGroups.circleElementsListSelectedId).toBe('ALL_APP_USERS');
  expect(showToast).not.toHaveBeenCalled();
});

// A status of 500 is a known failure, while a dropped answer leaves open whether the leaving took
// place, so the two need different texts.
test.each([
  ['fails', 500, /^Lunch Walkers: Something went wrong/],
  ['gets no answer', 'drop', /^Lunch Walkers: .*may have worked/],
] as const)('whoever has gone on before leaving a group %s hears which one it was', async (_how, failure, text) => {
  const { rootStore, server } = setUpApp();
  server.fail('screens/groupDetails/leaveGroup', failure);
  jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
  // The store has not loaded here and its groupName is still empty, so the name for the toast is
  // handed to run().
  await new StoreGroupDetails(rootStore, { groupId: 10 }).leaving.leave.run(10, 'Lunch Walkers');
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(text), 'error', true);
});
