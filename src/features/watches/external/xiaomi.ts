/*
 * Describes two watch pages as plain data: pictures, text keys, guide steps, and the names of the
 * user fields to read. Nothing here fetches or draws. The small constants at the top are spread
 * into several guides and connection texts, so editing one changes each place that spreads it.
 * Entries under `general` stand beside variants for particular looks. `xiaomiAmazfit` shares the
 * watch type, picture and sync field of `xiaomi`, but has no `merova` or `account` part.
 */
import type { Connection, DevicePicture, Guide, GuideLink, Step } from '../page/wording';
import { smartWatchTypes } from '../smartWatchTypes';
import type { ExternalWatch } from './externalWatch';

const picture: DevicePicture = { device: 'xiaomi', label: 'XiaomiLogin:accessibility.image.label' };
/**
 * `as const` keeps the keys as literal types after a spread; a plain object would widen them to
 * `string`.
 */
const header = { picture, title: 'XiaomiLogin:Header.title', subtitle: 'XiaomiLogin:Header.subtitle' } as const;
const status = { title: 'XiaomiLogin:connected.title', lastSync: 'XiaomiLogin:connected.lastSyncText' } as const;
/**
 * Goes with the general and Merova guides; the `corvenaOrg` guide and the joint Xiaomi and Amazfit
 * page leave it out.
 */
const help: GuideLink = { text: 'XiaomiLogin:couldNotConnectXiaomi:button', page: 'xiaomi' };

const installStep: Step = { icon: 'zeppLife', text: 'XiaomiLogin:notConnected.body.text1' };
/**
 * Marked for Android alone. `merovaGuide` puts a step of its own in this place, with a link and
 * without that mark.
 */
const shareStep: Step = { icon: 'settings', text: 'corvenaOrg:XiaomiLogin:notConnected.body.text2', onlyOn: 'android' };
const syncStep: Step = { icon: 'sync', text: 'corvenaOrg:XiaomiLogin:notConnected.body.text3' };

const merovaGuide: Guide = {
  ...header,
  steps: [
    installStep,
    {
      icon: 'settings',
      text: 'merova:SmartWatch:notConnected.share',
      link: { text: 'PolarSmartWatch:couldNotConnectPolar:buttonSmall', page: 'xiaomi' },
    },
    syncStep,
  ],
  help,
};

const corvenaOrgConnection: Connection = {
  ...status,
  texts: ['corvenaOrg:XiaomiLogin:connected.heartRate.description.text'],
  note: 'corvenaOrg:XiaomiLogin:connected.heartRate.description.lightText',
};

/**
 * Overrides must follow the spread. In the `corvenaOrg` guide, `title` comes after `...header` and
 * so replaces the shared title, while picture and subtitle stay; with the order swapped, the
 * shared title would win.
 */
export const xiaomi: ExternalWatch = {
  type: smartWatchTypes.XIAOMI,
  picture,
  title: { general: 'XiaomiLogin:TopBar' },
  guide: {
    general: { ...header, steps: [installStep, shareStep, syncStep], help },
    merova: merovaGuide,
    corvenaOrg: {
      ...header,
      title: 'corvenaOrg:XiaomiLogin:Header.title',
      steps: [{ icon: 'zeppLife', text: 'corvenaOrg:XiaomiLogin:notConnected.body.text1' }, shareStep, syncStep],
    },
  },
  connection: {
    general: {
      ...status,
      texts: ['XiaomiLogin:connected.heartRate.description.text'],
      note: 'XiaomiLogin:connected.heartRate.description.lightText',
    },
    corvenaOrg: corvenaOrgConnection,
  },
  lastSyncField: 'lastSyncWithMiFit',
  merova: {
    wording: {
      connected: {
        ...status,
        texts: ['XiaomiLogin:connected.body'],
        heartRateNote: 'XiaomiLogin:connected.heartRate.syncReminder.lightText',
      },
      pending: {
        title: 'XiaomiLogin:pending.title',
        texts: ['XiaomiLogin:connectionPending.body', 'PolarSmartWatch:connectionPending.body2'],
      },
      heartRateUnavailable: {
        ...status,
        texts: ['XiaomiLogin:merova.heartRateNotConnected.description.text'],
        heartRateNote: 'Xiaomi:connected.googleFitSync.lightText2',
      },
    },
    syncedField: 'lastSyncWithMiFitSteps',
    permissionButton: 'XiaomiLogin:syncButton',
  },
  account: {
    flag: 'isXiaomi',
    // Reads the same user field that `lastSyncField` names, so a change of field has to be made in
    // both places.
    describe: (user) => ({ lastSyncWithMiFitTimestamp: user.lastSyncWithMiFit, isXiaomi: true }),
    disconnectButton: 'XiaomiLogin:connected.disconnect.button',
    logTag: 'StoreXiaomiLogin-disconnectAndChangeToRegularUser',
  },
};

/** Corvena's one screen for both makes. It goes by the Xiaomi sync times alone. */
export const xiaomiAmazfit: ExternalWatch = {
  type: smartWatchTypes.XIAOMI,
  picture,
  title: { general: 'SmartWatch:button.xiaomiAmazfit' },
  guide: {
    general: {
      ...header,
      title: 'XiaomiAmazfitLogin:Header.title',
      steps: [
        { icon: 'zeppLife', text: 'XiaomiAmazfitLogin:notConnected.body.text1' },
        shareStep,
        { icon: 'sync', text: 'XiaomiAmazfitLogin:notConnected.body.text3' },
      ],
    },
  },
  connection: {
    general: { ...corvenaOrgConnection, note: 'XiaomiAmazfitLogin:connected.heartRate.description.lightText' },
  },
  lastSyncField: 'lastSyncWithMiFit',
};
