import { waitFor } from '@testing-library/react-native';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { setUpApp } from '@test/setUpApp';
import { StoreEditGroupDetails } from '../groupPicture/StoreEditGroupDetails';

jest.mock('@/navigation/actions');

const GET = 'screens/competitions/getCompetitionScreenData';
const { teamAverage, totalSteps, personalImprovement } = competitionIds;

function setUp(nativeVersion = '3.0.0') {
  jest.clearAllMocks();
  const { rootStore, server } = setUpApp({ edition: 'CORVENA_ORG', phone: { nativeVersion } });
  return { rootStore, server, store: rootStore.screens.storeCompetitions };
}

test('another competition never shows the rows or the sheet of the last one', async () => {
  const { server, store } = setUp();
  await store.getScreenData({ competitionId: teamAverage });
  await store.openOwnStatus();
  server.fail(GET);
  await store.getScreenData({ competitionId: totalSteps });

  expect(store).toMatchObject({
    competitionData: undefined,
    leaderboardDataWithZeroSteps: [],
    isShowMyGroupModalVisible: false,
  });
  expect(store.load).toMatchObject({ status: 'failed', isFetching: false });
});

test.each([
  [teamAverage, 'screens/getMyGroupData'],
  [personalImprovement, 'screens/getMyPersonalCompetitionModalData'],
] as const)('the open sheet of competition %s is loaded anew with the standings', async (competitionId, getSheet) => {
  const { server, store } = setUp();
  await store.getScreenData({ competitionId });
  await store.openOwnStatus();
  await store.getScreenData({ competitionId });
  await waitFor(() => expect(server.callsTo(getSheet)).toHaveLength(2));
});

test('a slow answer does not replace a later one', async () => {
  const { server, store } = setUp();
  const release = server.hold(GET);
  const slow = store.getScreenData({ competitionId: teamAverage });
  await new Promise((resolve) => setTimeout(resolve));
  server.restore(GET);
  await store.getScreenData({ competitionId: totalSteps });
  release();
  await slow;
  expect(store.competitionData?.competitionId).toBe(totalSteps);
});

test.each([undefined, 999])('the competition %s sends the user home', async (competitionId) => {
  const { store } = setUp();
  await store.getScreenData({ competitionId });
  expect(navigate).toHaveBeenCalledWith(routes.BOTTOM_TAB_HOME);
  expect(store.load.isFetching).toBe(false);
});

test('a new group picture reaches the ranking and the floating card', async () => {
  const { rootStore, store } = setUp();
  await store.getScreenData({ competitionId: teamAverage });
  await new StoreEditGroupDetails(rootStore, 21).uploadPhoto({ base64: 'AAAA' });
  expect(store.floatingCardData?.imageUrl).toContain('AAAA');
  expect(store.leaderboardDataWithZeroSteps.find(({ name }) => name === 'Product')?.imageUrl).toContain('AAAA');
});

test.each([
  { competitionId: teamAverage, isChatOn: true },
  { competitionId: totalSteps, isChatOn: false },
  { competitionId: totalSteps, isSmallFullSegemntCompetition: true, isChatOn: true },
  { competitionId: teamAverage, chatToken: '', isChatOn: false },
  { competitionId: teamAverage, version: '2.0.24', isChatOn: false },
])('chat with %j', async ({ competitionId, isSmallFullSegemntCompetition, chatToken = 'token', version, isChatOn }) => {
  const { rootStore, store } = setUp(version);
  rootStore.userInfoStore.chatToken = chatToken;
  Object.assign(rootStore.userInfoStore.segmentFeatures ?? {}, {
    groupCompetitonChat: true,
    isSmallFullSegemntCompetition,
  });
  await store.getScreenData({ competitionId });
  expect(store.isChatOn).toBe(isChatOn);
});
