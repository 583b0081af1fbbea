/*
 * Delivers each kind of push to each edition that has a screen for it, and checks the screen that
 * opens and the report to the server. A single table describes the kinds; the loop over the
 * editions turns it into one test each, and the pushes of a test run one after another in the same
 * app, in the order of the table. Each push therefore starts from the screen that the last one
 * opened.
 */
import { expect } from '@playwright/test';
import type { FunctionName } from '@/core/server/functions';
import type { ActivityType, NotificationDetails } from '@/features/messaging/notifications/contract';
import type { Route } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import { pictureUrl } from '@devserver/content/pictures';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { challengeOf } from '@devserver/features/health/challenge';
import type { App } from '../support/App';
import { test } from '../support/test';

/**
 * The app's time that openPush lets go by after a delivery, before anyone looks at the screen.
 */
const PUSH_DELAY_MS = 3000;
/**
 * The literal types are kept, so the table below can name these four editions as keys and no
 * others.
 */
const EDITIONS = ['KESTRANE', 'MEROVA', 'HALVREN', 'CORVENA_ORG'] as const satisfies Edition[];

interface Target {
  /**
   * Called with the running server, so details can be built from its present state. Without it a
   * push carries only its type and id.
   */
  details?(server: Backend): NotificationDetails;
  /** The screen that opens, and the test id of something on it. */
  opens: Partial<Record<(typeof EDITIONS)[number], [route: Route, shows: string]>>;
  /** What that screen tells the server, on which the next push depends. */
  tells?: FunctionName;
}

const competition = () => ({ competitionId: competitionIds.teamAverage });

/**
 * Changes the member on the server, and does so while the list of pushes is built, before the
 * first of them is delivered. It runs for MEROVA alone, the one edition with a screen for it.
 */
function joinChallenge(server: Backend) {
  const challenge = challengeOf(server.member('MEROVA'));
  challenge.joinedOn = server.world.now().startOf('day');
  return { challengeId: challenge.challengeId, challengeTypeId: challenge.challengeTypeId };
}

/**
 * The record asks for an entry for each activity type, so a new type does not compile until it is
 * described here.
 */
const TARGETS: Record<ActivityType, Target> = {
  OPEN_URL: {
    details: ({ world }) => ({ url: pictureUrl(world, { of: 'running-shoe' }) }),
    opens: { KESTRANE: ['WEB_VIEW_SCREEN', 'webPage'] },
  },
  SEND_MAIL: { opens: { KESTRANE: ['Activities', 'notification'] } },
  COMPETITION_DESCRIPTION: {
    details: competition,
    opens: { CORVENA_ORG: ['COMPETITION_DESCRIPTION', 'toCompetition'] },
    tells: 'screens/competitions/setIsSeenDescription',
  },
  COMPETITION: { details: competition, opens: { CORVENA_ORG: ['COMPETITIONS', 'competitionChat'] } },
  COUPON: { details: () => ({ couponTypeId: 110 }), opens: { KESTRANE: ['COUPON_INFO_NEW', 'couponInfoScreen'] } },
  AUCTION: {
    details: () => ({ auctionId: 1 }),
    opens: { KESTRANE: ['AUCTION_INFO_NEW', 'leadingBid'], HALVREN: ['AUCTION_INFO', 'bidRow'] },
  },
  GROUP: {
    details: () => ({ groupId: 10 }),
    opens: { KESTRANE: ['GROUPS', 'groupDetails'], MEROVA: ['GROUP_LEADER_BOARD_MEROVA', 'leaderboardRow'] },
  },
  ARTICLE: { details: () => ({ articleId: 1 }), opens: { CORVENA_ORG: ['ARTICLE', 'articleImage'] } },
  PUBLIC_EVENT: { details: () => ({ publicEventId: 2 }), opens: { KESTRANE: ['PUBLIC_EVENT_INFO', 'eventCoins'] } },
  PUBLIC_EVENTS: {
    opens: { MEROVA: ['PUBLIC_EVENTS', 'publicEventCard'], CORVENA_ORG: ['PUBLIC_EVENTS_CORVENA', 'publicEventCard'] },
  },
  CHALLENGE: {
    details: joinChallenge,
    opens: { MEROVA: ['CHALLENGE_MEROVA', 'goldCardName'] },
  },
  RACE: { opens: { KESTRANE: ['ORGANIZATION_RACE', 'startRace'], HALVREN: ['Home', 'raceBanner'] } },
};

/**
 * A string is delivered as it is, which makes it possible to send details that are not valid JSON.
 */
async function openPush(app: App, details: NotificationDetails | string) {
  await app.phone.deliverPush({ notificationDetails: typeof details === 'string' ? details : JSON.stringify(details) });
  await app.passTime(PUSH_DELAY_MS);
}

for (const edition of EDITIONS) {
  test(`in ${edition} each kind of push is reported and opens its screen`, async ({ app, server }) => {
    await app.open({ edition });
    await app.id('tabBar').waitFor();
    // Details that cannot be parsed must neither stop the pushes that follow nor be reported, as
    // the list of reports at the end has no place for them.
    await openPush(app, '{broken');
    // A training is left open, as the article of a push must not be taken for one.
    if (edition === 'CORVENA_ORG') await app.goTo('ARTICLE', { articleId: 21, isTraining: true });

    // The id is the position in the table, counted before the edition's filter, so it may skip
    // numbers: KESTRANE gets 0, 1 and then 4, as it has no screen for the two competition entries.
    const pushes = Object.entries(TARGETS).flatMap(([type, { details, opens, tells }], notificationId) => {
      const screen = opens[edition];
      return screen ? { screen, tells, details: { type, notificationId, ...details?.(server) } } : [];
    });
    for (const { screen, details, tells } of pushes) {
      const [route, shows] = screen;
      await openPush(app, details);
      await expect.poll(() => app.phone.readRoute(), details.type).toBe(route);
      await expect(app.id(shows).first(), details.type).toBeVisible();
      if (tells) await app.sent(tells);
    }

    // Compares the whole list, so a report that is missing, doubled or out of order fails the
    // test.
    expect(server.callsTo('setExternalNotificationClicked')).toEqual(
      pushes.map(({ details }) => ({ deviceId: expect.any(String), notificationId: details.notificationId })),
    );
    // The open training has a different article id, 21, and must not have been asked for by this
    // call.
    if (edition === 'CORVENA_ORG') expect(server.callsTo('getarticle')).toEqual([{ articleId: 1 }]);
  });
}
