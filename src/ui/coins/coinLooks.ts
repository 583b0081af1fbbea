import type { TextStyle, ViewStyle } from 'react-native';
import { formatCoins, formatSteps, formatWithCommas } from '@/core/format/numbers';
import { MEROVA_TEXT_DARK_BLUE_2, TEXT_WHITE } from '@/editions/colors';
import { FONT_BOLD, FONT_REGULAR, FONT_RUBIK_MED, FONT_SANS_REGULAR } from '@/editions/fonts';

interface CoinLook {
  /** Holds the number, then the coin. */
  box: ViewStyle;
  text: TextStyle;
  coinSize: number;
  format: (coins: number) => string;
}

const formatWhole = (coins: number) => formatSteps(Math.floor(coins));

const row = { flexDirection: 'row', alignItems: 'center', gap: 7, paddingStart: 8, marginEnd: 15 } as const;
const stack = {
  flexDirection: 'column-reverse',
  alignItems: 'center',
  minWidth: 45,
  marginStart: 5,
  marginEnd: 10,
} as const;

/** The ways in which a top bar shows a coin total: in whole coins, like the homes, but for the last and the race's. */
export const coinLooks = {
  /** At the end of a gradient bar. */
  bar: {
    box: { ...stack, gap: 2 },
    text: { fontFamily: FONT_RUBIK_MED, fontSize: 15 },
    coinSize: 21,
    format: formatWhole,
  },
  /** `bar` for the Tuslan app segment. */
  tuslan: {
    box: stack,
    text: { fontFamily: FONT_BOLD, fontSize: 20, lineHeight: 22 },
    coinSize: 24,
    format: formatWhole,
  },
  /** Beside the coin. */
  row: { box: row, text: { fontFamily: FONT_BOLD, fontSize: 18 }, coinSize: 22, format: formatWhole },
  /** Under the coin. */
  stacked: { box: stack, text: { fontFamily: FONT_BOLD, fontSize: 18 }, coinSize: 22, format: formatWhole },
  /** Small print under the coin, for a crowded header. */
  small: {
    box: { ...stack, gap: 1 },
    text: { fontFamily: FONT_REGULAR, fontSize: 13 },
    coinSize: 25,
    format: formatWhole,
  },
  /** HALVREN's header. */
  large: {
    box: { ...row, gap: 5, marginEnd: 20 },
    text: { fontFamily: FONT_BOLD, fontSize: 21 },
    coinSize: 25,
    format: formatWhole,
  },
  /** The race screens', which always show two decimals. */
  race: {
    box: { ...stack, gap: 1 },
    text: { fontFamily: FONT_REGULAR, fontSize: 15 },
    coinSize: 22,
    format: (coins) => formatWithCommas(coins.toFixed(2)),
  },
  /** MEROVA's white tab, attached to the edge of the screen. */
  tab: {
    box: {
      ...row,
      gap: 6,
      marginStart: 8,
      marginEnd: 0,
      paddingVertical: 3,
      paddingStart: 16,
      paddingEnd: 6,
      borderWidth: 1,
      borderEndWidth: 0,
      borderTopStartRadius: 18,
      borderBottomStartRadius: 18,
      borderColor: MEROVA_TEXT_DARK_BLUE_2,
      backgroundColor: TEXT_WHITE,
    },
    text: { fontFamily: FONT_SANS_REGULAR, fontSize: 16, color: MEROVA_TEXT_DARK_BLUE_2 },
    coinSize: 22,
    format: formatWhole,
  },
  /** CORVENA_ORG's pile of coins, over a `CoinsFigure`. */
  column: { box: stack, text: { lineHeight: 22 }, coinSize: 22, format: formatCoins },
} satisfies Record<string, CoinLook>;
