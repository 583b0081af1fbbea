import { toWesternDigits } from './toWesternDigits';
import { validateEmail } from './validateEmail';
import { validatePhoneNumber } from './validatePhoneNumber';

test('e-mail addresses', () => {
  const good = ['ab@c.d', ' dana.levi+walk@mail.example.co.il '];
  const bad = ['a@c.d', 'ab@c', 'ab@a.b.c.d.e', 'ab.@c.d', 'ab@c-.d', '.ab@c.d', 'a b@c.d', '', null, 12];
  expect([...good, ...bad].filter(validateEmail)).toEqual(good);
});

test('mobile numbers', () => {
  const good = ['0501234567', '050-1234567', '501234567'];
  const bad = ['0401234567', '05012345678', '050 1234567', '+972501234567', '0501234567\n', 501234567, undefined];
  expect([...good, ...bad].filter(validatePhoneNumber)).toEqual(good);
});

test('a number typed on an Arabic keyboard', () => {
  expect(['٠٥٠-٩٨٧٦٥٤٣', '٧٠٫٥', 'מספר 7'].map(toWesternDigits)).toEqual(['050-9876543', '70.5', 'מספר 7']);
});
