import { setAudioModeAsync } from 'expo-audio';
import { isIos } from '../device';

let setting: Promise<void> | undefined;

/**
 * Lets our sounds play beside another app's music, and an iPhone's silent switch mute them. A sound that does not wait for
 * it stops the music.
 */
export function setAudioMode(): Promise<void> {
  // An iPhone forgets it with every video and every film that the camera takes.
  if (!setting || isIos())
    setting = setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: !isIos() });
  return setting;
}
