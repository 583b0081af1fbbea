import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { guardAnswers, guardedHeight, isImpatientPress, noteHeldPress, noteTouch, wasTouched } from './secondTap';

beforeEach(() => void jest.useFakeTimers());

test('a guard that ends leaves a newer one alone', () => {
  noteTouch(100);
  const endFirst = guardAnswers();
  noteTouch(600);
  const endSecond = guardAnswers();

  endFirst();
  expect(guardedHeight.get()).toBe(600);

  endSecond();
  expect(guardedHeight.get()).toBeUndefined();
});

test('what opens by itself, long after the last touch, waits for no second tap', () => {
  noteTouch(100);
  expect(wasTouched()).toBe(true);
  jest.setSystemTime(Date.now() + MINUTE_MS);
  guardAnswers();
  expect([guardedHeight.get(), wasTouched()]).toEqual([undefined, false]);
});

test('a clock that is set back does not hold the back key', () => {
  noteHeldPress();
  expect(isImpatientPress()).toBe(true);
  jest.setSystemTime(Date.now() - HOUR_MS);
  expect(isImpatientPress()).toBe(false);
});
