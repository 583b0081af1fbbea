import { runInAction, when } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getIsMakeE2eTestCompatible } from '@/core/environment';
import { getLanguage } from '@/core/i18n/locale';
import { logException } from '@/core/logging/log';
import { isConnectionUp } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError, throwIfRefused } from '@/core/server/refusal';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { hideErrorToast } from '@/core/toast/showToast';
import { persistQuietly } from '@/core/user/persist';
import { refreshBalance } from '@/core/user/refreshBalance';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { syncStepsBucketsLogic } from '../sync/syncStepsBucketsLogic';
import type { DepositSuccess, RaceTimes } from './contract';
import { MIN_STEPS_FOR_DEPOSIT } from './limits';

const TAG = 'performDepositStepsFromStepsBuckets';

export interface RaceParams extends RaceTimes {
  isFromRaceScreen?: boolean;
}

/**
 * With "notEnoughSteps" a race's times have still reached the server; with "busy" and "failed" they have not. A user has
 * been told of a failure.
 */
export type DepositOutcome = 'deposited' | 'notEnoughSteps' | 'busy' | 'failed';

function isOwedFirstDepositGift(user: UserInfoStore, steps: number | undefined): boolean {
  return steps === 0 && !user.firstDepositIsMade && !user.isGarmin && !getIsMakeE2eTestCompatible();
}

function requestDeposit(user: UserInfoStore, isFirstDeposit: boolean, raceDataObj: RaceTimes) {
  const isSyncV3 = user.appStartData?.featureFlags?.includes('isSyncV3');
  return httpCall(isSyncV3 ? 'screens/home/depositFitnessData/v2' : 'screens/home/deposit', {
    isFirstDeposit,
    locationCoord: user.locationCoord,
    raceDataObj,
    language: getLanguage(),
  });
}

async function depositStepsSuccess(rootStore: RootStore, result: DepositSuccess, isFromRaceScreen?: boolean) {
  const { userInfoStore: user, sharedHome } = rootStore;
  const { totalSteps = sharedHome.availableStepsForDeposit || undefined } = result;
  SoundPlayer.PlayCoins(user.isSoundOff);
  user.setFirstDepositIsMade(true);
  user.incrementDepositsCountStartingFromInstall();
  user.setCoinsTotal(result.coinsTotal);
  await persistQuietly(user);

  runInAction(() => {
    sharedHome.numDaysMetStepsGoalInCurrentMonth =
      result.dailyStepsGoalInCurrentMonthParams?.numDaysMetStepsGoal ?? sharedHome.numDaysMetStepsGoalInCurrentMonth;
    sharedHome.setAvailableStepsForDeposit(0);
    sharedHome.setRemainingStepsForDeposit(0);
    sharedHome.setModalDepositIsOpen(!isFromRaceScreen);
    sharedHome.setModalDepositCoins(result.coinsDelta);
    sharedHome.setModalDepositSteps(totalSteps);
    sharedHome.setModalDepositSuccessMsg(result.successMsg);
  });
}

/**
 * After a load that failed nobody knows how many steps there are. Rejects when the server cannot be asked: its answer may
 * leave out the steps of a member who has none.
 */
async function makeSureStepsAreKnown(rootStore: RootStore): Promise<void> {
  const { sharedHome } = rootStore;
  const areKnown = () => sharedHome.availableStepsForDeposit !== undefined;
  if (areKnown()) return;
  const isLoadDue = await syncStepsBucketsLogic(rootStore);
  const { answerCount } = sharedHome;
  if (isLoadDue && !areKnown()) await refreshBalance(rootStore);
  const isAnswered = () => areKnown() || sharedHome.answerCount !== answerCount;
  // A return to the app may have loaded the home anew, and then only that answer counts.
  await when(() => isAnswered() || !(sharedHome.isFetching || sharedHome.load.isFetching));
  if (!isAnswered()) throw new Error('The steps for a deposit are not known.');
}

async function deposit(
  rootStore: RootStore,
  { isFromRaceScreen, ...raceDataObj }: RaceParams,
): Promise<DepositOutcome> {
  const { userInfoStore: user, sharedHome } = rootStore;
  // A race has just synced the steps, and its times must reach the server in any case.
  if (!isFromRaceScreen) await makeSureStepsAreKnown(rootStore);
  const { availableStepsForDeposit } = sharedHome;
  const isFirstDeposit = isOwedFirstDepositGift(user, availableStepsForDeposit);

  if (isFirstDeposit || (availableStepsForDeposit ?? 0) >= MIN_STEPS_FOR_DEPOSIT) {
    const result = await requestDeposit(user, isFirstDeposit, raceDataObj);
    sharedHome.setIsRemovedIllegalStepsByAlgorithm(Boolean(result.isRemovedIllegalStepsByAlgorithm));
    // The gift is given only once, and a log-out makes the phone forget it.
    const isGiftGone = isFirstDeposit && (!result.isSuccess || result.coinsDelta === 0);
    if (result.isSuccess && !isGiftGone) {
      await depositStepsSuccess(rootStore, result, isFromRaceScreen);
      return 'deposited';
    }
    if (!isGiftGone) throw new RefusalError(undefined);
  }

  // Without a connection, the steps of a whole walk may still be on the phone.
  const isOffline = !isConnectionUp();
  sharedHome.setModalNotEnoughStepsIsVisible(!isFromRaceScreen && !isOffline);
  if (isFromRaceScreen) {
    await httpCall('screens/organizationRace/setZeroStepsStartRaceData', {
      coinsTotal: user.coinsTotal,
      raceDataObj,
    }).then(throwIfRefused);
  } else if (isOffline) {
    showFailureToast();
  }
  sendAnalyticsEvent(analyticsEvents.EVENT_DEPOSIT_LESS_THAN_FIVE_STEPS, { availableStepsForDeposit });
  return 'notEnoughSteps';
}

/** Turns the steps that the server holds into coins, and opens the home's modal with the result. Never rejects. */
export async function performDepositStepsFromStepsBuckets(
  rootStore: RootStore,
  raceParams: RaceParams = {},
): Promise<DepositOutcome> {
  const { sharedHome } = rootStore;
  if (sharedHome.isDepositInProgress || sharedHome.isSyncingStepsBuckets) return 'busy';
  sharedHome.isDepositInProgress = true;
  hideErrorToast();
  try {
    return await deposit(rootStore, raceParams);
  } catch (error) {
    logException(error, TAG);
    if (raceParams.isFromRaceScreen) showFailureToast(error);
    else showFailureToast(error, 'home:deposit.failed', 'home:deposit.maybeDone');
    // The server holds other steps than the home offers.
    if (error instanceof RefusalError) void syncStepsBucketsLogic(rootStore);
    return 'failed';
  } finally {
    sharedHome.isDepositInProgress = false;
  }
}
