/*
 * Plays through the home screen in several editions: deposits, popups and their order, campaigns,
 * reloads, failed loads and the change of day. Where a test needs special answers, it arranges
 * them on the server before the load that should carry them, by overriding the member's home or by
 * failing, amending or holding a call. Later changes reach the app when it resumes. The checks
 * compare what the screen shows with the calls that the server recorded, and wait for a call first
 * where a missing popup would otherwise prove nothing.
 */
import { expect } from '@playwright/test';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { eventNames } from '../support/analytics';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';

/** Presses something on the home, waits until another screen has covered it, and comes back. */
async function expectToLeaveHome(app: App, testId: string) {
  await app.id(testId).click();
  // Without this wait, Back could be pressed while the home is still on top, and the last check
  // would pass for a screen that was not left.
  await expect(app.id('home')).toBeHidden();
  await app.phone.pressBack();
  await expect(app.id('home')).toBeVisible();
}

test('the coin deposits the steps, and nine are not enough', async ({ app, server }) => {
  await app.open();
  expect(await app.sent('screens/home/getData/v2')).toMatchObject({ locationCoord: null });
  await expect(app.id('availableStepsRow')).toContainText('3,420');
  await expect(app.id('couponsAutoChange')).toBeVisible();

  await app.id('CoinButton').click();
  await expect(app.id('modalDeposit')).toContainText('3,420 steps');
  await app.button('Share').click();
  // 3,420 steps at 100 a coin give 34 whole coins, which lift the balance from 1,250 to 1,284.
  await expect(app.id('totalCoinsMiniDashboardBtn')).toContainText('1,284');
  // The comma of 3,420 is percent-encoded in the link, hence %2C.
  expect(await app.activity('link')).toEqual([expect.stringMatching(/^whatsapp:\/\/send\?text=.*3%2C420/)]);

  await app.phone.walk(9);
  await resume(app);
  await expect(app.id('availableStepsRow')).toContainText(' 9 ');
  await app.id('CoinButton').click();
  await app.id('NotEnoughSteps').click();
  // The one call is the deposit made above; the press with nine steps must not have reached the
  // server.
  expect(server.callsTo('screens/home/deposit')).toHaveLength(1);

  await app.id('hamburgerMenuHeaderButton').click();
  await expect(app.id('drawer')).toBeInViewport();
});

test('the registration gift goes first, the coins wait at the home, and a closed banner stays closed after a restart', async ({
  app,
  server,
}) => {
  // The gift, the coins and the banner are armed together, so that the single dialog counted below
  // proves that they wait for one another.
  Object.assign(homeOverridesOf(server.member('PENDRIX')), {
    registrationGiftPopupsParams: { shouldShowRegistrationGiftPopup: true, registrationGiftBusinessId: 1 },
    freeInitialCoinsPopupParams: { shouldShowFreeInitialCoinsPopup: true, freeInitialCoins: 100 },
    encourageStepsPopupsParams: { type: 'ABOVE_WEEKLY_GOAL', isShowPopup: true },
  });
  await app.open();
  await expect(app.page.getByRole('dialog')).toHaveCount(1);
  // The gift's button leads to another screen. The coins popup is pressed after the return, which
  // shows that it waited for the home to be in view again.
  await expectToLeaveHome(app, 'registrationGiftOkBtn');
  await app.sent('screens/home/confirmSeenRegistrationGiftPopup');
  await app.id('freeInitialCoinsOkBtn').click();

  await app.id('closeEncourageSteps').click();
  await expect(app.id('bannerEncourageSteps')).toBeHidden();
  await app.restartBy();
  // The first call belongs to the opening and the second to the restart. Waiting for it keeps the
  // next check from passing merely because the restarted app has not asked the server yet.
  await expect.poll(() => server.callsTo('getDataOnAppResume')).toHaveLength(2);
  await expect(app.id('bannerEncourageSteps')).toBeHidden();
  expect(await app.sent('screens/home/getData/v2')).toMatchObject({ isSeenRegistrationGiftPopup: true });
});

test('a campaign greets who opened the home before its connection, and returns in the morning, not at midnight', async ({
  app,
  server,
}) => {
  homeOverridesOf(server.member('PENDRIX')).onOpenModal = { isShowOnOpenModal: true, isWithCloseButton: true };
  server.fail('screens/home/getData/v2', 'drop');
  await app.open();
  await expect(app.id('failedState')).toBeVisible();
  server.restore('screens/home/getData/v2');
  // The load failed through a dropped request while the phone itself was online, so the connection
  // has to go before it can come back.
  for (const isOnline of [false, true]) await app.phone.change({ isOnline });
  await app.id('imageModal').waitFor();
  await app.phone.pressBack();

  // The count is taken before the clock moves, so that a higher one proves a load after midnight.
  // Only then does the hidden campaign mean that it was held back.
  const loads = server.callsTo('getDataOnAppResume').length;
  await app.passTime(14 * HOUR_MS);
  await expect.poll(() => server.callsTo('getDataOnAppResume').length).toBeGreaterThan(loads);
  await expect(app.id('imageModal')).toBeHidden();
  // Together with the 14 hours above this makes 21, which brings the clock to the next morning.
  await app.passTime(7 * HOUR_MS);
  await resume(app);
  await expect(app.id('imageModal')).toBeVisible();
});

test('a campaign that is always on holds a discount code back only until it closes', async ({ app, server }) => {
  const home = homeOverridesOf(server.member('PENDRIX'));
  home.onOpenModal = { isShowOnOpenModal: true, isWithCloseButton: true };
  // The campaign and the code are armed before the app opens, and nothing below asks for another
  // load: closing the campaign has to be enough to bring the code.
  home.newUserDiscountModalParams = { shouldShowModal: true, discountCode: 'WALK10' };
  await app.open();
  await app.id('imageModalCloseBtn').click();
  await expect(app.text('WALK10')).toBeVisible();
  await app.phone.pressBack();
  await expect(app.text('WALK10')).toBeHidden();
});

test('coins that came while the app was away are there a minute later, and the offers stay meanwhile', async ({
  app,
  server,
}) => {
  await app.open();
  await expect(app.id('totalCoinsMiniDashboardBtn')).toContainText('1,250');
  await app.id('CarouselItem-segment-1').waitFor();
  // The balance changes on the server alone, so the app can learn of it only by loading again.
  server.member('PENDRIX').coinsTotal = 1900;
  await app.passTime(2 * MINUTE_MS);
  // The hold has to be in place before the resume. The second load then hangs, and the offers can
  // be checked while it is under way; release() lets the new balance through.
  const release = server.hold('screens/home/getData/v2');
  await resume(app);
  await expect.poll(() => server.callsTo('screens/home/getData/v2')).toHaveLength(2);
  await expect(app.id('CarouselItem-segment-1')).toBeVisible();
  release();
  await expect(app.id('totalCoinsMiniDashboardBtn')).toContainText('1,900');
});

test('a home that failed to load still deposits, and loads on a retry', async ({ app, server }) => {
  server.fail('screens/home/getData/v2');
  await app.open({ edition: 'KESTRANE' });
  await expect(app.id('failedState')).toBeVisible();
  await expect(app.id('dailyStepsTargetBtn'), 'a goal that is not known is not nothing').toContainText('---');
  // The deposit has a call of its own, which was not made to fail, so it works although the home's
  // data is missing.
  await app.id('CoinButton').click();
  await app.id('StepsConvertedOkBtn').click();

  server.restore('screens/home/getData/v2');
  await app.id('failedState').getByRole('button').click();
  await expect(app.id('couponsAutoChange')).toBeVisible();
  await expect(app.id('failedState')).toBeHidden();
});

test('steps that the home has not heard of are asked for, and are not called too few', async ({ app, server }) => {
  const calls = ['screens/home/getData/v2', 'screens/home/syncStepsBuckets'] as const;
  // With both calls failing, the app has no figure for the steps. That must read as a failed
  // conversion and not as too few steps.
  for (const call of calls) server.fail(call);
  await app.open({ edition: 'HALVREN' });
  await expect(app.id('failedState')).toBeVisible();
  await app.id('halvrenDepositBtn').click();
  await expect(app.text('We couldn’t convert your steps')).toBeVisible();
  await expect(app.id('NotEnoughSteps')).toBeHidden();

  // The home's own load still fails here, so the 3,420 can only have come through the sync.
  server.restore('screens/home/syncStepsBuckets');
  await app.id('halvrenDepositBtn').click();
  await expect(app.id('modalDeposit')).toContainText('3,420');
});

test('who has no steps is told so, also by a server that leaves the figure out', async ({ app, server }) => {
  // The figure is absent in two ways: null in this answer, and no key at all in the one below.
  // Both have to show as 0 and lead to the popup without a deposit call.
  server.amend('screens/home/syncStepsBuckets', (answer) =>
    Object.assign(answer ?? {}, { availableStepsForDeposit: null }),
  );
  server.amend('screens/homeTuslan/getData', ({ home }) => delete home.availableStepsForDeposit);
  await app.open({ edition: 'TUSLAN' });
  await expect(app.id('stepsConversion')).toHaveText(/^0/);
  await app.id('stepsConversion').click();
  await expect(app.id('NotEnoughSteps')).toBeVisible();
  expect(server.callsTo('screens/home/deposit')).toEqual([]);
});

test('Halvren’s circle deposits, and its donuts show the month', async ({ app, server }) => {
  homeOverridesOf(server.member('HALVREN')).numDaysMetStepsGoalInCurrentMonth = 7;
  const deliver = server.holdAnswer('screens/home/getData/v2');
  await app.open({ edition: 'HALVREN' });
  // The place is measured while the answer is held and again once the figures are in. Equal boxes
  // mean that the arriving data moved nothing.
  const place = await app.id('goalsHistoryBtn').boundingBox();
  deliver();
  await expect(app.id('dailyStepsTargetBtn')).toContainText('7,500');
  await expect(app.id('goalsHistoryBtn')).toContainText('7/30');
  expect(await app.id('goalsHistoryBtn').boundingBox()).toEqual(place);
  await expect(app.id('monthlyBonusMiniDashboardBtn')).toContainText('+35');
  const goalRing = app.id('dailyStepsTargetBtn').getByRole('progressbar');
  await expect(goalRing).toHaveAttribute('aria-valuenow', '48');
  await app.phone.walk(3000);
  await resume(app);
  // 3,000 steps are 40% of the goal of 7,500, so the ring goes from 48 to 88.
  await expect(goalRing).toHaveAttribute('aria-valuenow', '88');

  await expectToLeaveHome(app, 'goalsHistoryBtn');
  const answerDeposit = server.holdAnswer('screens/home/deposit');
  await app.id('halvrenDepositBtn').click();
  // The deposit's answer is held to catch the button in between. toHaveText compares the whole
  // text, so a number in front of these words would fail.
  await expect(app.id('halvrenDepositBtn')).toHaveText('steps to convert');
  answerDeposit();
  await app.id('StepsConvertedOkBtn').click();
  // The 3,420 steps and the 3,000 walked since make 6,420, or 64 coins at 100 steps each: 1,250 +
  // 64 = 1,314.
  await expect(app.id('coinsTotal')).toHaveText('1,314');

  for (const item of [
    'halvrenWhosLeadingBtn',
    'contentMiniDashBtn',
    'articlesMiniDashBtn',
    'mindfullnessMiniDashBtn',
  ]) {
    await expectToLeaveHome(app, item);
  }
  // Events may reach the server after the screen has changed, hence the poll. arrayContaining
  // ignores their order and any other events.
  await expect
    .poll(() => eventNames(server))
    .toEqual(expect.arrayContaining(['goals_history_home_click', 'mindfullness_home_click']));
});

test('Tuslan’s circles stay where they are as the steps arrive, and its deposit leads to the benefits', async ({
  app,
  server,
}) => {
  const deliver = server.holdAnswer('screens/home/getSyncStepsBucketParams');
  await app.open({ edition: 'TUSLAN' });
  const place = await app.id('circle-gym').boundingBox();
  // Until the steps are known the place is blank; a 0 would claim that nobody walked.
  await expect(app.id('stepsToday')).toHaveText(/^\s*$/);
  deliver();
  await expect(app.id('stepsToday')).toContainText('steps today');
  expect(await app.id('circle-gym').boundingBox()).toEqual(place);

  // The press below needs the steps that come with the home's data, so that request is awaited
  // first.
  await app.sent('screens/homeTuslan/getData');
  await app.id('stepsConversion').click();
  // Exactly two buttons, in this order: one with a single character at most, and the one that
  // leads to the offers.
  await expect(app.id('modalDeposit').getByRole('button')).toHaveText([/^.?$/, 'See the offers']);
  await expectToLeaveHome(app, 'StepsConvertedOkBtn');
  await expect(app.id('stepsConversion')).toHaveText(/^0/);

  for (const circle of ['community', 'services', 'benefits']) await expectToLeaveHome(app, `circle-${circle}`);
  // This circle opens a message and is not expected to cover the home, so it stays out of the loop
  // above.
  await app.id('circle-gym').click();
  await expect(app.text('Your coins can take you to the gym')).toBeVisible();
  await expect
    .poll(() => eventNames(server))
    .toEqual(expect.arrayContaining(['bottom_bar_store', 'fitness_clubs_home_click']));
});

test('today’s steps stay in view all day, also on a phone that slept through midnight', async ({ app, server }) => {
  await app.open();
  const home = app.id('home');
  await expect(home).toContainText('steps today');
  // While an Android phone sleeps, its clock goes on, but no app's timers.
  await app.phone.background();
  // The server's world and the page have separate clocks, and both must reach the new day.
  // setSystemTime changes the page's date without firing its timers, which is the sleep described
  // above.
  server.world.advance(22 * HOUR_MS);
  await app.page.clock.setSystemTime(server.world.now().toMillis());
  await app.phone.walk(2345, 30);
  await app.phone.foreground();
  // The number and its label are separate pieces of text that join without a space. The full 2,345
  // also shows that yesterday's steps are gone.
  await expect(home).toContainText('2,345steps today');

  // The home is out of view while the 13 hours pass, so the figure has to be right when its tab is
  // opened again.
  await app.id('tabBar-FindCoupons').click();
  await app.passTime(13 * HOUR_MS);
  await app.id('tabBar-Home').click();
  await expect(home).toContainText('2,345steps today');
});
