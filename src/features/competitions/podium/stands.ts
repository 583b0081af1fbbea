import circlePodium from '@/resources/pictures/competitions/podium-circle.svg';
import pointedPodium from '@/resources/pictures/competitions/podium-pointed.svg';
import squarePodium from '@/resources/pictures/competitions/podium-square.svg';
import { relationParticipantsTypes } from '../competitionTypes';

const STANDS: Record<number, number> = {
  [relationParticipantsTypes.GROUP_VS_GROUP]: squarePodium,
  [relationParticipantsTypes.USER_VS_SEGMENT]: pointedPodium,
  [relationParticipantsTypes.USER_VS_GROUP]: circlePodium,
};

/** Width over height of the large podium pictures. */
export const STAND_RATIO = 3.7;

/** How far each place's step lies below the picture's top, as a share of its height. */
export const STEP_DEPTHS = { 1: 0, 2: 0.24, 3: 0.42 } as const;

/** The places in the order of the steps, from the left: a picture is never mirrored. */
export const STEP_ORDER = [2, 1, 3] as const;

export const defaultStands = { square: squarePodium, circle: circlePodium };

/** Each kind of contest has a podium of its own shape. */
export const getPodiumImg = (relation: number | undefined, fallback: number) => STANDS[Number(relation)] ?? fallback;
