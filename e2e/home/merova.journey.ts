/*
 * Plays through Merova's home: the days and the ring, the tour, the weekly goal with its rating
 * and sharing, a lost connection, a won challenge, a campaign and a member who is not entitled.
 * The shared setups and direct changes to the member's record arrange what the server will say,
 * and later changes come in with a walk or a resume. Many popups wait for one another, so the
 * steps close them in the order in which they are due. A press on the next one is then also the
 * proof that the one before it has gone.
 */
import { expect } from '@playwright/test';
import { MINUTE_MS } from '@/core/time';
import { pictureUrl } from '@devserver/content/pictures';
import { centreOf, resume, tapBackdrop } from '../support/gestures';
import { openCard, showPreviousDay } from '../support/merovaHome';
import { test } from '../support/test';
import { challenge, prompts, returnFromWalk, setStepsLeft, waitForHome } from './merovaSetups';

const DAY = 'screens/homeMerova/getMeasurementsSummaryForDate';

test('the week follows the pager, the ring turns to its cards, and a reached goal is shared', async ({
  app,
  server,
}) => {
  server.member('MEROVA').info.featureFlags = { isVersion4Merova: true };
  // A remainder of -1 puts the member one step past the weekly goal, so the bar below stands at
  // 100.
  setStepsLeft(server, 'weeklyGoal', -1);
  await app.open({ edition: 'MEROVA', language: 'he' });
  await waitForHome(app, server);

  await expect.poll(() => server.callsTo('getDataOnAppResume').length).toBe(1);

  const stepsBar = app.id('weeklyGoal-steps').getByRole('progressbar');
  await expect(stepsBar).toHaveAttribute('aria-valuenow', '100');
  await showPreviousDay(app, '16/06/2026');
  // Both forms mean the start of 16 June: midnight as local time, or 21:00 on the 15th when a zone
  // three hours ahead is written in UTC.
  expect((await app.sent(DAY)).date).toMatch(/^2026-06-1(5T21|6T00)/);
  await expect(stepsBar).not.toHaveAttribute('aria-valuenow', '100');
  // For an earlier day the range ends with that day; back on today, the 17th, it runs through the
  // whole week to the 20th.
  await expect(app.id('weekDate')).toContainText('14/06 - 16/06');
  await app.id('merovaDay-forward').click();
  await expect(app.id('weekDate')).toContainText('14/06 - 20/06');

  const ring = await centreOf(app.id('merovaRing'));
  const water = app.id('merovaCircle-waterCard');
  await openCard(app, 'waterCard');
  await expect(app.id('merovaWaterNumOfCups')).toBeVisible();
  // Opening a card turns the ring, so the position is polled until the circle is in line with the
  // centre. Rounding forgives a fraction of a pixel.
  await expect.poll(async () => Math.round((await centreOf(water)).x - ring.x)).toBe(0);
  await app.id('cardClose').click();
  await expect(app.id('measurementCard')).toBeHidden();

  // At rest the sleep circle is on the left: a quarter turn against the clock brings it to the bottom.
  const sleep = app.id('merovaCircle-sleepCard');
  // Closing the card lets the ring turn back. The drag must wait for that, or it would take hold
  // of a circle that is still moving.
  await expect.poll(async () => Math.round((await centreOf(sleep)).y - ring.y)).toBe(0);
  await sleep.hover();
  await app.page.mouse.down();
  // The pointer stops 10 pixels to the side of the lowest point, so the drop need not be exact.
  // The 20 steps give the ring a series of moves to follow instead of one jump.
  await app.page.mouse.move(ring.x - 10, ring.y + 120, { steps: 20 });
  await app.page.mouse.up();
  await expect(app.id('merovaSleepTabBtn')).toBeVisible();

  await app.id('weeklyGoal-intenseActivity').click();
  await expect(app.id('weeklyPopover')).toContainText('כבר עמדת השבוע ביעד השני');
  await app.id('weeklyPopoverClose').click();
  await app.id('weeklyGoal-steps').click();
  await app.id('shareWeeklyGoal').click();
  expect(await app.sent('logAnalyticFromUI')).toEqual({
    type: 'share_weekly_goal_reached',
    screenName: 'pop_over_reached_weekly_goal_home_screen',
  });
  expect(await app.activity('shareFile')).toHaveLength(1);
});

test('no popup shows during the tour; the one that waited shows after it', async ({ app, server }) => {
  Object.assign(prompts(server), {
    shouldShowAppTour: true,
    whatsNewModalParams: {
      title: 'New recipes',
      description: 'Have a look',
      externalUrl: 'https://merova.example/new',
    },
  });
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);

  for (const words of ['This is your daily score', 'A circle for every habit', 'here’s your whole week']) {
    await expect(app.id('tour')).toContainText(words);
    // or() joins the two locators, so the count of 0 fails if either the news or the welcome text
    // is there.
    await expect(app.text('New recipes').or(app.id('merovaHomeWelcomeTxt'))).toHaveCount(0);
    // Back must not end the tour, and the double click must not skip a step: the next round
    // expects the very next words.
    await app.phone.pressBack();
    await app.id('tourNext').dblclick();
  }
  await app.sent('screens/homeMerova/setAppTourShowDate');
  await app.id('whatsNewOk').click();
  await expect.poll(() => app.activity('link')).toEqual(['https://merova.example/new']);
  await expect(app.id('merovaRing')).toBeVisible();
  await expect(app.id('merovaHomeWelcomeTxt')).toBeVisible();
});

test('the weekly popup leads to the rating by its backdrop, and to sharing by its button', async ({ app, server }) => {
  // With 100 steps left, a walk of 200 crosses the goal. Setting the remainder anew on each call
  // lets one test reach the goal three times.
  async function reachWeeklyGoal() {
    setStepsLeft(server, 'weeklyGoal', 100);
    await returnFromWalk(app, 200);
    await expect(app.id('goalCoins')).toHaveText('You earned 25');
  }
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);

  await reachWeeklyGoal();
  await tapBackdrop(app);
  await app.id('ratingNo').click();
  await app.id('ratingMail').click();
  await expect.poll(() => app.activity('link')).toEqual([expect.stringMatching(/^mailto:support@merova\.example/)]);
  // Someone who says no and writes a mail has not rated, so the counter must not have been told.
  expect(server.callsTo('screens/homeMerova/updateRatingModalCounter')).toEqual([]);

  await reachWeeklyGoal();
  await tapBackdrop(app);
  // The way back from the mail is tried as well: no, back, and then yes.
  await app.id('ratingNo').click();
  await app.id('ratingBack').click();
  await app.id('ratingYes').click();
  await app.id('ratingRate').click();
  await app.sent('screens/homeMerova/updateRatingModalCounter');
  // The mail from the first round is still in the record, so the check looks for this link among
  // the others.
  expect(await app.activity('link')).toContain('https://play.example/merova');

  await reachWeeklyGoal();
  await app.id('weeklyGoalModalBtn').click();
  await app.id('shareDefaultImage').click();
  await expect(app.id('imageToShare')).toContainText('25');
  // Sharing by the button takes the place of the rating, which in the rounds above came after a
  // tap on the backdrop.
  await expect(app.id('ratingPopup')).toBeHidden();
});

test('when the connection is back, a celebration stays open and an earlier day in view', async ({ app, server }) => {
  async function loseConnection() {
    // The count is copied before the connection changes. The poll then waits for at least two more
    // loads: from 3 it has to reach 5.
    const { length } = server.callsTo('screens/homeMerova/getData');
    await app.phone.change({ isOnline: false });
    await app.phone.change({ isOnline: true });
    await expect.poll(() => server.callsTo('screens/homeMerova/getData').length).toBeGreaterThan(length + 1);
  }
  server.member('MEROVA').info.featureFlags = {};
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);
  setStepsLeft(server, 'weeklyGoal', 100);
  await returnFromWalk(app, 200);
  await app.text('A champion’s week!').waitFor();
  await loseConnection();
  // This press is the proof that the celebration outlived the reload, as the button belongs to it.
  await app.button('Hooray').click();
  await app.button('Not really').waitFor();
  await tapBackdrop(app);

  await showPreviousDay(app, '16/06/2026');
  await app.passTime(6 * MINUTE_MS);
  await loseConnection();
  await expect(app.id('merovaDay')).toContainText('16/06/2026');
});

test('a won challenge leads to its reward, and the watch reminder saves its tick', async ({ app, server }) => {
  // The challenge and the watch reminder are due at the same opening; the reminder is reached by
  // closing the challenge with a tap on its backdrop.
  challenge(server).status = 'success';
  server.member('MEROVA').info.isPolar = true;
  prompts(server).showModalSyncExternalWatchApp = true;
  await app.open({ edition: 'MEROVA', os: 'ios' });

  await app.button('Tell my friends').click();
  await expect.poll(() => app.activity('shareFile')).toHaveLength(1);
  await tapBackdrop(app);
  // The tick is sent to the server when the app's button is pressed, so it has to be set before
  // that.
  await app.page.getByRole('checkbox', { name: 'Don’t remind me again' }).click();
  await app.button('Open Polar Flow').click();
  expect(await app.sent('screens/homeMerova/saveExternalWatchPopupParams')).toEqual({ isDoNotShowAgain: true });
  expect(await app.activity('link')).toEqual(['https://apps.example/il/polar-flow']);

  await app.id('merovaPurchaseItem0').getByTestId('purchaseReward').click();
  // The expected id is read from the same challenge record that the server answers from, so the
  // two cannot drift apart.
  expect(await app.sent('screens/couponInfo/getData')).toMatchObject({ couponTypeId: challenge(server).couponTypeId });
  await app.phone.pressBack();
  await app.id('merovaHomeAvatar').click();
  await expect.poll(() => app.phone.readRoute()).toBe('CHANGE_EMAIL');
});

test('a campaign opens, a day that fails to load says so, and a member who is not entitled is held', async ({
  app,
  server,
}) => {
  const source = { uri: pictureUrl(server.world, { of: ['droplet'], tone: 'mint' }) };
  const campaign = { isShowOnOpenModal: true, okText: 'Drink up', widthPercentage: 50, ratio: 1 };
  prompts(server).onOpenModal = { ...campaign, source };
  server.fail(DAY);
  await app.open({ edition: 'MEROVA' });
  await app.sent('setUserSaw/onOpenModal');
  // Another load has to arrive while the campaign is open. The press on its button afterwards
  // shows that the load did not close it.
  const loads = server.callsTo('getDataOnAppResume').length;
  await resume(app);
  await expect.poll(() => server.callsTo('getDataOnAppResume').length).toBeGreaterThan(loads);
  await app.button('Drink up').click();

  await app.button('Previous day').click();
  await expect(app.text('We couldn’t load that day')).toBeVisible();
  // The day that failed is not entered: the pager still shows the 17th beside the message.
  await expect(app.id('merovaDay')).toContainText('17/06/2026');

  // Object.assign copies undefined too, which removes the campaign. The tour is armed as well, to
  // show that the notice for a member who is not entitled goes before it.
  Object.assign(prompts(server), { isNotEntitled: true, shouldShowAppTour: true, onOpenModal: undefined });
  await resume(app);
  // Neither the backdrop nor Back may close this popup, so both are tried before the check.
  await tapBackdrop(app);
  await app.phone.pressBack();
  await expect(app.id('notEntitledPopup')).toBeVisible();
});
