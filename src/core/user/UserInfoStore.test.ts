/*
 * Checks how the user store takes in records, switches segments and talks to the server. Most
 * tests build a store with `signIn`, which passes records through `setProps`, then read its fields
 * and getters. `httpCall` is mocked for the whole file and reset before each test, so queued
 * answers and recorded calls do not carry over.
 */
import { autorun } from 'mobx';
import { localFallbackHe } from '@/core/i18n/languages';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { createRootStore } from '@/shell/RootStore';
import { setProps } from './setProps';
import type { UserInfo } from './userInfo';

jest.mock('@/core/server/httpCall');
const call = jest.mocked(httpCall);

/**
 * Records are applied in order: the earlier ones set the scene and the last is usually the change
 * under test.
 */
function signIn(...records: UserInfo[]) {
  const rootStore = createRootStore();
  for (const record of records) setProps(record, rootStore);
  return rootStore.userInfoStore;
}

beforeEach(() => call.mockReset());

describe('setProps', () => {
  const segment = { segmentId: 24, name: 'Merova', theme: { mainColor: '#112233' } };

  test('refreshes what a record carries, and neither ends the session nor touches the device flags', () => {
    // A null `token` must not log the user out, while a null `userImageUrl` does empty that field.
    const home = { token: null, coinsTotal: 9, userImageUrl: null, isSoundOff: true, rootStore: null };
    const store = signIn({ token: 'abc', name: 'Dana', userImageUrl: 'a.png' }, home);

    expect(store).toMatchObject({
      token: 'abc',
      name: 'Dana',
      coinsTotal: 9,
      userImageUrl: undefined,
      isSoundOff: false,
    });
    expect(store.rootStore).not.toBeNull();
  });

  // The same id without a theme keeps the earlier colour; another id, 17 after 24, drops it with
  // the rest of the old organisation's fields.
  test.each<[string, UserInfo, string | undefined]>([
    ['a record without a segment', {}, '#112233'],
    ['a shorter record of the same segment', { segment: { segmentId: 24 } }, '#112233'],
    ["the record's own colour", { segment, mainColor: '#445566' }, '#445566'],
    ['another segment', { segment: { segmentId: 17 } }, undefined],
    ['leaving the segment', { segment: null }, undefined],
  ])('the main colour after %s', (_case, record, mainColor) => {
    expect(signIn({ segment }, record).mainColor).toBe(mainColor);
  });

  test("the server's word on the language counts only until the phone has one", () => {
    expect(signIn({ language: 'ar' }, { language: 'en' }).language).toBe('en');
    expect(signIn({ localeInfo: localFallbackHe }, { language: 'ar' }).language).toBe('he');
  });

  test('redraws readers once, also of fields that were absent', () => {
    const store = signIn();
    const seen: unknown[] = [];
    // `autorun` runs once at the start, which gives the first entry. Were the token and segment
    // written in separate steps, a `[true, null]` would come between the two.
    const stop = autorun(() => seen.push([store.isUserLoggedIn, store.segmentId]));
    setProps({ token: 'abc', segment }, store.rootStore);
    stop();

    expect(seen).toEqual([
      [false, null],
      [true, 24],
    ]);
  });
});

test.each([
  ['1250.50', 1250.5],
  [null, 9],
  [undefined, 9],
  ['much', 9],
])('a balance of %j, from an answer or a user record, leaves %d coins', (sent, coinsTotal) => {
  // The JSON round trip drops an undefined balance, so that case tests a record without the field;
  // null survives it.
  const record: UserInfo = JSON.parse(JSON.stringify({ coinsTotal: sent }));
  const store = signIn({ coinsTotal: 9 }, record);
  expect(store.coinsTotal).toBe(coinsTotal);

  // Back to 9, so that `setCoinsTotal` cannot pass on what `setProps` left behind.
  store.coinsTotal = 9;
  store.setCoinsTotal(record.coinsTotal);
  expect(store.coinsTotal).toBe(coinsTotal);
});

test('the features of users without a segment do not leak into a segment', () => {
  const recordedTrainingByUserParams = { trainingCoinsByType: {}, maxVideoLength: 60, maxAmountOfTrainings: 3 };
  const store = signIn({ language: 'en', pendrixSegmentFeatures: { trainings: { recordedTrainingByUserParams } } });
  const derived = () => [store.companyIdentity, store.trainingsHomeButtonImage, store.recordedTrainingByUserParams];
  expect(derived()).toEqual(['Pendrix', null, recordedTrainingByUserParams]);

  // This segment has features but no trainings. The getters must give nothing for those, not fall
  // back to `pendrixSegmentFeatures`.
  store.setSegment({ segmentId: 2, segmentFeatures: { identity: { en: 'Tuslan' } } });
  expect(derived()).toEqual(['Tuslan', null, undefined]);
});

describe.each([
  ['toggleIsPublicProfile', 'isPublicProfile'],
  ['toggleIsMailingListOptIn', 'isMailingListOptIn'],
] as const)('%s', (toggle, field) => {
  test('flips once on a double tap', async () => {
    const store = signIn();
    // The first call sets its guard before it awaits anything, so the second returns without
    // sending. Otherwise both would read false and send true.
    await Promise.all([store[toggle](), store[toggle]()]);

    expect(call.mock.calls).toEqual([[expect.any(String), { [field]: true }]]);
    expect(store[field]).toBe(true);
  });

  test('keeps the value after a failure or a refusal, and can be tried again', async () => {
    const store = signIn();
    call.mockRejectedValueOnce(new Error('Network Error')).mockResolvedValueOnce({ isSuccess: false, errorCode: 1 });
    await expect(store[toggle]()).rejects.toThrow('Network Error');
    await expect(store[toggle]()).rejects.toThrow('refused');
    expect(store[field]).toBe(false);

    // Both queued answers are used up, so the mock resolves to undefined, which counts as
    // agreement. This also proves that the guard was released after each failure.
    await store[toggle]();
    expect(store[field]).toBe(true);
  });
});

test('only a Halvren user asks for the sub-segment, and keeps it unless a new one comes', async () => {
  await signIn().updateSubSegmentId();
  expect(call).not.toHaveBeenCalled();

  const store = signIn({ segment: { segmentId: HALVREN_SEGMENT_ID } });
  // Three loads: an id, an answer without one, and a failure, which is logged and not thrown. The
  // 4 stays throughout.
  call.mockResolvedValueOnce({ subSegmentId: 4 }).mockResolvedValueOnce({}).mockRejectedValueOnce(new Error('Down'));
  for (let load = 0; load < 3; load++) {
    await store.updateSubSegmentId();
    expect(store.subSegmentId).toBe(4);
  }
});
