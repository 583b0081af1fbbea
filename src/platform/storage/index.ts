import { disk } from '../simulator/disk';
import '../simulator/state';
import type { KeyValueStore, Storage } from './types';

const inFolder = (folder: string): KeyValueStore => ({
  get: async (key) => disk.read(folder + key),
  set: async (key, value) => disk.write(folder + key, value),
  remove: async (key) => disk.remove(folder + key),
});

export const storage: Storage = { ...inFolder('storage/'), clear: async () => disk.clear('storage/') };

export const secureStorage: KeyValueStore = inFolder('secure/');
