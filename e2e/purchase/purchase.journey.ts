/*
 * Buys coupons through the app's own screens and checks both what the member sees and what the
 * development server was asked for or now holds. A test first shapes the server or the phone, then
 * goes through the steps of finding and buying, and then reads the screen, the recorded calls or
 * the member's coins and codes. Several tests lose the answer to a purchase that the server has
 * carried out, and tell by the number of calls and codes whether the app found that coupon or
 * bought another. What is failed, held or lost has to be set before the tap that causes the call.
 */
import { expect } from '@playwright/test';
import { HOUR_MS } from '@/core/time';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { purchasesOf } from '@devserver/features/coupons/myCoupons/purchases';
import { DEMO_CHALLENGE_IDS } from '@devserver/features/coupons/purchase/criteria';
import { termsOf } from '@devserver/features/coupons/purchase/terms';
import { eventNames } from '../support/analytics';
import { test } from '../support/test';
import { buy, buyCoupon, findAndBuy, findCoupon, purchaseButton } from './steps';

const PURCHASE = 'screens/couponInfo/purchase';
const VALIDATE = 'screens/couponInfo/validatePurchase';
const PAGE = 'screens/couponInfo/getData';

test('a coupon from the store is bought for coins, and marks the tab of my coupons until that is opened', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('tabBar-FindCoupons').click();
  await app.id('couponCard').first().click();
  await buy(app);

  // The anchors make the six digits the whole text; without them a longer number would pass too.
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  // The array must match in length, so this also proves that there was a single purchase, while
  // further fields in the call are ignored.
  expect(server.callsTo(PURCHASE)).toMatchObject([{ couponTypeId: 101 }]);
  await app.button('Great, thanks').click();
  await expect(app.id('couponInfoScreen').getByText('1,130')).toBeVisible();

  // Counted before the page is closed, so that the check below is about one further load: with 2
  // calls so far it waits for 3.
  const loads = server.callsTo('screens/mycoupons/getData').length;
  await app.page.keyboard.press('Escape');
  await expect.poll(() => server.callsTo('screens/mycoupons/getData')).toHaveLength(loads + 1);

  // A locator is looked up anew at each use, so this one serves both for the mark being there and
  // for its being gone.
  const mark = app.id('tabBar-MyCoupons').getByTestId('RedCircle');
  await expect(mark).toBeVisible();
  await app.id('tabBar-MyCoupons').click();
  // Leaves the tab again, to show that the mark stays away once the coupons have been seen and is
  // not just hidden while their tab is open.
  await app.id('tabBar-Home').click();
  await expect(mark).toHaveCount(0);
});

test('an offer that is sold on the spot is bought there, also by whoever opened the app elsewhere', async ({
  app,
  server,
}) => {
  const FAR = 'You’re not at the business yet';
  await app.open();
  await app.sent('getDataOnAppResume');
  await findAndBuy(app, 'Popcorn and a drink');
  await expect(app.text(FAR)).toBeVisible();
  await app.button('Got it').click();

  // Takes the position from the offer's own branch in the server's world, so the phone stands
  // exactly at the business.
  const { latitude, longitude } = findOffer(server.world, 124)!.business.branch!;
  // The position is now right but switched off, so the second refusal is about the missing
  // location and no longer about the distance.
  await app.phone.change({ position: { latitude, longitude }, isLocationOn: false });
  await buy(app);
  await expect(app.text('We can’t find your location')).toBeVisible();
  await app.button('Got it').click();
  // With the permission on `ask`, the purchase waits for the tap on Allow below.
  await app.phone.change({ isLocationOn: true, permissions: { location: 'ask' } });
  await buy(app);
  await app.button('Allow').click();
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  expect(server.member('PENDRIX').coinsTotal).toBe(1160);
});

test('a purchase without an answer is found before it is paid again, and the home shows what it cost', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('CarouselItem-segment-1').click();
  // The server carries out the purchase and its answer gets lost, which the app can't tell from a
  // purchase that failed.
  server.loseAnswer(PURCHASE);
  // The list of my coupons is where the app could find the purchase. With that call dropped too,
  // it has to say that it doesn't know.
  server.fail('screens/mycoupons/getData', 'drop');
  await buy(app);
  await expect(app.text(/may have gone through/)).toBeVisible();

  // Just the list comes back; answers to a purchase would still get lost. The code below must
  // therefore come from the coupon found in the list.
  server.restore('screens/mycoupons/getData');
  await app.id('confirmPurchase').click();
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  // Still one call after the second tap on confirm: the app looked first and had no need to pay
  // again.
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  await expect(app.id('couponInfoScreen').getByText('1,130')).toBeVisible();
  await app.id('afterPurchaseClose').click();
  await app.page.keyboard.press('Escape');
  await expect(app.id('home').getByText('1,130')).toBeVisible();
});

test('an iPhone that sends a purchase again, as no answer came, buys one coupon', async ({ app, server }) => {
  await app.open({ os: 'ios' });
  await app.id('CarouselItem-segment-1').click();
  server.loseAnswer(PURCHASE);
  await buy(app);
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  // Two calls reached the server, yet the balance below is the same 1,130 as after the single call
  // in the test above, so the repeat wasn't charged.
  expect(server.callsTo(PURCHASE)).toHaveLength(2);
  await expect(app.id('couponInfoScreen').getByText('1,130')).toBeVisible();
});

test('whoever got no answer, saw the coupon in “My coupons” and buys it again, gets another', async ({
  app,
  server,
}) => {
  // A function, so that each use reads the member's purchases as they are at that moment.
  const codes = () => purchasesOf(server.member('PENDRIX'), server.world).map(({ activationCode }) => activationCode);
  const owned = codes().length;
  await app.open();
  await app.id('tabBar-FindCoupons').click();
  await app.id('couponCard').first().click();
  server.loseAnswer(PURCHASE);
  server.fail('screens/mycoupons/getData', 'drop');
  await buy(app);
  await expect(app.text(/may have gone through/)).toBeVisible();
  // The second purchase is to get its answer, so both calls work again from here on.
  server.restore(PURCHASE);
  server.restore('screens/mycoupons/getData');

  // Two presses are needed: one for the open dialog and one for the coupon page beneath it.
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.id('tabBar-MyCoupons').click();
  // Seeing the coupon here settles the open question. A later purchase of the same offer is then a
  // wish for another one, not a repeat of the first.
  await expect(app.id('purchasedCoupon').first()).toContainText('Coffee and a pastry');
  await app.id('tabBar-FindCoupons').click();
  await app.id('couponCard').first().click();
  await buy(app);
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  // Both purchases count, the one without an answer and the one after it: with 3 codes before,
  // there are 5 now.
  expect(codes()).toHaveLength(owned + 2);
  // The screen must show the code of the latest purchase, which stands first in the list.
  await expect(app.id('couponCode')).toHaveText(codes()[0] ?? '');
});

// The two cases differ in whether the member can have noticed the coupon after the restart. That
// decides whether buying again means a second coupon or hands over the first.
for (const { edition, isSeen } of [
  { edition: 'CORVENA_ORG', isSeen: true },
  { edition: 'HALVREN', isSeen: false },
] as const)
  test(`after a restart, a coupon without an answer that the home ${isSeen ? 'shows' : 'keeps behind its tab bar'}, and the same bought again (${edition})`, async ({
    app,
    server,
  }) => {
    const codes = () => purchasesOf(server.member(edition), server.world).map(({ activationCode }) => activationCode);
    const owned = codes().length;
    await app.open({ edition });
    server.loseAnswer(PURCHASE);
    server.fail('screens/mycoupons/getData', 'drop');
    await findAndBuy(app, 'Coffee and a pastry');
    await expect(app.text(/may have gone through/)).toBeVisible();
    server.restore(PURCHASE);
    server.restore('screens/mycoupons/getData');

    await app.restartBy();
    // The home marks the card differently by edition, so either id will do. `first()` keeps the
    // locator to one element if both match.
    const card = app.id('activeCouponCard').or(app.id('CarouselItem-unused-1')).first();
    // A text check doesn't require the card to be in view, so it also passes where the tab bar
    // covers it.
    await expect(card).toContainText('Coffee and a pastry');
    if (isSeen) {
      // Centred, the card is clear of the tab bar. The other edition is left unscrolled on
      // purpose, as that is the case under test.
      await card.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    }
    // Gives the card time to count as seen. The same second passes in both cases, so the scrolling
    // alone makes the difference.
    await app.passTime(1000);
    await findAndBuy(app, 'Coffee and a pastry');
    await app.id('couponCode').waitFor();
    await expect(app.id('couponCode')).toHaveText(codes()[0] ?? '');
    // With 4 codes before, a coupon that was seen leads to 6, and one that wasn't leads to 5, as
    // the second purchase then shows the code of the first.
    expect(codes()).toHaveLength(owned + (isSeen ? 2 : 1));
  });

test('a coupon whose answer was lost is bought once, though the connection’s test fails', async ({ app, server }) => {
  const { page } = app;
  // The pattern is tied to the end of the address, so it stops the test of the connection but lets
  // through calls to paths below `/api/`.
  await page.route(/\/(probe|api\/)$/, (route) => route.abort());
  // Listening starts before the app is opened, as the request may fail during the opening and the
  // event would then be missed. The promise is awaited afterwards.
  const failedTest = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/api/'));
  await app.open();
  await failedTest;

  await app.id('CarouselItem-segment-1').click();
  server.loseAnswer(PURCHASE);
  await buy(app);
  await expect(app.id('couponCode')).toHaveText(/^\d{6}$/);
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
});

test('a coupon page left open overnight shows the server’s price before anything is confirmed', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'HALVREN' });
  await findCoupon(app, 'Fitness watch');
  await app.page.getByRole('radio', { name: /To your door/ }).click();
  await purchaseButton(app).click();
  await app.phone.background();
  await app.passTime(10 * HOUR_MS);
  // Changes the offer within the server's world while the app is in the background, so the page
  // still holds the old price when it returns.
  Object.assign(findOffer(server.world, 109) ?? {}, { coins: 1100 });

  // Holds back the answer of the page until `release` is called. Set before the return to the
  // foreground, it leaves time to see the button busy.
  const release = server.hold(PAGE);
  await app.phone.foreground();
  await expect(app.id('confirmPurchase')).toHaveAttribute('aria-busy', 'true');
  release();
  // The coins are the new ones, and ₪174 is the price with delivery. The choice made before the
  // night has thus survived the reload.
  await expect(app.page.getByRole('dialog')).toContainText('1,100+ ₪174');
  await expect(app.page.getByRole('dialog')).toContainText('Delivered to your door');

  // Without a connection nothing is bought at a price of yesterday.
  await app.phone.background();
  await app.passTime(10 * HOUR_MS);
  await app.phone.change({ isOnline: false });
  await app.phone.foreground();
  await app.id('confirmPurchase').click();
  await expect(app.text(/offline/)).toBeVisible();
  // No validation was sent at all, so the tap without a connection ended in the app itself.
  expect(server.callsTo(VALIDATE)).toEqual([]);

  // The page asks for its price at once, and takes no purchase meanwhile.
  await app.phone.change({ isOnline: true });
  // The added condition makes the click wait until the price has arrived; a tap on the busy button
  // would have no effect.
  await app.id('confirmPurchase').and(app.page.locator('[aria-busy="false"]')).click();
  await expect(app.id('deliveryForm')).toBeVisible();
});

test('a fit-credit offer is reached through its notice, liked, looked at and loaded', async ({ app }) => {
  await app.open({ edition: 'KESTRANE' });
  await findCoupon(app, '₪50 of fit credit');
  await app.button('See offer').click();

  await app.id('likeButton').click();
  expect(await app.sent('screens/couponInfo/likeCoupon')).toEqual({ couponTypeId: 104 });
  await app.id('couponImage').click();
  await expect(app.text('Picture 1 of 1')).toBeVisible();
  await app.page.keyboard.press('Escape');

  await buy(app);
  // The label and the amount are separate elements, and their texts join without a space.
  await expect(app.page.getByRole('dialog')).toContainText('Your balance₪50');
});

test('a bought coupon is used through its link or by phone', async ({ app }) => {
  await app.open();
  await findAndBuy(app, 'your first crate');
  // The code is new with each purchase, so it is read from the screen and then compared with the
  // link and the copied text.
  const code = await app.id('couponCode').innerText();
  await expect(app.id('warningBox')).toHaveText('Not valid with other offers');
  await expect(app.id('couponExpiry')).toContainText('17.07.2026');
  await app.button('Copy code and open site').click();
  await expect.poll(() => app.activity('link')).toEqual([`https://farmcrate.example.com/?code=${code}`]);
  // No polling here: the wait for the link above has already seen the tap's work done.
  expect(await app.activity('copy')).toEqual([code]);

  await findAndBuy(app, 'summer collection');
  await expect(app.button('Go to the site')).toBeVisible();
  await expect(app.id('couponCode')).toBeHidden();
  await app.id('afterPurchaseClose').click();

  await findAndBuy(app, 'back massage');
  await app.button('Call the business').click();
  // The log still holds the link of the first coupon, so this asks whether the number is among the
  // entries.
  await expect.poll(() => app.activity('link')).toContain('tel:035550005');
});

test('in Halvren a delivery adds its cost, contacts open, and a refusal stays on the page', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await findCoupon(app, 'Fitness watch');
  await expect(purchaseButton(app)).toContainText('900+ ₪149');
  await app.page.getByRole('radio', { name: /To your door/ }).click();
  // The delivery adds ₪25 to the money part, 149 + 25 = 174, and leaves the 900 coins as they
  // were.
  await expect(purchaseButton(app)).toContainText('900+ ₪174');

  await app.button('Website').click();
  await expect.poll(() => app.activity('link')).toEqual(['https://gadgetshelf.example.com']);
  await expect.poll(() => eventNames(server)).toContain('coupon_info_contact');

  // The stock runs out after the page has loaded, so the page still offers the purchase and the
  // refusal has to come from the server.
  termsOf(server.world, { couponTypeId: 109 }).stock = 0;
  await buy(app);
  await expect(app.text('Oh no, it’s sold out')).toBeVisible();
  expect(server.callsTo(VALIDATE)).toMatchObject([{ couponTypeId: 109, extra: { selectedDeliveryMethod: 1 } }]);
  await app.page.keyboard.press('Escape');
  await expect(purchaseButton(app)).toBeVisible();
  await expect.poll(() => eventNames(server)).toContain('coupon_info_modal_out_of_stock');
});

test('only what has to be used by a day says how long it is valid', async ({ app }) => {
  await app.open();
  for (const [title, isLimited] of [
    ['Coffee and a pastry', true],
    ['a hot meal', false],
    ['running shirt', false],
  ] as const) {
    await findCoupon(app, title);
    await purchaseButton(app).click();
    // Waits for the dialog first. A count of 0 would otherwise pass at once, before anything had
    // opened.
    await expect(app.page.getByRole('dialog')).toContainText('Confirm your');
    // `Number` turns the flag into the expected count: `true` asks for one such text, `false` for
    // none.
    await expect(app.text('valid for 30 days')).toHaveCount(Number(isLimited));
    await app.id('cancelPurchase').click();
  }
});

test('in Merova a challenge decides, and a donation is thanked', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA' });
  await buyCoupon(app, 114, DEMO_CHALLENGE_IDS.open);
  await expect(app.text('walk 20,000 steps a day for 5 days in a row')).toBeVisible();
  // The chosen challenge travels with the purchase, and the server judges by it whether the member
  // has earned the coupon.
  expect(await app.sent(PURCHASE)).toMatchObject({ dremwellChallengeId: DEMO_CHALLENGE_IDS.open });
  await app.button('Let’s walk').click();

  await buyCoupon(app, 101, DEMO_CHALLENGE_IDS.done);
  await app.button('See my coupon').click();
  await expect(app.text('Coupon code')).toBeVisible();
  await app.id('afterPurchaseClose').click();

  await buyCoupon(app, 108);
  await app.button('My pleasure').click();
  await expect.poll(() => eventNames(server)).toContain('coupon_info_modal_after_purchase_ok_button');
});

test('a self-service member must choose colour and size, and is told of each refusal', async ({ app, server }) => {
  // Set before the app opens, so that the member is loaded as a self-service one.
  server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
  await app.open({ edition: 'CORVENA_ORG' });
  await findCoupon(app, 'running shirt');
  await purchaseButton(app).click();
  await expect(app.text('Please choose a colour and a size')).toBeVisible();
  await app.id('colorInput').click();
  await app.page.getByRole('radio', { name: 'Green' }).click();
  await purchaseButton(app).click();
  await expect(app.text('Please choose a size')).toBeVisible();
  // Both taps with a choice missing were answered in the app, before any call to the server.
  expect(server.callsTo(VALIDATE)).toEqual([]);

  for (const [title, text] of [
    ['escape room for two', 'Offers from Brightfield Labs are closed'],
    ['a dietitian', 'The offers budget is used up'],
  ] as const) {
    await findAndBuy(app, title);
    await expect(app.text(text)).toBeVisible();
    await app.id('refusalOk').click();
  }
  await findAndBuy(app, 'walking cap');
  await expect(app.button('Buy for 280 coins and ₪25')).toBeVisible();
  // Read while the offer to pay partly in money is still open, so the coins are those from before
  // it is accepted.
  expect(server.member('CORVENA_ORG').coinsTotal).toBe(1250);
});

test('in Tuslan someone who may not buy can call or write, and a sold-out offer leads to the store', async ({
  app,
}) => {
  await app.open({ edition: 'TUSLAN' });
  await findAndBuy(app, 'posture check');
  await app.button('Call support').click();
  await app.button('Send an email').click();
  // The whole log is compared, so the call must come first and the mail second, with nothing else
  // opened.
  await expect
    .poll(() => app.activity('link'))
    .toEqual([
      expect.stringMatching(/^tel:\d+$/),
      expect.stringMatching(/^mailto:support@tuslan.example\?bcc=tuslan@pendrix.example&subject=/),
    ]);
  await app.phone.pressBack();

  await findAndBuy(app, 'slice of cake');
  await app.button('To the store').click();
  await expect(app.id('couponStore')).toBeVisible();
});
