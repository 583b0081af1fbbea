import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { PlaySound } from './types';

// An interrupted sound (a call, the app going to the background) never reports its end.
const LONGEST_SOUND_MS = 15_000;

// Effects must not silence another app's music.
void setAudioModeAsync({ interruptionMode: 'mixWithOthers' });

export const playSound: PlaySound = (asset, volume = 1) =>
  new Promise((resolve) => {
    const player = createAudioPlayer(asset);
    const finish = () => {
      clearTimeout(timer);
      subscription.remove();
      // `remove` would only unlist the player, and leave its decoder to the garbage collector.
      player.release();
      resolve();
    };
    const timer = setTimeout(finish, LONGEST_SOUND_MS);
    const subscription = player.addListener('playbackStatusUpdate', (status) => status.didJustFinish && finish());
    player.volume = volume;
    player.play();
  });
