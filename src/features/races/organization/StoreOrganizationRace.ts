import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { makeQueue } from '@/core/state/makeQueue';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast, takeBackToast } from '@/core/toast/showToast';
import { performDepositStepsFromStepsBuckets } from '@/features/steps/deposit/performDeposit';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { RootStore } from '@/shell/RootStore';
import { raceStatus } from './contract';

const STEPS_REFRESH_MS = 30_000;

const inTurn = makeQueue();

export class StoreOrganizationRace {
  readonly load = new Load(
    'StoreOrganizationRace-getScreenData',
    // The press of the last visit may still be under way.
    () => inTurn(async () => {}).then(() => httpCall('screens/organizationRace/getScreenData').then(extraOf)),
    ({ userRaceStatus }) => {
      // The answer to the press that ended it may have got lost.
      this.hasRaceEnded ||= this.hasRaceStarted && userRaceStatus === raceStatus.FINISHED;
      const hasRaceStarted = userRaceStatus === raceStatus.ONGOING;
      if (hasRaceStarted !== this.hasRaceStarted) takeBackToast(t('Common:failed.maybeDone'));
      this.hasRaceStarted = hasRaceStarted;
    },
  );
  /** Starts the race, or stops it once it runs. */
  readonly press = new OneAtATime('StoreOrganizationRace-press', () => inTurn(() => this.depositWithTime()));
  hasRaceStarted = false;
  hasRaceEnded = false;
  private stepsTimer: ReturnType<typeof setInterval> | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** Whether the race was already finished when the screen was opened. */
  get hasFinishedBefore(): boolean {
    return this.load.data?.userRaceStatus === raceStatus.FINISHED;
  }

  async onMount() {
    this.stepsTimer = setInterval(this.refreshSteps, STEPS_REFRESH_MS);
    await this.load.run();
    this.refreshSteps();
  }

  dispose() {
    clearInterval(this.stepsTimer);
  }

  private refreshSteps() {
    if (this.hasRaceStarted && !this.press.isRunning) void syncStepsBucketsLogic(this.rootStore);
  }

  private async depositWithTime(): Promise<void> {
    const isStillHere = rememberScreen();
    const isStopping = this.hasRaceStarted;
    const now = new Date().toISOString();
    // The steps up to the press belong to this deposit, not to the next one.
    await syncStepsBucketsLogic(this.rootStore);
    const outcome = await performDepositStepsFromStepsBuckets(this.rootStore, {
      ...(isStopping ? { raceDepositEnd: now } : { raceDepositStart: now }),
      isFromRaceScreen: true,
    });
    if (outcome === 'busy') return showFailureToast();
    if (outcome === 'failed') {
      // The deposit may have been made all the same, and then the steps begin anew.
      void syncStepsBucketsLogic(this.rootStore);
      return;
    }
    this.hasRaceEnded = isStopping;
    this.hasRaceStarted = !isStopping;
    if (isStopping && !isStillHere()) this.tellOfFinish();
  }

  /** The screen says it only once, and this user has left it. */
  private tellOfFinish() {
    const words = this.rootStore.userInfoStore.theme?.race;
    const news = words?.endRaceTitle || t('organizationRace:finished1');
    showToast(newsOf(words?.title || t('organizationRace:title'), news), 'success', true);
  }
}

export const [OrganizationRaceStoreProvider, useOrganizationRaceStore] = createStoreContext(
  (rootStore) => new StoreOrganizationRace(rootStore),
);
