/*
 * Drives the app in a browser through the activity feed, the events and the chat, and checks both
 * what the user sees and what the development server received. The chat tests share one pattern:
 * they intercept the vendor's send or upload requests, let them fail or hold them back, and then
 * check that a message shows up exactly once and that the input keeps just what is unsent.
 * Colleagues' messages are put straight into the server's world, and the number of chat listeners
 * there tells whether the app is connected. Interceptions must be in place before the press that
 * sends, and waits for a response before whatever sets it off.
 */
import { expect } from '@playwright/test';
import { HOUR_MS } from '@/core/time';
import { chatListenersOf, postMessage } from '@devserver/features/messaging/chatVendor';
import { colleaguesOf } from '@devserver/people/members';
import { showCard } from '../orgHome/steps';
import { resume } from '../support/gestures';
import { test } from '../support/test';
import { attachPhotoAndFile, openChannelList } from './steps';

test('the statistics open a group’s activity, and the feed a link, a mail and a screen', async ({ app }) => {
  await app.open();
  await app.id('stepsToday').click();
  await app.id('STRIP_ELEMENT_GROUP').first().click();
  await app.id('statistics-events').click();
  // The first row ends with a time of day and the last with a day and month, so the list has to
  // cover both ways of writing when something happened.
  await expect(app.id('eventItem').first()).toContainText(/Reached the daily goal.*:\d\d$/);
  await expect(app.id('eventItem').last()).toContainText(/New coupon.*30 Apr$/);
  expect(await app.sent('getEventsForList')).toMatchObject({
    groupId: expect.any(Number),
    segmentId: null,
    isAllPendrix: false,
  });
  await app.phone.pressBack();
  await app.phone.pressBack();

  await app.id('tabBar-Activities').click();
  await expect(app.id('notification-unread')).toHaveCount(2);
  await expect(app.id('boldPiece').first()).toHaveText('sunset walk');

  await app.button(/walking shoes/).click();
  await app.button(/Write to us/).click();
  // Links are recorded in the order of the presses, and polling gives the second one time to
  // arrive. The pattern for the mail leaves its end open, so whatever follows the subject is not
  // checked.
  await expect
    .poll(() => app.activity('link'))
    .toEqual([
      'https://guides.example/walking-shoes',
      expect.stringMatching(/^mailto:feedback@example.com\?cc=&bcc=&subject=Feedback/),
    ]);
  expect(await app.sent('screens/notifications/setNotificationClicked')).toHaveProperty('notificationId');

  await app.button(/sunset walk/).click();
  await expect(app.id('eventCoins')).toHaveText('Earn 20 coins');
});

test('a feed that was open before shows what the dot on its tab is about', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA' });
  // The feed is loaded once before anything changes on the server. Without this visit the test
  // would see a first load, which shows the new entry in any case.
  await app.id('tabBar-Activities').click();
  await app.id('notification-unread').first().waitFor();
  await app.id('tabBar-Home').click();

  // Both changes are made on the server alone. The app can learn of them only by asking again,
  // which the resume below gives it a reason to do.
  server.member('MEROVA').info.isHasUnSeenActivities = true;
  server.amend('screens/notifications/getFeed', ({ feed = [] }) =>
    feed.unshift({ notificationId: 99, text: 'The race is on', createdAt: '', isRead: false }),
  );
  await resume(app);
  await app.id('RedCircle').waitFor();
  await app.id('tabBar-Activities').click();
  await expect(app.text('The race is on')).toBeVisible();
});

test('the updates card leads to the events, and on to one whose participation is confirmed with its code', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await showCard(app, 'updatesCard');
  await app.id('updatesCard').click();
  await expect(app.id('publicEventCard')).toHaveCount(4);
  await app.id('publicEventCard').first().click();
  await app.button('Phone').click();
  await expect.poll(() => app.activity('link')).toEqual(['tel:035550142']);

  await app.id('eventParticipation').click();
  await app.id('confirmParticipation').click();
  await expect(app.text('Please enter your participation code')).toBeVisible();
  // An empty code is turned down within the app, so no call may have reached the server by now.
  // The wrong code after it is the first that is meant to be sent.
  expect(server.callsTo('screens/publicEventParticipationConfirmation/confirmParticipation')).toEqual([]);
  await app.type('participationIdentifier', 'nope');
  await app.id('confirmParticipation').click();
  await expect(app.text('That code isn’t right')).toBeVisible();
  // The field still holds the wrong code, which has to be replaced and not added to.
  await app.retype('participationIdentifier', 'WALK25');
  await app.id('confirmParticipation').click();
  await expect(app.id('participationSuccess')).toBeVisible();
});

test('a photo and a file are sent without a text, and wait out a failed upload and a way out of the chat', async ({
  app,
  page,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openChannelList(app);
  await app.id('channel').first().click();
  await attachPhotoAndFile(app);
  // With both attachments taken off and no text there is nothing to send, so the button must be
  // disabled again.
  await app.button('Remove route.txt').click();
  await app.button('Remove Photo').click();
  await expect(app.id('chatSend')).toBeDisabled();

  await attachPhotoAndFile(app);
  // Just one upload request is cut off. That is enough to leave the message unsent, and the second
  // press gets through without a change to the route.
  await page.route('**/vendors/chat/*/upload', (route) => route.abort(), { times: 1 });
  await app.id('chatSend').click();
  await expect(app.text('Your message wasn’t sent')).toBeVisible();
  await app.id('corvenaBackBtn').last().click();
  await app.id('channel').first().waitFor();
  await app.id('corvenaBackBtn').last().click();
  await app.id('competitionChat').click();
  await app.id('channel').first().click();
  // Both attachments must outlast the way out of the channel and of the list, or the next press
  // would have nothing to send.
  await expect(app.id('chatUpload')).toHaveCount(2);
  await app.id('chatSend').click();
  await expect(app.id('chatUpload')).toHaveCount(0);
  // The natural width of a picture that did not load is 0, so this shows that the image itself
  // arrived, and not merely its element.
  await expect(app.button('Photo').locator('img')).toHaveJSProperty('naturalWidth', 1206);

  await app.button('route.txt').click();
  const [link = ''] = await app.activity('link');
  // The opened link is fetched outside the app and must give back the very text that
  // attachPhotoAndFile put into the file.
  expect(await (await page.request.get(link)).text()).toBe('By the river');
  await app.id('corvenaBackBtn').last().click();
  // A message without a text is summed up in the list by the names of its attachments.
  await expect(app.id('channel').first()).toContainText('Photo, route.txt');
});

test('two colleagues talk in a channel, a failed message is kept, and leaving disconnects', async ({
  app,
  page,
  server,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openChannelList(app);
  await app.id('channel').first().click();
  await expect(app.id('chatSend')).toBeDisabled();

  await page.route('**/vendors/chat/*/send', (route) => route.abort(), { times: 1 });
  await app.type('chatInput', 'Count me in');
  await app.id('chatSend').click();
  await expect(app.text('Your message wasn’t sent')).toBeVisible();
  // Nothing is typed again: the failed message must still be in the input for this press to send
  // it. The first attempt was cut off before the service, so one message in the channel is right.
  await app.id('chatSend').click();
  await expect(app.id('chatInput')).toHaveValue('');
  await expect(app.id('chatMessage').filter({ hasText: 'Count me in' })).toHaveCount(1);

  // The slice yields at most one colleague, the second, and spares a check for undefined. With
  // fewer colleagues nothing is posted, and the next expectation fails.
  for (const colleague of colleaguesOf(server.world, server.member('CORVENA_ORG')).slice(1, 2))
    postMessage(server.world, colleague, 'team', 'See you at noon');
  // The newest message comes first in the channel, so the first element is the one to look at.
  await expect(app.id('chatMessage').first()).toContainText('See you at noon');

  await app.id('corvenaBackBtn').last().click();
  await expect(app.id('channel').first()).toContainText('See you at noon');
  await app.id('corvenaBackBtn').last().click();
  await expect(app.id('competitionChat')).toBeVisible();
  // Leaving the screens is not enough: the connection must be closed as well. The server notices
  // that a little later, hence the poll.
  await expect.poll(() => chatListenersOf(server.world).size).toBe(0);
});

test('the days of a chat are named anew at midnight', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openChannelList(app);
  await expect(app.id('channel').first()).toContainText('10:00');
  await app.id('channel').first().click();
  await expect(app.id('date-separator')).toHaveText(['Today', '16 Jun']);
  // The last message is from 10:00 today, so it is at least that late now. Fourteen hours more
  // lead past midnight, 10:00 + 14 h = 24:00, but not past the day after.
  await app.passTime(14 * HOUR_MS);
  await expect(app.id('date-separator')).toHaveText(['17 Jun', '16 Jun']);
  await app.phone.pressBack();
  // The list has to follow as well: the same message was marked 10:00 while it was of today and
  // now bears its date.
  await expect(app.id('channel').first()).toContainText('17 Jun');
});

test('messages that come while the phone is offline are there once it is back, and one without an answer goes out once', async ({
  app,
  page,
  server,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openChannelList(app);
  // Back out of the list first, so that it is opened anew without a connection and has to fail.
  await app.id('corvenaBackBtn').last().click();
  await app.phone.change({ isOnline: false });
  await app.id('competitionChat').click();
  await expect(app.id('failedState')).toBeVisible();
  await app.phone.change({ isOnline: true });
  // No retry is pressed: the list must load by itself once the phone is online.
  await app.id('channel').first().click();
  await app.id('chatMessage').first().waitFor();
  const [, colleague] = colleaguesOf(server.world, server.member('CORVENA_ORG'));
  await app.phone.change({ isOnline: false });
  // The message below may be posted only after the server has dropped the connection. Otherwise it
  // could arrive live, and the test would not show that the app catches up on what it missed.
  await expect.poll(() => chatListenersOf(server.world).size).toBe(0);
  if (colleague) postMessage(server.world, colleague, 'team', 'I’ll wait at the gate');
  await app.type('chatInput', 'On my way');
  await app.id('chatSend').click();
  await expect(app.text('You’re offline. Check your connection and try again.')).toBeVisible();
  await app.phone.change({ isOnline: true });
  await expect(app.id('chatMessage').first()).toContainText('I’ll wait at the gate');

  // The service posts it, and the answer gets lost with the connection to it.
  await page.route('**/vendors/chat/*/send', async (route) => {
    await route.fetch();
    await route.abort();
  });
  // The text kept from the offline attempt goes out now. The route stays in force for later sends
  // too, so another attempt would also be passed to the service, and the single message shows that
  // the app recognised its own.
  await app.id('chatSend').click();
  await expect(app.id('chatInput')).toHaveValue('');
  await expect(app.id('chatMessage').filter({ hasText: 'On my way' })).toHaveCount(1);
});

test('a message that the user leaves on its way is posted once, and an unfinished one waits', async ({ app, page }) => {
  await app.open({ edition: 'CORVENA_ORG', phone: { hasUpdate: true } });
  await openChannelList(app);
  await app.id('channel').first().click();
  // Each intercepted send waits on a promise whose resolver is kept here. Calling deliveries[0]
  // lets the first request go on, at a moment that the test chooses.
  const deliveries: (() => void)[] = [];
  await page.route('**/vendors/chat/*/send', async (route) => {
    await new Promise<void>((deliver) => deliveries.push(deliver));
    await route.continue();
  });
  await app.type('chatInput', 'On my way');
  await app.id('chatSend').click();
  // The request must have been caught before the channel is left, or the test would not be about a
  // message on its way.
  await expect.poll(() => deliveries.length).toBe(1);
  await app.id('corvenaBackBtn').last().click();
  await app.id('channel').first().click();
  await expect(app.id('chatInput')).toHaveValue('On my way');
  // Typed after the text that is still being sent, so the input now reads "On my way, see". The
  // delivery must take off only the part that was sent and leave ", see".
  await app.type('chatInput', ', see');
  deliveries[0]?.();
  await expect(app.id('chatInput')).toHaveValue(', see');
  await expect(app.id('chatMessage').filter({ hasText: 'On my way' })).toHaveCount(1);

  // No update restarts the app under it.
  while ((await app.phone.readRoute()) !== 'Home') await app.phone.pressBack();
  expect((await app.phone.read()).hasUpdate).toBe(false);
  await app.phone.background();
  await app.passTime(120_000);
  await app.phone.foreground();
  await showCard(app, 'competitionCard');
  await app.id('competitionCard').click();
  await app.id('competitionChat').click();
  await app.id('channel').first().click();
  // The unfinished rest has come through the way home, two minutes in the background and the way
  // back into the channel.
  await expect(app.id('chatInput')).toHaveValue(', see');
});

test('a photo whose writer left during its upload is not sent twice with a text, nor at all once it is taken off', async ({
  app,
  page,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openChannelList(app);
  await app.id('channel').first().click();
  // Holds the resolvers of the uploads, one for each request, so that a test step can finish an
  // older or a newer one.
  const uploads: (() => void)[] = [];
  await page.route('**/vendors/chat/*/upload', async (route) => {
    await new Promise<void>((proceed) => uploads.push(proceed));
    await route.continue();
  });

  // Leaves a photo whose upload is still held, and comes back to the channel. The file is removed
  // so that a press causes one upload, and counting from sentBefore lets the function be used
  // again: the first call waits for 1 upload, the second for 3, as a send in between adds another.
  async function sendPhotoAndReturn() {
    await attachPhotoAndFile(app);
    await app.button('Remove route.txt').click();
    const sentBefore = uploads.length;
    await app.id('chatSend').click();
    await expect.poll(() => uploads.length).toBe(sentBefore + 1);
    await app.id('corvenaBackBtn').last().click();
    await app.id('channel').first().click();
  }

  // Lets the newest held upload go on. The wait for the response is set up first, since the answer
  // could otherwise be over before anyone listens.
  async function finishUpload() {
    const uploaded = page.waitForResponse('**/vendors/chat/*/upload');
    uploads.at(-1)?.();
    await uploaded;
  }

  const photos = app.id('chatMessage').getByRole('button', { name: 'Photo' });
  await sendPhotoAndReturn();
  await app.type('chatInput', 'By the river');
  await app.id('chatSend').click();
  // The returned photo is sent along with the text and uploaded a second time while the first
  // upload is still held. Both then finish, yet the channel may show the photo once.
  await expect.poll(() => uploads.length).toBe(2);
  uploads[0]?.();
  await finishUpload();
  await expect(app.id('chatMessage').first()).toContainText('By the river');
  await expect(app.id('chatUpload')).toHaveCount(0);
  await expect(photos).toHaveCount(1);

  await sendPhotoAndReturn();
  await app.button('Remove Photo').click();
  await finishUpload();
  await app.type('chatInput', 'Never mind');
  await app.id('chatSend').click();
  await expect(app.id('chatMessage').first()).toContainText('Never mind');
  // Still the one photo of the first round: the upload that finished after the removal must not be
  // posted, neither by itself nor with the text.
  await expect(photos).toHaveCount(1);
});

test('a message that was posted is not called unsent, though its answer was lost and its writer had left', async ({
  app,
  page,
  server,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openChannelList(app);
  await app.id('channel').first().click();
  const deliveries: (() => void)[] = [];
  await page.route('**/vendors/chat/*/send', async (route) => {
    await new Promise<void>((deliver) => deliveries.push(deliver));
    await route.fetch();
    await route.abort();
  });
  await app.type('chatInput', 'On my way');
  await app.id('chatSend').click();
  await expect.poll(() => deliveries.length).toBe(1);
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.id('competitionChat').waitFor();
  // The app must be disconnected before the answer gets lost, so that it cannot learn of its
  // message over the live connection.
  await expect.poll(() => chatListenersOf(server.world).size).toBe(0);
  // Once the answer is lost, the app asks the service for the channels again although the chat is
  // closed. The wait begins before the release so as not to miss that request.
  const search = page.waitForResponse('**/vendors/chat/*/channels');
  deliveries[0]?.();
  await search;
  await expect.poll(() => chatListenersOf(server.world).size).toBe(0);
  // An absence cannot be waited for: the count of 0 would be met at once, and a notice that came a
  // moment later would go unseen.
  await page.waitForTimeout(1000);
  await expect(app.text(/wasn’t sent/)).toHaveCount(0);
});

test('a filter that cannot be applied says why, and the next press applies it', async ({ app }) => {
  await app.open();
  await app.id('tabBar-Activities').click();
  await app.button(/this month/i).click();
  // The count below does not wait for anything, so the cards have to be there first.
  await app.id('publicEventCard').first().waitFor();
  const count = await app.id('publicEventCard').count();
  await app.id('eventsFilter').click();
  await app.id('eventsFilterOk').waitFor();
  await app.page.getByRole('checkbox').nth(1).click();
  await app.phone.change({ isOnline: false });
  await app.id('eventsFilterOk').click();
  await expect(app.text('You’re offline. Check your connection and try again.')).toBeVisible();
  await app.phone.change({ isOnline: true });
  // The box is not ticked again: the failed attempt must have kept the form open with its choice.
  await app.id('eventsFilterOk').click();
  await expect(app.id('eventsFilterOk')).toHaveCount(0);
  expect(await app.id('publicEventCard').count()).toBeLessThan(count);

  await app.id('eventsFilter').click();
  await app.page.getByRole('checkbox').nth(1).click();
  await app.id('eventsFilterOk').click();
  await expect(app.text('No events match your filter')).toBeVisible();
});
