// Patterns use the tokens that the server uses in a segment's `dateFormat`: D day, M month, Y year, H hour, m minute,
// s second, Z zone offset, dddd weekday.
export const DATE_FORMAT = 'DD.MM.YYYY';
export const DATE_FORMAT_DB = 'YYYY-MM-DD';
export const DATE_FORMAT_DB_WITH_TIME_Z = 'YYYY-MM-DDTHH:mm:ssZ';
export const DATE_FORMAT_HOUR = 'HH:mm';
export const DAY_FULL_DATE_DOT_SHORT_YEAR = 'DD.MM.YY';
export const DAY_FULL_DATE_SLASH = 'DD/MM/YYYY';
export const DAY_WITH_TIME_AT_DAY_BACKSLASH = 'DD/MM/YYYY HH:mm';
export const DAY_WITHOUT_YEAR_SLASH = 'DD/MM';

// Longest first, since the first that matches wins.
const LUXON_TOKENS: Record<string, string> = {
  YYYY: 'yyyy',
  YY: 'yy',
  MMMM: 'MMMM',
  MMM: 'MMM',
  MM: 'MM',
  M: 'M',
  DD: 'dd',
  D: 'd',
  dddd: 'cccc',
  ddd: 'ccc',
  HH: 'HH',
  H: 'H',
  hh: 'hh',
  h: 'h',
  mm: 'mm',
  ss: 'ss',
  A: 'a',
  Z: 'ZZ',
};
const TOKEN_OR_LETTER = new RegExp(`${Object.keys(LUXON_TOKENS).join('|')}|[A-Za-z]`, 'g');

/** Rewrites a pattern in Luxon's tokens. A letter that is no token, or a name that `nameOf` gives, stands for itself. */
export function toLuxonPattern(pattern: string, nameOf?: (token: string) => string | undefined): string {
  const toLuxon = (token: string) => {
    const name = nameOf?.(token);
    return name === undefined ? (LUXON_TOKENS[token] ?? `'${token}'`) : `'${name}'`;
  };
  return pattern.replace(TOKEN_OR_LETTER, toLuxon).replaceAll("''", '');
}
