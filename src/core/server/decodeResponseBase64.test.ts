import { decodeResponseBase64 } from './decodeResponseBase64';

const encode = (answer: object) => Buffer.from(JSON.stringify(answer)).toString('base64');

test('decodes a Base64 answer and passes any other on', () => {
  const answer = { isSuccess: false, errorCode: 4, name: 'נועה ليفي' };
  expect(decodeResponseBase64(encode(answer))).toEqual(answer);
  // Registering with a null would undo what the organisation's check has found out.
  expect(decodeResponseBase64(encode({ ...answer, errorCode: '4', idNum: null }))).toEqual(answer);
  expect(decodeResponseBase64(answer)).toBe(answer);
  expect(decodeResponseBase64('')).toBe('');
  expect(() => decodeResponseBase64(btoa('<html>'))).toThrow();
});
