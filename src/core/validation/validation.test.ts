import { readNumber } from './measurementLimits';
import { isFoundIn, tidyCase, tidyCode, tidyDigits, tidyListedPhone, tidyPhone, tidyText } from './tidyText';
import { toWesternDigits } from './toWesternDigits';
import { validateEmail } from './validateEmail';
import { validateIdNum } from './validateIdNum';
import { validatePhoneNumber } from './validatePhoneNumber';

test('e-mail addresses', () => {
  const good = ['a@c.d', ' dana.levi+walk@mail.example.co.il ', '\u200fDana@Mail.com\u00a0'];
  const bad = ['ab@c', 'ab@a.b.c.d.e', 'ab.@c.d', 'ab@c-.d', '.ab@c.d', 'a b@c.d', '', null, 12];
  expect([...good, ...bad].filter(validateEmail)).toEqual(good);
});

const WAYS_TO_WRITE_A_PHONE = [
  '0501234567',
  '050-1234567',
  '050 123 4567',
  '(050) 123.45.67',
  '\u202a+972 50-123-4567\u202c',
  '+972 (0)50 1234567',
  '00972501234567',
  '972501234567',
  '501234567',
  '٠٥٠-١٢٣٤٥٦٧',
  '0501234567\n',
];

test('mobile numbers, as people and phones write them', () => {
  const bad = ['0401234567', '05012345678', '+447700900123', '050-123456a', '   ', 501234567, undefined];
  expect([...WAYS_TO_WRITE_A_PHONE, ...bad].filter(validatePhoneNumber)).toEqual(WAYS_TO_WRITE_A_PHONE);
  expect(new Set(WAYS_TO_WRITE_A_PHONE.map(tidyPhone))).toEqual(new Set(['0501234567']));
});

test('a phone number tidied at every key comes out the same', () => {
  const typeByKeys = (text: string) => text.split('').reduce((typed, key) => tidyPhone(typed + key), '');
  expect(new Set(WAYS_TO_WRITE_A_PHONE.map(typeByKeys))).toEqual(new Set(['0501234567']));
  expect(['+44 7700 900123', '+1 (972) 555-0123', '050-12x', '0'].map(typeByKeys)).toEqual([
    '+447700900123',
    '+19725550123',
    '05012',
    '0',
  ]);
});

test('what an organisation knows its people by is looked up as it was typed', () => {
  expect(['501 234-567', '0501234567', '+972 50-123-4567', '٠٥٠١٢٣٤٥٦٧'].map(tidyListedPhone)).toEqual([
    '501234567',
    '0501234567',
    '0501234567',
    '0501234567',
  ]);
  expect([' ٤٠٠١\u200f', 'A-٧'].map(tidyCode)).toEqual(['4001', 'A-7']);
});

test('identity numbers', () => {
  expect([' 12345678-2\u200e', '12', '1', '123456789012', '12a', '', null].map(validateIdNum)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
  expect(tidyDigits(' 12345678-2\u200e')).toBe('123456782');
});

test('a number typed on an Arabic keyboard', () => {
  expect(['٠٥٠-٩٨٧٦٥٤٣', '٧٠٫٥', 'מספר 7'].map(toWesternDigits)).toEqual(['050-9876543', '70.5', 'מספר 7']);
});

test('measurements, with a point or a comma', () => {
  expect(['71.5', '71,5', ' 71,5\u200f', '٧١٫٥', '71', 71.5].map(readNumber)).toEqual([
    71.5, 71.5, 71.5, 71.5, 71, 71.5,
  ]);
  expect(['', ' ', '0x46', '1,234.5', '-3', '7 1', null].map(readNumber)).toEqual(Array(7).fill(NaN));
});

test('texts lose the blanks and unseen marks around them, and keep those within', () => {
  expect(tidyText('\u200f  Morning\u200d walkers \u202c')).toBe('Morning\u200d walkers');
  expect(tidyText(' \u200e\u00a0\n')).toBe('');
  expect(tidyCase(' Dana@Mail.COM ')).toBe('dana@mail.com');
});

test.each([
  ['Tel Aviv', 'tel aviv ', true],
  ['צה"ל', 'צה״ל', true],
  ['צה״ל', 'צהל', true],
  ['רמת ז׳בוטינסקי', "ז'בוט", true],
  ["Children's books", 'children’s', true],
  ['אום אל-פחם', 'אום אל פחם', true],
  ['אום אל־פחם', 'אום אל - פחם', true],
  ['Port–au–Prince', 'au-prince', true],
  ['Curaçao', 'curac', true],
  ['أم الفحم', 'ام ال', true],
  ['Haifa', '', true],
  ['Haifa', ' "', true],
  ['Haifa', '-', true],
  ['Haifa', 'hai fa', false],
])('in %s a search for %s finds it: %s', (name, search, isFound) => {
  expect(isFoundIn(name, search)).toBe(isFound);
});
