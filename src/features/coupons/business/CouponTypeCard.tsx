import { StyleSheet, View } from 'react-native';
import type { CouponTypeRecord } from '@/core/actions/slices/couponTypes';
import { formatSteps, formatWithCommas } from '@/core/format/numbers';
import { getFromNow } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { CoinImage } from '@/ui/images/CoinImage';
import { createText } from '@/ui/text/createText';
import { directionStyles } from '@/ui/text/direction';
import { formatShekels } from '../purchase/shekels';

interface Props {
  couponType: CouponTypeRecord;
  /** When the coupon was used; it is told in place of the price's label. */
  usedAt?: string;
  onPressCouponType: (couponTypeId: number) => void;
}

const plain = { isUnscaled: true, fontFamily: theme.fonts.semi, color: theme.text };
const Title = createText({ ...plain, fontSize: 16, flex: 1 });
const Action = createText({ ...plain, fontSize: 13, color: theme.accentText, textAlign: 'center' });
const Figure = createText({ ...plain, fontSize: 24, lineHeight: 28, fontFamily: theme.fonts.bold });
const Money = createText({ ...plain, fontSize: 16, lineHeight: 20 });
const Note = createText({ ...plain, fontSize: 12, fontFamily: theme.fonts.regular, color: theme.textMuted });

/** A coupon on its business's page: a call to action, the title and the price. */
export function CouponTypeCard({ couponType, usedAt, onPressCouponType }: Props) {
  const { coupon_type_id: couponTypeId, title, coins, priceInCurrency, steps } = couponType;
  return (
    <Card testID="couponTypeCard" onPress={() => onPressCouponType(couponTypeId)} style={styles.card}>
      <View style={styles.callToAction}>
        <Action>{t('couponTypes:couponTypeCard.callToActionButton')}</Action>
      </View>
      <Title numberOfLines={3}>{title}</Title>
      <View style={styles.priceBox}>
        {usedAt ? (
          <Note>{getFromNow(usedAt, 'he')}</Note>
        ) : (
          <View style={styles.priceLabel}>
            <CoinImage size={16} />
            <Note>{t('couponTypes:couponTypeCardPriceBox.priceLabel')}</Note>
          </View>
        )}
        <Figure>{formatWithCommas(coins)}</Figure>
        <Note color={theme.text}>{t('couponTypes:couponTypeCardPriceBox.healthCoins', { count: coins })}</Note>
        {!!priceInCurrency?.ils && (
          <Money style={directionStyles.ltr}>{`+ ₪${formatShekels(priceInCurrency.ils)}`}</Money>
        )}
        {steps != null && <Note>{t('couponTypes:couponTypeCardPriceBox.steps', { steps: formatSteps(steps) })}</Note>}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 10,
    paddingVertical: 10,
    paddingStart: 12,
    paddingEnd: 0,
  },
  callToAction: {
    width: 52,
    height: 52,
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.accentText,
  },
  priceBox: { width: 104, alignItems: 'center', borderStartWidth: 1, borderColor: theme.border },
  priceLabel: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
