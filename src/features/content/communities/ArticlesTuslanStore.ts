import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import type { ArticleSummary, Community } from '../contract';
import { StoreArticles } from '../list/StoreArticles';

const PAGE_SIZE = 8;

/** The user's community and its articles. */
export class ArticlesTuslanStore {
  readonly list = new StoreArticles<{ community?: Community; articles: ArticleSummary[] }>();

  get community(): Community | undefined {
    return this.list.load?.data?.community;
  }

  onMount() {
    return this.list.getScreenData({
      tag: 'ArticlesTuslanStore-getScreenData',
      isPaged: true,
      leastItemsToPage: PAGE_SIZE,
      request: (lastArticleDate) => httpCall('screens/articlesTuslan/getData', { lastArticleDate }).then(extraOf),
    });
  }

  /** For a user who comes back: a change of community whose reply was lost may have been made. */
  catchUp() {
    if (this.list.load?.status === 'ready' && getRootStore().changes.isOneUnanswered) void this.onMount();
    else this.list.catchUp();
  }

  dispose() {
    this.list.clear();
  }
}

export const [ArticlesTuslanStoreProvider, useArticlesTuslanStore] = createStoreContext(
  () => new ArticlesTuslanStore(),
);
