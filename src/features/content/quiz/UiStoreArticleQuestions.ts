import { makeAutoObservable } from 'mobx';
import { appTypes, getAppType } from '@/core/appTypes';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, RefusalError } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { getCurrentRoute, isOpen, navigate, replace } from '@/navigation/actions';
import type { ParamsArgument } from '@/navigation/params';
import { type Route, routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';
import { type ItemFlags, toListFlags } from '../contentKinds';
import type { AnswerId, AnswerOutcome, Article, Question } from '../contract';
import { sendAnswerAnalytic } from './sendAnswerAnalytic';

async function checkCorrectAnswer(questionId: number) {
  const multiplier = Number(settings.QUIZ_FIRST_MULTIPLIER || 1) * Number(settings.QUIZ_SECOND_MULTIPLIER || 1);
  return (await httpCall('getCorrectAnswer', { questionId: questionId * multiplier })).correct_answer_id;
}

/** After an item that was opened without its list, as by a push, the way back leads to it and not to its finished quiz. */
function returnToList<R extends Route>(list: R, ...params: ParamsArgument<R>) {
  const isListBelow = isOpen(list) || getCurrentRoute() !== routes.ARTICLE_QUESTIONS;
  (isListBelow ? navigate : replace)(list, ...params);
}

/** The quiz of the item that `UiStoreArticle` holds. */
export class UiStoreArticleQuestions {
  currentQuestionId: number | undefined = undefined;
  /** The answer on its way to the server. */
  pendingAnswerId: AnswerId | undefined = undefined;
  isPopupVisible = false;
  isShowGoalReachedPopupArticles = false;
  /** This week's reading. Merova's home may hold an earlier day's. */
  articlesGoal: AnswerOutcome['articles'] = undefined;
  isUserReadArticle = false;
  /** The items whose quiz was finished since their list was loaded: their cards are marked without loading it again. */
  readonly completedArticleIds = new Set<number>();

  /** The server may have an answer to this question, though no reply came. */
  private unsureQuestionId: number | undefined = undefined;
  private readonly correctAnswerRequests = new WeakMap<Question, Promise<void>>();
  private readonly answering = new OneAtATime(
    'setChosenAnswer',
    (question: Question, answerId: AnswerId) => this.sendAnswer(question, answerId),
    (error) =>
      showFailureToast(
        error,
        'content:quiz.answerFailed',
        this.unsureQuestionId === undefined ? 'content:quiz.answerFailed' : 'content:quiz.answerUnsure',
      ),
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
    this.answering.release();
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
      returnToList(routes.ARTICLES_TUSLAN);
    } else {
      returnToList(routes.ARTICLES, toListFlags(flags));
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

  /** Finds out what became of an answer without a reply, for a user who has a connection again. */
  catchUp() {
    if (this.unsureQuestionId !== undefined && !this.isWaiting) void this.findLostAnswer();
  }

  // The choice is recorded only once the server has it: its colours would give the correct answer away.
  private async sendAnswer(question: Question, answerId: AnswerId) {
    const { isCurrentQuestionLast } = this;
    const { article } = this.rootStore.uiStore.uiStoreArticle;
    this.pendingAnswerId = answerId;
    if (isSameId(this.unsureQuestionId, question.question_id) && (await this.findLostAnswer())) return;

    const params = { answerId, questionId: question.question_id, isCurrentQuestionLast };
    let outcome: AnswerOutcome;
    try {
      outcome = extraOf(await httpCall('setQuestionChosenAnswer', params));
    } catch (error) {
      // A refusal can come of an earlier answer that did arrive.
      const isUnsure = this.rootStore.changes.mayBeDone(error) || error instanceof RefusalError;
      this.unsureQuestionId = isUnsure ? question.question_id : undefined;
      if (isUnsure && (await this.findLostAnswer())) return;
      throw error;
    }
    question.chosen_answer_id = answerId;
    this.takeOutcome(outcome);
    await this.judge(question, isCurrentQuestionLast ? article : undefined);
  }

  /**
   * Asks for the item again, which tells of each answer that the server has. Resolves to whether it has this one's. For an
   * item that is no longer open it cannot tell.
   */
  private async findLostAnswer(): Promise<boolean> {
    const { uiStoreArticle } = this.rootStore.uiStore;
    const find = () => this.sortedQuestions.find(({ question_id }) => isSameId(question_id, this.unsureQuestionId));
    const isSeen = find()?.chosen_answer_id != null;
    if (!isSeen && (!find() || !(await uiStoreArticle.load?.refresh()))) return false;
    const question = find();
    this.unsureQuestionId = undefined;
    // The item was opened anew, and has shown it since.
    if (isSeen) return true;
    if (question?.chosen_answer_id == null) return false;

    void refreshBalance(this.rootStore);
    // Only the lost reply told of the weekly goal, which the home shows.
    this.isShowGoalReachedPopupArticles = false;
    this.isUserReadArticle = true;
    await this.judge(question, question === this.sortedQuestions.at(-1) ? uiStoreArticle.article : undefined);
    return true;
  }

  private async judge(question: Question, completedArticle: Article | undefined) {
    if (completedArticle) {
      this.completedArticleIds.add(completedArticle.article_id);
      // An article read is part of the day's score on Merova's home.
      if (getAppType() === appTypes.MEROVA) void this.rootStore.homeMerovaStore.getMeasurementsSummaryForDate();
    }
    await this.getCorrectAnswer(question);
    sendAnswerAnalytic(question);
    if (question === this.currentQuestion) this.isPopupVisible = true;
  }

  private takeOutcome({ coinsTotal, articles, gainCoinsDelta, ...goal }: AnswerOutcome) {
    const { userInfoStore, homeMerovaStore } = this.rootStore;
    userInfoStore.setCoinsTotal(coinsTotal);
    this.isShowGoalReachedPopupArticles = Boolean(goal.isShowGoalReachedPopupArticles);
    this.isUserReadArticle = goal.isUserReadArticle !== false;
    this.articlesGoal = articles;
    if (articles) homeMerovaStore.articles = articles;
    homeMerovaStore.gainCoinsDelta = gainCoinsDelta ?? null;
  }
}
