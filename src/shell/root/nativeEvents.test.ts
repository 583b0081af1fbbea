import { logException, sendLog } from '@/core/logging/log';
import { setUpApp } from '@test/setUpApp';
import { handleNativeLog, handleNativeLogJs } from './nativeEvents';

jest.mock('@/core/logging/log');

test.each([
  [false, ['for everyone']],
  [true, ['record', 'json', 'for everyone']],
])('with logging for this user %s, the native logs forwarded are %j', (isLogSpecificUser, messages) => {
  setUpApp().rootStore.userInfoStore.isLogSpecificUser = isLogSpecificUser;
  handleNativeLog({ event: 'record', level: 'info', count: 3 });
  handleNativeLogJs('{"event":"json","level":"info","count":3}');
  handleNativeLogJs('{"event":"for everyone","level":"info","count":3,"isLogForEveryOne":true}');
  handleNativeLogJs('{broken');

  const expected = messages.map((message) => [{ message, level: 'info', extra: { count: 3 } }]);
  expect(jest.mocked(sendLog).mock.calls).toEqual(expected);
  expect(logException).toHaveBeenCalledTimes(1);
});
