import { changePhone, readPhone } from './state';
import { showSystemDialog } from './systemDialog';
import type { Permission } from './types';

const SUBJECTS: Record<Permission, string> = {
  healthStore: 'connect to the health service',
  steps: 'read your steps',
  motion: 'access your motion and fitness activity',
  heartRate: 'read your health data',
  location: 'use your location',
  notifications: 'send you notifications',
  camera: 'use the camera',
  photos: 'open your photos',
};

export function isPermitted(permission: Permission): boolean {
  const state = readPhone().permissions[permission];
  return state === 'granted' || state === 'unresponsive';
}

/** Asks the user, unless they have answered before. */
export async function requestPermission(permission: Permission): Promise<boolean> {
  if (readPhone().permissions[permission] === 'ask') {
    const title = `Allow this app to ${SUBJECTS[permission]}?`;
    const answer = await showSystemDialog({ title, buttons: ['Deny', 'Allow'] });
    changePhone({ permissions: { [permission]: answer === 1 ? 'granted' : 'denied' } });
  }
  return isPermitted(permission);
}
