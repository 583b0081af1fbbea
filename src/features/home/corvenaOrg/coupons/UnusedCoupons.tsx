import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { getUnusedCouponsFilter } from '@/features/coupons/catalogue/activationTypes';
import { getCarouselLook } from '../../carousels/carouselLook';
import { Headline } from '../../carousels/Headline';
import { useStoreHome } from '../../store/useStoreHome';
import { UnusedCouponsCarousel } from './UnusedCouponsCarousel';

/** The coupons that the user has bought and can still use. */
export const UnusedCoupons = observer(function UnusedCoupons() {
  const storeHome = useStoreHome();
  const coupons = getUnusedCouponsFilter(storeHome.activeCouponsArray ?? []);
  if (coupons.length === 0) return null;

  return (
    <>
      <Headline
        look={getCarouselLook(storeHome.rootStore.userInfoStore.segmentId)}
        title={t('corvenaOrgHome:unusedCoupons.title')}
      />
      <UnusedCouponsCarousel
        coupons={coupons}
        onPressReveal={storeHome.pressActiveCoupon}
        onPressDeleteCoupon={({ couponId }) => storeHome.askToHideActiveCoupon(couponId)}
      />
    </>
  );
});
