import { WinnerCompetitionPopup } from '@/features/competitions/winner/WinnerCompetitionPopup';
import { couponPopups } from '../../activeCoupons/couponPopups';
import type { PopupTable } from '../../popups/HomePopups';
import { sharedPopups } from '../../popups/sharedPopups';
import { ModalDeleteActiveCouponCorvenaOrg } from '../coupons/ModalDeleteActiveCouponCorvenaOrg';
import { ModalBonus } from './ModalBonus';
import { RegisterGiftPopup } from './RegisterGiftPopup';

export const corvenaOrgPopups: PopupTable = {
  // One popup per line.
  ...sharedPopups,
  ...couponPopups,
  isModalDeleteActiveCouponVisible: ModalDeleteActiveCouponCorvenaOrg,
  modalWeeklyBonusIsVisible: ModalBonus,
  isRegistrationGiftModalVisible: RegisterGiftPopup,
  isCompetitionWinnerPopupVisible: WinnerCompetitionPopup,
};
