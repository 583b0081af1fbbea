import { sendLog } from '@/core/logging/log';
import { KESTRANE_SEGMENT_ID, MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoFields } from '@/core/user/userInfo';
import type { TextTable } from '@/resources/texts/types';
import { createRootStore } from '@/shell/RootStore';
import { fillPlaceholders } from './placeholders';
import { t } from './t';

jest.mock('@/core/logging/log');
jest.mock('@/resources/texts/all', () => {
  const table: TextTable = {
    'Common:OK': { he: 'he', en: 'en', ar: '' },
    'Common:Ops': {
      he: { male: { default: 'his', merova: 'his merova', pendrix: 'his pendrix' }, female: 'her', other: '' },
      en: '',
      ar: '',
    },
  };
  return { textTables: [table] };
});

const signIn = (user: Partial<UserInfoFields>) => Object.assign(createRootStore().userInfoStore, user);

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

test('logs a missing text and shows nothing', () => {
  signIn({ language: 'he', genderText: 'other' });
  expect(t('Common:Ops', { coins: 3 })).toBe('');
  const extra = { key: 'Common:Ops', language: 'he', parameters: { coins: 3 } };
  expect(sendLog).toHaveBeenLastCalledWith('translation missing', null, extra, 'error', false, 'translation');
});

test.each([
  ['{{Name}} and {{name}}', { name: 'Dana' }, 'Dana and Dana'],
  ['{{a}}|{{b}}|{{c}}|{{d}}', { a: 0, b: '', c: undefined, d: NaN }, '0||---|---'],
  ['{{a}} {{unknown}}', { a: '{{b}} $&', b: 'no' }, '{{b}} $& {{unknown}}'],
])('fills %s', (text, parameters, filled) => {
  expect(fillPlaceholders(text, parameters)).toBe(filled);
});
