import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { readableOnWhite } from '@/editions/contrast';
import { FONT_EXTRA } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { TitleMed } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { PADDING } from '../carousels/CouponsCarousel';
import type { HomeActiveCoupon } from '../contract';
import { useStoreHome } from '../store/useStoreHome';
import { ActiveCouponCard } from './ActiveCouponCard';

/** The coupons that the user has bought and can still use. */
export const ActiveCouponsList = observer(function ActiveCouponsList() {
  const storeHome = useStoreHome();
  const mainColor = useMainColor();
  if (!storeHome.activeCouponsArray?.length) return null;

  function open({ couponId, deliveryInfo, isAwaitingActivation }: HomeActiveCoupon) {
    if (!isAwaitingActivation) return storeHome.openActiveCouponModal(couponId, deliveryInfo);
    storeHome.selectedPurchasedCouponId = couponId;
    storeHome.showPopup('modalConfirmActivateIsVisible');
  }

  return (
    <View testID="activeCouponsList" style={styles.list}>
      <View style={styles.heading}>
        <TitleMed role="heading" color={readableOnWhite(mainColor, theme.accentText)} style={styles.title}>
          {t('home:activeCouponsList.title')}
        </TitleMed>
        <CommonImage source={admissionTickets} width={26} height={24} />
      </View>
      {storeHome.activeCouponsArray.map((coupon) => (
        <ActiveCouponCard key={coupon.couponId} coupon={coupon} onPress={() => open(coupon)} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { gap: 10, paddingTop: 20, paddingBottom: 4, paddingHorizontal: PADDING },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: FONT_EXTRA },
});
