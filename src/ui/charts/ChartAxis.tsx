import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { ChartLabel, ColumnSlot } from './ChartLabel';
import { isLabelled, isMeasured } from './chartMath';

/** One period of a bar or line chart. */
export interface ChartColumn {
  /** Null for a period without a measurement. */
  value: number | null;
  /** Under the column. Empty for a filler column. */
  label: string;
  /** Above the bar or point. */
  valueLabel?: string;
  /** Under the label: a check mark. */
  below?: ReactNode;
  /** By default the label and the value. */
  accessibilityLabel?: string;
}

/** Leaves out the columns of damaged entries, whose label or figure cannot be drawn, so that their neighbours show. */
export const drawableOf = <Column extends ChartColumn>(columns: readonly Column[]) =>
  columns.filter(({ value, label }) => typeof label !== 'object' && (value == null || isMeasured(value)));

/** What a screen reader needs of a column. A filler column is not read. */
export function spokenColumn({ label, value, valueLabel, accessibilityLabel }: ChartColumn): ViewProps {
  const figure = valueLabel || (isMeasured(value) ? formatWithCommas(value) : '');
  const spoken = accessibilityLabel ?? [label, figure].filter(Boolean).join(': ');
  return spoken ? { accessible: true, role: 'img', 'aria-label': spoken } : {};
}

interface Props {
  columns: readonly ChartColumn[];
  /** Writes only every n-th label. */
  labelEvery?: number;
  labelStyle?: StyleProp<TextStyle>;
}

/** The labels under a plot. Hidden from screen readers, as each column speaks its own. */
export function ChartAxis({ columns, labelEvery = 1, labelStyle }: Props) {
  return (
    <View aria-hidden style={styles.axis}>
      {columns.map(({ label, below }, index) => (
        <View key={index} style={styles.column}>
          <ColumnSlot>
            {isLabelled(index, columns.length, labelEvery) && <ChartLabel style={labelStyle}>{label}</ChartLabel>}
            {below}
          </ColumnSlot>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Clipped, so that the slots of the outer columns do not widen a scrolling page.
  axis: { flexDirection: 'row', marginTop: 6, overflow: 'hidden' },
  column: { flex: 1, alignItems: 'center' },
});
