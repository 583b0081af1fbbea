import { settings } from '@/platform/settings';
import { byEdition } from './byEdition';
import { withOpacity } from './contrast';
import * as fonts from './fonts';
import { palettes, type Palette } from './palettes';

interface Theme extends Palette {
  radius: { field: number; button: number; card: number };
  fonts: { light: string; regular: string; semi: string; bold: string };
  /** Values for the `boxShadow` style. */
  shadow: { card: string; raised: string };
}

const ASSISTANT = {
  light: fonts.FONT_LIGHT,
  regular: fonts.FONT_REGULAR,
  semi: fonts.FONT_SEMI,
  bold: fonts.FONT_BOLD,
};
const OPEN_SANS = {
  light: fonts.FONT_SANS_LIGHT,
  regular: fonts.FONT_SANS_REGULAR,
  semi: fonts.FONT_SANS_BOLD,
  bold: fonts.FONT_SANS_BOLD,
};

const palette = palettes[settings.APP_EDITION];

/** The look of the build's edition. It never changes while the app runs, so style sheets may read it. */
export const theme: Theme = {
  ...palette,
  radius: byEdition({
    default: { field: 12, button: 12, card: 16 },
    HALVREN: { field: 8, button: 8, card: 12 },
    MEROVA: { field: 11, button: 11, card: 20 },
    TUSLAN: { field: 14, button: 50, card: 20 },
    CORVENA_ORG: { field: 14, button: 40, card: 20 },
  }),
  fonts: byEdition<Theme['fonts']>({ default: ASSISTANT, MEROVA: OPEN_SANS }),
  shadow: {
    card: `0 2px 12px ${withOpacity(palette.text, 0.08)}`,
    raised: `0 8px 28px ${withOpacity(palette.text, 0.18)}`,
  },
};
