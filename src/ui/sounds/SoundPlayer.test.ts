/*
 * Checks the one-at-a-time rule of `SoundPlayer` against a mocked `playSound`.
 */
import { playSound } from '@/platform/sound';
import { SoundPlayer } from './SoundPlayer';

jest.mock('@/platform/sound', () => ({ playSound: jest.fn() }));
const play = jest.mocked(playSound);

beforeEach(() => {
  // The default has to be a promise: `play` calls `then` on it, and the flag it releases is shared
  // by the tests.
  play.mockReset().mockResolvedValue();
});

test.each([
  ['ends', () => Promise.resolve()],
  ['fails', () => Promise.reject(new Error('No audio'))],
])('requests are dropped until the playing sound %s', async (_ending, playback) => {
  play.mockImplementationOnce(playback);
  SoundPlayer.PlayClaps();
  SoundPlayer.PlayCoins();
  expect(play).toHaveBeenCalledTimes(1);

  // The release was queued first, so one microtask turn is enough for it to run.
  await Promise.resolve();
  SoundPlayer.PlayCoins();
  expect(play).toHaveBeenCalledTimes(2);
});

test('a muted request neither plays nor blocks the next sound', () => {
  // Had the purchase played, an undefined volume would stand before the 0.4.
  SoundPlayer.PlayPurchase(true);
  SoundPlayer.PlaySwipe();
  expect(play.mock.calls.map(([, volume]) => volume)).toEqual([0.4]);
});
