import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { CommonImage } from '@/ui/images/CommonImage';
import { Strong } from '@/ui/text/typography';
import { usePaymentLook } from '../paymentLook';
import { PriceText } from './PriceText';
import { useCardPurchaseStore } from './StorePurchaseWithCreditCard';

/** What is being paid for, each on a voucher of its own, and the price. */
export const CouponInfo = observer(function CouponInfo() {
  const { params } = useCardPurchaseStore();
  const { text } = usePaymentLook();
  const { isFromTrainingGroups, couponTypesBasket = [params] } = params;
  return (
    <Card style={styles.card}>
      {couponTypesBasket.map(({ couponTypeId, couponTitle, businessLogo }) => (
        <View key={couponTypeId ?? 'group'} style={styles.voucher}>
          <View style={styles.stub}>
            {isFromTrainingGroups ? (
              <CommonImage source={images.groupRun} width={52} height={52} />
            ) : (
              <BusinessLogo uri={businessLogo} />
            )}
          </View>
          <View style={styles.tear}>
            <View style={[styles.notch, styles.top]} />
            <View style={[styles.notch, styles.bottom]} />
          </View>
          <Strong numberOfLines={3} color={text} style={styles.title}>
            {isFromTrainingGroups ? t('PurchaseWithCreditCard:runningGroup') : couponTitle}
          </Strong>
        </View>
      ))}
      <PriceText />
    </Card>
  );
});

const NOTCH = 16;

const styles = StyleSheet.create({
  card: { gap: 12 },
  voucher: {
    minHeight: 88,
    flexDirection: 'row',
    borderRadius: theme.radius.field,
    backgroundColor: theme.tint,
  },
  stub: { width: '32%', alignItems: 'center', justifyContent: 'center' },
  // A line of one side only cannot be dashed on every platform.
  tear: { width: 0, borderWidth: 1, borderStyle: 'dashed', borderColor: theme.border },
  notch: {
    position: 'absolute',
    start: -NOTCH / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: theme.surface,
  },
  top: { top: -NOTCH / 2 },
  bottom: { bottom: -NOTCH / 2 },
  title: { flex: 1, alignSelf: 'center', marginHorizontal: 16, marginVertical: 12 },
});
