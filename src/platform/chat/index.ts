import { settings } from '../settings';
import type { Chat, ChatUpload } from './types';

/** Talks to the stand-in service, whose new messages come as server-sent events. */
export const chat: Chat = {
  async connect({ token }, onMessage) {
    const addressOf = (path: string) => `${settings.CHAT_URL}${encodeURIComponent(token)}/${path}`;

    async function post(path: string, body: string | Blob) {
      const response = await fetch(addressOf(path), { method: 'POST', body });
      if (!response.ok) throw new Error(`The chat service answered ${response.status}`);
      return response.json();
    }

    const ask = (path: string, body: object = {}) => post(path, JSON.stringify(body));

    async function upload({ uri, name, isImage }: ChatUpload) {
      const file = await (await fetch(uri)).blob();
      return { name, isImage, uri: await post('upload', file) };
    }

    const stream = new EventSource(addressOf('events'));
    stream.addEventListener('message', ({ data }) => {
      const { channelId, message } = JSON.parse(data);
      onMessage(channelId, message);
    });
    await new Promise((resolve, reject) => {
      stream.addEventListener('open', resolve);
      stream.addEventListener('error', () => reject(new Error('The chat service cannot be reached')));
    }).catch((error: unknown) => {
      stream.close();
      throw error;
    });

    return {
      queryChannels: () => ask('channels'),
      getMessagesBefore: (channelId, messageId) => ask('earlier', { channelId, messageId }),
      sendMessage: async (channelId, text, uploads) =>
        ask('send', { channelId, text, attachments: await Promise.all(uploads.map(upload)) }),
      disconnectUser: async () => stream.close(),
    };
  },
};
