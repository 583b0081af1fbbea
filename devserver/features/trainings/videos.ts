import type { DateTime } from 'luxon';
import { trainingTypes, type VideoPurpose } from '@/features/trainings/contract';
import type { Call } from '../../api/feature';
import { colleaguesOf, type Member, membersOf } from '../../people/members';
import { organizationOf } from '../../people/segments';
import { slice, type World } from '../../world';

export interface SentVideo extends VideoPurpose {
  videoToken: string;
  createdAt: DateTime<true>;
  isJudged: boolean;
}

const WORKOUT = { maxVideoLength: 300, isJudged: false };

/** By the member's place among the colleagues. The first, the demo member, has used a try of each kind. */
const DEMO_VIDEOS: Omit<SentVideo, 'videoToken' | 'createdAt'>[][] = [
  [
    { ...WORKOUT, trainingType: trainingTypes.AEROBIC, isJudged: true },
    { trainingType: trainingTypes.CHALLENGE, challengeId: 1, maxVideoLength: 60, isJudged: true },
  ],
  [{ ...WORKOUT, trainingType: trainingTypes.STRENGTH }],
  [{ trainingType: trainingTypes.CHALLENGE, challengeId: 1, maxVideoLength: 60, isJudged: false }],
  [{ ...WORKOUT, trainingType: trainingTypes.FLEXIBILITY }],
];

export const videosOf = slice((member: Member, world: World): SentVideo[] => {
  const place = colleaguesOf(world, member).indexOf(member);
  return (DEMO_VIDEOS[place] ?? []).map((video, index) => ({
    ...video,
    videoToken: `demo-video-${member.userId}-${index}`,
    createdAt: world.now().minus({ days: 3 }).plus({ hours: place }),
  }));
});

/** The tokens that the video service has given out. */
export const uploadsOf = slice((_world: World) => new Set<string>());

export const isHosted = (world: World, token: string) =>
  uploadsOf(world).has(token) ||
  membersOf(world).some((member) => videosOf(member, world).some(({ videoToken }) => videoToken === token));

/** Every video of the caller's organisation with its sender, oldest first. */
export const videosAround = ({ world, member }: Call) =>
  colleaguesOf(world, member)
    .flatMap((sender) => videosOf(sender, world).map((video) => ({ sender, video })))
    .sort((first, second) => first.video.createdAt.toMillis() - second.video.createdAt.toMillis());

export const trainingSettingsOf = ({ world, member }: Call) =>
  organizationOf(world, member.segmentId).segmentFeatures.trainings?.recordedTrainingByUserParams;
