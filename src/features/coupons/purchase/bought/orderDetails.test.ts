/*
 * Checks how `getOrderDetails` joins an address into one line in different languages. `setUpApp`
 * runs first in each test, since the language is read while the line is built.
 */
import { setUpApp } from '@test/setUpApp';
import { getOrderDetails } from './orderDetails';

test('a street abroad keeps its number in front in a Hebrew summary', () => {
  setUpApp({ language: 'he' });
  const details = getOrderDetails({ address: '12 Market Street, Manchester', apartment: '4', country: 'בריטניה' });
  expect(details.map(({ text }) => text)).toContain('\u206812 Market Street, Manchester\u2069, דירה 4, בריטניה');
});

// The first address gets its country appended and the second already ends with it, so both give
// one text. The apartment "0" is dropped.
test.each(['12 Market Street, Manchester', '12 Market Street, Manchester, UK'])(
  'the house abroad at "%s" is shown without an apartment, and with its country once',
  (address) => {
    setUpApp();
    const details = getOrderDetails({ address, apartment: '0', country: 'UK' });
    expect(details.map(({ text }) => text)).toContain('12 Market Street, Manchester, UK');
  },
);

test('an Arabic address has Arabic commas', () => {
  setUpApp({ language: 'ar' });
  const details = getOrderDetails({ city: 'حيفا', country: 'إسرائيل' });
  expect(details.map(({ text }) => text)).toContain('حيفا، إسرائيل');
});
