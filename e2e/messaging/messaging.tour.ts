/*
 * Walks through the messaging screens of the editions and takes a picture of each state. Each
 * visit waits for something on a screen before its shot, and the names of the shots tell the
 * states apart. What the server answers can be set before the app starts or changed in the middle
 * of a visit, which is how one visit shows full and empty lists. The steps for the chat and the
 * events are shared with the journeys.
 */
import { openFromMenu } from '../support/featuresMenu';
import { tour } from '../support/tour';
import { attachPhotoAndFile, openChannelList, openCorvenaEvents } from './steps';

tour('messaging', [
  {
    name: 'feed, events and activity',
    editions: ['PENDRIX', 'MEROVA'],
    onSmallPhone: ['MEROVA'],
    async visit({ app, edition, shot }) {
      await app.id('tabBar-Activities').click();
      await app.id('notification').first().waitFor();
      await shot('feed');
      await app.id('notification').nth(1).click();
      await app.id('publicEventCard').first().waitFor();
      await shot('events');
      await app.id('publicEventCard').nth(1).click();
      await app.id('eventRegistration').waitFor();
      await shot('event');
      // MEROVA ends with the event. The filter and the activity below are visited in PENDRIX
      // alone.
      if (edition !== 'PENDRIX') return;

      await app.phone.pressBack();
      await app.id('eventsFilter').click();
      await shot('events-filter');
      await app.id('eventsFilterOk').click();
      await app.goTo('EVENTS_LIST', { groupId: null, segmentId: null, isAllPendrix: true });
      await app.id('eventItem').first().waitFor();
      await shot('activity');
    },
  },
  {
    name: 'the feed behind the bell',
    editions: ['HALVREN'],
    languages: ['he'],
    async visit({ app, shot }) {
      await app.id('notificationsIcon').click();
      await app.id('notification').first().waitFor();
      await shot('feed');
    },
  },
  {
    name: 'events, chat, empty lists and administration',
    editions: ['CORVENA_ORG'],
    // The administration entry is opened at the end of the visit, which needs an administrator,
    // and the feed is emptied for its empty state.
    prepare(server, edition) {
      server.member(edition).info.isAdmin = true;
      server.replace('screens/notifications/getFeed', { feed: [] });
    },
    async visit({ app, server, shot }) {
      await openCorvenaEvents(app);
      await shot('events');
      await app.id('publicEventCard').first().click();
      await app.id('eventParticipation').scrollIntoViewIfNeeded();
      await shot('event');
      await app.id('eventParticipation').click();
      await app.id('confirmParticipation').click();
      await shot('participation');
      await app.type('participationIdentifier', 'WALK25');
      await app.id('confirmParticipation').click();
      await app.id('participationSuccess').waitFor();
      await shot('participation-confirmed');

      // The confirmed participation is still open, and the way to the channels starts from a card
      // on the home.
      await app.goTo('BOTTOM_TAB_HOME');
      await openChannelList(app);
      await shot('channels');
      await app.id('channel').first().click();
      await app.type('chatInput', app.language === 'he' ? 'אני בפנים!' : 'Count me in!');
      await app.id('chatAddPhoto').click();
      await shot('channel-photo-chooser');
      // The chooser was opened for its picture only. It has to be closed, as attachPhotoAndFile
      // opens it itself.
      await app.phone.pressBack();
      await attachPhotoAndFile(app);
      await shot('channel-writing');
      await app.id('chatSend').click();
      // The locator looks for the first upload anew each time, so it counts as detached only when
      // none of the two is left, which means that the message has gone out.
      await app.id('chatUpload').first().waitFor({ state: 'detached' });
      await shot('channel');

      await app.goTo('Activities');
      await app.id('noFeed').waitFor();
      await shot('feed-empty');
      // Replaced only now, because the first half of the visit needs events to open and to
      // confirm. The list of all events further down relies on it being empty, too.
      server.replace('getPublicEventsCorvena', { publicEvents: [] });
      await openFromMenu(app, { he: 'אירועים', en: 'Events' });
      await app.id('noEvents').waitFor();
      await shot('events-empty');
      await app.phone.pressBack();
      await openFromMenu(app, { he: 'כל האירועים', en: 'All events' });
      await app.id('noRows').waitFor();
      await shot('all-events');
      await app.phone.pressBack();
      await openFromMenu(app, { he: 'ניהול', en: 'Administration' });
      await app.id('adminMessages').waitFor();
      await shot('admin');
      await app.id('adminMessages').click();
      await app.id('adminMsg').waitFor();
      await shot('admin-message');
    },
  },
]);
