/*
 * Walks through the filming, approval and mindfulness screens and takes a picture of each state
 * worth seeing. `tour` turns every stop into one test per edition and language, so a visit runs
 * from start to end several times, each time with a newly opened app. Inside a visit the steps
 * depend on each other: a film that was sent uses up a try, and a failure set on the server lasts
 * for the steps after it. States that are hard to leave therefore come last.
 */
import { approvalErrorCodes } from '@/features/trainings/contract';
import { openFromDrawer } from '../support/drawer';
import { tour, type TourStop } from '../support/tour';
import { film, finishSession, openCamera, skipToEnd, startSession, waitForPlayback } from './steps';

const CHECK = 'screens/trainingsSelfRecorded/getIsAllowedRecord';
const QUEUE = 'screens/trainingApprovalNew/getVideoToApproveNew';
const SESSION = 'screens/mindfulness/getMindfulnessSession';
const COMPLETE = 'screens/mindfulness/giveCoinsForCompletedMindfulnessSession';
const INSERT = 'screens/trainingsSelfRecorded/insertRecordedTrainingByUser';

/**
 * The editions are left out so that the same visit can serve two stops at the end of the list. One
 * runs on iOS in Hebrew and English, the other once in Hebrew on the small phone: three tests in
 * all.
 */
const mindfulness: Omit<TourStop, 'editions'> = {
  name: 'mindfulness',
  async visit({ app, server, shot }) {
    await app.id('mindfullnessMiniDashBtn').click();
    await app.id('mindfullnessTitle').waitFor();
    await shot('mindfulness-start');
    await app.id('mindfulnessOkButton').click();
    await app.id('category-morning').waitFor();
    await shot('mindfulness-list');
    await startSession(app, 'first-light');
    await shot('mindfulness-session');
    await finishSession(app);
    await shot('mindfulness-end');
    await app.id('mindfulnessListLink').click();
    // The same session is finished a second time, because its end screen is different once it has
    // been completed. It needs the first round above.
    await startSession(app, 'first-light');
    await finishSession(app);
    await shot('mindfulness-repeated');
    await app.id('mindfulnessListLink').click();
    server.fail(COMPLETE);
    await startSession(app, 'quiet-cup');
    // `finishSession` would wait for the link of the normal end screen. With the reward call
    // failing, the wait is for `mindfulnessUnpaid` instead.
    await skipToEnd(app);
    await app.id('mindfulnessUnpaid').waitFor();
    await shot('mindfulness-unpaid');
    await app.phone.pressBack();

    // The address holds no playable video, so the session cannot start. That is why the card is
    // clicked directly below: `startSession` would wait for a playback that never comes.
    server.amend(SESSION, ({ extra }) => extra && (extra.video_url = 'data:video/mp4,broken'));
    await app.id('session-first-light').click();
    await app.id('failedState').waitFor();
    await shot('mindfulness-failed');
  },
};

// Pictures are named by shot, edition and language, such as
// `build/tour/trainings/self-record.pendrix.he.png`, with `.small` before the ending on the small
// phone. Shot names must therefore differ between the stops of one edition.
tour('trainings', [
  {
    name: 'filming',
    editions: ['PENDRIX'],
    onSmallPhone: ['PENDRIX'],
    async visit({ app, server, shot }) {
      await app.id('selfRecordTrainingIcon').click();
      await app.id('trainings').waitFor();
      await shot('self-record');
      await app.id('challengeCard-2').click();
      await app.id('recordSelectionPopup').waitFor();
      await shot('selection');
      await app.id('recordSelectionPopupButton').click();
      await shot('start');
      await app.id('startRecordingPopupButton').click();
      await app.id('recorderButton').click();
      await shot('camera');
      await app.passTime(1000);
      // The answer is held back before the tap that ends the filming, so the sending screen stays
      // long enough for its picture. Without `release` the sent popup would not come.
      const release = server.hold(INSERT);
      await app.id('recorderButton').click();
      await shot('sending');
      release();
      await app.id('videoSentPopup').waitFor();
      await shot('sent');
      await app.id('videoSentPopupButton').click();
      // The film just sent was this challenge's last try, so the same card now opens the popup
      // about the limit.
      await app.id('challengeCard-2').click();
      await app.id('maxRecordingsPopup').waitFor();
      await shot('no-tries');
      await app.id('maxRecordingsPopupButton').click();
      await app.phone.pressBack();

      await app.id('trainingsIcon').click();
      await shot('options');
      await app.id('optionSelfRecord').click();
      await openCamera(app, 'trainingTile-4');
      await film(app);
      await app.id('modalVideoSentImg').waitFor();
      await shot('first-sent');
      // Playwright refuses to click when several elements match, so this dialog must have a single
      // button.
      await app.page.getByRole('dialog').getByRole('button').click();
      await shot('first-self-record');
      // The failure stays for the rest of the visit. The cut-short film below is dropped through
      // its link, so it needs no working server.
      server.fail(INSERT);
      await openCamera(app, 'trainingTile-1');
      await film(app);
      await app.id('failedSendingPopup').waitFor();
      await shot('failed');
      await app.id('failedSendingPopupLink').click();
      await openCamera(app, 'trainingTile-1');
      await app.id('recorderButton').click();
      await app.phone.background();
      await app.phone.foreground();
      await app.id('cutShortPopup').waitFor();
      await shot('cut-short');
      await app.id('cutShortPopupLink').click();
      // The permission is not given back, so this comes last. `openCamera` cannot be used here,
      // since it waits for a recorder that does not open.
      await app.phone.change({ permissions: { camera: 'denied' } });
      await app.id('trainingTile-1').click();
      await app.id('recordSelectionPopupButton').click();
      await app.id('startRecordingPopupButton').click();
      await app.id('cameraDeniedPopup').waitFor();
      await shot('camera-denied');
    },
  },
  {
    name: 'approving',
    editions: ['PENDRIX', 'CORVENA_ORG'],
    prepare(server, edition) {
      // This has to be set before the app starts, because the visit begins at the trainer's row in
      // the drawer.
      server.member(edition).info.isAllowedApproveTrainings = true;
    },
    async visit({ app, server, edition, shot }) {
      await openFromDrawer(app, 'approveTrainings');
      await app.id('sendAndGetNewButton').click();
      await shot('approval');
      await app.id('trainingName').click();
      await shot('description');
      await app.id('trainingDescriptionPopupButton').click();
      // A rejected training can be sent without minutes, and that brings up the challenge with its
      // own tick.
      await app.id('isTrainingNotApproved').click();
      await app.id('sendAndGetNewButton').click();
      await app.id('isChallengeApproved').click();
      await shot('approval-challenge');

      // Each edition takes its own share of the remaining pictures: the player and the older
      // approval screen here, the empty and refused states below.
      if (edition === 'PENDRIX') {
        await app.id('watchVideoButton').click();
        await waitForPlayback(app, 'recordedVideo');
        await shot('player');
        await app.id('closeFullScreen').click();
        await app.goTo('TRAINING_APPROVAL');
        await app.id('videoMinutes').waitFor();
        await shot('first-approval');
        return;
      }
      // Replaced before the verdict is sent, because sending it is what asks for the next video.
      server.replace(QUEUE, { isSuccess: true, extra: { isNoAvailableTrainingToCheck: true } });
      await app.id('sendAndGetNewButton').click();
      await app.id('noVideos').waitFor();
      await shot('approval-empty');
      server.replace(QUEUE, { isSuccess: false, errorCode: approvalErrorCodes.USER_UNAUTHORIZED_TO_APPROVE_TRAINING });
      // The screen asks for a video when it opens, so it is left and opened again to meet the new
      // answer.
      await app.phone.pressBack();
      await app.goTo('TRAINING_APPROVAL_NEW');
      await app.id('notATrainer').waitFor();
      await shot('not-a-trainer');
      server.amend(CHECK, (answer) => delete answer.extra?.challenges);
      await app.goTo('TRAINING_SELF_RECORD_NEW');
      await app.id('noChallenges').waitFor();
      await shot('no-challenges');
    },
  },
  // The breathing's captions are the app's on iOS, and the file's own on Android.
  { ...mindfulness, editions: ['HALVREN'], open: { os: 'ios' } },
  { ...mindfulness, editions: [], onSmallPhone: ['HALVREN'] },
]);
