import { restingIndex } from './swipeMath';

test.each([
  ['a short slow drag returns', 1.2, 0, 1],
  ['a drag past the middle moves on', 1.6, 0, 2],
  ['a short flick moves on', 1.1, 3, 2],
  ['a hard flick skips nothing', 1.1, 40, 2],
  ['a flick back undoes a long drag', 1.8, -3, 1],
  ['the first slide holds', -0.2, -5, 0],
  ['the last slide holds', 3.2, 5, 3],
])('%s', (_, position, speed, index) => {
  expect(restingIndex(position, speed, 4)).toBe(index);
});
