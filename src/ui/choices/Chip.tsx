import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PendrixButton, type ButtonProps } from '../buttons/PendrixButton';

interface Props extends ButtonProps {
  /** Leave it out for a chip that acts and is never chosen. */
  isSelected?: boolean;
}

/** A small pill for a filter, a tag or a suggestion. Put chips in a wrapping or scrolling row. */
export function Chip({ isSelected, style, textStyle, ...buttonProps }: Props) {
  return (
    <PendrixButton
      role={isSelected === undefined ? 'button' : 'checkbox'}
      aria-checked={isSelected}
      iconSize={16}
      hitSlop={4}
      {...buttonProps}
      style={[styles.chip, !isSelected && styles.resting, style]}
      textStyle={[styles.label, !isSelected && styles.restingLabel, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  chip: { height: 36, paddingHorizontal: 16, borderRadius: 18 },
  resting: { backgroundColor: theme.tint },
  label: { fontSize: 15 },
  restingLabel: { color: theme.accentText },
});
