import { DAY_MS, MINUTE_MS } from '@/core/time';
import { onDayEnd } from './dayEnd';

test('it calls back once after each midnight in the phone’s zone', () => {
  jest.useFakeTimers({ now: new Date('2026-06-17T23:59:00+03:00') });
  const listener = jest.fn();
  const stop = onDayEnd(listener);
  jest.advanceTimersByTime(MINUTE_MS - 1);
  expect(listener).not.toHaveBeenCalled();
  jest.advanceTimersByTime(MINUTE_MS);
  expect(listener).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(DAY_MS);
  expect(listener).toHaveBeenCalledTimes(2);
  stop();
  jest.advanceTimersByTime(DAY_MS);
  expect(listener).toHaveBeenCalledTimes(2);
});
