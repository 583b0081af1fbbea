/*
 * Runs a trainer's work through a queue: load a video, collect the verdict in a form, send it,
 * then load the next or go home. The version object supplies the requests, error texts and rules,
 * so one store serves both approval screens. A reply can get lost or another trainer can be
 * faster, so the store remembers when a verdict may already exist and asks the queue before it
 * sends again. Requests outlive the screen, hence the checks after each wait.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import type { ServerRefusal } from '@/core/server/functions';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureText, showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import { approvalErrorCodes, type Verdict, type VideoToApprove } from '../contract';
import { getPlaybackUrl, isVideoServiceSupported } from '../video/videoService';
import { type ApprovalVersion, goHome } from './approvalVersions';
import { VerdictForm } from './VerdictForm';

const LOG_TAG = 'getScreenData trainingApproval';
const DEFAULT_MAX_VIDEO_LENGTH = 300;

/** A trainer's queue: one video at a time, and the verdict on it. */
export class StoreTrainingApproval {
  /** Absent from the start of a load, so that no verdict can reach a video already judged. */
  video: VideoToApprove | undefined = undefined;
  /** The address in the open player. */
  playbackUrl: string | undefined = undefined;
  private isOpen = true;
  /** There may be a verdict on the video: one without a reply, or another trainer's. */
  private mayBeJudged = false;

  readonly form = new VerdictForm();
  /**
   * A run calls the first function to reset and fetch, and the second with the video that arrives.
   */
  readonly load = new Load(
    LOG_TAG,
    () => this.getScreenData(),
    (video) => this.present(video),
  );
  readonly send = new OneAtATime(
    LOG_TAG,
    ({ isGetNew }: { isGetNew: boolean }) => this.validateTrainingRecorded(isGetNew),
    (error) => this.showError(getFailureText(error, 'TrainingApprovalNew:generalError')),
  );

  constructor(readonly version: ApprovalVersion) {
    // The video is tracked as a whole, not field by field, so a change means a new object. Binding
    // lets the views pass methods such as playVideo and setMinutes as bare handlers.
    makeAutoObservable(this, { version: false, video: observableRef }, { autoBind: true });
  }

  onMount() {
    // Set again here so that a store mounted anew after dispose works.
    this.isOpen = true;
    return this.load.run();
  }

  dispose() {
    this.isOpen = false;
  }

  playVideo() {
    if (!this.video?.videoToken) return;
    if (!isVideoServiceSupported()) return showToast(t('trainings:oldVersion'), 'error', true);
    try {
      this.playbackUrl = getPlaybackUrl(this.video.videoToken);
    } catch (error) {
      this.failPlayback(error);
    }
  }

  closePlayer() {
    this.playbackUrl = undefined;
  }

  failPlayback(error: unknown) {
    logException(error);
    this.closePlayer();
    showFailureToast(error);
  }

  /** Goes on to the next video when a verdict without a reply has arrived after all. */
  async catchUp() {
    const { video } = this;
    if (!video || !this.mayBeJudged || this.send.isRunning) return;
    const isJudged = await this.isJudged(video).catch(() => false);
    // Everything is tested again because the wait leaves time to exit the screen, load another
    // video or press send.
    if (isJudged && this.isOpen && this.video === video && !this.send.isRunning) await this.load.run();
  }

  private getScreenData(): Promise<VideoToApprove> {
    this.video = undefined;
    this.mayBeJudged = false;
    this.form.initialValues(this.version);
    return this.version.getVideo();
  }

  private present(video: VideoToApprove) {
    // The video stays undefined, which the body shows as an empty queue.
    if (video.isNoAvailableTrainingToCheck) return this.version.onQueueEmpty?.();
    this.video = video;
    this.form.selectedTrainingType = video.trainingType;
    this.form.isChallenge = video.challengeId != null;
    // A strict version without a limit from the server uses 300 seconds, or five minutes.
    // Otherwise undefined selects the form's looser checks.
    this.form.maxVideoLength = this.version.isStrict ? (video.maxVideoLength ?? DEFAULT_MAX_VIDEO_LENGTH) : undefined;
  }

  private async validateTrainingRecorded(isGetNew: boolean): Promise<void> {
    const { video, form, version } = this;
    const verdict = video?.videoToken && form.toVerdict(video.videoToken);
    if (!verdict) return;

    form.errorText = undefined;
    // Taken before the request, so that a trainer who has moved on meanwhile is not pulled home.
    const isStillHere = rememberScreen();
    const refusal = await this.judge(verdict, video);
    if (refusal) return this.showError(version.getErrorText(refusal.errorCode));
    // The verdict has arrived, but nobody is left to see the next video.
    if (!this.isOpen) return;
    if (isGetNew) {
      version.onSentBeforeNext?.();
      await this.load.run();
    } else if (isStillHere()) {
      goHome();
    }
  }

  private showError(text: string) {
    this.form.errorText = text;
    // Whoever has left does not see it under the form.
    if (!this.isOpen) showToast(newsOf(t('TrainingApproval:TopHeader.title'), text), 'error', true);
  }

  /** Resolves to the server's refusal, if it refuses. */
  private async judge(verdict: Verdict, video: VideoToApprove): Promise<ServerRefusal | undefined> {
    // The earlier attempt may have counted. If the video has left the queue, this passes as
    // success without a second send; if the check itself fails, its error reaches the form and the
    // doubt remains.
    if (this.mayBeJudged && (await this.isJudged(video))) return undefined;
    try {
      const answer = await this.version.send(verdict, video);
      if (answer.isSuccess) return undefined;
      // Only this refusal hints at an existing verdict. The error is still shown once, and the
      // next press finds the video gone and moves on.
      this.mayBeJudged = answer.errorCode === approvalErrorCodes.USER_ALREADY_GOT_COINS_FOR_THIS_VIDEO_TOKEN;
      return answer;
    } catch (error) {
      this.mayBeJudged = getRootStore().changes.mayBeDone(error);
      // A failed check counts as not judged here, so the trainer sees the error of the send, not
      // that of the check.
      if (this.mayBeJudged && (await this.isJudged(video).catch(() => false))) return undefined;
      throw error;
    }
  }

  /** Whether the video has left the queue. */
  private async isJudged({ videoToken }: VideoToApprove): Promise<boolean> {
    // Relies on the queue offering the same video until it is judged. An answer with another
    // token, or with none, counts as judged.
    return (await this.version.getVideo()).videoToken !== videoToken;
  }
}

export const [TrainingApprovalStoreProvider, useTrainingApprovalStore] = createStoreContext(
  (_rootStore, { version }: { version: ApprovalVersion }) => new StoreTrainingApproval(version),
);
