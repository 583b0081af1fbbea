import type { App } from '../support/App';
import { tour } from '../support/tour';

const NEW_BID = 'screens/auctionInfo/newbid';

async function openPage(app: App, route: string, auctionId: number) {
  await app.goTo(route, { auctionId });
  await app.id('toggleDescription').waitFor();
}

async function bid(app: App) {
  await app.id('bidButton').click();
  await app.id('bidStep-20').click();
}

tour('auctions', [
  {
    name: 'cards and the newer page',
    editions: ['PENDRIX', 'TUSLAN', 'CORVENA_ORG'],
    async visit({ app, server, shot }) {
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
    name: 'sprints and refusals on a small phone',
    editions: ['CORVENA_ORG', 'MEROVA'],
    languages: ['he', 'ar'],
    async visit({ app, server, edition, shot }) {
      await app.page.setViewportSize({ width: 360, height: 640 });
      await openPage(app, 'AUCTION_INFO_NEW', 4);
      await app.id('bidButton').click();
      await shot('popover-not-eligible');
      await app.phone.pressBack();
      await app.id('sprintInfoLink').click();
      await shot('sprint-info');
      await app.phone.pressBack();
      if (edition === 'CORVENA_ORG') {
        await app.id('sprintCoins').click();
        await shot('sprint-explanation');
        await app.phone.pressBack();
      }

      await openPage(app, 'AUCTION_INFO_NEW', 6);
      await bid(app);
      await app.id('modalNotEligibleUserHalvren').waitFor();
      await shot('not-eligible');
      await app.phone.pressBack();
      server.replace(NEW_BID, { isSuccess: false, errorCode: 4 });
      await bid(app);
      await app.id('modalAuctionError').waitFor();
      await shot('outbid');
    },
  },
]);
