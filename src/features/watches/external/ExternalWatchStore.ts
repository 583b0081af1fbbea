import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import type { RootStore } from '@/shell/RootStore';
import { showConnectFailure } from '../authorization';
import { getSmartWatchConnectedStatus } from '../connectionStatus';
import { askForStoredHealth } from '../healthConnect';
import { type SmartWatchStatus, smartWatchStatuses } from '../smartWatchTypes';
import type { ExternalWatch } from './externalWatch';

/** The failure is logged, and the same button is the way to try again. */
const showNothing = () => undefined;

export class ExternalWatchStore {
  /** Decided as the screen opens: a sync that arrives meanwhile does not swap the view under the user. */
  connectedStatus: SmartWatchStatus;

  /** The user says that they have followed the steps, so the watch is pending until its first sync. */
  readonly tag = new OneAtATime('ExternalWatchStore-tag', () => this.setIsSmartWatchServer(), showConnectFailure);

  readonly askForHeartRate = new OneAtATime(
    'ExternalWatchStore-askForHeartRate',
    () => this.requestHeartRatePermission(),
    showNothing,
  );

  readonly disconnect: OneAtATime<void>;

  constructor(
    readonly rootStore: RootStore,
    readonly watch: ExternalWatch,
  ) {
    this.connectedStatus = getSmartWatchConnectedStatus(watch.type, rootStore.userInfoStore);
    const logTag = watch.account?.logTag ?? 'ExternalWatchStore-disconnect';
    this.disconnect = new OneAtATime(logTag, () => this.disconnectAndChangeToRegularUser(), showNothing);
    makeAutoObservable(this, { rootStore: false, watch: false }, { autoBind: true });
  }

  private async setIsSmartWatchServer(): Promise<void> {
    const user = this.rootStore.userInfoStore;
    const watchTag = this.watch.type;
    throwIfRefused(await httpCall('screens/smartWatch/setIsSmartWatch', { watchTag }));
    user.isSmartWatch = { ...user.isSmartWatch, [watchTag]: Date.now() };
    this.connectedStatus = getSmartWatchConnectedStatus(watchTag, user);
  }

  private async requestHeartRatePermission(): Promise<void> {
    const isHasPermission = await askForStoredHealth('heartRate');
    if (isHasPermission && this.watch.merova?.isPermissionRechecked)
      this.connectedStatus = smartWatchStatuses.CONNECTED;
  }

  private async disconnectAndChangeToRegularUser(): Promise<void> {
    const user = this.rootStore.userInfoStore;
    const { account } = this.watch;
    if (!account || !user[account.flag]) return;
    throwIfRefused(await httpCall('changeExternalWatchAppUserToRegularUser', account.describe(user)));
    user[account.flag] = false;
  }
}

export const [ExternalWatchStoreProvider, useExternalWatchStore] = createStoreContext(
  (rootStore, { watch }: { watch: ExternalWatch }) => new ExternalWatchStore(rootStore, watch),
);
