/*
 * Pins down which devices are offered by edition, platform, feature flags, age and an
 * organisation's own settings. Each case sets up an app and asks `getDevices` about its user.
 */
import { setUpApp } from '@test/setUpApp';
import { getDevices } from './devices';

// The joined string makes the order count too: TUSLAN and HALVREN offer the same three devices on
// iOS, in a different order.
test.each([
  ['PENDRIX', 'android', 'garmin polar'],
  ['TUSLAN', 'ios', 'garmin polar apple'],
  ['HALVREN', 'ios', 'garmin apple polar'],
  ['MEROVA', 'ios', 'scale apple garmin amazfit xiaomi polar fitbit'],
] as const)('%s on %s offers %s', (edition, os, offered) => {
  const { rootStore } = setUpApp({ edition, phone: { os } });
  expect(getDevices(rootStore.userInfoStore).join(' ')).toBe(offered);
});

test('Merova without its flags offers the scale, Garmin and Xiaomi, but no scale to a minor', () => {
  const user = setUpApp({ edition: 'MEROVA' }).rootStore.userInfoStore;
  user.featureFlags = undefined;
  expect(getDevices(user)).toEqual(['scale', 'garmin', 'xiaomi']);
  user.isUnderage = true;
  expect(getDevices(user)).toEqual(['garmin', 'xiaomi']);
});

// Without settings nothing is offered. In the second case Apple is switched on but left out on
// Android, and the ring adds no device.
test.each([
  [undefined, []],
  [
    { isPolarWatch: true, isAppleWatch: true, isGarminWatch: false, isRing: true, isXiaomiWatch: true },
    ['polar', 'xiaomiAmazfit'],
  ],
])('a Corvena organisation with %j offers %j on Android', (smartDevices, offered) => {
  const user = setUpApp({ edition: 'CORVENA_ORG' }).rootStore.userInfoStore;
  user.setSegment({ segmentId: 201, segmentFeatures: { smartDevices } });
  expect(getDevices(user)).toEqual(offered);
});
