import { expect } from '@playwright/test';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { test } from '../support/test';

test('a picture that cannot be had is asked for once, and ours shows in its place', async ({ app, page, server }) => {
  const requests: string[] = [];
  await page.route('**/content/broken/**', (route) => {
    requests.push(route.request().url());
    return route.fulfill({ body: 'This is no picture.' });
  });
  await app.open({ settings: { CONTENT_URL: `${server.world.origin}/content/broken/` } });
  await page.getByRole('navigation').waitFor();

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

test('our words are not drawn over a poster that has its own', async ({ app, server }) => {
  Object.assign(homeOverridesOf(server.member('HALVREN')), { shouldSeeModalVorrick: true });
  await app.open({ edition: 'HALVREN', content: 'plates' });
  await expect(app.page.getByRole('img', { name: 'Operation Vorrick' })).toBeVisible();
  await expect(app.text('Operation Vorrick')).toHaveCount(0);
});
