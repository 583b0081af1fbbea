/*
 * Walks through the step permission on Android phones that differ in sensors, Health Connect, Play
 * services and earlier refusals. Small helpers answer the dialogs, and the table of roads combines
 * them, one road for each phone, into a login that ends with a deposit. The later tests start from
 * a home or a permission screen that has no steps to count and follow the notice to its way out.
 * Changes to the phone stand for what a user does outside the app, so the app is asked again or
 * resumed after them.
 */
import { expect } from '@playwright/test';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { DEMO_PASSWORD } from '@devserver/people/members';
import type { PhoneName } from '@devserver/phones';
import { corvenaHome } from '../editions/homes';
import { expectFigure, signedInMember } from '../editions/member';
import { returnFromWalk } from '../home/merovaSetups';
import { enterEmailLogin, enterMerovaDetails } from '../login/steps';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';

const dialog = (app: App) => app.page.getByRole('alertdialog');
const askForSteps = (app: App) => app.id('PermissionsScreenNextBtn').click();

/** Two refusals, after which the phone asks no more. */
async function refuseForGood(app: App) {
  // The first refusal is closed with "OK" and can be followed by another question. The second
  // offers "Close", and from then on only the settings help.
  for (let refusals = 0; refusals < 2; refusals++) {
    await askForSteps(app);
    await app.button('Deny').click();
    await expect(dialog(app)).toContainText('Oops. We need access to your step data.');
    await app.button(refusals === 0 ? 'OK' : 'Close').click();
  }
}

/**
 * Works only on a phone that no longer asks, where the button leads to the settings. Granting
 * there is not enough: the last line presses the button again so that the app goes on.
 */
async function allowInSettings(app: App) {
  await askForSteps(app);
  await app.button('Open settings').click();
  // Expects exactly one visit to the settings so far, so it can run once in a test.
  expect(await app.activity('settings')).toHaveLength(1);
  await app.phone.change({ permissions: { steps: 'granted' } });
  await askForSteps(app);
}

/**
 * Only follows the link to Play services. The caller decides whether the update then takes place.
 */
async function updatePlayServices(app: App) {
  await app.button('Update').click();
  expect(await app.activity('link')).toEqual([expect.stringContaining('id=com.google.android.gms')]);
}

async function denyNotifications(app: App) {
  await expect(dialog(app)).toContainText('send you notifications');
  await app.button('Deny').click();
}

/**
 * Every road starts on the permission screen and must end with the steps allowed, because the
 * question about notifications is expected straight after it.
 */
const roads: [phone: PhoneName, what: string, allow: (app: App) => Promise<void>][] = [
  [
    'android',
    'two refusals and a change of mind in the settings',
    async (app) => {
      await refuseForGood(app);
      await allowInSettings(app);
    },
  ],
  [
    'no-health-connect',
    'one question',
    async (app) => {
      await askForSteps(app);
      await app.button('Allow').click();
    },
  ],
  [
    'old-play-services',
    'an update',
    async (app) => {
      // The question about the update is already open on arrival, so nothing is pressed before it.
      await updatePlayServices(app);
      await app.phone.change({ hasCurrentPlayServices: true });
      await askForSteps(app);
      await app.button('Allow').click();
    },
  ],
  ['steps-blocked', 'its settings', allowInSettings],
];

for (const [phone, what, allow] of roads) {
  test(`${phone}: from a first start, by way of ${what}, to a deposit`, async ({ app, server }) => {
    await app.open({ edition: 'CORVENA_ORG', user: 'none', os: phone });
    await app.id('firstLoginBtnCorvena').click();
    await app.id('emailBtnCorvena').click();
    // The login ends in a restart, and the permission screen belongs to the new start. Waiting for
    // the restart keeps the next taps from reaching the old page.
    await app.restartBy(() => enterEmailLogin(app, DEMO_PASSWORD));
    await allow(app);
    await denyNotifications(app);
    await app.button('Not now').click();

    const member = signedInMember(server);
    // Read before the deposit, as the final balance is compared with it.
    const coins = member.coinsTotal;
    // Some steps have waited from before.
    await returnFromWalk(app, 4000 - ledgerOf(member, server.world).availableSteps);
    // The walk only fills up what had waited: with 1500 steps available it adds 2500, so each road
    // reaches 4000.
    await expectFigure(corvenaHome.steps(app), 4000);
    await corvenaHome.deposit(app);
    // 4000 steps bring 40 coins, one for each 100.
    await expectFigure(corvenaHome.balance(app), coins + 40);
  });
}

test('with old Play services a watch’s steps still arrive, and with no source at all the update is the way out', async ({
  app,
  server,
}) => {
  await app.open({
    edition: 'CORVENA_ORG',
    os: 'old-play-services',
    phone: { hasHealthConnect: false, permissions: { steps: 'ask' } },
  });
  // The update is put off at first. With no other source of steps, asking for them must lead back
  // to it.
  await app.button('Close').click();
  await askForSteps(app);
  await updatePlayServices(app);
  await expect(app.id('PermissionsScreenNextBtn')).toBeVisible();

  const member = server.member('CORVENA_ORG');
  // Taken out as a number before the watch's steps arrive; the poll below reads the ledger afresh
  // each time.
  const { availableSteps } = ledgerOf(member, server.world);
  // The page's clock is read because it may differ from that of the test. The watch's 3000 steps
  // then fill the last 600,000 ms, or ten minutes.
  const now = await app.page.evaluate(() => Date.now());
  await app.phone.change({ hasHealthConnect: true, watchSteps: [{ start: now - 600_000, end: now, value: 3000 }] });
  await askForSteps(app);
  await app.button('Allow').click();
  await expect.poll(() => ledgerOf(member, server.world).availableSteps).toBe(availableSteps + 3000);
});

test('a home that stays at 0, with old Play services and no watch, leads to the update', async ({ app }) => {
  await app.open({ os: 'old-play-services' });
  await app.button('Allow').click();
  await app.button('Close').click();
  await app.id('stepsNoticeBtn').click();
  expect(await app.activity('link')).toEqual([expect.stringContaining('id=com.google.android.gms')]);
  await app.phone.change({ hasCurrentPlayServices: true });
  // The update happens outside the app, so the notice is checked after a return to it.
  await resume(app);
  await expect(app.id('stepsNotice')).toBeHidden();
});

test('a home that stays at 0 for want of a step sensor leads to the watches, and one that counts ends the notice', async ({
  app,
}) => {
  await app.open({ edition: 'HALVREN', os: 'no-step-sensor' });
  await app.id('stepsNotice').getByText('no step counter').waitFor();
  await app.id('closeActualSteps').click();
  await app.id('stepsNoticeBtn').click();
  expect(await app.phone.readRoute()).toBe('SMART_WATCH');

  const now = await app.page.evaluate(() => Date.now());
  // The permission granted is the one for Health Connect, not for the phone's own steps: this
  // phone has no sensor, and its steps come from the watch.
  await app.phone.change({
    permissions: { healthConnectSteps: 'granted' },
    watchSteps: [{ start: now - 600_000, end: now, value: 3000 }],
  });
  await app.phone.pressBack();
  await resume(app);
  await expect(app.id('stepsNotice')).toBeHidden();
});

test('Merova: whoever closes or refuses every question in Hebrew gets home, and from there back to the steps', async ({
  app,
}) => {
  await app.open({ edition: 'MEROVA', user: 'none', language: 'he' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app);
  await app.type('merovaOtpInput', DEMO_OTP_CODE);
  await app.id('allowNotificationsBtn').click();
  // Refusing notifications still completes the login, and the app restarts into the home.
  await app.restartBy(() => app.button('Deny').click());

  await expect(dialog(app)).toContainText('read your steps');
  await app.page.keyboard.press('Escape');
  // The phone asks again, although a question closed by the back key looks like a refusal for good.
  await app.id('stepsNotice').getByText('להגדרות').click();
  await app.button('Deny').click();
  // After one real refusal the phone may ask again, so the notice now offers the question itself.
  await app.id('stepsNotice').getByText('אישור').click();
  await app.button('Deny').click();
  // The second refusal is final. The same words that brought up a question before now do open the
  // settings.
  await app.id('stepsNotice').getByText('להגדרות').click();
  expect(await app.activity('settings')).toHaveLength(1);
  await app.phone.change({ permissions: { steps: 'granted' } });
  await resume(app);
  await expect(app.id('stepsNotice')).toBeHidden();
});
