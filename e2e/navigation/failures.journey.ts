/*
 * Breaks single parts of the app, through damaged answers, dropped calls or a lost connection, and
 * checks that the rest stays usable and that a failed screen loads again. Retries are judged by
 * the calls that reached the server as well as by the screen, since one retry too many would not
 * be visible. Failures are put in place before the step that meets them and lifted before the step
 * that should recover.
 */
import { expect } from '@playwright/test';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { onOpenModalOf } from '../carousels/steps';
import { test } from '../support/test';

/** What no text can show, whatever the screen makes of an absent one. */
const DAMAGED = { damaged: true } as unknown as string;

test.use({ hasDamagedAnswers: true });

test('a card, a popup and a screen that cannot be drawn leave the rest of the app in use', async ({ app, server }) => {
  const home = homeOverridesOf(server.member('PENDRIX'));
  // The text of the button is enough to spoil the popup; its other fields stay sound.
  home.onOpenModal = onOpenModalOf(server, { isWithOkButton: true, okText: DAMAGED });
  server.amend('screens/home/getData/v2', (answer) => {
    // Only the first card of the carousel is damaged, so CarouselItem-10-1 must vanish while its
    // neighbour 10-2 is still drawn.
    const [coupon] = answer.home.hotInPendrixCarousel ?? [];
    if (coupon) Object.assign(coupon, { businessName: DAMAGED, couponTitle: DAMAGED, title: DAMAGED });
  });

  await app.open();
  await expect(app.id('CarouselItem-10-2')).toBeVisible();
  await expect(app.id('CarouselItem-10-1')).toHaveCount(0);
  await expect(app.page.getByRole('dialog')).toHaveCount(0);

  // A sound dialog opened after the broken popup must still take the focus, close with the back
  // key and give the focus back to its button.
  await app.id('totalCoinsMiniDashboardBtn').click();
  const dialog = app.page.getByRole('dialog');
  await expect(dialog).toBeFocused();
  await app.phone.pressBack();
  await expect(dialog).toBeHidden();
  await expect(app.id('totalCoinsMiniDashboardBtn')).toBeFocused();

  await app.goTo('CHANNEL');
  await expect(app.id('failedState')).toBeVisible();
  await app.id('topBarBackIcon').click();
  await expect(app.id('home')).toBeVisible();
  // The card and the popup may fail in either order, so the pattern allows both. The screen is
  // opened last and must be logged last.
  await expect
    .poll(() => JSON.stringify(server.callsTo('logs')))
    .toMatch(/drawRow.*drawPopup.*drawScreen|drawPopup.*drawRow.*drawScreen/);
});

test('a tab that could not load tries again when the user comes back to it, and only once', async ({ app, server }) => {
  await app.open();
  for (const [tab, call] of [
    ['FindCoupons', 'screens/findCouponsNew/getData'],
    ['Community', 'screens/community/getData'],
  ] as const) {
    server.fail(call, 'drop');
    await app.id(`tabBar-${tab}`).click();
    await expect(app.id('failedState')).toBeVisible();
    await app.id('tabBar-Home').click();
    server.restore(call);
    // Counted just before the return, so that calls made by the failed visit are left out. With 2
    // calls so far, the return must bring the count to 3.
    const asked = server.callsTo(call).length;
    await app.id(`tabBar-${tab}`).click();
    await expect(app.id('failedState')).toHaveCount(0);
    await expect.poll(() => server.callsTo(call).length).toBeGreaterThan(asked);
    // The poll above ends with the first new call. A further second gives an unwanted second call
    // time to show itself before the exact count.
    await app.passTime(1000);
    expect(server.callsTo(call)).toHaveLength(asked + 1);
  }
});

test('a screen that could not load tries again when the user returns to the app', async ({ app }) => {
  await app.open();
  // A browser keeps the home drawn behind the store: with no answer by now, it would show a failure of its own.
  await app.id('CarouselItem-10-1').waitFor();
  await app.phone.change({ isOnline: false });
  await app.id('tabBar-FindCoupons').click();
  await expect(app.id('failedState')).toBeVisible();
  await app.phone.background();
  // The connection returns while the app is in the background, so that the user's return is what
  // is tested here.
  await app.phone.change({ isOnline: true });
  await app.phone.foreground();
  await expect(app.id('couponStore')).toBeVisible();
  await expect(app.id('failedState')).toHaveCount(0);
});

test('a screen that could not load tries again, once, when the connection is back', async ({ app, server }) => {
  await app.open();
  await app.id('articlesIcon').waitFor();
  await app.phone.change({ isOnline: false });
  await app.id('articlesIcon').click();
  await expect(app.id('failedState')).toBeVisible();
  await app.phone.change({ isOnline: true });
  await expect(app.id('articlesList')).toBeVisible();
  // The attempt made offline leaves no call on the server, so the single call counted here is the
  // retry.
  expect(server.callsTo('getarticles')).toHaveLength(1);
});
