import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { directionStyles } from '@/ui/text/direction';
import { TextSmall, TitleSmall } from '@/ui/text/texts';

/** A label and an amount of coins, beside a card's button. */
export function CoinsLine({ label, amount }: { label: string; amount: string }) {
  return (
    <View style={styles.line}>
      <TextSmall color={theme.textMuted}>{label}</TextSmall>
      <View style={styles.amount}>
        <TitleSmall style={directionStyles.ltr}>{amount}</TitleSmall>
        <StackedCoinsImage widthPercentage={4.6} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
