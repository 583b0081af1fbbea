/*
 * Follows users as they connect, sync and disconnect their watches and scale, in several editions
 * and on both kinds of phone. Each test first writes the member's watch fields on the server, then
 * opens the app and compares the screen with the calls and links that result. Vendors' consent
 * pages are opened in a second browser page, and the app learns the outcome when it comes back to
 * the foreground. Time is moved on by hand, so how long ago a watch synced can be stated exactly.
 */
import { expect } from '@playwright/test';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import { prompts, waitForHome } from '../home/merovaSetups';
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';
import { openCard } from '../support/merovaHome';
import { test } from '../support/test';
import { daysAgo, linkAccounts, openDevice, openWatches, setWatches } from './steps';

/**
 * Xiaomi and Polar are both disconnected through this one call. The body tells them apart, by
 * `isXiaomi` or `isPolar` and the matching sync time.
 */
const CHANGE_TO_REGULAR_USER = 'changeExternalWatchAppUserToRegularUser';

async function lastLink(app: App): Promise<string> {
  // The app opens a link some time after the tap, so the list is polled until it has an entry. The
  // last one is taken, because a test may open several links.
  await expect.poll(() => app.activity('link')).not.toEqual([]);
  return (await app.activity('link')).at(-1) ?? '';
}

/** The user leaves for the vendor's page that the app opened, consents there, and comes back: `isEarly` before the connection. */
async function consentInBrowser(app: App, { isEarly = false } = {}): Promise<void> {
  // The address must be the one the app itself opened, since it carries what the server needs to
  // know whose account is being linked.
  const address = await lastLink(app);
  await app.phone.background();
  const browser = await app.page.context().newPage();
  await browser.goto(address);
  await browser.getByRole('button', { name: 'Allow' }).click();
  // Closing the page sooner could cut off the consent before the server has recorded it.
  await expect(browser.getByRole('heading')).toHaveText('Connected');
  await browser.close();
  // With `isEarly` the app resumes offline and cannot learn of the link yet. The connection
  // returns only after the resume, so the app has to ask again by itself. Otherwise the phone is
  // online all along.
  await app.phone.change({ isOnline: !isEarly });
  await app.phone.foreground();
  await app.phone.change({ isOnline: true });
}

const link = (app: App, name: string | RegExp) => app.page.getByRole('link', { name });

test('Garmin connects through its page, stays after a restart, and disconnects', async ({ app, server }) => {
  await app.open();
  await openWatches(app);
  // A list of texts must match in number and order, so no third device may be offered here.
  await expect(app.id('smartWatchScreen').getByRole('button')).toHaveText(['Garmin', 'Polar']);
  await openDevice(app, 'garmin');
  await app.button('Connect to Garmin').click();
  // The home's data would bring the flag too, so the resume's reload is stopped.
  server.fail('screens/home/getSyncStepsBucketParams');
  await consentInBrowser(app);
  await expect(app.id('watchConnected')).toBeVisible();

  // The home's data now says nothing of the link: the phone must remember it.
  server.member('PENDRIX').info.isGarmin = undefined;
  // Restored before the restart, so that the home's data does arrive and its silence about Garmin
  // is really put to the test.
  server.restore('screens/home/getSyncStepsBucketParams');
  await app.restartBy();
  await openFromDrawer(app, 'questions');
  await app.id('question-answer16').click();
  await link(app, 'the Garmin screen').click();
  await expect(app.id('watchConnected')).toBeVisible();

  // The server's flag was cleared for the restart and is set again, so that there is a link to
  // disconnect.
  server.member('PENDRIX').info.isGarmin = true;
  server.fail('screens/garmin/disconnectGarmin');
  await app.button('Disconnect watch').click();
  await expect(app.page.getByRole('alert')).toContainText('We couldn’t disconnect');
  // A plain failure above kept the watch connected and showed an alert. When only the answer is
  // lost, the screen must still end as not connected.
  server.loseAnswer('screens/garmin/disconnectGarmin');
  await app.button('Disconnect watch').click();
  await expect(app.id('watchNotConnected')).toBeVisible();
});

test('a Garmin that the server cannot unlink is removed by mail', async ({ app, server }) => {
  // Written before `app.open`, so that the app's first load already has it.
  setWatches(server, 'KESTRANE', { isGarmin: true });
  await app.open({ edition: 'KESTRANE' });
  await openFromDrawer(app, 'garmin');
  await app.button('Disconnect watch').click();
  expect(await lastLink(app)).toMatch(/^mailto:.*Garmin/);
  // The mail replaces the server call, so the call must not be made as well.
  expect(server.callsTo('screens/garmin/disconnectGarmin')).toEqual([]);
});

test('a Xiaomi goes from its instructions to pending, connected and disconnected', async ({ app, server }) => {
  setWatches(server, 'MEROVA', {
    featureFlags: { isShowHeartRateDebug: true, isXiaomiPolarNewLogicFeatureFlag: true },
  });
  await app.open({ edition: 'MEROVA', phone: { permissions: { heartRate: 'denied' } } });
  await waitForHome(app, server);
  await openWatches(app);
  await link(app, 'Check the heart-rate connection').click();
  await expect(app.text(/not connected/i)).toBeVisible();
  await app.button('OK').click();
  await openDevice(app, 'xiaomi');
  await link(app, /full guide/).click();
  expect(await lastLink(app)).toMatch(/\/site\/xiaomi-mi-band$/);
  await app.button('I’ve set it up').click();
  await expect(app.text('Waiting for the first sync')).toBeVisible();

  // Counted before the app leaves, because earlier loads must not satisfy the wait. The resume has
  // to bring at least two more: with 1 load so far, the poll waits for 3.
  const loads = server.callsTo('screens/homeMerova/getData').length;
  await app.phone.background();
  await app.passTime(5 * MINUTE_MS);
  await app.phone.foreground();
  await expect.poll(() => server.callsTo('screens/homeMerova/getData').length).toBeGreaterThan(loads + 1);
  // The time of the sync is only shown on a screen opened after the new data arrived, hence the
  // wait above.
  await openDevice(app, 'xiaomi');
  await expect(app.id('watchLastSync')).toContainText('ago');
  // While the permission is `denied` the phone does not ask; with `ask` the app's button can lead
  // to the question that is answered next.
  await app.phone.change({ permissions: { heartRate: 'ask' } });
  await app.button('Allow heart-rate access').click();
  await app.button('Allow').click();
  await expect(app.text('steps and heart rate reach us')).toBeVisible();

  await app.button('Disconnect watch').click();
  // The sync happened during the test, so its time is only checked to be a number. The Polar test
  // below knows its time and compares it exactly.
  expect(await app.sent(CHANGE_TO_REGULAR_USER)).toEqual({
    isXiaomi: true,
    lastSyncWithMiFitTimestamp: expect.any(Number),
  });
});

test("Merova's Polar and Fitbit show their last sync and disconnect", async ({ app, server }) => {
  // Kept in a variable because the disconnect must send back this very time, unrounded.
  const lastSync = daysAgo(server, 2);
  setWatches(server, 'MEROVA', {
    isPolar: true,
    lastSyncWithPolar: lastSync,
  });
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);
  await openFromDrawer(app, 'questions');
  await app.button(/sleep/i).click();
  await app.id('willBeUpdated').getByRole('link').click();
  await app.id('smartWatchScreen').waitFor();

  await openDevice(app, 'polar');
  await expect(app.id('watchLastSync')).toContainText('2 days ago');
  await app.phone.background();
  // The screen stays open while a day passes, so its text has to be worked out anew on resume: 2
  // days become 3.
  await app.passTime(DAY_MS);
  await app.phone.foreground();
  await expect(app.id('watchLastSync')).toContainText('3 days ago');
  await expect(app.id('watchHeartRate')).toBeHidden();
  // Offline, the button may only warn. The watch has to stay connected, because the same button is
  // pressed again once the phone is online.
  await app.phone.change({ isOnline: false });
  await app.button('Disconnect watch').click();
  await expect(app.id('toast')).toContainText('You’re offline');
  await app.phone.change({ isOnline: true });
  await app.button('Disconnect watch').click();
  expect(await app.sent(CHANGE_TO_REGULAR_USER)).toEqual({ isPolar: true, lastSyncWithPolarTimestamp: lastSync });
  await expect(app.id('watchNotConnected')).toBeVisible();

  await linkAccounts(app, server, 'MEROVA');
  await openDevice(app, 'fitbit');
  await expect(app.id('watchLastSync')).toContainText('a day ago');
  // While the disconnect fails, the screen offers a mail to support instead. After `restore` the
  // same button works, and the account can be connected again from the start.
  server.fail('fitbit/disconnect');
  await app.button('Disconnect watch').click();
  await link(app, /support@merova\.example/).click();
  expect(await lastLink(app)).toMatch(/^mailto:.*Fitbit/);
  server.restore('fitbit/disconnect');
  await app.button('Disconnect watch').click();
  await app.button('Connect to Fitbit').click();
  await consentInBrowser(app);
  await expect(app.id('watchConnected')).toBeVisible();
});

test("Corvena's Fitbit connects through its page, and an old Xiaomi sync does not count", async ({ app, server }) => {
  // The two times lie on either side of the limit: a sync 8 days old counts as no connection and
  // shows the steps, while one 6 days old still counts.
  setWatches(server, 'CORVENA_ORG', { lastSyncWithMiFit: daysAgo(server, 8), lastSyncWithAmazfit: daysAgo(server, 6) });
  await app.open({ edition: 'CORVENA_ORG' });
  await openWatches(app);
  await openDevice(app, 'xiaomiAmazfit');
  await expect(app.id('watchStep')).toHaveCount(3);
  await openDevice(app, 'amazfitCorvenaOrg');
  await expect(app.id('watchLastSync')).toContainText('6 days ago');

  // Without the server's client id there is nothing to connect with.
  server.fail('fitbit/getlastSyncWithFitbit');
  await app.phone.pressBack();
  // Clicked directly, because `openDevice` waits for a connected or unconnected screen, and here
  // an error with a retry appears instead.
  await app.id('device-fitbit').click();
  await app.button(/try again/i).waitFor();
  server.restore('fitbit/getlastSyncWithFitbit');
  await app.button(/try again/i).click();
  await app.button('Connect to Fitbit').click();
  // The pairs are compared as a list, so their order counts too. `searchParams` has already
  // decoded them, which is why the scopes are separated by plain spaces.
  expect([...new URL(await lastLink(app)).searchParams]).toEqual([
    ['response_type', 'code'],
    ['client_id', 'DEMO23'],
    ['redirect_uri', `${server.world.origin}/api/fitbit/logincallback`],
    ['scope', 'activity heartrate sleep'],
    ['state', `token=${server.member('CORVENA_ORG').token}`],
  ]);
  // The early return is tried here: the app comes back offline and must notice the new link once
  // the connection is there.
  await consentInBrowser(app, { isEarly: true });
  await expect(app.id('watchConnected')).toBeVisible();
});

test("Corvena on an iPhone shows the Apple Watch's date and each watch's own status", async ({ app, server }) => {
  setWatches(server, 'CORVENA_ORG', {
    lastSyncWithAppleWatch: daysAgo(server, 1),
    lastSyncWithMiFit: daysAgo(server, 3),
    lastSyncWithAmazfit: daysAgo(server, 7),
  });
  await app.open({ edition: 'CORVENA_ORG', os: 'ios' });
  await openWatches(app);
  await openDevice(app, 'apple');
  // Apple Watch shows a date and time rather than an age. The fixed text works because the
  // server's clock starts at a set moment, one day later than this.
  await expect(app.id('watchLastSync')).toContainText('16/06/2026 11:00');
  await openDevice(app, 'xiaomiAmazfit');
  await expect(app.id('watchLastSync')).toContainText('3 days ago');
  await openDevice(app, 'amazfitCorvenaOrg');
  // This sync is exactly 7 days old and no longer counts, so together with the 6 days above the
  // limit is pinned between them.
  await expect(app.id('watchStep')).toHaveCount(3);

  // The sync was 3 days old and is now 8, so the watch that was connected a moment ago shows its
  // steps again.
  await app.passTime(5 * DAY_MS);
  await openDevice(app, 'xiaomiAmazfit');
  await expect(app.id('watchStep')).toHaveCount(2);
});

test('the weight card leads to the scale, which connects with its first weighing', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);
  await openCard(app, 'bmiCard');
  await app.id('merovaBmiEnabledBtn').click();
  await link(app, 'Connect a smart scale').click();
  await expect(app.id('watchStep')).toHaveCount(3);
  await link(app, 'Let us read your weight').click();
  await app.id('watchConnect').click();
  // Unlike a watch, the scale does not count as connected, or as waiting, after this button. The
  // steps stay until a weight arrives.
  await expect(app.id('watchStep')).toHaveCount(3);

  await app.phone.background();
  await app.passTime(10 * MINUTE_MS);
  // Ten minutes pass and the weighing is dated 5 minutes back, so it falls in the time the app was
  // in the background, after the scale was set up.
  const time = server.world.now().toMillis() - 5 * MINUTE_MS;
  // The weight has to be on the phone before the app resumes, because the resume is when it is
  // read.
  await app.phone.change({ weight: [{ start: time, end: time, value: 68 }] });
  await app.phone.foreground();
  await expect(app.text('Your scale is connected')).toBeVisible();
});

test('the sync reminder makes way for its explanation and returns after it', async ({ app, server }) => {
  setWatches(server, 'MEROVA', { isXiaomi: true });
  // The prompt is switched on before the app opens, since the home decides at its start whether to
  // show it.
  prompts(server).showModalSyncExternalWatchApp = true;
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);
  await link(app, 'How do I sync?').click();
  await expect(app.id('syncWatchScreen')).toBeVisible();
  // The reminder must be out of the way while its explanation is read, yet not be used up: going
  // back has to show it again.
  await expect(app.id('openWatchApp')).toBeHidden();
  await app.id('topBarBackIcon').click();
  await expect(app.id('openWatchApp')).toBeVisible();
});
