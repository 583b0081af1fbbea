import graduationCap from 'fluentui-emoji/icons/flat/graduation-cap.svg';
import headphone from 'fluentui-emoji/icons/flat/headphone.svg';
import newspaper from 'fluentui-emoji/icons/flat/newspaper.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import { analyticEventNumbers, analyticsEvents } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent, sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import type { TextKey } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { type Article, articlesContentTypes, type ContentType, type GateSource } from './contract';
import type { ListSource } from './list/StoreArticles';

/** How the list screen is told its kind. A caller sets at most one. */
export interface ListParams {
  isTrainings?: boolean;
  isTrainingsBelwin?: boolean;
  isPodcasts?: boolean;
  isLectures?: boolean;
  customContentType?: ContentType;
  customContentTitle?: string;
}

/** How the item and quiz screens are told theirs. */
export interface ItemFlags {
  isTraining?: boolean;
  isTrainingBelwin?: boolean;
  isPodcast?: boolean;
  isLecture?: boolean;
}

export interface ItemSource {
  /** Names a failed load in the log, with the id under `idName`. */
  tag: string;
  idName: string;
  request(id: number): Promise<Article | undefined>;
}

interface ContentKind {
  title: TextKey;
  picture: number;
  list: ListSource;
  item: ItemSource;
  reportOpened?(articleId: number, userId: number | null | undefined): void;
}

const asArticle: ItemSource = {
  tag: 'fetchArticle',
  idName: 'articleId',
  request: async (articleId) => (await httpCall('getarticle', { articleId })).article,
};

const contentKinds = {
  article: {
    title: 'CorvenaOrg:articles.topHeader',
    picture: newspaper,
    list: {
      tag: 'StoreArticles-getScreenData',
      isPaged: true,
      request: (lastArticleDate) => httpCall('getarticles', { lastArticleDate }),
    },
    item: asArticle,
    reportOpened: (articleId) => sendAnalyticsEvent(analyticsEvents.EVENT_NAVIGATE_TO_ARTICLE, { articleId }),
  },
  training: {
    title: 'training:video.topBar.label',
    picture: weightLifter,
    list: {
      tag: 'StoreArticles-getTrainingsScreenData',
      request: async () => ({ articles: (await httpCall('screens/trainings/getTrainingsList')).trainings }),
    },
    item: {
      tag: 'getTrainingInfo',
      idName: 'trainingId',
      request: async (trainingId) => (await httpCall('screens/trainings/getTrainingInfo', { trainingId })).training,
    },
    reportOpened: (articleId) => logAnalyticEvent(analyticEventNumbers.SHOW_TRAINING_SCREEN, { articleId }),
  },
  belwin: {
    title: 'content:kinds.belwin',
    picture: weightLifter,
    list: {
      tag: 'StoreArticles-getTrainingsBelwinScreenData',
      request: async () => ({ articles: (await httpCall('screens/trainings/getTrainingsListBelwin')).trainings }),
    },
    item: asArticle,
    reportOpened: (articleId, userId) =>
      sendAnalyticsEvent(analyticsEvents.SHOW_BELWIN_TRANING_SCREEN, { articleId, userId }),
  },
  podcast: {
    title: 'content:kinds.podcasts',
    picture: headphone,
    list: {
      tag: 'StoreArticles-getPodcastsScreenData',
      isPaged: true,
      keepsRepeats: true,
      async request(lastPodcastDate) {
        const { podcasts } = await httpCall('screens/podcasts/getPodcastsList', { lastPodcastDate });
        if (lastPodcastDate && !podcasts) throw new Error('A page of podcasts came without its list');
        return { articles: podcasts };
      },
    },
    item: {
      tag: 'getPodcastInfo',
      idName: 'podcastId',
      request: async (podcastId) => (await httpCall('screens/podcasts/getPodcastInfo', { podcastId })).podcast,
    },
    reportOpened: () => logAnalyticEvent(analyticEventNumbers.SHOW_PODCAST_SCREEN),
  },
  lecture: {
    title: 'content:kinds.lectures',
    picture: graduationCap,
    list: {
      tag: 'StoreArticles-getLecturesScreenData',
      request: async () => ({ articles: (await httpCall('screens/lectures/getLecturesList')).lectures }),
    },
    item: {
      tag: 'getLectureInfo',
      idName: 'lectureId',
      request: async (lectureId) => (await httpCall('screens/lectures/getLectureInfo', { lectureId })).lecture,
    },
  },
} satisfies Record<string, ContentKind>;

export function kindOfItem({ isPodcast, isLecture, isTraining, isTrainingBelwin }: ItemFlags): ContentKind {
  if (isPodcast) return contentKinds.podcast;
  if (isLecture) return contentKinds.lecture;
  if (isTraining) return contentKinds.training;
  return isTrainingBelwin ? contentKinds.belwin : contentKinds.article;
}

/** What must have been watched or heard before the quiz; nothing for an article. */
export function gateOfItem({ isTraining, isTrainingBelwin, isPodcast, isLecture }: ItemFlags): GateSource | undefined {
  if (isTraining || isTrainingBelwin) return 'trainings';
  if (isPodcast) return 'podcasts';
  return isLecture ? 'lectures' : undefined;
}

// Both translations name every flag: a screen that is returned to keeps whatever parameters are left out.
export const toItemFlags = (list: ListParams) => ({
  isTraining: list.isTrainings,
  isTrainingBelwin: list.isTrainingsBelwin,
  isPodcast: list.isPodcasts,
  isLecture: list.isLectures,
  isHideButton: list.isTrainings ? undefined : list.customContentType === articlesContentTypes.RACE_PROMO,
});

export const toListFlags = (item: ItemFlags): ListParams => ({
  isTrainings: item.isTraining,
  isTrainingsBelwin: item.isTrainingBelwin,
  isPodcasts: item.isPodcast,
  isLectures: item.isLecture,
});
