import { chat } from '@/platform/chat';
import type { ChatClient } from '@/platform/chat/types';

/** The simulated phone reaches its chat service through the browser, which Jest lacks. Gives the sending function. */
export function standInForChat() {
  const sendMessage = jest.fn<ReturnType<ChatClient['sendMessage']>, Parameters<ChatClient['sendMessage']>>();
  jest.spyOn(chat, 'connect').mockResolvedValue({
    queryChannels: async () => [],
    getMessagesBefore: async () => [],
    sendMessage,
    async disconnectUser() {},
  });
  return sendMessage;
}
