/*
 * Checks how an address is judged before a page loads: the host is the one a browser would go to,
 * whatever stands before an `@`, and only http and https addresses pass.
 */
import { originOf, toSafeSource } from './isolation';

test.each([
  ['https://Pay.Example.com:8443/page?a=1', 'https://pay.example.com:8443'],
  ['https://pay.example.com@evil.example/', 'https://evil.example'],
  ['https://evil.example\\@pay.example.com/', 'https://evil.example'],
  ['about:blank', undefined],
])('the origin of %s is %s', (address, origin) => {
  expect(originOf(address)).toBe(origin);
});

test.each(['javascript:alert(1)', 'file:///etc/hosts', 'data:text/html,hi', '/app/', '', undefined])(
  'the address %s is not loaded',
  (uri) => expect(toSafeSource({ uri })).toBeUndefined(),
);
