/*
 * Holds the Fitbit page's picture, titles, guides and connection texts as data, keyed by look. The
 * screen picks an entry with `byLook` and hands it to the shared watch components. `header` and
 * `body` carry what the variants have in common.
 */
import type { TextKey } from '@/core/i18n/t';
import type { ByLook } from '../page/looks';
import type { Connection, DevicePicture, Guide } from '../page/wording';

export const picture: DevicePicture = { device: 'fitbit', label: 'FitbitSmartWatch:accessibility.image.label' };

export const titles: ByLook<TextKey> = {
  general: 'FitbitSmartWatch:TopBar',
  corvenaOrg: 'corvenaOrg:FitbBitLogin:topbar.title',
};

const header = {
  picture,
  title: 'FitbitSmartWatch:notConnected.header.title',
  subtitle: 'FitbitSmartWatch:notConnected.header.subtitle',
} as const;

/**
 * The Merova guide uses the general texts, but adds a title above the steps and ends with the
 * `done` icon instead of `wait`. The `corvenaOrg` guide keeps the general icons and changes the
 * step texts.
 */
export const guides: ByLook<Guide> = {
  general: {
    ...header,
    steps: [
      { icon: 'fitbit', text: 'FitbitSmartWatch:notConnected.body.item1' },
      { icon: 'sync', text: 'FitbitSmartWatch:notConnected.body.item2' },
      { icon: 'wait', text: 'FitbitSmartWatch:notConnected.body.item3' },
    ],
  },
  merova: {
    ...header,
    stepsTitle: 'FitbitSmartWatch:notConnected.body.title',
    steps: [
      { icon: 'fitbit', text: 'FitbitSmartWatch:notConnected.body.item1' },
      { icon: 'sync', text: 'FitbitSmartWatch:notConnected.body.item2' },
      { icon: 'done', text: 'FitbitSmartWatch:notConnected.body.item3' },
    ],
  },
  corvenaOrg: {
    ...header,
    steps: [
      { icon: 'fitbit', text: 'corvenaOrg:FitbitSmartWatch:notConnected.body.item1' },
      { icon: 'sync', text: 'corvenaOrg:FitbitSmartWatch:notConnected.body.item2' },
      { icon: 'wait', text: 'corvenaOrg:FitbitSmartWatch:notConnected.body.item3' },
    ],
  },
};

const body: Pick<Connection, 'texts' | 'note'> = {
  texts: ['FitbitSmartWatch:connected.body.text1'],
  note: 'FitbitSmartWatch:connected.body.text2',
};

/**
 * The general entry borrows its title and sync line from the Polar page's keys, so rewording those
 * for Polar changes this page too.
 */
export const connections: ByLook<Connection> = {
  general: {
    ...body,
    title: 'PolarSmartWatch:connected.header.title',
    lastSync: 'PolarSmartWatch:connected.header.sync',
  },
  merova: {
    ...body,
    title: 'FitbitSmartWatch:connected.header.title',
    lastSync: 'FitbitSmartWatch:connected.header.sync',
  },
};
