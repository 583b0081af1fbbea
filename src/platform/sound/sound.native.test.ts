import { waitFor } from '@testing-library/react-native';
import { playSound } from '.';
import { createSoundLoop } from '../soundLoop';

const mockPlay = jest.fn();
const mockMode = Promise.withResolvers<void>();
const mockSetMode = jest.fn((_mode: object) => mockMode.promise);
jest.mock('expo-audio', () => ({
  setAudioModeAsync: (mode: object) => mockSetMode(mode),
  createAudioPlayer: () => ({ play: mockPlay, pause() {}, async seekTo() {}, addListener() {} }),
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
