import { LOG_LEVEL_INFO, sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, RefusalError } from '@/core/server/refusal';
import type { RecordingAllowance, VideoPurpose } from '../contract';
import type { VideoRecorder } from '../video/VideoRecorder';
import { findChallenge } from './tries';

const countSent = (allowance: RecordingAllowance | undefined, { challengeId }: VideoPurpose) =>
  Number(challengeId ? findChallenge(allowance, challengeId)?.recordedByUser : allowance?.currentAmountOfTrainings);

/** A video on its way to the server. It can be sent until it has arrived, and counts once. */
export class FilmedVideo {
  /** Under which the video service keeps it. */
  private videoToken: string | undefined;
  /** The server may have it, though no reply came. */
  private mayHaveArrived = false;
  private sending: Promise<boolean> | undefined;
  /** The user has not ended it, and has yet to say whether to send it. */
  isCutShort = false;

  private constructor(
    private readonly film: FormData,
    private readonly purpose: VideoPurpose,
    private readonly sentBefore: number,
    private readonly logFields: object,
  ) {}

  /** Opens the camera. Resolves to nothing when the user cancels. */
  static async record(
    recorder: VideoRecorder,
    purpose: VideoPurpose,
    allowance: RecordingAllowance | undefined,
    extraIndexed: object,
  ): Promise<FilmedVideo | undefined> {
    // The token stays out of the log: it is all that is needed to watch the video.
    const extra = { maxVideoLengthSeconds: purpose.maxVideoLength };
    const logFields = { tags: 'training self record new', extra, extraIndexed };
    sendLog({ ...logFields, message: 'Before record video', level: LOG_LEVEL_INFO });
    const film = await recorder.film(purpose.maxVideoLength);
    if (!film) return undefined;
    const video = new FilmedVideo(film, purpose, countSent(allowance, purpose), logFields);
    video.isCutShort = recorder.isCutShort;
    return video;
  }

  get isBeingSent(): boolean {
    return this.sending !== undefined;
  }

  /** Resolves to false when the user cancels the upload. A call made meanwhile waits for the same end. */
  send(recorder: VideoRecorder): Promise<boolean> {
    // The recorder of a later visit has uploaded nothing, and shows the sending all the same.
    recorder.uploadPercentage ??= this.videoToken ? 100 : 0;
    this.sending ??= this.sendOnce(recorder).finally(() => (this.sending = undefined));
    return this.sending;
  }

  private async sendOnce(recorder: VideoRecorder): Promise<boolean> {
    this.isCutShort = false;
    if (this.mayHaveArrived && (await this.hasArrived())) return true;
    if (!this.videoToken) {
      this.videoToken = await recorder.send(this.film);
      if (!this.videoToken) return false;
      sendLog({ ...this.logFields, message: 'Finish record video' });
    }

    const video = { videoToken: this.videoToken, ...this.purpose };
    try {
      extraOf(await httpCall('screens/trainingsSelfRecorded/insertRecordedTrainingByUser', video));
    } catch (error) {
      // The video service may have lost it, so the next try uploads it anew.
      if (error instanceof RefusalError) this.videoToken = undefined;
      this.mayHaveArrived ||= getRootStore().changes.mayBeDone(error);
      if (!this.mayHaveArrived || !(await this.hasArrived().catch(() => false))) throw error;
    }
    return true;
  }

  private async hasArrived(): Promise<boolean> {
    const allowance = extraOf(await httpCall('screens/trainingsSelfRecorded/getIsAllowedRecord'));
    return countSent(allowance, this.purpose) > this.sentBefore;
  }
}
