import { makeAutoObservable } from 'mobx';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { ChatChannel, ChatUpload } from '@/platform/chat/types';
import { pickFile } from '@/platform/filePicker';
import type { Picture } from '@/platform/picturePicker/types';
import type { StoreChannelList } from './StoreChannelList';

export interface ChannelParams {
  channel: ChatChannel;
  storeChannelList: StoreChannelList;
}

export class StoreChannel {
  text = '';
  /** The pictures and files that go with the next message. */
  uploads: ChatUpload[] = [];
  private isAtBeginning = false;

  readonly send = new OneAtATime(
    'StoreChannel-send',
    () => this.sendMessage(),
    (error) => showFailureToast(error, 'chat:sendFailed'),
  );
  readonly addFile = new OneAtATime('StoreChannel-addFile', async () => {
    const file = await pickFile();
    if (file) this.addUpload({ ...file, isImage: false });
  });
  readonly loadEarlier = new OneAtATime(
    'StoreChannel-loadEarlier',
    () => this.addEarlier(),
    (error) => showFailureToast(error, 'chat:earlierFailed'),
  );

  constructor(
    readonly channel: ChatChannel,
    private readonly list: StoreChannelList,
  ) {
    makeAutoObservable(this, { channel: false }, { autoBind: true });
  }

  get canSend() {
    return (this.text.trim() !== '' || this.uploads.length > 0) && !this.send.isRunning;
  }

  setText(text: string) {
    this.text = text;
  }

  addPicture({ uri, mimeType }: Picture) {
    this.addUpload({ uri, mimeType, name: mimeType.replace('image/', 'photo.'), isImage: true });
  }

  removeUpload(upload: ChatUpload) {
    this.uploads = this.uploads.filter(({ uri }) => uri !== upload.uri);
  }

  private addUpload(upload: ChatUpload) {
    this.removeUpload(upload);
    this.uploads = [...this.uploads, upload];
  }

  private async sendMessage(): Promise<void> {
    const { text, uploads, channel } = this;
    const client = await this.list.connect();
    this.list.addMessage(channel.id, await client.sendMessage(channel.id, text.trim(), uploads));
    // What was typed or added while the message was on its way stays.
    uploads.forEach(this.removeUpload);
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
