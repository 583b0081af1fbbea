/*
 * Gives the visits for articles, lead forms and web content. Rows that need an article share the
 * id of the server's newest one.
 */
import { NEWEST_ARTICLE } from '@devserver/features/content/articles';
import type { Visits } from './types';

const articleId = NEWEST_ARTICLE.id;

export const contentVisits = {
  ARTICLE: { editions: ['PENDRIX', 'TUSLAN'], params: { articleId } },
  ARTICLES: { editions: ['PENDRIX', 'CORVENA_ORG'] },
  ARTICLES_TUSLAN: { editions: ['TUSLAN'] },
  ARTICLE_QUESTIONS: {
    editions: ['PENDRIX'],
    // This screen takes no params, so its state is prepared in the store. The fetch is awaited
    // because the questions are to start only once the article has been requested and answered.
    async before({ rootStore: { uiStore } }) {
      await uiStore.uiStoreArticle.fetchArticle(articleId, {});
      uiStore.uiStoreArticleQuestions.start();
    },
  },
  CONTENT_OPTIONS: { editions: ['HALVREN'] },
  CONTENT_WORLD_GLOBAL: { editions: ['CORVENA_ORG'], params: { segmentFeatures: { trainingVideos: true } } },
  LEAD_FORM: { editions: ['TUSLAN'], params: { articleId } },
  PROFESSIONAL_SERVICES: { editions: ['TUSLAN'] },
  SELECT_TUSLAN_COMMUNITIES: { editions: ['TUSLAN'], params: { communityId: 1 } },
  WEB_VIEW_SCREEN: { editions: ['HALVREN'], params: { title: 'Terms', webViewLink: 'https://example.com/terms' } },
} satisfies Partial<Visits>;
