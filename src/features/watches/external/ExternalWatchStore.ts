import { makeAutoObservable, reaction, when } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { unlessMade } from '@/core/user/unlessMade';
import type { Unsubscribe } from '@/platform/emitter';
import type { RootStore } from '@/shell/RootStore';
import { showConnectFailure, showDisconnectFailure } from '../authorization';
import { forgetWatch, getSmartWatchConnectedStatus } from '../connectionStatus';
import { askForStoredHealth } from '../healthConnect';
import { type SmartWatchStatus, smartWatchStatuses } from '../smartWatchTypes';
import type { ExternalWatch } from './externalWatch';

export class ExternalWatchStore {
  /** Decided as the screen opens. What arrives meanwhile changes only a view that waits for it. */
  connectedStatus: SmartWatchStatus;

  /** The user says that they have followed the steps, so the watch is pending until its first sync. */
  readonly tag = new OneAtATime('ExternalWatchStore-tag', () => this.setIsSmartWatchServer(), showConnectFailure);

  readonly askForHeartRate = new OneAtATime('ExternalWatchStore-askForHeartRate', () =>
    this.requestHeartRatePermission(),
  );

  readonly disconnect: OneAtATime<void>;

  private readonly subscriptions: Unsubscribe[] = [];

  constructor(
    readonly rootStore: RootStore,
    readonly watch: ExternalWatch,
  ) {
    this.connectedStatus = getSmartWatchConnectedStatus(watch.type, rootStore.userInfoStore);
    const logTag = watch.account?.logTag ?? 'ExternalWatchStore-disconnect';
    this.disconnect = new OneAtATime(logTag, () => this.disconnectAndChangeToRegularUser(), showDisconnectFailure);
    makeAutoObservable(this, { rootStore: false, watch: false }, { autoBind: true });
  }

  /** Whether the server keeps the user as one of this watch's app. Only then is there something to disconnect. */
  get isLinked(): boolean {
    const { account } = this.watch;
    return account !== undefined && this.rootStore.userInfoStore[account.flag];
  }

  /** For its first sync, or for the heart-rate permission. */
  private get isWaiting(): boolean {
    const { PENDING, HEART_RATE_UNAVAILABLE } = smartWatchStatuses;
    return this.connectedStatus === PENDING || this.connectedStatus === HEART_RATE_UNAVAILABLE;
  }

  onMount(): void {
    this.subscriptions.push(
      reaction(
        () => this.isLinked,
        (isLinked) => !isLinked && this.forget(),
      ),
      reaction(
        () => getSmartWatchConnectedStatus(this.watch.type, this.rootStore.userInfoStore),
        (status) => this.isWaiting && this.show(status),
      ),
    );
  }

  dispose(): void {
    for (const unsubscribe of this.subscriptions) unsubscribe();
  }

  private show(status: SmartWatchStatus): void {
    this.connectedStatus = status;
  }

  /** The times of its syncs would go on telling of a connection. */
  private forget(): void {
    forgetWatch(this.watch.type, this.rootStore.userInfoStore);
    this.connectedStatus = smartWatchStatuses.DISCONNECTED;
  }

  private async setIsSmartWatchServer(): Promise<void> {
    const user = this.rootStore.userInfoStore;
    const watchTag = this.watch.type;
    throwIfRefused(await httpCall('screens/smartWatch/setIsSmartWatch', { watchTag }));
    user.isSmartWatch = { ...user.isSmartWatch, [watchTag]: Date.now() };
    this.connectedStatus = getSmartWatchConnectedStatus(watchTag, user);
  }

  private async requestHeartRatePermission(): Promise<void> {
    if (await askForStoredHealth('heartRate')) await this.rootStore.userInfoStore.getIsHasHeartRatePermission();
  }

  private async disconnectAndChangeToRegularUser(): Promise<void> {
    const user = this.rootStore.userInfoStore;
    const { account } = this.watch;
    if (!account || !this.isLinked) return;
    // The user may have left by the time that it is known.
    when(() => !this.isLinked, this.forget);
    const change = httpCall('changeExternalWatchAppUserToRegularUser', account.describe(user)).then(throwIfRefused);
    await unlessMade(change, () => !this.isLinked);
    user[account.flag] = false;
  }
}

export const [ExternalWatchStoreProvider, useExternalWatchStore] = createStoreContext(
  (rootStore, { watch }: { watch: ExternalWatch }) => new ExternalWatchStore(rootStore, watch),
);
