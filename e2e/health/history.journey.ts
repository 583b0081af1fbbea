import { expect } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import { challenge, waitForHome } from '../home/merovaSetups';
import { eventsNamed } from '../support/analytics';
import type { App } from '../support/App';
import { test } from '../support/test';

const HISTORY = 'screens/historyMerova/getHistoryMeasurementsMerova';
const GRAPH = 'screens/getDremwellChallengeHistoryGraphData';

/** The push lacks the challenge's type, so the screen has to ask for both ids. */
async function openByPush(app: App) {
  await app.phone.deliverPush({
    notificationDetails: JSON.stringify({ notificationId: 7, type: 'CHALLENGE', challengeId: 1 }),
  });
  await app.passTime(3000);
}

test('an offered challenge is joined from its card, paged and explained', async ({ app, server }) => {
  const impressions = () => eventsNamed(server, 'challenge_feed_impression');
  await app.open({ edition: 'MEROVA' });
  await waitForHome(app, server);

  await openByPush(app);
  await app.sent('screens/getParamsForDataDremwellChallenge');
  await expect(app.id('challengeScreen')).toBeHidden();

  await app.passTime(1000);
  await app.id('challengeLock').click();
  await expect(app.id('challengeItem')).toBeInViewport({ ratio: 1 });
  await expect.poll(impressions).toHaveLength(1);
  await app.id('challengeLockedCoupon').click();
  await app.id('welcomeToChallengeOk').click();
  await app.passTime(1000);
  await app.button('Join the challenge').click();
  expect(await app.sent('screens/homeMerova/joinDremwellChallenge')).toMatchObject({ period: 10, unitOfTime: 'days' });
  await expect(app.text('Day 1 of 10').last()).toBeVisible();
  await expect(app.id('challengeScreen')).toContainText('reach your water goal for 5 days out of 10');
  await expect(app.id('challengeScreenTip')).toContainText('A full bottle');
  await expect(app.id('challengeComparison')).toContainText('8.7% to go');
  expect(impressions()).toHaveLength(1);

  await expect(app.id('challengePager-back')).toBeDisabled();
  await app.id('challengePager-forward').click();
  await expect(app.id('challengePager')).toContainText('Days 6-10');
  expect(await app.sent(GRAPH)).toMatchObject({ goalType: 'water', viewStart: 6, viewEnd: 10 });
  await expect(app.id('challengePager-forward')).toBeDisabled();

  await app.phone.background();
  await app.passTime(10 * DAY_MS);
  await app.phone.foreground();
  await expect(app.id('challengeScreen')).toContainText('The challenge is over');
  await expect(app.id('challengeComparison')).not.toContainText('to go');

  await app.id('challengeHelp-challengeScreen').click();
  await expect(app.button(/Dremwell/).first()).toBeVisible();
  await expect(app.page.getByRole('button', { expanded: false }).and(app.page.locator('[aria-expanded]'))).toHaveCount(
    3,
  );
});

test('the history pages weeks and months apart, and shows the BMI by month', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await app.id('tabBar-History').click();
  await expect(app.id('historyWeek').getByTestId('medals')).toBeVisible();
  await expect(app.id('historyMonthByDays')).toBeVisible();
  await expect(app.id('historyMonthByWeeks')).toBeVisible();
  expect(await app.sent(HISTORY)).toMatchObject({ chosenMeasurementType: 4 });

  await app.id('historyWeekPager-back').click();
  await app.id('historyMonthPager-back').click();
  await expect(app.id('historyWeekPager')).toContainText('07.06-13.06');
  await expect(app.id('historyMonthPager')).toContainText('May 2026');

  await app.id('historyCategory-7').click();
  await expect(app.id('bmiLevelsChart').getByTestId('goalMark')).toHaveCount(2);
  await expect(app.id('medals')).toHaveAccessibleName('Gold medals: 1 of 3');
  await expect(app.id('historyWeekPager')).toBeHidden();
});

test('a minor has no BMI in the history, a failed challenge can be tried again, and a long name fits', async ({
  app,
  server,
}) => {
  server.member('MEROVA').info.isUnderage = true;
  Object.assign(challenge(server), { status: 'progress', joinedOn: server.world.now().startOf('day') });
  server.fail('screens/getDataDremwellChallenge');
  await app.open({ edition: 'MEROVA' });
  await app.id('challengeLock').click();
  await expect(app.id('failedState')).toBeVisible();
  server.replace('screens/getDataDremwellChallenge', { extra: {} });
  await app.id('failedState').getByRole('button').click();
  await expect(app.text('---% completed')).toBeVisible();
  await app.id('challengeBack').click();

  server.restore('screens/getDataDremwellChallenge');
  server.amend('screens/getDataDremwellChallenge', (answer) => {
    if (answer.isSuccess !== false)
      answer.extra.couponDetails = { couponName: 'A day at the spa for two. '.repeat(7), coins: 1500 };
  });
  await openByPush(app);
  await expect(app.id('goldCard')).toContainText('1,500');
  await expect(app.id('goldCard')).toHaveCSS('min-height', '320px');
  await app.id('challengeBack').click();

  await app.id('tabBar-History').click();
  await expect(app.id('historyScreen').getByRole('tab')).toHaveCount(6);
  await expect(app.id('historyCategory-7')).toBeHidden();
});
