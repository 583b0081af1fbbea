import { expect } from '@playwright/test';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { test } from '../support/test';

test('an organisation’s sign-up on Android ends in the home only once the steps may be read', async ({ app }) => {
  await app.open({
    edition: 'CORVENA_ORG',
    phone: { permissions: { location: 'ask', healthStore: 'denied', steps: 'ask' } },
  });
  await expect(app.id('PermissionsScreenNextBtn')).toBeVisible();
  await app.goTo('LOCATION_PERMISSION_SCREEN');
  await app.button('Not now').click();

  await app.id('PermissionsScreenNextBtn').click();
  await expect(app.page.getByRole('alertdialog')).toContainText('אופס. אנחנו צריכים גישה ל Google Fit שלך כדי להמשיך.');
  await app.button('OK').click();
  await app.phone.pressBack();

  await app.phone.change({ permissions: { healthStore: 'granted' } });
  await app.id('PermissionsScreenNextBtn').click();
  await app.restartBy(() => app.button('Allow').click());
  await expect(app.id('tabBar')).toBeVisible();
  expect((await app.phone.read()).permissions.location).toBe('ask');
});

test('an iPhone that refuses both questions is not asked for its steps at every start', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG', os: 'ios', phone: { permissions: { location: 'ask', steps: 'ask' } } });
  await expect(app.id('PermissionsScreenNextBtn')).toBeVisible();
  await app.goTo('LOCATION_PERMISSION_SCREEN');
  await app.button('Allow location').click();
  await app.button('Deny').click();

  await app.id('PermissionsScreenNextBtn').click();
  await app.restartBy(() => app.button('Deny').click());
  await expect(app.id('tabBar')).toBeVisible();
});

test('a Merova login on iOS asks for notifications and health data, then restarts into the home', async ({ app }) => {
  await app.open({ edition: 'MEROVA', os: 'ios', user: 'none' });
  await app.goTo('LOGIN');
  await app.id('loginEmailInput').fill('demo@example.com');
  await app.id('emailLogin').locator('input[type=password]').fill(DEMO_PASSWORD);
  await app.page.keyboard.press('Enter');

  await app.id('allowNotificationsBtn').click();
  await app.button('Deny').click();

  await app.id('permissionsContinueBtn').click();
  await app.button('Allow').click();
  await expect(app.page.getByRole('alertdialog')).toContainText('read your health data');
  await app.restartBy(() => app.button('Allow').click());
  await expect(app.id('tabBar')).toBeVisible();
});

test('Merova’s two pages restart the app, and outside a login the health screen stands alone', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await app.goTo('ONBOARDING_MEROVA_STEP_1');
  await app.id('OnboardingMerovaStep1').click();
  await app.restartBy(() => app.id('OnboardingMerovaStep2').click());

  await expect(app.id('tabBar')).toBeVisible();
  await app.goTo('ALLOW_PERMISSIONS');
  await expect(app.page.getByTestId('tabBar')).toHaveCount(0);
  await app.restartBy(() => app.id('permissionsContinueBtn').click());
});
