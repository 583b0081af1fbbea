import { decodeResponseBase64 } from './decodeResponseBase64';

test('decodes a Base64 answer and passes any other on', () => {
  const answer = { isSuccess: false, errorCode: 4, name: 'נועה ليفي' };
  expect(decodeResponseBase64(Buffer.from(JSON.stringify(answer)).toString('base64'))).toEqual(answer);
  expect(decodeResponseBase64(answer)).toBe(answer);
  expect(decodeResponseBase64('')).toBe('');
  expect(() => decodeResponseBase64(btoa('<html>'))).toThrow();
});
