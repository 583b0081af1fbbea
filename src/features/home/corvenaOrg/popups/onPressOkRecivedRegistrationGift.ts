import { httpCall } from '@/core/server/httpCall';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { StoreHome } from '../../store/StoreHome';

/** Opens the coupons of the business that gives the gift. Rejects, leaving the popup open, when the server was not told. */
export async function onPressOkRecivedRegistrationGift(storeHome: StoreHome): Promise<void> {
  const businessId = storeHome.registrationGiftPopupsParams?.registrationGiftBusinessId;
  const isStillHere = rememberScreen();
  await httpCall('screens/home/confirmSeenRegistrationGiftPopup');
  storeHome.hidePopup('isRegistrationGiftModalVisible');
  if (isStillHere()) {
    navigate(routes.COUPON_TYPES, { businessId, type: 'NEW_BUSINESS', isFromRegisterGiftModal: true });
  }
}
