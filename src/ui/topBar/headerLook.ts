import { StyleSheet } from 'react-native';
import { HEADER_COLOR } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';

/** What the two light headers, `TopHeader` and `ScreenHeader`, share. */
export const headerLook = StyleSheet.create({
  bar: { backgroundColor: HEADER_COLOR },
  shadow: { zIndex: 1, boxShadow: theme.shadow.card },
  title: { fontFamily: FONT_SEMI, fontSize: 20 },
});
