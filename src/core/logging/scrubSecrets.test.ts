import { AxiosError, AxiosHeaders } from 'axios';
import { scrubSecrets } from './scrubSecrets';

const config = {
  url: 'https://api.test/login',
  data: '{"password":"hunter2"}',
  headers: new AxiosHeaders({ Authorization: 'hunter2' }),
};

test.each([
  ['nested fields', { users: [{ token: 'hunter2', chatToken: 'hunter2', newPassword: 'hunter2' }] }],
  ['a one-time code', { otpCode: 'hunter2' }],
  ['card fields', { cardNumber: 'hunter2', cvv: 'hunter2' }],
  ['a header in a text', 'sent Bearer hunter2'],
  ['a query', 'https://a.test/?id=1&password=hunter2'],
  ['a join link', 'pendrixapp://joingroup?hunter2'],
  ['JSON text', JSON.stringify({ password: 'a" hunter2' })],
  ['an HTTP error', { error: new AxiosError('Failed', 'ERR', config) }],
  ['a card number in a text', 'paid with 4580 1234 5678 9012'],
])('removes the secret from %s', (_case, value) => {
  expect(JSON.stringify(scrubSecrets(value))).not.toMatch(/hunter2|4580/);
});

test('keeps what helps to find a fault', () => {
  const record = { errorCode: 3, hasToken: true, token: null, text: 'at 1798281234567, 32.080912345678912, id=7' };
  expect(scrubSecrets(record)).toEqual(record);
});

test('turns a cycle into plain JSON', () => {
  const store: Record<string, unknown> = { name: 'home' };
  store.self = store;
  expect(scrubSecrets(store)).toEqual({ name: 'home', self: '[nested]' });
});
