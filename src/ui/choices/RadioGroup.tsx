/*
 * Draws a controlled single choice: the parent holds the chosen value, and a press only hands the
 * pressed option's value to `onChange`. The dot moves once the parent passes that value back in as
 * `value`. A press on the option already chosen is reported too.
 */
import { StyleSheet, View, type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { TextMed } from '../text/texts';

interface Props<Value> {
  /**
   * `label` is also the React key of its row, so two options must not share one.
   */
  options: readonly { value: Value; label: string; testID?: string }[];
  /**
   * With null or undefined no dot is drawn, unless an option carries that very value.
   */
  value: Value | null | undefined;
  onChange: (value: Value) => unknown;
  /** The question that the options answer. */
  accessibilityLabel: string;
  color?: ColorValue;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A column of labelled circles, of which at most one is chosen. */
export function RadioGroup<Value>({
  options,
  value,
  onChange,
  accessibilityLabel,
  color = theme.accentText,
  disabled,
  style,
  labelStyle,
}: Props<Value>) {
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={[disabled && styles.disabled, style]}>
      {options.map((option) => {
        // Strict equality: an object value must be the same reference as in `options`, as an equal
        // copy leaves every circle empty.
        const isChosen = option.value === value;
        return (
          <PlatformTouchable
            key={option.label}
            role="radio"
            aria-checked={isChosen}
            testID={option.testID}
            disabled={disabled}
            onPress={() => onChange(option.value)}
            style={styles.row}
          >
            <View style={[styles.circle, { borderColor: color }]}>
              {isChosen && <View style={[styles.dot, { backgroundColor: color }]} />}
            </View>
            <TextMed color={theme.text} style={[styles.label, labelStyle]}>
              {option.label}
            </TextMed>
          </PlatformTouchable>
        );
      })}
    </View>
  );
}

/**
 * The dot fills what the circle leaves: 22 less two borders of 2 and two paddings of 3 is 12, so
 * its radius of 6 makes it round.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: { width: 22, height: 22, padding: 3, borderRadius: 11, borderWidth: 2 },
  dot: { flex: 1, borderRadius: 6 },
  label: { flexShrink: 1 },
});
