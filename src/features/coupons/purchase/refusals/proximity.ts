import { compareStructural } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { locateUser } from '@/features/onboarding/location/position';
import type { PurchaseParams } from '../contract';
import { purchaseErrorCodes } from '../purchaseErrorCodes';
import type { StoreCouponInfo } from '../StoreCouponInfo';

/** Whether the app asks, before the confirmation, how far the user is from the store. It is off for every coupon. */
export const shouldCheckProximity = (): boolean => false;

export const modalIsFarOrNoLocationModes = { IS_FAR_AWAY: 1, NO_PERMISSION: 2, NO_LOCATION: 3 } as const;

/** Why the user cannot be placed at the store; nothing when they are there. */
export function getModalIsFarOrNoLocationMode(store: StoreCouponInfo) {
  const { IS_FAR_AWAY, NO_PERMISSION, NO_LOCATION } = modalIsFarOrNoLocationModes;
  const { locationCoord, locationErrorCode } = store.rootStore.userInfoStore;
  if (locationCoord && !locationErrorCode)
    return store.modalFarOrNoLocationProximityResultIsFar ? IS_FAR_AWAY : undefined;
  return locationErrorCode === 'NO_PERMISSION' ? NO_PERMISSION : NO_LOCATION;
}

/** Resolves to true when the user is far from the store, or their place is unknown. */
export async function checkIsFarFromStore(store: StoreCouponInfo): Promise<boolean> {
  const { locationCoord } = store.rootStore.userInfoStore;
  store.modalFarOrNoLocationProximityResultIsFar = false;
  if (!locationCoord) return true;

  const params = { couponTypeId: store.couponTypeId, locationCoord };
  const isFar = Boolean(await httpCall('screens/couponInfo/checkProximityBeforePurchase', params));
  store.modalFarOrNoLocationProximityResultIsFar = isFar;
  return isFar;
}

/**
 * Sends a purchase, or the question whether it can be made. The position that is known may be an hour old: whoever is called
 * too far away is looked for anew, and if they have come closer, it is sent once more.
 */
export async function sendFromHere<Answer extends { isSuccess: boolean; errorCode?: number }>(
  { rootStore }: StoreCouponInfo,
  params: PurchaseParams,
  send: (params: PurchaseParams) => Promise<Answer>,
): Promise<Answer> {
  const answer = await send(params);
  if (answer.isSuccess || answer.errorCode !== purchaseErrorCodes.ERROR_TYPE_FAR_FROM_STORE) return answer;
  await locateUser(rootStore);
  const { locationCoord } = rootStore.userInfoStore;
  return compareStructural(locationCoord, params.locationCoord) ? answer : send({ ...params, locationCoord });
}
