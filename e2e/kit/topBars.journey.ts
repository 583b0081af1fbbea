/*
 * Drives the app's top bars and headers, mostly on gallery pages opened by name, and compares what
 * they show with the state behind them. Input goes through the `app` helper. Results are read from
 * the screen, and in the drawer test also from the calls that `server` has recorded. The coin
 * total is set on the server's member before the app opens, so the first figure on the bar is
 * already the chosen one.
 */
import { expect } from '@playwright/test';
import { test } from '../support/test';

for (const edition of ['PENDRIX', 'KESTRANE', 'HALVREN', 'MEROVA', 'TUSLAN'] as const) {
  test(`the top bar shows the segment's coin and follows the total in ${edition}`, async ({ app, server }) => {
    server.member(edition).coinsTotal = 900;
    await app.open({ edition, gallery: 'topBars' });
    const coins = app.id('TopBar').getByRole('img', { name: /coin/ });
    await expect(coins).toHaveText('900');
    await expect(coins.locator('img')).toHaveAttribute('src', new RegExp(edition, 'i'));

    await app.button('Earn').click();
    await expect(coins).toHaveText('1,000');
    // Both bars follow the same total. Earning lifts it from 900 to 1000.5, which this bar writes
    // in full while the other drops the fraction and shows 1,000.
    await expect(app.id('CorvenaOrgCommonTopBar').getByTestId('coinsTotal')).toHaveText('1,000.50');
  });
}

test('a title keeps its last letter for as long as it fits beside the coins', async ({ app }) => {
  await app.open({ gallery: 'topBars' });
  const title = app.id('Long title').getByRole('heading');
  const width = () => title.evaluate((element) => element.getBoundingClientRect().width);
  await app.page.setViewportSize({ width: 480, height: 740 });
  // At 480 px the title has its full width. The second viewport leaves only 170 px beside it, and
  // a title cut short there would measure narrower.
  const whole = await width();
  // Room for the title, but not in the middle.
  await app.page.setViewportSize({ width: Math.ceil(whole) + 170, height: 740 });
  expect(await width()).toBeCloseTo(whole, 1);
});

test('the burger opens the drawer, and loses its dot once Garmin and the personal details were opened', async ({
  app,
  server,
}) => {
  await app.open();
  for (const row of ['drawer-garmin', 'drawer-personalDetails']) {
    // Checked at the start of both passes, so opening the first row alone must leave the dot in
    // place.
    await expect(app.id('redDot')).toBeVisible();
    await app.button('Menu').click();
    await expect(app.id('drawer')).toBeInViewport({ ratio: 0.99 });
    await expect
      .poll(() => server.callsTo('addAnalyticsEvent'))
      .toContainEqual(
        expect.objectContaining({
          eventName: 'hamburger_click',
          extra: expect.objectContaining({ userId: server.member('PENDRIX').userId, appType: 1, segmentId: null }),
        }),
      );
    await app.id(row).click();
    await expect(app.id(row).getByTestId('drawer-redDot')).toHaveCount(0);
    await app.goTo('HOME');
  }

  // Waiting for the button proves that the bar is drawn. Without it, a count of zero would also
  // pass on an empty screen.
  await expect(app.button('Menu')).toBeVisible();
  await expect(app.id('redDot')).toHaveCount(0);
});

test('the bell counts unseen notifications until it is pressed', async ({ app }) => {
  await app.open({ edition: 'HALVREN', gallery: 'topBars' });
  await app.button('Notify').click();
  await expect(app.id('notificationsCircle')).toHaveText('1,234');
  await app.id('notificationsIcon').click();
  await expect(app.id('notificationsCircle')).toBeHidden();
});

test('the header search delivers only the last text, 60 ms after the typing, and none after a clear', async ({
  app,
}) => {
  await app.open({ gallery: 'headers' });
  const { clock, keyboard } = app.page;
  await expect(app.id('topBarSearchInput')).toBeFocused();
  // From here on, timers advance only through `runFor`, which makes the exact millisecond
  // testable.
  await clock.pauseAt((await app.page.evaluate(() => Date.now())) + 5000);

  for (const key of 'abc') {
    await keyboard.type(key);
    await clock.runFor(20);
  }
  // 20 ms have already passed since the letter c, so 39 more make 59 and nothing may arrive yet.
  // The next single millisecond completes the 60.
  await clock.runFor(39);
  await expect(app.page.getByTestId('searches')).toBeEmpty();
  await clock.runFor(1);
  await expect(app.id('searches')).toHaveText('abc');

  await keyboard.type('d');
  await app.button('Clear search').click();
  // Longer than the 60 ms delay, so a search for "abcd" that was still pending would have shown up
  // by now.
  await clock.runFor(100);
  await expect(app.id('topBarSearchInput')).toBeEmpty();
  await expect(app.id('searches')).toHaveText('abc (cleared)');
});
