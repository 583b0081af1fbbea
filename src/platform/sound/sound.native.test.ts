import { waitFor } from '@testing-library/react-native';
import { playSound } from '.';
import { createSoundLoop } from '../soundLoop';

const mockPlay = jest.fn();
const mockMode = Promise.withResolvers<void>();
const mockSetMode = jest.fn((_mode: object) => mockMode.promise);
const mockPause = jest.fn();
const mockListen = jest.fn();
jest.mock('expo-audio', () => ({
  setAudioModeAsync: (mode: object) => mockSetMode(mode),
  createAudioPlayer: () => ({ play: mockPlay, pause: mockPause, async seekTo() {}, addListener: mockListen }),
}));

test('no sound starts before the phone lets it play beside another app’s music', async () => {
  jest.useFakeTimers();
  void playSound(1);
  const listeners = { onLoadError: jest.fn(), onPlayError: jest.fn() };
  const [voice, interrupted] = [createSoundLoop(2, listeners), createSoundLoop(3, listeners)];
  voice.play(0);
  interrupted.play(0);
  interrupted.pause();
  await Promise.resolve();
  expect(mockPlay).not.toHaveBeenCalled();

  mockMode.resolve();
  await waitFor(() => expect(mockPlay).toHaveBeenCalledTimes(2));
  expect(mockSetMode.mock.calls).toEqual([[expect.objectContaining({ interruptionMode: 'mixWithOthers' })]]);
});

test('a voice that was paused during a phone call stays so when the phone resumes it', () => {
  const voice = createSoundLoop(2, { onLoadError: jest.fn(), onPlayError: jest.fn() });
  const [, onStatus] = mockListen.mock.lastCall!;
  mockPause.mockClear();
  voice.play();
  onStatus({ playing: true });
  expect(mockPause).not.toHaveBeenCalled();
  voice.pause();
  onStatus({ playing: true });
  expect(mockPause).toHaveBeenCalledTimes(2);
});
