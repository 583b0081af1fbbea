/*
 * Draws a centred numeric field in large type with its unit behind it.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { CardNote } from './cardTexts';

/** A short number with its unit. */
export function AmountInput({ unit, ...fieldProps }: { unit: string } & TextFieldProps) {
  // The caller's props are spread last, so they replace these defaults; a style passed in replaces
  // the centring and is not merged with it.
  return (
    <PendrixTextInput
      keyboardType="numeric"
      width={170}
      fontSize={24}
      fontFamily={theme.fonts.bold}
      selectionColor={theme.accent}
      trailing={<CardNote>{unit}</CardNote>}
      style={styles.input}
      {...fieldProps}
    />
  );
}

const styles = StyleSheet.create({
  input: { textAlign: 'center' },
});
