/*
 * Lets several lists share the one client that `StreamChat.getInstance` returns, and turns the
 * library's channels and messages into the app's own types. `connect` and each send under way add
 * one to `users`, `release` takes one off, and at zero the client disconnects. Channels have to be
 * queried before older messages are read or new ones sent, since both look the channel up among
 * the client's active ones.
 */
import NetInfo from '@react-native-community/netinfo';
import type { Attachment, Channel, LocalMessage, MessageResponse, StreamChat as Client } from 'stream-chat';
import { settings } from '../settings';
import type { Chat, ChatAttachment, ChatMessage, ChatUpload } from './types';

const PAGE_SIZE = 30;
/** The library would give up after three seconds. */
const TIMEOUT_MS = 30_000;

/** How many need the library's one client: open lists, and messages on their way, which may outlast their list. */
let users = 0;
/**
 * A `connect` that comes while the last user is leaving waits for this, or the disconnection could
 * end the connection it has just made.
 */
let disconnecting: Promise<void> | undefined;

async function release(client: Client): Promise<void> {
  users -= 1;
  if (users > 0) return;
  disconnecting = client.disconnectUser();
  await disconnecting;
}

/**
 * Gives a list of one or none, for `flatMap`: an attachment without an address yields nothing.
 */
function toAttachments({ type, image_url, asset_url, title, og_scrape_url }: Attachment): ChatAttachment[] {
  const isImage = type === 'image';
  const uri = isImage ? image_url : asset_url;
  // The service attaches a preview to every link in a text.
  return uri && !og_scrape_url ? [{ uri, isImage, name: title ?? '' }] : [];
}

async function upload(channel: Channel, { uri, name, mimeType, isImage }: ChatUpload): Promise<Attachment> {
  if (isImage) return { type: 'image', image_url: (await channel.sendImage(uri, name, mimeType)).file };
  const { file } = await channel.sendFile(uri, name, mimeType);
  return { type: 'file', asset_url: file, title: name, mime_type: mimeType };
}

/**
 * A message without a date counts as written now, and one without a user gets an empty id and
 * name.
 */
const toMessage = ({ id, text, attachments = [], created_at, user }: LocalMessage | MessageResponse): ChatMessage => ({
  id,
  text: text ?? '',
  attachments: attachments.flatMap(toAttachments),
  createdAt: new Date(created_at ?? Date.now()).toISOString(),
  userId: user?.id ?? '',
  userName: user?.name ?? '',
});

export const chat: Chat = {
  async connect({ token, ...user }, { onMessage, onReconnect }) {
    if (!settings.STREAM_CHAT_TOKEN) throw new Error('The chat service has no application key');
    // The client would go on trying for a quarter of a minute before it says so.
    if ((await NetInfo.fetch()).isConnected === false) throw new Error('The phone is offline');
    const { StreamChat } = await import('stream-chat');
    const client = StreamChat.getInstance(settings.STREAM_CHAT_TOKEN, { timeout: TIMEOUT_MS });
    // Counted before the waits below, so that a list which closes meanwhile does not take itself
    // for the last user.
    users += 1;
    try {
      await disconnecting;
      await client.connectUser(user, token);
    } catch (error) {
      users -= 1;
      throw error;
    }
    const recovery = client.on('connection.recovered', onReconnect);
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
      // `id_lt` leaves out the named message itself, so the pages do not overlap.
      async getMessagesBefore(channelId, messageId) {
        const { messages } = await channelOf(channelId).query({ messages: { limit: PAGE_SIZE, id_lt: messageId } });
        return messages.map(toMessage);
      },
      async sendMessage(channelId, { id, text, uploads }, isWanted) {
        const channel = channelOf(channelId);
        // Comes after `channelOf`, which may throw: from here on the `finally` takes the count
        // back exactly once.
        users += 1;
        try {
          const attachments = await Promise.all(uploads.map((file) => upload(channel, file)));
          // Asked as late as possible, since the writer can change the message for as long as the
          // uploads take.
          if (!isWanted()) throw new Error('The message has been changed');
          return toMessage((await channel.sendMessage({ id, text, attachments })).message);
        } finally {
          // Not awaited, so the sender need not wait for a disconnection to get the posted
          // message.
          void release(client);
        }
      },
      async disconnectUser() {
        // The listeners come off even when the client lives on for another user, or it would go on
        // calling a list that has been left.
        subscription.unsubscribe();
        recovery.unsubscribe();
        await release(client);
      },
    };
  },
};
