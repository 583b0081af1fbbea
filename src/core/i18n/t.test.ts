/*
 * Checks how `t` picks a wording by language, gender, segment and count, and how
 * `fillPlaceholders` puts values and counted nouns into a text. Tests of `t` read a small table
 * that replaces the app's texts, and take language and gender from a signed-in user unless the
 * call names a language. Tests of `fillPlaceholders` pass text and language directly and need no
 * user; their nouns come from the app's own `countedNouns`.
 */
import { sendLog } from '@/core/logging/log';
import { KESTRANE_SEGMENT_ID, MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoFields } from '@/core/user/userInfo';
import type { TextTable } from '@/resources/texts/types';
import { createRootStore } from '@/shell/RootStore';
import type { Language } from './languages';
import { fillPlaceholders } from './placeholders';
import { t } from './t';

jest.mock('@/core/logging/log');
// Jest lifts this call above the imports, so the table is built inside the factory, where it needs
// no constant of this module.
jest.mock('@/resources/texts/all', () => {
  const table: TextTable = {
    'Common:OK': { he: 'he', en: 'en', ar: '' },
    'Common:Ops': {
      he: { male: { default: 'his', merova: 'his merova', pendrix: 'his pendrix' }, female: 'her', other: '' },
      en: '',
      ar: '',
    },
    'Common:Error': { he: '₪{{sum}} ב־₪{{sum}}', en: '', ar: '₪{{sum}} مقابل ₪{{sum}}\n{{name}}' },
    'appAlert:error': {
      he: 'he',
      en: {
        male: { default: 'all', merova: { by: 'members', one: '{{members}} walks', other: '{{members}} walk' } },
        female: 'her',
        other: 'their',
      },
      ar: '',
    },
  };
  return { textTables: [() => table] };
});

const signIn = (user: Partial<UserInfoFields>) => Object.assign(createRootStore().userInfoStore, user);

// A null segment and an omitted one differ: null picks the "pendrix" wording, while no id picks
// the default. The female wording is a plain string, so the segment has no say in it.
test.each<[string, Partial<UserInfoFields>, Parameters<typeof t>, string]>([
  ["the user's language", { language: 'en' }, ['Common:OK'], 'en'],
  ['the language asked for', { language: 'he' }, ['Common:OK', null, undefined, 'en'], 'en'],
  ['Hebrew for an unknown language', { language: 'en' }, ['Common:OK', null, undefined, 'fr'], 'he'],
  ['Hebrew for an untranslated text', { language: 'ar' }, ['Common:OK'], 'he'],
  ['the male default for an unknown user', {}, ['Common:Ops'], 'his'],
  ["the user's gender", { genderText: 'female' }, ['Common:Ops', null, MEROVA_SEGMENT_ID], 'her'],
  ["the segment's wording", {}, ['Common:Ops', null, MEROVA_SEGMENT_ID], 'his merova'],
  ['the default for a segment without one', {}, ['Common:Ops', null, KESTRANE_SEGMENT_ID], 'his'],
  ['the wording of users without a segment', {}, ['Common:Ops', null, null], 'his pendrix'],
])('gives %s', (_case, user, call, text) => {
  signIn(user);
  expect(t(...call)).toBe(text);
});

// One and two are told in words, and the joiner before the placeholder goes with the digits.
// Arabic goes by the last two digits: 1,250 leaves 50 and takes the form of 11, while 100 leaves 0
// and takes that of 0. With "of", its dual ends in ين.
test.each<[Language, string, string[]]>([
  ['he', 'ב־{{n:days}}', ['ב־0 ימים', 'ביום אחד', 'ביומיים', 'ב־3 ימים', 'ב־11 ימים', 'ב־100 ימים', 'ב־1,250 ימים']],
  ['en', '{{n:days}}', ['0 days', '1 day', '2 days', '3 days', '11 days', '100 days', '1,250 days']],
  ['ar', '{{n:days}}', ['0 يوم', 'يوم واحد', 'يومان', '3 أيام', '11 يومًا', '100 يوم', '1,250 يومًا']],
  [
    'ar',
    'بـ{{n:of coins}}',
    ['بـ0 عملة', 'بعملة واحدة', 'بعملتين', 'بـ3 عملات', 'بـ11 عملة', 'بـ100 عملة', 'بـ1,250 عملة'],
  ],
])('counts in %s: %s', (language, text, counted) => {
  const counts = [0, 1, 2, '3', 11, 100, '1,250'];
  expect(counts.map((n) => fillPlaceholders(text, { n }, language))).toEqual(counted);
  // Half an hour is singular in Hebrew, but a count that starts with 0 keeps its digits instead of
  // turning into words.
  expect(fillPlaceholders('{{n:hours}}', { n: '0.5' }, language)).toMatch(/^0\.5 (שעה|hours|ساعة)$/);
});

test('picks the form of a whole text, inside its gender and segment', () => {
  signIn({ language: 'en' });
  const say = (members: number | string) => t('appAlert:error', { members }, MEROVA_SEGMENT_ID);
  // The entry's `by` names the parameter that is counted. Two has no wording of its own here and
  // falls back to `other`.
  expect([1, 2, '1,000'].map(say)).toEqual(['1 walks', '2 walk', '1,000 walk']);
  expect(t('appAlert:error', { members: 1 })).toBe('all');
});

test('holds the shekel sign on the left of its sum among Arabic words', () => {
  const pay = (language: Language, name = '') => t('Common:Error', { sum: 12, name }, null, language);
  // The mark goes only before the second Arabic sign, since the first one opens the text.
  expect([pay('he'), pay('ar')]).toEqual(['₪12 ב־₪12', '₪12 مقابل \u200E₪12\n']);
  // The first letter gives a line, and a name that is set apart, their direction.
  expect(pay('ar', '₪50 خصم')).toMatch(/\n₪50 خصم$/);
  expect(pay('ar', '₪50 في FOX')).toMatch(/\n\u2068₪50 في FOX\u2069$/);
});

test('logs a missing text and shows nothing', () => {
  signIn({ language: 'he', genderText: 'other' });
  expect(t('Common:Ops', { coins: 3 })).toBe('');
  // `segmentId` is logged as undefined, which this matcher treats the same as a property left out.
  const extra = { key: 'Common:Ops', language: 'he', parameters: { coins: 3 } };
  expect(sendLog).toHaveBeenLastCalledWith('translation missing', null, extra, 'error', false, 'translation');
});

// A parameter that is present but unusable shows as "---", while a name with no parameter keeps
// its braces. Values go in once and literally, so "{{b}}" and "$&" inside one are not expanded.
test.each([
  ['{{Name}} and {{name}}', { name: 'דנה' }, 'דנה and דנה'],
  ['{{a}}|{{b}}|{{c}}|{{d}}', { a: 0, b: '', c: undefined, d: NaN }, '0||---|---'],
  ['{{n:steps}}', { n: 7500 }, '7,500 צעדים'],
  ['for {{n:steps}}, {{place}}!', { n: '', place: '' }, 'for צעדים,!'],
  ['{{a}} {{unknown}}', { a: '{{b}} $&', b: 'no' }, '{{b}} $& {{unknown}}'],
])('fills %s', (text, parameters, filled) => {
  expect(fillPlaceholders(text, parameters)).toBe(filled);
});

test('a Hebrew prefix is joined to a foreign name with a hyphen', () => {
  const at = (name: string) => fillPlaceholders('ב{{name}}', { name });
  // The hyphen depends on the first letter of a name that is set apart: the third name holds Latin
  // letters but opens with a Hebrew one, so it gets none.
  expect(['Orvex', 'אורבקס', 'קבוצת Orvex'].map(at)).toEqual([
    'ב־\u2068Orvex\u2069',
    'באורבקס',
    'ב\u2068קבוצת Orvex\u2069',
  ]);
});

test.each<[Language, string, string]>([
  ['en', 'צוות א׳', '\u2068צוות א׳\u2069: 5 people'],
  ['en', 'Team A', 'Team A: 5 people'],
  ['he', 'Team A+', '\u2068Team A+\u2069: 5 people'],
  ['ar', 'فريق 7', 'فريق 7: 5 people'],
])('in %s, "%s" runs in its own direction and leaves the rest of the sentence in order', (language, name, filled) => {
  // The placeholder's own name decides whether a value may be set apart: `name` matches
  // `HOLDS_NAME`, `code` does not.
  expect(fillPlaceholders('{{name}}: {{n}} people', { name, n: 5 }, language)).toBe(filled);
  // What is copied or read by a machine stays as it is.
  expect(fillPlaceholders('{{code}}', { code: name }, language)).toBe(name);
});
