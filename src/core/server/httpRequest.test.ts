import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { persistObjectToKey } from '@/core/storage/records';
import { replaceBaseUrl } from './baseUrl';
import { clearHttpHeaders, setHttpHeaders } from './headers';
import { httpCall } from './httpCall';
import { httpClient } from './httpClient';
import { httpRequest } from './httpRequest';
import { makeSureJwtIsSet } from './makeSureJwtIsSet';

let sent: InternalAxiosRequestConfig;

beforeEach(() => {
  clearHttpHeaders();
  replaceBaseUrl('https://api.test/v1');
  httpClient.defaults.adapter = async (config) => {
    sent = config;
    const response = { data: {}, status: 200, statusText: '', headers: {}, config };
    if (!config.url?.endsWith('missing')) return response;
    throw new AxiosError('Not found', 'ERR', config, {}, { ...response, status: 404 });
  };
});

test('a call without a session carries only the device headers', async () => {
  await makeSureJwtIsSet();
  await httpCall('setispublicprofile', { isPublicProfile: true });

  expect(sent).toMatchObject({ url: 'https://api.test/v1/setispublicprofile', data: '{"isPublicProfile":true}' });
  const names = [
    'device-id',
    'js-version',
    'time-zone',
    'app-type',
    'client-session',
    'native-version',
    'os',
    'os-version',
  ];
  expect([...names, 'Authorization', 'Accept-Language'].filter((name) => sent.headers.get(name))).toEqual(names);
});

test('a call carries the stored session, which an empty token does not replace', async () => {
  await persistObjectToKey('USER_INFO', {
    token: 'abc',
    localeInfo: { language: 'ar', isRtl: true, countryCode: 'IL' },
  });
  await makeSureJwtIsSet();
  setHttpHeaders('en', '');
  await httpCall('myGroups');

  expect(sent.headers.toJSON()).toMatchObject({ Authorization: 'Bearer abc', 'Accept-Language': 'ar' });
});

test.each([
  ['https://api.test/files/a.json', true],
  ['https://content.test/a.json', false],
  ['http://api.test/a.json', false],
  ['https://api.test.evil.test/', false],
  ['https://api.test@evil.test/', false],
])('the token goes to %s: %s', async (url, hasToken) => {
  setHttpHeaders('he', 'abc');
  await httpRequest({ url, method: 'GET' });
  expect(sent.headers.has('Authorization')).toBe(hasToken);
});

test('a failed request tells its caller, then throws with the URL and status', async () => {
  const onError = jest.fn();
  const url = 'https://content.test/missing';
  await expect(httpRequest({ url, method: 'GET', onError })).rejects.toMatchObject({
    name: 'HttpRequestError',
    url,
    statusCode: 404,
  });
  expect(onError).toHaveBeenCalledTimes(1);
});
