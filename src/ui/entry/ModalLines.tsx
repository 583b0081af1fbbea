/*
 * Shows translated lines under one another, with the line whose key equals `boldLine` in bold and
 * the rest muted.
 */
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TextMed } from '@/ui/text/texts';

/** A modal's description in several lines, one of them bold. */
export function ModalLines({ lines, boldLine }: { lines: TextKey[]; boldLine: TextKey }) {
  // The text keys serve as React keys, so `lines` must not repeat one. A `boldLine` that isn't
  // among `lines` adds nothing and leaves them all plain.
  return (
    <View style={styles.lines}>
      {lines.map((line) => (
        <TextMed key={line} isCentered fontSize={15} style={line === boldLine ? styles.bold : styles.plain}>
          {t(line)}
        </TextMed>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { alignSelf: 'stretch', gap: 4 },
  plain: { color: theme.textMuted },
  bold: { fontFamily: theme.fonts.bold, color: theme.text },
});
