import { hasDocument } from './setup';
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

/** Asks the user. On iOS a refusal is for good, and on Android the second one. There the back key closes the question. */
export async function requestPermission(permission: Permission): Promise<boolean> {
  const { os, permissions } = readPhone();
  const state = permissions[permission];
  if (state === 'ask' || state === 'closed' || state === 'refused') {
    const isAndroid = os === 'android';
    const isFirst = state !== 'refused';
    const title = `Allow this app to ${SUBJECTS[permission]}?`;
    const answer = await showSystemDialog({ title, buttons: ['Deny', 'Allow'], isDismissible: isAndroid });
    const refusal = isAndroid && isFirst ? 'refused' : 'denied';
    if (answer !== null || !hasDocument)
      changePhone({ permissions: { [permission]: answer === 1 ? 'granted' : refusal } });
    else if (isFirst) changePhone({ permissions: { [permission]: 'closed' } });
  }
  return isPermitted(permission);
}
