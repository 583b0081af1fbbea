import { expect } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { test } from '../support/test';

const REPORT = 'setlocationpopupshownat';
const OFFER_AND_ANSWER = [{ isFromScreen: true }, { isFromModal: true }];

test('the home asks for the position, and asks again only a month after an answer', async ({ app, server }) => {
  await app.open({ edition: 'TUSLAN', phone: { permissions: { location: 'ask' } } });
  await app.id('confirmLocation').click();
  await app.button('Allow').click();
  await expect.poll(() => server.callsTo(REPORT)).toEqual(OFFER_AND_ANSWER);
  await expect(app.id('modalLocationNew')).toBeHidden();

  await app.phone.change({ permissions: { location: 'denied' } });
  await app.passTime(29 * DAY_MS);
  // The home reports the phone after its location check.
  await Promise.all([app.page.waitForResponse(/getDataOnAppResume/), app.restartBy()]);
  await expect(app.id('modalLocationNew')).toBeHidden();

  await app.passTime(1.1 * DAY_MS);
  await resume(app);
  await app.button('Not now').click();
  await expect.poll(() => server.callsTo(REPORT)).toEqual([...OFFER_AND_ANSWER, ...OFFER_AND_ANSWER]);
});

test('a resume asks in its own modal, and explains a permission that is blocked', async ({ app, server }) => {
  reloadOnResume(server);
  await app.open({ edition: 'TUSLAN', phone: { permissions: { location: 'denied' } } });
  await app.button('Not now').click();
  await expect.poll(() => server.callsTo(REPORT).length).toBe(2);

  await app.passTime(8 * DAY_MS);
  await resume(app);
  await app.id('modalLocationApproveButton').click();
  await expect(app.page.getByRole('alertdialog')).toContainText('Location is blocked');
  await expect(app.id('modalLocation')).toBeHidden();
  expect(server.callsTo(REPORT).at(-1)).toEqual({});
});
