/*
 * Supplies two interchangeable sets of server calls, texts and flags for judging recorded
 * trainings. A video comes from getVideo and goes back into send beside the verdict, and
 * getErrorText turns an error code into words. Neither object holds state, so whatever a caller
 * must remember between the calls has to live with the caller.
 */
import { t, type TextKey } from '@/core/i18n/t';
import type { ServerResult } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { approvalErrorCodes, type Verdict, type VideoToApprove } from '../contract';

/** All that differs between the two approval screens' stores. */
export interface ApprovalVersion {
  getVideo(): Promise<VideoToApprove>;
  send(verdict: Verdict, video: VideoToApprove): Promise<ServerResult>;
  getErrorText(errorCode?: number): string;
  /** The not-approved box stays ticked for the next video. */
  keepsRejection: boolean;
  /** A length or an objection is needed, and the length is bounded by the video's own. */
  isStrict: boolean;
  onQueueEmpty?(): void;
  onSentBeforeNext?(): void;
}

/**
 * The key type admits undefined so that a missing code can be looked up directly; it finds nothing
 * and takes the general text.
 */
const ERROR_TEXTS = new Map<number | undefined, TextKey>([
  [
    approvalErrorCodes.USER_UNAUTHORIZED_TO_APPROVE_TRAINING,
    'TrainingApprovalNew:userUnauthorizedToApproveTrainingError',
  ],
  [
    approvalErrorCodes.USER_ALREADY_GOT_COINS_FOR_THIS_VIDEO_TOKEN,
    'TrainingApprovalNew:userAlreadyGotCoinsForThisVideoError',
  ],
  [
    approvalErrorCodes.USER_UNAUTHORIZED_SENT_TRAINING_TO_CHECK,
    'TrainingApprovalNew:userUnauthorizedSentTrainingToCheckError',
  ],
]);

export const goHome = () => navigate(routes.BOTTOM_TAB_HOME);

export const approvalWithChallenges: ApprovalVersion = {
  // This answer is a ServerResult around the video, hence extraOf; the older call below is typed
  // as the bare video.
  getVideo: () => httpCall('screens/trainingApprovalNew/getVideoToApproveNew').then(extraOf),
  // The challenge fields come from the fetched video, not from the verdict. An unset
  // isInappropriateContent is sent as false, so the server gets a boolean either way.
  send: (verdict, { challengeId, challengeDetails }) =>
    httpCall('screens/trainingApprovalNew/validateTrainingRecordedNew', {
      ...verdict,
      isInappropriateContent: Boolean(verdict.isInappropriateContent),
      challengeId,
      challengeDetails,
    }),
  // Code 2 gives the already-got-coins text, while an unlisted code such as 9 gives the general
  // one. The text is looked up per call, not once at import.
  getErrorText: (errorCode) => t(ERROR_TEXTS.get(errorCode) ?? 'TrainingApprovalNew:generalError'),
  keepsRejection: false,
  isStrict: true,
};

/** Its alerts and its error are in English in every language. */
export const firstApproval: ApprovalVersion = {
  getVideo: () => httpCall('screens/trainingApproval/getVideoToApprove'),
  send: (verdict) => httpCall('screens/trainingsSelfRecorded/validateTrainingRecorded', verdict),
  getErrorText: () => 'something went wrong',
  keepsRejection: true,
  isStrict: false,
  // The home navigation hangs on the alert's button, so it waits for the press.
  onQueueEmpty: () =>
    showAlert('No Video!', 'There is no available training to check', [{ text: 'ok', onPress: goHome }]),
  onSentBeforeNext: () => showAlert('Success!', 'Thank you! your validation has been recieved.'),
};
