/*
 * Draws the purchase button in the user's main colour, with a divider and the price behind its
 * label. The label and other button props come from the caller, but they are spread first, so the
 * test ID, colours, styles and trailing part set here win over the caller's.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { useMainColor } from '@/ui/useMainColor';
import type { PriceInCurrency } from '../../catalogue/couponType';
import { Price } from './Price';

interface Props extends ButtonProps {
  coins: number;
  priceInCurrency?: PriceInCurrency;
}

/** The wide button that buys, with the price on it. */
export const PriceButton = observer(function PriceButton({ coins, priceInCurrency, ...buttonProps }: Props) {
  const backgroundColor = useMainColor();
  // The divider and the price share this colour, so both stay legible when the main colour changes
  // with the user.
  const color = readableOn(backgroundColor);
  return (
    <PendrixButton
      {...buttonProps}
      testID="purchaseButton"
      backgroundColor={backgroundColor}
      textStyle={styles.label}
      style={styles.button}
      trailing={
        <>
          <View style={[styles.divider, { backgroundColor: color }]} />
          <Price hasRim coins={coins} priceInCurrency={priceInCurrency} color={color} />
        </>
      }
    />
  );
});

const styles = StyleSheet.create({
  button: { height: 54 },
  divider: { width: 1, height: 22, marginHorizontal: 4, opacity: 0.35 },
  label: { fontFamily: theme.fonts.semi, fontSize: 19 },
});
