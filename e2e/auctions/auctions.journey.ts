import { expect } from '@playwright/test';
import { HOUR_MS } from '@/core/time';
import { auctionErrorCodes } from '@/features/auctions/contract';
import { refuse } from '@devserver/api/feature';
import { saveAddress } from '../delivery/steps';
import { showCard } from '../orgHome/steps';
import { buy } from '../purchase/steps';
import { test } from '../support/test';

const NEW_BID = 'screens/auctionInfo/newbid';

test('from the home to a leading bid, and on to the end of the auction', async ({ app, server }) => {
  await app.open();
  await app.id('openAuctionsIcon').click();
  await expect(app.page.getByTestId(/^auctionCard-/)).toContainText([/headphones/, /Running shoes/, /premiere/]);

  server.fail('screens/auctionInfo/getData');
  await app.id('auctionCard-1').click();
  await expect(app.button(/try again/i)).toBeVisible();
  server.restore('screens/auctionInfo/getData');
  await app.button(/try again/i).click();
  await expect(app.page.getByRole('timer')).toHaveAccessibleName(/^5 hours, 2\d minutes/);

  await app.button('Place a bid').click();
  // Its answer gets lost, and the page finds out that it leads.
  server.loseAnswer(NEW_BID);
  await app.button('+50').click();
  expect(await app.sent(NEW_BID)).toMatchObject({ auctionId: 1, maxBidClient: 620, bidStepFromClient: 50 });
  const leadingRow = app.id('bidRow').first();
  await expect(leadingRow).toContainText(server.member('PENDRIX').name.en);
  await expect(leadingRow).toHaveCSS('background-color', 'rgba(78, 209, 167, 0.1)');

  await app.id('topBackButton').last().click();
  await expect(app.id('auctionCard-1')).toContainText('670');
  await app.id('auctionCard-1').click();
  await app.id('bidButton').waitFor();
  await app.passTime(6 * HOUR_MS);
  await expect(app.id('leadingBid')).toHaveText(/Sold for\s*670/);
  await expect(app.id('bidButton')).toHaveCount(0);
  await expect(app.id('coinsTotal')).toHaveText(/^580/);
  await app.phone.pressBack();
  await expect(app.id('auctionCard-1')).toContainText(/Sold for\s*670/);

  const first = app.page.getByTestId(/^auctionCard-/).first();
  await expect(first).toContainText('Running shoes');
  await app.phone.background();
  await app.phone.change({ isOnline: false });
  await app.passTime(24 * HOUR_MS);
  await app.phone.foreground();
  await expect(first).toContainText('premiere');
});

test('Halvren approves a bid once, and is not asked again after a restart', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await app.id('openAuctionsIcon').click();
  await app.id('auctionRow-1').click();
  await app.id('bidButton').click();
  await expect(app.id('bidToApprove')).toHaveText('640');
  await app.page.getByRole('checkbox').click();
  await app.button('Confirm').click();
  expect(await app.sent(NEW_BID)).toEqual({ auctionId: 1, maxBidClient: 620, isWithoutPhoneNumber: false });
  await expect(app.id('leadingBid')).toContainText('640');
  await app.phone.pressBack();
  await app.id('auctionRow-4').click();
  await expect(app.id('sprintCoins')).toHaveText('65');

  await app.restartBy();
  await app.id('openAuctionsIcon').click();
  await app.id('auctionRow-3').click();
  await expect(app.page.getByRole('timer')).toContainText(/^120:/);
  await app.id('bidButton').click();

  await app.type('bidPhone', '12345');
  await app.button('Send my bid').click();
  await expect(app.text('Enter a valid mobile number')).toBeVisible();
  expect(server.callsTo(NEW_BID)).toHaveLength(2);
  await app.retype('bidPhone', '050-1234567');
  await app.button('Send my bid').click();
  await expect(app.id('leadingBid')).toContainText('920');
  expect(await app.sent(NEW_BID)).toMatchObject({ auctionId: 3, phone: '0501234567' });
});

test('in Halvren, whoever is outbid can bid again at once', async ({ app, server }) => {
  server.replace(NEW_BID, refuse(auctionErrorCodes.ERROR_TYPE_BIGGER_BID_EXISTS));
  await app.open({ edition: 'HALVREN' });
  await app.id('openAuctionsIcon').click();
  await app.id('auctionRow-1').click();
  await app.id('bidButton').click();
  await app.id('approveBidOk').click();
  await expect(app.page.getByRole('dialog')).toContainText('A higher bid just came in');
  await app.passTime(1000);
  await app.holdingTimers(async () => {
    await app.button('Got it').click();
    await app.id('bidButton').click();
    await app.id('bidToApprove').waitFor();
  });
});

test('whoever bids before an auction begins is told so, and its start opens nothing', async ({ app }) => {
  await app.open({ edition: 'HALVREN' });
  await app.id('openAuctionsIcon').click();
  await app.id('auctionRow-7').click();
  await app.id('bidButton').click();
  await app.id('approveBidOk').click();
  await expect(app.text(/hasn’t opened/)).toBeVisible();
  await app.phone.pressBack();
  await expect(app.text(/hasn’t opened/)).toHaveCount(0);
  await app.passTime(24 * HOUR_MS);
  await expect(app.page.getByRole('timer')).toBeVisible();
  await expect(app.id('bidToApprove')).toHaveCount(0);
});

test('a notification leaves the open bid behind with its auction, and the way back leads to it', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('openAuctionsIcon').click();
  await app.id('auctionCard-1').click();
  await app.id('bidButton').click();
  await app.id('bidPopover').waitFor();
  await app.phone.deliverPush({ notificationDetails: '{"type":"PUBLIC_EVENTS"}' });
  await app.passTime(3000);
  await app.id('publicEventCard').first().waitFor();
  await expect(app.id('bidPopover')).toHaveCount(0);
  await app.id('publicEventCard').first().click();
  await expect(app.id('eventCoins')).toBeVisible();

  await app.phone.pressBack();
  await app.phone.pressBack();
  await expect(app.id('bidPopover')).toBeVisible();
  expect(server.callsTo(NEW_BID)).toEqual([]);
  await app.button('+50').click();
  expect(await app.sent(NEW_BID)).toMatchObject({ auctionId: 1, bidStepFromClient: 50 });
});

test('whoever is outbid while ordering an offer of the auction’s business finds the order again', async ({
  app,
  server,
}) => {
  saveAddress(server, 'HALVREN');
  await app.open({ edition: 'HALVREN' });
  await app.id('openAuctionsIcon').click();
  await app.id('auctionRow-1').click();
  await app.text(/More offers from/).click();
  await app.text(/Fitness watch/).click();
  await app.page.getByRole('radio', { name: /To your door/ }).click();
  await buy(app);
  await app.retype('houseInputDelivery', '99');
  await app.phone.deliverPush({ notificationDetails: '{"type":"AUCTION","auctionId":1}' });
  await app.passTime(3000);
  await app.id('leadingBid').waitFor();
  await app.phone.pressBack();
  await expect(app.id('houseInputDelivery')).toHaveValue('99');
});

test('a Corvena sprint counts only its own coins, and offers coupons when they are too few', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await showCard(app, 'auctionsCard');
  await app.id('auctionsCard').click();
  await app.id('auctionCard-4').click();
  await expect(app.id('sprintCoins')).toHaveText('65');
  await app.id('sprintCoins').click();
  await expect(app.id('sprintExplanation')).toContainText('the last two days');
  await app.phone.pressBack();

  await app.button('Place a bid').click();
  await expect(app.id('popoverCoins')).toHaveText('65');
  await expect(app.id('bidPopover')).toContainText('don’t have enough coins');
  await app.id('popoverCouponsLink').click();
  await expect(app.text('Popcorn and a drink')).toBeVisible();
  await expect(app.id('bidPopover')).toHaveCount(0);
});
