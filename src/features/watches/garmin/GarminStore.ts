/*
 * Connects and disconnects a Garmin account for the page, leaving the server work to `garminLink`
 * and the link flag to the shared user store. A link is made in the browser, so while mounted the
 * store checks for one whenever the app becomes active again.
 */
import { makeAutoObservable } from 'mobx';
import { logException } from '@/core/logging/log';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { appState } from '@/platform/appState';
import type { Unsubscribe } from '@/platform/emitter';
import type { RootStore } from '@/shell/RootStore';
import { mayOfferSupport, showConnectFailure } from '../authorization';
import { disconnectGarmin, loginToGarmin, mailGarminRemovalRequest, trySetGarminConnected } from './garminLink';

export class GarminStore {
  isDisconnectGarminError = false;

  readonly connect = new OneAtATime(
    'GarminStore-loginToGarmin',
    () => loginToGarmin(this.rootStore.userInfoStore),
    showConnectFailure,
  );

  readonly disconnect = new OneAtATime(
    'GarminStore-doDisconnectGarmin',
    () => this.doDisconnectGarmin(),
    (error) => (this.isDisconnectGarminError = mayOfferSupport(error)),
  );

  /**
   * Set by `onMount` and called by `dispose`; without that call the subscription would outlive the
   * page.
   */
  private stopWatchingResumes: Unsubscribe | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  onMount(): void {
    this.stopWatchingResumes = appState.subscribe((state) => state === 'active' && this.checkLink());
  }

  dispose(): void {
    this.stopWatchingResumes?.();
  }

  checkLink(): void {
    // No press started this check, so a failure is logged and not shown.
    trySetGarminConnected(this.rootStore.userInfoStore).catch((error: unknown) =>
      logException(error, 'GarminStore-trySetGarminConnected'),
    );
  }

  private async doDisconnectGarmin(): Promise<void> {
    const user = this.rootStore.userInfoStore;
    // Where the server can't remove the link, a mail to support is opened and the user stays
    // linked here.
    if (user.isDisconnectGarmin) {
      await disconnectGarmin(user);
      this.isDisconnectGarminError = false;
    } else {
      await mailGarminRemovalRequest(user);
    }
  }
}

export const [GarminStoreProvider, useGarminStore] = createStoreContext((rootStore) => new GarminStore(rootStore));
