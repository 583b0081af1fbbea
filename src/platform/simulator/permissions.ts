import { changePhone, readPhone } from './state';
import { showSystemDialog } from './systemDialog';
import type { Permission } from './types';

const SUBJECTS: Record<Permission, string> = {
  steps: 'read your steps',
  motion: 'access your motion and fitness activity',
  healthConnectSteps: 'read the steps in Health Connect',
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

/** Asks the user. On iOS a refusal is for good, and on Android the second one. */
export async function requestPermission(permission: Permission): Promise<boolean> {
  const { os, permissions } = readPhone();
  const state = permissions[permission];
  if (state === 'ask' || state === 'refused') {
    const refusal = os === 'android' && state === 'ask' ? 'refused' : 'denied';
    const title = `Allow this app to ${SUBJECTS[permission]}?`;
    const answer = await showSystemDialog({ title, buttons: ['Deny', 'Allow'] });
    changePhone({ permissions: { [permission]: answer === 1 ? 'granted' : refusal } });
  }
  return isPermitted(permission);
}
