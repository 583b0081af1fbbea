import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { formatCoins, formatSteps, formatStepsWithLetter, trimAfterOneDecimal } from './numbers';

test.each([
  [1234567, '1,234,567'],
  [-123456, '-123,456'],
  [1234.5678, '1,234.5678'],
  ['1200', '1,200'],
  ['---', '---'],
  [0, '0'],
  [null, ''],
  [NaN, ''],
])('formatSteps(%p) is %p', (value, text) => {
  expect(formatSteps(value)).toBe(text);
});

test.each([
  [999.999, '999.99'],
  [1000.99, '1,000'],
  [12.5, '12.5'],
  [1.15, '1.15'],
  [0.1 + 0.7, '0.8'],
  [2.5e-8, '0'],
  [0, '0'],
  [undefined, ''],
])('formatCoins(%p) is %p', (value, text) => {
  expect(formatCoins(value)).toBe(text);
});

test('one decimal is cut, not rounded', () => {
  expect([2.01, 1.29].map((value) => trimAfterOneDecimal(value))).toEqual([2, 1.2]);
});

test.each([
  [1_250_000, null, '1.2M'],
  [1_000_000, null, '1M'],
  [12_345, null, '12.34K'],
  [12_345, HALVREN_SEGMENT_ID, '12.3K'],
])('%p steps in segment %p are %p', (steps, segmentId, text) => {
  expect(formatStepsWithLetter(steps, segmentId)).toBe(text);
});
