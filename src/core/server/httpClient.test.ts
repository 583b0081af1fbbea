import { AxiosError } from 'axios';
import { setUpApp } from '@test/setUpApp';
import { httpClient } from './httpClient';

const mockSend = jest.fn();
jest.mock('axios', () =>
  Object.assign(jest.requireActual('axios'), { getAdapter: () => (config: object) => mockSend(config) }),
);

const { adapter } = httpClient.defaults;

test.each([
  ['sends a purchase again that broke at once', 0, 2],
  ['sends none again once it has slept: the server would sell a second coupon', 600_000, 1],
])('an iPhone %s', async (_title, asleep, times) => {
  jest.useFakeTimers();
  setUpApp({ phone: { os: 'ios' } });
  mockSend.mockReset().mockRejectedValue(new AxiosError('Network Error'));
  const call = httpClient.post('https://a.example', {}, { adapter }).catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(500);
  jest.setSystemTime(Date.now() + asleep);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await call).toEqual(new AxiosError('Network Error'));
  expect(mockSend).toHaveBeenCalledTimes(times);
});
