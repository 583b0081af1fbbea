import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { Card } from '@/ui/cards/Card';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { CommonImage } from '@/ui/images/CommonImage';
import { ruledRow } from '@/ui/lists/ruledRow';
import { Strong } from '@/ui/text/typography';
import { PriceText } from './PriceText';
import { useCardPurchaseStore } from './StorePurchaseWithCreditCard';

/** What is being paid for, and its price. */
export function CouponInfo() {
  const { params } = useCardPurchaseStore();
  const { isFromTrainingGroups, couponTypesBasket = [params] } = params;
  return (
    <Card style={styles.card}>
      {couponTypesBasket.map(({ couponTypeId, couponTitle, businessLogo }) => (
        <View key={couponTypeId ?? 'group'} style={styles.row}>
          {isFromTrainingGroups ? (
            <CommonImage source={images.groupRun} width={52} height={52} />
          ) : (
            <BusinessLogo uri={businessLogo} />
          )}
          <Strong numberOfLines={3} style={styles.title}>
            {isFromTrainingGroups ? t('PurchaseWithCreditCard:runningGroup') : couponTitle}
          </Strong>
        </View>
      ))}
      <PriceText />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { ...ruledRow, paddingBottom: 12 },
  title: { flex: 1 },
});
