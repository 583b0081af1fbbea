import { extraOf, extraWithoutSuccess, throwIfRefused } from './refusal';
import { whyFailed } from './whyFailed';

const withoutSuccess = JSON.parse('{ "extra": 3 }');
const refusal = { isSuccess: false, errorCode: 4 } as const;

test('only a word of success makes what an answer brings count', () => {
  expect(extraOf({ isSuccess: true, extra: 3 })).toBe(3);
  for (const answer of [refusal, { ...refusal, extra: 3 }, withoutSuccess]) {
    expect(() => extraOf(answer)).toThrow('refused');
  }
});

test('an answer that counts by what it brings needs no word of success, but must bring something', () => {
  expect([withoutSuccess, { ...refusal, extra: 3 }].map(extraWithoutSuccess)).toEqual([3, 3]);
  expect(() => extraWithoutSuccess(refusal)).toThrow('4');
  expect(() => extraWithoutSuccess(JSON.parse('{}'))).toThrow('refused');
});

test('a report is only undone by a refusal', () => {
  expect([null, {}].map(throwIfRefused)).toEqual([undefined, undefined]);
  expect(() => throwIfRefused(refusal)).toThrow('4');
});

test('an answer without a word is no refusal, which the user could do nothing about', () => {
  const reasonFor = (answer: object) => {
    const load = Promise.resolve(JSON.parse(JSON.stringify(answer))).then(extraOf);
    return load.catch(whyFailed);
  };
  return expect(Promise.all([reasonFor({}), reasonFor(refusal)])).resolves.toEqual(['ourFault', 'refused']);
});
