import { getBaseUrl, replaceBaseUrl } from '@/core/server/baseUrl';
import { httpClient } from '@/core/server/httpClient';
import { setUpApp } from '@test/setUpApp';
import type { LocatorAnswer } from './contract';
import { isMaintenanceOn, setBaseUrl } from './locator';

const OWN = 'https://own.example/api/';

afterEach(() => {
  replaceBaseUrl(undefined);
  jest.restoreAllMocks();
});

test.each<[string, LocatorAnswer, string]>([
  [OWN, { isUseRender: true, baseUrl: 'https://other.example/v2' }, 'https://other.example/v2/'],
  [OWN, { isUseRender: false, baseUrl: 'https://other.example/' }, OWN],
  [OWN, { isUseRender: true }, OWN],
  [OWN, { isUseRender: true, baseUrl: 'http://other.example/' }, OWN],
  [OWN, { isUseRender: true, baseUrl: 'https://' }, OWN],
  ['http://localhost/api/', { isUseRender: true, baseUrl: 'http://localhost:4000/api/' }, 'http://localhost:4000/api/'],
])('a build on %s that is told %j calls %s', async (BASE_URL, answer, expected) => {
  setUpApp({ settings: { BASE_URL } });
  jest.spyOn(httpClient, 'request').mockResolvedValue({ data: answer });
  await setBaseUrl();
  expect(getBaseUrl()).toBe(expected);
});

test('maintenance is on for whatever reads as 1', () => {
  const values = [1, true, '1', 0, false, '0', 2, undefined];
  expect(values.filter((isOn) => isMaintenanceOn({ isOn }))).toEqual([1, true, '1']);
});
