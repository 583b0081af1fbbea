/*
 * Checks what the app shows when served pictures fail, come late or carry their own words. Two
 * tests intercept the picture requests in the browser and keep a list of them, which tells whether
 * the app asks again; the third only changes the member's record before the app opens.
 */
import { expect } from '@playwright/test';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { test } from '../support/test';

test('a picture that cannot be had is asked for once, and ours shows in its place', async ({ app, page, server }) => {
  const requests: string[] = [];
  await page.route('**/content/broken/**', (route) => {
    requests.push(route.request().url());
    // The answer counts as a success with status 200, but its body cannot be decoded as a picture.
    return route.fulfill({ body: 'This is no picture.' });
  });
  await app.open({ settings: { CONTENT_URL: `${server.world.origin}/content/broken/` } });
  await page.getByRole('navigation').waitFor();

  // The screen is opened twice, and the second time must make do without another request for the
  // picture.
  for (const textMessage of ['Soon', 'Later']) {
    await app.goTo('MAINTENANCE_MODE', { headLine: 'Busy', textMessage });
    // Only ours is a picture of this width.
    const width = () =>
      page.evaluate(
        () => document.querySelector<HTMLImageElement>('[data-testid=maintenancePicture] img')?.naturalWidth,
      );
    await expect.poll(width).toBe(660);
    await app.phone.pressBack();
  }
  expect(requests.filter((url) => url.endsWith('maintenance_mode.png'))).toHaveLength(1);
});

test('pictures whose download broke off come once the user is back, and missing ones are let be', async ({
  app,
  page,
}) => {
  let isReachable = false;
  const brokenOff = new Set<string | undefined>();
  const missing: string[] = [];
  await page.route(/\/content\/(plates|composed)\//, (route) => {
    const file = route.request().url().split('/').at(-1);
    if (!isReachable) {
      // A set, because a file may be asked for more than once while everything is cut off.
      brokenOff.add(file);
      return route.abort();
    }
    if (file !== 'qr_icon.png') return route.continue();
    missing.push(route.request().method());
    return route.fulfill({ status: 404 });
  });
  await app.open({ os: 'ios', content: 'plates' });
  const files = ['trainings-home-button.png', 'headphone.svg'];
  await expect.poll(() => [...brokenOff]).toEqual(expect.arrayContaining([...files, 'qr_icon.png']));

  isReachable = true;
  // The first return has to bring the pictures. The second is there to show that the missing one
  // is not asked for again.
  for (let returns = 0; returns < 2; returns++) {
    await app.phone.background();
    await app.phone.foreground();
    for (const file of files) await expect(page.locator(`img[src$="${file}"]`).first()).toBeVisible();
  }
  // One `HEAD` over both returns: its 404 was enough, and no download was tried.
  expect(missing).toEqual(['HEAD']);
});

test('our words are not drawn over a poster that has its own', async ({ app, server }) => {
  Object.assign(homeOverridesOf(server.member('HALVREN')), { shouldSeeModalVorrick: true });
  await app.open({ edition: 'HALVREN', content: 'plates' });
  await expect(app.page.getByRole('img', { name: 'Operation Vorrick' })).toBeVisible();
  await expect(app.text('Operation Vorrick')).toHaveCount(0);
});
