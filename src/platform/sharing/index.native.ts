import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { Clipboard, Sharing } from './types';

export const sharing: Sharing = {
  shareText: async ({ dialogTitle, ...content }) =>
    (await Share.share(content, { dialogTitle })).action !== Share.dismissedAction,
  async shareFile({ uri, mimeType, title }) {
    await shareAsync(uri, { mimeType, dialogTitle: title });
  },
};

export const clipboard: Clipboard = {
  async copy(text) {
    await setStringAsync(text);
  },
  paste: () => getStringAsync(),
};
