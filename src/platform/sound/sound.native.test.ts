import { waitFor } from '@testing-library/react-native';
import { playSound } from '.';
import { isIos } from '../device';
import { createSoundLoop } from '../soundLoop';

const mockPlay = jest.fn();
const mockMode = Promise.withResolvers<void>();
const mockSetMode = jest.fn((_mode: object) => mockMode.promise);
const mockPause = jest.fn();
const mockRelease = jest.fn();
const mockListen = jest.fn();
const mockCreate = jest.fn((_asset: number, _options?: object) => ({
  play: mockPlay,
  pause: mockPause,
  release: mockRelease,
  async seekTo() {},
  addListener: mockListen,
}));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: (mode: object) => mockSetMode(mode),
  createAudioPlayer: (asset: number, options?: object) => mockCreate(asset, options),
}));

const createVoice = () => createSoundLoop(2, { onLoadError: jest.fn(), onPlayError: jest.fn() });

test('no sound starts before the phone lets it play beside another app’s music', async () => {
  jest.useFakeTimers();
  void playSound(1);
  const interrupted = createVoice();
  interrupted.play(0);
  interrupted.pause();
  await Promise.resolve();
  expect(mockPlay).not.toHaveBeenCalled();

  mockMode.resolve();
  await waitFor(() => expect(mockPlay).toHaveBeenCalledTimes(1));
  expect(mockSetMode.mock.calls).toEqual([[expect.objectContaining({ interruptionMode: 'mixWithOthers' })]]);
});

test('an iPhone’s silent switch mutes each sound, also after a video, but not the voice over one', async () => {
  mockSetMode.mockClear();
  mockPlay.mockClear();
  createVoice().play(0);
  await waitFor(() => expect(mockPlay).toHaveBeenCalledTimes(1));
  expect(mockSetMode).not.toHaveBeenCalled();
  void playSound(1);
  void playSound(1);
  const quiet = [expect.objectContaining({ playsInSilentMode: false })];
  expect(mockSetMode.mock.calls).toEqual(isIos() ? [quiet, quiet] : []);
});

test('a voice that pauses lets its video play on, and ends with it for another app’s music', () => {
  const voice = createVoice();
  expect(mockCreate).toHaveBeenLastCalledWith(2, { keepAudioSessionActive: true });
  voice.pause();
  expect(mockRelease).not.toHaveBeenCalled();
  voice.stop();
  expect(mockRelease).toHaveBeenCalledTimes(1);
});

test('a voice that Android stops as headphones are pulled out says so, and one that was left or cannot play does not', () => {
  const voice = createVoice();
  const [, onStatus] = mockListen.mock.lastCall!;
  const onInterrupt = jest.fn();
  voice.onInterrupt = onInterrupt;
  voice.play();
  onStatus({ playing: false, isLoaded: true });
  jest.advanceTimersByTime(1000);
  onStatus({ playing: true, isLoaded: true });

  // Leaving the app stops it before the app hears that it was left.
  onStatus({ playing: false, isLoaded: true });
  voice.pause();
  jest.advanceTimersByTime(1000);
  expect(onInterrupt).not.toHaveBeenCalled();

  voice.play();
  onStatus({ playing: true, isLoaded: true });
  onStatus({ playing: false, isLoaded: true });
  jest.advanceTimersByTime(1000);
  // An iPhone stops its video, too, which says so.
  expect(onInterrupt).toHaveBeenCalledTimes(isIos() ? 0 : 1);
});

test('a voice that was paused during a phone call stays so when the phone resumes it', () => {
  const voice = createVoice();
  const [, onStatus] = mockListen.mock.lastCall!;
  mockPause.mockClear();
  voice.play();
  onStatus({ playing: true });
  expect(mockPause).not.toHaveBeenCalled();
  voice.pause();
  onStatus({ playing: true });
  expect(mockPause).toHaveBeenCalledTimes(2);
});
