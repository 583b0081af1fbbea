/*
 * Covers the questions of a first start and of a first login, on iPhones and on a phone that has
 * already refused notifications. Taps that end in a restart are wrapped in restartBy, so that the
 * checks after them read the newly started app.
 */
import { expect } from '@playwright/test';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { enterEmailLogin, enterMerovaDetails, openEmailLogin } from '../login/steps';
import { resume } from '../support/gestures';
import { test } from '../support/test';

test('an iPhone that refuses its steps is not asked for them at every start', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG', os: 'ios', phone: { permissions: { steps: 'ask' } } });
  await app.id('PermissionsScreenNextBtn').click();
  // The refusal itself restarts the app. The new start must show the tabs and not the permission
  // screen again.
  await app.restartBy(() => app.button('Deny').click());
  await expect(app.id('tabBar')).toBeVisible();
});

test('after a login, who wants notifications on a phone that asks no more is led to its settings, and need not go', async ({
  app,
}) => {
  await app.open({ user: 'none', phone: { permissions: { notifications: 'denied' } } });
  await openEmailLogin(app);
  await enterEmailLogin(app, DEMO_PASSWORD);
  await app.id('allowNotificationsBtn').click();
  await app.button('Open settings').click();
  expect(await app.activity('settings')).toHaveLength(1);
  await resume(app);
  // Nothing was changed in the settings, so the same question returns. Closing it this time must
  // be enough to finish the login.
  await app.id('allowNotificationsBtn').click();
  await app.restartBy(() => app.button('Close').click());
  await expect(app.id('home')).toBeVisible();
});

test('a Merova login on iOS asks for notifications and health data, then restarts into the home', async ({ app }) => {
  await app.open({ edition: 'MEROVA', os: 'ios', user: 'none' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app);
  await app.type('merovaOtpInput', DEMO_OTP_CODE);

  await app.id('allowNotificationsBtn').click();
  // Refusing notifications must not end the login; the health screen still follows.
  await app.button('Deny').click();

  await app.id('permissionsContinueBtn').click();
  // One press brings two questions, and only the answer to the second restarts the app.
  await app.button('Allow').click();
  await expect(app.page.getByRole('alertdialog')).toContainText('read your health data');
  await app.restartBy(() => app.button('Allow').click());
  await expect(app.id('tabBar')).toBeVisible();

  // Opened outside a login, as a route sent by the server would be, the health screen stands alone.
  await app.goTo('ALLOW_PERMISSIONS');
  await expect(app.page.getByTestId('tabBar')).toHaveCount(0);
  // Access was granted above, so continuing restarts at once, with no question to answer.
  await app.restartBy(() => app.id('permissionsContinueBtn').click());
});
