/*
 * Tests how a change of the group picture behaves in the store and spreads to other places that
 * show it. Most cases start from a store that has loaded its picture against the test server, then
 * make its calls fail, be refused or lose their answer. They check both the visible picture and
 * the number of calls sent. The last cases call the function that updates a competition's records
 * directly, without a server.
 */
import { autorun } from 'mobx';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { setUpApp } from '@test/setUpApp';
import { type CompetitionPictures, setNewGroupImageForCompetitionScreen } from './competitionGroupImage';
import { StoreEditGroupDetails } from './StoreEditGroupDetails';

// An automatic mock takes the place of the toast. Jest's Babel transform hoists this call above
// the imports, so the store already gets the mock.
jest.mock('@/core/toast/showToast');

const UPLOAD = 'screens/editGroupDetails/saveGroupImage';
const DELETE = 'screens/editGroupDetails/deleteGroupImage';

/**
 * `picture` is read after the mount has finished and before any change, so tests can compare
 * against it when a change is undone.
 */
async function setUp() {
  const { rootStore, server } = setUpApp({ edition: 'CORVENA_ORG' });
  const store = new StoreEditGroupDetails(rootStore, 21);
  await store.onMount();
  return { server, store, picture: store.userGroupImage };
}

test('a failed upload is not sent again by a later removal', async () => {
  const { server, store, picture } = await setUp();
  server.fail(UPLOAD);
  await store.uploadPhoto({ base64: 'AAAA' });
  expect(store.userGroupImage).toBe(picture);

  // The upload works again before the removal, so a repeated one could go through. The single call
  // counted below is the failed attempt.
  server.restore(UPLOAD);
  await store.deletePhoto();
  expect(store.userGroupImage).toBeUndefined();
  expect(server.callsTo(UPLOAD)).toHaveLength(1);
});

test('a removal shows at once, and a refused one puts the picture back', async () => {
  const { server, store, picture } = await setUp();
  server.replace(DELETE, { isSuccess: false, errorCode: 1 });
  // Not awaited yet, so the next line sees the state that the call sets at once, before the
  // server's answer is handled.
  const deleting = store.deletePhoto();
  expect(store.userGroupImage).toBeUndefined();
  await deleting;
  // The type is checked as well, because two undefined pictures would also be equal and prove
  // nothing.
  expect([typeof picture, store.userGroupImage]).toEqual(['string', picture]);
});

test('the competition underneath asks for the picture whose removal got no answer', async () => {
  const { server, store } = await setUp();
  const competition = store.rootStore.screens.storeCompetitions;
  await competition.getScreenData({ competitionId: competitionIds.teamAverage });
  // Copied before the removal, as the store's own value changes later.
  const { userGroupImage } = competition;
  server.loseAnswer(DELETE);
  await store.deletePhoto();
  await competition.comeBack();
  expect([typeof userGroupImage, competition.userGroupImage]).toEqual(['string', undefined]);
  // The second return must not ask again: of the two calls counted below, `getScreenData` made
  // one, which leaves one for both returns together.
  await competition.comeBack();
  expect(server.callsTo('screens/competitions/getCompetitionScreenData')).toHaveLength(2);
});

test('of the choices made during an upload, only the last is sent', async () => {
  const { server, store } = await setUp();
  // The three calls start in order without waiting for each other. The removal is replaced by the
  // later upload before it is sent, so the server sees no delete and the picture ends as BBBB.
  await Promise.all([
    store.uploadPhoto({ base64: 'AAAA' }),
    store.deletePhoto(),
    store.uploadPhoto({ base64: 'BBBB' }),
  ]);
  expect(server.callsTo(DELETE)).toEqual([]);
  expect(store.userGroupImage).toContain('BBBB');
});

test("the home's competition card follows an upload and a removal without a reload", async () => {
  const { store } = await setUp();
  const home = store.rootStore.homeCorvenaOrgStore;
  await home.getScreenData();
  // The cards need their data first: the autorun below skips a card that has none.
  await Promise.all(home.homeCardsDataArr.map((card) => card.getSelectedCardData()));
  let shown: unknown[] = [];
  const stop = autorun(() => {
    // The test is for the key, not its value, so a card whose picture was removed still counts and
    // gives [undefined] instead of an empty list.
    shown = home.homeCardsDataArr.flatMap(({ data }) => (data && 'groupImage' in data ? [data.groupImage] : []));
  });

  await store.uploadPhoto({ base64: 'AAAA' });
  expect(shown).toEqual([expect.stringContaining('AAAA')]);
  await store.deletePhoto();
  expect(shown).toEqual([undefined]);
  // Ends the autorun, which would otherwise keep observing the store after the test.
  stop();
});

// `podium` and `row` are the expected indexes, with -1 for no record changed. Rank 2 gives index 1
// in both lists, but with 0 steps the podium is left alone. Rank 7 lies beyond the three leaders
// and gives row 6; rank 0 matches nothing.
test.each([
  { rank: 2, steps: 5000, podium: 1, row: 1 },
  { rank: 2, steps: 0, podium: -1, row: 1 },
  { rank: 7, steps: 900, podium: -1, row: 6 },
  { rank: 0, steps: 0, podium: -1, row: -1 },
])('the competition shows the new picture of a group with %j', ({ rank, steps, podium, row }) => {
  // Builds a new object for each place. One shared object would show the picture in every record,
  // and the index found would be 0.
  const records = (length: number) => Array.from({ length }, () => ({}));
  const competition: CompetitionPictures = {
    floatingCardData: { rank, steps },
    competitionLeaders: records(3),
    leaderboardDataWithZeroSteps: records(8),
  };
  setNewGroupImageForCompetitionScreen(competition, 'new.png');

  expect(competition.competitionLeaders?.findIndex(({ imageUrl }) => imageUrl)).toBe(podium);
  expect(competition.leaderboardDataWithZeroSteps?.findIndex(({ imageUrl }) => imageUrl)).toBe(row);
  expect(competition).toMatchObject({ userGroupImage: 'new.png', floatingCardData: { imageUrl: 'new.png' } });
});
