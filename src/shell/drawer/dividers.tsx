/*
 * Draws the thin lines of the drawer: a plain one, one in a gradient and one in the main colour,
 * which share one style for height and margins.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TUSLAN_GRADIENT_FROM, TUSLAN_GRADIENT_TO } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { Gradient } from '@/ui/layout/Gradient';
import { useMainColor } from '@/ui/useMainColor';
import { look } from './look';

export function Divider() {
  return <View style={styles.line} />;
}

export function GradientLine() {
  return <Gradient isHorizontal colorFrom={TUSLAN_GRADIENT_TO} colorTo={TUSLAN_GRADIENT_FROM} style={styles.line} />;
}

export const LineWithColor = observer(function LineWithColor() {
  // The colour comes later in the array, so it replaces the border colour of the shared style.
  return <View style={[styles.line, { backgroundColor: useMainColor() }]} />;
});

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: look.inset, marginVertical: 8, backgroundColor: theme.border },
});
