import type { TextKey } from '@/core/i18n/t';
import fitbit from '@/resources/pictures/watches/apps/fitbit.svg';
import garminConnect from '@/resources/pictures/watches/apps/garminConnect.svg';
import polarFlow from '@/resources/pictures/watches/apps/polarFlow.svg';
import zepp from '@/resources/pictures/watches/apps/zepp.svg';
import zeppLife from '@/resources/pictures/watches/apps/zeppLife.svg';
import type { IconName } from '@/ui/Icon';
import type { HelpPage } from '../helpPages';
import type { DeviceName } from './devicePictures';

export interface DevicePicture {
  device: DeviceName;
  label: TextKey;
}

export const stepIcons = {
  settings: 'settings-outline',
  sync: 'sync',
  wait: 'timer-outline',
  done: 'checkmark-circle-outline',
} satisfies Record<string, IconName>;

/** The makers' apps, by their marks. */
export const makersApps = {
  fitbit,
  garminConnect,
  polarFlow,
  zepp,
  zeppLife,
};

/** Leads to a guide on our web site, or does something of its own. */
export type GuideLink = { text: TextKey } & ({ page: HelpPage } | { onPress: () => unknown });

export interface Step {
  icon: keyof typeof stepIcons | keyof typeof makersApps | 'appleWatch';
  text: TextKey;
  onlyOn?: 'android' | 'ios';
  link?: GuideLink;
}

/** What a screen says while its device is not connected. */
export interface Guide {
  picture: DevicePicture;
  title: TextKey;
  subtitle?: TextKey;
  stepsTitle?: TextKey;
  steps: Step[];
  help?: GuideLink;
}

/** What it says once the device is connected. */
export interface Connection {
  title: TextKey;
  /** Takes the time as `lastSyncFromNow` or as `date`. */
  lastSync?: TextKey;
  texts: TextKey[];
  /** A lesser line under the texts. */
  note?: TextKey;
}
