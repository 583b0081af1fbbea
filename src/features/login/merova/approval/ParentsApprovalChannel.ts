import { getEnvironmentParameter } from '@/core/environment';
import { logException } from '@/core/logging/log';
import { onReconnected } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { appState } from '@/platform/appState';
import { device } from '@/platform/device';
import { realtime } from '@/platform/realtime';
import type { RealtimeClient } from '@/platform/realtime/types';
import { getParentsApprovalStatus } from '../requests';

interface Wait {
  /** The minor's identity number. */
  idNum: string;
  onGetResponse: () => void;
  /** The answer also returns the user to the login screen. */
  isFromParentsApproval?: boolean;
}

const createTokenRequest = () => httpCall('createTokenRequest');

function logConnectionState(state: string) {
  if (getEnvironmentParameter('IS_DEV')) console.debug(`New connection state is ${state}`);
}

/** Waits for word that a parent has answered. A message proves nothing: it only prompts a new login. */
export class ParentsApprovalChannel {
  private client: RealtimeClient | undefined = undefined;
  private current: Wait | undefined = undefined;
  private stopAsking: (() => void) | undefined = undefined;

  /** Ends an earlier wait and starts this one. Rejects when a step fails. */
  async open(wait: Wait): Promise<void> {
    this.closeConnection();
    this.current = wait;
    const ask = () => void this.askServer(wait);
    const stopWatchingResumes = appState.subscribe((state) => state === 'active' && ask());
    // A return may have been too early to get an answer.
    const stopWatchingConnection = onReconnected(ask);
    this.stopAsking = () => {
      stopWatchingResumes();
      stopWatchingConnection();
    };

    const client = await realtime.connect(await createTokenRequest(), createTokenRequest);
    if (this.current !== wait) return client.close();
    this.client = client;
    client.onStateChange(logConnectionState);

    // The realtime service is a stranger's, and reads the name.
    const channelName = device.randomUuid();
    await client.subscribe(channelName, () => this.finish(wait));
    if (this.current !== wait) return;
    // Only now does the server learn where to publish, so that a quick answer is not missed.
    throwIfRefused(
      await httpCall('screens/loginMerova/updateParentsApprovalChannelName', { idNum: wait.idNum, channelName }),
    );
  }

  /** Ends the wait, also one that is still connecting. Call it when the screen closes. */
  closeConnection(): void {
    this.stopAsking?.();
    this.client?.close();
    this.client = undefined;
    this.current = undefined;
  }

  /** The channel sleeps while the app is in the background, so an answer given meanwhile has to be asked for. */
  private async askServer(wait: Wait) {
    try {
      const { isApproved } = await getParentsApprovalStatus(wait.idNum);
      if (isApproved) this.finish(wait);
    } catch (error) {
      logException(error, 'parentsApproval');
    }
  }

  private finish(wait: Wait) {
    if (this.current !== wait) return;
    wait.onGetResponse();
    if (wait.isFromParentsApproval) navigate(routes.LOGIN_MEROVA);
    this.closeConnection();
  }
}
