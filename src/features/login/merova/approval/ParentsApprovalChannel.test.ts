/*
 * Tests the wait for a parent's answer against the simulated dev server and a mocked realtime
 * connection. `setUp` builds a fresh app, server, wait and channel for each test, and its
 * `service` object records what the channel does to the connection and lets a test publish a
 * message. The tests cover the order of subscribing and reporting, a wait closed halfway, a failed
 * token request, and an approval that came while the app was in the background.
 */
import { waitFor } from '@testing-library/react-native';
import { setConnectionUp } from '@/core/server/connection';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { realtime } from '@/platform/realtime';
import { approveMinor, claimsOf, MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { setUpApp } from '@test/setUpApp';
import { ParentsApprovalChannel } from './ParentsApprovalChannel';

jest.mock('@/navigation/actions');

const REPORT = 'screens/loginMerova/updateParentsApprovalChannelName';

function setUp() {
  const { server, phone } = setUpApp({ edition: 'MEROVA', user: 'none' });
  server.replace(REPORT, null);
  // No call count can be -1, so a 0 in `reportsBeforeSubscribing` proves that `subscribe` really
  // ran before any report.
  const service = { close: jest.fn(), publish() {}, channelName: '', reportsBeforeSubscribing: -1 };
  jest.spyOn(realtime, 'connect').mockResolvedValue({
    onStateChange() {},
    close: service.close,
    async subscribe(channelName, onMessage) {
      // Keeps the channel's own handler, so that `service.publish()` acts as a message from the
      // realtime service.
      service.publish = onMessage;
      service.channelName = channelName;
      service.reportsBeforeSubscribing = server.callsTo(REPORT).length;
    },
  });
  const wait = { idNum: '22', isFromParentsApproval: true, onGetResponse: jest.fn() };
  return { server, phone, service, wait, channel: new ParentsApprovalChannel() };
}

test('the server hears of the channel after the subscription, its name tells nothing, and the first message ends the wait', async () => {
  const { server, service, wait, channel } = setUp();
  await channel.open(wait);
  expect([service.reportsBeforeSubscribing, server.callsTo(REPORT)]).toEqual([
    0,
    [{ idNum: '22', channelName: service.channelName }],
  ]);
  expect(service.channelName).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);

  service.publish();
  // The second message finds the wait already ended, so the counts below stay at one.
  service.publish();
  expect(wait.onGetResponse).toHaveBeenCalledTimes(1);
  expect(jest.mocked(navigate).mock.calls).toEqual([[routes.LOGIN_MEROVA]]);
  expect(service.close).toHaveBeenCalledTimes(1);
});

test('a wait that is closed while it connects leaves no connection', async () => {
  const { server, service, wait, channel } = setUp();
  const opening = channel.open(wait);
  // `open` sets its wait before it first awaits, so this close clears it. When the client arrives,
  // `open` sees that its wait is gone, closes the client once and reports nothing.
  channel.closeConnection();
  await opening;
  expect([service.close.mock.calls.length, server.callsTo(REPORT)]).toEqual([1, []]);
});

test('without a token the server is told of no channel', async () => {
  const { server, wait, channel } = setUp();
  server.fail('createTokenRequest');
  await expect(channel.open(wait)).rejects.toThrow();
  expect(server.callsTo(REPORT)).toEqual([]);
});

test.each([
  ['on its return', true],
  ['once the phone has its connection back', false],
])('an approval given while the app slept is found %s', async (_title, isOnline) => {
  const { server, phone, service, wait, channel } = setUp();
  claimsOf(server.world).set(MINOR_ID_NUM, { name: 'Noa Levi', isApproved: false });
  await channel.open({ ...wait, idNum: MINOR_ID_NUM });
  phone.background();
  approveMinor(server.world, MINOR_ID_NUM);
  // In the offline case the question asked on return is dropped, which leaves the reconnection
  // below as the one that finds the approval.
  if (!isOnline) server.fail('screens/loginMerova/getParentsApprovalStatus', 'drop');
  setConnectionUp(isOnline);
  phone.foreground();
  server.restore('screens/loginMerova/getParentsApprovalStatus');
  setConnectionUp(true);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(routes.LOGIN_MEROVA));
  expect(wait.onGetResponse).toHaveBeenCalledTimes(1);
  expect(service.close).toHaveBeenCalledTimes(1);
});
