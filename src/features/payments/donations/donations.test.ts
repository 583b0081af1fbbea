import { waitFor } from '@testing-library/react-native';
import { donate, setActiveFundraiser, setCoinsToDonate } from '@/core/actions/slices/donations';
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { isStaying } from '@/navigation/stayHere';
import { setUpApp } from '@test/setUpApp';
import { getRateTexts } from './coins/getRateTexts';
import { StoreDonations } from './coins/StoreDonations';
import { doDonate } from './doDonate';

jest.mock('@/core/toast/showToast');

function openDonations() {
  const app = setUpApp();
  const { rootStore, member } = app;
  const reloadHome = async () => rootStore.userInfoStore.setCoinsTotal(member.coinsTotal);
  rootStore.lifecycleHooks.reloadHome = reloadHome;
  return { ...app, reloadHome, store: new StoreDonations(rootStore) };
}

test('a double tap gives once, the amount as digits', async () => {
  const { rootStore, server, store } = openDonations();
  await store.load.run();
  store.setCoinsToDonate('01a2');
  const taps = [store.donate.run(), store.donate.run()];
  expect(isStaying()).toBe(true);
  await Promise.all(taps);
  expect(server.callsTo('fundraising/donate')).toEqual([{ coins: '12', fundraiserId: 3 }]);
  expect(rootStore.userInfoStore.coinsTotal).toBe(1238);
});

test('the same gift again at once is sent when no server takes it for a repeated call any more', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { server, store } = openDonations();
  await store.load.run();
  store.setCoinsToDonate('50');
  await store.donate.run();
  const second = store.donate.run();
  await jest.advanceTimersByTimeAsync(5000);
  expect(server.callsTo('fundraising/donate')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1000);
  await second;
  expect(server.callsTo('fundraising/donate')).toHaveLength(2);
  jest.useRealTimers();
});

test('all of the coins can be given, and none are left', async () => {
  const { rootStore, member, store } = openDonations();
  await store.load.run();
  store.setCoinsToDonate('1250');
  expect(store.errorMessage).toBeUndefined();
  await store.donate.run();
  expect([store.isSuccessModalVisible, member.coinsTotal, rootStore.userInfoStore.coinsTotal]).toEqual([true, 0, 0]);
});

test('whoever gives too much reads their balance, rounded', () => {
  const { rootStore, store } = openDonations();
  rootStore.userInfoStore.setCoinsTotal(1263.4499999999998);
  store.setCoinsToDonate('1264');
  expect(store.errorMessage).toBe('You only have 1,263 coins');
});

test.each([false, true])('a gift whose answer was lost is given once (cut off: %s)', async (isCutOff) => {
  const { rootStore, server, member, store, reloadHome } = openDonations();
  await store.load.run();
  store.setCoinsToDonate('50');
  server.loseAnswer('fundraising/donate');
  if (isCutOff) server.fail('fundraising/getinfo', 'drop');
  await store.donate.run();
  expect([store.isSuccessModalVisible, rootStore.unfinished.isAny]).toEqual([!isCutOff, isCutOff]);
  expect(jest.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(isCutOff ? [t('donations:noAnswer')] : []);

  server.restore('fundraising/getinfo');
  server.restore('fundraising/donate');
  await reloadHome();
  if (isCutOff) {
    store.setCoinsToDonate('70');
    await store.donate.run();
  }
  expect(store).toMatchObject({ isSuccessModalVisible: true, donatedCoins: 50 });
  expect(rootStore.unfinished.isAny).toBe(false);
  expect([member.coinsTotal, rootStore.userInfoStore.coinsTotal]).toEqual([1200, 1200]);
  store.setCoinsToDonate('60');
  await store.donate.run();
  expect(server.callsTo('fundraising/donate')).toHaveLength(2);
});

test.each([
  ['the same amount again is the same gift', '50', 50, 1200],
  ['another amount is another gift', '100', 100, 1100],
])('on a page that counts a gift without an answer by itself, %s', async (_, coins, given, left) => {
  const { server, member, store } = openDonations();
  await store.load.run();
  store.setCoinsToDonate('50');
  server.loseAnswer('fundraising/donate');
  server.fail('fundraising/getinfo', 'drop');
  await store.donate.run();
  server.restore('fundraising/getinfo');
  server.restore('fundraising/donate');
  await store.load.refresh();
  store.setCoinsToDonate(coins);
  await store.donate.run();
  expect([store.donatedCoins, member.coinsTotal]).toEqual([given, left]);
});

test('where the fundraiser does not tell what the user gave, nobody says that a lost gift has not arrived', async () => {
  const { rootStore, server, store } = openDonations();
  server.amend('fundraising/getinfo', ({ activeFundraiser }) =>
    Object.assign(activeFundraiser ?? {}, { myCoins: undefined }),
  );
  await store.load.run();
  store.setCoinsToDonate('50');
  server.loseAnswer('fundraising/donate');
  await store.donate.run();
  expect(showToast).toHaveBeenLastCalledWith(t('donations:noAnswer'), 'error', true);
  await waitFor(() => expect(rootStore.userInfoStore.coinsTotal).toBe(1200));
});

test('a gift that has not arrived can be given again', async () => {
  const { server, member, store } = openDonations();
  await store.load.run();
  store.setCoinsToDonate('50');
  server.fail('fundraising/donate', 'drop');
  await store.donate.run();
  expect(showToast).toHaveBeenLastCalledWith(t('Common:Error'), 'error');
  server.restore('fundraising/donate');
  await store.donate.run();
  expect(member.coinsTotal).toBe(1200);
});

test('a gift that has not arrived is not taken for an earlier one that its fundraiser does not count yet', async () => {
  const { rootStore, server, store } = openDonations();
  await store.load.run();
  const { activeFundraiser } = store;
  await doDonate('100', activeFundraiser);
  server.fail('fundraising/donate', 'drop');
  await expect(doDonate('50', activeFundraiser)).rejects.toThrow('not arrived');
  server.restore('fundraising/donate');
  server.loseAnswer('fundraising/donate');
  expect(await doDonate('60', activeFundraiser)).toEqual({ coins: 60 });
  expect(rootStore.userInfoStore.coinsTotal).toBe(1090);
});

test('closing the thanks reloads the fundraiser, the home and the community', async () => {
  const { server, store } = openDonations();
  store.setCoinsToDonate('12');
  store.closeAfterSuccessPressed();
  expect(store.coinsToDonate).toBe('');
  const reloads = ['fundraising/getinfo', 'screens/home/getData/v2', 'screens/community/getData'] as const;
  await waitFor(() => expect(reloads.map((name) => server.callsTo(name).length)).toEqual([1, 1, 1]));
});

test.each([
  ['9999', 3, 'You don’t have that many coins.'],
  ['5', 1, 'This fundraiser has ended.'],
])('%s coins to fundraiser %i are refused with a reason', async (coins, fundraiserId, reason) => {
  setUpApp();
  expect(await doDonate(coins, { fundraiserId, orgName: 'Paws' })).toEqual({ refusal: reason });
});

test('the worker sends once, and shows a refusal in place of the applause', async () => {
  const { rootStore, server } = setUpApp();
  const { dispatch, getState, subscribe } = rootStore.reduxStore;
  dispatch(setActiveFundraiser({ fundraiserId: 3, orgName: 'Paws' }));
  dispatch(setCoinsToDonate('9999'));
  dispatch(donate());
  dispatch(donate());
  await new Promise<void>((resolve) => subscribe(() => getState().donations.errorDialogMsg && resolve()));
  expect(getState().donations).toMatchObject({ modalDonateMode: 'hidden', isErrorDialogVisible: true });
  expect(server.callsTo('fundraising/donate')).toHaveLength(1);
});

test('the worker tells of a lost answer', async () => {
  const { rootStore, server } = setUpApp();
  const { dispatch, getState } = rootStore.reduxStore;
  dispatch(setActiveFundraiser({ fundraiserId: 3, orgName: 'Paws' }));
  dispatch(setCoinsToDonate('50'));
  server.loseAnswer('fundraising/donate');
  server.fail('fundraising/getinfo', 'drop');
  dispatch(donate());
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  expect(showToast).toHaveBeenLastCalledWith(t('donations:noAnswer'), 'error', true);
  expect(getState().donations.modalDonateMode).toBe('hidden');
});

test.each([
  [0.3, '1 coin from us gives ₪3.33 to the cause'],
  [1, '1 coin from us = ₪1 for the cause'],
  [20, '20 coins from us = ₪1 for the cause'],
])('a rate of %d reads "%s"', (rate, line) => {
  setUpApp();
  expect(getRateTexts(rate).join(' us ')).toBe(line);
});
