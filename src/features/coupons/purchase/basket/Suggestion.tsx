/*
 * Shows one suggested coupon as a card with a basket button below it. The button has three states,
 * worked out from the store at each render: in the basket, free to add, or too dear for the coins
 * that are left. A press goes to the store's `toggle`, which decides whether to add or to take
 * out.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { expectSecondTap } from '@/navigation/secondTap';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CouponCardList } from '../../cards/CouponCardList';
import { couponTypesListSizeParams } from '../../cards/couponTypesListSizeParams';
import type { CouponType } from '../../catalogue/couponType';
import { useMultiPurchaseStore } from './MultiPurchaseCouponScreenStore';

/** A suggested coupon, over the button that puts it in the basket or takes it out. */
export function Suggestion({ coupon }: { coupon: CouponType }) {
  return (
    <View style={styles.cell}>
      <CouponCardList isSmallBottomMargin item={coupon} />
      <AddToBasketButton coupon={coupon} />
    </View>
  );
}

/**
 * The keys double as the endings of the translation keys below, so a new state needs both a look
 * and a text.
 */
const looks = {
  add: { variant: 'outlined', iconName: 'add' },
  added: { variant: 'filled', iconName: 'checkmark' },
  outOfCoins: { variant: 'outlined', disabled: true, textColor: theme.textMuted },
} as const;

const AddToBasketButton = observer(function AddToBasketButton({ coupon }: { coupon: CouponType }) {
  const store = useMultiPurchaseStore();
  // Adding one coupon can disable others: with 50 coins left, adding one of 30 leaves 20, and a
  // suggestion of 25 turns to `outOfCoins`. The added one itself still shows `added`.
  const stateOutside = store.isOutOfCoins(coupon) ? 'outOfCoins' : 'add';
  const state = store.isInBasket(coupon) ? 'added' : stateOutside;
  const text = t(`multiCouponPurchase:CouponSuggestion.${state}`);
  return (
    <PendrixButton
      {...looks[state]}
      testID={`addToBasket-${coupon.couponTypeId}`}
      text={text}
      accessibilityLabel={[text, coupon.couponTitle].filter(Boolean).join(', ')}
      iconSize={18}
      textStyle={styles.label}
      onPress={() => {
        store.toggle(coupon);
        expectSecondTap();
      }}
      style={[styles.button, state === 'outOfCoins' && styles.explanation]}
    />
  );
});

const styles = StyleSheet.create({
  cell: { width: couponTypesListSizeParams.cardWidth },
  button: { height: 42, paddingHorizontal: 6 },
  // It can't be pressed, but is there to be read.
  explanation: { borderColor: theme.border, opacity: 1 },
  label: { fontSize: 15 },
});
