import { approvalErrorCodes, type Verdict } from '@/features/trainings/contract';
import { type Call, defineFeature, HttpFailure, refuse, succeed } from '../../api/feature';
import { userInfoOf } from '../../people/userInfo';
import { detailsOf, findChallenge } from './challenges';
import { trainingSettingsOf, videosAround } from './videos';

const isTrainer = ({ world, member }: Call) => userInfoOf(world, member).isAllowedApproveTrainings;

const queueOf = (call: Call) =>
  videosAround(call)
    .map(({ video }) => video)
    .filter(({ isJudged }) => !isJudged);

function judge({ videoToken, isApproved, validatedTrainingType, minutesValidated }: Verdict, call: Call) {
  if (!isTrainer(call)) return refuse(approvalErrorCodes.USER_UNAUTHORIZED_TO_APPROVE_TRAINING);
  const { sender, video } = videosAround(call).find((entry) => entry.video.videoToken === videoToken) ?? {};
  if (!sender || !video) return refuse(approvalErrorCodes.USER_UNAUTHORIZED_SENT_TRAINING_TO_CHECK);
  if (video.isJudged) return refuse(approvalErrorCodes.USER_ALREADY_GOT_COINS_FOR_THIS_VIDEO_TOKEN);

  const coinsPerMinute = trainingSettingsOf(call)?.trainingCoinsByType?.[validatedTrainingType] ?? 0;
  video.isJudged = true;
  if (isApproved)
    sender.coinsTotal += findChallenge(video.challengeId)?.coins ?? Math.round(minutesValidated * coinsPerMinute);
  return succeed();
}

export const trainingApproval = defineFeature({
  signedIn: {
    'screens/trainingApprovalNew/getVideoToApproveNew'(_params, call) {
      if (!isTrainer(call)) return refuse(approvalErrorCodes.USER_UNAUTHORIZED_TO_APPROVE_TRAINING);
      const [video, ...waiting] = queueOf(call);
      if (!video) return succeed({ isNoAvailableTrainingToCheck: true });
      const { videoToken, trainingType, maxVideoLength, challengeId } = video;
      const challenge = findChallenge(challengeId);
      const challengeDetails = challenge && detailsOf(challenge, call);
      return succeed({
        videoToken,
        trainingType,
        maxVideoLength,
        challengeId,
        challengeDetails,
        amountOfVideosToCheck: waiting.length,
      });
    },

    'screens/trainingApproval/getVideoToApprove'(_params, call) {
      if (!isTrainer(call)) throw new HttpFailure(403, 'Only trainers approve videos.');
      const video = queueOf(call).find(({ challengeId }) => !challengeId);
      return { videoToken: video?.videoToken, trainingType: video?.trainingType, isNoAvailableTrainingToCheck: !video };
    },

    'screens/trainingApprovalNew/validateTrainingRecordedNew': judge,
    'screens/trainingsSelfRecorded/validateTrainingRecorded': judge,
  },
});
