import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { useRootStore } from '@/core/rootStore';
import { TEXT_WHITE } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';
import { CoinImage } from '@/ui/images/CoinImage';
import { directionStyles } from '@/ui/text/direction';
import { TextMed } from '@/ui/text/texts';
import type { CouponType } from '../catalogue/couponType';
import { formatShekels } from '../purchase/shekels';
import { getCustomizeComponents } from './cardLook';

interface Props extends Pick<CouponType, 'coins' | 'priceInCurrency'> {
  isCardBig?: boolean;
}

const SMALL_FONT_SIZE = getScreenDimensions().width > 414 ? 17 : 19;

/** The shekel part of a price, with its plus on the side of the coins before it. */
export const formatAddedShekels = (ils: number | string) =>
  isRightToLeft() ? `₪${formatShekels(ils)} +` : `+ ₪${formatShekels(ils)}`;

/** A coupon's price, as a tab for the bottom corner of its photo. */
export const CoinsRow = observer(function CoinsRow({ coins, priceInCurrency, isCardBig }: Props) {
  const look = getCustomizeComponents(useRootStore().userInfoStore.segmentId);
  const ils = priceInCurrency?.ils;
  if (coins == null && !ils) return null;

  const fontSize = isCardBig ? 24 : SMALL_FONT_SIZE;
  const text = [styles.text, directionStyles.ltr, { fontSize, lineHeight: fontSize + 8 }];
  return (
    <View testID="couponPrice" style={[styles.row, look.coinsRowBackgroundColorStyle]}>
      <View style={styles.coins}>
        <TextMed style={text}>{formatWithCommas(coins)}</TextMed>
        <CoinImage size={fontSize - 2} />
      </View>
      {!!ils && <TextMed style={text}>{formatAddedShekels(ils)}</TextMed>}
    </View>
  );
});

const styles = StyleSheet.create({
  // A price that is too long for a small card takes two lines.
  row: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 5,
    paddingHorizontal: 10,
    borderTopEndRadius: 12,
  },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { fontFamily: FONT_SEMI, color: TEXT_WHITE },
});
