export interface ChatAttachment {
  uri: string;
  name: string;
  isImage: boolean;
}

/** An attachment that is still on the phone. */
export interface ChatUpload extends ChatAttachment {
  mimeType: string;
}

export interface ChatMessage {
  id: string;
  text: string;
  attachments: ChatAttachment[];
  /** ISO 8601. */
  createdAt: string;
  userId: string;
  userName: string;
}

/** A message before it is posted. Its id is the sender's, so that a second attempt can be told from another message. */
export interface ChatDraft {
  id: string;
  text: string;
  uploads: ChatUpload[];
}

export interface ChatChannel {
  id: string;
  name?: string;
  image?: string;
  /** The latest ones, oldest first. */
  messages: ChatMessage[];
}

export interface ChatClient {
  /** The user's channels. From then on their new messages reach the listener. */
  queryChannels(): Promise<ChatChannel[]>;
  /** The page before a message, oldest first; empty at the channel's beginning. */
  getMessagesBefore(channelId: string, messageId: string): Promise<ChatMessage[]>;
  /**
   * Rejects, and posts nothing, when an upload fails, the message is there already, or its writer has changed it by the
   * end of its uploads.
   */
  sendMessage(channelId: string, draft: ChatDraft, isWanted: () => boolean): Promise<ChatMessage>;
  disconnectUser(): Promise<void>;
}

export interface ChatListener {
  onMessage(channelId: string, message: ChatMessage): void;
  /** The connection is back. Nobody tells of the messages that came meanwhile. */
  onReconnect(): void;
}

export interface Chat {
  /** Rejects when the service is not set up or refuses the token. */
  connect(user: { id: string; name?: string; token: string }, listener: ChatListener): Promise<ChatClient>;
}
