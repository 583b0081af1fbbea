import { createAudioPlayer } from 'expo-audio';
import { setAudioMode } from '../sound/audioMode.native';
import type { CreateSoundLoop } from './types';

export const createSoundLoop: CreateSoundLoop = (asset, { onLoadError, onPlayError }) => {
  const audioMode = setAudioMode().catch(onLoadError);
  let isPlaying = false;

  const player = createAudioPlayer(asset);
  player.loop = true;
  player.addListener('playbackStatusUpdate', ({ error, isLoaded, playing }) => {
    // After a phone call an iPhone resumes what played before it, also what was paused since.
    if (playing && !isPlaying) player.pause();
    if (!error) return;
    if (isLoaded) onPlayError();
    else onLoadError(error);
  });
  const seek = (position: number) => void player.seekTo(position).catch(onPlayError);
  function pause() {
    isPlaying = false;
    player.pause();
  }

  return {
    get position() {
      return player.currentTime;
    },
    play(position) {
      isPlaying = true;
      if (position !== undefined) seek(position);
      void audioMode.then(() => isPlaying && player.play());
    },
    pause,
    stop() {
      pause();
      seek(0);
    },
  };
};
