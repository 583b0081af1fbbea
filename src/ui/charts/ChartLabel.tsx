import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { TextBase } from '../text/texts';

/** The width a label may take, however narrow its column is. */
const SLOT_WIDTH = 120;

/** Centres its content on a column or point without being squeezed by it. */
export function ColumnSlot({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return <View style={[styles.slot, style]}>{children}</View>;
}

type LabelProps = PropsWithChildren<{ isValue?: boolean; style?: StyleProp<TextStyle> }>;

/** A text on a chart: an axis label, or with `isValue` a figure. */
export function ChartLabel({ isValue, style, children }: LabelProps) {
  return <TextBase style={[styles.label, isValue && styles.value, style]}>{children}</TextBase>;
}

const styles = StyleSheet.create({
  slot: { width: SLOT_WIDTH, alignItems: 'center', gap: 2, pointerEvents: 'none' },
  label: { fontSize: 12, fontFamily: theme.fonts.regular, color: theme.textMuted, textAlign: 'center' },
  value: { fontFamily: theme.fonts.bold, color: theme.text, marginBottom: 2 },
});
