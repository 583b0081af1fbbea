import { setHttpHeaders } from '@/core/server/headers';
import { httpClient } from '@/core/server/httpClient';
import { settings } from '@/platform/settings';
import { debugDuration, logException, sendLog } from './log';
import { flushLogs } from './logSink';

beforeEach(() => {
  jest.useFakeTimers();
  settings.LOG_URL = 'https://logs.test/';
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('records go together after a while, without secrets or the token', () => {
  const post = jest.spyOn(httpClient, 'post').mockResolvedValue({});
  setHttpHeaders('he', 'hunter2');
  sendLog('signing in', 7, { password: 'hunter2' }, 'info', true, 'important');
  debugDuration('restarting', { step: 2 });
  logException(new Error('Broken'), 'getData', false, { articleId: 4 });
  expect(post).not.toHaveBeenCalled();

  jest.runOnlyPendingTimers();
  expect(post).toHaveBeenCalledTimes(1);
  expect(post.mock.lastCall?.[1]).toMatchObject({
    records: [
      { message: 'signing in', userId: 7, level: 'info', force: true, tags: ['important'] },
      { message: 'restarting', tags: ['screenDuration'], extraIndexed: { step: 2 }, force: null },
      { message: 'Broken', level: 'error', tags: ['getData'], extra: { articleId: 4 } },
    ],
  });
  expect(JSON.stringify(post.mock.calls)).not.toContain('hunter2');
});

test('a full batch goes at once, and no failure reaches the caller', async () => {
  const post = jest.spyOn(httpClient, 'post').mockRejectedValue(new Error('Network Error'));
  const unreadable = {
    get field() {
      throw new Error('Unreadable');
    },
  };
  sendLog('odd', null, unreadable);
  for (let count = 0; count < 51; count++) sendLog('step');

  expect(post).toHaveBeenCalledTimes(1);
  await expect(flushLogs()).resolves.toBeUndefined();
});
