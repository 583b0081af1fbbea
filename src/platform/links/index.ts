import { phoneEvents, readPhone, recordActivity } from '../simulator/state';
import type { Links } from './types';

export const links: Links = {
  getInitialUrl: async () => readPhone().openingLink,
  subscribe: (listener) => phoneEvents.on('link', listener),
  async open(url) {
    if (!readPhone().hasContactApps && /^(mailto|tel|whatsapp):/i.test(url)) throw new Error('No app opens this link.');
    recordActivity('link', url);
  },
  openSettings: async () => recordActivity('settings'),
};
