/*
 * Drives the native `chat` with a client whose channels and connection calls are partly replaced.
 * The replacements are put on the object that `getInstance` returns, which has to be the one that
 * `chat.connect` gets as well. The tests cover uploads, the count that decides when the connection
 * ends, and the refusal without a network.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { StreamChat } from 'stream-chat';
import { chat } from '.';

/**
 * It has the type of a picture, and only `og_scrape_url` tells it from one that was sent.
 */
const LINK_PREVIEW = { type: 'image', image_url: 'https://news.example/cover', og_scrape_url: 'https://news.example' };

test('pictures and files are uploaded before their message, which may be changed meanwhile, and a link’s preview is no attachment', async () => {
  const team = {
    sendImage: async (uri: string) => ({ file: uri.replace('file://', 'https://images.example') }),
    sendFile: async (uri: string) => ({ file: uri.replace('file://', 'https://files.example') }),
    sendMessage: jest.fn(async ({ attachments }: { attachments: object[] }) => ({
      message: { id: '1', attachments: [...attachments, LINK_PREVIEW] },
    })),
  };
  Object.assign(StreamChat.getInstance('chat'), { activeChannels: { team } });
  const client = await chat.connect({ id: '7', token: 'token' }, { onMessage() {}, onReconnect() {} });

  const uploads = [
    { uri: 'file:///a.jpg', name: 'photo.jpeg', mimeType: 'image/jpeg', isImage: true },
    { uri: 'file:///b.pdf', name: 'route.pdf', mimeType: 'application/pdf', isImage: false },
  ];
  // The uploads succeed here, and it is `isWanted` that stops the message before it is posted.
  await expect(client.sendMessage('team', { id: '0', text: '', uploads }, () => false)).rejects.toThrow('changed');
  expect(team.sendMessage).not.toHaveBeenCalled();
  const { attachments } = await client.sendMessage('team', { id: '1', text: '', uploads }, () => true);

  // The picture's name is empty because `upload` gives a title to files only.
  expect(attachments).toEqual([
    { uri: 'https://images.example/a.jpg', name: '', isImage: true },
    { uri: 'https://files.example/b.pdf', name: 'route.pdf', isImage: false },
  ]);
  await client.disconnectUser();
});

test('all lists share one connection: a return keeps it, and so does a photo that is still on its way', async () => {
  const steps: string[] = [];
  let finishUpload = () => {};
  const team = {
    // The upload hangs until the test calls `finishUpload`, so the list can be left while the
    // photo is on its way.
    sendImage: () => new Promise((resolve) => (finishUpload = () => resolve({ file: 'https://images.example/a.jpg' }))),
    async sendMessage() {
      steps.push('posted');
      return { message: { id: '1' } };
    },
  };
  Object.assign(StreamChat.getInstance('chat'), {
    activeChannels: { team },
    connectUser: async () => void steps.push('connected'),
    async disconnectUser() {
      steps.push('disconnecting');
      // The wait gives the next `connect` time to overtake the disconnection, which it would do if
      // it did not await it.
      await new Promise((resolve) => setTimeout(resolve, 100));
      steps.push('disconnected');
    },
  });
  const connect = () => chat.connect({ id: '7', token: 'token' }, { onMessage() {}, onReconnect() {} });

  const left = await connect();
  const uploads = [{ uri: 'file:///a.jpg', name: 'photo.jpeg', mimeType: 'image/jpeg', isImage: true }];
  const sending = left.sendMessage('team', { id: '1', text: '', uploads }, () => true);
  // The count goes from 2 to 1, so nothing disconnects yet; the end of the send takes it to 0.
  await left.disconnectUser();
  finishUpload();
  await sending;
  const returned = await connect();
  const catchingUp = await connect();
  // Two lists are open by now, so the first one to leave adds no step.
  await catchingUp.disconnectUser();
  const untilLeft = ['connected', 'posted', 'disconnecting', 'disconnected', 'connected', 'connected'];
  expect(steps).toEqual(untilLeft);
  await returned.disconnectUser();
  expect(steps).toEqual([...untilLeft, 'disconnecting', 'disconnected']);
});

test('without a network it says so at once, and does not let the client go on trying', async () => {
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as NetInfoState);
  const connecting = chat.connect({ id: '7', token: 'token' }, { onMessage() {}, onReconnect() {} });
  await expect(connecting).rejects.toThrow('The phone is offline');
});
