import { DAY_MS, MINUTE_MS } from '@/core/time';
import { phoneControls } from '@/platform/simulator/controls';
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

  // An Android phone that sleeps through midnight stops its timers: they go on late, and must not end the new day.
  jest.setSystemTime(Date.now() + 1.5 * DAY_MS);
  phoneControls.foreground();
  expect(listener).toHaveBeenCalledTimes(3);
  jest.advanceTimersByTime(DAY_MS / 4);
  phoneControls.foreground();
  expect(listener).toHaveBeenCalledTimes(3);
  jest.advanceTimersByTime(DAY_MS / 4);
  expect(listener).toHaveBeenCalledTimes(4);
  stop();
  jest.advanceTimersByTime(DAY_MS);
  expect(listener).toHaveBeenCalledTimes(4);
});
