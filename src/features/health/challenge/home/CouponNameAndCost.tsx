import { StyleSheet, View } from 'react-native';
import { TextBigMerova } from '@/ui/text/texts';
import { CouponCost } from '../LockedCoupon';

const LONGEST_PRICE = { share: 74, gap: -11 };

/** By the digits of the price: the name's share of the row in percent, and the space before the price. */
const ROW_BY_DIGITS = [
  { share: 80, gap: 0 },
  { share: 80, gap: 12 },
  { share: 80, gap: 3 },
  { share: 80, gap: -5 },
  { share: 77, gap: -10 },
];

/** The reward's name in up to two lines, beside its price. */
export function CouponNameAndCost({ couponName, coins }: { couponName?: string; coins?: number }) {
  const { share, gap } = ROW_BY_DIGITS[String(coins ?? '').length] ?? LONGEST_PRICE;
  return (
    <View testID="challengeCoupon" style={styles.row}>
      <TextBigMerova fontSize={16} numberOfLines={2} style={[styles.name, { width: `${share}%` }]}>
        {couponName}
      </TextBigMerova>
      <View style={[styles.cost, { marginStart: gap }]}>
        <CouponCost coins={coins} fontSize={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The padding is what a long price may move into.
  name: { flexShrink: 1, paddingEnd: 16 },
  cost: { flexGrow: 1, alignItems: 'flex-end' },
});
