import { guardAnswers, guardedHeight, noteTouch } from './secondTap';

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
