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
  store.setGiftCode('GIFT100');
  await store.send.run();
  expect(store).toMatchObject({ gift: {}, errorText: null, giftCode: '' });
  expect(rootStore.userInfoStore.coinsTotal).toBe(1250);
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
  expect(server.callsTo(ACTIVATE)).toEqual([{ giftCode: 'GIFT100' }, { giftCode: 'GIFT100' }]);
  expect(rootStore.userInfoStore.coinsTotal).toBe(1350);
});

test.each([
  ['the balance tells', true],
  ['the second try tells', false],
])('a code whose answer was lost is not refused as used: %s', async (_case, isFoundOut) => {
  const { rootStore, server, member } = setUpApp();
  rootStore.lifecycleHooks.reloadHome = async () => setProps({ coinsTotal: member.coinsTotal }, rootStore);
  const store = new StoreGiftCode(rootStore);
  store.setGiftCode('GIFT100');
  server.loseAnswer(ACTIVATE);
  await store.send.run();
  expect(showToast).toHaveBeenLastCalledWith(t('giftCode:giftCodeError.noAnswer'), 'error', true);
  server.restore(ACTIVATE);

  await (isFoundOut ? store.findOut() : store.send.run());
  expect(store).toMatchObject({ gift: { coins: 100 }, errorText: null, giftCode: '' });

  store.closePopup();
  store.setGiftCode('GIFT100');
  await store.send.run();
  expect(store.errorText).toBe(t('giftCode:giftCodeError.codeGiftHasBeenUsed'));
});
