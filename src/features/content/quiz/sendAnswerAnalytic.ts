/*
 * Turns an answered question into one analytics event, of one kind for surveys and another for
 * scored questions.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import type { Question } from '../contract';
import { checkIsQuestionAcceptsAllAnswers, isAnsweredCorrectly, isSameAnswer } from './judging';

/** Reports an answered question, unless it could not be judged. */
export function sendAnswerAnalytic(question: Question): void {
  const { question_id: questionId, chosen_answer_id: answerId, answers } = question;
  const isCorrect = isAnsweredCorrectly(question);
  // Tested before the verdict, because an answered survey always counts as correct and would
  // otherwise be reported as a scored answer.
  if (checkIsQuestionAcceptsAllAnswers(question)) {
    // Positions count from 1, so the second answer gives 2; an id that is not in the list gives 0.
    const index = answers.findIndex((answer) => isSameAnswer(answer.answer_id, answerId)) + 1;
    sendAnalyticsEvent(analyticsEvents.EVENT_ARTICLE_QUESTION_ANSWER_SURVEY, { answerId, index });
  } else if (isCorrect !== undefined) {
    sendAnalyticsEvent(analyticsEvents.EVENT_ARTICLE_QUESTION_ANSWER, { isCorrect, questionId });
  }
}
