import { appTypes, getAppType } from '@/core/appTypes';
import { httpCall } from '@/core/server/httpCall';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { StoreHome } from '../store/StoreHome';

/** Opens the coupons of the business that gives the registration gift. Only a failed call rejects, leaving the popup open. */
export async function onPressRegistrationGiftOk(storeHome: StoreHome): Promise<void> {
  const businessId = storeHome.registrationGiftPopupsParams?.registrationGiftBusinessId;
  const isStillHere = rememberScreen();
  await httpCall('screens/home/confirmSeenRegistrationGiftPopup');
  if (getAppType() !== appTypes.TUSLAN) storeHome.isSeenRegistrationGiftPopup = true;
  storeHome.hidePopup('isRegistrationGiftModalVisible');
  if (isStillHere()) navigate(routes.COUPON_TYPES, { businessId });
}

/** The same for the gift to everybody. */
export async function confirmUsersAmountGift(storeHome: StoreHome): Promise<void> {
  const isStillHere = rememberScreen();
  await httpCall('screens/home/confirmSeenUsersAmountGiftPopup');
  storeHome.hidePopup('isUsersAmountGiftModalVisible');
  const collection = { couponTypesCollectionId: storeHome.usersAmountGiftModalCollectionId };
  if (isStillHere()) navigate(routes.COUPON_TYPES, collection);
}
