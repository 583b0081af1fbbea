/*
 * Drives the app in a browser through walking, syncing, depositing, reading statistics and
 * scanning codes, and compares what the screen shows with what the development server received.
 * Each test gets its own `app` and `server`, so no ledger or call count carries over. Seeds and
 * amended answers for the first screen are set before `app.open`, whose start already asks the
 * server. Expected dates and day counts rest on a fixed test clock that stands at 17 June 2026, a
 * Wednesday.
 */
import { expect } from '@playwright/test';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { scansOf } from '@devserver/features/steps/scanHandlers';
import { unpackDataPoints } from '@devserver/features/steps/upload';
import { returnFromWalk } from '../home/merovaSetups';
import { test } from '../support/test';

test('steps walked while the app was away are synced and deposited, and the goal history opens', async ({
  app,
  server,
}) => {
  // Taken once, before the app starts, and read after the deposit, so it has to be the live object
  // that the server changes.
  const ledger = ledgerOf(server.member('HALVREN'), server.world);
  await app.open({ edition: 'HALVREN' });
  await expect(app.id('halvrenDepositBtn')).toContainText('3,420');
  // The walk happens in the background, so the button can only reach 3,420 + 580 = 4,000 through
  // the sync on return.
  await app.phone.background();
  await app.phone.walk(580, 5);
  await app.phone.foreground();
  await expect(app.id('halvrenDepositBtn')).toContainText('4,000');

  await app.id('halvrenDepositBtn').click();
  await expect(app.id('modalDeposit')).toContainText('40');
  // A hundred steps make one coin: 4,000 / 100 = 40, and nothing stays available.
  expect(ledger).toMatchObject({ availableSteps: 0, deposits: [{ steps: 4000, coins: 40 }] });
  await app.phone.pressBack();

  await app.phone.background();
  // Nine steps are worth less than one coin, so the tap must lead to the refusal and the deposit
  // count below must stay at one.
  await app.phone.walk(9);
  await app.phone.foreground();
  await expect(app.id('halvrenDepositBtn')).toContainText('9');
  await app.id('halvrenDepositBtn').click();
  await app.id('NotEnoughSteps').click();
  expect(server.callsTo('screens/home/deposit')).toHaveLength(1);

  await app.id('goalsHistoryBtn').click();
  await expect(app.id('goalsPieCard')).toContainText(/7,500 steps a day.*5 days.*\+25.*17%/);
  await expect(app.id('goalsBarCard').getByRole('img')).toHaveCount(6);
  await expect(app.id('goalsBarCard').getByRole('img').first()).toHaveAccessibleName('Jun: 5');
});

test('the statistics follow each change of circle, period and page, and invite to a group', async ({ app, server }) => {
  // A function, because the latest call changes with each tap. It gives undefined until the first
  // call.
  const asked = () => server.callsTo('getStatistics').at(-1);
  // Raises only the last bar. An answer without bars stays as it is, since the steps then land on
  // a throwaway object.
  server.amend('getStatistics', ({ stepBars }) => Object.assign(stepBars?.at(-1) ?? {}, { steps: 400 }));
  await app.open({ edition: 'TUSLAN' });
  await app.id('tabBar-MyActivity').click();
  await expect(app.text('How many steps did Tuslan take?')).toBeVisible();
  // Early in the day, beside bars of thousands.
  await expect(app.page.getByRole('img', { name: 'Today: 400', exact: true })).toBeVisible();
  expect(server.callsTo('myGroups')).not.toEqual([]);
  expect(asked()).toEqual({
    groupId: null,
    segmentId: 36,
    period: 0,
    startOfPeriod: '17.06.2026',
    isFilterByUserId: false,
  });

  await app.button('Lunch Walkers').click();
  await app.id('statisticsFilter').click();
  await app.id('filterOption-week').click();
  await app.id('periodPager-back').click();
  // Weeks run from Sunday to Saturday: the 17th lies in the week from the 14th, so one page back
  // starts on the 7th.
  await expect(app.id('periodPager')).toContainText('07.06.2026 - 13.06.2026');
  // Polled, as the pager may show its new dates before the request arrives. Choosing a group fills
  // `groupId` and clears `segmentId`.
  await expect.poll(asked).toMatchObject({ groupId: 10, segmentId: null, period: 1, startOfPeriod: '07.06.2026' });

  await app.button('Invite friends to the group').click();
  await expect
    .poll(() => app.activity('link'))
    .toEqual([expect.stringMatching(/^whatsapp:.*Lunch%20Walkers.*appredirect%3F/)]);
  // One call on opening and one each for the group, the period and the page. The invitation adds
  // none.
  expect(server.callsTo('getStatistics')).toHaveLength(4);
});

for (const [edition, tab, figure] of [
  ['CORVENA_ORG', 'MyActivity', 'dailyStepsBubble'],
  ['TUSLAN', 'MyActivity', 'totalSteps'],
  ['MEROVA', 'History', 'historyWeek'],
] as const) {
  test(`in ${edition} the activity tab counts a walk taken after its first visit, and one taken from it`, async ({
    app,
    server,
  }) => {
    await app.open({ edition });
    await app.id(`tabBar-${tab}`).click();
    const before = await app.id(figure).innerText();
    await app.id('tabBar-Home').click();
    const syncs = () => server.callsTo('screens/home/syncStepsBuckets').length;
    const syncsBefore = syncs();
    await returnFromWalk(app, 3000);
    // The tab is opened only after a new sync has reached the server, so the figure can include
    // the walk.
    await expect.poll(syncs).toBeGreaterThan(syncsBefore);
    await app.id(`tabBar-${tab}`).click();
    await expect(app.id(figure)).not.toHaveText(before);

    // The app now stays on the activity tab, so the figure has to refresh in place.
    for (const isEarly of [false, true]) {
      // Read again on each pass: against the first pass's text, the second would succeed without
      // any change.
      const between = await app.id(figure).innerText();
      await returnFromWalk(app, 3000, { isEarly });
      await expect(app.id(figure)).not.toHaveText(between);
    }
  });
}

test('steps go up in chunks and are swiped into coins, and my activity follows each period', async ({
  app,
  server,
}) => {
  // Three separate points of 200 steps add 600, which lifts the available steps to 4,020.
  const steps = [3, 2, 1].map((hours) => {
    const start = server.world.now().minus({ hours }).toMillis();
    return { start, end: start + 1, value: 200 };
  });
  // With two points to a chunk, the three points must go up as two calls, of two and one.
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) =>
    Object.assign(syncStepsBucketParams ?? {}, { sendToServerChunkSize: 2 }),
  );
  await app.open({ edition: 'CORVENA_ORG', phone: { steps } });
  await expect(app.id('corvenaStepsAvailableForConversion')).toHaveText('4,020');
  const chunks = server
    .callsTo('screens/home/syncStepsBuckets')
    .map(({ dataPointsJsonString }) =>
      unpackDataPoints(dataPointsJsonString).map(({ clientInfo }) => clientInfo?.syncId),
    );
  // The fallback makes the comparison fail if points carry no id, where undefined would equal
  // undefined. One id has to span both chunks.
  const syncId = chunks[0]?.[0] ?? 'missing';
  expect(chunks).toEqual([[syncId, syncId], [syncId]]);

  await app.id('corvenaDepositBtn').click();
  await expect(app.id('coinsFromStepsConversion')).toHaveText('+40.20');

  await app.id('weeklyBonusCard').click();
  // Sunday to Wednesday makes four days: the current week counts only up to today.
  await expect(app.id('dataSummary')).toContainText(/\d\/4 days/);
  await expect(app.button(`Wed: ${await app.id('dailyStepsBubble').innerText()}`)).toBeVisible();
  await expect(app.id('periodPager-forward')).toBeDisabled();

  await app.id('period-month').click();
  await expect(app.id('dataSummary')).toContainText('/17 days');
  // Set before paging back, so that the request for May fails and the alert offers a retry. The
  // answer is restored before that retry is tapped.
  server.fail('screens/myStatistics');
  await app.id('periodPager-back').click();
  const retry = app.page.getByRole('alert').getByRole('button');
  await retry.waitFor();
  server.restore('screens/myStatistics');
  await retry.click();

  await expect(app.id('periodPager')).toContainText('May 2026');
  await expect(app.id('dataSummary')).toContainText('/31 days');
  await expect(app.id('statisticsComparison')).toContainText('than the month before');
  // The dates remain those of the current month, up to today. `periodsBack` alone says that May is
  // meant.
  expect((await app.sent('screens/myStatistics')).timePeriod).toEqual({
    timePeriodType: 'month',
    startOfTimePeriod: '2026-06-01',
    endOfTimePeriod: '2026-06-17',
    todayDayOfWeek: 3,
    isRtl: false,
    periodsBack: 1,
  });
});

test('scanning floors earns coins up to the daily maximum', async ({ app, server }) => {
  await app.open({ phone: { permissions: { camera: 'ask' } } });
  await app.id('shortcutToQrScan').click();
  await app.button('Scan a code').click();
  await app.button('Allow').click();
  await app.id('qrCamera').waitFor();

  await app.phone.showQrCode('a menu');
  await expect(app.id('scanAlert')).toHaveText('That isn’t one of our codes.');
  // Each floor earns 2 coins, so the fifth reaches the maximum of 10 and brings the day's closing
  // popup, which has no button to keep climbing.
  for (const floor of [1, 2, 3, 4, 5]) {
    await app.passTime(15_000);
    await app.phone.showQrCode(`floor-${floor}`);
    if (floor < 5) await app.button('Keep climbing').click();
  }
  await expect(app.id('scanPopup-DAY_SUCCESS')).toContainText(/Today you earned\s*10/);
  expect(server.member('PENDRIX').coinsTotal).toBe(1260);

  await app.button('Done').click();
  await expect(app.id('youCanEarn')).toContainText('today so far 10');
  await app.button('Scan a code').click();
  await app.id('scanPopup-LIMIT_REACHED').getByRole('button').last().click();
  await app.phone.background();
  // Passes into the next day while the app is in the background, so the return must reset today's
  // figure but leave the total at 1,260.
  await app.passTime(22 * 3_600_000);
  await app.phone.foreground();
  await expect(app.id('youCanEarn')).toContainText('today so far 0');
  // Goes back however many screens are open. If Home is not reached, the loop ends only with the
  // test's timeout.
  while ((await app.phone.readRoute()) !== 'Home') await app.phone.pressBack();
  await expect(app.id('totalCoinsMiniDashboardBtn')).toContainText('1,260');
});

test('floors that were scanned yesterday are not counted today', async ({ app, server }) => {
  // Put in the server's list before the app opens, so the first figure already counts this floor's
  // 2 coins.
  scansOf(server.member('PENDRIX'), server.world).push({ code: 'floor-9', at: server.world.now().toMillis() });
  await app.open();
  await app.id('shortcutToQrScan').click();
  await expect(app.id('youCanEarn')).toContainText('today so far 2');
  // The app stays in the foreground here, so the figure must fall to 0 without a resume.
  await app.passTime(14 * 3_600_000);
  await expect(app.id('youCanEarn')).toContainText('today so far 0');

  // Offline, the following day's figure cannot be fetched, and dashes must replace the old number
  // instead of a 0.
  await app.phone.change({ isOnline: false });
  await app.passTime(24 * 3_600_000);
  await expect(app.id('youCanEarn')).toContainText('today so far --');
});
