import { createAudioPlayer } from 'expo-audio';
import { isIos } from '../device';
import { setAudioMode } from '../sound/audioMode.native';
import type { CreateSoundLoop, SoundLoop } from './types';

// Leaving the app stops it, too, which the app may hear a moment later.
const INTERRUPTED_AFTER_MS = 500;

export const createSoundLoop: CreateSoundLoop = (asset, { onLoadError, onPlayError }) => {
  // On an iPhone the video that this accompanies has set its own, and the silent switch would mute both.
  const audioMode = isIos() ? Promise.resolve() : setAudioMode().catch(onLoadError);
  let isPlaying = false;
  const noticeInterruption = () => isPlaying && !player.playing && loop.onInterrupt?.();

  function load() {
    // Otherwise an iPhone ends all of the app's audio when this pauses, and stops the video.
    const loaded = createAudioPlayer(asset, { keepAudioSessionActive: true });
    loaded.loop = true;
    let wasPlaying = false;
    loaded.addListener('playbackStatusUpdate', ({ error, isLoaded, playing }) => {
      // After a phone call an iPhone resumes what played before it, also what was paused since.
      if (playing && !isPlaying) loaded.pause();
      if (!isIos() && wasPlaying && !playing) setTimeout(noticeInterruption, INTERRUPTED_AFTER_MS);
      wasPlaying = playing;
      if (!error) return;
      if (isLoaded) onPlayError();
      else onLoadError(error);
    });
    return loaded;
  }
  let player = load();

  const loop: SoundLoop = {
    get position() {
      return player.currentTime;
    },
    play(position) {
      isPlaying = true;
      if (position !== undefined) void player.seekTo(position).catch(onPlayError);
      void audioMode.then(() => isPlaying && player.play());
    },
    pause() {
      isPlaying = false;
      player.pause();
    },
    stop() {
      isPlaying = false;
      // Only this ends the app's audio, which lets another app's music go on.
      player.release();
      player = load();
    },
  };
  return loop;
};
