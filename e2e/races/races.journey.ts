/*
 * Plays members through a race in the HALVREN and KESTRANE editions: joining, ordering the gift,
 * running, stopping and looking back. A test shapes the dev server's backend by entering a demo
 * member or by replacing, failing, losing or holding its answers, before or after it opens the
 * app. Taps go through test ids and texts, while steps walked, time and connection are moved by
 * hand. The outcome is read from the screen, the phone's recorded activity, and the calls and
 * events the server has kept, which outlast a restart of the app.
 */
import { expect } from '@playwright/test';
import { MINUTE_MS } from '@/core/time';
import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import { purchaseErrorCodes } from '@/features/coupons/purchase/purchaseErrorCodes';
import type { Backend } from '@devserver/api/Backend';
import { demoSegmentIdOf, organizationOf } from '@devserver/people/segments';
import { chooseFirst, saveAddress } from '../delivery/steps';
import { eventsNamed } from '../support/analytics';
import { centreOf } from '../support/gestures';
import { test } from '../support/test';
import { enterDemoMember, pickPhoto, skipCountIn } from './steps';

const PURCHASE = 'screens/couponInfo/purchase';
const DESCRIPTION = 'screens/registerToRaceDescription/getScreenData';

/**
 * Keeps just the `extra` of the named events, so that a test compares what the app reported and
 * not the rest of the record.
 */
const eventsOf = (server: Backend, name: string) => eventsNamed(server, name).map(({ extra }) => extra);

test('a member registers after a refusal, orders the gift and reaches the start line', async ({ app, server }) => {
  saveAddress(server, 'HALVREN');
  await app.open({ edition: 'HALVREN' });
  server.replace(DESCRIPTION, { raceIsNotActive: true });
  await app.id('raceBanner').waitFor();
  // Counted once the banner is there and before the tap, so that the poll below sees a load the
  // tap caused and not the first one.
  const bannerLoads = server.callsTo('getRaceBannerData').length;
  await app.button('Join the race').click();
  // An inactive race answers the tap with a fresh banner in place of a description. Waiting for
  // that call first gives the check for `raceBack` its meaning: asked right after the tap, it
  // could pass because nothing had happened yet.
  await expect.poll(() => server.callsTo('getRaceBannerData').length).toBeGreaterThan(bannerLoads);
  await expect(app.id('raceBack')).toBeHidden();

  server.restore(DESCRIPTION);
  await app.button('Join the race').click();
  await expect(app.id('firstSubscribers')).toContainText('5,000');
  await app.button('Choose a heat').click();
  await app.button('Continue').click();
  await app.button('Got it').click();
  await app.id('heat').nth(1).click();
  await expect(app.id('heatBubble')).toContainText('within one hour');
  // The second tap must not press the button that the next screen has in its place.
  await app.button('Continue').dblclick({ delay: 60 });
  // This button stands on the approval screen, so finding it shows that the double tap went no
  // further than one screen. The choice must also survive the way back.
  await app.button('Choose another heat').click();
  await expect(app.id('heat').nth(1)).toBeChecked();
  await app.button('Continue').click();

  server.replace('screens/registerToRace', { isSuccess: false, errorCode: 2 });
  await app.id('approveHeat').click();
  await app.button('Write to us').click();
  await expect
    .poll(() => app.activity('link'))
    .toEqual([expect.stringMatching(/^mailto:races@halvren.example\?subject=Joining%20the%20race&body=Hello/)]);

  // Holding the answer opens a gap in which the back key is pressed. The refused attempt was the
  // first call, so two calls mean that this one is under way. Once the answer is let through, the
  // gift must still come up: back may not drop a registration that is being made.
  const deliver = server.holdAnswer('screens/registerToRace');
  await app.id('approveHeat').click();
  await expect.poll(() => server.callsTo('screens/registerToRace').length).toBe(2);
  await app.phone.pressBack();
  deliver();
  await app.id('orderGift').waitFor();
  expect(await app.sent('screens/registerToRace')).toEqual({ raceId: 7, heat: 'stride' });
  await app.phone.pressBack();
  await app.id('orderGift').click();
  await chooseFirst(app, 'colorInput');
  await chooseFirst(app, 'sizeInput');
  // The order is carried out but its answer does not reach the app, and the list of bought
  // coupons, which could settle the matter, fails as well. That leaves the app with the message
  // that the order may have gone through.
  server.loseAnswer(PURCHASE);
  server.fail('screens/mycoupons/getData', 'drop');
  await app.id('placeOrder').click();
  expect(await app.sent(PURCHASE)).toMatchObject({ isRaceJoiningGift: true, raceId: 7 });
  await expect(app.text(/may have gone through/)).toBeVisible();
  server.restore('screens/mycoupons/getData');
  await app.restartBy();
  await app.id('tabBar-MyCoupons').click();
  await app.id('purchasedCoupon').first().click();
  await expect(app.page.getByRole('dialog')).toContainText('running shirt');
  await app.id('orderOk').click();
  await app.id('tabBar-Home').click();
  await app.button('To the start line').click();
  // The start line still offers the gift after the order whose answer was lost. Going through the
  // form again must end well without a second purchase: the count of calls below stays at the one
  // from before the restart.
  await app.id('orderGift').click();
  await chooseFirst(app, 'colorInput');
  await chooseFirst(app, 'sizeInput');
  await app.id('placeOrder').click();
  await app.id('orderOk').click();
  expect(server.callsTo(PURCHASE)).toHaveLength(1);
  await expect(app.text('Your heat: Stride')).toBeVisible();

  await app.phone.pressBack();
  await expect(app.button('To the start line')).toBeVisible();
  await expect(app.id('home').getByTestId('coinsTotal')).toHaveText('1,200');
  expect(eventsOf(server, 'register_to_race_button_click')[0]).toEqual({ raceId: 7, isFromHomeBanner: true });
});

test('a gift that is sold out keeps nobody from the race', async ({ app, server }) => {
  saveAddress(server, 'HALVREN');
  server.replace(PURCHASE, { isSuccess: false, errorCode: purchaseErrorCodes.ERROR_TYPE_OUT_OF_STOCK });
  await app.open({ edition: 'HALVREN' });
  await app.button('Join the race').click();
  await app.button('Choose a heat').click();
  await app.id('heat').nth(1).click();
  await app.button('Continue').click();
  await app.id('approveHeat').click();
  await app.id('orderGift').click();
  // Going on without the gift is not offered at first. A try to order with no colour or size
  // picked is enough to bring it up, and it can still be taken once the gift turns out to be sold
  // out.
  await expect(app.id('raceWithoutGift')).toHaveCount(0);
  await app.id('placeOrder').click();
  await expect(app.id('raceWithoutGift')).toBeVisible();
  await chooseFirst(app, 'colorInput');
  await chooseFirst(app, 'sizeInput');
  await app.id('placeOrder').click();
  await expect(app.text('This gift has run out')).toBeVisible();
  await app.id('raceWithoutGift').click();
  await app.button('Let’s start').waitFor();
});

test('a gift waits until it is ordered or refused, also where there is nowhere to collect it', async ({
  app,
  page,
  server,
}) => {
  await page.setViewportSize({ width: 375, height: 667 });
  const heats = 'screens/registerToRaceChooseHeat/getScreenData';
  // Turns the gift into one that is picked up, by changing the coupon in the answer itself. An
  // answer without a coupon stays as it was, because the code then goes to an empty object that
  // nobody reads.
  server.amend(heats, ({ coupon }) => Object.assign(coupon ?? {}, { activationType: activationTypeCodes.PICK_UP }));
  await app.open({ edition: 'HALVREN' });
  await app.button('Join the race').click();
  await app.button('Choose a heat').click();
  await app.id('heat').nth(1).click();
  await app.button('Continue').click();
  await app.id('approveHeat').click();
  await app.id('orderGift').waitFor();

  // Neither a restart nor the back key counts as a refusal, so the start line leads to the gift
  // again both times.
  await app.restartBy();
  await app.button('To the start line').click();
  await app.id('orderGift').waitFor();
  await app.phone.pressBack();
  await app.button('To the start line').click();
  const { x, y } = await centreOf(app.id('orderGift'));
  // With the timers held, 350 ms are passed by hand and the same spot is tapped again.
  // `raceWithoutGift` must still be on the screen afterwards, as a tap that took effect on it
  // would have given the gift up unasked.
  await app.holdingTimers(async () => {
    await app.id('orderGift').click();
    await expect(app.id('placeOrder')).toBeDisabled();
    await app.passTime(350);
    await page.mouse.click(x, y);
    await expect(app.id('raceWithoutGift')).toBeVisible();
  });
  await app.phone.pressBack();
  await app.id('raceWithoutGift').click();
  await app.button('Let’s start').waitFor();

  await app.restartBy();
  await app.button('To the start line').click();
  await app.button('Let’s start').waitFor();
});

test('during a run, a push and the home’s banner lead to it, and at the goal it waits for the connection', async ({
  app,
  server,
}) => {
  enterDemoMember(server, 'running');
  await app.open({ edition: 'HALVREN' });
  await app.id('stopRace').waitFor();
  await app.phone.deliverPush({ notificationDetails: '{"type":"RACE"}' });
  await app.passTime(3000);
  await expect(app.id('stopRace')).toBeVisible();

  await app.phone.change({ isOnline: false });
  // The goal is 5,000 steps, so 5,200 pass it while the phone is offline. The app knows that the
  // goal is reached but waits for the result, and no longer offers to stop.
  await app.phone.walk(5200, 15);
  await app.passTime(6000);
  await expect(app.id('resultWaiting')).toContainText('You’ve reached the goal!');
  await expect(app.id('stopRace')).toHaveCount(0);
  await app.id('raceBack').click();
  await app.button('Back to your heat').click();
  await expect(app.id('resultWaiting')).toBeVisible();
  await app.id('raceBack').click();
  await app.phone.change({ isOnline: true });
  await expect(app.id('raceTitle-finished')).toBeVisible();
  await expect(app.id('coinsTotal')).toHaveText('1,405');
});

test('whoever cannot stop a run for want of a connection can leave it, and returns by the banner', async ({
  app,
  server,
}) => {
  enterDemoMember(server, 'running');
  // With the steps' sync failing, the stop cannot be completed. The way back is missing before
  // that attempt and appears after it, so the member is not shut in.
  server.fail('race/syncStepsBuckets');
  await app.open({ edition: 'HALVREN', phone: { hasUpdate: true } });
  await app.id('stopRace').click();
  await expect(app.id('raceBack')).toHaveCount(0);
  await app.button('Yes, stop').click();
  await app.id('raceBack').click();
  await app.button('Back to your heat').click();
  await expect(app.id('stopRace')).toBeVisible();
  await app.phone.pressBack();
  await expect(app.id('raceBanner')).toBeVisible();

  // An update waits for the end of the run.
  await app.phone.background();
  await app.passTime(2 * MINUTE_MS);
  await app.phone.foreground();
  await app.passTime(3000);
  await expect(app.id('raceBanner')).toBeVisible();
  // An update is at hand and the app has been away for two minutes, yet the run must not be cut
  // short by a restart.
  expect(await app.activity('restart')).toEqual([]);

  server.restore('race/syncStepsBuckets');
  await app.button('Back to your heat').click();
  await app.id('stopRace').click();
  await app.button('Yes, stop').click();
  await expect(app.id('heatOutcome')).toContainText('You stopped your heat');
});

test('an iPhone’s owner need not wait for a slow stop, whose result follows to the home', async ({ app, server }) => {
  enterDemoMember(server, 'running');
  const deliver = server.holdAnswer('race/finishRace');
  await app.open({ edition: 'HALVREN', os: 'ios' });
  await app.id('stopRace').click();
  await app.button('Yes, stop').click();
  await app.id('raceBack').click();
  await expect(app.id('raceBanner')).toBeVisible();
  deliver();
  await expect(app.id('raceTitle-finished')).toBeVisible();
});

test('a run syncs each minute once its start has arrived, and a confirmed stop ends it', async ({ app, server }) => {
  enterDemoMember(server, 'registered');
  // The start of the heat itself succeeds, and what fails is the separate call about the launch.
  // The app shows the run anyway and repeats the call: one at the start, a second after a minute.
  server.fail('race/setRaceLaunch');
  const timesTold = () => server.callsTo('race/setRaceLaunch').length;
  await app.open({ edition: 'HALVREN' });
  for (const name of ['To the start line', 'Let’s start', 'I’m ready', 'Start the clock'])
    await app.button(name).click();
  await skipCountIn(app);
  expect(server.callsTo('screens/startupRace')).toEqual([{ raceId: 7 }]);
  await expect.poll(timesTold).toBe(1);

  await app.phone.walk(1200);
  await app.passTime(MINUTE_MS);
  await expect.poll(timesTold).toBe(2);
  server.restore('race/setRaceLaunch');
  // A call that is still failing when the clock moves takes that minute's sync along.
  await expect(async () => {
    await app.passTime(MINUTE_MS);
    // The short limit lets a missed sync fail quickly, after which the whole block runs again and
    // passes another minute.
    await expect.poll(() => app.activity('service'), { timeout: 3000 }).toContain('1200 steps');
  }).toPass();
  // 1,200 of 5,000 steps are done, which leaves 3,800.
  await expect(app.id('stepsToFinish')).toHaveText('3,800');

  await app.phone.pressBack();
  await app.button('Keep going').click();
  await app.id('stopRace').click();
  await app.button('Yes, stop').click();
  await expect(app.id('heatOutcome')).toContainText('You stopped your heat');
  expect(server.callsTo('race/finishRace')).toEqual([{ raceId: 7, isStoppedManually: true }]);
  await app.id('raceBack').click();
  await expect(app.id('raceBanner')).toContainText('Your heat is done!');
});

test('an iPhone that may not count steps does not start a heat', async ({ app, server }) => {
  enterDemoMember(server, 'registered');
  await app.open({ edition: 'HALVREN', os: 'ios', phone: { permissions: { motion: 'ask' } } });
  // The last two names are the answer to the question about motion and the button of the notice
  // after the refusal. No start may reach the server before the permission is there.
  for (const name of ['To the start line', 'Let’s start', 'I’m ready', 'Start the clock', 'Deny', 'Open Settings'])
    await app.button(name).click();
  await expect.poll(() => app.activity('settings')).toHaveLength(1);
  expect(server.callsTo('screens/startupRace')).toEqual([]);

  await app.phone.change({ permissions: { motion: 'granted' } });
  await app.button('Start the clock').click();
  await skipCountIn(app);
  expect(server.callsTo('screens/startupRace')).toHaveLength(1);
});

test('an iPhone returns to its run at the start, and the goal pays', async ({ app, server }) => {
  enterDemoMember(server, 'running');
  await app.open({ edition: 'HALVREN', os: 'ios' });
  await expect(app.id('raceTimeLeft')).toContainText('00:39');
  await app.phone.walk(5100, 15);
  await expect(app.id('successSummary')).toContainText('+150');
  await expect(app.id('coinsTotal')).toHaveText(/^1,405/);
  expect(server.callsTo('race/getRaceSyncParams')[0]?.location?.coords).toMatchObject({ latitude: 32.0809 });
  expect(await app.activity('sound')).toContain('applause_long');
});

test('a finisher follows the race, shares a photo and opens the coupon', async ({ app, server }) => {
  enterDemoMember(server, 'finished');
  await app.open({ edition: 'HALVREN' });
  await app.button('Race status').click();
  await expect(app.id('heatSummary')).toContainText('42:05');
  // Waits for a digit first; text read too early might be empty, and then the first figure to
  // arrive would pass for a change.
  await expect(app.id('membersSteps')).toHaveText(/\d/);
  const before = await app.id('membersSteps').innerText();
  await app.passTime(5000);
  await expect(app.id('membersSteps')).not.toHaveText(before);

  await app.button('Share your achievement').click();
  await pickPhoto(app);
  await app.button('Share my achievement').click();
  await expect.poll(() => app.activity('shareFile')).toEqual(['image/jpeg']);
  await app.id('raceBack').click();
  await app.id('raceBack').click();

  await app.id('postRaceCoupon').click();
  // Taken after the summary has been left. Ten seconds later the number must be the same, which
  // shows that the live figures are not fetched behind the home.
  const liveCalls = server.callsTo('screens/getLiveDataForRaceSummary').length;
  await app.passTime(10_000);
  await app.button('Maybe later').click();
  await app.id('postRaceCoupon').click();
  await app.button('See the offer').click();
  expect(await app.sent('screens/couponInfo/getData')).toMatchObject({ couponTypeId: 112 });
  expect(server.callsTo('race/setUserClickedPostRaceCoupon')).toEqual([{ raceId: 7 }]);
  expect(eventsOf(server, 'post_race_coupon_button_click')).toHaveLength(2);
  expect(server.callsTo('screens/getLiveDataForRaceSummary')).toHaveLength(liveCalls);
});

test('an organisation’s race deposits at its start and at its finish', async ({ app, server }) => {
  const { theme } = organizationOf(server.world, demoSegmentIdOf('KESTRANE'));
  theme.race = { title: '', description: 'Two laps of the lake', endRaceTitle: 'Lunch is served' };
  await app.open({ edition: 'KESTRANE' });
  await app.id('organizationRaceIcon').click();
  await expect(app.text('Two laps of the lake')).toBeVisible();
  // The deposit at the start loses its answer, but the race begins with 0 steps all the same. The
  // keys compared at the end leave no room for a repeat: one deposit for the start, one for the
  // finish.
  server.loseAnswer('screens/home/deposit');
  await app.id('startRace').click();
  await expect(app.id('raceStepsRow')).toHaveText('0 steps so far');
  server.restore('screens/home/deposit');
  await app.phone.walk(1500);
  await app.passTime(30_000);
  await expect(app.id('raceStepsRow')).toHaveText('1,500 steps so far');
  await app.id('endRace').click();
  await expect(app.id('raceFinished')).toContainText(/Lunch is served.*Your steps are in/);
  await app.button('Back to home').click();
  expect(server.callsTo('screens/home/deposit').map(({ raceDataObj }) => Object.keys(raceDataObj))).toEqual([
    ['raceDepositStart'],
    ['raceDepositEnd'],
  ]);

  // A race that has ended can be opened again but not started a second time.
  await app.id('organizationRaceIcon').click();
  await expect(app.text('Our organisation’s race')).toBeVisible();
  await expect(app.id('startRace')).toBeHidden();
});
