import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/format/numbers';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { TitleMedMerova } from '@/ui/text/texts';

/** The reward's picture, faded under a lock until the challenge is won. */
export function CouponImageAndLock({ uri, height }: { uri: string | undefined; height: number }) {
  return (
    <View style={[styles.frame, { height }]}>
      {!!uri && <CommonImage source={{ uri }} resizeMode="cover" style={styles.picture} />}
      <View style={styles.halo}>
        <CommonImage source={locked} widthPercentage={10} ratio={1} />
      </View>
    </View>
  );
}

/** The reward's price in coins. */
export function CouponCost({ coins, fontSize }: { coins: number | undefined; fontSize: number }) {
  return (
    <View style={styles.row}>
      <CoinImage size={24} />
      <TitleMedMerova fontSize={fontSize}>{formatCoins(coins)}</TitleMedMerova>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 2,
    borderColor: theme.surface,
    overflow: 'hidden',
    backgroundColor: theme.surface,
  },
  picture: { position: 'absolute', inset: 0, opacity: 0.6 },
  halo: {
    padding: 14,
    borderRadius: 60,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 0 24px 14px rgba(255, 255, 255, 0.75)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
