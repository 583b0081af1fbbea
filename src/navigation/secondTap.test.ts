import { HOUR_MS, MINUTE_MS } from '@/core/time';
import {
  expectSecondTap,
  guardAnswers,
  guardedPlace,
  isChangeRepeated,
  isImpatientPress,
  noteHeldPress,
  noteTouch,
  wasTouched,
} from './secondTap';

beforeEach(() => void jest.useFakeTimers());

test('a guard that ends leaves a newer one alone', () => {
  noteTouch(50, 100);
  const endFirst = guardAnswers();
  noteTouch(50, 600);
  const endSecond = guardAnswers();

  endFirst();
  expect(guardedPlace.get()).toEqual({ x: 50, y: 600 });

  endSecond();
  expect(guardedPlace.get()).toBeUndefined();
});

test('what opens by itself, long after the last touch, waits for no second tap', () => {
  noteTouch(50, 100);
  expect(wasTouched()).toBe(true);
  jest.setSystemTime(Date.now() + MINUTE_MS);
  guardAnswers();
  expect([guardedPlace.get(), wasTouched()]).toEqual([undefined, false]);
});

test('a popup that a slow answer has closed keeps its second from then on, where the finger was', () => {
  noteTouch(50, 100);
  jest.setSystemTime(Date.now() + 3000);
  expectSecondTap();
  jest.setSystemTime(Date.now() + 900);
  // A key or a screen reader presses without a touch.
  expect(isChangeRepeated()).toBe(false);
  noteTouch(52, 200);
  expect(isChangeRepeated()).toBe(false);
  noteTouch(52, 102);
  expect(isChangeRepeated()).toBe(true);
  jest.setSystemTime(Date.now() + 100);
  expect(isChangeRepeated()).toBe(false);
});

test('a clock that is set back does not hold the back key', () => {
  noteHeldPress();
  expect(isImpatientPress()).toBe(true);
  jest.setSystemTime(Date.now() - HOUR_MS);
  expect(isImpatientPress()).toBe(false);
});
