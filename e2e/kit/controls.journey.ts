/*
 * Checks how the kit's controls behave, each test on a gallery page that it opens for itself, so
 * none depends on another. Input comes as a user would give it, by pointer, wheel or keys, and the
 * outcome is read from what the page shows. Time moves by `passTime` where a timer or a toast
 * needs it.
 */
import { expect } from '@playwright/test';
import { test } from '../support/test';

test('a coupon timer ticks to zero and calls back with 0', async ({ app }) => {
  await app.open({ gallery: 'timers' });
  await app.id('Race').waitFor();
  await app.passTime(5000);
  await expect(app.id('couponTimer').last()).toHaveText('00hrs00min00sec');
  await expect(app.text(/last callback: 0$/)).toBeVisible();
});

test('a toast goes by itself, and a busy button takes no press', async ({ app, page }) => {
  await app.open({ gallery: 'buttons' });
  await page.locator('[aria-busy=true]').click();
  // Checked before the toast button is used, since afterwards a toast would be expected anyway.
  await expect(app.id('toast')).toHaveCount(0);
  await app.id('toastButton').click();
  await expect(app.id('toast')).toBeVisible();
  await app.passTime(3000);
  await expect(app.id('toast')).toHaveCount(0);
});

test('fields: the eye shows the password, a pasted code is cleaned, and only saving changes a date', async ({
  app,
  page,
}) => {
  await app.open({ gallery: 'fields' });
  const password = page.getByLabel('Password', { exact: true });
  await expect(password).toHaveJSProperty('type', 'password');
  await app.button('Show password').click();
  await expect(password).toHaveJSProperty('type', 'text');

  await page.getByLabel('Verification code').click();
  // `insertText` enters the whole string at once, without key presses, as a paste does. The space
  // and the dash go, the Arabic digits ٣٤ become 34, and 1234567 is cut to six digits.
  await page.keyboard.insertText('12 ٣٤-567');
  await expect(app.id('toast')).toHaveText('123456');

  await app.id('dateField').click();
  await page.keyboard.press('Escape');
  await expect(app.id('dateField')).toHaveText('Choose a date');
  await app.id('dateField').click();
  // Only the year is turned, so the day and month of the result are those the picker started with.
  await page.getByRole('radio', { name: '2024' }).click();
  await app.button('Save').click();
  await expect(app.id('dateField')).toHaveText('17.06.2024');
});

test('wheels turn by tap, mouse wheel and keys; the day follows a shorter month and the hours wrap', async ({
  app,
  page,
}) => {
  await app.open({ gallery: 'pickers', os: 'ios' });
  await page.getByRole('radio', { name: 'February' }).click();
  await expect(app.id('picked')).toHaveText('1990-02-28T23:30');

  await page.getByRole('radiogroup', { name: 'Hour' }).hover();
  // Two rows in one turn: 23 goes past midnight to 00 and then 01, so a row is 38 pixels high.
  await page.mouse.wheel(0, 76);
  await expect(app.id('picked')).toHaveText('1990-02-28T01:30');

  await page.getByRole('radiogroup', { name: 'Year' }).press('ArrowDown');
  await expect(app.id('picked')).toHaveText('1991-02-28T01:30');

  // A tap that comes between the wheel's move and its event.
  await page.getByRole('radio', { name: '1991' }).evaluate((row: HTMLElement) => {
    // Both calls run in one go, so the browser cannot send the scroll event between them. The
    // scroll moves two rows on, the tap asks for 1991 again, and the arrow key then gives 1992.
    // Had the tap been lost, the key would have started from the wrong year.
    row.closest('[role=radiogroup]')?.scrollBy(0, 76);
    row.click();
  });
  await page.getByRole('radiogroup', { name: 'Year' }).press('ArrowDown');
  await expect(app.id('picked')).toHaveText('1992-02-28T01:30');
});

test('choices say their state', async ({ app, page }) => {
  await app.open({ gallery: 'choices', language: 'en' });
  await page.getByRole('checkbox', { name: 'I confirm' }).check();
  await page.getByRole('checkbox', { name: 'Show password' }).uncheck();
  await expect(page.getByRole('switch', { name: 'On', exact: true })).not.toBeChecked();
  await app.id('RadioGroup').getByRole('radio', { name: 'Year' }).check();
  // The array form fixes both the number and the order of the checked choices.
  await expect(app.id('ButtonGroup').getByRole('radio', { checked: true })).toHaveText(['Year', '2']);
});
