/*
 * Describes the Amazfit watch as data for the shared watch screen and its store. The Xiaomi guides
 * are spread in first, so the Merova guide written after them takes the place of any Xiaomi one.
 * With no `account` here, the store never sees the watch as linked, and its `disconnect` returns
 * without a call.
 */
import type { DevicePicture } from '../page/wording';
import { smartWatchTypes } from '../smartWatchTypes';
import type { ExternalWatch } from './externalWatch';
import { xiaomi } from './xiaomi';

const picture: DevicePicture = { device: 'amazfit', label: 'AmazfitLogin:accessibility.image.label' };

/**
 * Shared by the two statuses that can follow a sync; the pending wording has no sync line to show.
 * `as const` keeps the keys as literal types, which `TextKey` needs once they are spread.
 */
const synced = {
  title: 'AmazfitLogin:connected.title',
  lastSync: 'XiaomiLogin:connected.lastSyncText',
  heartRateNote: 'Amazfit:connected.googleFitSync.lightText2',
} as const;

/** Outside Merova it borrows the Xiaomi wording: the two makes connect in the same way. */
export const amazfit: ExternalWatch = {
  type: smartWatchTypes.AMAZFIT,
  picture,
  title: { general: 'SmartWatch:button.amazfit' },
  guide: {
    ...xiaomi.guide,
    merova: {
      picture,
      title: 'AmazfitLogin:Header.title',
      subtitle: 'AmazfitLogin:Header.subtitle',
      steps: [
        { icon: 'zepp', text: 'AmazfitLogin:notConnected.install' },
        {
          icon: 'settings',
          text: 'merova:SmartWatch:notConnected.share',
          link: { text: 'PolarSmartWatch:couldNotConnectPolar:buttonSmall', page: 'amazfit' },
        },
        { icon: 'sync', text: 'AmazfitLogin:notConnected.sync' },
      ],
      help: { text: 'AmazfitLogin:couldNotConnectAmazfit:button', page: 'amazfit' },
    },
  },
  connection: xiaomi.connection,
  lastSyncField: 'lastSyncWithAmazfit',
  merova: {
    wording: {
      connected: { ...synced, texts: ['XiaomiLogin:connected.body'] },
      pending: {
        title: 'Amazfit:pending.title',
        texts: ['Amazfit:connectionPending.body', 'PolarSmartWatch:connectionPending.body2'],
      },
      heartRateUnavailable: { ...synced, texts: ['XiaomiLogin:merova.heartRateNotConnected.description.text'] },
    },
    syncedField: 'lastSyncWithAmazfit',
    permissionButton: 'XiaomiLogin:syncButton',
  },
};
