/*
 * Checks that names of up to 12 characters stay whole and longer ones shrink, compound first names
 * included.
 */
import { shortenName } from './shortenName';

test.each([
  ['Dana Ben Ami', 'Dana Ben Ami'],
  ['Dana Goldberg', 'Dana'],
  ['Alexandrovitch', 'Alexandro...'],
  ['Alexandrovitch Levi', 'Alexandro...'],
  ['عبد الرحمن الخطيب', 'عبد الرحمن'],
  ['עבד אל רחמן חטיב', 'עבד אל רחמן'],
  ['Abdul Rahman Khatib', 'Abdul Rahman'],
])('%s is greeted as %s', (name, short) => {
  expect(shortenName(name)).toBe(short);
});
