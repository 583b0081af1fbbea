import { expect } from '@playwright/test';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { eventNames } from '../support/analytics';
import { openDrawer, openFromDrawer } from '../support/drawer';
import { centreOf, resume } from '../support/gestures';
import { test } from '../support/test';

test('logging out asks first, then tells the server and restarts without the session', async ({ app, server }) => {
  await app.open();
  await openDrawer(app);
  await app.button('Log out').click();
  await app.button('Cancel').click();
  await expect(app.id('drawer')).not.toBeInViewport();
  expect(server.callsTo('screens/settings/userLoggedOut')).toHaveLength(0);
  expect(server.callsTo('screens/settings/getData')).toHaveLength(1);

  const storage = () => app.page.evaluate(() => JSON.stringify(localStorage));
  const { token } = server.member('PENDRIX');
  expect(await storage()).toContain(token);
  await openDrawer(app);
  await app.button('Log out').click();
  await app.restartBy(() => app.id('logout-confirm').click());
  // The language went with the session, and the change of direction restarts the app once more.
  await app.page.getByRole('button').first().waitFor();
  expect(server.callsTo('screens/settings/userLoggedOut')).toHaveLength(1);
  expect(await storage()).not.toContain(token);
});

test('a red dot goes with the first press, and stays gone after a restart', async ({ app }) => {
  const dot = app.id('drawer-smartWatch').getByTestId('drawer-redDot');
  await app.open();
  await openDrawer(app);
  await expect(dot).toBeVisible();
  await app.id('drawer-smartWatch').click();
  await expect(dot).toHaveCount(0);
  await app.restartBy();
  await openDrawer(app);
  await expect(dot).toHaveCount(0);
});

test('the verification mail is confirmed only once the server took it', async ({ app, server }) => {
  server.member('PENDRIX').info.isEmailVerified = false;
  server.fail('sendverification');
  await app.open();
  await openFromDrawer(app, 'verifyEmail');
  await app.sent('sendverification');
  await expect(app.id('toast')).toContainText('couldn’t send the verification email');
  await expect(app.text('Check your inbox')).toHaveCount(0);

  server.restore('sendverification');
  await app.id('drawer-verifyEmail').click();
  await app.button('Got it').click();
  await expect(app.text('Check your inbox')).toHaveCount(0);

  // The user has followed its link, and comes back to the open drawer.
  await resume(app);
  await expect(app.id('drawer-verifyEmail')).toContainText('Verified');
});

test('Merova greets by the hour at which its drawer opens, or is seen again', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await openDrawer(app);
  await expect(app.text('Good morning')).toBeVisible();
  await app.phone.pressBack();
  await app.passTime(9 * 3_600_000);
  await openDrawer(app);
  await expect(app.text('Good evening')).toBeVisible();
  await app.phone.background();
  await app.passTime(12 * 3_600_000);
  await app.phone.foreground();
  await expect(app.text('Good morning')).toBeVisible();
});

test('Tuslan marks an unverified e-mail, and its arrow closes the drawer', async ({ app, server }) => {
  server.member('TUSLAN').info.isEmailVerified = false;
  await app.open({ edition: 'TUSLAN' });
  await openDrawer(app);
  await expect(app.id('drawer-personalDetails')).toContainText('Email not verified');
  await app.id('drawer-close').click();
  await expect(app.id('drawer')).not.toBeInViewport();
});

for (const language of ['he', 'en'] as const)
  test(`“Close menu” lies beside the drawer, and all that is left beside it closes it (${language})`, async ({
    app,
  }) => {
    await app.open({ language });
    for (const place of ['middle', 'edge']) {
      await openDrawer(app);
      // Until it rests, it takes no tap so near the one that has closed it before.
      await app.passTime(600);
      const drawer = (await app.id('drawer').boundingBox())!;
      const button = (await app.page
        .getByRole('button', { name: /^(Close menu|סגירת התפריט)$/ })
        .first()
        .boundingBox())!;
      const isLeft = language === 'en';
      expect(button.x).toBeCloseTo(isLeft ? drawer.width : 0, 0);
      expect(button.width + drawer.width).toBeCloseTo(app.page.viewportSize()!.width, 0);
      const atEdge = isLeft ? button.x + 2 : button.width - 2;
      await app.page.mouse.click(place === 'edge' ? atEdge : button.x + button.width / 2, 400);
      await expect(app.id('drawer')).not.toBeInViewport();
    }
  });

test('Corvena shares its code, reports it and stays open', async ({ app, server }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openDrawer(app);
  await app.button('Invite colleagues').click();
  await expect.poll(() => app.activity('share')).toEqual([expect.stringMatching(/with the code \w+/)]);
  await expect.poll(() => eventNames(server)).toContain('referral_share_code');
  await expect(app.id('drawer')).toBeInViewport({ ratio: 0.99 });
});

test('the version row fetches an update, and its button installs it on the next return', async ({ app, server }) => {
  server.member('MEROVA').info.isCanSeeVersion = true;
  await app.open({ edition: 'MEROVA' });
  await openDrawer(app);
  await expect(app.id('drawer-version')).toContainText('App version');
  await expect(app.button('Update')).toHaveCount(0);

  await app.phone.change({ hasUpdate: true });
  await app.id('drawer-version').click();
  await expect(app.id('drawer-version')).toContainText(/Downloading package: \d+%/);
  await app.passTime(2000);
  await expect(app.id('drawer-version')).toContainText('Restart app to apply');
  await app.button('Update').click();
  await app.phone.background();
  await app.restartBy(() => app.phone.foreground());
});

for (const [row, wayBack] of [
  ['smartWatch', 'Back'],
  ['logout', 'Cancel'],
] as const)
  test(`a popup that the home brings while the menu is open waits until it is closed, and then for “${row}”`, async ({
    app,
    server,
  }) => {
    homeOverridesOf(server.member('PENDRIX')).registrationGiftPopupsParams = { shouldShowRegistrationGiftPopup: true };
    const answer = server.hold('screens/home/getData/v2');
    await app.open();
    await openDrawer(app);
    answer();
    await app.sent('getDataOnAppResume');
    await app.id(`drawer-${row}`).click();
    await app.button(wayBack).click();
    await app.page.getByRole('dialog', { name: 'A welcome gift is waiting' }).waitFor();
  });

test('a tap on its way to a row presses no other one when a row comes late', async ({ app, server }) => {
  server.member('CORVENA_ORG').info.isAdmin = true;
  const answer = server.hold('screens/settings/getData');
  await app.open({ edition: 'CORVENA_ORG' });
  await openDrawer(app);
  const { x, y } = await centreOf(app.id('drawer-giftCode'));
  await app.page.clock.pauseAt((await app.page.evaluate(() => Date.now())) + 5000);
  answer();
  await app.id('drawer-dashboard').waitFor();
  await app.page.mouse.click(x, y);
  await app.page.clock.resume();
  expect(await app.activity('share')).toEqual([]);
  await app.id('drawer-share').click();
  await expect.poll(() => app.activity('share')).toHaveLength(1);
});
