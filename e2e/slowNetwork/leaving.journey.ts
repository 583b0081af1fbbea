/*
 * Checks what the app does while a server answer is still on its way. Screens that spend coins or
 * money must not be left, a tapped push has to wait its turn, and an answer that comes late must
 * not disturb someone who has moved on. Most tests follow one path: hold the answer, tap, confirm
 * with app.sent that the request went out, try something, then release the answer and look at the
 * result. The hold has to be placed before the tap, or the answer could arrive before the test has
 * tried anything.
 */
import { expect } from '@playwright/test';
import type { FunctionName } from '@/core/server/functions';
import type { NotificationDetails } from '@/features/messaging/notifications/contract';
import type { Edition } from '@/platform/settings/types';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { chargesOf } from '@devserver/features/payments/paymentPage';
import { chooseFirst, saveAddress } from '../delivery/steps';
import { donate, finishOnPaymentPage, openFundraiser, pay, paymentPageButton } from '../payments/steps';
import { findAndBuy, findCoupon, purchaseButton } from '../purchase/steps';
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

/** Delivers a held answer, and gives the app time to act on it. */
async function arrive(app: App, call: FunctionName, deliver: () => void) {
  // The wait starts before the answer is released and is awaited afterwards; the other way round,
  // the response could pass before anyone listened. The URL is compared by its end, so the name of
  // the call is enough.
  const answer = app.page.waitForResponse((response) => response.url().endsWith(call));
  deliver();
  await (await answer).finished();
  await app.passTime(1000);
}

/** The back key twice, as an impatient user presses it, and the arrow. */
async function tryToLeave(app: App) {
  await app.phone.pressBack();
  await app.phone.pressBack();
  // This fails if the arrow works and also if there is no arrow, so it notices when the back key
  // has led to another screen.
  await expect(app.button('Back')).toBeDisabled();
}

test('the delivery form stays until its order is placed', async ({ app, server }) => {
  // The address is put on the server before the app opens, so that it is there when the delivery
  // form asks for it.
  saveAddress(server, 'HALVREN');
  await app.open({ edition: 'HALVREN' });
  await findAndBuy(app, 'running shirt');
  await chooseFirst(app, 'sizeInput');
  await chooseFirst(app, 'colorInput');
  await app.retype('phoneInputDelivery', '052-1234567');
  const deliver = server.holdAnswer('screens/couponInfo/purchase');
  await app.button('Place order').click();
  await app.sent('screens/couponInfo/purchase');
  await tryToLeave(app);
  deliver();
  await expect(app.page.getByRole('dialog')).toContainText('Order placed');
});

test('the payment screen stays until the saved card is charged', async ({ app, server }) => {
  // The last digits are set on the server's record of the card, and from then on the purchase is
  // expected to go through the call that pays with a token.
  savedCardOf(server.member('PENDRIX')).lastFourDigits = '4242';
  await app.open();
  await findAndBuy(app, 'any film');
  const deliver = server.holdAnswer('screens/purchaseWithCreditCard/purchaseCouponWithToken');
  await pay(app);
  await app.sent('screens/purchaseWithCreditCard/purchaseCouponWithToken');
  await tryToLeave(app);
  deliver();
  await app.id('afterPurchaseClose').click();
  // The list holds one entry, so the film was charged once, at 19, in spite of the back keys
  // pressed meanwhile.
  expect(chargesOf(server.world)).toEqual([19]);
});

/**
 * Each row becomes a test of its own. Its spend function has to end with the tap that sends the
 * call, and must not wait for the outcome, because the answer is held until the test releases it.
 * Rows without an edition open the app with its default one.
 */
const spending: { what: string; call: FunctionName; edition?: Edition; spend(app: App): Promise<void> }[] = [
  {
    what: 'a coupon’s page while it is bought',
    call: 'screens/couponInfo/purchase',
    spend: (app) => findAndBuy(app, 'Coffee and a pastry'),
  },
  {
    what: 'an auction while a bid is placed',
    call: 'screens/auctionInfo/newbid',
    edition: 'TUSLAN',
    async spend(app) {
      await app.goTo('AUCTION_INFO_NEW', { auctionId: 1 });
      await app.id('bidButton').click();
      await app.id('bidStep-50').click();
    },
  },
  {
    what: 'a fundraiser while coins are given',
    call: 'fundraising/donate',
    async spend(app) {
      await openFundraiser(app);
      await donate(app, '50');
    },
  },
  {
    what: 'a gift code while it is activated',
    call: 'screens/giftCode/activateGiftCode',
    async spend(app) {
      await app.goTo('SCREEN_GIFT_CODE');
      await app.type('giftCodeInput', 'GIFT100');
      await app.id('sendGiftCode').click();
    },
  },
];

for (const { what, call, edition, spend } of spending) {
  test(`nobody leaves ${what}`, async ({ app, server }) => {
    await app.open({ edition });
    const deliver = server.holdAnswer(call);
    await spend(app);
    await app.sent(call);
    // The route is read once the request is out, when the spending screen is in front. Comparing
    // it with itself after the back keys spares the table a route name per row.
    const route = await app.phone.readRoute();
    await app.phone.pressBack();
    await app.phone.pressBack();
    expect(await app.phone.readRoute()).toBe(route);
    deliver();
    // Some rows end in a dialog and others on the same screen with its arrow working again, so
    // either is accepted. Both may be there at once, and first() keeps Playwright from refusing
    // two matches. A dialog has no disabled state and therefore counts as enabled.
    await expect(app.page.getByRole('dialog').or(app.button('Back')).first()).toBeEnabled();
  });
}

/** Taps a push, and waits until it would have opened. */
async function tapPush(app: App, details: NotificationDetails) {
  // The details travel as a JSON string inside the push, not as an object.
  await app.phone.deliverPush({ notificationDetails: JSON.stringify(details) });
  await app.passTime(3000);
  await app.sent('setExternalNotificationClicked');
}

test('a push tapped during a donation opens once its thanks are read', async ({ app, server }) => {
  await app.open();
  await openFundraiser(app);
  const deliver = server.holdAnswer('fundraising/donate');
  await donate(app, '50');
  await app.sent('fundraising/donate');
  await tapPush(app, { type: 'AUCTION', auctionId: 1 });
  deliver();
  await app.id('closeDonationSuccess').waitFor();
  await app.passTime(1000);
  // The answer has arrived and a second has passed, yet the donation is still in front: the push
  // waits for the thanks to be closed, not merely for the server.
  expect(await app.phone.readRoute()).toBe('DONATION_NEW');
  await app.id('closeDonationSuccess').click();
  await expect(app.id('leadingBid')).toBeVisible();
});

test('a push tapped during a bid opens once the refusal is read', async ({ app, server }) => {
  await app.open({ edition: 'TUSLAN' });
  await app.goTo('AUCTION_INFO_NEW', { auctionId: 1 });
  await app.id('bidButton').click();
  // The bid is answered with a refusal, which the app shows as a higher bid having come in. Both
  // this and the delay are set after the auction has opened, so loading the screen is not slowed.
  server.replace('screens/auctionInfo/newbid', { isSuccess: false, errorCode: 4 });
  server.delayMs = 2000;
  await app.id('bidStep-50').click();
  // The push arrives within the 2000 ms that the refusal takes, so the bid is still undecided when
  // it is tapped.
  await app.phone.deliverPush({ notificationDetails: '{"type":"COUPON","couponTypeId":110}' });
  await app.passTime(3000);
  await app.text(/A higher bid just came in/).waitFor();
  await app.passTime(1000);
  expect(await app.phone.readRoute()).toBe('AUCTION_INFO_NEW');
  // The back key closes the refusal here. The coupon of the push opens after that, so the key must
  // not have been spent on leaving the auction alone.
  await app.phone.pressBack();
  await expect(app.id('couponInfoScreen')).toBeVisible();
});

test('a push leaves the page on which a card is typed, and opens after the payment', async ({ app, server }) => {
  await app.open();
  await findAndBuy(app, 'any film');
  await pay(app);
  // Waiting for the button ensures that the payment page is really open when the push is tapped;
  // before that the test would say nothing about a card being typed.
  await paymentPageButton(app, 'Pay').waitFor();
  await tapPush(app, { type: 'COUPON', couponTypeId: 101 });
  await finishOnPaymentPage(app, 'Pay');
  await app.id('afterPurchaseClose').click();
  // The coupon of the push, number 101, shows after the film's purchase is closed, which proves
  // that the push was kept and not dropped.
  await expect(app.id('couponInfoScreen')).toContainText('Coffee and a pastry');
  expect(chargesOf(server.world)).toEqual([19]);
});

test('a deposit tells of its coins on the home, not on the screen that was opened meanwhile', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'TUSLAN' });
  const deliver = server.holdAnswer('screens/home/deposit');
  // The home loads once its sync, during which nothing is deposited, has ended.
  await app.sent('screens/homeTuslan/getData');
  await app.id('stepsConversion').click();
  await app.sent('screens/home/deposit');
  // Another screen is opened while the deposit is unanswered, so its coins are announced with the
  // home out of sight.
  await app.id('circle-services').click();
  await arrive(app, 'screens/home/deposit', deliver);
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
  await app.phone.pressBack();
  await expect(app.id('modalDeposit')).toBeVisible();
});

test('a gift that the home learns of late waits there for the user', async ({ app, server }) => {
  homeOverridesOf(server.member('PENDRIX')).freeInitialCoinsPopupParams = { shouldShowFreeInitialCoinsPopup: true };
  // Held before the app opens, because the home asks for this as it loads. The user can then leave
  // for the steps screen before the home knows of the gift.
  const deliver = server.holdAnswer('screens/home/getData/v2');
  await app.open();
  await app.id('stepsToday').click();
  await app.sent('screens/home/getData/v2');
  await arrive(app, 'screens/home/getData/v2', deliver);
  await app.sent('getDataOnAppResume');
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
  await app.phone.pressBack();
  await expect(app.id('freeInitialCoinsOkBtn')).toBeVisible();
});

/**
 * Each row leaves a request unanswered that would normally open something: results, a saved
 * choice, a camera or a list. The ask function ends with the tap that sends the call, as in the
 * table of spending.
 */
const lateAnswers: { what: string; call: FunctionName; edition?: Edition; ask(app: App): Promise<void> }[] = [
  {
    what: 'BMI results',
    call: 'screens/bmi/updateBmiStats',
    async ask(app) {
      await openFromDrawer(app, 'bmi');
      await app.type('bmi-weight', '70');
      await app.id('bmiSubmit').click();
    },
  },
  {
    what: 'a chosen community',
    call: 'screens/selectTuslanCommunities/setCommunity',
    edition: 'TUSLAN',
    async ask(app) {
      await app.id('circle-community').click();
      await app.id('changeCommunityBtn').click();
      await app.id('community-cycling').click();
      await app.button('Save').click();
    },
  },
  {
    what: 'the scanner',
    call: 'screens/scanAndEarn/isCanScanCodeQR',
    async ask(app) {
      await app.id('shortcutToQrScan').click();
      await app.button('Scan a code').click();
    },
  },
  {
    what: 'a left group',
    call: 'screens/groupDetails/leaveGroup',
    edition: 'MEROVA',
    async ask(app) {
      await app.id('tabBar-GroupsMerova').click();
      await app.id('group-10').click();
      await app.id('groupSettings').click();
      // The id can be found more than once on the page, and the last match is the one tapped.
      await app.id('leaveGroup').last().click();
      await app.id('confirmLeaveGroup').click();
    },
  },
];

test('a BMI that is accepted after its form was left tells of its bonus', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  const deliver = server.holdAnswer('screens/bmi/updateBmiStats');
  await openFromDrawer(app, 'bmi');
  await app.retype('bmi-weight', '64');
  await app.id('bmiSubmit').click();
  await app.sent('screens/bmi/updateBmiStats');
  await app.phone.pressBack();
  // The tab bar shows that the form is gone before the answer is released. Without this wait the
  // toast might belong to the form and not to the home.
  await app.id('tabBar').waitFor();
  deliver();
  // The s flag lets the dot cross a line break, so the praise and the coins may stand on separate
  // lines.
  await expect(app.id('toast')).toContainText(/BMI has improved.*You earned 20 coins/s);
});

for (const { what, call, edition, ask } of lateAnswers) {
  test(`the late answer of ${what} opens nothing for someone who has left`, async ({ app, server }) => {
    await app.open({ edition });
    const deliver = server.holdAnswer(call);
    await ask(app);
    await app.sent(call);
    // The rows are a different number of screens deep, so the key is pressed until the home is
    // reached. If the app refused to go back, the loop would end only with the test's time limit.
    while ((await app.phone.readRoute()) !== 'Home') await app.phone.pressBack();
    await arrive(app, call, deliver);
    expect(await app.phone.readRoute()).toBe('Home');
  });
}

test('whoever goes back before a new community is saved finds its articles, also behind one that they read', async ({
  app,
  server,
}) => {
  const SAVE = 'screens/selectTuslanCommunities/setCommunity';
  await app.open({ edition: 'TUSLAN' });
  const deliver = server.hold(SAVE);
  await app.id('circle-community').click();
  await app.id('changeCommunityBtn').click();
  await app.id('community-cycling').click();
  await app.button('Save').click();
  await app.sent(SAVE);
  await app.phone.pressBack();
  // This article belongs to the old community, since the new one is not saved yet.
  await app.id('articleCard-4').click();
  await app.id('articleContent').waitFor();
  await arrive(app, SAVE, deliver);
  // The saved community must not pull the open article away. The list behind it does change: after
  // going back, article 6 is there and article 4 is gone.
  await expect(app.id('articleContent')).toBeVisible();
  await app.phone.pressBack();
  await expect(app.id('articleCard-6')).toBeVisible();
  await expect(app.id('articleCard-4')).toHaveCount(0);
});

test('two quick taps on a street choose it once, and leave the form open', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await findAndBuy(app, 'running shirt');
  await app.id('streetInputDelivery').click();
  // Other search boxes may be in the page but hidden, so the visible one is picked.
  await app.type(app.page.getByRole('searchbox').filter({ visible: true }), 'herzl haifa');
  // The street may already be there for half of the text, and is then drawn anew.
  await expect
    .poll(() => server.callsTo('screens/searchStreet/getSearchStreetResult').at(-1))
    .toMatchObject({ searchText: 'herzl haifa' });
  // Both clicks run in one go inside the page, so the app has no chance to take the street away in
  // between. Two clicks by Playwright would each look for the button first, and the second might
  // not find it.
  await app.button('Herzl, Haifa').evaluate((street: HTMLElement) => {
    street.click();
    street.click();
  });
  // The form's house field is still there. Had the second tap closed one screen more, the form
  // would have gone with the list.
  await expect(app.id('houseInputDelivery')).toBeVisible();
});

test('two quick taps on “Get it” ask once, and the question stays', async ({ app }) => {
  await app.open();
  await findCoupon(app, 'Coffee and a pastry');
  // If the double tap asked twice, two confirmations would be open, and the single tap below would
  // fail on an ambiguous match or leave one behind.
  await purchaseButton(app).dblclick();
  await app.id('confirmPurchase').click();
  await expect(app.id('afterPurchaseClose')).toBeVisible();
});
