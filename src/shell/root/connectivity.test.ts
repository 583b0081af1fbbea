import { AxiosError, type AxiosResponse } from 'axios';
import { httpClient } from '@/core/server/httpClient';
import { setUpApp } from '@test/setUpApp';
import { isConnectedChanged, probeAgain } from './connectivity';

const NOT_FOUND = { status: 404 } as AxiosResponse;

test('a network counts only when the probe answers, and a slow probe never undoes a later change', async () => {
  const { reduxStore } = setUpApp({ settings: { CONNECTIVITY_PROBE_URL: 'http://localhost/probe' } }).rootStore;
  const isConnected = () => reduxStore.getState().network.isConnected;
  const head = jest.spyOn(httpClient, 'head').mockRejectedValue(new Error('Network Error'));

  await isConnectedChanged({ isConnected: true });
  expect(isConnected()).toBe(false);

  // A firewall blocks the probe, and our server has no page at that address.
  head.mockImplementation(async (url) => {
    throw url.endsWith('/probe') ? new Error('Network Error') : new AxiosError('', '', undefined, undefined, NOT_FOUND);
  });
  await isConnectedChanged({ isConnected: true });
  expect(isConnected()).toBe(true);
  await isConnectedChanged({ isConnected: false });
  head.mockResolvedValue({});

  await isConnectedChanged({ isConnected: true });
  expect(isConnected()).toBe(true);

  await Promise.all([isConnectedChanged({ isConnected: true }), isConnectedChanged({ isConnected: false })]);
  expect(isConnected()).toBe(false);
});

test('a connection that begins to lead somewhere is noticed, though nothing tells of it', async () => {
  jest.useFakeTimers();
  const { reduxStore } = setUpApp({ settings: { CONNECTIVITY_PROBE_URL: 'http://localhost/probe' } }).rootStore;
  const isConnected = () => reduxStore.getState().network.isConnected;
  const probe = jest.spyOn(httpClient, 'head').mockRejectedValue(new Error('Network Error'));

  // On the return it is not there yet.
  await isConnectedChanged({ isConnected: true });
  probeAgain();
  await jest.advanceTimersByTimeAsync(12_000);
  expect(isConnected()).toBe(false);
  probe.mockResolvedValue({});
  await jest.advanceTimersByTimeAsync(5_000);
  expect(isConnected()).toBe(true);

  await isConnectedChanged({ isConnected: false });
  probe.mockClear();
  probeAgain();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isConnected()).toBe(false);
  expect(probe).not.toHaveBeenCalled();
});

test('a firewall that drops the probe in silence does not keep a returned connection waiting', async () => {
  jest.useFakeTimers();
  const { reduxStore } = setUpApp({ settings: { CONNECTIVITY_PROBE_URL: 'http://localhost/probe' } }).rootStore;
  await isConnectedChanged({ isConnected: false });
  jest.spyOn(httpClient, 'head').mockImplementation(async (url, { timeout = 30_000 } = {}) => {
    if (url.endsWith('/probe')) await new Promise((_, reject) => setTimeout(reject, timeout));
  });
  void isConnectedChanged({ isConnected: true });
  await jest.advanceTimersByTimeAsync(6_000);
  expect(reduxStore.getState().network.isConnected).toBe(true);
});
