import { CORVENA_BROWN, GRAY_OR_LINES, LIGHT_GRAY_9, ORANGE_2, PURPLE_1, YELLOW_3 } from '@/editions/colors';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';

/** How a competitor in one of the first three places is told from the others. */
export interface PlaceLook {
  ring: string;
  text: string;
  /** Stands beside the steps. */
  stepsIcon: ServedPictureName;
  /** Names the place, on the picture's edge. */
  badge?: ServedPictureName;
}

export const PLACE_LOOKS = {
  1: { ring: YELLOW_3, text: theme.accentText, stepsIcon: 'firstPlaceSteps', badge: 'firstPlace' },
  2: { ring: GRAY_OR_LINES, text: LIGHT_GRAY_9, stepsIcon: 'secondPlaceSteps', badge: 'secondPlace' },
  3: { ring: ORANGE_2, text: CORVENA_BROWN, stepsIcon: 'thirdPlaceSteps', badge: 'thirdPlace' },
} as const satisfies Record<number, PlaceLook>;

/** The user's own, further down. */
export const OWN_LOOK: PlaceLook = { ring: PURPLE_1, text: PURPLE_1, stepsIcon: 'ownPlaceSteps' };

export type Place = keyof typeof PLACE_LOOKS;
