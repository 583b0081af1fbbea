import { AxiosError, CanceledError, type InternalAxiosRequestConfig } from 'axios';
import { setUpApp } from '@test/setUpApp';
import { getBaseUrl } from './baseUrl';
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

test.each([
  ['gives up a purchase that is sent again and finds no connection in time', false, 'canceled'],
  ['waits for the answer to one that has left', true, 'sold'],
])('an iPhone %s', async (_title, isConnected, outcome) => {
  jest.useFakeTimers();
  setUpApp({ phone: { os: 'ios' } });
  mockSend.mockReset().mockRejectedValueOnce(new AxiosError('Network Error'));
  mockSend.mockImplementation(({ signal, onUploadProgress }: InternalAxiosRequestConfig) => {
    if (isConnected) setTimeout(onUploadProgress as () => void, 1000);
    return new Promise((resolve, reject) => {
      signal?.addEventListener?.('abort', () => reject(new CanceledError()));
      setTimeout(() => resolve({ data: 'sold' }), 20_000);
    });
  });
  const call = httpClient.post(`${getBaseUrl()}screens/couponInfo/purchase`, {}, { adapter });
  const result = call.then(
    ({ data }) => data as string,
    (error: Error) => error.message,
  );
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await result).toBe(outcome);
});
