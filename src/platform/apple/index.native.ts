import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { isIos } from '../device';
import type { Apple } from './types';

/** The library's code for a dismissed sheet, or the system's own number for it. */
const isCancellation = (error: unknown) =>
  error instanceof Error &&
  (('code' in error && error.code === 'ERR_REQUEST_CANCELED') || error.message.includes('1001'));

export const apple: Apple = {
  // Every iOS version that the app runs on has it.
  isAvailable: isIos,
  async signIn() {
    const nonce = randomUUID();
    try {
      const { user, identityToken, fullName } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
        // The token carries the hash, so that only this phone can show the server the nonce behind it.
        nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
      });
      const isAuthorised = (await getCredentialStateAsync(user)) === AppleAuthenticationCredentialState.AUTHORIZED;
      if (!isAuthorised || !identityToken) return undefined;
      return { identityToken, nonce, givenName: fullName?.givenName, nickname: fullName?.nickname };
    } catch (error) {
      if (isCancellation(error)) return undefined;
      throw error;
    }
  },
};
