// Arabic keyboards type their own digits, which lie in order from this code point, and their own decimal point.
const ARABIC_ZERO = 0x660;
const ARABIC_POINT = '٫';

/** A typed number with the digits that the server, and our own rules, can read. */
export const toWesternDigits = (text: string) =>
  text.replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - ARABIC_ZERO)).replace(ARABIC_POINT, '.');
