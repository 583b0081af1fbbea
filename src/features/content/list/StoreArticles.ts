import { makeAutoObservable, observableRef } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { getRootStore } from '@/core/rootStore';
import { Load } from '@/core/state/Load';
import type { ArticleSummary } from '../contract';

interface Page {
  articles?: ArticleSummary[] | null;
}

export interface ListSource<Answer extends Page = Page> {
  /** Names a failed load in the log. */
  tag: string;
  /** The first page, or the page after a date. */
  request(after?: string): Promise<Answer>;
  isPaged?: boolean;
  /** A shorter list is known to be whole. */
  leastItemsToPage?: number;
  keepsRepeats?: boolean;
}

const withoutRepeats = (items: ArticleSummary[]) =>
  items.filter((item, index) => items.findIndex((other) => isSameId(other.article_id, item.article_id)) === index);

/** One list of content at a time. Showing another drops the items, and the answers still on their way. */
export class StoreArticles<Answer extends Page = Page> {
  articles: ArticleSummary[] = [];
  load: Load<Answer> | undefined = undefined;
  private more: Load<Answer, [after: string]> | undefined = undefined;
  private source: ListSource<Answer> | undefined = undefined;
  private hasEnded = false;

  constructor() {
    makeAutoObservable<this, 'source'>(this, { articles: observableRef, source: false }, { autoBind: true });
  }

  /** The props with which a `List` asks for further pages. */
  get paging() {
    return {
      onEndReached: this.getNextPage,
      onEndReachedThreshold: 0.01,
      isLoadingMore: this.more?.isFetching,
      onRetryMore: this.more?.status === 'failed' ? this.getNextPage : undefined,
    };
  }

  async getScreenData(source: ListSource<Answer>) {
    this.clear();
    this.source = source;
    this.load = new Load(source.tag, () => source.request(), this.append);
    this.more = new Load(source.tag, (after: string) => source.request(after), this.append);
    await this.load.run();
  }

  /** Loads the list anew for a user who comes back another day. On the same one it keeps its place. */
  catchUp() {
    if (this.source && this.load?.status === 'ready' && this.load.isOutdated()) void this.getScreenData(this.source);
  }

  async getNextPage() {
    const after = this.articles.at(-1)?.created_at;
    const { isPaged, leastItemsToPage = 1 } = this.source ?? {};
    if (!after || !isPaged || this.articles.length < leastItemsToPage) return;
    if (!this.hasEnded && !this.more?.isFetching) await this.more?.run(after);
  }

  clear() {
    this.load?.cancel();
    this.more?.cancel();
    this.articles = [];
  }

  private append(page: Answer) {
    const { completedArticleIds } = getRootStore().uiStore.uiStoreArticleQuestions;
    for (const { article_id } of page.articles ?? []) completedArticleIds.delete(article_id);
    const joined = [...this.articles, ...(page.articles ?? [])];
    const articles = this.source?.keepsRepeats ? joined : withoutRepeats(joined);
    // The cursor of a page that adds nothing would only bring the same page again.
    this.hasEnded = articles.length === this.articles.length;
    this.articles = articles;
  }
}
