import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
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
  return (
    <PendrixButton
      {...buttonProps}
      testID="purchaseButton"
      backgroundColor={backgroundColor}
      textStyle={styles.label}
      style={styles.button}
      trailing={<Price coins={coins} priceInCurrency={priceInCurrency} color={readableOn(backgroundColor)} />}
    />
  );
});

const styles = StyleSheet.create({
  button: { height: 54 },
  label: { fontFamily: theme.fonts.semi, fontSize: 19 },
});
