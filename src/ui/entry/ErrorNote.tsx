import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { FieldError } from '@/ui/fields/FieldError';
import { TextMed } from '@/ui/text/texts';

const look = { fontSize: 14, color: theme.danger, isCentered: true };

/** A form's refusal; nothing without a text. The children are a line of help, with `ErrorLink`s in it. */
export function ErrorNote({ text, testID, children }: PropsWithChildren<{ text?: string; testID?: string }>) {
  if (!text) return null;
  return (
    <View testID={testID} style={styles.note}>
      <FieldError {...look} text={text} />
      {children ? <TextMed {...look}>{children}</TextMed> : null}
    </View>
  );
}

export function ErrorLink({ text, onPress }: { text: string; onPress: () => unknown }) {
  return (
    <TextMed {...look} role="link" style={styles.link} onPress={() => void onPress()}>
      {text}
    </TextMed>
  );
}

const styles = StyleSheet.create({
  note: { gap: 4 },
  link: { fontFamily: theme.fonts.semi, textDecorationLine: 'underline' },
});
