/*
 * Shows a line about paying safely, with a lock in front of it in some editions. It renders
 * nothing when the coupon has no money price, and nothing in the MEROVA app.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { TUSLAN_DARK_BLUE } from '@/editions/colors';
import { readableOnWhite } from '@/editions/contrast';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { TextRegular } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { PriceInCurrency } from '../../catalogue/couponType';

interface Props {
  priceInCurrency?: PriceInCurrency | null;
  isFromPurchaseWithCard?: boolean;
}

/**
 * Worked out once when the module loads, since the edition does not depend on props or on the
 * user.
 */
const hasLock = byEdition({ default: true, KESTRANE: false, SORVIK_LIFE: false });

/** The reassuring line under a button that charges money. */
export const SafePurchaseText = observer(function SafePurchaseText({ priceInCurrency, isFromPurchaseWithCard }: Props) {
  // Stays above the early return: `useMainColor` is a hook and has to run on every render, also
  // when nothing is shown.
  const mainColor = readableOnWhite(useMainColor(), theme.accentText);
  if (!priceInCurrency || getAppType() === appTypes.MEROVA) return null;
  const color = byEdition({ default: mainColor, TUSLAN: TUSLAN_DARK_BLUE });
  // Only the card text shrinks, and only on narrow screens: a width of 360 gives 12, a width of
  // 361 gives 14.
  const fontSize = isFromPurchaseWithCard && getScreenDimensions().width <= 360 ? 12 : 14;
  return (
    <View style={styles.row}>
      {hasLock && <Icon name="lock-closed" size={14} color={color} />}
      <TextRegular isCentered color={color} style={[styles.text, { fontSize }]}>
        {t(isFromPurchaseWithCard ? 'couponInfo:safePurchase.saveCard' : 'couponInfo:safePurchase')}
      </TextRegular>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, marginTop: 8 },
  text: { flexShrink: 1, fontFamily: theme.fonts.semi },
});
