import { textTables } from './all';
import type { TextEntry, TextTable } from './types';

const tables: readonly TextTable[] = textTables;
const texts = tables.flatMap((table) => Object.entries(table));

// The two lines of one sentence, which each direction of writing breaks in another place.
const SPLIT_SENTENCE = /^CorvenaOrg:Statistics\.improvement\.\d$/;
// Left to right, the screen draws the number before this text.
const REWARD_LINE = /^TrainingSelfRecordNew:\w+\.rewardDescription$/;

const wordingsOf = (entry: TextEntry): string[] =>
  typeof entry === 'string' ? [entry] : Object.values(entry).flatMap(wordingsOf);

function placeholdersOf(entry: TextEntry): string {
  const found = wordingsOf(entry).flatMap((wording) => wording.toLowerCase().match(/\{\{[^{}]+\}\}/g) ?? []);
  return [...new Set(found)].sort().join();
}

// Three words or more: shorter Latin texts are names ("Apple Watch") that no language translates.
const isLatinSentence = (wording: string) =>
  !/[\u0590-\u06ff]/.test(wording) && /[a-z]{2,}(\W+[a-z]{2,}){2}/i.test(wording.replace(/\{\{[^{}]+\}\}/g, ''));

const holds = (entry: TextEntry, letters: RegExp) => wordingsOf(entry).some((wording) => letters.test(wording));
const HEBREW = /[\u05d0-\u05ea]/;
const ARABIC = /[\u0621-\u064a]/;

// A language's own name, on its button, is the same in every language.
const isSameInAll = (he: TextEntry, en: TextEntry, ar: TextEntry) => he === en && en === ar;

test('no key is defined twice', () => {
  const keys = texts.map(([key]) => key).sort();
  expect(keys.filter((key, index) => key === keys[index - 1])).toEqual([]);
});

test.each<[string, (text: TextTable[string], key: string) => boolean]>([
  ['an empty wording', ({ he, en, ar }) => [he, en, ar].flatMap(wordingsOf).includes('')],
  [
    'other placeholders in another language',
    ({ he, en, ar }, key) =>
      !SPLIT_SENTENCE.test(key) && !REWARD_LINE.test(key) && new Set([he, en, ar].map(placeholdersOf)).size > 1,
  ],
  ['an untranslated sentence', ({ he, ar }) => [he, ar].flatMap(wordingsOf).some(isLatinSentence)],
  ['Arabic that is a copy', ({ he, en, ar }) => holds(he, HEBREW) && !holds(ar, ARABIC) && !isSameInAll(he, en, ar)],
  ['Hebrew in place of English', ({ en, ar }) => holds(en, HEBREW) && holds(ar, ARABIC)],
])('no text has %s', (_fault, hasFault) => {
  expect(texts.filter(([key, text]) => hasFault(text, key)).map(([key]) => key)).toEqual([]);
});
