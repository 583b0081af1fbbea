/*
 * Builds the text components of the auction look from one shared base style.
 */
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { createText } from '@/ui/text/createText';

/**
 * Spread first in each style below, so that later keys win: `Caption` replaces the colour, while
 * `Heading`, `Strong` and `Figure` replace the font.
 */
const plain = { isUnscaled: true, color: theme.text, fontFamily: theme.fonts.regular };

export const Heading = createText({ ...plain, fontFamily: theme.fonts.bold, fontSize: 20 });
export const Strong = createText({ ...plain, fontFamily: theme.fonts.bold, fontSize: 17 });
export const Body = createText({ ...plain, fontSize: 16 });
export const Caption = createText({ ...plain, fontSize: 14, color: theme.textMuted });
export const Figure = createText({ ...plain, fontFamily: FONT_RUBIK_MED, fontSize: 17 });
