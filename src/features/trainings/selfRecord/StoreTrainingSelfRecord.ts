/*
 * Leads from the choice of a training or challenge to a sent video, and holds the popup that shows
 * where the user stands. A choice runs through check, which refreshes the allowance and opens a
 * popup; recording then films and sends, and explain turns a failure into a popup. The film is
 * kept per RootStore, outside the class, until it is sent, dropped or refused for want of tries,
 * so a later store can pick it up in onMount. onMount and dispose belong together, as they tell
 * the recorder whether the screen has been left.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, RefusalError } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { holdNews } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import {
  type Challenge,
  recordingErrorCodes,
  type TrainingType,
  trainingTypes,
  type VideoPurpose,
  type WorkoutType,
} from '../contract';
import { CameraDeniedError, VideoRecorder } from '../video/VideoRecorder';
import { isVideoServiceSupported } from '../video/videoService';
import { FilmedVideo } from './FilmedVideo';
import { findChallenge } from './tries';

type Popup =
  | 'recordSelection'
  | 'maxRecordings'
  | 'startRecording'
  | 'videoSent'
  | 'failedFilming'
  | 'cutShort'
  | 'failedSending'
  | 'cameraDenied';

/** What was filmed and has not been sent: up to five minutes of exercise, so it outlives the screen. */
const unsentVideos = new WeakMap<RootStore, FilmedVideo>();

function keepVideo(rootStore: RootStore, video: FilmedVideo): void {
  // The map entry and the mark in unfinished must change together, so go through keepVideo and
  // forgetVideo. The map object itself is the mark, which lets forgetVideo remove exactly what was
  // added. A second film would replace the first, as there is one place for each RootStore.
  unsentVideos.set(rootStore, video);
  rootStore.unfinished.add(unsentVideos);
}

function forgetVideo(rootStore: RootStore): void {
  unsentVideos.delete(rootStore);
  rootStore.unfinished.delete(unsentVideos);
}

/** What the user may film, and the way from a choice to a sent video. Both self-record screens use it. */
export class StoreTrainingSelfRecord {
  /**
   * A starting value, so that purpose has a training type before anything was chosen.
   */
  selectedTrainingToRecord: TrainingType = trainingTypes.STRENGTH;
  selectedChallenge: Challenge | undefined = undefined;
  /**
   * One field for all popups, so opening one replaces another; undefined means that none is open.
   */
  popup: Popup | undefined = undefined;
  /** Why the video has not been sent, once that was tried from this screen. */
  sendingError: unknown = undefined;

  readonly recorder = new VideoRecorder();
  readonly load = new Load('StoreTrainingSelfRecord-getIsAllowedRecord', () =>
    httpCall('screens/trainingsSelfRecorded/getIsAllowedRecord').then(extraOf),
  );
  /**
   * Anything that recordSelection throws is meant for explain, which picks the popup. That is why
   * recordSelection has no catch of its own.
   */
  readonly recording = new OneAtATime(
    'StoreTrainingSelfRecord-record',
    () => this.recordSelection(),
    (error) => this.explain(error),
  );

  private readonly check = new OneAtATime(
    'StoreTrainingSelfRecord-checkIfCanRecord',
    (trainingType: TrainingType, challenge?: Challenge) => this.checkIfCanRecord(trainingType, challenge),
  );

  constructor(readonly rootStore: RootStore) {
    // By reference, MobX notices when the challenge or the error is replaced but leaves the
    // objects themselves untouched. autoBind lets components pass on methods such as closePopup
    // without losing `this`.
    makeAutoObservable(
      this,
      { rootStore: false, selectedChallenge: observableRef, sendingError: observableRef },
      { autoBind: true },
    );
  }

  onMount() {
    // Cleared before showUnsentVideo, which may start a run that hands this recorder to a film
    // still being sent.
    this.recorder.setIsLeft(false);
    this.showUnsentVideo();
    return this.load.run();
  }

  dispose() {
    this.recorder.setIsLeft(true);
  }

  /** The tries of someone who comes back another day are no longer the same. */
  catchUp() {
    if (this.load.isOld()) void this.load.refresh();
  }

  /** Tells whether there is one. */
  private showUnsentVideo(): boolean {
    const video = unsentVideos.get(this.rootStore);
    // A film that is already being sent starts a run instead of a popup, so that this store
    // follows it to its end. Any other kept film opens a popup, and cutShort wins over
    // failedSending even after a failed attempt to send it.
    if (video?.isBeingSent) void this.recording.run();
    else if (video) this.show(video.isCutShort ? 'cutShort' : 'failedSending');
    return video !== undefined;
  }

  get recordedTrainingByUserParams() {
    return this.rootStore.userInfoStore.recordedTrainingByUserParams;
  }

  get isChallengeSelected() {
    return this.selectedTrainingToRecord === trainingTypes.CHALLENGE;
  }

  get purpose(): VideoPurpose {
    // Challenges take their limits from the loaded allowance, trainings from the user's info.
    // Until those exist maxVideoLength is undefined. challengeId is left out for a training even
    // if a challenge was chosen earlier.
    const limits = this.isChallengeSelected
      ? this.load.data?.recordedChallengesByUserParams
      : this.recordedTrainingByUserParams;
    return {
      trainingType: this.selectedTrainingToRecord,
      challengeId: this.isChallengeSelected ? this.selectedChallenge?.challengeId : undefined,
      maxVideoLength: limits?.maxVideoLength,
    };
  }

  show(popup: Popup) {
    this.popup = popup;
  }

  closePopup() {
    this.popup = undefined;
  }

  dropUnsentVideo() {
    // The film is gone for good after this, and the next choice can lead to the camera again.
    forgetVideo(this.rootStore);
    this.closePopup();
  }

  selectWorkoutToRecord(trainingType: WorkoutType) {
    return this.check.run(trainingType);
  }

  selectChallenge(challenge: Challenge) {
    return this.check.run(trainingTypes.CHALLENGE, challenge);
  }

  /** Whether this choice waits for the server's leave. */
  isChecking(trainingType: TrainingType, challengeId?: number): boolean {
    // With a challengeId of 7 both the type and the chosen challenge must match; without one the
    // type alone decides. The selection outlives the check, hence the extra test that the check is
    // running.
    const isSelected =
      trainingType === this.selectedTrainingToRecord &&
      (challengeId === undefined || isSameId(challengeId, this.selectedChallenge?.challengeId));
    return this.check.isRunning && isSelected;
  }

  /** Asks the server afresh, so that nobody films a video that would be refused. */
  private async checkIfCanRecord(trainingType: TrainingType, challenge = this.selectedChallenge) {
    // A choice made during a recording is ignored, so the selection does not change beneath the
    // video under way.
    if (this.recording.isRunning) return;
    // An unsent film comes first. The new choice is not even stored, and the user has to send or
    // drop the old film before filming another.
    if (this.showUnsentVideo()) return;
    // Set before the wait, because isChecking needs the selection to mark the tapped item as busy,
    // and hasTriesLeft judges this choice afterwards.
    this.selectedTrainingToRecord = trainingType;
    this.selectedChallenge = challenge;
    // The popup is chosen from the fresh answer. A refresh that brings nothing but also leaves no
    // error ends silently.
    if (await this.load.refresh()) this.show(this.hasTriesLeft ? 'recordSelection' : 'maxRecordings');
    else if (this.load.error) showFailureToast(this.load.error, 'trainings:checkFailed');
  }

  private get hasTriesLeft(): boolean {
    // Trainings share a single yes or no from the server, and missing data counts as no.
    if (!this.isChallengeSelected) return this.load.data?.isAllowed ?? false;
    const challenge = findChallenge(this.load.data, this.selectedChallenge?.challengeId);
    // With 3 tries, 2 recorded videos leave room for one more and 3 leave none. A challenge that
    // is no longer in the allowance has no tries, and a count that is not a number makes the
    // comparison false.
    return challenge !== undefined && Number(challenge.recordedByUser) < Number(challenge.amountOfTries);
  }

  private async recordSelection() {
    this.closePopup();
    this.sendingError = undefined;
    // Comes before the news are held and before the camera is used, so there is nothing to undo. A
    // kept film stays kept.
    if (!isVideoServiceSupported()) return showToast(t('trainings:oldVersion'), 'error', true);
    const { rootStore, recorder, selectedTrainingToRecord, selectedChallenge } = this;
    const logFields = { userId: rootStore.userInfoStore.userId, selectedTrainingToRecord, selectedChallenge };
    // Released in the finally block, so each way out lets the news in again: a sent film, a
    // cancelled one, one cut short and an error.
    const letNewsIn = holdNews();
    try {
      let video = unsentVideos.get(rootStore);
      // A film kept from an earlier attempt is sent as it is. This makes one method serve both the
      // first recording and each retry.
      if (!video) {
        video = await FilmedVideo.record(recorder, this.purpose, this.load.data, logFields);
        // Kept before the sending starts, so that a failed upload or a closed screen does not lose
        // it.
        if (video) keepVideo(rootStore, video);
        // Stops before sending and lets the user decide. If they choose to send, the next run
        // finds the film in the map and skips this branch.
        if (video?.isCutShort) return this.show('cutShort');
      }
      // If filming gave no video, isSent is undefined and the run ends as cancelled, just like an
      // upload that was called off.
      const isSent = await video?.send(recorder);
      // After a cancelled upload the film waits for the next choice.
      if (!isSent) return sendAnalyticsEvent(analyticsEvents.SELF_RECORD_USER_CANCELLED_RECORD);
      // Reached only after a completed upload; forgetting the film any earlier would leave nothing
      // to retry with.
      forgetVideo(rootStore);
    } finally {
      letNewsIn();
    }
    // The user gets the good news at once, while the allowance is refreshed in the background
    // because the sent video may have used up a try.
    this.show('videoSent');
    void this.load.refresh();
  }

  private explain(error: unknown) {
    if (error instanceof RefusalError && error.errorCode === recordingErrorCodes.NO_TRIES_LEFT) {
      // Trying again could not succeed without tries, so the film is forgotten. Otherwise the next
      // choice would bring it up again instead of starting afresh.
      forgetVideo(this.rootStore);
      this.show('maxRecordings');
    } else if (error instanceof CameraDeniedError) {
      this.show('cameraDenied');
    } else {
      // Stored before the popup opens, so that the failedSending notice can show the reason. If no
      // film is kept, the failure came before there was anything to send, and failedFilming is
      // shown.
      this.sendingError = error;
      if (!this.showUnsentVideo()) this.show('failedFilming');
    }
  }
}

export const [TrainingSelfRecordStoreProvider, useTrainingSelfRecordStore] = createStoreContext(
  (rootStore) => new StoreTrainingSelfRecord(rootStore),
);
