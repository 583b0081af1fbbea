/*
 * Photographs the group pages in the editions each stop lists, from boards and search to running
 * groups and the pages with an operator's pictures. A stop moves by taps or by jumping to a route,
 * waits for an element that shows the page is ready, and then takes its shot. States that are hard
 * to reach by tapping are made in the server's world, by emptying groups or joining the member
 * directly. Such changes last for the rest of the stop, so the shots that need the groups come
 * first.
 */
import { runningGroupPurchaseErrorCodes } from '@/features/groups/running/contract';
import { groupsJoinedBy } from '@devserver/features/groups/groups';
import { joinRunningGroup } from '@devserver/features/groups/runningGroupHandlers';
import type { App } from '../support/App';
import { tour } from '../support/tour';

const CHECK_JOIN = 'screens/runningGroup/validateIsCanJoinGroup';

/**
 * The first row stands for a loaded board; without this wait a shot could show it still loading.
 */
const rows = (app: App) => app.id('leaderboardRow').first().waitFor();

async function openCommunity(app: App) {
  await app.id('tabBar-Community').click();
  await app.id('communityFigures').waitFor();
}

/**
 * Expects the search page to be open, and returns to the page beneath it: one press back for the
 * join dialog and one for the search. Callers rely on that and go on tapping there.
 */
async function openJoinModal(app: App, shot: (name: string) => Promise<void>) {
  // Only a visible search box counts, as a page kept underneath may have one of its own.
  await app.type(app.page.getByRole('searchbox').filter({ visible: true }), 'walkers');
  await app.id('searchResult-12').waitFor();
  await shot('search');
  await app.id('searchResult-12').click();
  // Tapped without typing a password, so the shot shows the dialog after an empty attempt.
  await app.id('joinGroupOk').click();
  await shot('join');
  await app.phone.pressBack();
  await app.phone.pressBack();
}

tour('groups', [
  {
    name: 'boards, search, creation and details',
    editions: ['PENDRIX', 'CORVENA_ORG'],
    onSmallPhone: ['PENDRIX'],
    async visit({ app, shot, edition, server }) {
      await app.goTo('GROUPS', { groupId: 10 });
      await rows(app);
      await shot('board');
      await app.id('circle-SEARCH_GROUP').click();
      await shot('search-empty');
      await openJoinModal(app, shot);
      await app.id('circle-CREATE_NEW_GROUP').click();
      await app.id('createGroup').click();
      await shot('create');
      await app.phone.pressBack();
      await app.id('groupDetails').click();
      await app.id('editGroup').waitFor();
      await shot('details');
      await app.id('editGroup').click();
      await shot('details-edit');
      await app.id('leaveGroup').click();
      await shot('leave');
      await app.id('stayInGroup').click();
      // The remaining pages are photographed in one edition only; the other ends with the question
      // closed again.
      if (edition !== 'CORVENA_ORG') return;

      await app.goTo('EDIT_GROUP_DETAILS', { groupId: 21 });
      await app.id('changeGroupPhoto').waitFor();
      await shot('picture');
      await app.id('changeGroupPhoto').click();
      await shot('picture-chooser');
      await app.phone.pressBack();
      // Empties every group the member belongs to, for all its members. It has to follow the other
      // shots, since no board of these groups could be shown afterwards.
      for (const group of groupsJoinedBy(server.world, server.member(edition))) group.joinedAt.clear();
      await app.goTo('GROUPS', { groupId: null });
      await app.id('noGroups').waitFor();
      await shot('no-groups');
    },
  },
  {
    name: "the organisation's board and community",
    editions: ['TUSLAN', 'KESTRANE'],
    onSmallPhone: ['SORVIK_LIFE'],
    async visit({ app, shot, edition }) {
      await app.goTo('GROUPS_SEGMENT', { competitionId: 301, isMonthly: true });
      await rows(app);
      await shot('segment');
      await app.id('summaryTab').click();
      await shot('segment-summary');
      // One edition of this stop ends at the board; the rest go on to the community tab.
      if (edition === 'TUSLAN') return;

      await app.phone.pressBack();
      await openCommunity(app);
      await shot('community');
    },
  },
  {
    name: 'community and running club',
    editions: ['PENDRIX'],
    async visit({ app, shot }) {
      await openCommunity(app);
      await shot('community');
      await app.id('communityLeader').scrollIntoViewIfNeeded();
      await app.id('communityFundraiser').scrollIntoViewIfNeeded();
      await shot('community-fundraiser');
      await app.id('communityRunners').scrollIntoViewIfNeeded();
      await shot('community-end');
      await app.id('communityRunners').click();
      await app.id('joinRunners').waitFor();
      await shot('runners');
      await app.id('joinRunners').click();
      await app.page.getByRole('dialog').waitFor();
      await shot('runners-reserved');
    },
  },
  {
    name: 'the groups tab',
    editions: ['MEROVA'],
    onSmallPhone: ['MEROVA'],
    async visit({ app, shot, server }) {
      await app.id('tabBar-GroupsMerova').click();
      await app.id('group-10').waitFor();
      await shot('tab');
      await app.id('newGroup').click();
      await app.id('createGroup').waitFor();
      await shot('create');
      await app.phone.pressBack();
      await app.goTo('SEARCH_GROUPS');
      await openJoinModal(app, shot);
      // openJoinModal has come back to the groups tab, where this group is listed.
      await app.id('group-10').click();
      await app.id('period-month').click();
      await rows(app);
      await shot('board');
      await app.id('groupSettings').click();
      await app.id('groupMemberList').click();
      await shot('settings');
      await app.id('leaveGroup').last().click();
      await shot('leave');
      // Empties the other groups but spares group 10, which the app must still be able to leave.
      // Once that is confirmed the member has no group left, and the empty tab can be
      // photographed.
      for (const group of groupsJoinedBy(server.world, server.member('MEROVA'))) {
        if (group.groupId !== 10) group.joinedAt.clear();
      }
      await app.id('confirmLeaveGroup').click();
      await app.id('noGroups').waitFor();
      await shot('no-groups');
      // Opened without a group, the board shows that none is chosen; opened with group 10 further
      // down, it shows that the group is closed to this member.
      await app.goTo('GROUP_LEADER_BOARD_MEROVA');
      await app.id('noGroupChosen').waitFor();
      await shot('no-group-chosen');
      // The user is in none by now.
      await app.goTo('GROUP_LEADER_BOARD_MEROVA', { groupId: 10 });
      // The page is shot in several languages, so the wait accepts the English, Hebrew or Arabic
      // wording.
      await app.text(/no longer|כבר לא|لم تعد/).waitFor();
      await shot('group-closed');
    },
  },
  {
    name: "running groups, and the edition's own group pictures",
    editions: ['HALVREN'],
    onSmallPhone: ['HALVREN'],
    async visit({ app, shot, server }) {
      await app.id('runningGroupsIcon').click();
      await app.id('runningGroupsInfo').click();
      await shot('running-list');
      await app.id('runningGroup-401').click();
      await app.id('payForGroup').waitFor();
      await shot('running-group');
      // Changes only the error code of the join check, so that the app shows its refusal. The call
      // has to be restored below, or the second tap would meet the refusal again and never reach
      // the declaration.
      server.amend(CHECK_JOIN, (answer) => (answer.errorCode = runningGroupPurchaseErrorCodes.HALVREN_NOT_ELIGIBLE));
      await app.id('payForGroup').click();
      await app.page.getByRole('dialog').waitFor();
      await shot('running-not-eligible');
      await app.phone.pressBack();
      server.restore(CHECK_JOIN);
      await app.id('payForGroup').click();
      await app.id('healthDeclaration').click();
      await shot('running-declaration');
      // Joins on the server and skips the payment pages. The route's flag then presents the visit
      // as the return from a purchase, which brings up the welcome.
      joinRunningGroup(server.world, server.member('HALVREN'), 401);
      await app.goTo('RUNNING_GROUPS', { isFromPurchase: true });
      await app.id('welcomeOk').waitFor();
      await shot('running-welcome');
      await app.id('welcomeOk').click();
      await shot('running-own');

      await app.goTo('GROUPS', { groupId: 10 });
      await rows(app);
      await shot('board');
      await app.id('groupDetails').click();
      await app.id('editGroup').waitFor();
      await shot('details');
      // openCommunity taps the tab bar, so the tour returns to the home before calling it.
      await app.goTo('BOTTOM_TAB_HOME');
      await openCommunity(app);
      await app.id('communityNewGroup').scrollIntoViewIfNeeded();
      await shot('community');
    },
  },
  {
    name: 'with the operator’s pictures',
    editions: ['KESTRANE', 'CORVENA_ORG', 'MEROVA'],
    languages: ['en'],
    open: { content: 'plates' },
    async visit({ app, shot, edition }) {
      // Each edition has its own pages here: two of them return early, and the community and board
      // shots below are left to the third.
      if (edition === 'MEROVA') {
        await app.goTo('GROUP_SETTINGS_MEROVA', { groupId: 10 });
        await app.id('leaveGroup').last().click();
        await shot('plates-leave');
        return;
      }
      if (edition === 'CORVENA_ORG') {
        await app.goTo('EDIT_GROUP_DETAILS', { groupId: 10 });
        await app.id('changeGroupPhoto').waitFor();
        await shot('plates-picture');
        return;
      }
      await openCommunity(app);
      await shot('plates-community');
      await app.goTo('GROUPS');
      await rows(app);
      await shot('plates-board');
    },
  },
]);
