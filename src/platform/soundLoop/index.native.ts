import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { CreateSoundLoop } from './types';

export const createSoundLoop: CreateSoundLoop = (asset, { onLoadError, onPlayError }) => {
  // Ambient on an iPhone: the silent switch mutes it.
  setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: Platform.OS !== 'ios' }).catch(onLoadError);

  const player = createAudioPlayer(asset);
  player.loop = true;
  player.addListener('playbackStatusUpdate', ({ error, isLoaded }) => {
    if (!error) return;
    if (isLoaded) onPlayError();
    else onLoadError(error);
  });
  const seek = (position: number) => void player.seekTo(position).catch(onPlayError);

  return {
    get position() {
      return player.currentTime;
    },
    play(position) {
      if (position !== undefined) seek(position);
      player.play();
    },
    pause: () => player.pause(),
    stop() {
      player.pause();
      seek(0);
    },
  };
};
