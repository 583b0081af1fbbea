/*
 * Draws a translated word with a thin rule on either side. Both rules have flex 1, so they take
 * equal shares of the width the text leaves and keep it centred in any language.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TextMed } from '@/ui/text/texts';

/** The word "or" on a line, between two ways in. */
export function OrElement() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <TextMed fontSize={14} color={theme.textMuted}>
        {t('Registration:OrElement.text')}
      </TextMed>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: theme.border },
});
