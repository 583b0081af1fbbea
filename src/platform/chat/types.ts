export interface ChatMessage {
  id: string;
  text: string;
  /** ISO 8601. */
  createdAt: string;
  userId: string;
  userName: string;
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
  sendMessage(channelId: string, text: string): Promise<ChatMessage>;
  disconnectUser(): Promise<void>;
}

export interface Chat {
  /** Rejects when the service is not set up or refuses the token. */
  connect(
    user: { id: string; name?: string; token: string },
    onMessage: (channelId: string, message: ChatMessage) => void,
  ): Promise<ChatClient>;
}
