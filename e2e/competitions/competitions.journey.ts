/*
 * Follows competitions from their ways in, such as the home's card, an activity, the drawer or a
 * route, through description, ranking and prize. A test prepares the server first, choosing the
 * card's competition, awarding a win or failing a request, and then opens the app, because the
 * home reads that state as it loads. `pressCard` joins these steps for the tests that start from
 * the card. The checks compare the screen with the requests the server received, and the clock is
 * moved to reach a start or a refresh.
 */
import { expect } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import { routes } from '@/navigation/routes';
import type { Backend } from '@devserver/api/Backend';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { awardWin } from '@devserver/features/competitions/wins';
import { homeCompetitionOf } from '@devserver/features/home/corvenaOrgCards';
import { showCard } from '../orgHome/steps';
import type { App } from '../support/App';
import { openDrawer } from '../support/drawer';
import { resume } from '../support/gestures';
import { test } from '../support/test';

const GET_COMPETITION = 'screens/competitions/getCompetitionScreenData';
const SETTLE = 'screens/homeCorvenaOrg/updateCompetitionWinnerFlow';

/** Starts with this competition on the home's card, and presses the card. */
async function pressCard(app: App, server: Backend, competitionId: number) {
  // Has to come before `open`, so that the home's first load already brings this competition.
  homeCompetitionOf(server.world).competitionId = competitionId;
  await app.open({ edition: 'CORVENA_ORG' });
  await showCard(app, 'competitionCard');
  await app.id('competitionCard').click();
}

test('a notification leads through the description to a team competition and my team', async ({
  app,
  page,
  server,
}) => {
  const competitionId = competitionIds.teamAverage;
  await app.open({ edition: 'CORVENA_ORG' });
  await app.id('tabBar').waitFor();
  await app.id('tabBar-Activities').click();
  await app.button(/team competition/).click();
  await expect(app.id('competitionPeriod')).toContainText('between 05/06/2026 and 26/06/2026');
  // The description stands alone: the competition's own data is not asked for until the reader
  // goes on to it.
  expect(server.callsTo(GET_COMPETITION)).toEqual([]);
  await page.getByRole('link', { name: 'Competition rules' }).click();
  await expect.poll(() => app.activity('link')).toEqual(['https://corvena.example/competition-rules']);

  await app.button('To the competition').click();
  await expect(app.id('versusHeader')).toContainText('9 days left');
  expect(server.callsTo('screens/competitions/setIsSeenDescription')).toEqual([{ competitionId }]);
  // The row's texts run together: place 6, the team's name, its number of members, and a score of
  // 0.
  await expect(app.id('rankingRow').last()).toHaveText(/^6Operations\d members0$/);

  await app.id('floatingCard').click();
  expect(await app.sent('screens/getMyGroupData')).toEqual({ competitionId, groupId: 21 });
  await expect(app.id('smartSentence')).toBeVisible();
  await expect(app.id('teamMember').last()).toHaveText(/^4\..*Not in yet$/);
  await app.button('Who?').click();
  await app.button(/Invite friends/).click();
  await expect.poll(async () => (await app.activity('share')).join()).toContain('1001');

  await page.getByRole('dialog').getByRole('button', { name: 'Competition chat' }).click();
  await expect.poll(() => app.phone.readRoute()).toBe(routes.CHANNEL_LIST);
  await app.phone.pressBack();

  await app.id('floatingCard').click();
  await app.id('statusAvatar').click();
  expect(await app.sent('screens/getGroupDetails')).toEqual({ groupId: 21 });
  // The avatar leads on to the group's details, and the team's modal must not stay over them.
  await expect(app.id('myGroupModal')).toHaveCount(0);
});

test('the way on to a competition is there without its description, and outlasts a refused refresh', async ({
  app,
  server,
}) => {
  const DESCRIBE = 'screens/competition/competitionDescription';
  // The first load of the description is cut off, yet the button to the competition has to be
  // there beside the failure.
  server.fail(DESCRIBE, 'drop');
  await pressCard(app, server, competitionIds.teamAverage);
  await app.id('failedState').waitFor();
  await expect(app.id('toCompetition')).toBeVisible();
  server.restore(DESCRIBE);
  await app.id('failedState').getByRole('button').click();
  await app.id('competitionPeriod').waitFor();

  server.fail(DESCRIBE, 429);
  await app.passTime(120_000);
  await resume(app);
  // Three calls: the dropped one, the retry that succeeded, and the refresh refused with 429.
  // Waiting for the third makes sure the refusal has been met before the button is tried.
  await expect.poll(() => server.callsTo(DESCRIBE).length).toBe(3);
  await app.id('toCompetition').click();
  await expect(app.id('versusHeader')).toBeVisible();
});

test('an improvement competition explains itself and shows my averages; an unknown one leads home', async ({
  app,
  server,
}) => {
  await pressCard(app, server, competitionIds.personalImprovement);
  await app.button('To the competition').click();
  await expect(app.id('rankingRow').first()).toContainText(/\+[\d.]+%/);
  await app.id('explainedTitle').click();
  await expect(app.id('explanation')).toContainText('How is your improvement counted?');
  await app.phone.pressBack();

  server.fail('screens/getMyPersonalCompetitionModalData');
  await app.id('floatingCard').click();
  await app.button(/try again/i).waitFor();
  // The server answers again before the retry is pressed, so the same modal has to recover without
  // being reopened.
  server.restore('screens/getMyPersonalCompetitionModalData');
  await app.button(/try again/i).click();
  await expect(app.id('personalStatusModal')).toContainText(/Average before[\d,]+Average now[\d,]+/);
  await app.id('statusAvatar').click();
  await expect(app.id('editAvatarScreen')).toBeVisible();

  // No competition has this id, so the app has to end up on the home, with its tab bar and without
  // the modal left from before.
  await app.goTo('COMPETITIONS', { competitionId: 999 });
  await expect(app.id('tabBar')).toBeVisible();
  await expect(app.id('personalStatusModal')).toHaveCount(0);
});

test('an announced competition counts down, and opens by itself at its start', async ({ app, server }) => {
  server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
  await pressCard(app, server, competitionIds.before);
  await app.button('To the competition').click();
  await expect(app.id('beforeCompetition')).toContainText('3 days to go');
  await expect(app.id('beforeCompetition')).toContainText('Coins for every winner');
  await expect(app.id('giftIcon')).toHaveCount(0);

  // The phone's clock is ahead, so at first the server still calls it announced.
  server.amend(GET_COMPETITION, ({ extra }) => extra && (extra.competitionData.isBeforeCompetition = true));
  // Starts listening before the clock moves; otherwise the answer could arrive unnoticed. It is
  // awaited only after the time has passed.
  const answered = app.page.waitForResponse(new RegExp(GET_COMPETITION));
  await app.passTime(3 * DAY_MS);
  await answered;
  // The early answer is in by now. With the real one back, ten more seconds must be enough for the
  // app to ask again and show the podium, with nothing pressed.
  server.restore(GET_COMPETITION);
  await app.passTime(10_000);
  await expect(app.id('podiumPlace-1')).toBeVisible();
  await app.id('giftIcon').click();
  await expect(app.text('About the competition')).toBeVisible();
});

test('a winner sends an address and sees the results', async ({ app, page, server }) => {
  const competitionId = competitionIds.over;
  awardWin(server.world, server.member('CORVENA_ORG'));
  homeCompetitionOf(server.world).competitionId = competitionId;
  await app.open({ edition: 'CORVENA_ORG' });
  await app.button('Claim the prize').click();
  const winnerDetails = { userName: 'Noa Levi', email: 'demo@example.com', phone: '0500000000' };
  // Name, mail and phone are already filled in, as they are sent below without being typed. The
  // address is missing, so nothing may reach the server yet.
  await app.button('Send my details').click();
  await expect(app.text('Please fill in all the required fields')).toBeVisible();
  expect(server.callsTo(SETTLE)).toEqual([]);

  await app.id('streetInputDelivery').click();
  await app.type(page.getByRole('searchbox').filter({ visible: true }), 'Herzl');
  // The second of two quick taps must not fall on the street's field, which lies beneath.
  await app.text(/Herzl.*Haifa/).dblclick();
  // The brackets are dropped: the request below carries "12".
  await app.type('houseInputDelivery', '(12)');
  await app.type('apartmentInputDelivery', '4');
  // The home loads again while the form is half done. Counting the loads first proves that a new
  // one took place, and the request below proves that the typed address outlasted it.
  const homeLoads = server.callsTo('screens/homeCorvenaOrg/getData').length;
  await resume(app);
  await expect.poll(() => server.callsTo('screens/homeCorvenaOrg/getData').length).toBeGreaterThan(homeLoads);
  await app.button('Send my details').click();
  const winnerInfo = { ...winnerDetails, street: 'Herzl', city: 'Haifa', houseNumber: '12', apartment: '4' };
  expect(await app.sent(SETTLE)).toEqual({ competitionId, winnerInfo });
  await expect(app.id('sendUserDetailsBtnCorvena')).toHaveCount(0);

  await showCard(app, 'competitionCard');
  await app.button('See results').click();
  await expect(app.text('The top places take the prize')).toBeVisible();
  await app.button('Show all about the prize').click();
  await expect(app.text(/Delivered to your door/)).toBeVisible();
});

test('the leaderboard pages through days and weeks', async ({ app, page, server }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await showCard(app, 'leadersCard');
  await expect(app.text('to first place')).toBeVisible();
  await app.button('Full ranking').click();
  await expect(app.id('rankingRow').first()).toBeVisible();
  await expect(app.id('floatingCard')).toContainText('Me');
  expect(await app.sent('screens/groupsSegment/getData')).toMatchObject({ isSegment: true, periodType: 0 });

  const forward = page.getByRole('button', { name: /^next/i });
  // Reads the latest request only, and gives undefined while there is none, so it is polled and
  // not read once.
  const asked = () => server.callsTo('screens/groupsSegment/getLeaderboard').at(-1);
  await expect(forward).toBeDisabled();
  await app.button(/^previous/i).click();
  // The first test has 9 days left until 26/06, which makes today the 17th; one day back is the
  // 16th.
  await expect.poll(asked).toMatchObject({ periodType: 0, periodFrom: expect.stringMatching(/16.*2026/) });
  await expect(forward).toBeEnabled();
  await app.id('period-week').click();
  await expect.poll(asked).toMatchObject({ periodType: 1 });
  // Changing to weeks starts at the current week, so there is again nothing to go forward to.
  await expect(forward).toBeDisabled();
});

test('the walking-day page numbers its winners and writes to support', async ({ app, page }) => {
  await app.open({ edition: 'HALVREN' });
  await openDrawer(app);
  await app.button('Walking day competition').click();
  // The number and the name share one line, so the second winner's text begins with 2.
  await expect(app.id('numberedLine').nth(1)).toHaveText('2Yousef Haddad');
  await page.getByRole('link', { name: 'Write to us' }).click();
  await expect.poll(async () => (await app.activity('link')).join()).toMatch(/^mailto:.*My%20Walking%20Day%20prize/);
});

test('a long team name stays on its line above the days that are left', async ({ app, server }) => {
  const name = 'The Early Morning Walkers of the Harbour Street Office';
  // An answer without competition data is let through: the name then lands on an empty object that
  // nobody reads.
  server.amend(GET_COMPETITION, ({ extra }) => Object.assign(extra?.competitionData ?? {}, { myGroupName: name }));
  await app.open({ edition: 'CORVENA_ORG' });
  await app.goTo('COMPETITIONS', { competitionId: competitionIds.teamAverage });
  const banner = app.id('versusHeader');
  const title = await banner.getByText(name).boundingBox();
  const members = await banner.getByText('4 members').boundingBox();
  // Less than 30 pixels high means that the long name has not wrapped onto a second line.
  expect(title?.height).toBeLessThan(30);
  // A title that was not found counts as Infinity, so the comparison fails instead of passing by
  // accident.
  expect(members?.y).toBeGreaterThan(title?.y ?? Infinity);
});
