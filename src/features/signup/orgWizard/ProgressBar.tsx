import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';

interface Props {
  count: number;
  /** The current step, from 0. */
  index: number;
  /** The organisation's colour. */
  color?: string;
}

/** A segment for each of the steps that build the profile, the current one lit. */
export function ProgressBar({ count, index, color = theme.accent }: Props) {
  return (
    <View accessible role="img" aria-label={t('displays:page', { page: index + 1, count })} style={styles.row}>
      {Array.from({ length: count }, (_, step) => (
        <View key={step} style={[styles.segment, step === index && { borderColor: color, backgroundColor: color }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  segment: {
    width: 40,
    height: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: theme.border,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});
