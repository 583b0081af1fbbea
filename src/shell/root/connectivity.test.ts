import { httpClient } from '@/core/server/httpClient';
import { setUpApp } from '@test/setUpApp';
import { isConnectedChanged } from './connectivity';

test('a network counts only when the probe answers, and a slow probe never undoes a later change', async () => {
  const { reduxStore } = setUpApp({ settings: { CONNECTIVITY_PROBE_URL: 'http://localhost/probe' } }).rootStore;
  const isConnected = () => reduxStore.getState().network.isConnected;
  jest.spyOn(httpClient, 'head').mockRejectedValueOnce(new Error('Network Error')).mockResolvedValue({});

  await isConnectedChanged({ isConnected: true });
  expect(isConnected()).toBe(false);

  await isConnectedChanged({ isConnected: true });
  expect(isConnected()).toBe(true);

  await Promise.all([isConnectedChanged({ isConnected: true }), isConnectedChanged({ isConnected: false })]);
  expect(isConnected()).toBe(false);
});
