import { isTypedAnew, readCode, readPhone } from './codeCells';

test.each([
  ['12', '123', '123'],
  ['123456', '1234567', '123456'],
  ['', '12 ٣٤-567', '123456'],
  ['99', '99123456', '123456'],
  ['999999', 'Your code: 123456', '123456'],
])('cells that hold "%s" and get "%s" show %s', (held, text, code) => expect(readCode(text, held, 6)).toBe(code));

/** Types each key behind what the row then holds, and gives the numbers that would be sent. */
function typePhone(opening: string, keys: string | string[]) {
  let phone = opening;
  let kept = phone.length;
  const sent: string[] = [];
  for (const key of keys) {
    phone = readPhone(phone + key, phone, 10, kept);
    kept = Math.min(kept, phone.length);
    if (phone.length === 10 && !isTypedAnew(phone, kept)) sent.push(phone);
  }
  return { phone, sent };
}

test.each([
  ['05', '21234567', '0521234567', true],
  ['05', '0521234567', '0521234567', true],
  ['05212', '0529999999', '0529999999', true],
  // This may be a whole number without its end.
  ['05', '05212345', '0505212345', false],
  ['0500000000', '0521234567', '0521234567', true],
  ['05', ['+972 52-123-4567'], '0521234567', true],
  ['', '٠٥٢١٢٣٤٥٦٧', '0521234567', true],
])('behind "%s" the keys %j give %s, sent by itself: %s', (opening, keys, phone, isSent) =>
  expect(typePhone(opening, keys)).toEqual({ phone, sent: isSent ? [phone] : [] }),
);
