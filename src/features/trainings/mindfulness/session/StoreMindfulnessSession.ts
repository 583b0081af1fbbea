import { makeAutoObservable, observableRef, reaction, when } from 'mobx';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { isConnectionUp } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, RefusalError } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { onceBack } from '@/core/state/onceBack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast, takeBackToast } from '@/core/toast/showToast';
import { refreshBalance, takeBalance } from '@/core/user/refreshBalance';
import { replace } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { appState } from '@/platform/appState';
import type { RootStore } from '@/shell/RootStore';
import { mindfulnessErrorCodes } from '../contract';
import { getBreathingAnimation } from './breathingAnimation';
import { BreathingVoice } from './BreathingVoice';
import { SoundManager } from './SoundManager';

export const ANIMATION_DELAY = 5000;

/** One visit to a session: its video, the breathing that follows the video, and the reward at its end. */
export class StoreMindfulnessSession {
  animationSource: object | undefined = undefined;
  isVideoLoaded = false;
  /** In seconds: a video that fails goes on from there. */
  videoPosition = 0;
  /** Why the video stopped. */
  videoError: Error | undefined = undefined;
  isVideoEnded = false;
  /** Why the finished session has brought no coins yet. */
  rewardError: unknown = undefined;
  /** Until the user goes on. A call, an alarm or pulled-out headphones pause it, too. */
  isPaused = false;
  /** Another screen covers this one. */
  isCovered = false;
  private isInBackground = false;
  private isDelayOver = false;
  private isLeft = false;
  /** A completion without a reply may have been rewarded. */
  private mayBeRewarded = false;
  private isUnpaid = false;
  private delay: ReturnType<typeof setTimeout> | undefined = undefined;
  private subscriptions: (() => void)[] = [];

  readonly voice = new BreathingVoice();
  readonly load = new Load(
    'StoreMindfulness-getSessionData',
    () => httpCall('screens/mindfulness/getMindfulnessSession', { id: this.sessionId }).then(extraOf),
    () => {
      this.delay = setTimeout(() => (this.isDelayOver = true), ANIMATION_DELAY);
    },
  );

  /** Fetches the reward of the session, which has been played to its end. */
  readonly finish = new OneAtATime(
    'StoreMindfulness-giveCoinsToUser',
    () => this.showReward(),
    (error) => {
      const isNew = this.rewardError === undefined;
      this.rewardError = error;
      this.isUnpaid = true;
      if (!this.isLeft) return;
      if (isNew) showToast(t('mindfulness:unpaid.description'), 'error', true);
      this.finishLater();
    },
  );

  constructor(
    readonly rootStore: RootStore,
    readonly sessionId: string,
  ) {
    makeAutoObservable(
      this,
      { rootStore: false, animationSource: observableRef, videoError: observableRef, rewardError: observableRef },
      { autoBind: true },
    );
  }

  onMount() {
    this.isLeft = false;
    SoundManager.onInterrupt = this.onInterrupt;
    this.subscriptions = [
      reaction(() => this.isBreathing, this.voice.setRunning),
      appState.subscribe((state) => {
        this.isInBackground = state !== 'active';
        if (this.isInBackground) this.voice.mute();
      }),
    ];
    void this.getAnimationSource();
    return this.load.run();
  }

  dispose() {
    this.isLeft = true;
    clearTimeout(this.delay);
    for (const unsubscribe of this.subscriptions) unsubscribe();
    SoundManager.stop();
    if (this.isUnpaid) this.finishInBackground();
  }

  /** The coins may be there already, if only the answer was lost. */
  private finishInBackground() {
    if (isConnectionUp()) void this.finish.run();
    else this.finishLater();
  }

  /** The coins of someone who has left without them come with the connection, or when they are back in the app. */
  private finishLater() {
    onceBack(() => void this.finish.run());
  }

  get isVideoPaused() {
    return this.isPaused || this.isInBackground || this.isCovered;
  }

  /** The one clock of the animation and the voice, which keeps them in step. */
  get isBreathing() {
    return this.isDelayOver && this.isVideoLoaded && !this.isVideoPaused && !this.isVideoEnded;
  }

  setIsCovered(isCovered: boolean) {
    this.isCovered = isCovered;
  }

  togglePause() {
    this.isPaused = !this.isPaused;
  }

  onInterrupt() {
    this.isPaused = true;
  }

  onVideoProgress(position: number) {
    this.videoPosition = position;
  }

  onVideoLoad() {
    this.isVideoLoaded = true;
  }

  onVideoError(error: Error) {
    logException(error, 'StoreMindfulness-video', false, { sessionId: this.sessionId });
    this.isVideoLoaded = false;
    this.videoError = error;
    this.voice.rewind();
  }

  retryVideo() {
    this.videoError = undefined;
  }

  async onVideoEnd() {
    if (this.isVideoEnded) return;
    this.isVideoEnded = true;
    this.rootStore.unfinished.add(this);
    sendAnalyticsEvent('mindfullness_video_end', { sessionId: this.sessionId });
    await this.finish.run();
  }

  private async showReward() {
    const coins = await this.giveCoinsToUser();
    this.isUnpaid = false;
    this.rootStore.unfinished.delete(this);
    takeBackToast(t('mindfulness:unpaid.description'));
    // The end screen must replace this screen, not one that was opened over it meanwhile.
    await when(() => this.isLeft || !this.isCovered);
    if (!this.isLeft) replace(routes.MINDFULNESS_END, { coins });
  }

  /** The session is worth having without its animation, so a failure passes in silence. */
  private async getAnimationSource() {
    this.animationSource = await getBreathingAnimation().catch(() => undefined);
  }

  /** Resolves to the coins gained, or to nothing when the session has already paid today. */
  private async giveCoinsToUser(): Promise<number | undefined> {
    const { rootStore, sessionId: id } = this;
    const answer = await httpCall('screens/mindfulness/giveCoinsForCompletedMindfulnessSession', { id }).catch(
      (error: unknown) => {
        this.mayBeRewarded ||= rootStore.changes.mayBeDone(error);
        throw error;
      },
    );
    const { coinsTotal, coinsGained } = answer.extra ?? {};
    takeBalance(rootStore, coinsTotal, Boolean(coinsGained));
    if (coinsGained !== undefined || answer.isSuccess !== false) return coinsGained ?? 0;

    if (answer.errorCode !== mindfulnessErrorCodes.ALREADY_REWARDED_TODAY) throw new RefusalError(answer.errorCode);
    if (!this.mayBeRewarded) return undefined;
    void refreshBalance(rootStore);
    return this.load.data?.coins;
  }
}

export const [MindfulnessSessionStoreProvider, useMindfulnessSessionStore] = createStoreContext(
  (rootStore, { sessionId }: { sessionId: string }) => new StoreMindfulnessSession(rootStore, sessionId),
);
