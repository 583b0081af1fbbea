import { httpCall } from '@/core/server/httpCall';
import { showToast } from '@/core/toast/showToast';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import { StoreRegisterToRaceFinal } from './StoreRegisterToRaceFinal';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

async function openApproval() {
  jest.clearAllMocks();
  const app = setUpApp({ edition: 'HALVREN' });
  const { rootStore, member } = app;
  const reloadHome = async () => rootStore.userInfoStore.setCoinsTotal(member.coinsTotal);
  rootStore.lifecycleHooks.reloadHome = reloadHome;
  const { heats: [selectedHeat] = [], ...registration } = await httpCall(
    'screens/registerToRaceChooseHeat/getScreenData',
  );
  if (!selectedHeat) throw new Error('The demo race has no heats.');
  const store = new StoreRegisterToRaceFinal(rootStore);
  const approve = () => store.approve.run({ ...registration, selectedHeat, isPreRegistrationGift: false });
  return { ...app, store, approve, reloadHome, user: rootStore.userInfoStore };
}

test('a double press pays once, and without a gift leads to the start', async () => {
  const { approve, server, member, user } = await openApproval();
  const coins = member.coinsTotal;
  await Promise.all([approve(), approve()]);
  expect(server.callsTo('screens/registerToRace')).toEqual([{ raceId: 7, heat: 'stroll' }]);
  expect([user.coinsTotal, member.coinsTotal]).toEqual([coins - 50, coins - 50]);
  expect(jest.mocked(navigate).mock.calls).toEqual([[routes.RACE_STARTUP_INFO, { raceId: 7 }]]);
});

test.each(['drop', 'refusal'] as const)(
  'a registration whose answer was lost goes on at the next press, which ends in a %s, and is paid once',
  async (ending) => {
    const { approve, server, member, user, reloadHome } = await openApproval();
    await httpCall('screens/registerToRace', { raceId: 7, heat: 'stroll' });
    await reloadHome();
    if (ending === 'drop') server.fail('screens/registerToRace', 'drop');
    await approve();
    expect(showToast).not.toHaveBeenCalled();
    expect(jest.mocked(navigate).mock.calls).toEqual([[routes.RACE_STARTUP_INFO, { raceId: 7 }]]);
    expect(user.coinsTotal).toBe(member.coinsTotal);
  },
);

test.each([
  [1, 'notEnoughCoins', 0],
  [2, 'notEntitled', 0],
  [3, undefined, 1],
  ['drop', undefined, 1],
] as const)('answer %s opens the modal %s and %d toasts, and costs nothing', async (errorCode, refusal, toasts) => {
  const { approve, server, store, member, user } = await openApproval();
  if (errorCode === 'drop') server.fail('screens/registerToRace', errorCode);
  else server.replace('screens/registerToRace', { isSuccess: false, errorCode });
  await approve();
  expect(store.refusal).toBe(refusal);
  expect(showToast).toHaveBeenCalledTimes(toasts);
  expect(navigate).not.toHaveBeenCalled();
  expect(user.coinsTotal).toBe(member.coinsTotal);
});
