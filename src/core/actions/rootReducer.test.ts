/*
 * Runs the combined reducer without a store or workers: each case folds a few actions over the
 * initial state and compares the slices that result. Between them the cases cover actions shared
 * by slices, ignored input, full replacement and number handling.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { rootReducer } from './rootReducer';
import { setIsSending } from './slices/adminMessages';
import { addCoins, clearAuthState, setCoinsTotal, setPeriodSteps, setToken } from './slices/auth';
import { setBusinessId } from './slices/businessInfo';
import { setSegment } from './slices/segment';

const initial = rootReducer(undefined, { type: 'START' });
const after = (...actions: UnknownAction[]) => actions.reduce((state, action) => rootReducer(state, action), initial);

test('two actions reach two slices each', () => {
  expect(after(setBusinessId(7), setIsSending(true))).toMatchObject({
    couponTypes: { businessId: 7 },
    businessInfo: { businessId: 7 },
    adminMessages: { isSending: true },
    login: { isSending: true },
  });
});

test('an unknown action or an empty token changes nothing', () => {
  // `toBe` compares identity: when no slice changes, `combineReducers` hands back the very object
  // it was given, so subscribers see no change.
  expect(after({ type: 'UNKNOWN' }, setToken(''))).toBe(initial);
});

test('a new segment leaves nothing of the old one', () => {
  expect(after(setSegment({ segmentId: 24 })).segment).toEqual({ segmentId: 24 });
  expect(after(setSegment(null)).segment).toEqual({});
});

test('coins add as numbers, and zero steps keep the old count', () => {
  const { auth } = after(
    setCoinsTotal('120'),
    addCoins(5),
    setPeriodSteps({ monthlySteps: 9000 }),
    setPeriodSteps({ monthlySteps: 0, weeklySteps: 5000 }),
  );
  // The text '120' becomes a number before 5 is added, giving 125 rather than '1205'.
  expect(auth).toMatchObject({ coinsTotal: 125, monthlySteps: 9000, weeklySteps: 5000 });
  expect(after(setToken('abc'), clearAuthState()).auth).toEqual(initial.auth);
});
