import { runInAction } from 'mobx';
import { logException, sendLog } from '@/core/logging/log';
import { deliverPerformanceMetrics } from '@/core/metrics/performanceMetrics';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { persistQuietly } from '@/core/user/persist';
import { setProps } from '@/core/user/setProps';
import type { UserInfo } from '@/core/user/userInfo';
import { syncWithCodePush } from '@/core/versions/scriptUpdates';
import { byEdition } from '@/editions/byEdition';
import { convertAppTypeToSegment } from '@/editions/segments';
import { checkInitialUrl } from '@/features/groups/invite/joinLink';
import { updateRaceBannerHome } from '@/features/races/banner/updateRaceBannerHome';
import { navigateToBlockSegmentMode, navigateToMaintenanceMode } from '@/navigation/shortcuts';
import type { RootStore } from '@/shell/RootStore';
import type { HomeScreenData } from '../contract';
import { checkScheduledPopups } from '../startChecks/scheduledPopups';
import { runStartChecks } from '../startChecks/startChecks';
import { keepWelcomeCoins, persistHome, setHomeProps, setLocalProps } from './homeRecord';

/** The first half of a load: all that leads up to the server's answer. */
export async function fetchHomeData(rootStore: RootStore): Promise<HomeScreenData> {
  const { storeHome } = rootStore.screens;
  await checkInitialUrl();
  if (storeHome.isGreetingDue) await checkScheduledPopups(rootStore);
  await setLocalProps(rootStore);

  const { mainCarouselPage, isSeenRegistrationGiftPopup } = storeHome;
  const answer = await deliverPerformanceMetrics(rootStore.userInfoStore, (performanceMetrics) =>
    httpCall('screens/home/getData/v2', {
      locationCoord: null,
      mainCarouselPage,
      performanceMetrics,
      isSeenRegistrationGiftPopup,
    }),
  );
  keepWelcomeCoins(answer.home, storeHome);
  return answer;
}

/** An edition that was made for one client has only that client's members; elsewhere a user may leave an organisation. */
const hasLeftOrganization = ({ segment }: UserInfo) => !segment && convertAppTypeToSegment() === null;

export const hasProgramFinished = ({ home }: HomeScreenData) => Boolean(home.programFinishedDate);

/** For who is shut out by a programme's end: asks whether that still holds. Rejects when the server cannot be asked. */
export async function isProgramStillFinished({ screens: { storeHome } }: RootStore): Promise<boolean> {
  const { mainCarouselPage, isSeenRegistrationGiftPopup } = storeHome;
  const params = { performanceMetrics: [] };
  const ask = byEdition<() => Promise<HomeScreenData>>({
    default: () =>
      httpCall('screens/home/getData/v2', {
        ...params,
        locationCoord: null,
        mainCarouselPage,
        isSeenRegistrationGiftPopup,
      }),
    TUSLAN: () => httpCall('screens/homeTuslan/getData', params),
    CORVENA_ORG: () => httpCall('screens/homeCorvenaOrg/getData', params),
  });
  const answer = await ask();
  keepWelcomeCoins(answer.home, storeHome);
  return hasProgramFinished(answer);
}

/** Writes and stores the user and the home of an answer, unless the programme has ended. For a `Load`'s `onLoaded`. */
export function applyHomeData(answer: HomeScreenData, rootStore: RootStore): void {
  const { userInfo, home, isPreventActionDueLoad, textMessage, headLine } = answer;
  const { userInfoStore, screens } = rootStore;
  if (hasProgramFinished(answer)) {
    return navigateToBlockSegmentMode({ programFinishedScreenData: home.programFinishedScreenData });
  }
  if (isPreventActionDueLoad) navigateToMaintenanceMode({ textMessage, headLine });

  void userInfoStore.updateSubSegmentId();
  runInAction(() => {
    if (userInfoStore.segment && userInfo && hasLeftOrganization(userInfo)) userInfoStore.leaveOrganization();
    setProps(userInfo, rootStore);
  });
  setHomeProps(home, rootStore);
  void persistQuietly(userInfoStore);
  void persistHome(screens.storeHome);
  void syncWithCodePush(home.mandatoryJsVersion, screens.storeHome);
}

async function loadHome(rootStore: RootStore): Promise<void> {
  const { storeHome } = rootStore.screens;
  const answer = (await storeHome.load.refresh()) && storeHome.load.data;
  if (!answer || hasProgramFinished(answer)) return;

  if (rootStore.userInfoStore.segmentId === HALVREN_SEGMENT_ID) void updateRaceBannerHome(rootStore);
  await runStartChecks(answer, storeHome);
}

/**
 * The work of `storeHome.getScreenData`. A failure is logged, and the last data stays. A quiet load does not set `isFetching`,
 * so that the home looks and works as before until the answer.
 */
export async function getScreenData(rootStore: RootStore, isQuiet = false): Promise<void> {
  const clientTime = new Date().toISOString();
  sendLog('getScreenData started', null, { clientTime }, null, true, 'homeScreenLoadingTime');
  try {
    await (isQuiet ? loadHome(rootStore) : rootStore.screens.storeHome.whileFetching(() => loadHome(rootStore)));
  } catch (error) {
    logException(error, 'StoreHome-getScreenData');
  }
}
