/*
 * Builds text components in the theme's colours, with sizes that do not follow the window.
 */
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { createText } from './createText';

/**
 * Spread first, so that `Caption` can replace the colour. `isUnscaled` covers the look's own size;
 * a `fontSize` prop is still scaled.
 */
const plain = { isUnscaled: true, color: theme.text };

export const Heading = createText({ ...plain, fontFamily: theme.fonts.bold, fontSize: 22 });
export const Strong = createText({ ...plain, fontFamily: theme.fonts.bold, fontSize: 17 });
export const Body = createText({ ...plain, fontFamily: theme.fonts.regular, fontSize: 16 });
export const Caption = createText({ ...plain, fontFamily: theme.fonts.regular, fontSize: 14, color: theme.textMuted });
export const Figure = createText({ ...plain, fontFamily: FONT_RUBIK_MED, fontSize: 16 });
