import { CORVENA_BROWN, GRAY_OR_LINES, LIGHT_GRAY_9, ORANGE_2, YELLOW_3 } from '@/editions/colors';
import { theme } from '@/editions/theme';

/** The ring and the text colour of the first three places. */
export const PLACE_COLORS = {
  1: { ring: YELLOW_3, text: theme.accentText },
  2: { ring: GRAY_OR_LINES, text: LIGHT_GRAY_9 },
  3: { ring: ORANGE_2, text: CORVENA_BROWN },
} as const;

export type Place = keyof typeof PLACE_COLORS;
