/*
 * Offers the coupon of the race in the home's store and leads to its screen. The race supplies
 * both the coupon to open and the purchase limit that picks the description. The cancel button,
 * the close icon and the backdrop only close the popup.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Images } from '@/features/races/look/Images';
import { raceScenes } from '@/features/races/look/raceAssets';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import type { PopupProps } from '../popups/HomePopups';

export const PostRaceCouponPopup = observer(function PostRaceCouponPopup({ onClose }: PopupProps) {
  // Without a race both values are undefined: the description is then the one without a limit, and
  // OK merely closes. A limit of 0 also selects that description.
  const { postRaceCouponTypeId: couponTypeId, postRacePurchaseLimit } = useRootStore().screens.storeHome.race ?? {};

  function openCoupon() {
    // Closes first, so that the popup is not left open on the home behind the coupon's screen.
    onClose();
    if (couponTypeId) navigate(routes.COUPON_INFO_NEW, { couponTypeId, isFromPostRaceCouponPopup: true });
  }

  return (
    <SimpleModal
      isVisible
      reverseButtons
      backgroundImage={<Images />}
      topSpace={40}
      mainImage={<Illustration pictures={raceScenes.postRaceCoupon} size={120} />}
      bottomComponent={<CloseIconButton onPressClose={onClose} />}
      isNoGap
      title={t('Halvren:Race:postRaceCouponPopUp.title')}
      description={t(
        postRacePurchaseLimit
          ? 'Halvren:Race:postRaceCouponPopUp.description'
          : 'Halvren:Race:postRaceCouponPopUp.description.noLimit',
        { postRacePurchaseLimit },
      )}
      okText={t('Halvren:Race:postRaceCouponPopUp.okBtn')}
      cancelText={t('Halvren:Race:postRaceCouponPopUp.cancelBtn')}
      testIdOkBtn="postRaceCouponOk"
      testID="postRaceCouponCancel"
      onOkPress={openCoupon}
      onCancelPress={onClose}
      onBackdropPress={onClose}
    />
  );
});
