import { namesOf } from '@/core/state/fields';
import type { ServedPictureName } from '@/editions/served/all';
import circlePodium from '@/resources/pictures/competitions/podium-circle.svg';
import pointedPodium from '@/resources/pictures/competitions/podium-pointed.svg';
import squarePodium from '@/resources/pictures/competitions/podium-square.svg';
import { relationParticipantsTypes } from '../competitionTypes';

type Relation = keyof typeof relationParticipantsTypes;

interface StandPictures {
  standIn: number;
  /** The operator's podium of a competition that has not begun. */
  announced: ServedPictureName;
  /** And while its results are counted. */
  inProgress: ServedPictureName;
}

const STANDS: Record<Relation, StandPictures> = {
  GROUP_VS_GROUP: {
    standIn: squarePodium,
    announced: 'groupsPodium',
    inProgress: 'groupsPodiumInProgress',
  },
  USER_VS_SEGMENT: {
    standIn: pointedPodium,
    announced: 'organizationPodium',
    inProgress: 'organizationPodiumInProgress',
  },
  USER_VS_GROUP: {
    standIn: circlePodium,
    announced: 'groupPodium',
    inProgress: 'groupPodiumInProgress',
  },
};

/** Width over height of the large podium pictures. */
export const STAND_RATIO = 3.7;

/** How far each place's step lies below the picture's top, as a share of its height. */
export const STEP_DEPTHS = { 1: 0, 2: 0.24, 3: 0.42 } as const;

/** The places in the order of the steps, from the left: a picture is never mirrored. */
export const STEP_ORDER = [2, 1, 3] as const;

export const defaultStand = squarePodium;

/** Each kind of contest has a podium of its own shape. */
export function getPodiumImg(relation: number | undefined, fallback: Relation): StandPictures {
  const known = namesOf(relationParticipantsTypes).find((name) => relationParticipantsTypes[name] === Number(relation));
  return STANDS[known ?? fallback];
}
