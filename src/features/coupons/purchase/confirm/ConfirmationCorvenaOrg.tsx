import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { TitleBig } from '@/ui/text/texts';
import type { PriceInCurrency } from '../../catalogue/couponType';
import type { CouponUsage } from '../contract';
import { Price } from '../look/Price';

type CardProps = Partial<Pick<CouponUsage, 'businessLogo' | 'displayAttributes' | 'couponTitle'>>;

/** A coupon as a small card with a strip in the organisation's second colour. */
export const CouponInfoLogoAndNameCorvenaOrg = observer(function CouponInfoLogoAndNameCorvenaOrg(coupon: CardProps) {
  const { isSelfServiceSegment, secondaryColor } = useRootStore().userInfoStore;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {!isSelfServiceSegment && (
          <BusinessLogo uri={coupon.businessLogo} displayAttributes={coupon.displayAttributes} />
        )}
        <TitleBig style={styles.title}>{coupon.couponTitle}</TitleBig>
      </View>
      <View style={[styles.strip, { backgroundColor: secondaryColor ?? theme.highlight }]} />
    </View>
  );
});

export function PriceConfirmModalCorvenaOrg({
  coins,
  priceInCurrency,
}: {
  coins: number;
  priceInCurrency?: PriceInCurrency;
}) {
  return (
    <View style={styles.price}>
      <TitleBig>{t('CorvenaOrg:CouponInfo:ModalConfirmPurchase.price')}</TitleBig>
      <Price coins={coins} priceInCurrency={priceInCurrency} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginTop: 8,
    borderRadius: 10,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 15 },
  title: { flex: 1 },
  strip: { height: 20, borderBottomStartRadius: 10, borderBottomEndRadius: 10 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
});
