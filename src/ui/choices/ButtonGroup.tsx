import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { Chip } from './Chip';

interface Props {
  headingArray: readonly string[];
  /** The chosen button, by its index or its label. */
  current: number | string | null | undefined;
  onChooseOption: (index: number) => unknown;
  isFontSmaller?: boolean;
  disabled?: boolean;
  /** The question that the buttons answer. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The answers to a question, as a row of equal buttons of which at most one is chosen. */
export function ButtonGroup({
  headingArray,
  current,
  onChooseOption,
  isFontSmaller,
  disabled,
  style,
  textStyle,
  ...viewProps
}: Props) {
  return (
    <View role="radiogroup" {...viewProps} style={[styles.row, style]}>
      {headingArray.map((heading, index) => (
        <Chip
          key={heading}
          role="radio"
          text={heading}
          isSelected={current === index || current === heading}
          disabled={disabled}
          onPress={() => onChooseOption(index)}
          hitSlop={0}
          style={styles.button}
          textStyle={[{ fontSize: isFontSmaller ? 13 : 15 }, textStyle]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 6 },
  button: {
    flex: 1,
    height: 'auto',
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 4,
    borderRadius: theme.radius.field,
  },
});
