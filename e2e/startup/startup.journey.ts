/*
 * Follows the app from its start to the first usable screen, and through restarts, resumes, links
 * and failures. A start asks the locator first and then for the start data, and each of these can
 * fail, hang or report maintenance. The tests prepare this on the server before app.open, then
 * read its log of calls to see what the app sent. A visible home tab is the usual sign that a
 * start has succeeded. Whatever was made to fail has to be restored before the app tries again.
 */
import { expect } from '@playwright/test';
import type { Backend } from '@devserver/api/Backend';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';
import { MAINTENANCE } from './maintenance';

const DEVICE_HEADERS = [
  'device-id',
  'js-version',
  'time-zone',
  'app-type',
  'client-session',
  'native-version',
  'os',
  'os-version',
];

const homeTab = (app: App) => app.page.getByRole('navigation').getByRole('button', { name: /home/i });
/**
 * Log messages can be sent at any moment, so they are left out; otherwise checks on the order or
 * the exact list of calls would depend on chance.
 */
const namesOfCalls = (server: Backend) => server.calls.map(({ name }) => name).filter((name) => name !== 'logs');

async function readFirstInstallTime(app: App): Promise<string> {
  // The key contains the edition's name, so this finds the record of a TUSLAN app and of no other
  // edition.
  const record = await app.page.evaluate(() => localStorage.getItem('TUSLAN/storage/USER_INFO'));
  return JSON.parse(record ?? '{}').firstInstallTime;
}

// The phone speaks English in both rows and no language is chosen, yet MEROVA is expected right to
// left and CORVENA_ORG left to right: here the edition decides the direction.
for (const [edition, direction, appType] of [
  ['MEROVA', 'rtl', 4],
  ['CORVENA_ORG', 'ltr', 6],
] as const) {
  test(`a first start of ${edition} finds the server and is laid out ${direction}`, async ({ app, server }) => {
    await app.open({ edition, user: 'none', language: undefined, phone: { locale: 'en-US' } });

    // Push is switched off as the entry screen is chosen, after any restart for the direction.
    await expect(async () => expect(await app.activity('pushEnabled')).toEqual(['false'])).toPass();
    await expect(app.page.locator('html')).toHaveAttribute('dir', direction);
    if (edition === 'MEROVA') await expect(app.id('landingMerova')).toBeVisible();
    // Only the first two calls have a fixed order, so the rest of the log is not compared.
    expect(namesOfCalls(server).slice(0, 2)).toEqual(['locator', 'getAppStartData']);
    expect(server.callsTo('locator')[0]).toEqual({ appType, environmentType: 'development' });
    expect(await app.sent('getAppStartData')).toMatchObject({ deviceInfo: { locales: [{ languageCode: 'en' }] } });
  });
}

test('the phone’s own picture covers the app until there is something to see', async ({ app, server }) => {
  const splash = app.page.locator('#splash');
  // The start data is held before the app opens, which keeps the start unfinished for as long as
  // the splash has to be checked.
  const release = server.hold('getAppStartData');
  await app.open({ edition: 'HALVREN' });
  await app.sent('getAppStartData');
  await expect(splash).toBeVisible();
  release();
  await expect(homeTab(app)).toBeVisible();
  await expect(splash).toBeHidden();

  // After a failed start, the next try has a picture of its own.
  server.fail('getAppStartData');
  await app.restartBy();
  await expect(app.button('Try again')).toBeVisible();
  await expect(splash).toBeHidden();
});

test('a restart opens the home, with the session and the device headers', async ({ app, server }) => {
  await app.open({ edition: 'TUSLAN' });
  await expect(homeTab(app)).toBeVisible();
  const firstInstallTime = await readFirstInstallTime(app);
  await app.restartBy();
  await expect(homeTab(app)).toBeVisible();
  // The time of the first install has to survive a restart; a new one would mean that the restart
  // was taken for an installation.
  expect(await readFirstInstallTime(app)).toMatch(firstInstallTime);

  const { token, userId, segmentId } = server.member('TUSLAN');
  // The first start has sent the same call, so the last one in the log is taken: that is the call
  // of the restart.
  const headers = server.calls.findLast(({ name }) => name === 'getAppStartData')?.headers ?? {};
  expect(headers.authorization).toBe(`Bearer ${token}`);
  expect(Object.keys(headers)).toEqual(expect.arrayContaining(DEVICE_HEADERS));
  // At the restart the locator is told the member's segment and language, which a first start does
  // not know yet.
  expect(server.callsTo('locator').at(-1)).toMatchObject({ segmentId, language: 'en' });
  expect(await app.activity('pushUser')).toContain(String(userId));
});

for (const call of ['locator', 'getAppStartData'] as const) {
  test(`a failed "${call}" can be tried again`, async ({ app, server }) => {
    // Dropping the connection gives the message about connecting. A failure answered by the server
    // itself has another text, which the next test checks.
    server.fail(call, 'drop');
    await app.open();
    await expect(app.text('We couldn’t connect')).toBeVisible();

    // Restored before the tap, or the second try would fail like the first.
    server.restore(call);
    await app.button('Try again').click();
    await expect(homeTab(app)).toBeVisible();
  });
}

test('a start that the server fails does not blame the connection, and an expired login can be left', async ({
  app,
  server,
}) => {
  server.fail('getAppStartData');
  await app.open();
  await expect(app.text(/^Something went wrong on our side/)).toBeVisible();
  await expect(app.text('We couldn’t connect')).toBeHidden();
  // A 401 replaces the earlier failure, so the same button now leads to the message about an
  // expired login, where logging out is offered.
  server.fail('getAppStartData', 401);
  await app.button('Try again').click();
  await expect(app.text(/^Your login has expired/)).toBeVisible();
  server.restore('getAppStartData');
  await app.restartBy(() => app.button('Log out').click());
  await expect(app.id('landing')).toBeVisible();
});

test('a start without a connection goes on once there is one', async ({ app }) => {
  await app.open({ phone: { isOnline: false } });
  await expect(app.text('We couldn’t connect')).toBeVisible();
  // Nothing is tapped after this: the return of the connection alone must set the start going
  // again.
  await app.phone.change({ isOnline: true });
  await expect(homeTab(app)).toBeVisible();
});

test('until a language is chosen the app speaks the phone’s: in maintenance, after a failure, and then', async ({
  app,
  server,
}) => {
  // Both troubles are prepared at once. Maintenance is learnt from the locator, before the start
  // data is asked for, so its screen comes first and the failure shows after the resume.
  server.maintenance = MAINTENANCE;
  server.fail('getAppStartData');
  await app.open({ user: 'none', language: undefined, phone: { locale: 'en-US', simCountry: 'us' } });
  await expect(app.text('Back by noon')).toBeVisible();
  server.maintenance = undefined;
  await resume(app);
  await app.button('Try again').waitFor();

  server.restore('getAppStartData');
  // No name is given, so this works only while the button for trying again is the one button on
  // the screen.
  await app.page.getByRole('button').click();
  await expect(async () => expect(await app.activity('pushEnabled')).toEqual(['false'])).toPass();
  await expect(app.page.locator('html')).toHaveAttribute('dir', 'ltr');
});

test('a failed lookup of the installing organisation can be tried again', async ({ app, server }) => {
  server.fail('getSegmentByOrganizationCode');
  // The referrer stands for the code of the organisation through which the app was installed, and
  // looking it up is part of this start.
  await app.open({ user: 'none', phone: { installReferrer: '1010' } });
  await expect(app.text('Oops, we stumbled')).toBeVisible();

  server.restore('getSegmentByOrganizationCode');
  await app.button('Try again').click();
  // One call comes from the start and one from the second try.
  await expect.poll(() => server.callsTo('getSegmentByOrganizationCode')).toHaveLength(2);
  await expect(app.text('Oops, we stumbled')).toBeHidden();
});

test('maintenance at the start shows only its screen, until a resume finds it over', async ({ app, server }) => {
  server.maintenance = MAINTENANCE;
  await app.open({ os: 'ios' });
  await expect(app.text('Back by noon')).toBeVisible();
  await expect(app.id('maintenanceMode'), 'an iPhone cannot close the app').toHaveCount(0);
  await app.button('Contact support').click();
  await expect.poll(() => app.activity('link')).toEqual(['mailto:help@example.com']);
  // The list is compared in full: during maintenance the app must stop after the locator and not
  // go on to the start data.
  expect(namesOfCalls(server)).toEqual(['locator']);

  server.maintenance = undefined;
  await resume(app);
  await expect(homeTab(app)).toBeVisible();
});

test('a resume begins and ends maintenance, and tries a busy server again', async ({ app, server }) => {
  await app.open();
  await expect(homeTab(app)).toBeVisible();

  server.maintenance = MAINTENANCE;
  await resume(app);
  await expect(app.text('Back by noon')).toBeVisible();
  await expect(homeTab(app)).toBeHidden();

  server.maintenance = undefined;
  // The answer is changed in place, so the rest of the home's data stays as it was and only the
  // busy flag and the headline are added.
  server.amend('screens/home/getData/v2', (answer) =>
    Object.assign(answer, { isPreventActionDueLoad: true, headLine: 'We are very busy' }),
  );
  await resume(app);
  await expect(app.text('We are very busy')).toBeVisible();

  server.restore('screens/home/getData/v2');
  await resume(app);
  await expect(homeTab(app)).toBeVisible();
  // Four screens came and went, but the start data was fetched once. A resume has to repair the
  // app without starting it anew.
  expect(server.callsTo('getAppStartData')).toHaveLength(1);
});

test('leaving sends the metrics, and returning refreshes and reports the phone', async ({ app, server }) => {
  await app.open();
  await expect(homeTab(app)).toBeVisible();

  await app.phone.background();
  await app.sent('addPerformanceMetrics/v2');
  // The log is emptied while the app is in the background, so that the checks below can be met
  // only by calls made on returning.
  server.calls.length = 0;
  await app.phone.foreground();

  expect(await app.sent('getDataOnAppResume')).toMatchObject({ deviceParameters: { os: 'android', stepSensor: true } });
  await expect
    .poll(() => server.callsTo('addAnalyticsEvent'))
    .toContainEqual(expect.objectContaining({ eventName: 'app_opened' }));
  expect(namesOfCalls(server)).toEqual(expect.arrayContaining(['locator', 'screens/home/getSyncStepsBucketParams']));
});

test('a join link joins its group', async ({ app }) => {
  await app.open();
  await expect(homeTab(app)).toBeVisible();
  await app.phone.openLink('pendrixapp://joingroup?Sunrise-Walkers');
  expect(await app.sent('screens/searchGroups/joinGroup/v2')).toEqual({ joinGroupToken: 'Sunrise-Walkers' });
  // The joined group has number 12, and its circle on the home must be the selected one.
  await expect(app.id('circle-12')).toHaveAttribute('aria-selected', 'true');
});

test('Merova, started by a join link, passes its loading screen and opens the group', async ({ app, server }) => {
  server.amend('getAppStartData', (answer) => (answer.isLoadingScreen = true));
  await app.open({ edition: 'MEROVA', phone: { openingLink: 'merovaapp://joingroup?Sunrise-Walkers' } });
  await expect(app.id('loadingScreen')).toBeVisible();
  // Lets enough of the app's time pass for the loading screen to end by itself.
  await app.passTime(2500);

  await expect(app.page.getByRole('heading', { name: 'Sunrise Walkers' })).toBeVisible();
  // The link was there before the app was ready, and must still lead to exactly one request to
  // join: neither lost behind the loading screen nor repeated after it.
  expect(server.callsTo('screens/searchGroups/joinGroup/v2')).toEqual([{ joinGroupToken: 'Sunrise-Walkers' }]);
});

test('old Play services ask for an update', async ({ app }) => {
  await app.open();
  await expect(homeTab(app)).toBeVisible();
  await app.phone.sendNativeEvent('OldPlayServices');
  await app.button('Update').click();
  await expect.poll(() => app.activity('link')).toEqual([expect.stringContaining('com.google.android.gms')]);
});

test('the end of a programme leads only to a logout', async ({ app, server }) => {
  homeOverridesOf(server.member('PENDRIX')).programFinishedDate = '2026-06-01';
  await app.open();
  await expect(app.text('We’ve reached the finish line')).toBeVisible();
  // The back key must not lead past this screen. The tap on its button below would fail if it did.
  await app.phone.pressBack();

  await app.restartBy(() => app.id('blockSegmentBtn').click());
  // The app has already made this call once, so a second one is awaited before its headers are
  // read; otherwise the old call, still with its login, might be examined.
  await expect.poll(() => server.callsTo('getAppStartData').length).toBeGreaterThan(1);
  expect(server.calls.findLast(({ name }) => name === 'getAppStartData')?.headers.authorization).toBeUndefined();
});

test.describe('a programme that was called finished by mistake', () => {
  for (const [edition, home] of [
    ['PENDRIX', 'home'],
    ['TUSLAN', 'stepsConversion'],
    ['CORVENA_ORG', 'home'],
  ] as const) {
    test(`opens again on a return in ${edition}`, async ({ app, server }) => {
      // This is the server's own record and not a copy, so deleting the date further down takes
      // effect in the next answer without restarting anything.
      const record = homeOverridesOf(server.member(edition));
      record.programFinishedDate = '2026-06-01';
      await app.open({ edition });
      await expect(app.id('blockSegmentBtn')).toBeVisible();
      // The first resume comes while the programme is still over, and has to leave the screen in
      // place. That shows that the second one opens the app because of the changed record and not
      // merely because of the return.
      await resume(app);
      await expect(app.id('blockSegmentBtn')).toBeVisible();

      delete record.programFinishedDate;
      await resume(app);
      await expect(app.id(home)).toBeVisible();
      await expect(app.id('blockSegmentBtn')).toBeHidden();
    });
  }
});
