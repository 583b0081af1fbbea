import { setIsConnected } from '@/core/actions/slices/network';
import { getRootStore } from '@/core/rootStore';
import { getBaseUrl } from '@/core/server/baseUrl';
import { isConnectionUp, isOnNetwork, setConnectionUp, setOnNetwork } from '@/core/server/connection';
import { httpClient } from '@/core/server/httpClient';
import { getHttpStatus } from '@/core/server/httpErrors';
import { settings } from '@/platform/settings';

const PROBE_AGAIN_MS = 5_000;
/** A firewall may drop the probe without a word. */
const PROBE_TIMEOUT_MS = 5_000;

let latestChange = 0;

/**
 * A phone can be on a network that leads nowhere, such as a hotel's before its login page. A company's may block the
 * probe, though not our server, of which any answer will do.
 */
async function isInternetReachable(): Promise<boolean> {
  if (!settings.CONNECTIVITY_PROBE_URL) return true;
  return httpClient
    .head(settings.CONNECTIVITY_PROBE_URL, { timeout: PROBE_TIMEOUT_MS })
    .catch(() => httpClient.head(getBaseUrl()))
    .then(
      () => true,
      (error: unknown) => getHttpStatus(error) !== undefined,
    );
}

/** Keeps `core/server/connection` and the action store's `isConnected` true to the network. A slow probe never overwrites a later change. */
export async function isConnectedChanged(state: { isConnected: boolean }): Promise<void> {
  const change = ++latestChange;
  setOnNetwork(state.isConnected);
  const isConnected = state.isConnected && (await isInternetReachable());
  if (change !== latestChange) return;
  setConnectionUp(isConnected);
  getRootStore().reduxStore.dispatch(setIsConnected(isConnected));
  if (isOnNetwork() && !isConnected) setTimeout(() => change === latestChange && probeAgain(), PROBE_AGAIN_MS);
}

/**
 * Nothing tells when a network begins to lead somewhere: Android keeps an app in a pocket off it, and a hotel's waits for a
 * login. In the pocket the timer above stands still.
 */
export function probeAgain(): void {
  if (isOnNetwork() && !isConnectionUp()) void isConnectedChanged({ isConnected: true });
}
