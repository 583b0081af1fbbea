import { setSegment } from '@/core/actions/slices/segment';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { closeScreen } from '@/navigation/closeScreen';
import type { ParamsOf } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import type { CityResult } from '../contract';

interface Visit extends ParamsOf<typeof routes.SEARCH_CITIES> {
  /** Ties the searches and the choice of one visit together. */
  sessionToken: string;
}

export async function getCitySearchResults(text: string, sessionToken: string): Promise<CityResult[]> {
  return (await httpCall('screens/chooseCity/getCitySearchResults', { text, sessionToken })).searchResults;
}

/** Closes the search, and hands the city to an opener that takes it; otherwise saves it. Never rejects. */
export async function onPlaceChosen(
  rootStore: RootStore,
  { placeId, name }: CityResult,
  { sessionToken, onSelectCity, onCityChanged }: Visit,
): Promise<void> {
  const { userInfoStore, reduxStore } = rootStore;
  if (!closeScreen(routes.SEARCH_CITIES)) return;
  sendAnalyticsEvent(analyticsEvents.EVENT_CITY_CHOSEN, { placeId });
  onSelectCity?.({ placeId, sessionToken, cityName: name });
  if (onSelectCity) return;

  try {
    const { segment, cityName } = await httpCall('screens/chooseCity/setCityByPlaceId', { placeId, sessionToken });
    if (!cityName) throw new RefusalError(undefined);
    if (segment) {
      reduxStore.dispatch(setSegment(segment));
      userInfoStore.setSegment(segment);
    }
    onCityChanged?.(cityName);
    // The city has offers of its own.
    void refreshBalance(rootStore);
  } catch (error) {
    logException(error, 'setCityByPlaceId');
    // The search is closed by now, and perhaps the screen below it. Choosing the same again does no harm.
    showToast(newsOf(name, getFailureText(error)), 'error', true);
  }
}
