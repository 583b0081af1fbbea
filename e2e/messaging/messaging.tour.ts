import { tour } from '../support/tour';
import { openChannelList, openCorvenaEvents } from './steps';

tour('messaging', [
  {
    name: 'feed, events and activity',
    editions: ['PENDRIX', 'MEROVA'],
    async visit({ app, shot }) {
      await app.id('tabBar-Activities').click();
      await app.id('notification').first().waitFor();
      await shot('feed');
      await app.id('notification').nth(1).click();
      await app.id('publicEventCard').first().waitFor();
      await shot('events');
      await app.id('eventsFilter').click();
      await shot('events-filter');
      await app.id('eventsFilterOk').click();
      await app.id('publicEventCard').nth(1).click();
      await app.id('eventRegistration').waitFor();
      await shot('event');
      await app.goTo('EVENTS_LIST', { groupId: null, segmentId: null, isAllPendrix: true });
      await app.id('eventItem').first().waitFor();
      await shot('activity');
    },
  },
  {
    name: 'events and participation',
    editions: ['CORVENA_ORG'],
    async visit({ app, shot }) {
      await openCorvenaEvents(app);
      await shot('events');
      await app.id('publicEventCard').first().click();
      await app.id('eventParticipation').scrollIntoViewIfNeeded();
      await shot('event');
      await app.id('eventParticipation').click();
      await app.id('confirmParticipation').click();
      await shot('participation');
      await app.id('participationIdentifier').fill('WALK25');
      await app.id('confirmParticipation').click();
      await app.id('participationSuccess').waitFor();
      await shot('participation-confirmed');
    },
  },
  {
    name: 'chat, empty lists and administration',
    editions: ['CORVENA_ORG'],
    prepare(server, edition) {
      server.member(edition).info.isAdmin = true;
      server.replace('screens/notifications/getFeed', { feed: [] });
      server.replace('getPublicEventsCorvena', { publicEvents: [] });
    },
    async visit({ app, shot }) {
      await openChannelList(app);
      await shot('channels');
      await app.id('channel').first().click();
      await app.id('chatInput').fill('10,000!');
      await app.id('chatSend').click();
      await shot('channel');
      const others = {
        Activities: 'noFeed',
        PUBLIC_EVENTS_CORVENA: 'noEvents',
        ALL_EVENTS: 'noRows',
        ADMIN: 'adminMessages',
        ADMIN_MESSAGES: 'adminMsg',
      };
      for (const [route, testId] of Object.entries(others)) {
        await app.goTo(route);
        await app.id(testId).waitFor();
        await shot(testId);
      }
    },
  },
]);
