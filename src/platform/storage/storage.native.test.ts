import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { secureStorage } from '.';

const { getItemAsync, setItemAsync } = jest.mocked(SecureStore);
const [get, set] = [getItemAsync.getMockImplementation()!, setItemAsync.getMockImplementation()!];

/** Neither what it locked can be read, nor anything new be locked. To delete needs no key. */
function breakKey() {
  const isOther = (options?: SecureStore.SecureStoreOptions) => options?.keychainService !== undefined;
  const fail = () => Promise.reject(new Error('Keystore operation failed'));
  getItemAsync.mockImplementation(async (key, options) =>
    isOther(options) || (await get(key, options)) === null ? get(key, options) : fail(),
  );
  setItemAsync.mockImplementation((key, value, options) => (isOther(options) ? set(key, value, options) : fail()));
}

function mendKey() {
  getItemAsync.mockImplementation(get);
  setItemAsync.mockImplementation(set);
}

test('with a key that Android cannot use the old secret is gone, and a new one is kept; an iPhone tries again later', async () => {
  await secureStorage.set('token', 'old');
  breakKey();
  if (Platform.OS === 'ios') {
    await expect(secureStorage.get('token')).rejects.toThrow();
    await expect(secureStorage.set('token', 'new')).rejects.toThrow();
    mendKey();
    expect(await secureStorage.get('token')).toBe('old');
    return;
  }
  expect(await secureStorage.get('token')).toBeNull();
  await secureStorage.set('token', 'new');
  expect(await secureStorage.get('token')).toBe('new');
  mendKey();
  expect(await secureStorage.get('token')).toBe('new');
  await secureStorage.remove('token');
  expect(await secureStorage.get('token')).toBeNull();
});
