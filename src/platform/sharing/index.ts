import { changePhone, readPhone, recordActivity } from '../simulator/state';
import type { Clipboard, Sharing } from './types';

export const sharing: Sharing = {
  async shareText({ message }) {
    recordActivity('share', message);
    return true;
  },
  shareFile: async ({ mimeType, title }) => recordActivity('shareFile', title ?? mimeType),
};

export const clipboard: Clipboard = {
  async copy(text) {
    changePhone({ clipboard: text });
    recordActivity('copy', text);
  },
  paste: async () => readPhone().clipboard,
};
