import { chooseAccount } from '../simulator/accounts';
import type { Facebook } from './types';

export const facebook: Facebook = {
  isAvailable: () => true,
  async signIn() {
    const account = await chooseAccount('Facebook');
    return account ? { isCancelled: false, token: account.token } : { isCancelled: true };
  },
};
