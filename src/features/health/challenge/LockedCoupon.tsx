import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/format/numbers';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextBigMerova, TitleMedMerova } from '@/ui/text/texts';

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

interface NameProps {
  couponName: string | undefined;
  coins: number | undefined;
  maxLines: number;
}

/** The reward's name and price. A name too long for its lines is set smaller. */
export function CouponNameAndCost({ couponName, coins, maxLines }: NameProps) {
  return (
    <View testID="challengeCoupon" style={styles.row}>
      <TextBigMerova
        fontSize={16}
        numberOfLines={maxLines}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={styles.name}
      >
        {couponName}
      </TextBigMerova>
      <CoinImage size={24} />
      <TitleMedMerova fontSize={17}>{formatCoins(coins)}</TitleMedMerova>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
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
  name: { flex: 1, marginEnd: 8 },
});
