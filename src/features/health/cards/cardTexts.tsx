import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { FieldError } from '@/ui/fields/FieldError';
import { createText } from '@/ui/text/createText';

const body = { fontFamily: theme.fonts.regular, color: theme.text, textAlign: 'center' } as const;

/** The sentence that gives a card's result. */
export const CardText = createText({ ...body, fontSize: 17 });
/** The figure inside such a sentence. */
export const CardStrong = createText({ ...body, fontSize: 17, fontFamily: theme.fonts.bold });
/** A lesser line. */
export const CardNote = createText({ ...body, fontSize: 14, color: theme.textMuted });

export function CardLink({ text, ...touchProps }: { text: string } & TouchableProps) {
  return (
    <PlatformTouchable role="link" hitSlop={12} {...touchProps}>
      <CardNote style={linkStyle}>{text}</CardNote>
    </PlatformTouchable>
  );
}

/** Keeps its height when it is empty, so that the button below does not move under the finger. */
export function ErrorMessage({ text, testID }: { text: string | null; testID?: string }) {
  return (
    <View testID={testID} style={styles.error}>
      <FieldError text={text} isCentered />
    </View>
  );
}

export const linkStyle = { color: theme.accentText, textDecorationLine: 'underline' } as const;

const styles = StyleSheet.create({
  error: { alignSelf: 'stretch', minHeight: 20, marginVertical: -8 },
});
