/*
 * Walks through the payment, donation and fit credit screens and takes a named picture at the
 * stops, in two tours for different editions. The first sets up the server's answers and then
 * makes one long visit whose stops build on each other: the discount goes onto the purchase that
 * showCardPurchase leaves open, and the card can only be pictured and deleted while it is still
 * saved. The second reaches the donation screens by route instead of by tapping.
 */
import { DISCOUNT_CODE } from '@devserver/features/payments/discounts';
import { showOutcome } from '../purchase/shots';
import { tour } from '../support/tour';
import { showCardPurchase } from './shots';
import { applyDiscount, donate, openFundraiser, pay, paymentPageButton } from './steps';

tour('payments', [
  {
    name: 'card, donations and fit credit',
    editions: ['PENDRIX'],
    prepare(server) {
      server.replace('screens/fitCredit/startLoadFitCreditProcess', { isSuccess: false, errorCode: 'no_more_loads' });
      server.amend('fundraising/getinfo', ({ activeFundraiser }) => {
        // Changes the fundraiser in place and returns nothing. An answer without an active
        // fundraiser is left as it is.
        if (activeFundraiser) activeFundraiser.sponsor = { business_id: 1 };
      });
    },
    async visit(visit) {
      const { app, shot } = visit;
      await showCardPurchase(visit);
      await applyDiscount(app, DISCOUNT_CODE);
      await app.id('priceBeforeDiscount').waitFor();
      await shot('discount');
      await pay(app);
      await paymentPageButton(app, 'Pay').waitFor();
      await shot('checkout');
      await app.goTo('CREDIT_CARDS');
      await app.id('deleteCard').waitFor();
      await shot('saved-card');
      await app.id('deleteCard').click();
      await app.id('noSavedCard').waitFor();
      await shot('no-card');

      await app.goTo('BOTTOM_TAB_HOME');
      await openFundraiser(app);
      await shot('donation');
      await donate(app, '100');
      await app.id('closeDonationSuccess').waitFor();
      await shot('donation-success');
      await app.id('closeDonationSuccess').click();
      await app.id('pastDonations').click();
      await app.id('fundraiserCard').first().waitFor();
      await shot('donation-history');
      await app.id('activeDonationTab').click();
      await shot('donation-active');
      // This amount brings up a question first, unlike the 100 above, and ends in a refusal once
      // it is confirmed.
      await donate(app, '9999');
      await shot('donation-confirm');
      await app.id('confirmDonation').click();
      await app.id('closeDonationError').waitFor();
      await shot('donation-refused');
      await app.id('closeDonationError').click();

      await app.goTo('FIT_CREDIT');
      await app.id('levelsTable').waitFor();
      await shot('fit-credit');
      await app.id('howItWorks').click();
      await app.id('registeredClubs').click();
      await app.id('clubsLink').scrollIntoViewIfNeeded();
      await shot('fit-credit-questions');
      for (const opener of ['aboutLevels', 'fitCreditBalance', 'loadFitCredit']) {
        await app.id(opener).click();
        await app.id('fitCreditModalOk').waitFor();
        await shot(`fit-credit-${opener}`);
        // The three explanations share one OK button, so each has to be closed before the next
        // opener is tapped.
        await app.id('fitCreditModalOk').click();
      }

      // Comes last, because the donation stops above need an active fundraiser. openFundraiser
      // cannot be used from here on: it waits for donationStatistics, and the empty answer leads
      // to noFundraiser instead.
      visit.server.replace('fundraising/getinfo', {});
      await app.goTo('BOTTOM_TAB_HOME');
      await app.id('tabBar-Community').click();
      await app.id('communityFundraiser').click();
      await app.id('noFundraiser').waitFor();
      await shot('no-fundraiser');
    },
  },
  {
    name: 'a bought code, the card and a donation in the client’s look',
    editions: ['TUSLAN', 'CORVENA_ORG'],
    onSmallPhone: ['TUSLAN'],
    async visit(visit) {
      const { app, shot } = visit;
      await showOutcome(visit, 'code', 103);
      await showCardPurchase(visit);
      await app.goTo('DONATION_NEW');
      await app.id('donationStatistics').waitFor();
      await shot('donation');
      await app.goTo('DONATIONS');
      await app.id('fundraiserCard').first().waitFor();
      await shot('donation-active');
    },
  },
]);
