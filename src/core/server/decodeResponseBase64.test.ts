import { decodeResponseBase64 } from './decodeResponseBase64';

test('decodes a Base64 answer and passes any other on', () => {
  const answer = { isSuccess: false, errorCode: 4 };
  expect(decodeResponseBase64(btoa(JSON.stringify(answer)))).toEqual(answer);
  expect(decodeResponseBase64(answer)).toBe(answer);
  expect(decodeResponseBase64('')).toBe('');
  expect(() => decodeResponseBase64(btoa('<html>'))).toThrow();
});
