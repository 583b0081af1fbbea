import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/core/toast/showToast';
import { holdNews } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { type Challenge, type TrainingType, trainingTypes, type VideoPurpose, type WorkoutType } from '../contract';
import { CameraDeniedError, VideoRecorder } from '../video/VideoRecorder';
import { isVideoServiceSupported } from '../video/videoService';
import { record } from './record';

type Popup = 'recordSelection' | 'maxRecordings' | 'startRecording' | 'videoSent' | 'failedSending' | 'cameraDenied';

/** What the user may film, and the way from a choice to a sent video. Both self-record screens use it. */
export class StoreTrainingSelfRecord {
  selectedTrainingToRecord: TrainingType = trainingTypes.STRENGTH;
  selectedChallenge: Challenge | undefined = undefined;
  popup: Popup | undefined = undefined;

  readonly recorder = new VideoRecorder();
  readonly load = new Load('StoreTrainingSelfRecord-getIsAllowedRecord', () =>
    httpCall('screens/trainingsSelfRecorded/getIsAllowedRecord').then(extraOf),
  );
  readonly recording = new OneAtATime(
    'StoreTrainingSelfRecord-record',
    () => this.recordSelection(),
    (error) => this.show(error instanceof CameraDeniedError ? 'cameraDenied' : 'failedSending'),
  );

  private readonly check = new OneAtATime(
    'StoreTrainingSelfRecord-checkIfCanRecord',
    (trainingType: TrainingType, challenge?: Challenge) => this.checkIfCanRecord(trainingType, challenge),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, selectedChallenge: observableRef }, { autoBind: true });
  }

  onMount() {
    return this.load.run();
  }

  get recordedTrainingByUserParams() {
    return this.rootStore.userInfoStore.recordedTrainingByUserParams;
  }

  get isChallengeSelected() {
    return this.selectedTrainingToRecord === trainingTypes.CHALLENGE;
  }

  get purpose(): VideoPurpose {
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

  selectWorkoutToRecord(trainingType: WorkoutType) {
    return this.check.run(trainingType);
  }

  selectChallenge(challenge: Challenge) {
    return this.check.run(trainingTypes.CHALLENGE, challenge);
  }

  /** Whether this choice waits for the server's leave. */
  isChecking(trainingType: TrainingType, challengeId?: number): boolean {
    const isSelected =
      trainingType === this.selectedTrainingToRecord &&
      (challengeId === undefined || isSameId(challengeId, this.selectedChallenge?.challengeId));
    return this.check.isRunning && isSelected;
  }

  /** Asks the server afresh, so that nobody films a video that would be refused. */
  private async checkIfCanRecord(trainingType: TrainingType, challenge = this.selectedChallenge) {
    if (this.recording.isRunning) return;
    this.selectedTrainingToRecord = trainingType;
    this.selectedChallenge = challenge;
    if (await this.load.refresh()) this.show(this.hasTriesLeft ? 'recordSelection' : 'maxRecordings');
    else if (this.load.error) showToast(t('trainings:checkFailed'));
  }

  private get hasTriesLeft(): boolean {
    const { isAllowed = false, challenges } = this.load.data ?? {};
    if (!this.isChallengeSelected) return isAllowed;
    const challenge = challenges?.find(({ challengeId }) => isSameId(challengeId, this.selectedChallenge?.challengeId));
    return challenge !== undefined && Number(challenge.recordedByUser) < Number(challenge.amountOfTries);
  }

  private async recordSelection() {
    this.closePopup();
    if (!isVideoServiceSupported()) return;
    const { selectedTrainingToRecord, selectedChallenge } = this;
    const logFields = { userId: this.rootStore.userInfoStore.userId, selectedTrainingToRecord, selectedChallenge };
    const letNewsIn = holdNews();
    try {
      if (!(await record(this.recorder, this.purpose, logFields))) return;
    } finally {
      letNewsIn();
    }
    this.show('videoSent');
    void this.load.refresh();
  }
}

export const [TrainingSelfRecordStoreProvider, useTrainingSelfRecordStore] = createStoreContext(
  (rootStore) => new StoreTrainingSelfRecord(rootStore),
);
