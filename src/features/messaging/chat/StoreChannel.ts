/*
 * Holds the state of one open channel: writing, attaching, sending and loading earlier messages.
 * The unsent message is kept in the root store by channel id, so it survives this store, while the
 * connection and incoming messages belong to the list's store. A send first fixes a draft with its
 * own id, and the draft is cleared once a message with that id appears in the channel, whichever
 * way it came. Call onMount before relying on that clearing, and dispose on leaving.
 */
import { makeAutoObservable, reaction } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureText, showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { whileHere } from '@/navigation/rememberScreen';
import type { ChatChannel, ChatUpload } from '@/platform/chat/types';
import { pickFile } from '@/platform/filePicker';
import type { Picture } from '@/platform/picturePicker/types';
import type { StoreChannelList } from './StoreChannelList';
import { UnsentMessage } from './UnsentMessage';

export interface ChannelParams {
  channel: ChatChannel;
  storeChannelList: StoreChannelList;
}

export class StoreChannel {
  private readonly unsent: UnsentMessage;
  /** The channel's very first message, once it is known. */
  private beginning: string | undefined = undefined;
  private stopWatchingDraft: (() => void) | undefined = undefined;
  /**
   * Leaving does not stop a running send. This decides how its failure is told: a plain toast on
   * the open screen, or news naming the channel once the user is elsewhere.
   */
  private isOpen = true;

  readonly send = new OneAtATime(
    'StoreChannel-send',
    () => this.sendMessage(),
    (error) => {
      if (this.isOpen) showFailureToast(error, 'chat:sendFailed');
      else showToast(newsOf(this.channel.name, getFailureText(error, 'chat:sendFailed')), 'error', true);
    },
  );
  readonly addFile = new OneAtATime('StoreChannel-addFile', async () => {
    const file = await pickFile();
    if (file) this.addUpload({ ...file, isImage: false });
  });
  readonly loadEarlier = new OneAtATime(
    'StoreChannel-loadEarlier',
    () => whileHere(this.addEarlier()),
    (error) => showFailureToast(error, 'chat:earlierFailed'),
  );

  /**
   * The channel must be the very record that the list's store holds, since addMessage there pushes
   * into that record's messages and they are read from here.
   */
  constructor(
    readonly channel: ChatChannel,
    private readonly list: StoreChannelList,
  ) {
    const { unsentMessages } = list.rootStore;
    this.unsent = unsentMessages.get(channel.id) ?? new UnsentMessage();
    unsentMessages.set(channel.id, this.unsent);
    // The unsent message makes its own fields observable. With autoBind, methods such as setText
    // and removeUpload can be handed over as bare handlers.
    makeAutoObservable<this, 'unsent'>(this, { channel: false, unsent: false }, { autoBind: true });
  }

  get text(): string {
    return this.unsent.text;
  }

  get uploads(): ChatUpload[] {
    return this.unsent.uploads;
  }

  onMount() {
    this.isOpen = true;
    // The sent message comes as the answer, as news, or with what is asked for after a lost answer.
    this.stopWatchingDraft = reaction(
      () => this.isDraftPosted,
      (isPosted) => isPosted && this.clearDraft(),
      // The message may have been posted after the user had left.
      { fireImmediately: true },
    );
  }

  dispose() {
    this.isOpen = false;
    this.stopWatchingDraft?.();
    this.noteUnsent();
  }

  /**
   * Runs on leaving and after a draft is cleared, not at each key press. Blank text without
   * uploads does not count as unfinished.
   */
  private noteUnsent() {
    const { unfinished } = this.list.rootStore;
    if (this.text.trim() || this.uploads.length > 0) unfinished.add(this.unsent);
    else unfinished.delete(this.unsent);
  }

  /**
   * A posted message bears the id of its draft, so a match proves that the draft arrived even if
   * the answer to it was lost.
   */
  private get isDraftPosted(): boolean {
    const { draft } = this.unsent;
    return draft !== undefined && this.channel.messages.some(({ id }) => isSameId(id, draft.id));
  }

  get canSend() {
    return (this.text.trim() !== '' || this.uploads.length > 0) && !this.send.isRunning;
  }

  setText(text: string) {
    this.unsent.text = text;
  }

  /**
   * Builds a file name from the type: "image/jpeg" becomes "photo.jpeg".
   */
  addPicture({ uri, mimeType }: Picture) {
    this.addUpload({ uri, mimeType, name: mimeType.replace('image/', 'photo.'), isImage: true });
  }

  removeUpload(upload: ChatUpload) {
    this.unsent.uploads = this.uploads.filter(({ uri }) => uri !== upload.uri);
  }

  /**
   * An upload is known by its uri, so adding the same one again moves it to the end and does not
   * double it. Each change makes a new array, which sendMessage relies on to notice that the
   * uploads differ.
   */
  private addUpload(upload: ChatUpload) {
    this.removeUpload(upload);
    this.unsent.uploads = [...this.uploads, upload];
  }

  private async sendMessage(): Promise<void> {
    const { text, uploads, channel, unsent } = this;
    // An unchanged retry keeps the draft and so its id; changed text or uploads get a new one,
    // such as "7-1700000000000" for user 7.
    if (unsent.draft?.text !== text || unsent.draft.uploads !== uploads)
      unsent.draft = { id: `${this.list.rootStore.userInfoStore.userId}-${Date.now()}`, text, uploads };
    const { draft } = unsent;
    // Whoever left during the uploads, and returned, may have sent them with more, or taken one off.
    const isWanted = () =>
      unsent.draft === draft && uploads.every(({ uri }) => unsent.uploads.some((kept) => kept.uri === uri));
    try {
      const client = await this.list.connect();
      // The text is trimmed for the server alone. The draft keeps it as typed, because clearDraft
      // must cut off exactly that many characters.
      const message = await client.sendMessage(channel.id, { ...draft, text: text.trim() }, isWanted);
      this.list.addMessage(channel.id, message);
      // Adding the message may already have cleared the draft through the reaction set up in
      // onMount.
      if (unsent.draft === draft) this.clearDraft();
    } catch (error) {
      // The answer may be lost, and the message posted.
      await this.list.catchUp();
      // No failure is reported if the message turns out to be posted, or if its draft or one of
      // its uploads is no longer wanted.
      if (isWanted() && !this.isDraftPosted) throw error;
    }
  }

  /** What was typed or added while the message was on its way stays. */
  private clearDraft() {
    const { text = '', uploads = [] } = this.unsent.draft ?? {};
    this.unsent.draft = undefined;
    uploads.forEach(this.removeUpload);
    // If "hi " was sent and the field now holds "hi there", "there" remains. Text that no longer
    // starts with what was sent is left whole.
    if (this.text.startsWith(text)) this.setText(this.text.slice(text.length));
    this.noteUnsent();
  }

  private async addEarlier(): Promise<void> {
    const { id, messages } = this.channel;
    const [oldest] = messages;
    // An empty channel has nothing to load before. An empty page marks the oldest message as the
    // beginning, so further scrolling to the top asks the server nothing.
    if (!oldest || oldest.id === this.beginning) return;
    const earlier = await (await this.list.connect()).getMessagesBefore(id, oldest.id);
    if (earlier.length === 0) this.beginning = oldest.id;
    messages.unshift(...earlier);
  }
}

export const [ChannelStoreProvider, useChannelStore] = createStoreContext(
  (_rootStore, { channel, storeChannelList }: ChannelParams) => new StoreChannel(channel, storeChannelList),
);
