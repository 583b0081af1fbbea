import { recordingErrorCodes, trainingTypes, type VideoPurpose } from '@/features/trainings/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import { contentUrl } from '../../content/pictures';
import { CHALLENGE_SETTINGS, CHALLENGES, detailsOf, findChallenge } from './challenges';
import { isHosted, trainingSettingsOf, uploadsOf, videosOf } from './videos';

const APPLICATION_TOKEN = 'development-video-application';
const PERIOD = { days: CHALLENGE_SETTINGS.time };

/** The member's videos of this period for a challenge, or without one for trainings. */
function triesOf({ world, member }: Call, challengeId?: number) {
  const since = world.now().minus(PERIOD);
  return videosOf(member, world).filter((video) => video.createdAt > since && video.challengeId === challengeId);
}

function hasTriesLeft(call: Call, { challengeId }: Pick<VideoPurpose, 'challengeId'> = {}) {
  const most = challengeId ? findChallenge(challengeId)?.amountOfTries : trainingSettingsOf(call)?.maxAmountOfTrainings;
  return triesOf(call, challengeId).length < (most ?? 0);
}

export const recordedTrainings = defineFeature({
  signedIn: {
    'screens/trainingsSelfRecorded/getIsAllowedRecord': (_params, call) =>
      succeed({
        isAllowed: hasTriesLeft(call),
        currentAmountOfTrainings: triesOf(call).length,
        recordedVideos: triesOf(call).flatMap(({ trainingType, createdAt }) =>
          trainingType === trainingTypes.CHALLENGE ? [] : [{ trainingType, createdAt: createdAt.toISO() }],
        ),
        recordedChallengesByUserParams: CHALLENGE_SETTINGS,
        challenges: CHALLENGES.map((challenge) => {
          const { challengeId, amountOfTries, coins } = challenge;
          return {
            ...detailsOf(challenge, call),
            challengeId,
            amountOfTries,
            coins,
            recordedByUser: triesOf(call, challengeId).length,
          };
        }),
      }),

    'screens/trainingsSelfRecorded/insertRecordedTrainingByUser'(video, call) {
      const { world, member } = call;
      if (!uploadsOf(world).has(video.videoToken)) return refuse(recordingErrorCodes.UNKNOWN_VIDEO);
      if (!hasTriesLeft(call, video)) return refuse(recordingErrorCodes.NO_TRIES_LEFT);
      videosOf(member, world).push({ ...video, createdAt: world.now(), isJudged: false });
      return succeed();
    },
  },

  /** The video service. It keeps no files: every token that it knows plays the demo workout. */
  vendors(routes, world) {
    routes.use('/video/*', async (context, next) =>
      context.req.query('application_token') === APPLICATION_TOKEN
        ? next()
        : context.json({ message: 'Unknown application.' }, 401),
    );
    routes.post('/video/videos', async (context) => {
      const { video } = await context.req.parseBody();
      if (!(video instanceof File)) return context.json({ message: 'The form holds no video.' }, 400);
      const token = `video-${world.nextId()}`;
      uploadsOf(world).add(token);
      return context.json({ token });
    });
    routes.get('/video/videos/:token', (context) =>
      isHosted(world, context.req.param('token'))
        ? context.redirect(contentUrl(world, 'videos/workout.mp4'))
        : context.notFound(),
    );
  },

  settings: ({ origin }) => ({ VIDEO_SERVICE_URL: `${origin}/vendors/video/`, ZIGGEO_TOKEN: APPLICATION_TOKEN }),
});
