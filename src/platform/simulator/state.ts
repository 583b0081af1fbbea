import { createEmitter } from '../emitter';
import { disk } from './disk';
import { setup } from './setup';
import type { PhoneChanges, PhoneSetup, PhoneState } from './types';

const STATE_KEY = 'phone';
const ACTIVITY_KEPT = 100;

const NEW_PHONE: PhoneState = {
  os: 'android',
  isTablet: false,
  nativeVersion: '2.1.0',
  locale: 'he-IL',
  simCountry: 'IL',
  isForcedRtl: null,
  installReferrer: null,
  openingLink: null,
  isOnline: true,
  hasUpdate: false,
  isLocationOn: true,
  hasContactApps: true,
  position: { latitude: 32.0809, longitude: 34.7806 },
  permissions: {
    steps: 'ask',
    motion: 'ask',
    healthConnectSteps: 'ask',
    heartRate: 'ask',
    location: 'ask',
    notifications: 'ask',
    camera: 'ask',
    photos: 'ask',
  },
  hasHealthConnect: true,
  hasCurrentPlayServices: true,
  hasStepSensor: true,
  stepsRecordedFrom: null,
  steps: [],
  watchSteps: [],
  heartRate: [],
  sleep: [],
  weight: [],
  clipboard: '',
  lostPicture: null,
  activity: [],
};

export const phoneEvents = createEmitter<{
  change: PhoneChanges;
  appState: 'active' | 'background';
  back: undefined;
  edgeSwipe: undefined;
  link: string;
  push: Record<string, unknown>;
  qrCode: string;
  pagesEnd: undefined;
  interruption: undefined;
}>();

let state = NEW_PHONE;

export const readPhone = (): PhoneState => state;

export function changePhone(changes: PhoneChanges): void {
  state = { ...state, ...changes, permissions: { ...state.permissions, ...changes.permissions } };
  disk.write(STATE_KEY, JSON.stringify(state));
  phoneEvents.emit('change', changes);
}

export function recordActivity(kind: string, detail = ''): void {
  changePhone({ activity: [...state.activity, { kind, detail }].slice(-ACTIVITY_KEPT) });
}

export function switchOn({ install, phone = {} }: Omit<PhoneSetup, 'settings'>): void {
  if (install) {
    disk.clear();
    for (const [key, value] of Object.entries(install)) disk.write(`storage/${key}`, value);
  }
  state = { ...NEW_PHONE, ...JSON.parse(disk.read(STATE_KEY) ?? '{}') };
  changePhone(phone);
}

switchOn(setup);
