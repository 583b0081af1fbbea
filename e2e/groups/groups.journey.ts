/*
 * Walks through what members do with groups when the server mostly behaves: reading boards,
 * searching, joining, creating, sharing, leaving, changing pictures and paying for a running
 * group. Taps go through the app helper, and the result is read either from the screen or from the
 * calls the server recorded. Several figures depend on the server's prepared groups and on a clock
 * that stands in June 2026. Where a test makes a call fail, it does so before the tap that sends
 * it.
 */
import { expect } from '@playwright/test';
import { routes } from '@/navigation/routes';
import { showCard } from '../orgHome/steps';
import { finishOnPaymentPage, pay } from '../payments/steps';
import type { App } from '../support/App';
import { test } from '../support/test';

const GET_BOARD = 'screens/groups/getLeaderboard';

async function openGroups(app: App) {
  await app.open();
  await app.id('tabBar-Community').click();
  await app.id('communityGroups').click();
  await app.id('leaderboardRow').first().waitFor();
}

test('a circle, a period and a caret each load their board, and the own place is shared', async ({ app, server }) => {
  await openGroups(app);
  // The first board is the one of all app users. Its period has a start but a null end, unlike the
  // closed month further down.
  expect(await app.sent('screens/groups/getData')).toEqual({
    groupId: 'ALL_APP_USERS',
    isAllAppUsers: true,
    periodType: 0,
    periodFrom: '17.06.2026',
    periodTo: null,
  });
  // The current period is the latest one, and the board of all users has no details to open.
  await expect(app.button('Next period')).toBeDisabled();
  await expect(app.id('groupDetails')).toHaveCount(0);

  await app.id('circle-10').click();
  await expect(app.id('leaderboardRow')).toHaveCount(8);
  await app.id('period-month').click();
  await app.button('Previous period').click();
  // Choosing the month already asks for June, so only the last call counts, and polling waits
  // until it is the one for May. One step back from June gives 01.05.2026 to 31.05.2026.
  await expect
    .poll(() => server.callsTo(GET_BOARD).at(-1))
    .toEqual({ groupId: 10, isAllAppUsers: false, periodType: 2, periodFrom: '01.05.2026', periodTo: '31.05.2026' });

  // Set before going forward, so that the board of the next month fails. It is restored before the
  // retry, which would otherwise meet the same failure.
  server.fail(GET_BOARD);
  await app.button('Next period').click();
  await app.button('Try again').waitFor();
  server.restore(GET_BOARD);
  await app.button('Try again').click();
  // The button in the user's own row shares their place; the link carries the group's name with
  // its space encoded as %20.
  await app.id('currentUserPosition').getByRole('button').click();
  await expect.poll(() => app.activity('link')).toEqual([expect.stringContaining('Lunch%20Walkers')]);
});

test('a group is found and joined with its password', async ({ app, page }) => {
  await openGroups(app);
  await app.button('Find a group').click();
  await app.type(page.getByRole('searchbox', { name: 'Search by group name' }), 'sunrise');
  await app.id('searchResult-12').click();
  // A wrong password has to leave the form open, since the right one is typed into the same field
  // next.
  await app.type('groupPassword', 'sunset');
  await app.button('Join').click();
  await expect(app.text('That password isn’t right')).toBeVisible();

  await app.retype('groupPassword', 'sunrise');
  await app.button('Join').click();
  await expect(app.id('circle-12')).toHaveAttribute('aria-selected', 'true');
  await expect(app.id('leaderboardRow')).toHaveCount(9);
});

test('right to left, the strip scrolls to a selected circle that lies beyond the screen', async ({ app }) => {
  await app.open({ language: 'he' });
  await app.id('tabBar-Community').click();
  await app.id('group-11').click();
  // A ratio of 1 demands the whole circle, so one cut off at the edge fails. The group was chosen
  // on the community tab, and nothing in the test scrolls the strip.
  await expect(app.id('circle-11')).toBeInViewport({ ratio: 1 });
});

test('a group is created, renamed, shared and left', async ({ app }) => {
  await app.open();
  await app.id('tabBar-Community').click();
  await app.id('communityNewGroup').click();
  // Group 10 already has this name, so the creation is refused and the form stays for another one.
  await app.type('newGroupName', 'Lunch Walkers');
  await app.button('Create group').click();
  await expect(app.text('A group with this name already exists')).toBeVisible();
  await app.retype('newGroupName', 'Stair Club');
  await app.button('Create group').click();

  await app.id('groupDetails').click();
  await app.button('Edit').click();
  await app.retype('groupNameInput', 'Stair Masters');
  await app.button('Save').click();
  await expect(app.text('Stair Masters')).toBeVisible();
  await app.button('Invite friends').last().click();
  // The shared link must carry the new name, not the one the group was created with, and the
  // redirect has to come after it.
  await expect.poll(() => app.activity('link')).toEqual([expect.stringMatching(/Stair%20Masters.*appredirect/)]);

  await app.button('Leave group').click();
  await app.button('Leave').click();
  await expect(app.id('circle-ALL_APP_USERS')).toHaveAttribute('aria-selected', 'true');
  await expect(app.id('circlesStrip')).not.toContainText('Stair');
});

test("the monthly shortcut opens the organisation's board, and a competition's circle its own", async ({ app }) => {
  await app.open({ edition: 'SORVIK_LIFE' });
  await app.id('shortcutToMonthly').click();
  expect(await app.sent('screens/groupsSegment/getData')).toMatchObject({ periodType: 2, isSegment: true });
  await app.id('circle-301').click();
  // Switching to the competition's circle keeps the monthly period that the shortcut opened with.
  expect(await app.sent('screens/groupsSegment/getLeaderboard')).toMatchObject({ competitionId: 301, periodType: 2 });
  await expect(app.text('The competition runs from 08.05.26 to 07.07.26')).toBeVisible();
});

test('the community tab asks for the daily improvement once the home has steps', async ({ app, server }) => {
  // Both calls are held before the app opens, so the community tab is reached while the home has
  // no steps. The activity, the groups and the amount must load regardless; only the improvement
  // has to wait and shows dashes.
  const holds = [server.hold('screens/home/getData/v2'), server.hold('screens/home/getSyncStepsBucketParams')];
  await app.open();
  await app.id('tabBar-Community').click();
  await expect(app.id('activityLine')).toHaveCount(3);
  await expect(app.id('communityFigures')).toContainText('--');
  await expect(app.id('group-10')).toContainText('Lunch Walkers');
  await expect(app.text(/^₪6,400$/)).toBeVisible();

  for (const release of holds) release();
  await expect(app.id('communityFigures')).toContainText('%');
  // The steps go along as a number, which is why this call cannot be made before the home's
  // answers arrive.
  expect(await app.sent('screens/community/getDailyImprove')).toEqual({ dailySteps: expect.any(Number) });
});

test('a card of the community tab opens wherever it is tapped, and a group in it opens the group', async ({ app }) => {
  await app.open();
  await app.id('tabBar-Community').click();
  // Each row gives a card's title, something inside the card and the route it should open. Tapping
  // the content instead of the title shows that the whole card reacts.
  for (const [title, content, route] of [
    ['Recent activity', app.id('activityLine').last(), routes.EVENTS_LIST],
    ['Today’s leader', app.text(/ steps$/).last(), routes.GROUPS_SEGMENT],
    ['Worth a read', app.text(/^"/), routes.ARTICLES],
    ['Invite friends', app.text('Friends who joined'), routes.Referral],
    ['My groups', app.id('group-10'), routes.GROUPS],
  ] as const) {
    // Exactly one button may begin with the title; a second one would mean that the card is split
    // into several buttons.
    await expect(app.button(new RegExp(`^${title}`))).toHaveCount(1);
    await content.click();
    await expect.poll(() => app.phone.readRoute()).toBe(route);
    // The next row's card is on the community tab, so each round has to return there.
    await app.phone.pressBack();
  }
});

test('a Merova group pages back to its creation, and leaving it drops it from the tab', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA' });
  await app.id('tabBar-GroupsMerova').click();
  // The number in brackets is the count of members, and the board below shows the same 8 rows.
  await app.button('Lunch Walkers (8)').click();
  await app.button('Copy the password lunch24').click();
  expect(await app.activity('copy')).toEqual(['lunch24']);

  await app.id('period-month').click();
  await app.button('Previous period').click();
  await expect(app.text('May 2026')).toBeVisible();
  // May is the month of the group's creation, so one step back from June reaches the end.
  await expect(app.button('Previous period')).toBeDisabled();
  await expect
    .poll(() => server.callsTo('screens/groups/getData').at(-1))
    .toMatchObject({ groupId: 10, isAllAppUsers: false, periodFrom: '01.05.2026' });

  await expect(app.id('leaderboardRow')).toHaveCount(8);
  await app.button('Leave group').click();
  await app.button('Leave').click();
  // Waiting for group 11 first makes sure that the tab has its list; an empty page would satisfy
  // the count of 0 too early.
  await expect(app.id('group-11')).toBeVisible();
  await expect(app.id('group-10')).toHaveCount(0);
});

test("a group's picture is replaced, though the answer is lost, and deleted", async ({ app, page, server }) => {
  await app.open({ edition: 'CORVENA_ORG', phone: { permissions: { photos: 'granted' } } });
  await showCard(app, 'competitionCard');
  await app.id('competitionCard').click();
  await app.button('To the competition').click();
  await app.id('floatingCard').click();
  await app.id('statusAvatar').click();
  await app.button('Choose a picture').click();
  // Only the answer is lost, not the picture: the app reports that none came, and the new picture
  // still has to show.
  server.loseAnswer('screens/editGroupDetails/saveGroupImage');
  // The wait starts before the tap that opens the chooser, because an event fired earlier would be
  // missed. It is awaited only after the tap.
  const chooser = page.waitForEvent('filechooser');
  await app.button(/gallery/i).click();
  await (await chooser).setFiles('assets/editions/pendrix/icon.png');
  await expect(app.text(/No answer came/)).toBeVisible();
  await expect(app.id('changeGroupPhoto').locator('img[src^="data:image/jpeg"]')).toBeVisible();

  await app.button('Choose a picture').click();
  await app.button(/delete|remove/i).click();
  // The competition's floating card led to group 21, so the deletion must name that one.
  expect(await app.sent('screens/editGroupDetails/deleteGroupImage')).toEqual({ groupId: 21 });
  await expect(app.id('changeGroupPhoto').locator('img[src^="data:image/jpeg"]')).toHaveCount(0);
});

test('a running group is checked and declared for, and welcomes its new member', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await app.id('runningGroupsIcon').click();
  // Group 402 is full, and the app has to say so before any payment. Group 401 below still has
  // room.
  await app.id('runningGroup-402').click();
  await app.button('Join for ₪99 a month').click();
  await expect(app.text('This group is full. Try another one.')).toBeVisible();

  await app.phone.pressBack();
  await app.id('runningGroup-401').click();
  await app.button('Join for ₪99 a month').click();
  // Payment stays locked until the health declaration is ticked.
  await expect(app.button('Continue to payment')).toBeDisabled();
  await app.id('healthDeclaration').click();
  await app.button('Continue to payment').click();

  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  // The array must match in length too, so this also proves that the card was saved once, and for
  // group 401.
  expect(server.callsTo('screens/couponInfo/startSaveCreditCard')).toMatchObject([{ groupId: 401 }]);
  await expect(app.text('Welcome to Park Runners!')).toBeVisible();
  await app.button('Let’s go').click();
  await expect(app.id('mainRunningGroup')).toContainText('My group');
});
