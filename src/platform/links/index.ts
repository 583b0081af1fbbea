import { phoneEvents, readPhone, recordActivity } from '../simulator/state';
import type { Links } from './types';

export const links: Links = {
  getInitialUrl: async () => readPhone().openingLink,
  subscribe: (listener) => phoneEvents.on('link', listener),
  open: async (url) => recordActivity('link', url),
  openSettings: async () => recordActivity('settings'),
};
