import { AxiosError, AxiosHeaders } from 'axios';
import { t } from '@/core/i18n/t';
import { showAlert } from '@/platform/alert';
import { settings } from '@/platform/settings';
import { logEventHttpError, logException } from './log';
import { reportFailure } from './reportFailure';

jest.mock('@/platform/alert');
jest.mock('./log');

function answered(status: number, data: unknown = null) {
  const config = { headers: new AxiosHeaders({ Authorization: 'Bearer hunter2' }), data: 'hunter2' };
  return new AxiosError('Failed', 'ERR', config, {}, { status, data, statusText: '', headers: {}, config });
}

const OOPS = t('logger:sagas.oops');

beforeEach(() => {
  settings.IS_DEV = false;
});

test.each([
  { name: 'a lost connection', error: new AxiosError('Network Error') },
  { name: '401', error: answered(401), log: 'http' },
  { name: '401 with a text', error: answered(401, { pendrixError: 'Blocked' }), alert: 'Blocked', log: 'http' },
  { name: '503', error: answered(503), log: 'http' },
  { name: '500', error: answered(500), alert: OOPS, log: 'http' },
  { name: 'a silent 500', error: answered(500), isSilent: true, log: 'http' },
  { name: 'a script error', error: new TypeError('x is undefined'), alert: OOPS, log: 'exception' },
])('$name', ({ error, isSilent, alert, log }) => {
  reportFailure(error, 'donate', isSilent);

  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(alert ? [alert] : []);
  expect(jest.mocked(logEventHttpError).mock.calls).toEqual(log === 'http' ? [[error, 'donate']] : []);
  expect(jest.mocked(logException).mock.calls).toEqual(log === 'exception' ? [[error, 'donate', true]] : []);
});

test('a development build writes to the console, without the request', () => {
  settings.IS_DEV = true;
  const write = jest.spyOn(console, 'log').mockImplementation();
  reportFailure(answered(500), 'donate');
  reportFailure(new Error('Broken'), 'donate');

  expect(JSON.stringify(write.mock.calls)).toContain('"statusCode":500');
  expect(JSON.stringify(write.mock.calls)).not.toContain('hunter2');
  expect(logException).not.toHaveBeenCalled();
});
