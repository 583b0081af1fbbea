import { appTypes, getAppType } from '@/core/appTypes';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { persistHome } from '../store/homeRecord';
import type { StoreHome } from '../store/StoreHome';

/** Closes the registration gift's popup, tells the server, and opens the coupons of the business that gives it. */
export async function onPressRegistrationGiftOk(storeHome: StoreHome): Promise<void> {
  // A second tap finds the popup closed.
  if (!storeHome.isRegistrationGiftModalVisible) return;
  const isTuslan = getAppType() === appTypes.TUSLAN;
  const businessId = storeHome.registrationGiftPopupsParams?.registrationGiftBusinessId;
  storeHome.isRegistrationGiftModalVisible = false;
  const isStillHere = rememberScreen();
  try {
    throwIfRefused(await httpCall('screens/home/confirmSeenRegistrationGiftPopup'));
    if (!isTuslan) {
      storeHome.isSeenRegistrationGiftPopup = true;
      void persistHome(storeHome);
    }
    if (isStillHere()) navigate(routes.COUPON_TYPES, { businessId });
  } catch (error) {
    logException(error, isTuslan ? 'homeTuslan - onPressOkRecivedRegistrationGift' : 'onPressRegistrationGiftOk');
  }
}

/** Rejects, leaving the popup open, when the server was not told. */
export async function confirmUsersAmountGift(storeHome: StoreHome): Promise<void> {
  const isStillHere = rememberScreen();
  throwIfRefused(await httpCall('screens/home/confirmSeenUsersAmountGiftPopup'));
  storeHome.isUsersAmountGiftModalVisible = false;
  const collection = { couponTypesCollectionId: storeHome.usersAmountGiftModalCollectionId };
  if (isStillHere()) navigate(routes.COUPON_TYPES, collection);
}
