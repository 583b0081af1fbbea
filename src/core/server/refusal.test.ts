import { extraOf } from './refusal';

test('a payload need not come with a word of success, but nothing at all is no success', () => {
  const answer = JSON.parse('{}');
  expect(extraOf({ extra: 3 })).toBe(3);
  expect(extraOf({ isSuccess: true, extra: undefined })).toBeUndefined();
  expect(() => extraOf(answer)).toThrow('refused');
  expect(() => extraOf({ isSuccess: false, errorCode: 4, extra: 3 })).toThrow('4');
});
