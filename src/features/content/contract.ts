import type { SegmentId } from '@/core/segmentIds';
import type { Acknowledgement, ServerResult } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import type { WeeklyRecord } from '@/features/health/records';

export const articlesContentTypes = {
  ARTICLE: 1,
  TRAINING: 2,
  PODCASTS: 3,
  TRAININGS_BELWIN: 4,
  LECTURES: 5,
  RACE_PROMO: 6,
} as const;

export type ContentType = (typeof articlesContentTypes)[keyof typeof articlesContentTypes];

/** An answer's id comes as a number or as its text. */
export type AnswerId = number | string;

export interface Question {
  question_id: number;
  body: string;
  coins?: number;
  answers: { answer_id: AnswerId; body: string }[];
  chosen_answer_id?: AnswerId | null;
  correct_answer_id?: AnswerId | null;
  /** A survey question. @provisional */
  is_accept_all_answers?: boolean;
}

/** An article, training, podcast or lecture as a list shows it. */
export interface ArticleSummary {
  article_id: number;
  title?: string;
  image_big?: string | null;
  image_small?: string | null;
  is_completed?: boolean;
  totalReward?: number;
  /** A list is paged by it. */
  created_at: string;
  training_attributes?: { durationInMinutes?: number; difficulty?: number | string } | null;
}

/** The business behind an item, and what it offers its readers. @provisional */
export interface Benefit {
  businessId: number;
  isActiveBusiness: boolean;
  name: string;
  logoUrl?: string;
  text: string;
  /** Its coupons, a question to it, a document in return for the reader's details, or a call back. */
  type: 'coupons' | 'freeText' | 'nameAndPhone' | 'leadForm';
  docName?: string;
  isWithEmail?: boolean;
}

export interface Article extends ArticleSummary {
  questions?: Question[];
  /** Begins with the title: the page has no other. */
  html_string?: string | null;
  video_attributes?: { videoUrl: string; thumbnailUrl?: string; isAllowWebMode?: boolean } | null;
  benefit?: Benefit | null;
}

export interface Lead {
  origin: { articleId?: number; route: string };
  leadData: { name: string; phone: string; email?: string; freeText?: string };
}

/** @provisional */
export interface AnswerOutcome {
  coinsTotal: number;
  /** The next four come with the last answer of a quiz, in MEROVA. */
  isShowGoalReachedPopupArticles?: boolean;
  /** False when too few of the answers were right. */
  isUserReadArticle?: boolean;
  gainCoinsDelta?: number;
  articles?: WeeklyRecord;
}

/** @provisional */
export interface Community {
  /** 1 running, 2 cycling, 3 healthy cooking, 4 pregnancy and birth, 5 middle age, 6 healthy nutrition. */
  communityId: number;
  communityName: string;
  communityImgUrl: string;
  communityImgRatio: number;
  communityImgWidthPercentage: number;
}

export interface ServiceCategory {
  categoryId: number;
  name: string;
}

export type GateSource = 'trainings' | 'podcasts' | 'lectures';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    getarticles: { params: { lastArticleDate?: string }; answer: { articles?: ArticleSummary[] } };
    'screens/trainings/getTrainingsList': { params: void; answer: { trainings?: ArticleSummary[] } };
    'screens/trainings/getTrainingsListBelwin': { params: void; answer: { trainings?: ArticleSummary[] } };
    'screens/lectures/getLecturesList': { params: void; answer: { lectures?: ArticleSummary[] } };
    'screens/podcasts/getPodcastsList': {
      params: { lastPodcastDate?: string };
      answer: { podcasts?: ArticleSummary[] };
    };
    'screens/content/getCustomContent': {
      params: { contentType: ContentType; segmentId: SegmentId };
      answer: ArticleSummary[] | null;
    };

    getarticle: { params: { articleId: number }; answer: { article?: Article } };
    'screens/trainings/getTrainingInfo': { params: { trainingId: number }; answer: { training?: Article } };
    'screens/podcasts/getPodcastInfo': { params: { podcastId: number }; answer: { podcast?: Article } };
    'screens/lectures/getLectureInfo': { params: { lectureId: number }; answer: { lecture?: Article } };
    /** Reports the viewing time of any kind of item. `durationInMinutes` carries seconds, and is absent before any. */
    'screens/trainings/updateUserTrainingAnalytic': {
      params: { trainingId: number; durationInMinutes?: number };
      answer: Acknowledgement;
    };
    createWebVideoPassword: { params: { articleId: number }; answer: ServerResult<{ password: string }> };
    /** @changing */
    createNewLead: { params: Lead; answer: Acknowledgement };

    getIsUserHasPointsToAnswer: { params: Record<string, never>; answer: boolean };
    'screens/trainings/isUserAllowedToAnswerQuestions': {
      params: { trainingId: number; source: GateSource };
      answer: { isAllowed: boolean };
    };
    /** @changing @provisional The answer's layout. */
    setQuestionChosenAnswer: {
      params: { answerId: AnswerId; questionId: number; isCurrentQuestionLast: boolean };
      answer: ServerResult<AnswerOutcome>;
    };
    /** `questionId` is the id times the build's two multipliers. @provisional The answer's layout. */
    getCorrectAnswer: { params: { questionId: number }; answer: { correct_answer_id: AnswerId | null } };

    /** @provisional */
    'screens/articlesTuslan/getData': {
      params: { lastArticleDate?: string };
      answer: ServerResult<{ community?: Community; articles: ArticleSummary[] }>;
    };
    /** @changing @provisional */
    'screens/selectTuslanCommunities/setCommunity': { params: { communityId: number }; answer: ServerResult };

    'screens/professionalServices/getCategoriesData': { params: Record<string, never>; answer: ServiceCategory[] };
    'screens/professionalServices/getCouponTypesData': {
      params: { locationCoord?: LocationCoord | null; categoryId: number; offset: number; isGetAllCategories: boolean };
      answer: CouponType[];
    };
  }
}
