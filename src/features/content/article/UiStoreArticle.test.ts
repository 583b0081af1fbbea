import * as records from '@/core/storage/records';
import { getCurrentRoute, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import type { ItemFlags } from '../contentKinds';
import { onProgressVideo } from './video/onProgressVideo';

jest.mock('@/navigation/actions');

const LIMIT = 'getIsUserHasPointsToAnswer';
const WATCHED = 'screens/trainings/isUserAllowedToAnswerQuestions';
const REPORT = 'screens/trainings/updateUserTrainingAnalytic';

const settle = () => new Promise((resolve) => setTimeout(resolve));

async function open(articleId: number, flags: ItemFlags = {}, edition: Edition = 'PENDRIX') {
  jest.clearAllMocks();
  jest.mocked(getCurrentRoute).mockReturnValue(routes.ARTICLE);
  const app = setUpApp({ edition });
  const store = app.rootStore.uiStore.uiStoreArticle;
  await store.fetchArticle(articleId, flags);
  return { ...app, store };
}

test('the item opened last is the one shown, and a failed load shows none', async () => {
  const { server, store } = await open(1);
  const release = server.hold('getarticle');
  const late = store.fetchArticle(2, {});
  expect(store.article).toBeUndefined();
  await store.fetchArticle(51, { isPodcast: true });
  release();
  await late;
  expect(store.article?.article_id).toBe(51);

  server.fail('screens/lectures/getLectureInfo');
  await store.fetchArticle(41, { isLecture: true });
  expect([store.load?.status, store.article]).toEqual(['failed', undefined]);
});

describe('the gate', () => {
  test.each<[string, Edition, number | null, boolean]>([
    ['a new quiz', 'PENDRIX', null, true],
    ['a quiz already begun', 'PENDRIX', 211, false],
    ['a Merova member', 'MEROVA', null, false],
  ])('over the limit, with %s', async (_case, edition, chosen, isStopped) => {
    const { server, store } = await open(2, {}, edition);
    store.article!.questions![0]!.chosen_answer_id = chosen;
    server.replace(LIMIT, false);
    await store.onPressGoToQuestions({});

    expect(store.isLimitReachedModalVisible).toBe(isStopped);
    expect(server.callsTo(LIMIT)).toHaveLength(isStopped ? 1 : 0);
    expect(navigate).toHaveBeenCalledTimes(isStopped ? 0 : 1);
  });

  test.each<[ItemFlags, number, string]>([
    [{ isTraining: true, isPodcast: true }, 21, 'trainings'],
    [{ isTrainingBelwin: true }, 31, 'trainings'],
    [{ isPodcast: true }, 51, 'podcasts'],
    [{ isLecture: true }, 41, 'lectures'],
  ])('an unfinished %j is refused, and its counted time reported', async (flags, trainingId, source) => {
    const { server, store, rootStore } = await open(trainingId, flags);
    rootStore.userInfoStore.setTrainingDurations({ [trainingId]: 30 });
    await store.onPressGoToQuestions(flags);
    await settle();

    expect(store.didntFinish).toBe(source);
    expect(server.callsTo(WATCHED)).toEqual([{ trainingId, source }]);
    expect(server.callsTo(REPORT)).toEqual([{ trainingId, durationInMinutes: 30 }]);
    const refusals = server.callsTo('addAnalyticsEvent').filter(({ eventType }) => eventType === 302);
    expect(refusals).toHaveLength(source === 'podcasts' ? 1 : 0);
  });

  test('nothing opens after a failure, or for a user who has left', async () => {
    const { server, store } = await open(1);
    server.fail(LIMIT);
    await store.onPressGoToQuestions({});
    server.restore(LIMIT);
    jest.mocked(getCurrentRoute).mockReturnValue(routes.ARTICLES);
    await store.onPressGoToQuestions({});

    expect(navigate).not.toHaveBeenCalled();
    expect(store.isLimitReachedModalVisible).toBe(false);
  });
});

test.each<[string, number, number, number[], number, number[]]>([
  ['13.9 s is no step, 14.2 s is', 21, 0, [13.9, 14.2], 15, []],
  ['a seek ahead is one step, a seek back none', 21, 0, [600, 30, 45], 15, []],
  ['a training reports at 300 s and from 85 % on', 21, 270, [15, 30, 45, 60], 330, [300, 315, 330]],
  ['an item without a length reports only every 300 s', 1, 285, [15, 30, 45], 330, [300]],
])('viewing time: %s', async (_case, id, stored, positions, counted, reports) => {
  const { server, rootStore } = await open(id);
  rootStore.userInfoStore.setTrainingDurations({ [id]: stored });
  for (const position of positions) await onProgressVideo(rootStore, position);
  await settle();

  expect(rootStore.userInfoStore.trainingDurations[id]).toBe(counted);
  expect(server.callsTo(REPORT).map((report) => report.durationInMinutes)).toEqual(reports);
});

test('a phone that cannot write down the viewing time keeps counting', async () => {
  const { rootStore } = await open(21);
  jest.spyOn(records, 'persistObjectToKey').mockRejectedValue(new Error('The disk is full'));
  await onProgressVideo(rootStore, 15);
  expect(rootStore.userInfoStore.trainingDurations[21]).toBe(15);
});
