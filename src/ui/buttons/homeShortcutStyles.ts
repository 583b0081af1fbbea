/*
 * Holds style entries for several buttons, placed with start and end so that they swap sides in
 * right-to-left layout.
 */
import { StyleSheet } from 'react-native';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';

/**
 * Measured once at load. A width of 375 is not narrow, so it gets the fixed start of 5 instead of
 * 8%.
 */
const isNarrow = getScreenDimensions().width < 375;

/** The look shared by the shortcut buttons of the home screens. */
export const homeShortcutStyles = StyleSheet.create({
  buttonStyle: { alignItems: 'center', paddingTop: 55 },
  buttonStyleGlobal: { alignItems: 'center' },
  buttonStylePendrix: { start: isNarrow ? '8%' : 5, height: 50, boxShadow: '0 2px 2.62px rgba(0,0,0,0.23)' },
  textStyle: { color: 'white', textAlign: 'center' },
  halvren: { end: 13, top: 74 },
  iconStyle: { marginEnd: 10 },
  rewards: { fontFamily: FONT_SEMI, color: TEXT_LIGHT_BLACK, fontSize: 20, start: 25, paddingBottom: 20 },
});
