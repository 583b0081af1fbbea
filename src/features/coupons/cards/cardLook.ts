/*
 * Chooses the colours, icons and title fonts of coupon cards. Three palettes of the same shape
 * feed `getCustomizeComponents`, which picks one by organisation or segment and spreads its values
 * over the named styles that the components read.
 */
import type { TextStyle } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import type { SegmentId } from '@/core/segmentIds';
import {
  CORVENA_BLACK,
  HALVREN_COLOR,
  HALVREN_DARK_BLUE_2,
  HALVREN_LIGHT_MAUVE,
  LIGHT_RED,
  RED_4,
  TEXT_LIGHT_BLACK,
  TUSLAN_DARK_BLUE,
  TUSLAN_GRADIENT_TO,
  TUSLAN_ORANGE,
  TUSLAN_PINK_1,
} from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import type { IconName } from '@/ui/Icon';

/**
 * The type of this object is the contract for the other palettes: a key added here must be added
 * to each full palette below, or it will not compile. The cast on `pin` keeps them to real icon
 * names, as a plain string would widen to `string`.
 */
const general = {
  text: TEXT_LIGHT_BLACK,
  icon: theme.accentText,
  heart: LIGHT_RED,
  pin: 'location-sharp' as IconName,
  search: theme.accentText,
  /** Takes white text. */
  coinsRow: theme.accentText,
  soft: theme.tint,
};
/**
 * Takes over `text`, `icon` and `soft` from `general`, so a change there shows here too.
 */
const corvenaOrg: typeof general = {
  ...general,
  heart: CORVENA_BLACK,
  pin: 'location-outline',
  search: CORVENA_BLACK,
  coinsRow: CORVENA_BLACK,
};
const bySegments: Record<'default' | 'TUSLAN' | 'HALVREN', typeof general> = {
  default: general,
  TUSLAN: {
    text: TUSLAN_DARK_BLUE,
    icon: TUSLAN_GRADIENT_TO,
    heart: TUSLAN_ORANGE,
    pin: 'location',
    search: TUSLAN_GRADIENT_TO,
    coinsRow: TUSLAN_DARK_BLUE,
    soft: TUSLAN_PINK_1,
  },
  HALVREN: {
    text: HALVREN_DARK_BLUE_2,
    icon: HALVREN_COLOR,
    heart: RED_4,
    pin: 'pin',
    search: HALVREN_COLOR,
    coinsRow: HALVREN_COLOR,
    soft: HALVREN_LIGHT_MAUVE,
  },
};

/** The look of a segment's coupon cards, and of the store's search row. */
export function getCustomizeComponents(segmentId: SegmentId | undefined, isCardBig = false) {
  // The organisation is checked first, so within it the segment has no say in the colours. It
  // still sets the size of a big title, in the line for `bigTitle`.
  const colors = getIsCorvenaOrg() ? corvenaOrg : bySegment(segmentId, bySegments);
  const plain = { color: colors.text };
  const bigTitle = { ...plain, fontFamily: FONT_SEMI, fontSize: bySegment(segmentId, { default: 18, HALVREN: 16 }) };
  // `textStyle` holds only a colour unless `isCardBig` is passed; small cards take their title
  // from `smallCardsText`, which is the same either way.
  return {
    textStyle: (isCardBig ? bigTitle : plain) satisfies TextStyle,
    smallCardsText: { ...plain, fontFamily: FONT_SEMI, fontSize: 16 },
    iconColor: colors.icon,
    heartColor: colors.heart,
    pinIcon: colors.pin,
    searchIconColor: colors.search,
    coinsRowBackgroundColorStyle: { backgroundColor: colors.coinsRow },
    searchBarButtonBackgroundStyle: { backgroundColor: colors.soft },
    businessLogoBorderStyle: colors.soft,
  };
}
