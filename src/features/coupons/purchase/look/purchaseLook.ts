/*
 * Holds a title, header and body text style for each look and picks one by the segment in the user
 * store. Reading the segment inside the hook lets an observer render again when it changes.
 */
import type { TextStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_2, MEROVA_TEXT_BLACK, TEXT_LIGHT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_BOLD, FONT_SANS_BOLD, FONT_SEMI } from '@/editions/fonts';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';

/**
 * The header font follows the title font unless given: MEROVA uses its sans bold for both, TUSLAN
 * has bold titles and semi headers.
 */
const toLook = (color: string, titleFont = FONT_BOLD, headerFont = titleFont) => ({
  titleStyle: { color, fontFamily: titleFont } satisfies TextStyle,
  headerStyle: { color, fontFamily: headerFont } satisfies TextStyle,
  textStyle: { color, fontFamily: theme.fonts.regular } satisfies TextStyle,
});

const looks = {
  default: toLook(TEXT_LIGHT_BLACK),
  HALVREN: toLook(HALVREN_DARK_BLUE_2),
  MEROVA: toLook(MEROVA_TEXT_BLACK, FONT_SANS_BOLD),
  TUSLAN: toLook(TUSLAN_DARK_BLUE, FONT_BOLD, FONT_SEMI),
};

/** The text styles of the coupon page and its modals in the user's segment. Call it in an observer. */
export const usePurchaseLook = () => bySegment(useRootStore().userInfoStore.segmentId, looks);
