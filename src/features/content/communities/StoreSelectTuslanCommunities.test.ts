import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import { StoreSelectTuslanCommunities } from './StoreSelectTuslanCommunities';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

const SAVE = 'screens/selectTuslanCommunities/setCommunity';

test('during sign-up the choice joins the gathered data', async () => {
  const { rootStore } = setUpApp({ edition: 'TUSLAN', user: 'none' });
  const store = new StoreSelectTuslanCommunities(rootStore, { registrationWizardInfo: { email: 'noa@example.com' } });
  store.select(3);
  await store.sendCommunitySelection.run();
  expect(navigate).toHaveBeenCalledWith(routes.REGISTER_STEP_2, {
    registrationWizardInfo: { email: 'noa@example.com', communityId: 3 },
  });
});

test('the current community is not sent again, and a failed change stays on the screen', async () => {
  const { rootStore, server } = setUpApp({ edition: 'TUSLAN' });
  const store = new StoreSelectTuslanCommunities(rootStore, { communityId: '2' });
  server.fail(SAVE);
  for (const communityId of [2, 4]) {
    store.select(communityId);
    await store.sendCommunitySelection.run();
  }
  expect(server.callsTo(SAVE)).toEqual([{ communityId: 4 }]);
  expect(navigate).not.toHaveBeenCalled();
});
