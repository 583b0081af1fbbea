import { parseCountedNoun } from '@/core/i18n/placeholders';
import { textTables } from './all';
import { countedNouns } from './countedNouns';
import type { TextEntry, TextTable } from './types';

const texts = textTables.flatMap((getTable) => Object.entries<TextTable[string]>(getTable()));

// The two lines of one sentence, which each direction of writing breaks in another place.
const SPLIT_SENTENCE = /^CorvenaOrg:Statistics\.improvement\.\d$/;
// Left to right, the screen draws the number before this text.
const REWARD_LINE = /^TrainingSelfRecordNew:\w+\.rewardDescription$/;
// Arabic's unit holds the number too: "3 أيام", "يومين".
const CHALLENGE_GOAL = /^MerovaChallenge:(unitOfTime|\w+\.definitionText)\./;
const DIFFERING = [SPLIT_SENTENCE, REWARD_LINE, CHALLENGE_GOAL];

const wordingsOf = (entry: TextEntry): string[] =>
  typeof entry === 'string'
    ? [entry]
    : Object.entries(entry).flatMap(([name, part]) => (name === 'by' ? [] : wordingsOf(part)));

const isCounted = (entry: TextEntry): boolean =>
  typeof entry === 'object' && ('by' in entry || Object.values(entry).some(isCounted));

const namesIn = (wording: string) => Array.from(wording.matchAll(/\{\{([^{}]+)\}\}/g), ([, name = '']) => name);

// The number of a noun alone is drawn by the screen.
function placeholdersOf(entry: TextEntry): string {
  const names = wordingsOf(entry)
    .flatMap(namesIn)
    .filter((name) => !parseCountedNoun(name)?.isNounAlone)
    .map((name) => (parseCountedNoun(name)?.name ?? name).toLowerCase());
  return [...new Set(names)].sort().join();
}

// Three words or more: shorter Latin texts are names ("Apple Watch") that no language translates.
const isLatinSentence = (wording: string) =>
  !/[\u0590-\u06ff]/.test(wording) && /[a-z]{2,}(\W+[a-z]{2,}){2}/i.test(wording.replace(/\{\{[^{}]+\}\}/g, ''));

const holds = (entry: TextEntry, letters: RegExp) => wordingsOf(entry).some((wording) => letters.test(wording));
const HEBREW = /[\u05d0-\u05ea]/;
const ARABIC = /[\u0621-\u064a]|\{\{\w+(:| by )/;

const hasUnknownNoun = (entry: TextEntry) =>
  wordingsOf(entry)
    .flatMap(namesIn)
    .some((name) => /\W/.test(name) && !countedNouns[parseCountedNoun(name)?.noun ?? '']);

// "{{days}} days" reads "1 days" on the first day.
const fixedPlurals = new RegExp(
  `\\{\\{\\w+\\}\\} (من ال|(${Object.values(countedNouns)
    .flatMap(({ he, en, ar }) => [he.other, en.other, ar.few, ar.many ?? ar.other, ar.other])
    .join('|')})(?![\\w\u05d0-\u064a]))`,
);
const hasFixedPlural = (entry: TextEntry) =>
  !isCounted(entry) && wordingsOf(entry).some((wording) => fixedPlurals.test(wording));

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
      !DIFFERING.some((keys) => keys.test(key)) && new Set([he, en, ar].map(placeholdersOf)).size > 1,
  ],
  ['an untranslated sentence', ({ he, ar }) => [he, ar].flatMap(wordingsOf).some(isLatinSentence)],
  ['Arabic that is a copy', ({ he, en, ar }) => holds(he, HEBREW) && !holds(ar, ARABIC) && !isSameInAll(he, en, ar)],
  ['an unknown counted noun', ({ he, en, ar }) => [he, en, ar].some(hasUnknownNoun)],
  ['one plural for every count', ({ he, en, ar }) => [he, en, ar].some(hasFixedPlural)],
  ['Hebrew in place of English', ({ en, ar }) => holds(en, HEBREW) && holds(ar, ARABIC)],
])('no text has %s', (_fault, hasFault) => {
  expect(texts.filter(([key, text]) => hasFault(text, key)).map(([key]) => key)).toEqual([]);
});
