import { makeAutoObservable, observableRef } from 'mobx';
import type { ChatDraft, ChatUpload } from '@/platform/chat/types';

/** What was written in a channel and is not posted yet. It outlives the channel's screen. */
export class UnsentMessage {
  text = '';
  /** The pictures and files that go with it. */
  uploads: ChatUpload[] = [];
  /** What is being sent. The next attempt at the same is the same message, so that it is posted once. */
  draft: ChatDraft | undefined = undefined;

  constructor() {
    makeAutoObservable(this, { draft: observableRef });
  }
}
