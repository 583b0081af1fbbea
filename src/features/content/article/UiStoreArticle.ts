import { makeAutoObservable } from 'mobx';
import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent, sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { LOG_LEVEL_INFO, logException, sendLog } from '@/core/logging/log';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { getCurrentRoute, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { gateOfItem, type ItemFlags, kindOfItem } from '../contentKinds';
import type { Article, GateSource } from '../contract';

/** The item on the article screen, and the gate before its quiz. */
export class UiStoreArticle {
  article: Article | undefined = undefined;
  load: Load<Article | undefined> | undefined = undefined;
  isVideoHide = false;
  isFullScreen = false;
  /** The player's position, in seconds, up to which the viewing time is counted, and when that was. */
  videoLastTimestamp = 0;
  videoCountedAt = 0;
  isLimitReachedModalVisible = false;
  /** The kind of item whose quiz was refused, while the modal that says so is open. */
  didntFinish: GateSource | undefined = undefined;

  constructor(private readonly rootStore: RootStore) {
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false }, { autoBind: true });
  }

  /** Loads an item by the function of its kind, in place of the one that is held. Never rejects. */
  async fetchArticle(articleId: number, flags: ItemFlags) {
    const kind = kindOfItem(flags);
    const { item } = kind;
    this.load?.cancel();
    this.article = undefined;
    this.videoLastTimestamp = 0;
    this.videoCountedAt = Date.now();
    this.closeModals();
    this.rootStore.uiStore.uiStoreArticleQuestions.currentQuestionId = undefined;
    this.load = new Load(item.tag, () => item.request(articleId), this.setArticle, { [item.idName]: articleId });

    const loading = this.load.run();
    kind.reportOpened?.(articleId, this.rootStore.userInfoStore.userId);
    await loading;
  }

  /** Opens the quiz, or the modal that says why not. */
  async onPressGoToQuestions(flags: ItemFlags) {
    const { article } = this;
    if (!article) return;
    const { isTraining, isPodcast, isTrainingBelwin, isLecture } = flags;
    sendAnalyticsEvent(analyticsEvents.EVENT_NAVIGATE_TO_ARTICLE_QUESTIONS);
    sendLog({
      message: 'user navigates to article questions with params',
      userId: this.rootStore.userInfoStore.userId,
      extra: { isTraining, isPodcast, isTrainingBelwin, isLecture },
      level: LOG_LEVEL_INFO,
    });

    const source = gateOfItem(flags);
    const isAllowed = await (source ? this.hasWatchedEnough(article, source) : this.isUnderLimit(article));
    // The user may have moved on while the server was asked.
    if (this.article !== article || getCurrentRoute() !== routes.ARTICLE) return;
    if (isAllowed) this.openQuiz(source ? flags : { isTraining });
    else if (source) this.showDidntFinish(source);
    else this.isLimitReachedModalVisible = true;
  }

  /** Reports the item's viewing time, or only that it was opened. Never rejects: the next report holds the whole time. */
  async sendUserDurationToServer() {
    if (!this.article) return;
    const report = { trainingId: this.article.article_id, durationInMinutes: this.secondsWatched || undefined };
    try {
      await httpCall('screens/trainings/updateUserTrainingAnalytic', report);
    } catch (error) {
      logException(error, 'sendUserDurationToServer');
    }
  }

  /** As far as this phone has counted them. */
  private get secondsWatched(): number {
    return Math.round(this.rootStore.userInfoStore.trainingDurations[this.article?.article_id ?? 0] ?? 0);
  }

  closeModals() {
    this.isLimitReachedModalVisible = false;
    this.didntFinish = undefined;
  }

  private setArticle(article: Article | undefined) {
    this.article = article;
  }

  /** Only a quiz that has not been begun counts against the limit, and Merova's members have none. */
  private async isUnderLimit({ questions }: Article): Promise<boolean> {
    if (questions?.[0]?.chosen_answer_id != null) return true;
    if (this.rootStore.userInfoStore.segmentId === MEROVA_SEGMENT_ID) return true;
    return httpCall('getIsUserHasPointsToAnswer', {});
  }

  private openQuiz(params: ItemFlags) {
    this.isVideoHide = true;
    this.rootStore.uiStore.uiStoreArticleQuestions.start();
    navigate(routes.ARTICLE_QUESTIONS, params);
  }

  private showDidntFinish(source: GateSource) {
    if (source === 'podcasts') logAnalyticEvent(analyticEventNumbers.SHOW_POP_UP_DIDNT_FINISH_PODCAST);
    this.didntFinish = source;
  }

  private async hasWatchedEnough({ article_id: trainingId }: Article, source: GateSource) {
    // The server judges by what it was told last, which may be minutes ago.
    const isCounted = this.secondsWatched > 0;
    if (isCounted) await this.sendUserDurationToServer();
    const { isAllowed } = await httpCall('screens/trainings/isUserAllowedToAnswerQuestions', { trainingId, source });
    if (!isAllowed && !isCounted) void this.sendUserDurationToServer();
    return isAllowed;
  }
}
