/*
 * Takes a named picture at every stop of a walk through the competition screens of two editions.
 * Where a stop needs special data, the dev server's world or one of its answers is changed first,
 * and only then does the app navigate or restart, since a screen that has already loaded would
 * still show the old data. Shots usually follow a wait for a test id, so that the picture has its
 * content. Steps within a visit build on the screen and server state left by the steps before
 * them, so their order matters.
 */
import { winTypes } from '@/features/competitions/contract';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { awardWin } from '@devserver/features/competitions/wins';
import { homeCompetitionOf } from '@devserver/features/home/corvenaOrgCards';
import { showCard } from '../orgHome/steps';
import type { App } from '../support/App';
import { openDrawer } from '../support/drawer';
import { tour } from '../support/tour';

/** Waits for the pager to settle, since its click may also have scrolled the home. */
async function showCardAtTop(app: App, card: string) {
  await showCard(app, card);
  await app.passTime(700);
  // The wheel turns after the wait, because a scroll still running could move the home down again.
  // The page stops at its top, so the distance only has to be large enough.
  await app.page.mouse.wheel(0, -2000);
}

tour('competitions', [
  {
    name: 'competitions under way',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    async visit({ app, server, shot }) {
      for (const card of ['leadersCard', 'competitionCard']) {
        await showCardAtTop(app, card);
        await shot(card);
      }
      // Each name is both a key of competitionIds and the stem of four picture names, such as
      // teamAverage-description and teamAverage-sheet.
      for (const name of ['teamAverage', 'personalImprovement'] as const) {
        await app.goTo('COMPETITION_DESCRIPTION', { competitionId: competitionIds[name] });
        await app.id('competitionPeriod').waitFor();
        await shot(`${name}-description`);
        await app.id('toCompetition').click();
        await app.id('podiumPlace-1').waitFor();
        await shot(name);
        await app.id('floatingCard').click();
        await app.id('smartSentence').waitFor();
        await shot(`${name}-sheet`);
        await app.page.getByRole('dialog').getByTestId('explainedTitle').click();
        await app.id('explanation').waitFor();
        await shot(`${name}-explanation`);
        // Going home closes the explanation. Its disappearance is awaited so that the next round,
        // which uses the same test ids, cannot find the old one.
        await app.goTo('BOTTOM_TAB_HOME');
        await app.id('explanation').waitFor({ state: 'hidden' });
      }

      // Moves the last active member to the inactive ones: active [A, B, C] and inactive [D]
      // become [A, B] and [D, C]. With no active members, splice gives an empty array and nothing
      // moves.
      server.amend('screens/getMyGroupData', ({ extra }) =>
        extra?.notActiveMembers?.push(...(extra.activeMembers?.splice(-1) ?? [])),
      );
      await app.goTo('COMPETITIONS', { competitionId: competitionIds.teamImprovement });
      await app.id('floatingCard').click();
      await app.id('showInactive').click();
      await shot('inactive-members');

      // Empties both leaderboards and removes the floating card's data, so that the screen has
      // nobody to rank. It is set before the navigation that asks for this data.
      server.amend('screens/competitions/getCompetitionScreenData', ({ extra }) => {
        if (extra) Object.assign(extra, { leaderboard: [], zeroStepsLeaderboard: [], floatingCardData: undefined });
      });
      await app.goTo('COMPETITIONS', { competitionId: competitionIds.totalSteps });
      await app.id('nobodyRanked').waitFor();
      await shot('nobody-ranked');
    },
  },
  {
    name: 'before, after and the leaderboard',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    async visit({ app, shot }) {
      await app.id('tabBar').waitFor();
      // Each stop holds the picture's name, the route, the competition and the test id that shows
      // the content is there. The winner's form comes last because the step after the loop clicks
      // its declinePrize button.
      const stops = [
        ['before', 'COMPETITIONS', competitionIds.before, 'beforeCompetition'],
        ['processing', 'COMPETITIONS', competitionIds.processing, 'podiumPlace-1'],
        ['over', 'END_COMPETITIONS', competitionIds.over, 'podiumPlace-1'],
        ['one-winner', 'END_COMPETITIONS', competitionIds.overWithOneWinner, 'podiumPlace-1'],
        ['leaderboard', 'LEADERBOARD', undefined, 'leader-1'],
        ['winner-form', 'USER_DETAILS_FORM', competitionIds.over, 'declinePrize'],
      ] as const;
      for (const [name, route, competitionId, content] of stops) {
        // Returning home between stops keeps two visits to the same route, such as before and
        // processing, from following each other directly.
        await app.goTo('BOTTOM_TAB_HOME');
        await app.goTo(route, { competitionId });
        // Playwright refuses to wait on a locator that matches several elements, so last() narrows
        // it to one.
        await app.id(content).last().waitFor();
        await shot(name);
      }
      await app.id('declinePrize').click();
      await shot('decline');
    },
  },
  {
    name: 'home cards and the winner popup',
    editions: ['CORVENA_ORG'],
    // The win is awarded before the visit starts, which is why the popup can be the first thing
    // awaited there.
    prepare: (server, edition) => awardWin(server.world, server.member(edition), winTypes.GET_HEALTH_COINS),
    async visit({ app, server, shot }) {
      await app.id('winnerPopup').waitFor();
      await shot('winner-popup');
      await app.id('winnerPopupButton').click();
      await app.id('coinsReward').waitFor();
      await shot('coins-reward');
      for (const name of ['before', 'processing', 'over', 'overWithOneWinner'] as const) {
        // This changes the world's own object in place. The restart then makes the app load its
        // home again with the new competition.
        homeCompetitionOf(server.world).competitionId = competitionIds[name];
        await app.restartBy();
        await showCardAtTop(app, 'competitionCard');
        await shot(`card-${name}`);
      }
    },
  },
  {
    name: 'one-off competitions',
    editions: ['HALVREN'],
    async visit({ app, shot }) {
      for (const row of ['walkingDay', 'referralCompetition']) {
        await openDrawer(app);
        await app.id(`drawer-${row}`).click();
        await app.id('numberedLine').first().waitFor();
        await shot(row);
        // Going back leaves the competition, so that the next round can open the drawer again.
        await app.phone.pressBack();
      }
      await app.goTo('LEADERBOARD');
      await app.id('leader-1').waitFor();
      await shot('leaderboard');
    },
  },
  {
    name: 'with the operator’s pictures',
    editions: ['CORVENA_ORG'],
    open: { content: 'plates' },
    prepare: (server, edition) => {
      awardWin(server.world, server.member(edition), winTypes.CONTACT_MANAGER);
      homeCompetitionOf(server.world).competitionId = competitionIds.before;
      // Places from 99 on have a badge of their own.
      server.amend('screens/homeCorvenaOrg/getDataHomeCard', ({ extra }) => {
        // The `in` check narrows the type to answers that have a position, and the second check
        // skips an empty one. Position 104 is above 99, so it gets the special badge.
        if (extra && 'currentUserPosition' in extra && extra.currentUserPosition)
          extra.currentUserPosition.position = 104;
      });
    },
    async visit({ app, server, shot }) {
      await app.id('winnerPopup').waitFor();
      await shot('plates-winner-popup');
      // The popup is dismissed before the cards are shown, as it was awaited on top of the home.
      await app.id('winnerPopupButton').click();
      for (const card of ['leadersCard', 'competitionCard']) {
        await showCardAtTop(app, card);
        await shot(`plates-${card}`);
      }
      homeCompetitionOf(server.world).competitionId = competitionIds.processing;
      await app.restartBy();
      await showCardAtTop(app, 'competitionCard');
      await shot('plates-card-processing');

      await app.goTo('COMPETITIONS', { competitionId: competitionIds.before });
      await app.id('beforeCompetition').waitFor();
      await shot('plates-before');
      await app.goTo('COMPETITION_DESCRIPTION', { competitionId: competitionIds.teamAverage });
      await app.id('toCompetition').waitFor();
      await shot('plates-description');
      await app.id('toCompetition').click();
      await app.id('floatingCard').click();
      await app.id('smartSentence').waitFor();
      await shot('plates-my-group');
      await app.phone.pressBack();
      await app.goTo('LEADERBOARD');
      await app.id('leader-1').waitFor();
      await shot('plates-leaderboard');
    },
  },
]);
