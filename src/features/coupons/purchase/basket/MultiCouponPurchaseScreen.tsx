/*
 * Lays out the basket: a two-column list of suggestions under the chosen coupon, and a bar with
 * the total and the checkout button. The provider makes one store from the navigation params, and
 * the list, its header and the button all draw on it, so a coupon toggled in the list changes the
 * total in the bar. Pressing the button starts the store's `checkout`, which leads on to payment
 * or back to the coupon's page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { PriceButton } from '../look/PriceButton';
import { PurchaseBar } from '../look/PurchaseBar';
import { PADDING } from '../page/layout';
import type { MultiPurchaseScreenParams } from '../screens';
import { MultiPurchaseStoreProvider, useMultiPurchaseStore } from './MultiPurchaseCouponScreenStore';
import { Suggestion } from './Suggestion';

/** Offers further coupons for the payment of the one that was chosen. */
export function MultiCouponPurchaseScreen({ params }: ScreenProps<'MULTI_COUPON_PURCHASE_SCREEN'>) {
  // The provider has to stand around both the list and the button: each calls
  // `useMultiPurchaseStore`, and only a common store keeps the total in step with the suggestions.
  return (
    <MultiPurchaseStoreProvider params={params}>
      <ScreenRoot testID="basket">
        <ScreenTopBar isFinal isLight isWithCoins title={t('multiCouponPurchase:TopBar.title')} />
        <CouponSuggestionList orderedAlone={params.orderedAlone} />
        <CheckoutButton />
      </ScreenRoot>
    </MultiPurchaseStoreProvider>
  );
}

const CouponSuggestionList = observer(function CouponSuggestionList({
  orderedAlone,
}: Pick<MultiPurchaseScreenParams, 'orderedAlone'>) {
  const store = useMultiPurchaseStore();
  // Runs on mount and whenever the param changes, so a screen that is already open also drops the
  // coupon when it is given a new id. Compared with undefined, not tested for truth, so that an id
  // of 0 would count too.
  useEffect(() => {
    if (orderedAlone !== undefined) store.takeOut(orderedAlone);
  }, [store, orderedAlone]);
  return (
    <List
      load={store.load}
      data={store.linkedCoupons}
      numColumns={2}
      keyExtractor={({ couponTypeId }) => String(couponTypeId)}
      renderItem={({ item }) => <Suggestion coupon={item} />}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      ListHeaderComponent={<SelectedCouponInfo {...store.params} />}
      ListEmptyComponent={
        <TextMed isCentered color={theme.textMuted} style={styles.empty}>
          {t('multiCouponPurchase:CouponSuggestion.empty')}
        </TextMed>
      }
    />
  );
});

/**
 * Takes the picture and the title from the navigation params, so it doesn't depend on the answer
 * with the suggestions.
 */
function SelectedCouponInfo({ imageLink, couponTitle }: MultiPurchaseScreenParams) {
  return (
    <>
      <View style={styles.selected}>
        <View style={styles.band} />
        <ImageWithCache uri={imageLink} style={styles.picture} />
        <TitleBig isCentered color={theme.onAccent}>
          {couponTitle}
        </TitleBig>
      </View>
      <TitleBig role="heading" isCentered style={styles.title}>
        {t('multiCouponPurchase:CouponSuggestion.title')}
      </TitleBig>
    </>
  );
}

const CheckoutButton = observer(function CheckoutButton() {
  // Both totals are computed from the basket, and reading them inside the observer is what renders
  // the button anew after each toggle.
  const { totalPriceInCoins, totalPrice, checkout } = useMultiPurchaseStore();
  return (
    <PurchaseBar>
      <PriceButton
        text={t('multiCouponPurchase:CouponSuggestion.checkoutText')}
        coins={totalPriceInCoins}
        priceInCurrency={{ ils: totalPrice }}
        isLoading={checkout.isRunning}
        onPress={checkout.run}
      />
    </PurchaseBar>
  );
});

/**
 * The band lies behind the picture because it is rendered first and positioned absolutely. Its
 * `top` overrides that side of `inset`: the picture begins at 8 and the band at 66, so the
 * picture's upper 58 points stand above the colour.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  row: { justifyContent: 'space-between', paddingHorizontal: PADDING, marginTop: 32 },
  empty: { padding: PADDING },
  selected: { alignItems: 'center', gap: 12, paddingTop: 8, paddingBottom: 18, paddingHorizontal: PADDING },
  band: {
    position: 'absolute',
    inset: 0,
    top: 66,
    borderBottomStartRadius: theme.radius.card,
    borderBottomEndRadius: theme.radius.card,
    backgroundColor: theme.accent,
  },
  picture: { width: '70%', aspectRatio: 1.9, borderRadius: 10 },
  title: { marginTop: 20, paddingHorizontal: PADDING },
});
