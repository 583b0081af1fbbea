/*
 * Pure rules that judge a quiz question and decide how its answers look. The verdict has three
 * outcomes, with undefined for "no verdict yet", and the look of a chosen answer is derived from
 * it.
 */
import type { AnswerId, Question } from '../contract';

type Id = AnswerId | null | undefined;

/**
 * Ids are compared as text, so '1' equals 1. A missing id equals nothing, not even another missing
 * id.
 */
export const isSameAnswer = (first: Id, second: Id) => first != null && second != null && `${first}` === `${second}`;

export const checkIsQuestionAcceptsAllAnswers = (question: Question) => Boolean(question.is_accept_all_answers);

/** Nothing while the question is unanswered, or its correct answer is not yet known. */
export function isAnsweredCorrectly(question: Question): boolean | undefined {
  if (question.chosen_answer_id == null) return undefined;
  // Must come before the check below: such a question counts as right even without a
  // correct_answer_id.
  if (checkIsQuestionAcceptsAllAnswers(question)) return true;
  if (question.correct_answer_id == null) return undefined;
  return isSameAnswer(question.chosen_answer_id, question.correct_answer_id);
}

export type AnswerState = 'neutral' | 'chosen' | 'correct' | 'wrong';

/** How one of a question's answers is shown. */
export function getAnswerState(question: Question, answerId: AnswerId): AnswerState {
  if (question.chosen_answer_id == null) return 'neutral';
  // Comes before the look at the choice, so the right answer is revealed after a mistake too: with
  // 2 chosen and 1 correct, 1 is 'correct' and 2 is 'wrong'.
  if (isSameAnswer(answerId, question.correct_answer_id)) return 'correct';
  if (!isSameAnswer(answerId, question.chosen_answer_id)) return 'neutral';
  const isCorrect = isAnsweredCorrectly(question);
  if (isCorrect === undefined) return 'chosen';
  return isCorrect ? 'correct' : 'wrong';
}
