import { savedCardOf } from '@devserver/features/payments/cardHandlers';
import { setUpApp } from '@test/setUpApp';
import { StoreCreditCards } from './StoreCreditCards';

jest.mock('@/core/toast/showToast');

test('a card that the server would not delete stays', async () => {
  const { server, member } = setUpApp();
  savedCardOf(member).lastFourDigits = '4242';
  server.replace('screens/creditCards/deleteCreditCard', { isSuccess: false, errorCode: 1 });
  const store = new StoreCreditCards();
  await store.load.run();
  await store.deleteCreditCard.run();
  expect(store.lastFourDigits).toBe('4242');
});
