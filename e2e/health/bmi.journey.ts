import { expect } from '@playwright/test';
import { ledgerOf } from '@devserver/features/health/ledger';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

test('the calculator leads to the results, whose back arrow leads home', async ({ app, server }) => {
  await app.open();
  await openFromDrawer(app, 'bmi');
  await app.retype('bmi-height', '49');
  await app.retype('bmi-weight', '');
  await app.id('bmiSubmit').click();
  await expect(app.text('Enter a height from 50 to 250 cm')).toBeVisible();

  await app.retype('bmi-height', '170');
  await app.type('bmi-weight', '70');
  await app.id('bmiSubmit').click();
  await expect(app.id('bmiChart')).toBeVisible();
  expect(server.callsTo('screens/bmi/updateBmiStats')).toEqual([
    { physicalStats: { weight: 70, height: 170, bmi: 24.2 }, gender: 1, birthYear: 1990 },
  ]);
  await expect(app.id('bmiScale')).toHaveAccessibleName('A BMI of 24.2: Healthy');

  await app.id('bmiPeriod-LAST_YEAR').click();
  await expect.poll(() => server.callsTo('screens/bmiResults/getScreenData').at(-1)).toEqual({ period: 'LAST_YEAR' });
  await app.id('bmiResultsBackBtn').click();
  await expect(app.id('tabBar')).toBeVisible();
  await expect(app.id('bmiSubmit')).toBeHidden();
});

test('a first BMI earns a bonus, which an iPhone speaks aloud, and has no chart yet', async ({ app, server }) => {
  ledgerOf(server.member('HALVREN'), server.world).clear();
  await app.open({ edition: 'HALVREN', os: 'ios' });
  await openFromDrawer(app, 'bmi');
  await app.retype('bmi-weight', '');
  await app.id('bmiSubmit').click();
  await app.type('bmi-weight', '64');
  await app.id('bmiSubmit').click();

  await expect(app.id('bmiBanner')).toContainText('20 coins, on us');
  expect(await app.activity('announcement')).toEqual([expect.stringContaining('weight'), '20 coins, on us']);
  await expect(app.id('bmiEmptyState')).toBeVisible();
  await expect(app.id('bmiPeriod-LAST_YEAR')).toBeHidden();
  await app.id('bmiResultsPopupBtn').click();
  await expect(app.id('bmiBanner')).toBeHidden();
});
