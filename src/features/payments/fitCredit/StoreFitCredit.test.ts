import type { AnswerOf } from '@/core/server/functions';
import { goBack } from '@/navigation/actions';
import { isStaying } from '@/navigation/stayHere';
import { setUpApp } from '@test/setUpApp';
import { StoreFitCredit } from './StoreFitCredit';

jest.mock('@/navigation/actions');

const START = 'screens/fitCredit/startLoadFitCreditProcess';

test.each<[AnswerOf<typeof START>, string]>([
  [{ isSuccess: false, errorCode: 'not_tuslan_user' }, 'notEligible'],
  [{ isSuccess: false, errorCode: undefined }, 'failedLoad'],
  [{ isSuccess: true, extra: undefined }, 'failedLoad'],
  [{ isSuccess: true, extra: { url: 'http://pay.example' } }, 'failedLoad'],
])('%j keeps the screen, with the modal %s', async (answer, modal) => {
  const { rootStore, server } = setUpApp();
  server.replace(START, answer);
  const store = new StoreFitCredit(rootStore);
  const press = store.onPressPurchase();
  expect(isStaying()).toBe(true);
  await press;
  expect(store.modal).toBe(modal);
  expect(goBack).not.toHaveBeenCalled();
});

test('no load starts while a balance is left', async () => {
  const { rootStore, server } = setUpApp();
  rootStore.userInfoStore.setFitCreditTotal(30);
  const store = new StoreFitCredit(rootStore);
  await store.onPressPurchase();
  expect([store.modal, server.callsTo(START)]).toEqual(['alreadyHaveCredit', []]);
});
