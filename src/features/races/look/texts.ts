/*
 * Defines the text styles of the race screens as variations in font and size on one centred, dark
 * blue base.
 */
import { HALVREN_DARK_BLUE_2 } from '@/editions/colors';
import { FONT_ANTONIO_BOLD, FONT_BOLD, FONT_REGULAR } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { createText } from '@/ui/text/createText';

/**
 * `as const` keeps `'center'` a literal type instead of a plain string.
 */
const centred = { textAlign: 'center', color: HALVREN_DARK_BLUE_2 } as const;

export const MainTitle = createText({ ...centred, fontFamily: FONT_BOLD, fontSize: 22 });
export const RaceStrong = createText({ ...centred, fontFamily: FONT_BOLD, fontSize: 16 });
export const RaceText = createText({ ...centred, fontFamily: FONT_REGULAR, fontSize: 16 });
/**
 * Its `color` has to follow the spread, or the dark blue would win.
 */
export const Note = createText({ ...centred, fontFamily: FONT_REGULAR, fontSize: 13, color: theme.textMuted });
export const RaceFigure = createText({ ...centred, fontFamily: FONT_ANTONIO_BOLD, fontSize: 22 });
