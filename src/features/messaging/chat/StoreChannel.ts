import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import type { ChatChannel } from '@/platform/chat/types';
import { showToast } from '@/ui/toast/showToast';
import type { StoreChannelList } from './StoreChannelList';

export interface ChannelParams {
  channel: ChatChannel;
  storeChannelList: StoreChannelList;
}

export class StoreChannel {
  text = '';
  private isAtBeginning = false;

  readonly send = new OneAtATime(
    'StoreChannel-send',
    () => this.sendText(),
    () => showToast(t('chat:sendFailed')),
  );
  readonly loadEarlier = new OneAtATime(
    'StoreChannel-loadEarlier',
    () => this.addEarlier(),
    () => showToast(t('chat:earlierFailed')),
  );

  constructor(
    readonly channel: ChatChannel,
    private readonly list: StoreChannelList,
  ) {
    makeAutoObservable(this, { channel: false }, { autoBind: true });
  }

  get canSend() {
    return this.text.trim() !== '' && !this.send.isRunning;
  }

  setText(text: string) {
    this.text = text;
  }

  private async sendText(): Promise<void> {
    const { text, channel } = this;
    const client = await this.list.connect();
    this.list.addMessage(channel.id, await client.sendMessage(channel.id, text.trim()));
    // What was typed while the message was on its way stays.
    if (this.text.startsWith(text)) this.text = this.text.slice(text.length);
  }

  private async addEarlier(): Promise<void> {
    const { id, messages } = this.channel;
    const [oldest] = messages;
    if (!oldest || this.isAtBeginning) return;
    const earlier = await (await this.list.connect()).getMessagesBefore(id, oldest.id);
    this.isAtBeginning = earlier.length === 0;
    messages.unshift(...earlier);
  }
}

export const [ChannelStoreProvider, useChannelStore] = createStoreContext(
  (_rootStore, { channel, storeChannelList }: ChannelParams) => new StoreChannel(channel, storeChannelList),
);
