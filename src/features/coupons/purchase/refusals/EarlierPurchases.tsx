import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format/dates';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';
import type { EarlierPurchase } from '../contract';

const sortModalPurchaseErrorPurchasesArray = (purchases: EarlierPurchase[]) =>
  [...purchases].sort((first, second) => Date.parse(first.purchasedAt) - Date.parse(second.purchasedAt));

/** The purchases that used up the user's quota, the earliest first. */
export function EarlierPurchases({ purchases }: { purchases: EarlierPurchase[] }) {
  return (
    <View style={styles.list}>
      {sortModalPurchaseErrorPurchasesArray(purchases).map(({ couponTitle, purchasedAt }, index) => (
        <View key={index} style={styles.row}>
          <TextRegular color={theme.text} style={styles.title}>
            {couponTitle}
          </TextRegular>
          <TextRegular color={theme.text}>{formatDate(purchasedAt)}</TextRegular>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: 8, padding: 14, borderRadius: theme.radius.field, backgroundColor: theme.tint },
  row: { flexDirection: 'row', gap: 12 },
  title: { flex: 1, fontFamily: theme.fonts.semi },
});
