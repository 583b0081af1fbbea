/*
 * Puts joining, creating, renaming and leaving a group through lost answers, late answers, a
 * dropped connection and a missing login, and checks where the app ends up. Answers are held or
 * lost on the server by call name before the tap that sends the call, and released or restored
 * afterwards. Removals are made straight in the server's world, so the app has to find them out by
 * itself. The default user starts in groups 10 and 11, while 12 and 13 have to be joined.
 */
import { expect } from '@playwright/test';
import { groupsJoinedBy } from '@devserver/features/groups/groups';
import { allowNotifications, enterEmailLogin, openEmailLogin } from '../login/steps';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';

async function openGroups(app: App) {
  await app.open();
  await app.id('tabBar-Community').click();
  await app.id('communityGroups').click();
  await app.id('leaderboardRow').first().waitFor();
}

test('an invitation that comes before the login is followed after it, and an outdated one says so', async ({
  app,
  server,
}) => {
  await app.open({ user: 'none' });
  await openEmailLogin(app);
  await app.phone.openLink('pendrixapp://joingroup?groupid=12&password=sunrise');
  await expect(app.text('Log in or sign up, and we’ll add you to the group.')).toBeVisible();
  // Nobody is logged in yet, so the link may only be remembered; a join sent now would have no
  // member to add.
  expect(server.callsTo('screens/searchGroups/joinGroup')).toEqual([]);
  await enterEmailLogin(app, 'Walk2win!');
  // Answering the notification question restarts the app, so the invitation has to outlive that
  // restart as well as the login.
  await app.restartBy(() => allowNotifications(app));
  await app.button('Allow').click();
  await expect(app.id('circle-12')).toHaveAttribute('aria-selected', 'true');

  await app.phone.pressBack();
  await app.phone.openLink('pendrixapp://joingroup?groupid=13&password=old');
  await expect(app.text('This invitation no longer works. Ask for a new one.')).toBeVisible();
  // A refused invitation must not leave the board on group 12 or on the closed group 13; it falls
  // back to the board of all app users.
  await expect(app.id('circle-ALL_APP_USERS')).toHaveAttribute('aria-selected', 'true');
});

test('an invitation that starts the app before a login outlasts that run, and a slow or an offline one says how it ended', async ({
  app,
  server,
}) => {
  await app.open({ user: 'none', phone: { openingLink: 'pendrixapp://joingroup?Sunrise-Walkers' } });
  await expect(app.text('Log in or sign up, and we’ll add you to the group.')).toBeVisible();
  // The opening link is cleared before the restart, so a join after it can only come from what the
  // app itself kept.
  await app.phone.change({ openingLink: null });
  await app.restartBy();
  await openEmailLogin(app);
  await enterEmailLogin(app, 'Walk2win!');
  await app.restartBy(() => allowNotifications(app));
  await app.button('Allow').click();
  // The link named the group in words, and it leads to the same group 12 that the other form gives
  // by number.
  await expect(app.id('circle-12')).toHaveAttribute('aria-selected', 'true');

  // The join is held until the request is known to be out and the user has gone back. The message
  // about joining therefore has to appear although the user has moved on meanwhile.
  const answer = server.holdAnswer('screens/searchGroups/joinGroup');
  await app.phone.openLink('pendrixapp://joingroup?groupid=13&password=waves');
  await app.sent('screens/searchGroups/joinGroup');
  await app.phone.pressBack();
  answer();
  await expect(app.text('You’ve joined the group. It’s now among your groups.')).toBeVisible();

  await app.phone.change({ isOnline: false });
  await app.phone.openLink('pendrixapp://joingroup?Beach-Walkers');
  await expect(app.text('We’ll add you to the group once the connection is back.')).toBeVisible();
  // Nobody taps anything after this: the connection's return alone has to send the waiting
  // invitation and select group 13.
  await app.phone.change({ isOnline: true });
  await expect(app.id('circle-13')).toHaveAttribute('aria-selected', 'true');
});

test('Merova opens the group of an older invitation, over the board of another', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await app.id('tabBar-GroupsMerova').click();
  await app.id('group-10').click();
  await app.id('leaderboardRow').first().waitFor();
  // Group 10's board is open at this moment, so the heading proves that the link replaced it with
  // group 12.
  await app.phone.openLink('merovaapp://joingroup?groupid=12&password=sunrise');
  await expect(app.page.getByRole('heading', { name: 'Sunrise Walkers' })).toBeVisible();
});

test('whoever was removed from a Merova group finds it open once an invitation has let them in again', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA' });
  await app.id('tabBar-GroupsMerova').click();
  await app.id('group-10').click();
  await app.id('leaderboardRow').first().waitFor();
  const member = server.member('MEROVA');
  // Deleting the join dates removes the member on the server only. The app still shows the board
  // it loaded earlier until it asks again.
  for (const group of groupsJoinedBy(server.world, member)) group.joinedAt.delete(member.userId);
  // Two minutes pass before the app is resumed, and the notice is expected only after both.
  await app.passTime(120_000);
  await resume(app);
  await expect(app.text('This group is no longer open to you')).toBeVisible();
  // The invitation is for the very group whose closed notice is on screen, so the notice has to
  // give way to the rows.
  await app.phone.openLink('merovaapp://joingroup?groupid=10&password=lunch24');
  await expect(app.id('leaderboardRow').first()).toBeVisible();
});

test('without their answers a group is made, joined and left once, and the app finds out', async ({ app, server }) => {
  await openGroups(app);
  server.loseAnswer('screens/groupNew/createNewGroup');
  // With the list of groups dropped as well, the app cannot look up whether its group was made,
  // and has to say that no answer came. In the join and the leave below the list still answers, so
  // the app settles those without a second tap.
  server.fail('myGroups', 'drop');
  await app.button('New group').click();
  await app.type('newGroupName', 'Stair Club');
  await app.button('Create group').click();
  await expect(app.text('No answer came. Check your connection and try again.')).toBeVisible();
  server.restore('screens/groupNew/createNewGroup');
  server.restore('myGroups');
  // The name is already taken if the first request went through, yet this second tap has to end in
  // the group and not in a complaint about the name.
  await app.button('Create group').click();
  await expect(app.id('circlesStrip')).toContainText('Stair Club');

  server.loseAnswer('screens/searchGroups/joinGroup');
  await app.button('Find a group').click();
  await app.type(app.page.getByRole('searchbox', { name: 'Search by group name' }), 'sunrise');
  await app.id('searchResult-12').click();
  await app.type('groupPassword', 'sunrise');
  await app.button('Join').click();
  await expect(app.id('circle-12')).toHaveAttribute('aria-selected', 'true');

  server.loseAnswer('screens/groupDetails/leaveGroup');
  await app.id('groupDetails').click();
  await app.button('Leave group').click();
  await app.button('Leave').click();
  await expect(app.id('circle-ALL_APP_USERS')).toHaveAttribute('aria-selected', 'true');
  await expect(app.id('circle-12')).toHaveCount(0);
});

test('“Stay in the group” does nothing for someone who is already leaving it', async ({ app, server }) => {
  await openGroups(app);
  await app.id('circle-10').click();
  await app.id('groupDetails').click();
  await app.id('leaveGroup').click();
  const deliver = server.holdAnswer('screens/groupDetails/leaveGroup');
  await app.id('confirmLeaveGroup').click();
  // The tap on “Stay in the group” must come after the request is out; earlier it would simply
  // cancel the leaving.
  await app.sent('screens/groupDetails/leaveGroup');
  await app.id('stayInGroup').click();
  await app.passTime(1000);
  // The question is still open after a second, so the tap did not close it. Only the delivered
  // answer moves the user on.
  await expect(app.id('stayInGroup')).toBeVisible();
  deliver();
  await expect(app.id('circle-ALL_APP_USERS')).toHaveAttribute('aria-selected', 'true');
});

test('whoever goes back before the answer to their leaving does not stay on the group’s board', async ({
  app,
  server,
}) => {
  // Used for both kinds of board, each time starting from a page that shows the leave button. It
  // goes back twice while the answer is held, checks that the group's board is on screen again,
  // and only then delivers the answer.
  const leaveAndGoBack = async () => {
    await app.id('leaveGroup').click();
    const deliver = server.holdAnswer('screens/groupDetails/leaveGroup');
    await app.id('confirmLeaveGroup').click();
    await expect(app.id('stayInGroup')).toBeVisible();
    await app.phone.pressBack();
    await app.phone.pressBack();
    await expect(app.id('leaderboardRow').first()).toBeVisible();
    deliver();
  };
  await openGroups(app);
  await app.id('circle-10').click();
  await app.id('groupDetails').click();
  await leaveAndGoBack();
  await expect(app.id('circle-ALL_APP_USERS')).toHaveAttribute('aria-selected', 'true');
  await expect(app.id('circle-10')).toHaveCount(0);
  await expect(app.id('toast')).toHaveCount(0);

  // Ends the first hold on this call before the Merova half sets its own.
  server.restore('screens/groupDetails/leaveGroup');
  await app.open({ edition: 'MEROVA' });
  await app.id('tabBar-GroupsMerova').click();
  await app.id('group-10').click();
  await app.id('groupSettings').click();
  await leaveAndGoBack();
  // Merova has no board of all users to fall back on here, so the board stays without a group.
  await expect(app.id('noGroupChosen')).toBeVisible();
});

test('a name that could not be saved stays in its form until it is', async ({ app }) => {
  await openGroups(app);
  await app.id('circle-10').click();
  await app.id('groupDetails').click();
  await app.button('Edit').click();
  await app.retype('groupNameInput', 'Gate Walkers');
  await app.phone.change({ isOnline: false });
  await app.button('Save').click();
  await expect(app.text('You’re offline. Check your connection and try again.')).toBeVisible();
  // The failed save must keep the typed name, because the second save below sends it without
  // typing it again.
  await expect(app.id('groupNameInput')).toHaveValue('Gate Walkers');
  await app.phone.change({ isOnline: true });
  await app.button('Save').click();
  await expect(app.page.getByRole('heading', { name: 'Gate Walkers' })).toBeVisible();
});

test('someone who was removed from a group is told, and finds the others', async ({ app, server }) => {
  await openGroups(app);
  await app.id('circle-10').click();
  await app.id('groupDetails').waitFor();
  const member = server.member('PENDRIX');
  // Searches the groups the member is in at the time of the call, so it does nothing for a group
  // they have already left.
  const removeFrom = (groupId: number) =>
    groupsJoinedBy(server.world, member)
      .find((group) => group.groupId === groupId)
      ?.joinedAt.delete(member.userId);
  removeFrom(10);
  await app.passTime(120_000);
  await resume(app);
  await expect(app.text('This group is no longer open to you')).toBeVisible();
  await expect(app.id('circle-10')).toHaveCount(0);
  await app.id('circle-11').waitFor();

  // This time no time passes and the app is not resumed: opening the circle is what reveals the
  // removal. The circle goes, and another board has to load in its place.
  removeFrom(11);
  await app.id('circle-11').click();
  await expect(app.id('circle-11')).toHaveCount(0);
  await expect(app.id('leaderboardRow').first()).toBeVisible();
});
