import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TitleMedMerova } from '@/ui/text/texts';
import { GoldBackground } from './GoldBackground';

const LOCK_WIDTH = 34;
/**
 * The halo is a circle because its corner radius is half of this: 64 across gives a radius of 32.
 */
const HALO_SIZE = 64;

interface Props {
  uri: string | undefined;
  height: number;
  /** The picture lies on a coupon's card, as on the home. */
  isOnCard?: boolean;
}

/** The reward's picture, faded under a lock until the challenge is won. */
export function CouponImageAndLock({ uri, height, isOnCard }: Props) {
  // Later children lie over earlier ones, so this order is the stacking: gold, image, blur, lock.
  // An absent or empty uri leaves out the image alone; the lock and the height stay, so the layout
  // around it does not jump.
  return (
    <View style={[styles.frame, { height }]}>
      {isOnCard && <GoldBackground served="challengeItemCoupon" style={StyleSheet.absoluteFill} />}
      {!!uri && (
        <CommonImage source={{ uri }} resizeMode="cover" style={[styles.picture, isOnCard && styles.pictureOnCard]} />
      )}
      <ServedPicture name="challengeBlur" standIn={<View style={styles.halo} />} style={styles.blur} />
      <ServedPicture name="challengeSmallLock" width={LOCK_WIDTH} standIn={locked} />
    </View>
  );
}

/** The reward's price in coins. */
export function CouponCost({ coins, fontSize }: { coins: number | undefined; fontSize: number }) {
  // The loose comparison catches null and undefined but lets 0 through, so a price of 0 still gets
  // its spoken label, while a missing price gets none.
  return (
    <View style={[styles.row, getLtrRow()]}>
      <TitleMedMerova fontSize={fontSize} aria-label={coins == null ? undefined : t('displays:coins', { coins })}>
        {formatCoins(coins)}
      </TitleMedMerova>
      <CoinImage size={24} />
    </View>
  );
}

/**
 * On a card, pictureOnCard follows picture in the style array and so wins: the inset goes from 0
 * to 9%, which leaves a rim of the gold ground in sight, and the opacity from 0.6 to 0.8.
 */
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
  pictureOnCard: { inset: '9%', borderRadius: 10, opacity: 0.8 },
  blur: { position: 'absolute' },
  halo: {
    width: HALO_SIZE,
    height: HALO_SIZE,
    borderRadius: HALO_SIZE / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 0 24px 14px rgba(255, 255, 255, 0.75)',
  },
  row: { alignItems: 'center', gap: 6 },
});
