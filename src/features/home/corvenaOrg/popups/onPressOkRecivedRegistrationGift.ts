import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { StoreHome } from '../../store/StoreHome';

/** Closes the gift's popup, tells the server, and opens the coupons of the business that gives it. */
export async function onPressOkRecivedRegistrationGift(storeHome: StoreHome): Promise<void> {
  // A second tap finds the popup closed.
  if (!storeHome.isRegistrationGiftModalVisible) return;
  const businessId = storeHome.registrationGiftPopupsParams?.registrationGiftBusinessId;
  storeHome.hidePopup('isRegistrationGiftModalVisible');
  const isStillHere = rememberScreen();
  try {
    throwIfRefused(await httpCall('screens/home/confirmSeenRegistrationGiftPopup'));
    if (isStillHere()) {
      navigate(routes.COUPON_TYPES, { businessId, type: 'NEW_BUSINESS', isFromRegisterGiftModal: true });
    }
  } catch (error) {
    logException(error, 'homeCorvena - onPressOkRecivedRegistrationGift');
  }
}
