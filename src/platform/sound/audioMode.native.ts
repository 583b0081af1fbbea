import { setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

let setting: Promise<void> | undefined;

/**
 * Lets our sounds play beside another app's music, and an iPhone's silent switch mute them. A sound that does not wait for
 * it stops the music.
 */
export function setAudioMode(): Promise<void> {
  return (setting ??= setAudioModeAsync({
    interruptionMode: 'mixWithOthers',
    playsInSilentMode: Platform.OS !== 'ios',
  }));
}
