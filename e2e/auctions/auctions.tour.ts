import type { App } from '../support/App';
import { tour, type Visit } from '../support/tour';

const NEW_BID = 'screens/auctionInfo/newbid';

async function openPage(app: App, route: string, auctionId: number) {
  await app.goTo(route, { auctionId });
  await app.id('toggleDescription').waitFor();
}

async function bid(app: App) {
  await app.id('bidButton').click();
  await app.id('bidStep-20').click();
}

async function showSprintAndRefusals({ app, server, shot }: Visit) {
  await openPage(app, 'AUCTION_INFO_NEW', 4);
  await app.id('bidButton').click();
  await shot('popover-not-eligible');
  await app.phone.pressBack();
  await app.id('sprintInfoLink').click();
  await shot('sprint-info');
  await app.phone.pressBack();
  await app.id('sprintCoins').click();
  await app.id('sprintExplanation').waitFor();
  await shot('sprint-explanation');
  await app.phone.pressBack();

  await openPage(app, 'AUCTION_INFO_NEW', 6);
  server.replace(NEW_BID, { isSuccess: false, errorCode: 4 });
  await bid(app);
  await app.id('modalAuctionError').waitFor();
  await shot('outbid');
  await app.id('auctionErrorOk').click();
}

tour('auctions', [
  {
    name: 'cards and the newer page',
    editions: ['PENDRIX', 'TUSLAN', 'CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    async visit(visit) {
      const { app, server, edition, shot } = visit;
      await app.goTo('AUCTIONS_NEW_PENDRIX');
      await app.id('auctionCard-1').waitFor();
      await shot('cards');
      await app.id('auctionCard-8').scrollIntoViewIfNeeded();
      await shot('cards-not-running');

      await openPage(app, 'AUCTION_INFO_NEW', 2);
      await app.id('bidButton').click();
      await shot('popover');
      await app.id('bidStep-20').click();
      await app.id('bidRow').nth(3).waitFor();
      await shot('page');
      await bid(app);
      await app.id('modalAuctionError').waitFor();
      await shot('already-leading');
      await app.id('auctionErrorOk').click();

      await openPage(app, 'AUCTION_INFO_NEW', 7);
      await app.id('toggleDescription').click();
      await shot('page-coming');
      await openPage(app, 'AUCTION_INFO_NEW', 8);
      await shot('page-ended');
      if (edition === 'CORVENA_ORG') await showSprintAndRefusals(visit);

      server.replace('getauctionswithtopbids', { auctions: [] });
      await app.goTo('AUCTIONS');
      await app.id('noAuctions').last().waitFor();
      await shot('empty');
    },
  },
  {
    name: 'rows and the older page',
    editions: ['HALVREN'],
    async visit({ app, server, shot }) {
      await app.id('openAuctionsIcon').click();
      await app.id('auctionRow-3').waitFor();
      await shot('rows');
      await app.id('auctionRow-3').click();
      await app.id('bidButton').waitFor();
      await shot('older-page');
      await app.id('bidButton').click();
      await shot('approve');
      await app.id('approveBidOk').click();
      await app.id('bidPhoneOk').click();
      await shot('phone');
      await app.phone.pressBack();

      await openPage(app, 'AUCTION_INFO', 4);
      await app.id('bidButton').click();
      await app.id('approveBidOk').click();
      await app.id('modalAuctionError').waitFor();
      await shot('sprint-coins-short');
      await app.id('auctionErrorOk').click();
      await openPage(app, 'AUCTION_INFO', 8);
      await shot('older-page-ended');

      server.replace('getauctionswithtopbids', {});
      await app.goTo('AUCTIONS');
      await app.id('noAuctions').last().waitFor();
      await shot('empty');
    },
  },
  {
    // Merova has no list of auctions and no store: a push opens the page, which leads on to the business.
    name: 'the older page and its business',
    editions: ['MEROVA'],
    languages: ['he', 'ar'],
    async visit({ app, shot }) {
      await openPage(app, 'AUCTION_INFO', 3);
      await shot('older-page');
      await app.id('bidButton').click();
      await shot('approve');
      await app.id('approveBidOk').click();
      await app.id('bidPhoneOk').click();
      await shot('phone');
      await app.phone.pressBack();
      await openPage(app, 'AUCTION_INFO', 8);
      await shot('older-page-ended');
      await app.goTo('COUPON_TYPES', { businessId: 3, type: 'NEW_BUSINESS' });
      await app.id('couponCard').first().waitFor();
      await shot('business-coupons');
      await app.phone.pressBack();
      await app.goTo('COUPON_TYPES', { businessId: 4 });
      await app.id('couponRow').first().waitFor();
      await shot('business-rows');
    },
  },
]);
