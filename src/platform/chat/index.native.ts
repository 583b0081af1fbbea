import type { LocalMessage, MessageResponse } from 'stream-chat';
import { settings } from '../settings';
import type { Chat, ChatMessage } from './types';

const PAGE_SIZE = 30;

const toMessage = ({ id, text, created_at, user }: LocalMessage | MessageResponse): ChatMessage => ({
  id,
  text: text ?? '',
  createdAt: new Date(created_at ?? Date.now()).toISOString(),
  userId: user?.id ?? '',
  userName: user?.name ?? '',
});

export const chat: Chat = {
  async connect({ token, ...user }, onMessage) {
    if (!settings.STREAM_CHAT_TOKEN) throw new Error('The chat service has no application key');
    const { StreamChat } = await import('stream-chat');
    const client = StreamChat.getInstance(settings.STREAM_CHAT_TOKEN);
    await client.connectUser(user, token);
    const subscription = client.on('message.new', ({ cid, message }) => {
      if (cid && message) onMessage(cid, toMessage(message));
    });

    function channelOf(cid: string) {
      const channel = client.activeChannels[cid];
      if (!channel) throw new Error('The channel is not open');
      return channel;
    }

    return {
      async queryChannels() {
        const channels = await client.queryChannels(
          { members: { $in: [user.id] } },
          { last_message_at: -1 },
          { limit: PAGE_SIZE },
        );
        return channels.map(({ cid, data, state }) => {
          // The name and picture are custom fields, of which the library knows nothing.
          const { name, image }: Record<string, unknown> = { ...data };
          return {
            id: cid,
            name: typeof name === 'string' ? name : undefined,
            image: typeof image === 'string' ? image : undefined,
            messages: state.messages.map(toMessage),
          };
        });
      },
      async getMessagesBefore(channelId, messageId) {
        const { messages } = await channelOf(channelId).query({ messages: { limit: PAGE_SIZE, id_lt: messageId } });
        return messages.map(toMessage);
      },
      sendMessage: async (channelId, text) => toMessage((await channelOf(channelId).sendMessage({ text })).message),
      async disconnectUser() {
        subscription.unsubscribe();
        await client.disconnectUser();
      },
    };
  },
};
