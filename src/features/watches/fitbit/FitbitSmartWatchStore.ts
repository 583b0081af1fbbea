/*
 * Holds the state behind the Fitbit page and runs its three server-related jobs. Mounting starts
 * `load`, which brings the last sync time and the client id that `loginToFitbit` needs for its
 * address. Whether the user is linked is not kept here but on the shared user store, where
 * `disconnect` clears it once the server has agreed.
 */
import { makeAutoObservable } from 'mobx';
import type { MaybeDate } from '@/core/format/dates';
import { withQuery } from '@/core/links/buildLinks';
import { getBaseUrl } from '@/core/server/baseUrl';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { unlessMade } from '@/core/user/unlessMade';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';
import { mayOfferSupport, openAuthorizationPage, showConnectFailure } from '../authorization';

/**
 * The server's callback knows the user only by the session token in `state`, which the browser and Fitbit therefore
 * see. Never log or show this address.
 */
function getFitbitLoginUrl(clientId: string | undefined, token: string | undefined): string | undefined {
  if (!settings.FITBIT_AUTHORIZE_URL || !clientId || !token) return undefined;
  return withQuery(settings.FITBIT_AUTHORIZE_URL, {
    response_type: 'code',
    client_id: clientId,
    redirect_uri: `${getBaseUrl()}fitbit/logincallback`,
    scope: 'activity heartrate sleep',
    state: `token=${token}`,
  });
}

/** A link made in the browser arrives as the user's `isFitbit`, with the home data that every resume reloads. */
export class FitbitSmartWatchStore {
  lastSyncWithFitbit: MaybeDate = undefined;
  clientId: string | undefined = undefined;
  isDisconnectFitbitError = false;

  readonly load = new Load(
    'FitbitSmartWatchStore-getlastSyncWithFitbit',
    () => httpCall('fitbit/getlastSyncWithFitbit'),
    ({ lastSyncWithFitbit, clientId }) => {
      this.lastSyncWithFitbit = lastSyncWithFitbit;
      this.clientId = clientId;
    },
  );

  /**
   * The address is built at the press, from the client id and token of that moment. It is
   * undefined while either is missing, and then no page opens.
   */
  readonly loginToFitbit = new OneAtATime(
    'FitbitSmartWatchStore-loginToFitbit',
    () => openAuthorizationPage(getFitbitLoginUrl(this.clientId, this.rootStore.userInfoStore.token)),
    showConnectFailure,
  );

  /**
   * The handler assigns the flag on each failure, so one that support can't help with also clears
   * an earlier error.
   */
  readonly disconnect = new OneAtATime(
    'FitbitSmartWatchStore-disconnect',
    () => this.unlink(),
    (error) => (this.isDisconnectFitbitError = mayOfferSupport(error)),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  onMount(): void {
    void this.load.run();
  }

  private async unlink(): Promise<void> {
    const user = this.rootStore.userInfoStore;
    // A refusal arrives as an ordinary answer, so `throwIfRefused` has to turn it into a
    // rejection. Without it the lines below would mark a still linked user as unlinked.
    await unlessMade(httpCall('fitbit/disconnect').then(throwIfRefused), () => !user.isFitbit);
    user.isFitbit = false;
    this.lastSyncWithFitbit = undefined;
    this.isDisconnectFitbitError = false;
  }
}

export const [FitbitSmartWatchStoreProvider, useFitbitSmartWatchStore] = createStoreContext(
  (rootStore) => new FitbitSmartWatchStore(rootStore),
);
