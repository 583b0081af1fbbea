import { makeAutoObservable } from 'mobx';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { onReconnected } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { getHttpStatus, isAnswerLost } from '@/core/server/httpErrors';
import { extraOf } from '@/core/server/refusal';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { syncStepsBucketsLogic } from '@/features/steps/sync/syncStepsBucketsLogic';
import { appState } from '@/platform/appState';
import { isIos } from '@/platform/device';
import type { PositionFix } from '@/platform/positionWatch/types';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { updateRaceBannerHome } from '../banner/updateRaceBannerHome';
import type { Run } from '../contract';
import { getRaceService, SYNC_INTERVAL_MS } from '../sync/raceServices';
import { readRaceSteps, requestRaceSteps } from '../sync/readRaceSteps';
import { isRunOver, updateStepsRace } from '../sync/updateStepsRace';
import { getStartDateAndSetInCollectionIfNotExist, type Launch } from './Launch';
import { getTimeLeft, isThreeSecondsLeft, isTimeEnded } from './progress';

const REFRESH_INTERVAL_MS = 1000;
/** The health store limits how often it may be read. */
const CHECK_INTERVAL_MS = 5000;

type TimerId = ReturnType<typeof setInterval>;

const logFailure = (error: unknown) => logException(error, 'StoreDuringRace');

/** The run in progress. It lives as long as the app, because the phone's service outlives the screen. */
export class StoreDuringRace {
  readonly load: Load<Run> = new Load(
    'StoreDuringRace-getScreenData',
    () => this.getRun(),
    (run) => this.begin(run),
  );
  readonly finishRace = new OneAtATime(
    'StoreDuringRace-finishRace',
    () => this.finish(),
    (error) => this.keepRunning(error),
  );

  steps = 0;
  secondsFromStart = 0;
  isModalStopRaceVisible = false;
  isStoppedManually = false;
  /** Nobody is kept in a run that they wanted to stop. It goes on without its screen. */
  hasStopFailed = false;
  backgroundJobIsRunning = false;
  /** Set when the run ends under its screen, which then gives way to the summary. */
  finishedRaceId: number | undefined = undefined;

  private launch: Launch | undefined = undefined;
  private isOverOnServer = false;
  /** The server's count after the last upload that got through, and up to when it goes. */
  private uploaded = { steps: 0, until: 0 };
  private nextCheckAt = 0;
  private intervalId: TimerId | undefined = undefined;
  private foregroundSyncStepsIntervalId: TimerId | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
    // A result that waits for the connection comes with it.
    onReconnected(() => void (this.launch && this.syncSteps().catch(logFailure)));
    appState.subscribe((state) => state === 'active' && this.checkSoon());
  }

  get timeLeft() {
    const durationInSeconds = this.load.data?.durationInSeconds ?? 0;
    return getTimeLeft({ secondsFromStart: this.secondsFromStart, durationInSeconds });
  }

  get isGoalReached(): boolean {
    return this.steps >= (this.load.data?.heatGoal ?? Infinity);
  }

  /** At the goal, or at the end of the time, nothing is left to do: the result comes once the steps have arrived. */
  get isResultWaiting(): boolean {
    return this.load.data !== undefined && (isTimeEnded(this.timeLeft.secondsLeft) || this.isGoalReached);
  }

  /** Whether the user is in the middle of a run, as this start of the app knows it. */
  get isUnderWay(): boolean {
    return this.launch !== undefined || Boolean(this.rootStore.userInfoStore.appStartData?.inRaceProgress);
  }

  private get isScreenRunning(): boolean {
    return this.intervalId !== undefined;
  }

  /** The screen has opened. A run that was left shows at once, also without a connection. */
  enter(): void {
    if (this.load.status === 'ready') this.watch();
    void this.load.refresh();
  }

  /** The screen has closed. The run and the phone's service go on. */
  leave(): void {
    this.load.cancel();
    if (!this.launch) this.load.reset();
    this.finishedRaceId = undefined;
    this.isModalStopRaceVisible = false;
    this.clearListeners();
    // An iPhone's service wakes only on the move, and where it may follow the position.
    if (isIos() && this.launch) this.startSyncTimer();
  }

  /** Ends the phone's service at a logout: it would outlive the restart, with nobody left to end it. */
  async abandon(): Promise<void> {
    this.clearListeners();
    if (this.launch) await this.stopService();
  }

  /** The last steps are sent while the user makes up their mind, so that a stop need not wait for them. */
  askToStop(): void {
    this.isModalStopRaceVisible = true;
    this.syncSteps().catch(logFailure);
  }

  stopManually(): void {
    this.isStoppedManually = true;
    this.isModalStopRaceVisible = false;
    void this.finishRace.run();
  }

  /** Tells whether Android's service was running. */
  markServiceStopped(): boolean {
    const wasRunning = this.backgroundJobIsRunning;
    this.backgroundJobIsRunning = false;
    return wasRunning;
  }

  private async getRun(): Promise<Run> {
    const answer = await httpCall('screens/duringRace/getScreenData');
    // Without a run, the ways to the race lead elsewhere again.
    if (!answer.isSuccess) this.setIsInProgress(false);
    return extraOf(answer);
  }

  /** What the start data told of the run. */
  setIsInProgress(isInProgress: boolean): void {
    const { appStartData } = this.rootStore.userInfoStore;
    if (appStartData) appStartData.inRaceProgress = isInProgress;
  }

  private begin({ raceId, start: startDb, steps }: Run): void {
    const startClient = this.launch && isSameId(this.launch.raceId, raceId) ? this.launch : undefined;
    this.launch = getStartDateAndSetInCollectionIfNotExist({ raceId, startDb, startClient });
    this.launch.reachServer().catch(logFailure);
    this.steps = startClient ? Math.max(this.steps, steps) : steps;
    this.nextCheckAt = 0;
    // Whoever returns to a run may have a stop under way.
    if (!startClient) {
      this.uploaded = { steps: 0, until: 0 };
      this.isStoppedManually = false;
      this.hasStopFailed = false;
      this.isOverOnServer = false;
    }

    this.startService().catch(logFailure);
    this.watch();
  }

  private watch(): void {
    this.startIntervalWorker();
    this.refresh().catch(logFailure);
  }

  private async startService(): Promise<void> {
    // Only this build declares the service, and Android ends an app that starts an undeclared one.
    if (getAppType() !== appTypes.HALVREN) return;
    await getRaceService().startService(this.syncOnWake);
    this.backgroundJobIsRunning = !isIos();
    // The run can end while the phone is still asking for its permission.
    if (!this.launch) await this.stopService();
  }

  private async stopService(): Promise<void> {
    this.launch = undefined;
    this.backgroundJobIsRunning = false;
    await getRaceService().stopService().catch(logFailure);
  }

  private startIntervalWorker(): void {
    this.clearListeners();
    this.intervalId = setInterval(() => this.refresh().catch(logFailure), REFRESH_INTERVAL_MS);
    this.startSyncTimer();
  }

  private startSyncTimer(): void {
    this.foregroundSyncStepsIntervalId = setInterval(() => this.syncSteps().catch(logFailure), SYNC_INTERVAL_MS);
  }

  private clearListeners(): void {
    clearInterval(this.intervalId);
    clearInterval(this.foregroundSyncStepsIntervalId);
    this.intervalId = undefined;
    this.foregroundSyncStepsIntervalId = undefined;
  }

  /** Moves the clock on, and every few seconds looks whether the run is over. */
  private async refresh(): Promise<void> {
    if (!this.launch) return;
    const hadTime = !isTimeEnded(this.timeLeft.secondsLeft);
    this.secondsFromStart = Math.floor((Date.now() - this.launch.start.getTime()) / 1000);
    if (isThreeSecondsLeft(this.timeLeft)) SoundPlayer.PlayLastRaceSeconds(this.rootStore.userInfoStore.isSoundOff);

    const isTimeUp = isTimeEnded(this.timeLeft.secondsLeft);
    if (Date.now() < this.nextCheckAt && !(hadTime && isTimeUp)) return;
    this.nextCheckAt = Date.now() + CHECK_INTERVAL_MS;
    if (isTimeUp || this.isOverOnServer) await this.finishRace.run();
    // After a finish without a connection the run goes on waiting, for someone who may have walked it all offline.
    if (!this.launch || appState.current !== 'active') return;
    await this.countSteps();
    if (!this.isGoalReached) return;
    this.isModalStopRaceVisible = false;
    await this.syncSteps();
  }

  /** Adds the phone's own count since the last upload. Only the server can confirm that it reaches the goal. */
  private async countSteps(): Promise<void> {
    const { uploaded, launch } = this;
    if (!launch) return;
    const start = launch.start.getTime();
    const { durationInSeconds = 0, steps: stepsAtEntry = 0 } = this.load.data ?? {};
    const buckets = await readRaceSteps({
      startOfRaceForUser: Math.max(start, uploaded.until),
      endOfRaceForUser: start + durationInSeconds * 1000,
      bucketInterval: 24 * 60,
      unitMinutes: 'minutes',
    });
    // An upload that got through meanwhile has counted anew.
    if (uploaded !== this.uploaded) return;
    this.steps = Math.max(
      stepsAtEntry,
      buckets.reduce((total, { steps }) => total + steps, uploaded.steps),
    );
  }

  /** Whoever looks at the phone again sees the steps walked meanwhile. */
  private checkSoon(): void {
    this.nextCheckAt = 0;
  }

  private async syncOnWake(location?: PositionFix): Promise<void> {
    // Android's service wakes as often as the screen's own timer does.
    if (location || !this.isScreenRunning) await this.syncSteps(location).catch(logFailure);
  }

  private async syncSteps(location?: PositionFix): Promise<void> {
    await this.launch?.reachServer();
    const { stepsFromStartOfRace: steps, shouldFinishRace, until = 0 } = await updateStepsRace(location);
    // An answer that a later upload has overtaken tells nothing new.
    if (steps !== undefined && until >= this.uploaded.until) {
      this.uploaded = { steps, until };
      // The phone has counted on meanwhile.
      await this.countSteps().catch(() => (this.steps = steps));
    }
    if (!shouldFinishRace) return;
    this.isOverOnServer = true;
    await this.finishRace.run();
  }

  private async finish(): Promise<void> {
    if (!this.launch) return;
    const { raceId } = this.launch;
    await this.launch.reachServer();
    if (!this.isOverOnServer) await this.sendLastSteps();
    try {
      await httpCall('race/finishRace', {
        raceId,
        isStoppedManually: this.isStoppedManually && !this.isOverOnServer,
      });
    } catch (error) {
      if (!this.rootStore.changes.mayBeDone(error) || !(await isRunOver().catch(() => false))) throw error;
    }

    this.setIsInProgress(false);
    void this.stopService();
    void this.updateHome();
    if (this.isScreenRunning) this.finishedRaceId = raceId;
    else this.tellAtHome();
    this.clearListeners();
  }

  /** The run's steps are also steps of the day, which can bring coins of their own. */
  private async updateHome(): Promise<void> {
    await syncStepsBucketsLogic(this.rootStore);
    await refreshBalance(this.rootStore);
  }

  /** For someone who has left the run's screen, and with it the way to the summary. */
  private tellAtHome(): void {
    this.load.reset();
    void updateRaceBannerHome(this.rootStore);
    showToast(t('Halvren:Race:banner.mainTitleStep4'), 'success', true);
  }

  /** They may decide the outcome, also for someone who gives up. */
  private async sendLastSteps(): Promise<void> {
    try {
      await this.syncSteps();
    } catch (error) {
      if (isAnswerLost(error) || getHttpStatus(error) !== undefined) throw error;
      // Steps that the phone may not count, or cannot read for someone who wants to stop, are not waited for.
      if (!this.isStoppedManually && (await requestRaceSteps()) === 'granted') throw error;
      logFailure(error);
    }
  }

  /** After a failed finish. A run that is over tries again by itself. */
  private keepRunning(error: unknown): void {
    if (this.isStoppedManually) {
      showFailureToast(error);
      this.hasStopFailed = true;
    }
    this.isStoppedManually = false;
    // Without its screen a run had only the phone's service, which has stopped by now.
    if (this.foregroundSyncStepsIntervalId === undefined) this.startSyncTimer();
  }
}
