import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { TextSmallMerova } from '@/ui/text/texts';

/** Where a business is, on a Merova coupon card: the first line of its address. */
export function LocationRow({ businessLocation }: { businessLocation: string }) {
  return (
    <View style={styles.row}>
      <Icon name="location-sharp" size={16} color={theme.textMuted} />
      <TextSmallMerova numberOfLines={1} color={theme.textMuted} style={styles.text}>
        {businessLocation.split(/\r?\n/)[0]}
      </TextSmallMerova>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: { flexShrink: 1 },
});
