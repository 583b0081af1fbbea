import { createEmitter } from '../emitter';
import type { Realtime } from './types';

/** Each channel is a stream of server-sent events from the stand-in service. */
export const realtime: Realtime = {
  async connect({ standInUrl }) {
    const events = createEmitter<{ state: string }>();
    const streams: EventSource[] = [];
    return {
      onStateChange: (listener) => void events.on('state', listener),
      subscribe: (channelName, onMessage) =>
        new Promise((resolve, reject) => {
          const stream = new EventSource(`${standInUrl}${encodeURIComponent(channelName)}`);
          streams.push(stream);
          stream.addEventListener('message', () => onMessage());
          stream.addEventListener('error', () => reject(new Error('The realtime service cannot be reached')));
          stream.addEventListener('open', () => {
            events.emit('state', 'connected');
            resolve();
          });
        }),
      close() {
        for (const stream of streams) stream.close();
        events.emit('state', 'closed');
      },
    };
  },
};
