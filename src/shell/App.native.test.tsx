/*
 * Starts the whole app against a fake backend whose locator fails at first, then retries and
 * checks that the home, the request headers and the server's own list of problems are as expected.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { localFallbackEn } from '@/core/i18n/languages';
import { persistObjectToKey, storageKeys } from '@/core/storage/records';
import { connectBackend } from '@test/connectBackend';
import { App } from './App';

// On a cold cache, the first drawing also compiles much of React Native.
jest.setTimeout(180_000);
/**
 * Two waits of up to 60 seconds fit in the 180 allowed to the test, leaving 60 for the drawing
 * itself.
 */
const START_TIMEOUT = { timeout: 60_000 };

test('the whole app starts on a phone, and gets to the home after a failed first try', async () => {
  const server = connectBackend();
  const { userId, token } = server.member('PENDRIX');
  // Stored before the first drawing, because the app starts from an effect as soon as it is
  // mounted.
  await persistObjectToKey(storageKeys.USER_INFO, { userId, token, localeInfo: localFallbackEn });
  server.fail('locator', 'drop');

  await render(<App />);
  const retry = await screen.findByRole('button', { name: 'Try again' }, START_TIMEOUT);
  // Must come before the press, or the retry would meet the same failure.
  server.restore('locator');
  await userEvent.press(retry);

  expect(await screen.findByRole('button', { name: /home/i }, START_TIMEOUT)).toBeOnTheScreen();
  expect(server.calls.find(({ name }) => name === 'getAppStartData')?.headers).toMatchObject({
    authorization: `Bearer ${token}`,
    'native-version': '2.1.0',
  });
  expect(server.problems).toEqual([]);
});
