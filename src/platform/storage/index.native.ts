import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import type { KeyValueStore, Storage } from './types';

export const storage: Storage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
  async clear() {
    // AsyncStorage.clear() fails on iOS while nothing has been stored yet.
    await AsyncStorage.multiRemove(await AsyncStorage.getAllKeys());
  },
};

// A race keeps syncing while the phone is locked, so the token must be readable then.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// Android can lose the use of a key for good. What it locked is gone, and what comes later needs another key.
const spareKey = { ...options, keychainService: 'spare' };

/** An iPhone's failures pass: it only has not been unlocked yet. */
function giveUpOnIphone(error: unknown): null {
  if (Platform.OS === 'ios') throw error;
  return null;
}

export const secureStorage: KeyValueStore = {
  async get(key) {
    const secret = await SecureStore.getItemAsync(key, options).catch(giveUpOnIphone);
    return secret ?? SecureStore.getItemAsync(key, spareKey).catch(giveUpOnIphone);
  },
  async set(key, value) {
    try {
      await SecureStore.setItemAsync(key, value, options);
    } catch (error) {
      giveUpOnIphone(error);
      await SecureStore.setItemAsync(key, value, spareKey);
      // An old secret would come first, should its key work again.
      await SecureStore.deleteItemAsync(key, options);
    }
  },
  async remove(key) {
    await SecureStore.deleteItemAsync(key, options);
    await SecureStore.deleteItemAsync(key, spareKey);
  },
};
