import { HOME_COUNTRY, joinPhone, readPhone, splitPhone } from './internationalPhone';

const BRITAIN = { code: 'GB', callingCode: '44' };
const CANADA = { code: 'CA', callingCode: '1' };

test.each([
  [HOME_COUNTRY, '0521234567', '0521234567'],
  [BRITAIN, '07700900123', '+447700900123'],
  [BRITAIN, '', ''],
])('in %o, "%s" is kept as "%s"', (country, digits, phone) => {
  expect(joinPhone(country, digits)).toBe(phone);
});

test.each([
  ['052-1234567', BRITAIN, 'IL', '0521234567'],
  ['+447700900123', HOME_COUNTRY, 'GB', '7700900123'],
  ['+12025550123', HOME_COUNTRY, 'US', '2025550123'],
  ['+12025550123', CANADA, 'CA', '2025550123'],
  ['', CANADA, 'CA', ''],
])('"%s" with %o chosen shows as %s %s', (phone, chosen, code, digits) => {
  expect(splitPhone(phone, chosen)).toMatchObject({ country: { code }, digits });
});

test.each([
  ['\u202a+972 52-123-4567\u202c', BRITAIN, 'IL', '0521234567'],
  ['052-123 4567', HOME_COUNTRY, 'IL', '0521234567'],
  ['+44 7700 900123', HOME_COUNTRY, 'GB', '7700900123'],
  ['(972) 555-0123', CANADA, 'CA', '9725550123'],
  ['+97', HOME_COUNTRY, undefined, undefined],
])('"%s" typed with %j chosen is read as %s %s', (text, chosen, code, digits) => {
  const typed = readPhone(text, chosen);
  expect([typed?.country.code, typed?.digits]).toEqual([code, digits]);
});
