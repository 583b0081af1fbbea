import { compareVer } from './compareVer';

test.each([
  ['1.1.10', '1.1.9'],
  ['10.0.0', '2.0.40'],
  ['1.1.9', '1.1.9-beta'],
  ['1.0.0', '1.0.0-beta'],
  ['1.0.0-beta', '1.0-alpha'],
  ['1.0.0-rc2', '1.0.0-rc1'],
])('%s is above %s', (higher, lower) => {
  expect([compareVer(higher, lower), compareVer(lower, higher)]).toEqual([1, -1]);
});

test('missing fields count as zero', () => {
  expect(compareVer('1.2', '1.2.0')).toBe(0);
});
