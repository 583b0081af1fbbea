import { setUpApp } from '@test/setUpApp';
import { formatMinutesToDisplay } from '../confirm/confirmationTexts';
import { getWarningsText } from '../getWarningsText';
import { splitAnchors } from './splitAnchors';

beforeEach(() => void setUpApp());

test('each anchor is cut on its own, only web, mail or phone addresses become links, and no line is empty', () => {
  const source =
    'See <a href="https://a.example?x=1&amp;y=2">A</a> or <a id="b" href="tel:123">B</a><a href="intent://c">C</a>\n';
  expect(splitAnchors(source)).toEqual([
    { text: 'See ' },
    { text: 'A', href: 'https://a.example?x=1&y=2' },
    { text: ' or ' },
    { text: 'B', href: 'tel:123' },
    { text: 'C' },
  ]);
});

test('warnings keep to their place and their order, the unsorted last', () => {
  const warning = (text: string, sort?: number) => ({ name: 'FREE_TEXT', text, sort, isShowInConfirm: true });
  const warnings = [
    warning('last'),
    warning('second', 2),
    warning('first', 0),
    { ...warning('elsewhere'), isShowInConfirm: false },
    { ...warning('unknown'), name: 'NEWER' },
  ];
  expect(getWarningsText(warnings, 'isShowInConfirm')).toEqual(['first', 'second', 'last']);
});

test.each([
  [59, '59 minutes'],
  [60, 'one hour'],
  [90, '2 hours'],
  [120, 'two hours'],
  [1439, '24 hours'],
  [1440, 'one day'],
  [2160, '2 days'],
  [2880, 'two days'],
])('%i minutes are %s', (minutes, text) => expect(formatMinutesToDisplay(minutes)).toBe(text));
