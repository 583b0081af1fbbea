import * as log from '@/core/logging/log';
import { DAY_MS } from '@/core/time';
import { endLocationQuestion } from '@/features/onboarding/location/gpsAuthFlow';
import { device } from '@/platform/device';
import { locationService } from '@/platform/location';
import { PositionError } from '@/platform/location/types';
import type { PermissionState, PhoneChanges } from '@/platform/simulator/types';
import { setUpApp } from '@test/setUpApp';
import { getCurrentLocation, getCurrentLocationNew } from './checks';
import { closeLocationModal, confirmLocationModal } from './modalAnswers';

jest.mock('@/navigation/actions');

const REPORT = 'setlocationpopupshownat';
const YES_NO = 'MODAL_LOCATION_MODE_YES_NO';
const SETTINGS = 'MODAL_LOCATION_MODE_SETTINGS';
const HIDDEN = 'MODAL_LOCATION_MODE_HIDDEN';

const PHONES = {
  android: {},
  oldAndroid: {},
  ios: { os: 'ios', nativeVersion: '1.1.10' },
  oldIos: { os: 'ios', nativeVersion: '1.1.9-beta' },
} satisfies Record<string, PhoneChanges>;

type Phone = keyof typeof PHONES;

function setUp(kind: Phone, location: PermissionState, options: Parameters<typeof setUpApp>[0] = {}) {
  if (kind === 'oldAndroid') jest.spyOn(device, 'osVersion', 'get').mockReturnValue(22);
  const app = setUpApp({ ...options, phone: { ...PHONES[kind], permissions: { location } } });
  return { ...app, user: app.rootStore.userInfoStore, home: app.rootStore.screens.storeHome };
}

const settle = () => new Promise((resolve) => setTimeout(resolve));
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();
const failReads = (error: Error) => jest.spyOn(locationService, 'getCurrentPosition').mockRejectedValue(error);

afterEach(() => jest.restoreAllMocks());

describe('the check of a home load', () => {
  test.each<Phone>(['android', 'oldAndroid', 'ios', 'oldIos'])(
    'on %s reads when permitted, and offers when not',
    async (kind) => {
      const { rootStore, server, phone, user, home } = setUp(kind, 'granted');
      await getCurrentLocationNew({ rootStore });
      expect([user.locationCoord, home.isLocationModalNewVisible]).toEqual([phone.read().position, false]);

      phone.change({ permissions: { location: 'denied' } });
      await getCurrentLocationNew({ rootStore });
      await settle();
      expect(home.isLocationModalNewVisible).toBe(true);
      expect(server.callsTo(REPORT)).toEqual([{ isFromScreen: true }]);
    },
  );

  test.each([
    [6.9, true, false],
    [7.1, true, true],
    [29.9, false, false],
    [30.1, false, true],
  ])('%d days after a report with isFromScreen %s, it offers: %s', async (days, isFromScreen, isOffered) => {
    const { rootStore, home } = setUp('android', 'ask');
    home.newModalLocationShownAt = { shownAt: daysAgo(days), isFromScreen };
    await getCurrentLocationNew({ rootStore });
    expect(home.isLocationModalNewVisible).toBe(isOffered);
  });

  test('a user who has just answered the sign-up is not asked by their first home', async () => {
    const { rootStore, home } = setUp('ios', 'ask', { edition: 'CORVENA_ORG' });
    await endLocationQuestion();
    await getCurrentLocationNew({ rootStore });
    expect(home.isLocationModalNewVisible).toBe(false);
  });

  test.each<[string, Parameters<typeof setUpApp>[0], (app: ReturnType<typeof setUp>) => unknown, boolean?]>([
    ['in Merova', { edition: 'MEROVA' }, () => {}, false],
    ['to a self-service segment', {}, () => {}, true],
    [
      'where location is hidden',
      {},
      ({ user }) => user.setSegment({ segmentId: 5, segmentFeatures: { isHideLocation: true } }),
      false,
    ],
    ['over another popup', {}, ({ home }) => home.setModalDepositIsOpen(true), false],
  ])('offers nothing %s', async (_when, options, prepare, isSelfServiceSegment) => {
    const app = setUp('android', 'ask', options);
    prepare(app);
    await getCurrentLocationNew({ rootStore: app.rootStore, isSelfServiceSegment });
    await settle();
    expect([app.home.isLocationModalNewVisible, app.server.callsTo(REPORT)]).toEqual([false, []]);
  });

  test('a slow iPhone is not asked again, and keeps its last position until a read succeeds', async () => {
    const { rootStore, user, home } = setUp('ios', 'granted');
    user.setLocationCoord(1, 2);
    const reads = failReads(new PositionError('timeout'));
    await getCurrentLocationNew({ rootStore });
    expect(home.isLocationModalNewVisible).toBe(false);
    expect(user).toMatchObject({ locationErrorCode: 'TIMEOUT', locationCoord: { latitude: 1, longitude: 2 } });

    reads.mockRestore();
    await getCurrentLocationNew({ rootStore });
    expect(user).toMatchObject({ locationErrorCode: null, locationCoord: { latitude: 32.0809 } });
  });
});

test('a read that fails without a known code stores nothing, and stops neither check nor the modal', async () => {
  const { rootStore, server, user, home } = setUp('android', 'granted');
  const logged = jest.spyOn(log, 'logException');
  failReads(new Error('No provider'));

  await getCurrentLocationNew({ rootStore });
  await getCurrentLocation(rootStore);
  home.setIsLocationModalNewVisible(true);
  await confirmLocationModal(rootStore, home);
  await settle();

  expect(logged).toHaveBeenCalledTimes(3);
  expect([user.locationCoord, user.locationErrorCode, home.isLocationModalNewVisible]).toEqual([
    undefined,
    undefined,
    false,
  ]);
  expect(server.callsTo(REPORT)).toEqual([{ isFromModal: true }]);
});

test.each(['granted', 'denied'] as const)(
  'confirming the modal with %s closes it, and stores only a permitted position',
  async (answer) => {
    const { rootStore, phone, user, home } = setUp('android', answer);
    home.setIsLocationModalNewVisible(true);
    await confirmLocationModal(rootStore, home);
    expect(home.isLocationModalNewVisible).toBe(false);
    expect(user.locationCoord).toEqual(answer === 'granted' ? phone.read().position : undefined);
  },
);

test('a first refusal is not called a block, although an earlier question was closed by the back key', async () => {
  const { rootStore, phone, home } = setUp('android', 'closed');
  await confirmLocationModal(rootStore, home);
  expect(phone.read().permissions.location).toBe('refused');
  expect(phone.read().activity.map(({ detail }) => detail)).not.toContainEqual(expect.stringMatching(/is blocked/));
});

test('closing the modal while its read runs reports one answer', async () => {
  const { rootStore, server, home } = setUp('android', 'granted');
  home.setIsLocationModalNewVisible(true);
  const confirming = confirmLocationModal(rootStore, home);
  closeLocationModal(home);
  await confirming;
  await settle();
  expect(server.callsTo(REPORT)).toHaveLength(1);
});

describe('the check of a resume', () => {
  // Each case lists the modes that are shown, the system's answer, and how it ends.
  test.each<[Phone, 'ask' | 'denied', string[], 'granted' | 'denied', 'position' | 'alert' | 'nothing']>([
    ['android', 'ask', [YES_NO], 'granted', 'position'],
    ['android', 'denied', [YES_NO], 'denied', 'alert'],
    ['oldAndroid', 'denied', [SETTINGS], 'denied', 'nothing'],
    ['ios', 'ask', [YES_NO], 'granted', 'position'],
    ['ios', 'ask', [YES_NO, SETTINGS], 'denied', 'nothing'],
    ['oldIos', 'ask', [YES_NO], 'granted', 'position'],
    ['oldIos', 'denied', [SETTINGS], 'denied', 'nothing'],
  ])('%s, %s: shows %j, and %s leaves %s', async (kind, location, modes, systemAnswer, ending) => {
    const { rootStore, server, phone, user, home } = setUp(kind, location);
    const checking = getCurrentLocation(rootStore);
    for (const mode of modes) {
      await settle();
      expect(home.modalLocationMode).toBe(mode);
      phone.change({ permissions: { location: systemAnswer } });
      home.modalLocationPromiseResolve?.(mode === YES_NO ? 'ok' : 'cancel');
    }
    await checking;

    expect(home.modalLocationMode).toBe(HIDDEN);
    expect(server.callsTo(REPORT)).toEqual([{}]);
    expect(user.locationCoord !== undefined).toBe(ending === 'position');
    expect(phone.read().activity.some(({ detail }) => detail.startsWith('Location is blocked'))).toBe(
      ending === 'alert',
    );
  });

  test.each<[string, (home: ReturnType<typeof setUp>['home']) => unknown]>([
    ['within a week of the last offer', (home) => (home.modalLocationShownAt = daysAgo(6.9))],
    ['while the newer modal is open', (home) => home.setIsLocationModalNewVisible(true)],
    ['while an earlier resume waits for its answer', (home) => void home.showModalLocation(SETTINGS)],
  ])('ends without an offer %s', async (_when, prepare) => {
    const { rootStore, server, home } = setUp('android', 'ask');
    prepare(home);
    await getCurrentLocation(rootStore);
    await settle();
    expect(server.callsTo(REPORT)).toEqual([]);
  });
});
