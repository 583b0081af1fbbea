/*
 * Exercises the article store in an app built by setUpApp, whose server can hold, fail or replace
 * single calls. Each test starts with open, which loads one item and leaves the mocked navigation
 * on the article route. From there the tests press the quiz button or feed in player positions,
 * then compare the store's fields with the calls the server received.
 */
import * as records from '@/core/storage/records';
import { getCurrentRoute, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import type { ItemFlags } from '../contentKinds';
import { onProgressVideo } from './video/onProgressVideo';

// The store checks the current route before it opens a quiz or a modal, so the mock has to name a
// route. Without one the gate would end with no result.
jest.mock('@/navigation/actions');

const LIMIT = 'getIsUserHasPointsToAnswer';
const WATCHED = 'screens/trainings/isUserAllowedToAnswerQuestions';
const REPORT = 'screens/trainings/updateUserTrainingAnalytic';

/**
 * clearAllMocks forgets calls but keeps return values, so the route is set again each time.
 * Otherwise a test that ended on another route would spoil the next one. The load is awaited, so
 * the item is there when open returns.
 */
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
  // Checked with no await in between: the old item must be gone as soon as another is asked for,
  // not when its answer comes.
  expect(store.article).toBeUndefined();
  await store.fetchArticle(51, { isPodcast: true });
  release();
  // The answer for item 2 is let go only after item 51 has loaded. fetchArticle cancelled that
  // earlier load, so the late answer must not replace 51.
  await late;
  expect(store.article?.article_id).toBe(51);

  server.fail('screens/lectures/getLectureInfo');
  await store.fetchArticle(41, { isLecture: true });
  expect([store.load?.status, store.article]).toEqual(['failed', undefined]);
});

describe('the gate', () => {
  // The columns after the name are the edition, the answer already chosen in the first question,
  // and whether the limit stops the user. In the last two rows the store decides by itself, which
  // is why the limit call is expected 0 times although the server would refuse.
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

  // The first row carries two flags and expects trainings, which fixes their precedence: a
  // training that is also a podcast is judged as a training.
  test.each<[ItemFlags, number, string]>([
    [{ isTraining: true, isPodcast: true }, 21, 'trainings'],
    [{ isTrainingBelwin: true }, 31, 'trainings'],
    [{ isPodcast: true }, 51, 'podcasts'],
    [{ isLecture: true }, 41, 'lectures'],
  ])('an unfinished %j is refused', async (flags, trainingId, source) => {
    const { server, store, rootStore } = await open(trainingId, flags);
    // With 30 seconds counted, the time is reported before the server is asked. The refusal then
    // sends no second report, so exactly one is expected.
    rootStore.userInfoStore.setTrainingDurations({ [trainingId]: 30 });
    await store.onPressGoToQuestions(flags);

    expect(store.didntFinish).toBe(source);
    expect(server.callsTo(WATCHED)).toEqual([{ trainingId, source }]);
    expect(server.callsTo(REPORT)).toEqual([{ trainingId, durationInMinutes: 30 }]);
    const refusals = server.callsTo('addAnalyticsEvent').filter(({ eventType }) => eventType === 302);
    expect(refusals).toHaveLength(source === 'podcasts' ? 1 : 0);
  });

  test('a report that fails leaves the answer to the server, and a refusal with nothing counted is reported too', async () => {
    const { server, store, rootStore } = await open(41, { isLecture: true });
    await store.onPressGoToQuestions({ isLecture: true });
    // Nothing has been counted, so the report's duration is undefined, and toEqual treats that the
    // same as a missing property.
    expect([store.didntFinish, server.callsTo(REPORT)]).toEqual(['lectures', [{ trainingId: 41 }]]);

    rootStore.userInfoStore.setTrainingDurations({ 41: 60 });
    server.fail(REPORT);
    server.replace(WATCHED, { isAllowed: true });
    await store.onPressGoToQuestions({ isLecture: true });
    expect(navigate).toHaveBeenCalledWith(routes.ARTICLE_QUESTIONS, { isLecture: true });
  });

  test('a lecture opens its quiz by the time that was counted until now', async () => {
    const { server, store, rootStore } = await open(41, { isLecture: true });
    // 59.6 is rounded to 60 in the report, which is sent before the server is asked for its
    // verdict.
    rootStore.userInfoStore.setTrainingDurations({ 41: 59.6 });
    await store.onPressGoToQuestions({ isLecture: true });
    expect(server.callsTo(REPORT)).toEqual([{ trainingId: 41, durationInMinutes: 60 }]);
    expect(navigate).toHaveBeenCalledWith(routes.ARTICLE_QUESTIONS, { isLecture: true });
  });

  test('nothing opens after a failure, or for a user who has left', async () => {
    const { server, store } = await open(1);
    // Unlike a failed report, a failed limit check is not caught by the store and reaches the
    // caller. In the second half the item is still held, so it is the changed route alone that
    // stops the quiz.
    server.fail(LIMIT);
    await expect(store.onPressGoToQuestions({})).rejects.toThrow();
    server.restore(LIMIT);
    jest.mocked(getCurrentRoute).mockReturnValue(routes.ARTICLES);
    await store.onPressGoToQuestions({});

    expect(navigate).not.toHaveBeenCalled();
    expect(store.isLimitReachedModalVisible).toBe(false);
  });
});

describe('viewing time', () => {
  // Fake timers also replace Date. They must be in place before open, because fetchArticle takes
  // its starting time from Date.now.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  /** The player's positions, each with the seconds that have passed since the one before. */
  type Positions = [passed: number, position: number][];
  // 26 steps of 15 s in which the video moves on by 13.5 s, ending at 351. The 23rd step stands at
  // 310.5, which gives the first report of 311.
  const buffering: Positions = Array.from({ length: 26 }, (_, index) => [15, (index + 1) * 13.5]);

  // The columns are the name, the item, the seconds stored before, the positions, the total
  // expected and the durations reported. In the case with the jumps, 2 s pass on the way to 300
  // and count 2, the step back to 30 counts 0, and 30 to 45 counts 15, which makes 17.
  test.each<[string, number, number, Positions, number, number[]]>([
    [
      'a video watched whole counts whole, with 1.5 s of buffering in every 15',
      21,
      0,
      [...buffering, [10, 360]],
      360,
      [311, 324, 338, 351, 360],
    ],
    [
      'a pause takes nothing away',
      21,
      0,
      [
        [5, 5],
        [60, 5],
        [15, 20],
      ],
      20,
      [],
    ],
    [
      'a jump ahead counts the time that passed, and a jump back starts afresh',
      21,
      0,
      [
        [2, 300],
        [15, 30],
        [15, 45],
      ],
      17,
      [],
    ],
    [
      'a training is reported each 300 s, and from 85 % on',
      21,
      290,
      [
        [15, 15],
        [15, 30],
      ],
      320,
      [305, 320],
    ],
    [
      'an item without a length is reported each 300 s',
      41,
      290,
      [
        [15, 15],
        [15, 30],
      ],
      320,
      [305],
    ],
  ])('%s', async (_case, id, stored, positions, counted, reports) => {
    const { server, rootStore } = await open(id);
    rootStore.userInfoStore.setTrainingDurations({ [id]: stored });
    for (const [passed, position] of positions) {
      // The clock moves before the position is handed over, since the count compares the time
      // passed with the distance played.
      jest.setSystemTime(Date.now() + passed * 1000);
      await onProgressVideo(rootStore, position);
    }
    // Lets work that is still pending run before the server's calls are read.
    await jest.advanceTimersByTimeAsync(0);

    expect(rootStore.userInfoStore.trainingDurations[id]).toBeCloseTo(counted);
    expect(server.callsTo(REPORT).map((report) => report.durationInMinutes)).toEqual(reports);
  });
});

test('a phone that cannot write down the viewing time keeps counting', async () => {
  const { rootStore } = await open(21);
  jest.spyOn(records, 'persistObjectToKey').mockRejectedValue(new Error('The disk is full'));
  // Setting the mark 15 s back stands in for waiting. The real clock may add some milliseconds,
  // but the position has moved by just 15, so the count can be compared exactly.
  rootStore.uiStore.uiStoreArticle.videoCountedAt -= 15_000;
  await onProgressVideo(rootStore, 15);
  expect(rootStore.userInfoStore.trainingDurations[21]).toBe(15);
});
