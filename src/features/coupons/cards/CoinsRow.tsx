/*
 * Draws a coupon's price in white on a coloured tab whose background depends on the user's
 * segment. It is an observer, so it follows a change of `segmentId`, and it draws nothing for a
 * coupon without a price.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { TEXT_WHITE } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';
import type { CouponType } from '../catalogue/couponType';
import { Price } from '../purchase/look/Price';
import { getCustomizeComponents } from './cardLook';

interface Props extends Pick<CouponType, 'coins' | 'priceInCurrency'> {
  isCardBig?: boolean;
}

/**
 * Worked out once, when the module loads: a 390-wide screen gives 19, a 430-wide one 17.
 */
const SMALL_FONT_SIZE = getScreenDimensions().width > 414 ? 17 : 19;

/** A coupon's price, as a tab for the bottom corner of its photo. */
export const CoinsRow = observer(function CoinsRow({ coins, priceInCurrency, isCardBig }: Props) {
  const look = getCustomizeComponents(useRootStore().userInfoStore.segmentId);
  // Zero coins still count as a price, since `== null` matches only null and undefined. A shekel
  // price of 0 does not.
  if (coins == null && !priceInCurrency?.ils) return null;
  return (
    <View testID="couponPrice" style={[styles.tab, look.coinsRowBackgroundColorStyle]}>
      <Price
        coins={coins}
        priceInCurrency={priceInCurrency}
        color={TEXT_WHITE}
        fontFamily={FONT_SEMI}
        fontSize={isCardBig ? 24 : SMALL_FONT_SIZE}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  tab: { alignSelf: 'flex-start', paddingHorizontal: 10, borderTopEndRadius: 12 },
});
