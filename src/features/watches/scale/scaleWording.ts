/*
 * The words and links for the scale, as plain data for the shared connected and not-connected
 * views. The guide's sync step leads to the permission screen, which in turn navigates back to the
 * scale screen.
 */
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Connection, DevicePicture, Guide, GuideLink } from '../page/wording';

export const picture: DevicePicture = { device: 'scale', label: 'SmartWatch:button.scale' };

const permissionLink: GuideLink = {
  text: 'ScaleXiaomi:instructions.permissionLink',
  onPress: () => navigate(routes.SYNC_SMART_SCALE),
};

/**
 * Each platform sees three steps, since the two sync steps exclude each other through `onlyOn`.
 * The help link has a `page`, so it opens on the web instead of calling a handler.
 */
export const guide: Guide = {
  picture,
  title: 'ScaleXiaomi:thingsToRemember',
  steps: [
    { icon: 'zeppLife', text: 'ScaleXiaomi:instructions.step1' },
    { icon: 'sync', text: 'ScaleXiaomi:instructions.step2.android', onlyOn: 'android', link: permissionLink },
    { icon: 'sync', text: 'ScaleXiaomi:instructions.step2.ios', onlyOn: 'ios', link: permissionLink },
    { icon: 'done', text: 'ScaleXiaomi:instructions.step3' },
  ],
  help: { text: 'XiaomiLogin:couldNotConnectXiaomi:button', page: 'scale' },
};

export const connection: Connection = {
  title: 'ScaleXiaomi:connctedRow.text',
  lastSync: 'XiaomiLogin:connected.lastSyncText',
  texts: ['ScaleXiaomi:instructions.text1'],
  note: 'ScaleXiaomi:instructions.text2',
};
