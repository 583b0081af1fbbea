/*
 * Runs the quizzes on content items: it says whether a member may answer, gives the correct
 * answer, and records choices while paying coins. A choice is stored in the progress shared with
 * ./library, which shows it in later replies. The day of an article's first answer is stored too
 * and feeds the daily limit. In the MEROVA edition the last answer also settles the reading goal,
 * which needs that answer to be stored already.
 */
import { type AnswerOutcome, articlesContentTypes } from '@/features/content/contract';
import { type Call, defineFeature, HttpFailure, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { COINS, GOALS, measurementsOn, payOnce, weekTotal } from '../health/ledger';
import { dayOf } from '../health/summary';
import { weekStartOf } from '../steps/ledger';
import type { Item } from './item';
import { COINS_PER_QUESTION, findItem, findQuestion, progressOf, questionsOf } from './library';

const MULTIPLIERS = [7, 13] as const;
const QUIZZES_PER_DAY = 3;
const COMPLETION_SHARE = 0.85;
const errors = { NO_SUCH_ANSWER: 1, ANSWERED_OTHERWISE: 2 };

/** The day on which a member began each article's quiz. */
const quizDaysOf = slice((_member: Member) => new Map<number, number>());

/**
 * A null correctId marks a survey, where any given answer is right. A question left unanswered is
 * never right.
 */
const isRight = (correctId: number | null, answerId?: number) =>
  answerId !== undefined && (correctId === null || correctId === answerId);

/** In Merova, an article counts as read when half of its answers are right. */
function settleReadingGoal(item: Item, call: Call): Omit<AnswerOutcome, 'coinsTotal'> {
  const { world, member } = call;
  const questions = questionsOf(item);
  const right = questions.filter(({ id, correctId }) => isRight(correctId, progressOf(member).answers.get(id)));
  // With three questions the bar is 1.5, so one right answer is too few and two are enough.
  if (right.length < questions.length / 2) return { isUserReadArticle: false };

  const today = dayOf(call);
  // Raised before the week is totalled, so that this article can be the one that reaches the goal.
  measurementsOn(world, member, today).articlesRead += 1;
  const todayResult = weekTotal(world, member, today, 'articlesRead');
  // The bonus is tied to the record of the week's first day, so reading on different days of a
  // week leads to the same one.
  const week = measurementsOn(world, member, weekStartOf(today));
  const gainCoinsDelta = todayResult >= GOALS.weeklyArticles ? payOnce(member, week, 'articles', COINS.articles) : 0;
  return {
    isUserReadArticle: true,
    isShowGoalReachedPopupArticles: gainCoinsDelta > 0,
    gainCoinsDelta,
    articles: { todayResult, weeklyGoal: GOALS.weeklyArticles },
  };
}

export const quizzes = defineFeature({
  // The client needs both numbers to ask for a correct answer, see getCorrectAnswer.
  settings: () => ({ QUIZ_FIRST_MULTIPLIER: String(MULTIPLIERS[0]), QUIZ_SECOND_MULTIPLIER: String(MULTIPLIERS[1]) }),
  signedIn: {
    // Days are compared in milliseconds, because two date objects for the same day are not equal
    // under ===. Two quizzes begun today still give true, three give false.
    getIsUserHasPointsToAnswer: (_params, call) =>
      [...quizDaysOf(call.member).values()].filter((day) => day === dayOf(call).toMillis()).length < QUIZZES_PER_DAY,

    'screens/trainings/isUserAllowedToAnswerQuestions'({ trainingId }, { member }) {
      // A 10-minute video lasts 600 seconds and needs 510 of them watched. Without a video the
      // length is 0, so the answer is yes.
      const length = 60 * (findItem(trainingId)?.video?.minutes ?? 0);
      return { isAllowed: (progressOf(member).seconds.get(trainingId) ?? 0) >= COMPLETION_SHARE * length };
    },

    getCorrectAnswer({ questionId }) {
      // The id arrives multiplied by both numbers: question 41 is asked for as 41 × 7 × 13 = 3731.
      // An id that is not a multiple of 91 leaves a fraction and ends in the 404.
      const question = findQuestion(questionId / (MULTIPLIERS[0] * MULTIPLIERS[1]));
      if (!question) throw new HttpFailure(404, 'No such question.');
      return { correct_answer_id: question.correctId };
    },

    setQuestionChosenAnswer({ questionId, answerId, isCurrentQuestionLast }, call) {
      const { member } = call;
      const question = findQuestion(questionId);
      // Ids are compared with ===, so the answer's id is made a number first. Only answers of this
      // very question are searched.
      const chosen = question?.answers.find(({ id }) => id === Number(answerId));
      if (!question || !chosen) return refuse(errors.NO_SUCH_ANSWER);

      const { answers } = progressOf(member);
      const earlier = answers.get(questionId);
      // The same answer may come twice, when its first reply was lost.
      if (earlier === chosen.id) return succeed({ coinsTotal: member.coinsTotal });
      if (earlier !== undefined) return refuse(errors.ANSWERED_OTHERWISE);

      const { item, correctId } = question;
      // Stored before the goal is settled below, which counts right answers from this map.
      answers.set(questionId, chosen.id);
      if (isRight(correctId, chosen.id)) member.coinsTotal += COINS_PER_QUESTION;
      // Only the first answer sets the day, so finishing an article tomorrow doesn't use up one of
      // tomorrow's quizzes.
      if (item.type === articlesContentTypes.ARTICLE && !quizDaysOf(member).has(item.id)) {
        quizDaysOf(member).set(item.id, dayOf(call).toMillis());
      }
      const goal = isCurrentQuestionLast && member.edition === 'MEROVA' ? settleReadingGoal(item, call) : {};
      // The total is read last, after the coins for this answer and the goal have been settled.
      return succeed({ ...goal, coinsTotal: member.coinsTotal });
    },
  },
});
