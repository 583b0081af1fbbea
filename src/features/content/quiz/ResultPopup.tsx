/*
 * Chooses which popup, if any, follows a judged answer, and what closing it does.
 */
import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import type { ItemFlags } from '../contentKinds';
import type { Question } from '../contract';
import { GoalNotReachedPopupArticles, GoalReachedPopupArticles } from './goalPopups';
import { isAnsweredCorrectly } from './judging';
import { SuccessFailPopup } from './SuccessFailPopup';

/** What follows an answer: at the end of a MEROVA quiz the news of the weekly goal, else whether it was right. */
export const ResultPopup = observer(function ResultPopup({
  question,
  flags,
}: {
  question: Question;
  flags: ItemFlags;
}) {
  const store = useRootStore().uiStore.uiStoreArticleQuestions;
  if (!store.isPopupVisible) return null;

  // Has three outcomes: `undefined` means that there is no verdict, and then no right-or-wrong
  // popup is shown.
  const isCorrect = isAnsweredCorrectly(question);
  const close = () => store.setIsPopVisible(false);
  // After a wrong answer closing only hides the popup, so the user can still look at the coloured
  // answers.
  const closeAndMoveOnIfCorrect = isCorrect ? () => store.goToNextQuestion(flags) : close;

  // The goal popups come first. If the goal was not just reached but the article counts as read,
  // neither applies and the usual verdict follows.
  if (getAppType() === appTypes.MEROVA && store.isCurrentQuestionLast) {
    if (store.isShowGoalReachedPopupArticles) return <GoalReachedPopupArticles onClose={closeAndMoveOnIfCorrect} />;
    if (!store.isUserReadArticle) return <GoalNotReachedPopupArticles onClose={close} />;
  }
  if (isCorrect === undefined) return null;
  return (
    <SuccessFailPopup question={question} isCorrect={isCorrect} onClose={close} onMoveOn={closeAndMoveOnIfCorrect} />
  );
});
