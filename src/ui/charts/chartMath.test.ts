import { paddedRange, shareOf } from './chartMath';

test.each([
  { value: 25, min: 15, max: 35, share: 0.5 },
  { value: 140, min: 0, max: 100, share: 1 },
  { value: Infinity, min: 0, max: 100, share: 1 },
  { value: 0, min: 15, max: 35, share: 0 },
  { value: null, min: 0, max: 100, share: 0 },
  { value: NaN, min: 0, max: 100, share: 0 },
  { value: 0, min: 0, max: 0, share: 0 },
])('$value on a scale of $min to $max is drawn at $share', ({ value, min, max, share }) => {
  expect(shareOf(value, max, min)).toBe(share);
});

test('a flat series is drawn across the middle', () => {
  const { min, max } = paddedRange([24, 24]);
  expect(shareOf(24, max, min)).toBe(0.5);
});
