/*
 * Describes the Polar watch as data for the shared watch screen and its store. One base guide
 * serves the looks, and each variant changes only what differs. The `account` part ties the watch
 * to `isPolar` on the user, which is what makes disconnecting possible.
 */
import type { DevicePicture, Guide, Step } from '../page/wording';
import { smartWatchTypes } from '../smartWatchTypes';
import type { ExternalWatch } from './externalWatch';

const picture: DevicePicture = { device: 'polar', label: 'PolarSmartWatch:accessibility.image.label' };

const status = {
  title: 'PolarSmartWatch:connected.header.title',
  lastSync: 'PolarSmartWatch:connected.header.sync',
} as const;

/**
 * The steps are named one by one so that Merova's guide can add a link to the middle one and keep
 * the order: install, share, sync.
 */
const installStep: Step = { icon: 'polarFlow', text: 'PolarSmartWatch:notConnected.body.install' };
const shareStep: Step = { icon: 'settings', text: 'PolarSmartWatch:notConnected.body.share' };
const syncStep: Step = { icon: 'sync', text: 'PolarSmartWatch:notConnected.body.sync' };

const guide: Guide = {
  picture,
  title: 'PolarSmartWatch:notConnected.header.title',
  subtitle: 'PolarSmartWatch:notConnected.header.subtitle',
  steps: [installStep, shareStep, syncStep],
  help: { text: 'PolarSmartWatch:couldNotConnectPolar:button', page: 'polar' },
};

/**
 * In the guides the order of the spread matters: `help: undefined` after `...guide` removes the
 * inherited help, and before it would do nothing.
 */
export const polar: ExternalWatch = {
  type: smartWatchTypes.POLAR,
  picture,
  title: { general: 'PolarSmartWatch:TopBar', corvenaOrg: 'corvenaOrg:PolarLogin:topbar.title' },
  guide: {
    general: guide,
    merova: {
      ...guide,
      steps: [
        installStep,
        { ...shareStep, link: { text: 'PolarSmartWatch:couldNotConnectPolar:buttonSmall', page: 'polar' } },
        syncStep,
      ],
    },
    corvenaOrg: { ...guide, help: undefined },
  },
  connection: { general: { ...status, texts: ['PolarSmartWatch:connected.body.text1'] } },
  lastSyncField: 'lastSyncWithPolar',
  merova: {
    wording: {
      connected: {
        ...status,
        texts: ['PolarSmartWatch:connected.body.text1'],
        note: 'PolarSmartWatch:connected.body.text2',
      },
      pending: {
        title: 'PolarSmartWatch:connectionPending.header',
        texts: ['merova:PolarSmartWatch:pending.text1', 'merova:PolarSmartWatch:pending.text2'],
      },
      heartRateUnavailable: {
        ...status,
        texts: ['PolarSmartWatch:connected.googleFitSync.text'],
        heartRateNote: 'PolarSmartWatch:connected.googleFitSync.lightText2',
      },
    },
    syncedField: 'lastSyncWithPolar',
    permissionButton: 'PolarSmartWatch:connected.googleFitSync.buttonText',
  },
  account: {
    flag: 'isPolar',
    // The time may be undefined, for a linked user who has not synced yet. The literal `isPolar:
    // true` is what tells this account from a Xiaomi one in the union.
    describe: (user) => ({ lastSyncWithPolarTimestamp: user.lastSyncWithPolar, isPolar: true }),
    disconnectButton: 'PolarSmartWatch:connected.disconnect.button',
    logTag: 'StorePolarSmartWatch-disconnectAndChangeToRegularUser',
  },
};
