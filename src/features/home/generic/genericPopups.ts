import { couponPopups } from '../activeCoupons/couponPopups';
import { likePopups } from '../afterDeposit/likePopups';
import { ModalDunmaro } from '../campaigns/ModalDunmaro';
import { ModalOperationVorrick } from '../campaigns/ModalOperationVorrick';
import { NewUserDiscountModal } from '../campaigns/NewUserDiscountModal';
import { dashboardPopups } from '../dashboard/dashboardPopups';
import { eventPopups } from '../popups/eventPopups';
import { giftPopups } from '../popups/giftPopups';
import type { PopupTable } from '../popups/HomePopups';
import { invitationPopups } from '../popups/invitationPopups';
import { ModalFillPersonalInfo } from '../popups/ModalFillPersonalInfo';
import { ApproveNotificationModal, ModalChangeDevice, ModalConfirmPassInfo } from '../popups/permissionPopups';
import { sharedPopups } from '../popups/sharedPopups';
import { PostRaceCouponPopup } from '../raceBanner/PostRaceCouponPopup';

export const genericPopups: PopupTable = {
  ...sharedPopups,
  ...couponPopups,
  ...dashboardPopups,
  ...invitationPopups,
  ...likePopups,
  ...eventPopups,
  ...giftPopups,
  // One popup per line.
  isModalOperationVorrickVisible: ModalOperationVorrick,
  isModalDunmaroVisible: ModalDunmaro,
  isNewUserDiscountModalVisible: NewUserDiscountModal,
  isModalConfirmPassInfoVisible: ModalConfirmPassInfo,
  isApproveNotificationModalVisible: ApproveNotificationModal,
  isModalFillPersonalInfoVisible: ModalFillPersonalInfo,
  isPostRaceCouponModalVisible: PostRaceCouponPopup,
  isModalChangeDeviceVisible: ModalChangeDevice,
};
