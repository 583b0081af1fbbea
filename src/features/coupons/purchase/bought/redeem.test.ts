/*
 * Runs `redeem` and its helpers on coupons built by `getAfterPurchaseProps`, so filling the code
 * into the link is tested together with what the button does and says. What was handed over is
 * read back from the activity of the phone that `setUpApp` returns, and the mocked log shows
 * whether a missing link was reported.
 */
import { formatPhone } from '@/core/format/phone';
import { sendLog } from '@/core/logging/log';
import { setUpApp } from '@test/setUpApp';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import { getAfterPurchaseProps } from './afterPurchaseProps';
import { getButtonText, getTextBody, isOpenedByLink, redeem } from './redeem';

// Jest lifts this call above the imports, so `redeem` gets the mocked log too.
jest.mock('@/core/logging/log');

const { CODE, LINK, CODE_AND_LINK, CODE_AND_PHONE_CALL, DELIVERY, PICK_UP } = activationTypeCodes;
const SHOP = 'https://shop.example/';

// Each row holds a coupon, what the phone receives in order, and whether the button can do its
// job. A plain CODE coupon needs no link, hence true with an empty list. In links the code `A&B$`
// becomes `A%26B%24`, and only the first placeholder is filled; the clipboard gets it unencoded,
// before the link opens.
test.each([
  [{ activationType: CODE }, [], true],
  [{ activationType: LINK, externalLink: `${SHOP}<couponcode>/<couponcode>` }, [`${SHOP}A%26B%24/<couponcode>`], true],
  [{ activationType: LINK, externalLink: '<couponcode>', activationCode: `${SHOP}?a=1` }, [`${SHOP}?a=1`], true],
  [{ activationType: CODE_AND_LINK, externalLink: SHOP }, ['A&B$', SHOP], true],
  [
    { activationType: LINK, externalLink: 'www.shop.example/<couponcode>' },
    ['https://www.shop.example/A%26B%24'],
    true,
  ],
  [{ activationType: LINK, externalLink: 'whatsapp://send?phone=9725' }, ['whatsapp://send?phone=9725'], true],
  [{ activationType: CODE_AND_LINK, externalLink: 'tel:*2700' }, ['A&B$', 'tel:*2700'], true],
  [{ activationType: LINK, externalLink: '<couponcode>' }, [], false],
  [{ activationType: CODE_AND_LINK }, [], false],
  [{ activationType: DELIVERY }, [], false],
  [{ activationType: LINK, externalLink: `${SHOP}<couponcode>`, activationCode: '' }, [], false],
  [{ activationType: LINK, externalLink: 'intent://<couponcode>' }, [], false],
  [{ activationType: CODE_AND_PHONE_CALL, businessPhone: '*55-12#' }, ['tel:*5512%23'], true],
  [{ activationType: CODE_AND_PHONE_CALL }, [], false],
])(
  'using %j hands the phone %j and closes; without a link (%s) the button does not promise one',
  async (coupon, handed, hasLink) => {
    const { phone } = setUpApp();
    // Without this, calls logged by earlier rows could be counted in this one.
    jest.mocked(sendLog).mockClear();
    const onPressOk = jest.fn();
    // The row is spread last, so its own `activationCode` wins, even the empty one that leaves a
    // placeholder waiting.
    const props = getAfterPurchaseProps({ activationCode: 'A&B$', ...coupon });
    await redeem({ ...props, isVisible: true, onPressOk, onPressClose: jest.fn() });

    expect(phone.read().activity.map(({ detail }) => detail)).toEqual(handed);
    // The modal closes whether or not there was a link to open.
    expect(onPressOk).toHaveBeenCalledTimes(1);
    expect(sendLog).toHaveBeenCalledTimes(hasLink ? 0 : 1);
    if (!hasLink) expect(getButtonText(props)).toBe('Great, thanks');
    expect(JSON.stringify(jest.mocked(sendLog).mock.calls)).not.toMatch(/A(&|%26)B/);
  },
);

// No default code is added here. A placeholder without a code makes the link undefined, which is
// why the last row expects no text.
test.each([
  [{ activationType: CODE, activationCode: 'A&B$' }, 'Give this code to the business'],
  [{ activationType: CODE }, ''],
  [{ activationType: CODE_AND_LINK, externalLink: SHOP }, 'Your coupon is waiting on the site'],
  [{ activationType: CODE_AND_LINK, externalLink: `${SHOP}<couponcode>` }, ''],
])('%j tells only of the code or the site that it has: "%s"', (coupon, text) => {
  setUpApp();
  expect(getTextBody(getAfterPurchaseProps(coupon), undefined)).toBe(text);
});

// The last column is true when the code has to be read. `happy.birthday` equals its link but is
// not an address as it stands, so it stays readable. A CODE_AND_LINK coupon whose code is its own
// link counts as opened in MEROVA.
test.each([
  ['PENDRIX', { activationType: LINK, externalLink: SHOP }, false],
  ['PENDRIX', { activationType: LINK, externalLink: 'www.shop.example' }, false],
  ['PENDRIX', { activationType: LINK, externalLink: '<couponcode>' }, true],
  ['PENDRIX', { activationType: LINK, externalLink: '<couponcode>', activationCode: 'happy.birthday' }, true],
  ['PENDRIX', { activationType: LINK, externalLink: 'whatsapp://send?phone=9725' }, true],
  ['PENDRIX', { activationType: LINK, externalLink: 'tel:*2700', activationCode: 'tel:*2700' }, false],
  ['PENDRIX', { activationType: LINK }, true],
  ['PENDRIX', { activationType: CODE_AND_LINK, externalLink: SHOP }, true],
  ['MEROVA', { activationType: CODE_AND_LINK, externalLink: '<couponcode>' }, true],
  ['MEROVA', { activationType: CODE_AND_LINK, externalLink: SHOP, activationCode: SHOP }, false],
] as const)('in %s the code of %j is there to read: %s', (edition, coupon, isThere) => {
  setUpApp({ edition });
  // Negated, because the function tells when the code need not be read.
  expect(isOpenedByLink(getAfterPurchaseProps({ activationCode: 'GIFT.A7', ...coupon }))).toBe(!isThere);
});

// PICK_UP opens no link and has no case in the switch, so it reaches the default.
test('a type without a button text of its own gets the general one', () => {
  setUpApp();
  expect(getButtonText(getAfterPurchaseProps({ activationType: PICK_UP }))).toBe('Great, thanks');
});

// The hyphen goes in after three digits with a leading zero and after two without; a number that
// already has one is unchanged.
test.each([
  ['0521234567', '052-1234567'],
  ['052-1234567', '052-1234567'],
  ['521234567', '52-1234567'],
])('the phone %s shows as %s', (phone, shown) => expect(formatPhone(phone)).toBe(shown));
