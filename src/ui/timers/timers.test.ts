/*
 * Covers the timer from plain arithmetic up to the running hook: splitting seconds into fields,
 * measuring a difference against the clock, and ticking, finishing and unmounting. The clock is
 * frozen at `NOW` and moves only when a test moves it, so the expected seconds are exact.
 */
import { act, renderHook } from '@testing-library/react-native';
import { MINUTE_MS } from '@/core/time';
import { getTimeLeft } from './timeUnits';
import { getTimeDifference, type Timing } from './timing';
import { useSecondsLeft } from './useSecondsLeft';

const NOW = Date.parse('2026-03-01T10:00:00Z');

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const pass = (millis: number) => act(() => jest.advanceTimersByTime(millis));

/**
 * Collects what the callback gets, in order, beside the hook's own result.
 */
async function startTimer(timing: Timing) {
  const reported: number[] = [];
  const hook = await renderHook((props: Timing) => useSecondsLeft(props, (seconds) => reported.push(seconds)), {
    initialProps: timing,
  });
  return { ...hook, reported };
}

// One second decides the third and fourth rows: 259,200 is below the limit and stays 72 hours,
// 259,201 reaches it and becomes 3 days.
test.each([
  [90_061, undefined, '01 01 01 01'],
  [59, undefined, '00 00 59'],
  [259_200, 259_201, '72 00 00'],
  [259_201, 259_201, '03 00 00 01'],
  [400_000, Infinity, '111 06 40'],
])('%i seconds, with days from %p, read %s', (seconds, daysFrom, expected) => {
  expect(
    getTimeLeft(seconds, daysFrom)
      .map(({ digits }) => digits)
      .join(' '),
  ).toBe(expected);
});

// Fractions are cut, so 10.6 seconds read 10. Jerusalem is two hours ahead of UTC on this date, so
// 12:01 there is a minute after `NOW`.
test.each<[Timing, number]>([
  [{ timerEndAt: NOW + 10_600 }, 10],
  [{ timerEndAt: '2026-03-01T09:59:55Z' }, -5],
  [{ timerEndAt: '2026-03-01 12:01:00', timeZone: 'Asia/Jerusalem' }, 60],
  [{ timerEndAt: 'soon' }, 0],
  [{ isUp: true, timerStartAt: NOW - 7000 }, 7],
])('the difference of %j is %i', (timing, expected) => {
  expect(getTimeDifference(timing)).toBe(expected);
});

test('a count-down ticks to zero, reports the end and stops, until it gets a new end', async () => {
  const { result, reported, rerender } = await startTimer({ timerEndAt: NOW + 3000 });
  await pass(10_000);
  // The second 0 is the final value, sent after the raw difference, which is also 0 here.
  expect(reported).toEqual([3, 2, 1, 0, 0]);

  await rerender({ timerEndAt: NOW + 70_000 });
  await pass(1000);
  expect(result.current).toBe(59);
});

test('an end that passed in the background shows 0 and is reported at the next tick', async () => {
  const { result, reported } = await startTimer({ timerEndAt: NOW + 30_000 });
  // Moves the clock without firing any tick, as when the app sleeps. The next tick is then 61
  // seconds after the start: raw -31, then the final 0.
  jest.setSystemTime(NOW + MINUTE_MS);
  await pass(1000);
  expect(result.current).toBe(0);
  expect(reported).toEqual([30, -31, 0]);
});

test('a count-up stops at its duration, and any timer when it leaves the screen', async () => {
  const race = await startTimer({ isUp: true, timerStartAt: NOW, durationInSeconds: 2 });
  const left = await startTimer({ timerEndAt: NOW + 30_000 });
  await left.unmount();
  await pass(5000);
  expect(race.reported).toEqual([0, 1, 2, 2]);
  expect(left.reported).toEqual([30]);
});
