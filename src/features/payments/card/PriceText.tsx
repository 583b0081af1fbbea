import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { RED_ERROR } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { formatShekels } from '@/features/coupons/purchase/shekels';
import { CoinImage } from '@/ui/images/CoinImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { Body, Heading, Strong } from '@/ui/text/typography';
import { usePaymentLook } from '../paymentLook';
import { useCardPurchaseStore } from './StorePurchaseWithCreditCard';

const inShekels = (amount: number) =>
  t('PurchaseWithCreditCard:purchaseButton.discount.priceBeforeDiscount', { priceInCurrency: formatShekels(amount) });

/** The coins and the shekels to pay, as a sum that reads left to right in every language. */
export const PriceText = observer(function PriceText() {
  const { price, priceAfterDiscount, coins: coinsToPay, rootStore } = useCardPurchaseStore();
  const { segmentId } = rootStore.userInfoStore;
  const { text: color } = usePaymentLook();
  const coins = coinsToPay ? formatWithCommas(coinsToPay) : undefined;
  return (
    <View style={styles.root}>
      {segmentId === MEROVA_SEGMENT_ID && (
        <Strong color={color}>{t('PurchaseWithCreditCard:purchaseButton.price')}</Strong>
      )}
      <View style={[styles.sum, getLtrRow()]} testID="priceToPay">
        {coins !== undefined && (
          <>
            <Heading color={color}>{coins}</Heading>
            <CoinImage size={24} />
            <Heading color={color}>+</Heading>
          </>
        )}
        {priceAfterDiscount !== undefined ? (
          <>
            <Body color={theme.textMuted} style={styles.oldPrice} testID="priceBeforeDiscount">
              {inShekels(price)}
            </Body>
            <Heading color={RED_ERROR}>{inShekels(priceAfterDiscount)}</Heading>
          </>
        ) : (
          <Heading color={color}>{inShekels(price)}</Heading>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  root: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  sum: { alignItems: 'center', gap: 6 },
  oldPrice: { textDecorationLine: 'line-through' },
});
