import { shortenName } from './shortenName';

test.each([
  ['Dana Ben Ami', 'Dana Ben Ami'],
  ['Dana Goldberg', 'Dana'],
  ['Alexandrovitch', 'Alexandro...'],
  ['Alexandrovitch Levi', 'Alexandro...'],
])('%s is greeted as %s', (name, short) => {
  expect(shortenName(name)).toBe(short);
});
