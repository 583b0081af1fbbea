/*
 * Runs the gift code store against the test server that setUpApp gives, and checks the refusal
 * texts from a table. The store tests type a code, await send.run() and then compare what the
 * server was called with, what the store shows and the balance. The balance starts at 1250 and
 * GIFT100 adds 100, so 1350 means that the gift arrived exactly once.
 */
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { showToast } from '@/core/toast/showToast';
import { setProps } from '@/core/user/setProps';
import { isStaying } from '@/navigation/stayHere';
import { setUpApp } from '@test/setUpApp';
import { convertErrorCodeToMessage } from './convertErrorCodeToMessage';
import { StoreGiftCode } from './StoreGiftCode';

jest.mock('@/core/toast/showToast');

const ACTIVATE = 'screens/giftCode/activateGiftCode';

// Code 2 has a text of ours, which wins over the server's. Codes 11 and 14 have none, and the
// empty server text of 14 falls through to the general one. The text of 12 depends on the segment.
test.each([
  [2, 'From the server', /don’t know this code/],
  [11, 'From the server', /^From the server$/],
  [14, '', /couldn’t activate/],
  [12, undefined, /new Tuslan members/],
])('code %i with the server’s text "%s" reads %s', (errorCode, fallbackErrorFromServer, text) => {
  setUpApp();
  const failure = { errorCode, extra: { fallbackErrorFromServer }, segmentId: TUSLAN_APP_SEGMENT_ID };
  expect(convertErrorCodeToMessage(failure)).toMatch(text);
});

test('a code that was activated is never shown as refused, even if the answer does not say what it gave', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGiftCode(rootStore);
  server.replace(ACTIVATE, { isSuccess: true, extra: undefined });
  // The Arabic digits must reach the server as 100.
  store.setGiftCode('GIFT١٠٠');
  await store.send.run();
  expect(server.callsTo(ACTIVATE)).toEqual([{ giftCode: 'GIFT100' }]);
  expect(store).toMatchObject({ gift: {}, errorText: null, giftCode: '' });
  expect(rootStore.userInfoStore.coinsTotal).toBe(1250);
});

test('a gift’s coins are in the balance, also when the answer names them alone', async () => {
  const { rootStore, server, member } = setUpApp();
  rootStore.lifecycleHooks.reloadHome = () => rootStore.userInfoStore.setCoinsTotal(member.coinsTotal);
  // The answer keeps coins but loses coinsTotal, so the store has to fetch the balance itself.
  server.amend(ACTIVATE, (answer) => answer.isSuccess && delete answer.extra?.coinsTotal);
  const store = new StoreGiftCode(rootStore);
  store.setGiftCode('GIFT100');
  await store.send.run();
  expect(rootStore.userInfoStore.coinsTotal).toBe(1350);
});

test('an empty code is not sent, a failed call keeps the code, and a double tap activates once', async () => {
  const { rootStore, server } = setUpApp();
  const store = new StoreGiftCode(rootStore);
  store.setGiftCode('  ');
  await store.send.run();
  expect(store.inputError).toBe(t('giftCode:giftCodeError.emptyCode'));

  store.setGiftCode('GIFT100 ');
  server.fail(ACTIVATE);
  await store.send.run();
  expect(showToast).toHaveBeenLastCalledWith(t('giftCode:giftCodeError.default'), 'error');

  server.restore(ACTIVATE);
  const taps = [store.send.run(), store.send.run()];
  expect(isStaying()).toBe(true);
  await Promise.all(taps);
  // One call is the failed try and one comes from the two taps together; a second activation would
  // make three.
  expect(server.callsTo(ACTIVATE)).toEqual([{ giftCode: 'GIFT100' }, { giftCode: 'GIFT100' }]);
  expect(rootStore.userInfoStore.coinsTotal).toBe(1350);
});

test.each([
  ['gift100', 'is the user’s', null],
  ['GIFT1000', 'does not exist', /don’t know this code/],
])('after a lost answer, while coins came in, the code %s %s', async (giftCode, _case, errorText) => {
  const { rootStore, server, member } = setUpApp();
  rootStore.lifecycleHooks.reloadHome = async () => setProps({ coinsTotal: member.coinsTotal }, rootStore);
  const store = new StoreGiftCode(rootStore);
  store.setGiftCode(giftCode);
  server.loseAnswer(ACTIVATE);
  await store.send.run();
  expect(showToast).toHaveBeenLastCalledWith(t('giftCode:giftCodeError.noAnswer'), 'error', true);
  server.restore(ACTIVATE);
  // These 12 coins are no gift. They raise the balance for GIFT1000 too, so a higher balance alone
  // must not turn a refusal into a success.
  member.coinsTotal += 12;

  await store.send.run();
  if (errorText) {
    expect(store).toMatchObject({ gift: undefined, errorText: expect.stringMatching(errorText) });
    return;
  }
  // The coins that came in may be more than the gift.
  expect(store).toMatchObject({ gift: {}, errorText: null, giftCode: '' });

  store.closePopup();
  store.setGiftCode(giftCode);
  // Accepting the gift cleared the record of the lost answer, so the same refusal is now shown as
  // an error.
  await store.send.run();
  expect(store.errorText).toBe(t('giftCode:giftCodeError.codeGiftHasBeenUsed'));
});
