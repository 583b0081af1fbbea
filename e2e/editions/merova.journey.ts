/*
 * Plays one member's whole path through Merova, once on Android in Arabic and once on iOS in
 * English, from sign-up to logout. The steps share a single account, so each balance rests on the
 * steps before it and their order cannot change. From the daily goal on, the figure on screen is
 * also compared with the server's own member.
 */
import { expect } from '@playwright/test';
import { returnFromWalk, waitForHome } from '../home/merovaSetups';
import { openFromDrawer } from '../support/drawer';
import { tapBackdrop } from '../support/gestures';
import { test } from '../support/test';
import { signUpToMerova } from './entries';
import { buyOffer, expectCoupon, expectFigure, logOutWithoutTrace, putOnSale, signedInMember } from './member';

const VEGETABLE_CRATE = 103;

// Merova has no deposit: a goal pays its coins.
for (const [os, language] of [
  ['android', 'ar'],
  ['ios', 'en'],
] as const) {
  test(`MEROVA on ${os}: from the first start, a friend’s code and the daily goal buy a coupon`, async ({
    app,
    server,
  }) => {
    const offer = putOnSale(server, VEGETABLE_CRATE, 12);
    const balance = app.id('merovaHome').getByTestId('merovaCoinsAmount');
    await app.open({ edition: 'MEROVA', os, language, user: 'none' });
    await signUpToMerova(app);
    await waitForHome(app, server);
    // Looked up only after the sign-up, because signedInMember throws until the app has sent a
    // member's token.
    const member = signedInMember(server);

    await openFromDrawer(app, 'giftCode');
    await app.type('giftCodeInput', 'walk4000');
    await app.page.keyboard.press('Enter');
    await app.id('giftCodeOk').click();
    await expectFigure(balance, 50);

    await returnFromWalk(app, 8000);
    await expectFigure(app.id('goalCoins'), 30);
    await tapBackdrop(app);
    await expect(app.id('weeklyGoal-steps')).toContainText('8,000');
    // The code's 50 coins and the goal's 30 make 80.
    await expectFigure(balance, 80);
    expect(member.coinsTotal).toBe(80);

    const code = await buyOffer(app, server, offer);
    // 80 less the lowered price of 12 leaves 68.
    await expectFigure(balance, 68);
    expect(member.coinsTotal).toBe(68);

    await app.id('tabBar-drawer').click();
    await app.id('drawer-myCoupons').click();
    await expect(app.id('purchasedCoupon')).toHaveCount(1);
    await expectCoupon(app, app.id('myCoupons'), offer, code);
    await app.phone.pressBack();
    await app.id('tabBar-drawer').click();
    await logOutWithoutTrace(app, server);
  });
}
