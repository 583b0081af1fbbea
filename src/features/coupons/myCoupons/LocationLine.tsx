import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { TextMed } from '@/ui/text/texts';

/** The first line of a business's address, after a pin; nothing without one. */
export function LocationLine({ location }: { location: string | null | undefined }) {
  if (!location) return null;
  return (
    <View style={styles.row}>
      <Icon name="location-outline" size={15} color={theme.textMuted} />
      <TextMed numberOfLines={1} fontSize={13} color={theme.textMuted} style={styles.text}>
        {location.split('\n')[0]}
      </TextMed>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
