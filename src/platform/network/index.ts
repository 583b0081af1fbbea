import { phoneEvents, readPhone } from '../simulator/state';
import type { Network } from './types';

export const network: Network = {
  subscribe(listener) {
    listener({ isConnected: readPhone().isOnline });
    return phoneEvents.on('change', ({ isOnline }) => {
      if (isOnline !== undefined) listener({ isConnected: isOnline });
    });
  },
};
