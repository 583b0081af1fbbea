import { setUpApp } from '@test/setUpApp';
import { getSupportLink } from './supportLink';

test.each([
  ['help@example.com', /^mailto:help@example\.com$/],
  ['mailto:help@example.com?subject=Down', /^mailto:help@example\.com\?subject=Down$/],
  ['https://example.com/status', /^https:\/\/example\.com\/status$/],
  ['tel:0500000000', /^mailto:.*subject=Support%20request/],
  ['http://example.com', /^mailto:.*subject=Support%20request/],
  [undefined, /^mailto:.*subject=Support%20request/],
])('the support contact %s opens %s', (supportEmail, link) => {
  setUpApp();
  expect(getSupportLink(supportEmail)).toMatch(link);
});
