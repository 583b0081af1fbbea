import { Asset } from 'expo-asset';
import { hasDocument } from '../simulator/setup';
import { recordActivity } from '../simulator/state';
import type { CreateSoundLoop } from './types';

/** Notes each change as the activity `loop`. The position follows the page's clock, which tests can move. */
export const createSoundLoop: CreateSoundLoop = (asset, { onLoadError }) => {
  const audio = hasDocument ? Object.assign(new Audio(Asset.fromModule(asset).uri), { loop: true }) : undefined;
  audio?.addEventListener('error', () => onLoadError(audio.error?.message));

  let startPosition = 0;
  let playingSince: number | undefined;

  function readPosition() {
    const played = playingSince === undefined ? 0 : (Date.now() - playingSince) / 1000;
    return (startPosition + played) % (audio?.duration || Infinity);
  }

  function standAt(position: number, activity: string) {
    if (playingSince !== undefined) recordActivity('loop', activity);
    startPosition = position;
    playingSince = undefined;
    audio?.pause();
  }

  return {
    get position() {
      return readPosition();
    },
    play(position = readPosition()) {
      startPosition = position;
      playingSince = Date.now();
      recordActivity('loop', `play ${position.toFixed(1)}`);
      if (!audio) return;
      audio.currentTime = position;
      // Browsers refuse to play before the first touch; a broken file is reported by its own event.
      audio.play().catch(() => {});
    },
    pause: () => standAt(readPosition(), 'pause'),
    stop: () => standAt(0, 'stop'),
  };
};
