import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';
import { type ItemFlags, toListFlags } from '../contentKinds';
import type { AnswerId, AnswerOutcome, Question } from '../contract';
import { sendAnswerAnalytic } from './sendAnswerAnalytic';

async function checkCorrectAnswer(questionId: number) {
  const multiplier = Number(settings.QUIZ_FIRST_MULTIPLIER || 1) * Number(settings.QUIZ_SECOND_MULTIPLIER || 1);
  return (await httpCall('getCorrectAnswer', { questionId: questionId * multiplier })).correct_answer_id;
}

/** The quiz of the item that `UiStoreArticle` holds. */
export class UiStoreArticleQuestions {
  currentQuestionId: number | undefined = undefined;
  /** The answer on its way to the server. */
  pendingAnswerId: AnswerId | undefined = undefined;
  isPopupVisible = false;
  isShowGoalReachedPopupArticles = false;
  isUserReadArticle = false;
  /** The items whose quiz was finished since their list was loaded: their cards are marked without loading it again. */
  readonly completedArticleIds = new Set<number>();

  private readonly correctAnswerRequests = new WeakMap<Question, Promise<void>>();
  private readonly answering = new OneAtATime(
    'setChosenAnswer',
    (question: Question, answerId: AnswerId) => this.sendAnswer(question, answerId),
    (error) => showFailureToast(error, 'content:quiz.answerFailed'),
  );

  constructor(private readonly rootStore: RootStore) {
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false }, { autoBind: true });
  }

  get isWaiting(): boolean {
    return this.answering.isRunning;
  }

  get sortedQuestions(): Question[] {
    return this.rootStore.uiStore.uiStoreArticle.article?.questions ?? [];
  }

  get currentQuestionIndex(): number {
    return this.sortedQuestions.findIndex((question) => isSameId(question.question_id, this.currentQuestionId));
  }

  get currentQuestion(): Question | undefined {
    return this.sortedQuestions.find((question) => isSameId(question.question_id, this.currentQuestionId));
  }

  get isCurrentQuestionLast(): boolean {
    return this.currentQuestionIndex === this.sortedQuestions.length - 1;
  }

  start() {
    this.isPopupVisible = false;
    this.currentQuestionId = this.sortedQuestions[0]?.question_id;
  }

  /** Shows the next question, or after the last one the list that `flags` name. */
  goToNextQuestion(flags: ItemFlags, isNavigate = false) {
    const next = this.sortedQuestions[this.currentQuestionIndex + 1];
    this.isPopupVisible = false;
    if (next) {
      this.currentQuestionId = next.question_id;
      if (isNavigate) navigate(routes.ARTICLE_QUESTIONS);
    } else if (this.rootStore.userInfoStore.segmentId === TUSLAN_APP_SEGMENT_ID) {
      navigate(routes.ARTICLES_TUSLAN);
    } else {
      navigate(routes.ARTICLES, toListFlags(flags));
    }
  }

  /** A question is answered once. */
  async setChosenAnswer(answerId: AnswerId) {
    const question = this.currentQuestion;
    if (question && question.chosen_answer_id == null) await this.answering.run(question, answerId);
  }

  /** Asks once per question, and again only after a failure. Never rejects. */
  getCorrectAnswer(question: Question): Promise<void> {
    const request =
      this.correctAnswerRequests.get(question) ??
      checkCorrectAnswer(question.question_id).then(
        (answerId) => void (question.correct_answer_id = answerId),
        (error: unknown) => {
          logException(error, 'getCorrectAnswer');
          this.correctAnswerRequests.delete(question);
        },
      );
    this.correctAnswerRequests.set(question, request);
    return request;
  }

  setIsPopVisible(isVisible: boolean) {
    this.isPopupVisible = isVisible;
  }

  // The choice is recorded only once the server has it: its colours would give the correct answer away.
  private async sendAnswer(question: Question, answerId: AnswerId) {
    const { isCurrentQuestionLast } = this;
    const { article } = this.rootStore.uiStore.uiStoreArticle;
    this.pendingAnswerId = answerId;
    const params = { answerId, questionId: question.question_id, isCurrentQuestionLast };
    const outcome = extraOf(await httpCall('setQuestionChosenAnswer', params));

    question.chosen_answer_id = answerId;
    if (article && isCurrentQuestionLast) this.completedArticleIds.add(article.article_id);
    this.takeOutcome(outcome);
    await this.getCorrectAnswer(question);
    sendAnswerAnalytic(question);
    this.isPopupVisible = question === this.currentQuestion;
  }

  private takeOutcome({ coinsTotal, articles, gainCoinsDelta, ...goal }: AnswerOutcome) {
    const { userInfoStore, homeMerovaStore } = this.rootStore;
    userInfoStore.setCoinsTotal(coinsTotal);
    this.isShowGoalReachedPopupArticles = Boolean(goal.isShowGoalReachedPopupArticles);
    this.isUserReadArticle = Boolean(goal.isUserReadArticle);
    if (articles) homeMerovaStore.articles = articles;
    homeMerovaStore.gainCoinsDelta = gainCoinsDelta ?? null;
  }
}
