import { expect } from '@playwright/test';
import type { Edition } from '@/platform/settings/types';
import { ledgerOf } from '@devserver/features/steps/ledger';
import type { Language } from '@devserver/localized';
import { returnFromWalk } from '../home/merovaSetups';
import type { App } from '../support/App';
import { test } from '../support/test';
import * as entries from './entries';
import { corvenaHome, genericHome, halvrenHome, type Home, tuslanHome } from './homes';
import { buyOffer, expectCoupon, expectFigure, logOutWithoutTrace, putOnSale, signedInMember } from './member';

type Road = [edition: Edition, os: 'android' | 'ios', language: Language, enter: (app: App) => Promise<void>, Home];

// On iOS a sign-up, a login and Corvena's login each ask for their permissions in a way of their own.
const ROADS: Road[] = [
  ['PENDRIX', 'android', 'he', entries.signUpToPendrix, genericHome],
  ['KESTRANE', 'android', 'he', entries.signUpToKestrane, genericHome],
  ['HALVREN', 'android', 'en', entries.signUpToHalvren, halvrenHome],
  ['TUSLAN', 'android', 'he', entries.signUpToTuslan, tuslanHome],
  ['CORVENA_ORG', 'android', 'en', entries.signUpToCorvena, corvenaHome],
  ['SORVIK_LIFE', 'android', 'en', entries.logInByEmail, genericHome],
  ['PENDRIX', 'ios', 'he', entries.signUpToPendrix, genericHome],
  ['HALVREN', 'ios', 'he', entries.logInToHalvrenOnIos, halvrenHome],
  ['CORVENA_ORG', 'ios', 'he', entries.logInToCorvena, corvenaHome],
];

const COFFEE_AND_PASTRY = 101;
const PRICE = 12;
// Short of the daily goal, whose bonus would add to the balance.
const STEPS = 4000;
const COINS_FOR_STEPS = 40;

for (const [edition, os, language, enter, home] of ROADS) {
  test(`${edition} on ${os}: from the first start, a walk buys a coupon`, async ({ app, server }) => {
    const offer = putOnSale(server, COFFEE_AND_PASTRY, PRICE);
    await app.open({ edition, os, language, user: 'none' });
    await enter(app);
    await app.sent('screens/home/getSyncStepsBucketParams');
    const member = signedInMember(server);
    const coins = member.coinsTotal + COINS_FOR_STEPS;

    // Whoever logs in has steps waiting from before.
    await returnFromWalk(app, STEPS - ledgerOf(member, server.world).availableSteps);
    await expectFigure(home.steps(app), STEPS);
    await home.deposit(app);
    await expectFigure(home.balance(app), coins);
    expect(member.coinsTotal).toBe(coins);

    await home.openStore(app);
    const code = await buyOffer(app, server, offer);
    await app.phone.pressBack();
    await expectFigure(home.balance(app), coins - PRICE);
    expect(member.coinsTotal).toBe(coins - PRICE);

    await expectCoupon(app, await home.openMyCoupons(app), offer, code);
    await home.returnToMenu(app);
    await logOutWithoutTrace(app, server);
  });
}
