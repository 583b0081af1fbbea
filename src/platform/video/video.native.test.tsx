/*
 * Drives the video component with a fake player, to tell real interruptions from stops that pass.
 * The tests share the player object and the `onInterrupt` mock; player events are fired by hand
 * through the captured listeners, and fake timers let the waiting time go by. A test has to render
 * before it calls `turn`, which needs the listener that the component registers.
 */
import { act, render } from '@testing-library/react-native';
import { Video } from '.';

/**
 * Holds one listener per event name: a later registration replaces the earlier one.
 */
const mockListeners: Record<string, (payload: object) => void> = {};
const mockPlayer = {
  playing: true,
  status: 'readyToPlay',
  currentTime: 5,
  play: jest.fn(),
  pause: jest.fn(),
  addListener(event: string, listener: (payload: object) => void) {
    mockListeners[event] = listener;
    return { remove() {} };
  },
};
// Jest lifts this call above the imports, and lets its factory use outside variables only if their
// names begin with `mock`.
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: () => mockPlayer }));

const video = (isPaused: boolean) => <Video uri="film.mp4" isPaused={isPaused} onInterrupt={onInterrupt} />;
const onInterrupt = jest.fn();

/** The player stops or plays, and tells of it. */
const turn = (playing: boolean, status = 'readyToPlay') =>
  act(async () => {
    // The state changes before the event is sent, so a listener that reads the player finds the
    // new one.
    Object.assign(mockPlayer, { playing, status });
    mockListeners.playingChange!({ isPlaying: playing });
  });
const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onInterrupt.mockClear();
});

test('a call or an alarm that stops a video is told, once', async () => {
  await render(video(false));
  await turn(true);
  await turn(false);
  await wait(10_000);
  expect(onInterrupt).toHaveBeenCalledTimes(1);
});

test('a stop that passes by itself is no interruption', async () => {
  const { rerender } = await render(video(false));
  await turn(true);
  // With the status `loading` the player has merely run out of data, so even 10 seconds of
  // standing still must not count.
  await turn(false, 'loading');
  await wait(10_000);
  await turn(true);
  // Skipping to another place.
  await turn(false);
  await wait(100);
  await turn(true);
  // Android pauses the video of an app that is left, and may tell this before the app hears that it was left.
  await turn(false);
  await wait(100);
  // The pause arrives 100 ms after the player stopped, and must still turn that stop into a wanted
  // one.
  await rerender(video(true));
  await wait(10_000);
  await rerender(video(false));
  await wait(100);
  await turn(true);
  await wait(10_000);
  expect(onInterrupt).not.toHaveBeenCalled();
});

test('a video that cannot go on during a call is told as stopped again', async () => {
  const { rerender } = await render(video(false));
  await turn(true);
  await turn(false);
  await rerender(video(true));
  await rerender(video(false));
  // The player never started again after the second render, so this stop has to be told within a
  // second.
  await wait(1000);
  expect(onInterrupt).toHaveBeenCalledTimes(1);
});

test('a paused video stays so when a headset’s button or the end of a call starts it', async () => {
  await render(video(true));
  // Drops the calls made while rendering, so that the one counted below answers the unwanted
  // start.
  mockPlayer.pause.mockClear();
  await turn(true);
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
});
