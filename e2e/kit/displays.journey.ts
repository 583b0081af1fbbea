/*
 * Checks the kit's carousels, endless rows, charts, pagers and other displays by moving them and
 * reading where things end up. The tests that depend on direction run in English and in Hebrew,
 * with distances multiplied by `onward`, so one body covers both ways of reading. Two drag helpers
 * supply mouse and touch input, and positions are compared by the centres of elements. The
 * impression tests read the app's stored user record instead of the screen.
 */
import { expect, type Locator } from '@playwright/test';
import type { PerformanceMetric } from '@/core/metrics/contract';
import type { App } from '../support/App';
import { centreOf } from '../support/gestures';
import { test } from '../support/test';

/**
 * The path is laid evenly about the element's centre: a distance of -200 starts 100 pixels right
 * of it and ends 100 left. The move is split into ten steps so that the page sees a drag and not a
 * jump.
 */
async function dragWithMouse(element: Locator, distance: number) {
  const { mouse } = element.page();
  const { x, y } = await centreOf(element);
  await mouse.move(x - distance / 2, y);
  await mouse.down();
  await mouse.move(x + distance / 2, y, { steps: 10 });
  await mouse.up();
}

/**
 * Sends raw touch events over the DevTools protocol, which ties it to Chromium. Step 0 puts the
 * finger down half the distance before the centre, steps 1 to 10 move it to half the distance
 * after, and the closing `touchEnd` must carry no points.
 */
async function dragWithFinger(element: Locator, distance: number) {
  const { x, y } = await centreOf(element);
  const browser = await element.page().context().newCDPSession(element.page());
  for (let step = 0; step <= 10; step++) {
    const touchPoints = [{ x: x + distance * (step / 10 - 0.5), y }];
    await browser.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints });
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function expectCentred(app: App, slide: string) {
  await expect(app.button(slide)).toBeVisible();
  // Polled because the slide may still be gliding, and rounded so that fractions of a pixel do not
  // matter.
  await expect.poll(async () => Math.round((await centreOf(app.button(slide))).x)).toBe(195);
}

// `onward` is the way of reading along the screen's x axis.
const directions = [
  { language: 'en', onward: 1, nextKey: 'ArrowRight' },
  { language: 'he', onward: -1, nextKey: 'ArrowLeft' },
] as const;

for (const { language, onward, nextKey } of directions) {
  test(`a carousel moves by mouse, finger, keys and dots, and a drag presses nothing (${language})`, async ({
    app,
  }) => {
    await app.open({ gallery: 'pagers', language });
    const cards = app.page.getByRole('group', { name: 'Cards' });
    await expectCentred(app, 'Walk');

    // Pulls towards the slide before the first, which does not exist, so the carousel must settle
    // back on the same one.
    await dragWithMouse(cards, 200 * onward);
    await expectCentred(app, 'Walk');
    await dragWithMouse(cards, -200 * onward);
    await expectCentred(app, 'Earn');
    await dragWithFinger(cards, -200 * onward);
    await expectCentred(app, 'Spend');
    await cards.press(nextKey);
    await expectCentred(app, 'Give');
    await app.id('Carousel').getByRole('tab').first().click();
    await expectCentred(app, 'Walk');

    // No drag may have counted as a press. The real click below shows that the text does appear
    // when a card is pressed.
    await expect(app.text('pressed')).toHaveCount(0);
    await app.button('Walk').click();
    await expect(app.text('Walk: pressed')).toBeVisible();
  });

  test(`a dragged row asks for its next page (${language})`, async ({ app }) => {
    await app.open({ gallery: 'lists', language });
    const row = app.id('Endless row');
    await expect(row.getByText('Offer 1')).toBeInViewport();
    await expect(row.getByText('Offer 7')).toHaveCount(0);

    await dragWithMouse(row, -340 * onward);
    await dragWithMouse(row, -340 * onward);
    await expect(row.getByText('Offer 6')).toBeInViewport();
    // The second page holds offers 7 to 12. The absence of offer 13 shows that the two drags asked
    // for one page and not two.
    await expect(row.getByText('Offer 12')).toBeAttached();
    await expect(row.getByText('Offer 13')).toHaveCount(0);
  });

  test(`charts and the period pager run in the reading direction (${language})`, async ({ app }) => {
    // In Hebrew the later element lies further left, so the difference is negative, and
    // multiplying by -1 makes it positive again.
    const isBefore = async (first: Locator, second: Locator) =>
      ((await centreOf(second)).x - (await centreOf(first)).x) * onward > 0;

    await app.open({ gallery: 'charts', language });
    await app.button('5/3: 11,250').click();
    await expect(app.text('11,250')).toBeVisible();
    expect(await isBefore(app.button('1/3: 5,200'), app.button('5/3: 11,250'))).toBe(true);
    const firstMarker = app.id('Line over bands').locator('circle').first();
    // With a precision of 0 the two centres may differ by less than half a pixel.
    expect((await centreOf(firstMarker)).x).toBeCloseTo((await centreOf(app.text('31.2'))).x, 0);

    await app.open({ gallery: 'pagers', language });
    const [back, forward] = [app.id('periodPager-back'), app.id('periodPager-forward')];
    await expect(forward).toBeDisabled();
    expect(await isBefore(back, forward)).toBe(true);
    // One step by click and one by key. They lead to the oldest period, where the back button has
    // to be disabled.
    await back.click();
    await back.press('Enter');
    await expect(app.text('03/03/24 - 09/03/24')).toBeVisible();
    await expect(back).toBeDisabled();
  });
}

test('a pager that changes by itself starts over after its last slide', async ({ app }) => {
  await app.open({ gallery: 'pagers' });
  const dots = app.id('Changing by itself').getByRole('tab');
  await dots.last().click();
  await expect(dots.last()).toHaveAttribute('aria-selected', 'true');
  await app.passTime(6000);
  await expect(dots.first()).toHaveAttribute('aria-selected', 'true');
});

test('tabs, an accordion and a retry work from the keyboard, and a held key presses once', async ({ app }) => {
  await app.open({ gallery: 'pagers' });
  const month = app.page.getByRole('tab', { name: 'Month' }).first();
  await month.press('Space');
  await expect(month).toHaveAttribute('aria-selected', 'true');

  await app.open({ gallery: 'lists' });
  await app.button('How do I earn coins?').focus();
  // Repeated `down` calls without an `up` are what a held key sends. Four is even, so if each one
  // toggled the accordion it would end closed and the answer would not be visible.
  for (let repeat = 0; repeat < 4; repeat += 1) await app.page.keyboard.down('Enter');
  await app.page.keyboard.up('Enter');
  await expect(app.text('Walk, then deposit your steps')).toBeVisible();

  await app.open({ gallery: 'states' });
  await app.button('Try again').press('Enter');
  await expect(app.text('Night owls')).toBeVisible();
});

/** The impressions that wait in the stored user record, as "business:offer". */
async function impressions(app: App) {
  // The key belongs to PENDRIX, so these tests rely on the app opening in that edition when none
  // is named. Without a record or metrics the result is an empty list.
  const record = await app.page.evaluate(() => localStorage.getItem('PENDRIX/storage/USER_INFO'));
  const metrics: PerformanceMetric[] = JSON.parse(record ?? '{}').performanceMetrics ?? [];
  return metrics.map(({ businessId, couponTypeId }) => `${businessId}:${couponTypeId}`).sort();
}

for (const { language, onward } of directions) {
  test(`only the offers that came into sight count as impressions, once each (${language})`, async ({ app }) => {
    await app.open({ gallery: 'lists', language });
    await expect.poll(() => impressions(app)).toEqual(['1:1', '1:2']);

    await dragWithMouse(app.id('Endless row'), -160 * onward);
    // The whole list is compared, so an offer counted twice would show up as a second entry.
    await expect.poll(() => impressions(app)).toEqual(['1:1', '1:2', '1:3']);

    await app.id('Row below the fold').scrollIntoViewIfNeeded();
    await expect.poll(() => impressions(app)).toEqual(['1:1', '1:2', '1:3', '2:1', '2:2']);
  });
}
