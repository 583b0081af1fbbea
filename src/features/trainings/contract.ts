import type { ServerResult } from '@/core/server/functions';

export const trainingTypes = { STRENGTH: 1, FLEXIBILITY: 2, AEROBIC: 3, HIIT: 4, CHALLENGE: 100 } as const;

export type TrainingType = (typeof trainingTypes)[keyof typeof trainingTypes];
export type WorkoutType = Exclude<TrainingType, typeof trainingTypes.CHALLENGE>;

/** A number, or its decimal text. */
type Count = number | string;

export interface ChallengeDetails {
  name: string;
  description?: string;
  image?: string | null;
}

export interface Challenge extends ChallengeDetails {
  challengeId: number;
  amountOfTries: Count;
  recordedByUser: Count;
  coins: number;
}

export interface RecordedVideo {
  trainingType: WorkoutType;
  /** ISO 8601. */
  createdAt?: string;
}

/** @provisional */
export interface RecordingAllowance {
  /** Whether a training may be recorded now. A challenge has tries of its own. */
  isAllowed: boolean;
  currentAmountOfTrainings: Count;
  recordedVideos: RecordedVideo[];
  /** `time` is in days and `maxVideoLength` in seconds. */
  recordedChallengesByUserParams?: { time: Count; maxVideoLength: number };
  challenges?: Challenge[];
}

/** What a video was filmed for, and under which limit in seconds. */
export interface VideoPurpose {
  trainingType: TrainingType;
  challengeId?: number;
  maxVideoLength?: number;
}

/** @provisional */
export const recordingErrorCodes = { UNKNOWN_VIDEO: 1, NO_TRIES_LEFT: 2 } as const;

export const approvalErrorCodes = {
  USER_UNAUTHORIZED_TO_APPROVE_TRAINING: 1,
  USER_ALREADY_GOT_COINS_FOR_THIS_VIDEO_TOKEN: 2,
  USER_UNAUTHORIZED_SENT_TRAINING_TO_CHECK: 3,
} as const;

export interface VideoToApprove extends Partial<VideoPurpose> {
  /** Absent only when there is none to check. */
  videoToken?: string;
  isNoAvailableTrainingToCheck?: boolean;
  challengeDetails?: ChallengeDetails;
  /** How many wait behind this one. */
  amountOfVideosToCheck?: number;
}

export interface Verdict {
  videoToken: string;
  isApproved: boolean;
  validatedTrainingType: TrainingType;
  isInappropriateContent?: boolean;
  minutesValidated: number;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/trainingsSelfRecorded/getIsAllowedRecord': { params: void; answer: ServerResult<RecordingAllowance> };
    /** A refusal's code is one of `recordingErrorCodes`. @changing */
    'screens/trainingsSelfRecorded/insertRecordedTrainingByUser': {
      params: VideoPurpose & { videoToken: string };
      answer: ServerResult;
    };
    /** A refusal's code is one of `approvalErrorCodes`. @provisional The answer's layout. */
    'screens/trainingApprovalNew/getVideoToApproveNew': { params: void; answer: ServerResult<VideoToApprove> };
    /** A refusal's code is one of `approvalErrorCodes`. @changing */
    'screens/trainingApprovalNew/validateTrainingRecordedNew': {
      params: Verdict & Pick<VideoToApprove, 'challengeId' | 'challengeDetails'>;
      answer: ServerResult;
    };
    'screens/trainingApproval/getVideoToApprove': {
      params: void;
      answer: Pick<VideoToApprove, 'videoToken' | 'trainingType' | 'isNoAvailableTrainingToCheck'>;
    };
    /** A refusal's code is one of `approvalErrorCodes`. @changing */
    'screens/trainingsSelfRecorded/validateTrainingRecorded': { params: Verdict; answer: ServerResult };
  }
}
