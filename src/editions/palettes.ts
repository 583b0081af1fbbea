// Also read by the app config, the artwork scripts and the development server, so it imports only plain values.
import type { EditionKey } from './byEdition';
import * as colors from './colors';

/** The colours of one edition, by role. */
export interface Palette {
  /** Fill of main buttons and selected controls. */
  accent: string;
  /** Text and icons on `accent` and on `gradient`. */
  onAccent: string;
  /** The accent as text or icon on a light surface; darker than `accent` where that is a light colour. */
  accentText: string;
  /** A bright second colour for decoration and progress. Takes `text`, and is never text itself. */
  highlight: string;
  /** A faint wash of the accent, for chips, selected rows and the ground of pictures. */
  tint: string;
  /** Headers and hero areas. */
  gradient: readonly [string, string];
  /** The page behind cards. */
  background: string;
  /** Cards, sheets and bars. */
  surface: string;
  text: string;
  textMuted: string;
  border: string;
  danger: string;
  success: string;
}

const shared = {
  onAccent: colors.TEXT_WHITE,
  surface: colors.BACKGROUND_WHITE,
  text: colors.TEXT_LIGHT_BLACK,
  textMuted: colors.TEXT_GRAY_MEDIUM,
  border: colors.LIGHT_GRAY_6,
  danger: colors.RED_ERROR,
  success: colors.DARK_GREEN,
};

/** Every edition's palette, by its key in `appTypes`. */
export const palettes = {
  PENDRIX: {
    ...shared,
    accent: colors.PENDRIX_DARK_BLUE,
    accentText: colors.PENDRIX_DARK_BLUE,
    highlight: '#3DDCA4',
    tint: '#E1F5EF',
    gradient: [colors.PENDRIX_DARK_BLUE, '#0A7470'],
    background: '#F4F7F9',
  },
  KESTRANE: {
    ...shared,
    accent: colors.KESTRANE_BLUE,
    accentText: colors.KESTRANE_BLUE,
    highlight: '#5CD3FF',
    tint: '#E6EDFF',
    gradient: [colors.KESTRANE_BLUE, '#1670DB'],
    background: '#F4F6FC',
  },
  HALVREN: {
    ...shared,
    accent: colors.HALVREN_COLOR,
    accentText: colors.HALVREN_COLOR,
    highlight: colors.HALVREN_YELLOW,
    tint: '#F0EAFD',
    gradient: [colors.HALVREN_GRADIENT_COLOR_FROM, colors.HALVREN_GRADIENT_COLOR_TO],
    background: '#F7F5FC',
    text: colors.HALVREN_DARK_BLUE_2,
    textMuted: '#645E85',
    border: '#E3DEF1',
  },
  MEROVA: {
    ...shared,
    accent: colors.MEROVA_LIGHT_BLUE_6,
    onAccent: colors.MEROVA_TEXT_DARK_BLUE,
    accentText: colors.MEROVA_BLUE,
    highlight: colors.GREEN_MEROVA_SHARE_IMAGE,
    tint: '#E2F4FD',
    gradient: [colors.MEROVA_LIGHT_BLUE_6, '#B9F0E4'],
    background: '#F3F9FD',
    text: colors.MEROVA_TEXT_DARK_BLUE_2,
    textMuted: colors.MEROVA_GREY_1,
    border: colors.MEROVA_LIGHT_GREY_1,
    danger: colors.MEROVA_RED_2,
  },
  TUSLAN: {
    ...shared,
    accent: colors.TUSLAN_ORANGE,
    accentText: '#B93B0B',
    highlight: '#FFB067',
    tint: '#FFECE3',
    gradient: [colors.TUSLAN_GRADIENT_FROM, colors.TUSLAN_GRADIENT_TO],
    background: '#FFF8F5',
    text: colors.TUSLAN_DARK_BLUE,
    textMuted: '#616484',
    border: '#EEE2DE',
    danger: colors.TUSLAN_RED,
  },
  CORVENA_ORG: {
    ...shared,
    accent: colors.YELLOW_3,
    onAccent: colors.CORVENA_BLACK,
    accentText: '#835C00',
    highlight: colors.ORANGE_1,
    tint: '#FFF5D4',
    gradient: [colors.GRADIENT_YELLOW_LIGHT, colors.GRADIENT_YELLOW_DARK],
    background: '#F8F7F3',
    text: colors.CORVENA_BLACK,
    textMuted: colors.CORVENA_ORG_GRAY,
    border: '#E7E4DB',
  },
  SORVIK_LIFE: {
    ...shared,
    accent: colors.SORVIK_GREEN,
    accentText: colors.SORVIK_GREEN,
    highlight: '#B5E35C',
    tint: '#EAF7DD',
    gradient: [colors.VERY_DARK_GREEN, '#3F8222'],
    background: '#F6F9F2',
    text: '#1B2B1C',
    textMuted: '#5A6A59',
    border: '#DFE7D9',
  },
} as const satisfies Record<EditionKey, Palette>;
