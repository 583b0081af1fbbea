import { makeAutoObservable, observableRef } from 'mobx';
import { logException } from '@/core/logging/log';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { VideoToApprove } from '../contract';
import { getPlaybackUrl, isVideoServiceSupported } from '../video/videoService';
import { type ApprovalVersion, goHome } from './approvalVersions';
import { VerdictForm } from './VerdictForm';

const LOG_TAG = 'getScreenData trainingApproval';

/** A trainer's queue: one video at a time, and the verdict on it. */
export class StoreTrainingApproval {
  /** Absent from the start of a load, so that no verdict can reach a video already judged. */
  video: VideoToApprove | undefined = undefined;
  /** The address in the open player. */
  playbackUrl: string | undefined = undefined;
  private isOpen = true;

  readonly form = new VerdictForm();
  readonly load = new Load(
    LOG_TAG,
    () => this.getScreenData(),
    (video) => this.present(video),
  );
  readonly send = new OneAtATime(
    LOG_TAG,
    ({ isGetNew }: { isGetNew: boolean }) => this.validateTrainingRecorded(isGetNew),
    () => {
      if (this.version.showsFailedSend) this.form.errorText = this.version.getErrorText();
    },
  );

  constructor(readonly version: ApprovalVersion) {
    makeAutoObservable(this, { version: false, video: observableRef }, { autoBind: true });
  }

  onMount() {
    this.isOpen = true;
    return this.load.run();
  }

  dispose() {
    this.isOpen = false;
  }

  playVideo() {
    if (!this.video?.videoToken || !isVideoServiceSupported()) return;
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
  }

  private getScreenData(): Promise<VideoToApprove> {
    this.video = undefined;
    this.form.initialValues(this.version);
    return this.version.getVideo();
  }

  private present(video: VideoToApprove) {
    if (video.isNoAvailableTrainingToCheck) return this.version.onQueueEmpty?.();
    this.video = video;
    this.form.selectedTrainingType = video.trainingType;
    this.form.isChallenge = video.challengeId != null;
  }

  private async validateTrainingRecorded(isGetNew: boolean): Promise<void> {
    const { video, form, version } = this;
    const verdict = video?.videoToken && form.toVerdict(video.videoToken);
    if (!verdict) return;

    form.errorText = undefined;
    const isStillHere = rememberScreen();
    const answer = await version.send(verdict, video);
    if (!this.isOpen) return;
    if (!answer.isSuccess) {
      form.errorText = version.getErrorText(answer.errorCode);
    } else if (isGetNew) {
      version.onSentBeforeNext?.();
      await this.load.run();
    } else if (isStillHere()) {
      goHome();
    }
  }
}

export const [TrainingApprovalStoreProvider, useTrainingApprovalStore] = createStoreContext(
  (_rootStore, { version }: { version: ApprovalVersion }) => new StoreTrainingApproval(version),
);
