import type { Realtime, RealtimeToken } from './types';

export const realtime: Realtime = {
  async connect(token, renewToken) {
    const Ably = await import('ably');
    // A token request can be used once, and a parent may take longer than its token lasts.
    const unused: RealtimeToken[] = [token];
    const client = new Ably.Realtime({
      authCallback(_params, answer) {
        Promise.resolve(unused.pop() ?? renewToken()).then(
          (next) => answer(null, next),
          (error: unknown) => answer(String(error), null),
        );
      },
    });
    return {
      onStateChange: (listener) => client.connection.on(({ current }) => listener(current)),
      async subscribe(channelName, onMessage) {
        await client.channels.get(channelName).subscribe(onMessage);
      },
      close: () => client.close(),
    };
  },
};
