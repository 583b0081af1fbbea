import { runInAction } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { PENDRIX_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { CityOffer } from '@/features/onboarding/contract';
import type { StoreHome } from '../store/StoreHome';

/**
 * Offers a user without a segment or a city to join the city they are near, and tells whether it did. From the home's
 * load it is offered once only. Rejects when the server cannot be asked.
 */
export async function checkCityProximity(
  storeHome: StoreHome,
  locationCoord: LocationCoord | undefined,
  fromHomeLoad = false,
): Promise<boolean> {
  const isRuledOut =
    storeHome.isDontShowPressedForModalCity ||
    storeHome.cityId ||
    storeHome.rootStore.userInfoStore.segmentId !== PENDRIX_SEGMENT_ID ||
    (fromHomeLoad && storeHome.cityPopupShownAt);
  if (isRuledOut) return false;

  const answer = await httpCall('screens/home/getIsShowModalCity', { locationCoord: locationCoord ?? null });
  if (!answer.isShowModal) return false;

  sendAnalyticsEvent(analyticsEvents.EVENT_PELVARO_POPUP_SHOWN, { segmentId: answer.segmentId });
  showCityPopup(storeHome, answer);
  // The popup is open by now, whether or not the server learns of it.
  await httpCall('setcitypopupshownat').catch((error: unknown) => logException(error, 'setCityPopShownAt'));
  return true;
}

function showCityPopup(
  storeHome: StoreHome,
  { segmentId, segmentName, cityId, image, imageHeight, imageWidth }: CityOffer,
) {
  runInAction(() => {
    storeHome.modalCitySegmentId = segmentId;
    storeHome.modalCitySegmentName = segmentName;
    storeHome.modalCitySegmentCityId = cityId;
    storeHome.modalCitySegmentImageParams = { image, imageHeight, imageWidth };
    storeHome.modalCityIsVisible = true;
  });
}
