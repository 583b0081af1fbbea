import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { persistQuietly } from '@/core/user/persist';
import { refreshBalance } from '@/core/user/refreshBalance';
import { unlessMade } from '@/core/user/unlessMade';
import type { RootStore } from '@/shell/RootStore';

/** The city popup's confirm: the user joins that city's segment. Rejects, leaving the popup open, when they have not. */
export async function onPressSetCity(rootStore: RootStore): Promise<void> {
  const { userInfoStore } = rootStore;
  const { storeHome } = rootStore.screens;
  const { modalCitySegmentId: segmentId, modalCitySegmentCityId: cityId } = storeHome;
  const hasJoined = () => isSameId(userInfoStore.segmentId, segmentId);
  const answer = await unlessMade(httpCall('setcity', { cityId }), hasJoined);
  if (answer && !answer.segment) await refreshBalance(rootStore);
  const segment = answer?.segment ?? (hasJoined() ? userInfoStore.segment : undefined);
  if (!segment) throw new RefusalError(undefined);
  storeHome.modalCityIsVisible = false;
  storeHome.cityId = cityId;
  sendAnalyticsEvent(analyticsEvents.EVENT_PELVARO_POPUP_OK, { segmentId, cityId });
  userInfoStore.setSegment(segment);
  await persistQuietly(userInfoStore);
  // The city has offers of its own.
  if (answer?.segment) void storeHome.mountedHome?.reload();
}

/** Activates the chosen coupon and shows it. Rejects, leaving the question open, when the activation fails. */
export async function onPressModalConfirmActivateOk({ userInfoStore, screens: { storeHome } }: RootStore) {
  const couponId = storeHome.selectedPurchasedCouponId;
  if (couponId === undefined) return;
  const isActive = () =>
    storeHome.activeCouponsArray?.some((coupon) => isSameId(coupon.couponId, couponId) && !coupon.isAwaitingActivation);
  const activation = httpCall('coupon/activate', { couponId, locationCoord: userInfoStore.locationCoord });
  const answer = await unlessMade(activation, () => Boolean(isActive()));
  storeHome.modalConfirmActivateIsVisible = false;
  storeHome.selectedActiveCouponId = couponId;
  if (answer) storeHome.setActiveCouponsArray(answer.infoForHomeActivationModal.activeCouponsArray);
  storeHome.modalAfterPurchaseCouponIsVisible = true;
  sendAnalyticsEvent(analyticsEvents.HOME_MODAL_CONFIRM_ACTIVATE_OK);
}

/** Tells the server that the personal-details reminder was shown, so that it can pace the next one. */
export function setModalFillPersonalInfoShowDate(isShowFirstTime?: boolean): void {
  httpCall('screens/home/setModalFillPersonalInfoShowDate', { isShowFirstTime }).catch((error: unknown) =>
    logException(error, 'setModalFillPersonalInfoShowDate'),
  );
}
