import { createAudioPlayer } from 'expo-audio';
import { setAudioMode } from './audioMode.native';
import type { PlaySound } from './types';

// An interrupted sound (a call, the app going to the background) never reports its end.
const LONGEST_SOUND_MS = 15_000;

export const playSound: PlaySound = async (asset, volume = 1) => {
  await setAudioMode().catch(() => undefined);
  await new Promise<void>((resolve) => {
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
};
