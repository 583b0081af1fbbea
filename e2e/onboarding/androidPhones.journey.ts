import { expect } from '@playwright/test';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { DEMO_PASSWORD } from '@devserver/people/members';
import type { PhoneName } from '@devserver/phones';
import { corvenaHome } from '../editions/homes';
import { expectFigure, signedInMember } from '../editions/member';
import { returnFromWalk } from '../home/merovaSetups';
import { enterEmailLogin } from '../login/steps';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';

const dialog = (app: App) => app.page.getByRole('alertdialog');
const askForSteps = (app: App) => app.id('PermissionsScreenNextBtn').click();

/** Two refusals, after which the phone asks no more. */
async function refuseForGood(app: App) {
  for (let refusals = 0; refusals < 2; refusals++) {
    await askForSteps(app);
    await app.button('Deny').click();
    await expect(dialog(app)).toContainText('אופס. אנחנו צריכים גישה לנתוני הצעדים שלך.');
    await app.button(refusals === 0 ? 'OK' : 'Close').click();
  }
}

async function allowInSettings(app: App) {
  await askForSteps(app);
  await app.button('Open settings').click();
  expect(await app.activity('settings')).toHaveLength(1);
  await app.phone.change({ permissions: { steps: 'granted' } });
  await askForSteps(app);
}

async function updatePlayServices(app: App) {
  await app.button('Update').click();
  expect(await app.activity('link')).toEqual([expect.stringContaining('id=com.google.android.gms')]);
}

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
    await app.restartBy(() => enterEmailLogin(app, DEMO_PASSWORD));
    await allow(app);
    await app.button('Not now').click();

    const member = signedInMember(server);
    const coins = member.coinsTotal;
    // Some steps have waited from before.
    await returnFromWalk(app, 4000 - ledgerOf(member, server.world).availableSteps);
    await expectFigure(corvenaHome.steps(app), 4000);
    await corvenaHome.deposit(app);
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
  await app.button('Close').click();
  await askForSteps(app);
  await updatePlayServices(app);
  await expect(app.id('PermissionsScreenNextBtn')).toBeVisible();

  const member = server.member('CORVENA_ORG');
  const { availableSteps } = ledgerOf(member, server.world);
  const now = await app.page.evaluate(() => Date.now());
  await app.phone.change({ hasHealthConnect: true, watchSteps: [{ start: now - 600_000, end: now, value: 3000 }] });
  await askForSteps(app);
  await app.button('Allow').click();
  await expect.poll(() => ledgerOf(member, server.world).availableSteps).toBe(availableSteps + 3000);
});

test('a home that cannot read the steps says so until they may be read', async ({ app }) => {
  await app.open({ os: 'steps-blocked' });
  await app.id('stepsNoticeBtn').click();
  expect(await app.activity('settings')).toHaveLength(1);
  await app.phone.change({ permissions: { steps: 'granted' } });
  await resume(app);
  await expect(app.id('stepsNotice')).toBeHidden();
});
