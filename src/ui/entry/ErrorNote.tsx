import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { FieldError } from '@/ui/fields/FieldError';
import { LINK_END } from '@/ui/text/linkEnd';
import { TextMed } from '@/ui/text/texts';
import { useGround } from './ground';

const look = { fontSize: 14, color: theme.danger, isCentered: true };

/** Puts white under what would not read on a coloured ground. */
export function Plate({ children }: PropsWithChildren) {
  return useGround().isColored ? <View style={styles.plate}>{children}</View> : children;
}

/** A form's refusal; nothing without a text. The children are a line of help, with `ErrorLink`s in it. */
export function ErrorNote({ text, testID, children }: PropsWithChildren<{ text?: string; testID?: string }>) {
  if (!text) return null;
  return (
    <Plate>
      <View testID={testID} style={styles.note}>
        <FieldError {...look} text={text} />
        {children ? (
          <TextMed {...look}>
            {children}
            {LINK_END}
          </TextMed>
        ) : null}
      </View>
    </Plate>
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
  plate: { padding: 10, borderRadius: theme.radius.field, backgroundColor: theme.surface },
  note: { gap: 4 },
  link: { fontFamily: theme.fonts.semi, textDecorationLine: 'underline' },
});
