import { formatShekels } from './shekels';

test.each([
  [19, '19'],
  ['15.2', '15.20'],
  [1250, '1,250'],
  [1250.5, '1,250.50'],
])('a price of %p reads %s', (amount, text) => {
  expect(formatShekels(amount)).toBe(text);
});
