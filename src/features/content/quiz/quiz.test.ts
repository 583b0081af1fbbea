/*
 * Exercises the quiz's store and its judging rules in an app wired to the development server, with
 * toasts and navigation mocked. Apart from the table of answer states, the tests open a quiz
 * through startQuiz, then answer questions or move on. They check what the store holds, which
 * calls the server recorded, or where navigation was sent. Several make the server fail, lose or
 * delay a reply to see how the store recovers.
 */
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { getCurrentRoute, isOpen, navigate, replace } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { succeed } from '@devserver/api/feature';
import { progressOf } from '@devserver/features/content/library';
import { setUpApp } from '@test/setUpApp';
import type { Question } from '../contract';
import { getAnswerState } from './judging';

jest.mock('@/core/toast/showToast');
jest.mock('@/navigation/actions');

const ANSWER = 'setQuestionChosenAnswer';

/**
 * Fetches the article first and only then starts the quiz on it. The result joins the app's own
 * handles, such as the server and the root store, with the quiz's store.
 */
async function startQuiz(articleId: number, edition: Edition = 'PENDRIX') {
  const app = setUpApp({ edition });
  const { uiStoreArticle, uiStoreArticleQuestions: store } = app.rootStore.uiStore;
  await uiStoreArticle.fetchArticle(articleId, {});
  store.start();
  return { ...app, store };
}

// Each row lists the states expected for answers 1 and 2, in that order.
test.each<[string, Partial<Question>, string[]]>([
  ['unanswered', { correct_answer_id: 1 }, ['neutral', 'neutral']],
  ['right, with an id as text', { chosen_answer_id: '1', correct_answer_id: 1 }, ['correct', 'neutral']],
  ['wrong', { chosen_answer_id: 2, correct_answer_id: 1 }, ['correct', 'wrong']],
  ['not yet judged', { chosen_answer_id: 2 }, ['neutral', 'chosen']],
  ['a survey', { chosen_answer_id: 2, is_accept_all_answers: true }, ['neutral', 'correct']],
])('the answers of a question that is %s', (_case, fields, states) => {
  // The list of answers can stay empty, because getAnswerState works only from the ids on the
  // question and the id it is given.
  const question = { question_id: 1, body: '', coins: 5, answers: [], ...fields };
  expect([1, 2].map((answerId) => getAnswerState(question, answerId))).toEqual(states);
});

test('a question is answered once, and its correct answer asked for once', async () => {
  const { server, store, rootStore } = await startQuiz(1);
  // Left running on purpose, so that answering meets a request for the correct answer that is
  // already under way. The single getCorrectAnswer call expected below shows that no second one is
  // made.
  void store.getCorrectAnswer(store.currentQuestion!);
  // Both presses start before either has finished, and the one on 113 follows when the question is
  // already answered. Only the first, 112, may reach the server.
  await Promise.all([store.setChosenAnswer(112), store.setChosenAnswer(111)]);
  await store.setChosenAnswer(113);

  expect(server.callsTo(ANSWER)).toEqual([{ answerId: 112, questionId: 11, isCurrentQuestionLast: false }]);
  // This call carries the question's id multiplied by 7 and 13, so 11 goes out as 1001, whereas
  // the answer call above carries the plain 11.
  expect(server.callsTo('getCorrectAnswer')).toEqual([{ questionId: 11 * 7 * 13 }]);
  expect(rootStore.userInfoStore.coinsTotal).toBe(1255);
});

test('a goal’s popup never shows the coins of an earlier answer', async () => {
  const { server, store, rootStore } = await startQuiz(1, 'MEROVA');
  const coins: unknown[] = [];
  // The second reply reaches the goal as well but names no coins. The 40 from the first round must
  // then give way to null instead of being shown again.
  for (const gainCoinsDelta of [40, undefined]) {
    server.replace(ANSWER, succeed({ coinsTotal: 1290, isShowGoalReachedPopupArticles: true, gainCoinsDelta }));
    await store.setChosenAnswer(111);
    coins.push(rootStore.homeMerovaStore.gainCoinsDelta);
    store.goToNextQuestion({});
  }
  expect(coins).toEqual([40, null]);
});

test('only the server’s own word calls an article unread', async () => {
  const { server, store } = await startQuiz(1, 'MEROVA');
  const isRead: boolean[] = [];
  // The first reply says nothing about reading and the article counts as read; only an explicit
  // false turns that around.
  for (const goal of [{}, { isUserReadArticle: false }]) {
    server.replace(ANSWER, succeed({ coinsTotal: 1290, ...goal }));
    await store.setChosenAnswer(111);
    isRead.push(store.isUserReadArticle);
    store.goToNextQuestion({});
  }
  expect(isRead).toEqual([true, false]);
});

test('failures leave the question open, and are made good by the next press', async () => {
  const { server, store } = await startQuiz(1);
  server.fail(ANSWER);
  server.fail('getCorrectAnswer');
  // Fails on its own first, so the press after it has to cope without a known correct answer as
  // well as with its own failed call.
  await store.getCorrectAnswer(store.currentQuestion!);
  await store.setChosenAnswer(111);
  // After the failure nothing may be left waiting, no popup may show and no answer may be
  // recorded, or the question could not be pressed again.
  expect([store.isWaiting, store.isPopupVisible, store.currentQuestion?.chosen_answer_id]).toEqual([
    false,
    false,
    undefined,
  ]);

  server.restore(ANSWER);
  server.restore('getCorrectAnswer');
  await store.setChosenAnswer(111);
  expect(store.currentQuestion).toMatchObject({ chosen_answer_id: 111, correct_answer_id: 112 });
});

test('an answer whose reply was lost is found, and another one is not sent in its place', async () => {
  const { server, store, rootStore } = await startQuiz(1);
  const reloadHome = jest.fn<Promise<void>, []>();
  Object.assign(rootStore.lifecycleHooks, { reloadHome });
  // The answer is registered but its reply never arrives. The store has to find out what happened
  // by itself, and ends up showing 111 as chosen.
  server.loseAnswer(ANSWER);
  await store.setChosenAnswer(111);
  expect(store.currentQuestion).toMatchObject({ chosen_answer_id: 111, correct_answer_id: 112 });
  expect(store.isPopupVisible).toBe(true);

  store.goToNextQuestion({});
  // Now the article cannot be fetched either, so the store has no means of learning what became of
  // 122 and the question stays open.
  server.fail('getarticle', 'drop');
  await store.setChosenAnswer(122);
  expect(store.currentQuestion?.chosen_answer_id).toBeUndefined();
  server.restore(ANSWER);
  server.restore('getarticle');
  await store.setChosenAnswer(121);
  // With the connection back, the press on 121 uncovers the earlier 122, which is shown in its
  // place.
  expect(store.currentQuestion?.chosen_answer_id).toBe(122);
  // The two calls are those for 111 and 122; nothing was sent for 121.
  expect(server.callsTo(ANSWER)).toHaveLength(2);
  expect(reloadHome).toHaveBeenCalledTimes(2);
});

test('a quiz that was left with an answer on its way does not hold up the next', async () => {
  const { server, store, rootStore } = await startQuiz(1);
  // Holds back the reply to the first answer until release is called, which happens only after the
  // next quiz has been answered.
  const release = server.hold(ANSWER);
  const late = store.setChosenAnswer(112);
  // Lifts the hold for later calls, so that the answer to the second article goes through while
  // the first is still pending.
  server.restore(ANSWER);
  await rootStore.uiStore.uiStoreArticle.fetchArticle(2, {});
  store.start();
  await store.setChosenAnswer(211);
  release();
  await late;
  // The late reply for 112 belongs to the quiz that was left, so it may neither replace 211 nor
  // close the popup of the quiz now open.
  expect(store.currentQuestion?.chosen_answer_id).toBe(211);
  expect(store.isPopupVisible).toBe(true);
});

test('an answer whose reply is lost once another quiz is open is not called unsent, and judges nothing there', async () => {
  const { server, store, rootStore } = await startQuiz(2);
  const { uiStoreArticle } = rootStore.uiStore;
  await store.setChosenAnswer(211);
  await uiStoreArticle.fetchArticle(1, {});
  store.start();
  server.loseAnswer(ANSWER);
  // The answer sets off under a delay of 100 ms. After 20 ms the delay is removed for what
  // follows, so article 2 can be opened while the answer is still on its way.
  server.delayMs = 100;
  const late = store.setChosenAnswer(112);
  await new Promise((resolve) => setTimeout(resolve, 20));
  server.delayMs = 0;
  await uiStoreArticle.fetchArticle(2, {});
  store.start();
  await late;
  expect(store.isPopupVisible).toBe(false);
  // The user is told that the outcome is uncertain, since the answer may well have arrived.
  expect(showToast).toHaveBeenCalledWith(t('content:quiz.answerUnsure'), 'error', true);
});

test('a question that was answered on another phone shows that answer', async () => {
  const { server, store } = await startQuiz(1);
  // Writes answer 113 to question 11 straight into the server's records, behind the store's back.
  // The later press on 112 must yield to it.
  progressOf(server.member('PENDRIX')).answers.set(11, 113);
  await store.setChosenAnswer(112);
  expect(store.currentQuestion?.chosen_answer_id).toBe(113);
});

test('a scored answer and a survey answer each send their own event', async () => {
  const { server, store } = await startQuiz(1);
  await store.setChosenAnswer(111);
  // Jumps to question 13, which accepts any answer, without passing through the one between.
  store.currentQuestionId = 13;
  await store.setChosenAnswer(132);
  // Gives events that are still on their way a turn of the timer queue to arrive before the calls
  // are read.
  await new Promise((resolve) => setTimeout(resolve));

  // The first event is not about an answer and is cut off. Matching an array also compares its
  // length, so exactly these two may follow. The index counts from 1, which makes answer 132 the
  // second.
  expect(server.callsTo('addAnalyticsEvent').slice(1)).toMatchObject([
    { eventName: 'article_question_answer', extra: { isCorrect: false, questionId: 11 } },
    { eventName: 'article_question_answer_survey', extra: { answerId: 132, index: 2 } },
  ]);
});

test('after an item without its list below, the way back leads to the item', async () => {
  const { store } = await startQuiz(51);
  jest.mocked(getCurrentRoute).mockReturnValue(routes.ARTICLE_QUESTIONS);
  // With the list not open below the quiz there is nothing to go back to, so replace is expected
  // here where the cases below expect navigate.
  jest.mocked(isOpen).mockReturnValue(false);
  store.goToNextQuestion({ isPodcast: true });
  expect(replace).toHaveBeenLastCalledWith(routes.ARTICLES, { isPodcasts: true });
  // The mock is shared by the whole file, so the list is declared open again for the cases that
  // follow.
  jest.mocked(isOpen).mockReturnValue(true);
});

// The destination is spread into the arguments of navigate, so the TUSLAN row also checks that no
// params are passed.
test.each<[Edition, unknown[]]>([
  ['PENDRIX', [routes.ARTICLES, { isPodcasts: true }]],
  ['TUSLAN', [routes.ARTICLES_TUSLAN]],
])('in %s a podcast’s quiz ends on %j', async (edition, destination) => {
  const { store } = await startQuiz(51, edition);
  store.goToNextQuestion({ isPodcast: true });
  expect(navigate).toHaveBeenLastCalledWith(...destination);
});
