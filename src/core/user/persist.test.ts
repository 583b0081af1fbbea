/*
 * Checks what survives between runs of the app, using the real storage functions over the plain
 * and the secure store. Each case writes a state, calls `start` as a restart would, and compares
 * the new store with what was written. The later cases cover damaged records, a clear that races a
 * write, and the move from the legacy record.
 */
import { localFallbackHe } from '@/core/i18n/languages';
import { getStateFromStorage, updateStateInStorage } from '@/core/storage/legacyState';
import { clearStorage, getObjectByKey } from '@/core/storage/records';
import { secureStorage, storage } from '@/platform/storage';
import { createRootStore } from '@/shell/RootStore';
import { persist } from './persist';
import { restoreUserInfo } from './restoreUserInfo';
import { setProps } from './setProps';
import type { UserInfo } from './userInfo';

/**
 * Each call builds a new root store and fills it from storage alone, so nothing in memory carries
 * over from an earlier call.
 */
async function start() {
  const rootStore = createRootStore();
  await restoreUserInfo(rootStore);
  return rootStore.userInfoStore;
}

beforeEach(() => clearStorage());

test('a restart brings back the session and the device flags, but not what held for one run', async () => {
  const kept = {
    token: 'secret-1',
    chatToken: 'secret-2',
    segment: { segmentId: 24 },
    localeInfo: localFallbackHe,
    coinsTotal: 12.5,
    isSoundOff: true,
    isSmartWatchItemPressedAtLeastOnce: true,
    trainingDurations: { 7: 30 },
  };
  // The last two fields are set to true so that finding them false later proves they were dropped.
  await persist(Object.assign(await start(), kept, { isPublicProfileSending: true, showSelfServiceBottomBar: true }));

  expect(await storage.get('USER_INFO')).not.toContain('secret-');
  expect(await start()).toMatchObject({
    ...kept,
    language: 'he',
    isPublicProfileSending: false,
    showSelfServiceBottomBar: false,
  });
});

test.each<[string, UserInfo, UserInfo]>([
  ['left out is kept', {}, { isAllowedLectures: true, userImageUrl: 'a.png' }],
  ['cleared stays so', { isAllowedLectures: false, userImageUrl: null }, { isAllowedLectures: false }],
  ['sent as null is cleared', { isAllowedLectures: null, userImageUrl: null }, { isAllowedLectures: false }],
])('after a restart, what the server %s', async (_case, record, kept) => {
  const { rootStore } = await start();
  setProps({ token: 'secret', isAllowedLectures: true, userImageUrl: 'a.png' }, rootStore);
  // The second record is laid over the first: a key it lacks keeps the earlier value, while null
  // puts the field back to its start, false or undefined.
  setProps(record, rootStore);
  await persist(rootStore.userInfoStore);

  const { isAllowedLectures, userImageUrl } = await start();
  // `toEqual` ignores undefined keys, so an expected value without `userImageUrl` accepts
  // undefined but not null.
  expect({ isAllowedLectures, userImageUrl }).toEqual(kept);
});

test('a token in the plain record moves to the secure store', async () => {
  await storage.set('USER_INFO', JSON.stringify({ token: 'secret', userId: 3 }));

  // The read itself does the move: it returns the token with the rest, and afterwards the plain
  // record holds only `userId`.
  expect(await getObjectByKey('USER_INFO')).toEqual({ token: 'secret', userId: 3 });
  expect(await storage.get('USER_INFO')).toBe('{"userId":3}');
  expect((await start()).token).toBe('secret');
});

// No record, JSON that is cut off, and valid JSON that is not an object.
test.each([null, '{"token":"sec', '"text"'])(
  'the record %s is no session, whatever the keychain kept',
  async (text) => {
    await secureStorage.set('token', 'secret');
    if (text) await storage.set('USER_INFO', text);
    expect((await start()).isUserLoggedIn).toBe(false);
  },
);

test('clearing wins over a write that was still under way', async () => {
  // Not awaited, so that the clear below starts while this write is pending.
  const write = persist(Object.assign(await start(), { token: 'secret' }));
  await Promise.all([write, clearStorage()]);

  expect([await storage.get('USER_INFO'), await secureStorage.get('token')]).toEqual([null, null]);
});

describe('the legacy record', () => {
  const auth = { token: 'old', userId: 5, isAdmin: true };

  test.each([
    [{ segmentId: 17 }, 17],
    [{ name: 'No id' }, null],
  ])('with the segment %j moves over once, and a logout is final', async (segment, segmentId) => {
    await updateStateInStorage({ auth, segment });
    await start();
    expect(await getStateFromStorage()).toBeNull();

    // The legacy record is gone by now, so this second start can only read what the first one
    // stored.
    const userInfoStore = await start();
    // `auth` has no `firstDepositIsMade`, and the field starts false; the move sets it.
    expect(userInfoStore).toMatchObject({ ...auth, firstDepositIsMade: true });
    expect(userInfoStore.segmentId).toBe(segmentId);

    await clearStorage();
    expect((await start()).isUserLoggedIn).toBe(false);
  });

  test('does not replace a newer session', async () => {
    await persist(Object.assign(await start(), { token: 'new' }));
    await updateStateInStorage({ auth });

    expect((await start()).token).toBe('new');
    // The legacy record is dropped even when its session is not used, so it cannot come back after
    // a later logout.
    expect(await getStateFromStorage()).toBeNull();
  });

  test('is merged key by key', async () => {
    await updateStateInStorage({ auth: { ratePopupShownCount: 1, ratePopupDepositsCount: 1 } });
    await updateStateInStorage({ auth: { ratePopupDepositsCount: 2 } });
    // The second update changes one count from 1 to 2 and leaves its neighbour inside `auth`
    // alone.
    expect(await getStateFromStorage()).toEqual({ auth: { ratePopupShownCount: 1, ratePopupDepositsCount: 2 } });
  });
});
