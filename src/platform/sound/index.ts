import { Asset } from 'expo-asset';
import { hasDocument } from '../simulator/setup';
import { recordActivity } from '../simulator/state';
import type { PlaySound } from './types';

export const playSound: PlaySound = async (asset, volume = 1) => {
  if (!hasDocument) return recordActivity('sound', String(asset));

  const { uri } = Asset.fromModule(asset);
  recordActivity('sound', /([\w-]+)\.[^/]*$/.exec(uri)?.[1]);
  const audio = new Audio(uri);
  audio.volume = volume;
  await new Promise((resolve) => {
    audio.addEventListener('ended', resolve);
    audio.addEventListener('error', resolve);
    // Browsers refuse to play before the first touch.
    audio.play().catch(resolve);
  });
};
