import { navigate, reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { NativeService } from '@/platform/nativeService';
import type { Settings } from '@/platform/settings/types';
import type { PhoneChanges } from '@/platform/simulator/types';
import { setUpApp } from '@test/setUpApp';
import { continuePermissionsScreenCommon, continueToNextScreen, hasFitnessPermissions } from './permissionRouting';
import { requestFitnessPermissions } from './requestFitnessPermissions';

jest.mock('@/navigation/actions');
afterEach(() => jest.restoreAllMocks());

const NO_STEPS: PhoneChanges = { permissions: { steps: 'denied' } };
const AUTOMATED = { IS_MAKE_E2E_TEST_COMPATIBLE: true };
const SCREEN = routes.ALLOW_PERMISSIONS_NEW;
const HOME = routes.BOTTOM_TAB_HOME;

/** The routes opened, alerts shown and restarts made by an action. */
async function outcomeOf(action: () => Promise<void>, phone: PhoneChanges, settings?: Partial<Settings>) {
  const app = setUpApp({ edition: 'CORVENA_ORG', phone, settings });
  await action();
  const opened = [...jest.mocked(navigate).mock.calls, ...jest.mocked(reset).mock.calls].map(([route]) => route);
  return [...opened, ...app.phone.read().activity.map(({ kind, detail }) => detail || kind)];
}

test.each<[() => Promise<void>, PhoneChanges, Partial<Settings>, string]>([
  [continueToNextScreen, {}, {}, 'restart'],
  [continueToNextScreen, NO_STEPS, AUTOMATED, SCREEN],
  [continueToNextScreen, { os: 'ios' }, {}, SCREEN],
  [continuePermissionsScreenCommon, { os: 'ios' }, {}, 'restart'],
  [continuePermissionsScreenCommon, NO_STEPS, {}, SCREEN],
  [continuePermissionsScreenCommon, NO_STEPS, AUTOMATED, 'restart'],
])('%p with %j and %j ends in %s', async (action, phone, settings, outcome) => {
  expect(await outcomeOf(action, phone, settings)).toEqual([outcome]);
});

test.each<[boolean, PhoneChanges, Partial<Settings>, string]>([
  [true, {}, {}, 'restart'],
  [false, {}, {}, HOME],
  [true, NO_STEPS, {}, 'Oops. We need access to your step data.'],
  [true, NO_STEPS, { IS_DISABLE_GOOGLE_FIT: true }, HOME],
  [false, NO_STEPS, AUTOMATED, 'restart'],
  [false, { os: 'ios', ...NO_STEPS }, {}, 'restart'],
])('the button, with isFromFlow %s, %j and %j, ends in %s', async (isFromFlow, phone, settings, outcome) => {
  expect(await outcomeOf(() => requestFitnessPermissions(isFromFlow), phone, settings)).toEqual([outcome]);
});

test('a native call that rejects shows the alert of its step', async () => {
  jest.spyOn(NativeService, 'subscribeToRecordingApi').mockRejectedValue(new Error('Disconnected'));
  expect(await outcomeOf(requestFitnessPermissions, {})).toEqual(['Oops. We couldn’t get access to your step data.']);
});

test.each([
  ['2.0.40', false],
  ['2.0.100', true],
])('iOS %s is asked: %s; having been asked counts as granted, even after a refusal', async (nativeVersion, isAsked) => {
  await outcomeOf(requestFitnessPermissions, { os: 'ios', nativeVersion, permissions: { steps: 'ask' } });
  expect(await hasFitnessPermissions()).toBe(isAsked);
});
