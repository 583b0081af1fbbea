import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { onReconnected } from '@/core/server/connection';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getIsVersionWithChat } from '@/core/versions/getIsVersionWithChat';
import { goBack } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { appState } from '@/platform/appState';
import { chat } from '@/platform/chat';
import type { ChatChannel, ChatClient, ChatMessage } from '@/platform/chat/types';
import type { Unsubscribe } from '@/platform/emitter';
import type { RootStore } from '@/shell/RootStore';

const lastMessageTime = ({ messages }: ChatChannel) => Date.parse(messages.at(-1)?.createdAt ?? '') || 0;

/**
 * What was shown, joined to the latest page. Where messages are missing between the two, the earlier ones load again as
 * the user scrolls to them.
 */
function joinMessages(shown: ChatMessage[], latest: ChatMessage[]): ChatMessage[] {
  const [first] = latest;
  const last = latest.at(-1);
  if (!first || !last) return shown;
  const known = new Set(latest.map(({ id }) => id));
  const overlap = shown.findIndex(({ id }) => isSameId(id, first.id));
  const arrivedSince = shown.filter(
    ({ id, createdAt }) => !known.has(id) && Date.parse(createdAt) >= Date.parse(last.createdAt),
  );
  return [...shown.slice(0, Math.max(overlap, 0)), ...latest, ...arrivedSince];
}

/** The connection to the chat service and the user's channels, for as long as their list is open. */
export class StoreChannelList {
  private loaded: ChatChannel[] = [];
  private connection: Promise<ChatClient> | undefined = undefined;
  private subscriptions: Unsubscribe[] = [];

  readonly load = new Load(
    'StoreChannelList-queryChannels',
    async () => (await this.connect()).queryChannels(),
    (channels) => {
      this.loaded = channels.map((channel) => this.join(channel));
    },
  );

  readonly leave = new OneAtATime('StoreChannelList-leave', async () => {
    const isStillHere = rememberScreen();
    await this.disconnect();
    if (isStillHere()) goBack();
  });

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** The one with the latest message first. */
  get channels(): ChatChannel[] {
    return [...this.loaded].sort((first, second) => lastMessageTime(second) - lastMessageTime(first));
  }

  onMount() {
    void this.load.run();
    // A phone lets the connection sleep in the background, and is slow to notice; a failed one is not made anew by itself.
    this.subscriptions = [
      appState.subscribe((state) => void (state === 'active' && this.load.refresh())),
      onReconnected(() => void this.load.refresh()),
    ];
  }

  // The back key and the swipe leave without the arrow.
  dispose() {
    for (const unsubscribe of this.subscriptions) unsubscribe();
    this.subscriptions = [];
    void this.disconnect();
  }

  /** Looks for a message that got no answer. Its writer may have left the chat, and stays disconnected then. */
  async catchUp() {
    await this.load.refresh();
    if (this.subscriptions.length === 0) await this.disconnect();
  }

  /** The connected client. A failed connection is tried anew by the next call. */
  connect(): Promise<ChatClient> {
    const { chatToken, userId, name } = this.rootStore.userInfoStore;
    if (!chatToken || !getIsVersionWithChat()) return Promise.reject(new Error('This user has no chat'));
    this.connection ??= chat
      .connect(
        { id: String(userId), name: name ?? undefined, token: chatToken },
        { onMessage: this.addMessage, onReconnect: () => void this.load.refresh() },
      )
      .catch((error: unknown) => {
        this.connection = undefined;
        throw error;
      });
    return this.connection;
  }

  /** The user's own message comes twice: as the answer to sending it, and as news. */
  addMessage(channelId: string, message: ChatMessage) {
    const messages = this.loaded.find(({ id }) => isSameId(id, channelId))?.messages;
    if (messages?.every(({ id }) => !isSameId(id, message.id))) messages.push(message);
  }

  /** An open channel goes on showing the record that it was opened with. */
  private join(channel: ChatChannel): ChatChannel {
    const shown = this.loaded.find(({ id }) => isSameId(id, channel.id));
    return shown
      ? Object.assign(shown, channel, { messages: joinMessages(shown.messages, channel.messages) })
      : channel;
  }

  private async disconnect() {
    const { connection } = this;
    this.connection = undefined;
    const disconnected = connection
      ?.then((client) => client.disconnectUser())
      .catch((error: unknown) => logException(error, 'StoreChannelList-disconnectUser'));
    // A connection that is still being made must not hold the user on the screen.
    if (this.load.status === 'ready') await disconnected;
  }
}

export const [ChannelListStoreProvider, useCompetitionChatStore] = createStoreContext(
  (rootStore) => new StoreChannelList(rootStore),
);
