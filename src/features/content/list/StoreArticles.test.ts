import { getRootStore } from '@/core/rootStore';
import { setUpApp } from '@test/setUpApp';
import { type ListParams, toItemFlags } from '../contentKinds';
import { listSourceOf } from './listSource';

const item = (article_id: number, title = 'First copy') => ({
  article_id,
  title,
  created_at: `2026-01-0${article_id}`,
});

function setUp() {
  const { rootStore, server } = setUpApp();
  const store = rootStore.screens.storeArticles;
  const show = (params: ListParams) => store.getScreenData(listSourceOf(params, null));
  return { server, store, show, ids: () => store.articles.map(({ article_id }) => article_id) };
}

test('a page adds only new articles, and paging stops at one that adds nothing', async () => {
  const { server, store, show } = setUp();
  server.replace('getarticles', { articles: [item(3), item(2), item(3, 'Repeat')] });
  await show({});
  server.replace('getarticles', { articles: [item(2, 'Repeat'), item(1)] });
  for (let page = 0; page < 3; page++) await store.getNextPage();

  expect(store.articles).toEqual([item(3), item(2), item(1)]);
  expect(server.callsTo('getarticles')).toEqual([
    {},
    { lastArticleDate: '2026-01-02' },
    { lastArticleDate: '2026-01-01' },
  ]);
});

test('a podcasts page is appended whole, and one without its list can be retried', async () => {
  const { server, store, show, ids } = setUp();
  await show({ isPodcasts: true });
  server.replace('screens/podcasts/getPodcastsList', {});
  await store.getNextPage();
  expect(store.paging.onRetryMore).toBeDefined();

  server.replace('screens/podcasts/getPodcastsList', { podcasts: [item(52)] });
  await store.getNextPage();
  expect(ids()).toEqual([51, 52, 52]);
});

test('a failed load never leaves another kind of list on show', async () => {
  const { server, store, show, ids } = setUp();
  await show({});
  server.fail('screens/lectures/getLecturesList');
  await show({ isLectures: true });
  expect([store.load?.status, ids()]).toEqual(['failed', []]);
});

test.each(['first', 'further'])('a late %s page does not join a newer list', async (page) => {
  const { server, store, show, ids } = setUp();
  await show({});
  const release = server.hold('getarticles');
  const late = page === 'first' ? show({}) : store.getNextPage();
  await show({ isTrainings: true });
  release();
  await late;
  expect(ids()).toEqual([21, 22, 23]);
});

test.each<[ListParams, object]>([
  [{}, { isHideButton: false }],
  [{ customContentType: 6 }, { isHideButton: true }],
  [{ isTrainings: true }, { isTraining: true }],
  [{ isTrainingsBelwin: true }, { isTrainingBelwin: true, isHideButton: false }],
])('an item of the list %j opens with %j', (list, flags) => {
  expect(toItemFlags(list)).toEqual(flags);
});

test('the mark of a finished quiz gives way to the server’s word at the next load', async () => {
  const { server, show } = setUp();
  const { completedArticleIds } = getRootStore().uiStore.uiStoreArticleQuestions;
  for (const id of [2, 9]) completedArticleIds.add(id);
  server.replace('getarticles', { articles: [item(3), item(2)] });
  await show({});
  expect([...completedArticleIds]).toEqual([9]);
});
