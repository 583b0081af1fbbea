/*
 * Posts requests to an address that holds the token, and hears of new messages through an
 * `EventSource`. `connect` returns its client only once that stream is open. From then on the
 * simulated network decides: going offline closes the stream, and coming back puts a new one into
 * the same variable, so that `disconnectUser` closes the current one.
 */
import { settings } from '../settings';
import { phoneEvents, readPhone } from '../simulator/state';
import type { Chat, ChatUpload } from './types';

/** Talks to the stand-in service, whose new messages come as server-sent events. */
export const chat: Chat = {
  async connect({ token }, { onMessage, onReconnect }) {
    const addressOf = (path: string) => `${settings.CHAT_URL}${encodeURIComponent(token)}/${path}`;

    async function post(path: string, body: string | Blob) {
      if (!readPhone().isOnline) throw new Error('The phone is offline');
      const response = await fetch(addressOf(path), { method: 'POST', body });
      if (!response.ok) throw new Error(`The chat service answered ${response.status}`);
      return response.json();
    }

    const ask = (path: string, body: object = {}) => post(path, JSON.stringify(body));

    // Reads the file from its local address, and takes the service's answer as its new one.
    async function upload({ uri, name, isImage }: ChatUpload) {
      const file = await (await fetch(uri)).blob();
      return { name, isImage, uri: await post('upload', file) };
    }

    function listen() {
      const stream = new EventSource(addressOf('events'));
      stream.addEventListener('message', ({ data }) => {
        const { channelId, message } = JSON.parse(data);
        onMessage(channelId, message);
      });
      return stream;
    }

    if (!readPhone().isOnline) throw new Error('The phone is offline');
    let stream = listen();
    await new Promise((resolve, reject) => {
      stream.addEventListener('open', resolve, { once: true });
      stream.addEventListener('error', () => reject(new Error('The chat service cannot be reached')), { once: true });
    }).catch((error: unknown) => {
      // Otherwise the browser could go on trying to open the stream after `connect` has rejected.
      stream.close();
      throw error;
    });
    // A browser opens a broken stream again by itself.
    stream.addEventListener('open', onReconnect);
    const stopWatchingPhone = phoneEvents.on('change', ({ isOnline }) => {
      // Other changes of the phone carry no `isOnline`, and leave the stream alone.
      if (isOnline === undefined) return;
      // Closed on the way back online too, so that two streams never deliver the same message
      // twice.
      stream.close();
      if (!isOnline) return;
      stream = listen();
      stream.addEventListener('open', onReconnect);
    });

    return {
      queryChannels: () => ask('channels'),
      getMessagesBefore: (channelId, messageId) => ask('earlier', { channelId, messageId }),
      async sendMessage(channelId, { id, text, uploads }, isWanted) {
        const attachments = await Promise.all(uploads.map(upload));
        if (!isWanted()) throw new Error('The message has been changed');
        return ask('send', { channelId, id, text, attachments });
      },
      async disconnectUser() {
        // Without this the next return of the network would open a stream for a client that has
        // left.
        stopWatchingPhone();
        stream.close();
      },
    };
  },
};
