/*
 * Signs in with an account chosen in the simulator. Without an account there is no credential, and
 * the empty choice is returned.
 */
import { isIos } from '../device';
import { chooseAccount } from '../simulator/accounts';
import type { Apple } from './types';

export const apple: Apple = {
  isAvailable: isIos,
  async signIn() {
    const account = await chooseAccount('Apple');
    return account && { identityToken: account.token, nonce: crypto.randomUUID(), givenName: account.givenName };
  },
};
