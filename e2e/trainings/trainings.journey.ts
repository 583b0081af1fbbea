/*
 * Plays whole user journeys through filming, a trainer's approval and mindfulness sessions, and
 * checks both what the screen shows and what the server received. Each test gets its own `app` and
 * `server` from the shared fixture and starts with `app.open`. The steps that repeat come from
 * `./steps`, while the paths below are used to fail, replace or count calls. Within a test the
 * order matters: coins, tries and counted calls build up from one step to the next.
 */
import { expect } from '@playwright/test';
import { MINUTE_MS } from '@/core/time';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';
import { film, finishSession, openCamera, startSession, waitForPlayback } from './steps';

const INSERT = 'screens/trainingsSelfRecorded/insertRecordedTrainingByUser';
const VERDICT = 'screens/trainingApprovalNew/validateTrainingRecordedNew';
const COMPLETE = 'screens/mindfulness/giveCoinsForCompletedMindfulnessSession';

test('a training is filmed and sent, at the second try too, and the library opens', async ({ app, server }) => {
  await app.open();
  await app.id('selfRecordTrainingIcon').click();
  await openCamera(app, 'trainingTile-1');
  await film(app);
  // The tile's number travels as `trainingType`, so `trainingTile-1` gives 1. The token differs
  // from film to film, so only its type is checked.
  expect(await app.sent(INSERT)).toEqual({ videoToken: expect.any(String), trainingType: 1, maxVideoLength: 300 });
  await app.id('videoSentPopupButton').click();
  await expect(app.id('trainings')).toContainText('2 of 3');

  // The first training had to go through before this, so that the count already stands at 2 of 3.
  server.fail(INSERT);
  await openCamera(app, 'trainingTile-2');
  await film(app);
  // This retry still meets the failing server, so the popup has to be there for another. Only
  // after `restore` does the next retry send the film that was already taken, and the count
  // reaches 3 of 3.
  await app.id('failedSendingPopupButton').click();
  await app.id('failedSendingPopup').waitFor();
  server.restore(INSERT);
  await app.id('failedSendingPopupButton').click();
  await app.id('videoSentPopupButton').click();
  await expect(app.id('trainings')).toContainText('3 of 3');

  await app.phone.pressBack();
  await app.id('trainingsIcon').click();
  await app.button(/Workout library/).click();
  await expect(app.page.getByTestId(/^articleCard-/).first()).toBeVisible();
});

test('a film that a call cut short is sent or deleted as the user says', async ({ app, server }) => {
  await app.open();
  await app.id('selfRecordTrainingIcon').click();
  // `Link` has to come first: it drops the film, so the same challenge can be filmed again, and
  // `Button` then sends the second film.
  for (const answer of ['Link', 'Button']) {
    await openCamera(app, 'challengeCard-2');
    await app.id('recorderButton').click();
    await app.passTime(20_000);
    await app.phone.background();
    await app.passTime(5 * MINUTE_MS);
    await app.phone.foreground();
    await app.id('cutShortPopup').waitFor();
    // Nothing may be sent before the user answers. In the second round this also proves that the
    // `Link` answer sent nothing.
    expect(server.callsTo(INSERT)).toEqual([]);
    await app.id(`cutShortPopup${answer}`).click();
  }
  await app.id('videoSentPopupButton').click();
  // Two films were cut short and one was sent, hence a single call.
  expect(server.callsTo(INSERT)).toHaveLength(1);
});

test('a challenge can be cancelled, and stops at its own limit', async ({ app, server }) => {
  await app.open();
  await app.id('selfRecordTrainingIcon').click();
  await expect(app.id('challenge-1')).toContainText(/1 of 3 tries.*\+ 30/);
  await openCamera(app, 'challengeCard-2');
  await app.id('recorderButton').click();
  await app.phone.pressBack();
  await app.button('Keep filming').click();
  await app.id('closeFullScreen').click();
  // The limit is reached while the question is open.
  await app.passTime(MINUTE_MS);
  // Filming has now lasted 65 seconds against a limit of 60. The clock must stay at 1:00, and the
  // question must still be open to be answered.
  await app.passTime(5000);
  await expect(app.id('recorderClock')).toHaveText('1:00 / 1:00');
  await app.button('Delete the video').click();
  await expect
    .poll(() => server.callsTo('addAnalyticsEvent').at(-1)?.eventName)
    .toBe('self_record_user_cancelled_record');

  await openCamera(app, 'challengeCard-2');
  await app.id('recorderButton').click();
  // No question is open this time, so reaching the limit ends the filming and sends it without a
  // second tap.
  await app.passTime(MINUTE_MS);
  await app.id('videoSentPopupButton').click();
  // The list must have exactly one entry, so the deleted film was never sent. The 60 here is the
  // 1:00 of the recorder's clock.
  expect(server.callsTo(INSERT)).toMatchObject([{ trainingType: 100, challengeId: 2, maxVideoLength: 60 }]);
  await expect(app.id('challenge-2')).toContainText('All tries sent');
});

test('a trainer watches a video, approves its minutes and gets the next', async ({ app, server }) => {
  await app.open();
  await openFromDrawer(app, 'approveTrainings');
  await app.button('Watch the video').click();
  await waitForPlayback(app, 'recordedVideo');
  await app.id('closeFullScreen').click();
  await app.type('videoMinutes', '2');
  await app.type('videoSeconds', '30');
  await app.button('Send and next (2)').click();
  // Two minutes and 30 seconds are sent as one number: 2 + 30 / 60 = 2.5.
  expect(await app.sent(VERDICT)).toMatchObject({ minutesValidated: 2.5, isApproved: true, validatedTrainingType: 1 });
  await expect(app.id('trainingName')).toHaveText('20 push-ups');
  await expect(app.id('videoMinutes')).toBeHidden();

  // The second video is a challenge, which has no minutes to fill in but cannot be sent without
  // its tick.
  await app.button('Send and finish').click();
  await expect(app.id('verdictError')).toHaveText('Tick whether the challenge was met');
  await app.id('isChallengeApproved').click();
  // A refused verdict must leave the form in place, because the same button sends it again after
  // `restore`.
  server.replace(VERDICT, { isSuccess: false, errorCode: 2 });
  await app.button('Send and finish').click();
  await expect(app.id('verdictError')).toHaveText('This video has already earned its coins');
  server.restore(VERDICT);
  await app.button('Send and finish').click();
  await expect(app.id('home')).toBeVisible();
});

test('a mindfulness session pays only at its end, and its voice keeps in step', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await app.id('mindfullnessMiniDashBtn').click();
  await app.button('Let’s begin').click();
  // Time is pinned so that the voice's position can be foretold exactly. The breathing is switched
  // off at 0 and on again at 13 seconds, and 13 - 10 leaves 3.0 seconds into the second round.
  const startedAt = await app.page.evaluate(() => Date.now());
  await app.page.clock.setFixedTime(startedAt);
  await startSession(app, 'before-sleep');
  await app.id('toggleBreathingButton').click();
  await app.page.clock.setFixedTime(startedAt + 13_000);
  await app.id('toggleBreathingButton').click();
  // The voice repeats itself every ten seconds.
  await expect.poll(async () => (await app.activity('loop')).at(-1)).toBe('play 3.0');
  await app.page.clock.setSystemTime(startedAt + 13_000);

  await app.id('topBarBackIcon').click();
  await expect.poll(async () => (await app.activity('loop')).at(-1)).toMatch(/pause|stop/);
  // Leaving early must not pay, so this has to be checked before the next session is finished.
  expect(server.callsTo(COMPLETE)).toEqual([]);

  await startSession(app, 'first-light');
  expect(await app.sent('screens/mindfulness/getMindfulnessSession')).toEqual({ id: 'first-light' });
  await app.phone.interrupt();
  await expect(app.id('toggleBreathingButton')).toBeDisabled();
  expect((await app.activity('loop')).at(-1)).toBe('pause');
  await app.button('Resume').click();
  await expect(app.id('toggleBreathingButton')).toBeEnabled();
  await finishSession(app);
  await expect(app.id('mindfulnessReward')).toContainText('+10');
  // Two sessions were opened, but only the finished one is reported, and only once.
  expect(server.callsTo(COMPLETE)).toEqual([{ id: 'first-light' }]);
  await app.button('Try another session').click();
  await expect(app.id('coinsTotal')).toHaveText('1,260');
});
