/*
 * Checks how modals are closed, stacked and held back, mostly by the answer that the gallery page
 * writes down after each. Every test opens the page afresh. The same dialog is tried in four
 * editions, because they differ in their description's test id and in whether they have a close
 * control.
 */
import { expect } from '@playwright/test';
import { test } from '../support/test';

/**
 * A click lands in the middle of an element by default, where the dialog covers the backdrop, so
 * this aims near the corner.
 */
const CORNER = { position: { x: 5, y: 5 } };

for (const [edition, descriptionId, closeControls] of [
  ['PENDRIX', 'modalDescription', 0],
  ['MEROVA', 'merovaModalDescription', 1],
  ['TUSLAN', 'modalDescription', 0],
  ['CORVENA_ORG', 'modalDescriptionCorvena', 1],
] as const) {
  test(`a modal is answered by its buttons or its backdrop in ${edition}`, async ({ app }) => {
    await app.open({ edition, gallery: 'modals' });
    // Each way is a function, because its click may happen only after the loop has opened the
    // modal anew.
    const ways: [answer: string, close: () => Promise<void>][] = [
      ['ok', () => app.button('OK').click()],
      ['backdrop', () => app.id('backdrop').click(CORNER)],
      ['cancel', () => app.button('Close').click()],
    ];
    // The close control counts as a backdrop answer, not as a cancel. This makes four rounds for
    // MEROVA and CORVENA_ORG, and three for the others.
    if (closeControls) ways.push(['backdrop', () => app.button('Close dialog').click()]);

    for (const [answer, close] of ways) {
      await app.button('confirm').click();
      const dialog = app.page.getByRole('dialog', { name: 'Change organisation' });
      await expect(dialog.getByTestId(descriptionId)).toContainText('Which organisation');
      await expect(app.button('Close dialog')).toHaveCount(closeControls);
      await close();
      await expect(dialog).toBeHidden();
      await expect(app.id('answer')).toHaveText(answer);
    }
  });
}

test('a modal without a backdrop handler must be answered, and a tall one scrolls to its buttons', async ({ app }) => {
  await app.page.setViewportSize({ width: 360, height: 640 });
  await app.open({ gallery: 'modals' });
  await app.button('forced').click();
  await app.id('backdrop').click(CORNER);
  // Neither the backdrop nor Escape may close this modal. If one did, there would be no OK button
  // left for the next click.
  await app.page.keyboard.press('Escape');
  await app.button('OK').click();
  await expect(app.id('answer')).toHaveText('ok');

  await app.button('tall').click();
  await expect(app.button('OK')).not.toBeInViewport();
  // A new modal takes no touch at first, lest it be the second of a double tap.
  await app.passTime(1000);
  await app.page.mouse.wheel(0, 600);
  await expect(app.button('OK')).toBeInViewport();
});

test('of two modals the later is on top and gets the back key; both keep the contexts of their screen', async ({
  app,
}) => {
  await app.open({ gallery: 'modals' });
  await app.button('stacked').click();
  await app.button('OK').click();
  await expect(app.page.getByRole('dialog')).toHaveAccessibleName('Second');

  // Escape answers the upper modal as its backdrop would, and the lower one is then the dialog
  // that is exposed.
  await app.page.keyboard.press('Escape');
  await expect(app.page.getByRole('dialog')).toHaveAccessibleName('First');
  await expect(app.id('lastAnswer')).toHaveText('backdrop');
});

test('a modal raised by a covered screen waits for it', async ({ app }) => {
  await app.open({ gallery: 'modals' });
  await app.button('covered').click();
  await expect(app.id('Texts')).toBeVisible();
  // Gives a wrongly raised dialog time to appear, so that the zero count means more than that it
  // was late.
  await app.passTime(1000);
  await expect(app.page.getByRole('dialog')).toHaveCount(0);

  // Closes the covering screen, after which the waiting modal comes up and can be answered.
  await app.page.keyboard.press('Escape');
  await app.button('OK').click();
  await expect(app.id('answer')).toHaveText('ok');
});

test('the photo chooser leads to the settings when the camera is refused, and takes a picture from the gallery', async ({
  app,
}) => {
  await app.open({ gallery: 'modals', phone: { permissions: { camera: 'denied', photos: 'granted' } } });
  await app.button('photo').click();
  await app.button('Take a photo').click();
  await app.button('Open settings').click();
  expect(await app.activity('settings')).toHaveLength(1);

  // A screenshot of the page supplies real PNG data, so the test needs no picture file.
  const buffer = await app.page.screenshot();
  // The listener and the click start together, so the chooser cannot open before anyone listens
  // for it.
  const [chooser] = await Promise.all([
    app.page.waitForEvent('filechooser'),
    app.button('Choose from gallery').click(),
  ]);
  await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  await expect(app.id('answer')).toHaveText('picked');
  await expect(app.id('photoChooser')).toBeHidden();
});
