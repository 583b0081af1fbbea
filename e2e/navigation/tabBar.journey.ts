/*
 * Checks the bottom bar of each listed edition: its buttons and their order, the selected tab, the
 * back key, the drawer and the marks for unseen updates. Tests are generated from tables, one for
 * each edition or language. The selected tab is read from aria-current and most buttons are found
 * by their accessible names, so the tests see the bar much as a screen reader does.
 */
import { expect } from '@playwright/test';
import type { Edition } from '@/platform/settings/types';
import type { App } from '../support/App';
import { test } from '../support/test';

const GENERIC = ['Updates', 'Store', 'Home', 'My coupons', 'Community'];
/**
 * Names stand in the order of the bar, which expectButtons compares by position. HALVREN has the
 * generic bar without its first button, Updates.
 */
const BARS: [Edition, string[]][] = [
  ['PENDRIX', GENERIC],
  ['HALVREN', GENERIC.slice(1)],
  ['MEROVA', ['Open menu', 'History', 'Home', 'Groups', 'Updates']],
  ['TUSLAN', ['My coupons', 'Home', 'My activity']],
  ['CORVENA_ORG', ['Home', 'Offers', 'Menu', 'My activity', 'Updates']],
];

const barButton = (app: App, name: string) => app.id('tabBar').getByRole('button', { name, exact: true });
const selected = (app: App) => app.id('tabBar').locator('[aria-current="page"]');

async function expectButtons(app: App, names: string[]) {
  const buttons = app.id('tabBar').getByRole('button');
  // The count comes first: comparing names alone would let an extra button at the end pass.
  await expect(buttons).toHaveCount(names.length);
  for (const [index, name] of names.entries()) await expect(buttons.nth(index)).toHaveAccessibleName(name);
}

for (const [edition, names] of BARS) {
  test(`${edition} opens on the home tab, each button shows its tab, and back returns home`, async ({ app }) => {
    await app.open({ edition });
    await expectButtons(app, names);
    await expect(selected(app)).toHaveAccessibleName('Home');

    // "Open menu" and "Menu" open something over the current tab and select none, so they are left
    // out.
    for (const name of names.filter((label) => !/menu/i.test(label))) {
      await barButton(app, name).click();
      await expect(selected(app)).toHaveAccessibleName(name);
    }
    // No list ends with Home, so the back key is pressed on another tab and has somewhere to
    // return from.
    await app.phone.pressBack();
    await expect(selected(app)).toHaveAccessibleName('Home');
  });
}

for (const [language, side] of [
  ['en', 'left'],
  ['he', 'right'],
  ['ar', 'right'],
] as const) {
  test(`in "${language}" the drawer opens from the ${side} and closes with the back key`, async ({ app, page }) => {
    await app.open({ edition: 'MEROVA', language });
    await app.id('tabBar-drawer').click();
    // Waits until the drawer has all but finished sliding in, since its position is measured next.
    await expect(app.id('drawer')).toBeInViewport({ ratio: 0.99 });
    // A drawer on the left starts at about x = 0, one on the right well beyond 10. A missing box
    // counts as 0.
    await expect.poll(async () => ((await app.id('drawer').boundingBox())?.x ?? 0) > 10).toBe(side === 'right');
    // getByRole passes over elements hidden from assistive technology, so a bar that is still
    // drawn but hidden counts as absent.
    await expect(page.getByRole('navigation')).toHaveCount(0);

    await app.phone.pressBack();
    await expect(app.id('drawer')).not.toBeInViewport({ ratio: 0.01 });
    // Compared by test id, because the accessible name changes with the language.
    await expect(selected(app)).toHaveAttribute('data-testid', 'tabBar-Home');
  });
}

test("Merova's history tab clears the dot of unseen activities", async ({ app, server }) => {
  server.member('MEROVA').info.isHasUnSeenActivities = true;
  // A home load that ended after the tap would bring the dot back.
  server.hold('screens/homeMerova/getData');
  await app.open({ edition: 'MEROVA' });
  await expect(app.id('RedCircle')).toBeVisible();
  await barButton(app, 'History').click();
  await expect(app.id('RedCircle')).toHaveCount(0);
});

test('the self-service bar counts unseen updates, and a tap clears them and is reported', async ({ app, server }) => {
  const { info, userId, segmentId } = server.member('CORVENA_ORG');
  Object.assign(info, { isHasUnSeenActivities: true, unSeenActivitiesCount: 1204 });
  // This flag in the start data swaps the usual bar for the self-service one, so it must be set
  // before the app opens.
  server.amend('getAppStartData', (answer) => (answer.showSelfServiceBottomBar = true));
  await app.open({ edition: 'CORVENA_ORG' });
  await expectButtons(app, ['Updates', 'My activity', 'Home', 'Menu']);
  await expect(barButton(app, 'Updates')).toContainText('1,204');

  await barButton(app, 'Updates').click();
  await expect(barButton(app, 'Updates')).not.toContainText('1,204');
  // Other events may be recorded too, so the test looks for this one among them instead of
  // comparing the whole list.
  await expect
    .poll(() => server.callsTo('addAnalyticsEvent'))
    .toContainEqual(expect.objectContaining({ eventName: 'bottom_bar_updates', extra: { userId, segmentId } }));
});

test('a double tap on the back arrow goes back once', async ({ app }) => {
  await app.open();
  await app.id('articlesIcon').click();
  await app.id('articleCard-1').click();
  await app.id('articleContent').waitFor();
  // The delay is the time between press and release in each click. The second tap must not leave
  // the article list as well.
  await app.button('Back').dblclick({ delay: 60 });
  await expect(app.id('articleContent')).toHaveCount(0);
  await expect(app.id('articleCard-1')).toBeVisible();
  // This time the first tap leads home, and the second falls on whatever lies there in the arrow's
  // place.
  await app.button('Back').dblclick({ delay: 60 });
  // The home's menu, which lies there, would cover it.
  await app.id('articlesIcon').click();
  await expect(app.id('articleCard-1')).toBeVisible();
});

test('the keyboard never reaches a tab or a drawer that is out of view', async ({ app, page }) => {
  await app.open({ edition: 'TUSLAN' });
  await barButton(app, 'My coupons').click();
  await barButton(app, 'My activity').click();
  await expect(selected(app)).toHaveAccessibleName('My activity');

  // Shift+Tab walks the focus backwards from the page's end or the current button. The check
  // follows every press, so a single stop inside a hidden part is enough to fail.
  for (let presses = 0; presses < 12; presses++) {
    await page.keyboard.press('Shift+Tab');
    expect(await page.locator('[aria-hidden="true"] :focus').count()).toBe(0);
  }
});

test("the bar stands right above the phone's own bottom bar", async ({ app, page }) => {
  // The inset is set through the DevTools protocol, which only Chromium offers.
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 34 } });
  await app.open({ os: 'ios' });
  // In a window 800 high, a bar that ends at 766 leaves a gap of 34, the inset set above.
  const gapBelow = () => app.id('tabBar').evaluate((bar) => innerHeight - bar.getBoundingClientRect().bottom);
  await expect.poll(gapBelow).toBe(34);
});
