import type { TextKey } from '@/core/i18n/t';
import type { IconName } from '@/ui/Icon';
import type { HelpPage } from '../helpPages';

export interface DevicePicture {
  source: number;
  label: TextKey;
}

export const stepIcons = {
  app: 'phone-portrait-outline',
  settings: 'settings-outline',
  sync: 'sync',
  wait: 'timer-outline',
  done: 'checkmark-circle-outline',
} satisfies Record<string, IconName>;

/** Leads to a guide on our web site, or does something of its own. */
export type GuideLink = { text: TextKey } & ({ page: HelpPage } | { onPress: () => unknown });

export interface Step {
  icon: keyof typeof stepIcons;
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
