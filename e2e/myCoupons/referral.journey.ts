/*
 * Follows a referral code from copying and sharing to the gift code form, and checks what the user
 * reads at each step. Copies and shares are read from the phone's recorded activity, analytics
 * from the server's calls. The second test moves the app's time by hand to measure how long
 * "Copied" stays.
 */
import { expect } from '@playwright/test';
import { eventNames } from '../support/analytics';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

test('in Merova the code is copied and shared, and a gift code is redeemed though its answer is lost', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'referral');
  await app.button(/WALK4000/).click();
  await expect(app.button(/WALK4000/)).toContainText('Copied');
  await app.button('Send an invitation').click();
  await expect.poll(() => app.activity('share')).toEqual([expect.stringContaining('WALK4000')]);
  // One entry means that the share after it copied nothing more.
  expect(await app.activity('copy')).toEqual(['WALK4000']);
  await expect.poll(() => eventNames(server)).toContain('referral_share_code');

  await app.page.keyboard.press('Escape');
  await openFromDrawer(app, 'giftCode');
  await app.type('giftCodeInput', 'WALK4000');
  await app.button('Get my gift').click();
  await expect(app.text('That’s your own code')).toBeVisible();
  await app.button('Got it').click();

  // In small letters, while the tour sends GIFT100: the case of a code does not matter.
  await app.retype('giftCodeInput', 'gift100');
  server.loseAnswer('screens/giftCode/activateGiftCode');
  await app.button('Get my gift').click();
  await expect(app.text(/No answer came/)).toBeVisible();
  server.restore('screens/giftCode/activateGiftCode');
  // The form still holds the code, so this sends the same one again. It must end in the gift, and
  // the earlier message must go.
  await app.button('Get my gift').click();
  await expect(app.text('The gift is yours!')).toBeVisible();
  await expect(app.text(/No answer came/)).toHaveCount(0);
  await app.button('Thanks!').click();
  await expect(app.id('tabBar')).toBeVisible();
});

test('whoever copies the code for friends twice is told so for as long as after the first time', async ({ app }) => {
  await app.open({ edition: 'TUSLAN' });
  await openFromDrawer(app, 'referral');
  await app.id('copyReferralCode').click();
  // The copies are made at 0 and 2000 ms, and the text is checked at 4000 and 6000. It must be
  // there at 4000 and gone by 6000, so it lasts at most 4000 ms. A timer left over from the first
  // copy would therefore have cleared it by the first check.
  await app.passTime(2000);
  await app.id('copyReferralCode').click();
  await expect.poll(() => app.activity('copy')).toHaveLength(2);
  await app.passTime(2000);
  await expect(app.id('copyReferralCode')).toContainText('Copied');
  await app.passTime(2000);
  await expect(app.id('copyReferralCode')).not.toContainText('Copied');
});
