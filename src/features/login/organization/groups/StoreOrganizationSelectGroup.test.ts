import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import { StoreOrganizationSelectGroup } from './StoreOrganizationSelectGroup';

jest.mock('@/navigation/actions');

const LEVELS = 'screens/organizationSelectGroup/getScreenData';
const createStore = () =>
  new StoreOrganizationSelectGroup({ orgLoginInfo: { organizationCode: '2005', segmentId: 205 }, isNewUser: true });

function choose(store: StoreOrganizationSelectGroup, level: number, searchText: string) {
  store.openLevel(level);
  store.setSearchText(searchText);
  for (const option of store.matchingOptions) store.chooseOption(option);
}

test('a new choice on a level clears the deeper ones, and a whole choice goes to the sign-up', async () => {
  setUpApp();
  const store = createStore();
  await store.onMount();

  choose(store, 0, 'oak ');
  choose(store, 1, '7');
  choose(store, 0, 'Willow');
  store.onPressContinue();
  expect([store.isPopupVisible, store.errorText]).toEqual([false, 'Please choose a group in every field']);

  choose(store, 1, '8');
  await store.confirm.run();
  const organizationGroups = { 0: { name: 'Willow Bank', groupId: 910 }, 1: { name: 'Year 8', groupId: 912 } };
  expect(navigate).toHaveBeenCalledWith(routes.REGISTER_OPTIONS, {
    orgLoginInfo: { organizationCode: '2005', segmentId: 205, organizationGroups },
    isNewUser: true,
  });
});

test('no choice is complete before the levels have loaded, though an answer without levels is', async () => {
  const { server } = setUpApp({ user: 'none' });
  const store = createStore();
  const mayContinue = () => {
    store.onPressContinue();
    return store.isPopupVisible;
  };
  expect(mayContinue()).toBe(false);

  server.fail(LEVELS);
  await store.load.run();
  expect(mayContinue()).toBe(false);

  server.replace(LEVELS, {});
  await store.load.run();
  expect(mayContinue()).toBe(true);
});
