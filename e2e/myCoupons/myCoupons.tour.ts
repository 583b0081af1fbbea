/*
 * Photographs the coupon, referral and gift code screens of several editions. Each visit drives
 * the app to a state, waits for an element that shows it is drawn, and only then takes the shot.
 * The visits change the server's answers as they go, so shots that need filled lists come before
 * showEmpty, which replaces the list answers and does not put them back. The gift code steps run a
 * refused code before an accepted one, and the referral steps end by handing over to them.
 */
import type { Backend } from '@devserver/api/Backend';
import { openForm } from '../delivery/shots';
import { showOutcome } from '../purchase/shots';
import type { App } from '../support/App';
import { tour, type Visit } from '../support/tour';
import { addPurchases } from './purchases';

/** Opens a route anew, with nothing in its lists. */
async function showEmpty(app: App, server: Backend, route: string) {
  // Both list calls are emptied whichever route is asked for, since some editions show active
  // coupons under MyCoupons and others under a route of their own.
  server.replace('screens/mycoupons/getData', {});
  server.replace('screens/myActiveCoupons/getMyActiveCoupons', {});
  // The route may already be on screen. Going to Referral first, and waiting for it, makes the
  // second goTo a real change of screen instead of a repeat of the current one.
  await app.goTo('Referral');
  await app.id('referralCode').waitFor();
  await app.goTo(route);
  await app.id('noCoupons').waitFor();
}

/**
 * The outcome is the test id that ends the wait, so one helper serves both endings:
 * merovaModalGiftCodeBtn after a refusal, giftCodeOk after a success.
 */
async function sendGiftCode(app: App, code: string, outcome: string) {
  await app.retype('giftCodeInput', code);
  await app.id('sendGiftCode').click();
  await app.id(outcome).waitFor();
}

async function showReferralAndGiftCode(app: App, shot: Visit['shot'], code: string) {
  await app.goTo('Referral');
  await app.id('referralCode').waitFor();
  await shot('referral');
  await showGiftCode(app, shot, code);
}

async function showGiftCode(app: App, shot: Visit['shot'], code: string) {
  await app.goTo('SCREEN_GIFT_CODE');
  await app.id('giftCodeInput').waitFor();
  await shot('gift-code');
  // WINTER is sent to be refused. Its modal has to be closed before the caller's code can be typed
  // into the same input.
  await sendGiftCode(app, 'WINTER', 'merovaModalGiftCodeBtn');
  await shot('gift-code-refused');
  await app.id('merovaModalGiftCodeBtn').click();
  await sendGiftCode(app, code, 'giftCodeOk');
  await shot('gift');
}

tour('myCoupons', [
  {
    name: 'bought and liked coupons, referral and gift code',
    editions: ['PENDRIX', 'MEROVA'],
    onSmallPhone: ['PENDRIX'],
    prepare: addPurchases,
    async visit({ app, server, edition, shot }) {
      await app.goTo('MyCoupons');
      await app.id('purchasedCoupon').first().waitFor();
      await shot('purchased');
      // nth counts from 0, so this opens the second purchased coupon.
      await app.id('purchasedCoupon').nth(1).click();
      await app.page.getByRole('dialog').waitFor();
      await shot('opened');
      await app.phone.pressBack();
      await app.id('expiredCoupon').scrollIntoViewIfNeeded();
      // Only PENDRIX goes on to its liked coupons. MEROVA stays at the expired coupon just
      // scrolled to, and the name of the shot follows the same choice.
      if (edition === 'PENDRIX') await app.id('myCoupons-liked').click();
      await shot(edition === 'PENDRIX' ? 'liked' : 'expired');
      await showEmpty(app, server, 'MyCoupons');
      await shot('empty');
      await showReferralAndGiftCode(app, shot, 'GIFT100');
    },
  },
  {
    name: 'a client’s own pictures',
    editions: ['HALVREN', 'KESTRANE'],
    async visit(visit) {
      const { app, server, edition, shot } = visit;
      await showEmpty(app, server, 'MyCoupons');
      await shot('empty');
      // The purchase tour does not visit Kestrane, whose modals differ only in these pictures.
      if (edition === 'KESTRANE') {
        // showOutcome takes the whole visit, which is why this function keeps it undivided and
        // unpacks it inside.
        await showOutcome(visit, 'bought', 101);
        await showOutcome(visit, 'out-of-stock', 128);
        await showOutcome(visit, 'not-enough-coins', 123);
      }
      await showGiftCode(app, shot, 'WELCOME');
    },
  },
  {
    name: 'active coupons, referral and a friend’s code',
    editions: ['TUSLAN', 'CORVENA_ORG'],
    prepare: addPurchases,
    async visit({ app, server, edition, shot }) {
      const route = edition === 'TUSLAN' ? 'MyCoupons' : 'MY_ACTIVE_COUPONS';
      await app.goTo(route);
      await app.id('activeCoupon').first().waitFor();
      await shot('active');
      // The first load has succeeded by now. With the call dropped, leaving and reopening the
      // route must bring up oldList instead of a failure.
      server.fail('screens/myActiveCoupons/getMyActiveCoupons', 'drop');
      await app.goTo('Referral');
      await app.id('referralCode').waitFor();
      await app.goTo(route);
      await app.id('oldList').waitFor();
      await shot('old');
      // The drop lasts until it is restored, so it ends here, before a coupon is hidden and the
      // list is opened again.
      server.restore('screens/myActiveCoupons/getMyActiveCoupons');
      await app.id('removeCoupon').first().click();
      await shot('hide');
      await app.id('hideCouponUsed').click();
      await showEmpty(app, server, route);
      await shot('empty');
      // A friend's code works only on the day of joining.
      server.member(edition).createdAt = server.world.now().toISO();
      // The next userId makes the code somebody else's: member 4000 would send WALK4001, as
      // WALK4000 would be the member's own code and be refused.
      await showReferralAndGiftCode(app, shot, `WALK${server.member(edition).userId + 1}`);
    },
  },
  {
    name: 'with the operator’s pictures',
    editions: ['CORVENA_ORG', 'TUSLAN', 'KESTRANE', 'MEROVA'],
    languages: ['he'],
    open: { content: 'plates' },
    prepare: addPurchases,
    async visit(visit) {
      const { app, server, edition } = visit;
      // The prefix keeps these shots apart from those of the other tours, which use the same
      // names: "empty" becomes "plates-empty".
      const shot = (name: string) => visit.shot(`plates-${name}`);
      if (edition === 'MEROVA') {
        await app.goTo('MyCoupons');
        await app.id('purchasedCoupon').first().waitFor();
        await shot('purchased');
        return;
      }
      if (edition === 'KESTRANE') {
        await showEmpty(app, server, 'MyCoupons');
        await shot('empty');
        await app.id('myCoupons-liked').click();
        await shot('empty-liked');
        await app.goTo('SEARCH_ALL');
        // A search text chosen to match nothing, so that emptySearch appears.
        await app.type(app.page.getByRole('searchbox'), 'zzz');
        await app.id('emptySearch').waitFor();
        await shot('empty-search');
        return;
      }
      const route = edition === 'TUSLAN' ? 'MyCoupons' : 'MY_ACTIVE_COUPONS';
      await app.goTo(route);
      await app.id('removeCoupon').first().click();
      await shot('hide');
      // Back leaves the question without hiding the coupon, so the list is still filled for what
      // follows.
      await app.phone.pressBack();
      if (edition === 'CORVENA_ORG') {
        // Type 106 is also the one that addPurchases gives as an order with delivery details.
        // TUSLAN skips this form and the empty list, and goes straight on to the referral.
        await openForm(app, 106);
        await app.id('sizeInput').scrollIntoViewIfNeeded();
        await shot('colour-and-size');
        await showEmpty(app, server, route);
        await shot('empty');
      }
      await showReferralAndGiftCode(app, shot, 'WELCOME');
    },
  },
]);
