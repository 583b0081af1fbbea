import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { CoinImage } from '@/ui/images/CoinImage';
import { Figure } from '@/ui/text/typography';

/** The coin of the auctions: a pile in Corvena, the segment's own elsewhere. */
export function AuctionCoin({ size = 22 }: { size?: number }) {
  if (!getIsCorvenaOrg()) return <CoinImage size={size} />;
  return (
    <View style={styles.disc}>
      <StackedCoinsImage style={{ width: size - 2, height: size - 2 }} />
    </View>
  );
}

interface Props {
  /** A missing amount shows as 0. */
  amount: number | null | undefined;
  fontSize?: number;
  color?: string;
  testID?: string;
}

/** A coin and an amount. */
export function Coins({ amount, fontSize = 17, color, testID }: Props) {
  return (
    <View testID={testID} style={styles.row}>
      <AuctionCoin size={fontSize + 4} />
      <Figure aria-label={t('displays:coins', { coins: amount ?? 0 })} color={color} style={{ fontSize }}>
        {formatWithCommas(amount ?? 0)}
      </Figure>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Sets the yellow pile off from the edition's yellow buttons.
  disc: { padding: 3, borderRadius: 50, backgroundColor: theme.surface },
});
