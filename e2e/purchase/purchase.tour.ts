import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import { DEMO_CHALLENGE_IDS } from '@devserver/features/coupons/purchase/criteria';
import { openForm, showDelivery } from '../delivery/shots';
import { saveAddress } from '../delivery/steps';
import { showCardPurchase } from '../payments/shots';
import { finishOnPaymentPage, pay } from '../payments/steps';
import { tour, type Visit } from '../support/tour';
import { showOutcome, showPageAndPurchase } from './shots';
import { openCoupon, purchaseButton } from './steps';

/**
 * Neither coupon gets bought here, so the coins stay as they were for whatever the visit shows
 * next.
 */
async function showBlockedPurchases(visit: Visit) {
  await showOutcome(visit, 'blocked', 113);
  await showOutcome(visit, 'out-of-budget', 116);
}

/**
 * Goes from the delivery form through the added item and the payment to the success message. It
 * spends from the member's balance and needs a saved address, which the entries using it prepare.
 */
async function showBasket({ app, shot }: Visit) {
  await openForm(app, 117);
  await app.id('placeOrder').click();
  await app.id('addToBasket-120').click();
  await shot('basket');
  await app.id('basket').getByTestId('purchaseButton').click();
  // The payment step opens after the tap, so the shot waits for its confirm button.
  await app.id('confirmPayment').waitFor();
  await shot('basket-payment');
  await pay(app);
  await finishOnPaymentPage(app, 'Pay');
  await app.id('basketSuccessOk').waitFor();
  await shot('basket-paid');
  // Closes the success message, so that the next part of a visit can open its own screen.
  await app.page.keyboard.press('Escape');
}

// A purchase runs on through the delivery form and the card screen, so one visit shows all three in its edition.
tour('purchase', [
  {
    name: 'page, basket and order',
    editions: ['PENDRIX'],
    onSmallPhone: ['PENDRIX'],
    prepare: saveAddress,
    async visit(visit) {
      await showPageAndPurchase(visit);
      await showOutcome(visit, 'personal-details', 115);
      await showBasket(visit);
      await showDelivery(visit);
    },
  },
  {
    name: 'page, refusals and the order’s partner',
    editions: ['HALVREN'],
    prepare: saveAddress,
    async visit(visit) {
      const { app, server, edition, shot } = visit;
      await showPageAndPurchase(visit);
      await showOutcome(visit, 'not-enough-coins', 123);
      await showOutcome(visit, 'not-eligible', 129);
      await showOutcome(visit, 'quota', 111);
      await showOutcome(visit, 'far-from-store', 124);
      // The next outcome uses the same coupon, 124. With the location on, the member was too far
      // away; switched off, it can't be found at all.
      await app.phone.change({ isLocationOn: false });
      await showOutcome(visit, 'no-location', 124);
      await showOutcome(visit, 'fit-credit', 104);
      // Fills up the coins again, as the delivery below is to be paid from a balance that the
      // steps before may have lowered.
      server.member(edition).coinsTotal = 1250;
      await showDelivery(visit);
      await app.id('orderOk').click();
      await app.id('okButtonAfterPurchaseConfirmed').waitFor();
      await shot('partner');
      await app.id('okButtonAfterPurchaseConfirmed').click();
      // Opens the form directly with its parameters, as this gift comes from joining a race and
      // not from a coupon's page.
      await app.goTo('DELIVERY_FORM', {
        couponTypeId: 135,
        activationType: activationTypeCodes.DELIVERY,
        isRaceJoiningGift: true,
      });
      await app.id('placeOrder').waitFor();
      await shot('race-gift');
    },
  },
  {
    name: 'page, refusals and order',
    editions: ['TUSLAN'],
    prepare: saveAddress,
    async visit(visit) {
      const { app, server, shot } = visit;
      await showPageAndPurchase(visit);
      await app.id('couponsFromSameBusiness').scrollIntoViewIfNeeded();
      await shot('carousels');
      await showOutcome(visit, 'not-enough-coins', 123);
      await showOutcome(visit, 'not-eligible', 129);
      // Puts a fixed failure in place of the server's own answer, so coupon 102 ends in the
      // general error. It must be restored before the next purchase, which would fail in the same
      // way.
      server.replace('screens/couponInfo/purchase', { isSuccess: false, errorCode: 1 });
      await showOutcome(visit, 'error', 102);
      server.restore('screens/couponInfo/purchase');
      await showOutcome(visit, 'phone-call', 105);
      // `showOutcome` has closed the modal with Escape, so this shot is of the page behind it.
      await shot('countdown');
      await showDelivery(visit);
    },
  },
  {
    name: 'page, challenges, card and order',
    editions: ['MEROVA'],
    prepare: saveAddress,
    async visit(visit) {
      await showPageAndPurchase(visit);
      const { server } = visit;
      await showOutcome(visit, 'criterion-not-met', 114, DEMO_CHALLENGE_IDS.open);
      // The coupon and the challenge are the same as one step before; the difference is the empty
      // `extra`, which leaves the app without details to explain the refusal.
      server.replace('screens/couponInfo/purchase', { isSuccess: false, errorCode: 5, extra: {} });
      await showOutcome(visit, 'criterion-unexplained', 114, DEMO_CHALLENGE_IDS.open);
      server.restore('screens/couponInfo/purchase');
      await showOutcome(visit, 'criterion-met', 101, DEMO_CHALLENGE_IDS.done);
      // One Escape doesn't finish this outcome, so its own button has to close what is left before
      // the next coupon opens.
      await visit.app.id('afterPurchaseClose').click();
      // The finished challenge has just been used for coupon 101 and is offered here a second
      // time, so this has to stay behind that purchase.
      await showOutcome(visit, 'already-purchased', 114, DEMO_CHALLENGE_IDS.done);
      await showOutcome(visit, 'donation', 108);
      await showCardPurchase(visit);
      await showDelivery(visit);
      if (visit.app.language !== 'ar') return;
      // Pendrix shows the basket in the other languages.
      await visit.app.page.keyboard.press('Escape');
      // The basket needs enough coins, and the purchases above have drawn on the balance.
      visit.server.member('MEROVA').coinsTotal = 1250;
      await showBasket(visit);
    },
  },
  {
    name: 'self-service page, refusals and form',
    editions: ['CORVENA_ORG'],
    open: { os: 'ios' },
    prepare(server) {
      server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
    },
    async visit(visit) {
      const { app, shot } = visit;
      await showPageAndPurchase(visit);
      await showOutcome(visit, 'criterion-not-met', 114, DEMO_CHALLENGE_IDS.open);
      // This purchase goes through and uses up the challenge, which the `already-purchased`
      // outcome two steps on relies on.
      await showOutcome(visit, 'criterion-met', 114, DEMO_CHALLENGE_IDS.done);
      await app.id('afterPurchaseClose').click();
      await showOutcome(visit, 'already-purchased', 114, DEMO_CHALLENGE_IDS.done);
      await showBlockedPurchases(visit);
      await openCoupon(app, 106);
      await purchaseButton(app).click();
      await shot('colour-and-size');
      await app.id('sizeInput').click();
      await shot('size-picker');
      await app.page.keyboard.press('Escape');

      await openForm(app, 135);
      // Empties the field, so that the form is shown without an address for mail.
      await app.retype('emailInputDelivery', '');
      await shot('self-service-form');
      await app.id('phoneCountryButton').click();
      await shot('countries');
      await app.phone.pressBack();
      await app.id('countryInputDelivery').click();
      await shot('address-countries');
    },
  },
  {
    name: 'with the operator’s pictures',
    editions: ['PENDRIX', 'CORVENA_ORG'],
    languages: ['he'],
    open: { content: 'plates' },
    // Runs for both editions. The flag is set on the one member even when the other edition is
    // visited, where it changes nothing shown.
    prepare(server, edition) {
      saveAddress(server, edition);
      server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
    },
    async visit(visit) {
      const show = visit.edition === 'PENDRIX' ? showBasket : showBlockedPurchases;
      // Hands on a copy of the visit whose `shot` adds a prefix: `basket` becomes `plates-basket`.
      // The shared steps stay unchanged, and their pictures don't take the names of the ordinary
      // ones.
      await show({ ...visit, shot: (name) => visit.shot(`plates-${name}`) });
    },
  },
]);
