import { logException } from '@/core/logging/log';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { ModalDeleteActiveCouponCommon } from '@/features/coupons/hide/ModalDeleteActiveCouponCommon';
import { setHideActiveCouponReason } from '@/features/coupons/hide/setHideActiveCouponReason';
import type { PopupProps } from '../../popups/HomePopups';
import type { StoreHome } from '../../store/StoreHome';
import { useStoreHome } from '../../store/useStoreHome';

/** The coupon leaves the home only once the server has taken the reason. */
async function insertHideActiveCouponReason(storeHome: StoreHome, hideType: number): Promise<void> {
  const hiddenId = storeHome.selectedActiveCouponId;
  storeHome.hidePopup('isModalDeleteActiveCouponVisible');
  storeHome.selectedActiveCouponId = undefined;
  if (hiddenId === undefined) return;
  try {
    await setHideActiveCouponReason(hiddenId, hideType);
    storeHome.rootStore.screens.storeMyActiveCoupons.takeOff(hiddenId);
  } catch (error) {
    logException(error, 'insertHideActiveCouponReason');
    showFailureToast(error);
  }
}

export function ModalDeleteActiveCouponCorvenaOrg({ onClose }: PopupProps) {
  const storeHome = useStoreHome();
  return (
    <ModalDeleteActiveCouponCommon
      isVisible
      onHide={(hideType) => insertHideActiveCouponReason(storeHome, hideType)}
      onClose={onClose}
    />
  );
}
