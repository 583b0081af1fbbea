import * as log from '@/core/logging/log';
import { links } from '@/platform/links';
import { formatExternalLink, getMailLink, getPhoneLink, getWhatsAppChatLink, getWhatsAppShareLink } from './buildLinks';
import { openLink, openWebLink } from './openLink';

jest.useFakeTimers();
const aSecondLater = () => jest.advanceTimersByTime(1000);

beforeEach(aSecondLater);
afterEach(() => jest.restoreAllMocks());

test.each([
  [' HTTPS://shop.example/a?b=c ', true, true],
  ['mailto:help@example.com', true, false],
  ['tel:*2700', true, false],
  ['whatsapp://send?text=hi', true, false],
  ['javascript:alert(1)//https://a.example', false, false],
  ['file:///data/secrets', false, false],
  ['intent://scan#Intent;end', false, false],
  ['www.shop.example', true, true],
  ['shop.co.il:8080/a?b=c', true, true],
  ['help@shop.example', false, false],
  ['GIFT.A7', false, false],
  ['4821-7730', false, false],
  ['tel:', false, false],
  [undefined, false, false],
])('%p: opens %p, as a web page %p', async (link, opens, opensAsPage) => {
  const open = jest.spyOn(links, 'open');
  expect(await openLink(link)).toBe(opens);
  aSecondLater();
  expect(await openWebLink(link)).toBe(opensAsPage);
  expect(open).toHaveBeenCalledTimes(Number(opens) + Number(opensAsPage));
});

test('two quick taps open a link once, and a later one opens it again', async () => {
  const open = jest.spyOn(links, 'open');
  const tap = () => openLink('https://shop.example');
  expect(await Promise.all([tap(), tap()])).toEqual([true, true]);
  expect(open).toHaveBeenCalledTimes(1);
  aSecondLater();
  await tap();
  expect(open).toHaveBeenCalledTimes(2);
});

test('a link that fails to open is logged without its content', async () => {
  const sendLog = jest.spyOn(log, 'sendLog');
  jest.spyOn(links, 'open').mockImplementation((url) => Promise.reject(new Error(`Cannot open ${url}`)));
  expect(await openLink('https://a.example/?code=GIFT-7')).toBe(false);
  expect(sendLog).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(sendLog.mock.calls)).not.toContain('GIFT-7');
});

test.each([
  [getPhoneLink(' +972 (3) 555-0100'), 'tel:+97235550100'],
  [getPhoneLink('03-555.0142,204;1#'), 'tel:035550142,204;1%23'],
  [getPhoneLink('1?x=2&y'), 'tel:1%3Fx%3D2%26y'],
  [getPhoneLink('*2700'), 'tel:*2700'],
  [getPhoneLink('none'), undefined],
  [getWhatsAppChatLink('+972 50-0000000&text=x'), 'whatsapp://send?phone=972500000000'],
  [getWhatsAppChatLink(null), undefined],
  [getWhatsAppShareLink('R&D #1'), 'whatsapp://send?text=R%26D%20%231'],
  [getMailLink({ to: 'a+1@x.io,b@x.io' }), 'mailto:a+1@x.io,b@x.io'],
  [
    getMailLink({ to: 'a@x.io?bcc=c', cc: 'd&e\n', subject: 'a & ב' }),
    'mailto:a@x.io%3Fbcc%3Dc?cc=d%26e%0A&subject=a%20%26%20%D7%91',
  ],
])('values cannot change a link: %p', (link, expected) => {
  expect(link).toBe(expected);
});

test.each([
  ['httpshop.example', false, 'https://httpshop.example'],
  ['HTTP://shop.example', false, 'HTTP://shop.example'],
  ['+972 3-555 0001', true, 'tel:+97235550001'],
])('the contact %s opens as an address', (link, isPhone, address) => {
  expect(formatExternalLink(link, isPhone)).toBe(address);
});
