import { expect } from '@playwright/test';
import { MAINTENANCE } from '../startup/maintenance';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';

const LINK = 'pendrixapp://joingroup?Sunrise-Walkers';
const JOIN = 'screens/searchGroups/joinGroup/v2';

const expectGroup = (app: App, groupId: number | string) =>
  expect(app.id(`circle-${groupId}`)).toHaveAttribute('aria-selected', 'true');

test('an invitation that got through at the second tap is not followed again once the group was left', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('tabBar-Community').waitFor();
  server.fail(JOIN, 'drop');
  await app.phone.openLink(LINK);
  await expect(app.text(/^We couldn’t reach the server/)).toBeVisible();
  server.restore(JOIN);
  await app.phone.openLink(LINK);
  await expectGroup(app, 12);
  await app.id('groupDetails').click();
  await app.button('Leave group').click();
  await app.button('Leave').click();
  await expectGroup(app, 'ALL_APP_USERS');

  server.calls.length = 0;
  await app.restartBy();
  // The home looks for invitations before it loads.
  await app.sent('screens/home/getData/v2');
  expect(server.callsTo(JOIN)).toEqual([]);
});

test('whoever returns to an iPhone’s app by an invitation joins the group, and their steps arrive', async ({
  app,
  server,
}) => {
  await app.open({ os: 'ios' });
  await app.id('tabBar-Community').waitFor();
  await app.phone.background();
  await app.phone.walk(3456, 30);
  await app.passTime(600_000);
  let brokenUntil: number | undefined;
  // An iPhone ends an app's connections while it is away, and the first calls after a return fall into them.
  await app.page.route(/\/(api|locator)/, (route) => {
    if (route.request().method() !== 'POST') return route.fallback();
    brokenUntil ??= Date.now() + 300;
    return Date.now() < brokenUntil ? route.abort('connectionreset') : route.fallback();
  });
  server.calls.length = 0;
  await app.phone.openLink(LINK);
  await app.phone.foreground();
  await expectGroup(app, 12);
  await app.sent('screens/home/syncStepsBuckets');
});

test('an invitation tapped during maintenance is followed once that is over', async ({ app, server }) => {
  await app.open();
  await app.sent('screens/home/getData/v2');
  server.maintenance = MAINTENANCE;
  await resume(app);
  await expect(app.text('Back by noon')).toBeVisible();
  await app.phone.openLink(LINK);
  server.maintenance = undefined;
  await resume(app);
  await expectGroup(app, 12);
});

test('an update that waits restarts nothing when a link or a notification brings the user back', async ({ app }) => {
  await app.open({ phone: { hasUpdate: true } });
  await expect.poll(async () => (await app.phone.read()).hasUpdate).toBe(false);
  const notificationDetails = JSON.stringify({ type: 'GROUP', groupId: 10, notificationId: 1 });

  for (const [groupId, arrive] of [
    [12, () => app.phone.openLink(LINK)],
    [10, () => app.phone.deliverPush({ notificationDetails })],
  ] as const) {
    await app.phone.background();
    await app.passTime(600_000);
    await arrive();
    await app.phone.foreground();
    await app.passTime(3000);
    await expectGroup(app, groupId);
  }

  // Nor does it close the page that the user returns to.
  await app.phone.background();
  await app.passTime(600_000);
  await app.phone.foreground();
  await app.passTime(3000);
  await expectGroup(app, 10);

  await app.phone.pressBack();
  await app.phone.background();
  await app.passTime(600_000);
  await app.restartBy(() => app.phone.foreground());
});
