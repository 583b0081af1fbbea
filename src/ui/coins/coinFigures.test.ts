/*
 * Checks how an amount's decimals are cut and how the font shrinks as the formatted text grows.
 */
import { setUpApp } from '@test/setUpApp';
import { getCoinsDecimal, getCoinsFont } from './coinFigures';

test.each([
  [0.5, '.50'],
  [3, null],
  [2.999, null],
  [undefined, null],
])('the decimals of %p are %p', (coins, decimals) => {
  expect(getCoinsDecimal(coins)).toBe(decimals);
});

// "1,234" has 5 characters: enough for a left-to-right step, too few for the right-to-left one at
// 7.
test.each([
  ['en', '1,234', 15.3],
  ['he', '1,234', 20],
  ['he', '1,234,567', 14.7],
] as const)('in %s, %s is drawn in size %p', (language, text, fontSize) => {
  setUpApp({ language });
  expect(getCoinsFont(text)).toEqual({ fontSize });
});
