import { makeAutoObservable, observableRef } from 'mobx';
import { requestFilmingAccess } from '@/platform/videoCamera/access';
import { getUploadUrl, uploadVideo } from './videoService';

export class CameraDeniedError extends Error {
  override readonly name = 'CameraDeniedError';
}

/** The open camera, which ends with one of the three calls. */
export interface Shoot {
  maxSeconds: number | undefined;
  finish(video: FormData, isCutShort?: boolean): void;
  fail(error: unknown): void;
  cancel(): void;
}

/** Films a video and hands it to the video service. `RecorderView` draws it. */
export class VideoRecorder {
  shoot: Shoot | undefined = undefined;
  /** Something else than the user or the limit has ended the latest film. */
  isCutShort = false;
  upload: AbortController | undefined = undefined;
  /** Absent until the latest video has been filmed. */
  uploadPercentage: number | undefined = undefined;
  private isLeft = false;

  constructor() {
    makeAutoObservable(this, { shoot: observableRef, upload: observableRef }, { autoBind: true });
  }

  /** Without its screen nobody could end the filming. */
  setIsLeft(isLeft: boolean) {
    this.isLeft = isLeft;
    if (isLeft) this.shoot?.cancel();
  }

  /** Resolves to nothing when the user cancels. */
  async film(maxSeconds: number | undefined): Promise<FormData | undefined> {
    this.uploadPercentage = undefined;
    // Asked first: nobody should film a video that has nowhere to go.
    getUploadUrl();
    if (!(await requestFilmingAccess())) throw new CameraDeniedError('The camera or the microphone is denied');
    if (this.isLeft) return undefined;
    try {
      return await new Promise<FormData | undefined>((finish, fail) => {
        this.shoot = {
          maxSeconds,
          finish: (video, isCutShort = false) => {
            this.isCutShort = isCutShort;
            finish(video);
          },
          fail,
          cancel: () => finish(undefined),
        };
      });
    } finally {
      this.shoot = undefined;
    }
  }

  /** Resolves to the token under which the video service keeps the video, or to nothing when the user cancels. */
  async send(video: FormData): Promise<string | undefined> {
    this.upload = new AbortController();
    this.uploadPercentage = 0;
    const { signal } = this.upload;
    try {
      return await uploadVideo({
        url: getUploadUrl(),
        video,
        signal,
        onProgress: (percentage) => (this.uploadPercentage = percentage),
      });
    } catch (error) {
      if (signal.aborted) return undefined;
      throw error;
    } finally {
      this.upload = undefined;
    }
  }
}
