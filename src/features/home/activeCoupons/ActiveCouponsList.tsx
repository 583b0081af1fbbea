/*
 * Lists the user's active coupons on the home screen under a headline, and renders nothing when
 * there are none. The coupons come from the home store, and a press hands the coupon back to that
 * store. Each card is wrapped in a component that notes the coupon as seen once its middle is
 * clear of the bars and no popup is open.
 */
import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Siblings } from '@/ui/states/Boundary';
import { useMainColor } from '@/ui/useMainColor';
import { getCarouselLook } from '../carousels/carouselLook';
import { PADDING } from '../carousels/CouponsCarousel';
import { Headline } from '../carousels/Headline';
import { useStoreHome } from '../store/useStoreHome';
import { ActiveCouponCard } from './ActiveCouponCard';
import { SeenCoupon } from './SeenCoupon';

/** The coupons that the user has bought and can still use. */
export const ActiveCouponsList = observer(function ActiveCouponsList() {
  // The hooks on these lines run before the early return below; React needs the same hooks in each
  // render, also when the list turns from empty to filled.
  const storeHome = useStoreHome();
  // The main colour is adjusted for a white background before it is used for the title.
  const color = readableOnWhite(useMainColor(), theme.accentText);
  const look = getCarouselLook(storeHome.rootStore.userInfoStore.segmentId);
  // Covers both an array that is not there yet and one that is empty, so no headline stands above
  // an empty space.
  if (!storeHome.activeCouponsArray?.length) return null;

  // The headline takes the carousels' look with another title colour. The look and its title are
  // copied rather than changed, so other users of the same object keep their colour.
  return (
    <View testID="activeCouponsList" style={styles.list}>
      <Headline look={{ ...look, title: { ...look.title, color } }} title={t('home:activeCouponsList.title')}>
        <CommonImage source={admissionTickets} width={26} height={24} />
      </Headline>
      <View style={styles.cards}>
        <Siblings subject={storeHome.activeCouponsArray}>
          {storeHome.activeCouponsArray.map((coupon) => (
            <SeenCoupon key={coupon.couponId} coupon={coupon}>
              <ActiveCouponCard coupon={coupon} onPress={() => storeHome.pressActiveCoupon(coupon)} />
            </SeenCoupon>
          ))}
        </Siblings>
      </View>
    </View>
  );
});

/**
 * The side padding is the carousels' own constant, so the cards line up with them.
 */
const styles = StyleSheet.create({
  list: { gap: 4, paddingTop: 14, paddingBottom: 4 },
  cards: { gap: 10, paddingHorizontal: PADDING },
});
