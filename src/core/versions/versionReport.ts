import { device } from '@/platform/device';
import { updates } from '@/platform/updates';
import type { UpdateInfo } from '@/platform/updates/types';
import { jsVersion } from './jsVersion';

function describeUpdate(title: string, update: UpdateInfo | null): string {
  const lines = Object.entries(update ?? {}).map(([name, value]) => `${name}:${value}`);
  return `---${title}---:\n${lines.join('\n')}`;
}

/** The app's versions and the state of its script updates, as a text for diagnosis. */
export async function getVersionReport(): Promise<string> {
  return [
    `native:${device.nativeVersion}`,
    `build:${device.buildNumber}`,
    `js:${jsVersion}`,
    describeUpdate('checkForUpdate', await updates.checkForUpdate()),
    describeUpdate('running', await updates.getMetadata('running')),
    describeUpdate('latest', await updates.getMetadata('latest')),
    describeUpdate('pending', await updates.getMetadata('pending')),
  ].join('\n');
}
