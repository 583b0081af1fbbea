import { makeAutoObservable, observableRef } from 'mobx';
import { getRootStore } from '@/core/rootStore';
import { Load, type LoadStatus } from '@/core/state/Load';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { LocationCoord } from '@/core/user/fields/phone';
import { expectSecondTap } from '@/navigation/secondTap';
import type { CouponType } from '../catalogue/couponType';

interface Source<Query, Answer> {
  /** Names a failed load in the log; `pageTag` a failed later page. */
  tag: string;
  pageTag?: string;
  /** `page` is null for a load, and counts from 1 for the pages after it. */
  request(query: Query, page: number | null): Promise<Answer>;
  /** `isCatchingUp` when nobody asked for the rows: they were only brought up to date. */
  onLoaded?(answer: Answer, query: Query, isCatchingUp: boolean): void;
  /** Whether rows that answer `held` may stay in sight after a failure of `asked`. They may unless it says no. */
  canStay?(held: Query, asked: Query): boolean;
  /** Whether the nearest rows come first. */
  isByDistance?(query: Query): boolean;
}

interface FirstPage<Query, Answer> {
  answer: Answer;
  query: Query;
  /** Where the user was, and what the list held, when it was asked for. */
  position: LocationCoord | undefined;
  rowsBefore: CouponType[];
}

/** About a kilometre. */
const FAR_DEGREES = 0.01;

export const isFar = (first?: LocationCoord, second?: LocationCoord) =>
  !!(first && second) && Math.hypot(first.latitude - second.latitude, first.longitude - second.longitude) > FAR_DEGREES;

const getPosition = () => getRootStore().userInfoStore.locationCoord;

/** The list, followed by those of the page's coupon types that it lacks. */
export function mergePage<Item extends CouponType>(list: Item[], page: Item[]): Item[] {
  const merged = new Map(list.map((item) => [String(item.couponTypeId), item]));
  for (const item of page) if (!merged.has(String(item.couponTypeId))) merged.set(String(item.couponTypeId), item);
  return [...merged.values()];
}

/**
 * Coupon types that the server filters, sorts and pages by a query. Only the latest load writes, pages follow the
 * query of the rows that are held, and a failure changes nothing.
 */
export class CouponList<Query extends object, Answer extends { couponTypes?: CouponType[] }> {
  couponTypes: CouponType[] = [];
  /** What the rows answer; nothing before the first answer. */
  heldQuery: Query | undefined = undefined;
  askedQuery: Query | undefined = undefined;
  nextPage = 1;
  /** The last page that added rows; 0 is the first load's own. */
  private lastFilledPage = 0;
  wasLastPageEmpty = false;
  /** The load under way takes the place of rows that stay in sight. */
  private isCatchingUp = false;
  /** A further page is asked for once that load has ended, as the end of a list asks only once. */
  private isPageDue = false;
  /** From where the distances count. */
  private countedFrom: LocationCoord | undefined = undefined;

  private readonly first: Load<FirstPage<Query, Answer>, [Query]>;
  private readonly more: Load<Answer, [Query]>;
  private readonly distances: Load<FirstPage<Query, Answer>, [Query]>;

  constructor(private readonly source: Source<Query, Answer>) {
    const askForFirst = async (query: Query) => {
      const [position, rowsBefore] = [getPosition(), this.couponTypes];
      return { answer: await source.request(query, null), query, position, rowsBefore };
    };
    this.first = new Load(source.tag, askForFirst, ({ answer, query, position }) => {
      this.countedFrom = position;
      this.couponTypes = mergePage([], answer.couponTypes ?? []);
      this.pageOn(query, 1);
      source.onLoaded?.(answer, query, this.isCatchingUp);
    });
    this.more = new Load(
      source.pageTag ?? source.tag,
      (query: Query) => source.request(query, this.nextPage),
      (answer) => {
        const merged = mergePage(this.couponTypes, answer.couponTypes ?? []);
        this.wasLastPageEmpty = merged.length === this.couponTypes.length;
        if (!this.wasLastPageEmpty) {
          this.couponTypes = merged;
          this.lastFilledPage = this.nextPage;
        }
        this.nextPage += 1;
      },
    );
    this.distances = new Load(`${source.tag} distances`, askForFirst, ({ answer, position, rowsBefore }) => {
      this.countedFrom = position;
      const distances = new Map(answer.couponTypes?.map(({ couponTypeId, distance }) => [couponTypeId, distance]));
      // A page that came meanwhile counts from here already.
      this.couponTypes = this.couponTypes.map((item) =>
        rowsBefore.includes(item) ? { ...item, distance: distances.get(item.couponTypeId) } : item,
      );
    });
    makeAutoObservable<this, 'source'>(
      this,
      { source: false, couponTypes: observableRef, heldQuery: observableRef, askedQuery: observableRef },
      { autoBind: true },
    );
  }

  /** Whether a load is under way. A later page does not count. */
  get isFetching() {
    return this.first.isFetching;
  }

  /** The query to show as chosen: the one under way, else that of the rows. */
  get query() {
    return this.isFetching ? this.askedQuery : (this.heldQuery ?? this.askedQuery);
  }

  /** "failed" only while there are no earlier rows to fall back on. */
  get status(): LoadStatus {
    if (this.isFetching && !this.isCatchingUp) return 'loading';
    if (this.heldQuery) return 'ready';
    return this.askedQuery ? 'failed' : 'loading';
  }

  /** Whether the distances in sight count from a place that the user has left. */
  get isFromElsewhere(): boolean {
    const isLoading = this.isFetching || this.more.isFetching || this.distances.isFetching;
    // After a failure, the next return asks again.
    if (isLoading || this.error || this.distances.error) return false;
    return isFar(this.countedFrom, getPosition()) && this.couponTypes.some(({ distance }) => distance);
  }

  /** Why the last load failed. */
  get error(): unknown {
    return this.first.error;
  }

  /** The props with which a `List` asks for further pages. */
  get paging() {
    return {
      onEndReached: this.loadMore,
      onEndReachedThreshold: 0.01,
      // A spinner that came and went at the very end would change the list's length, and so ask again for ever.
      isLoadingMore: (this.more.isFetching || this.isPageDue) && !this.wasLastPageEmpty,
      onRetryMore: this.more.status === 'failed' ? this.loadMore : undefined,
    };
  }

  /**
   * Replaces the rows, as the user asked: if it fails and the earlier rows stay, they are told why. Never rejects;
   * resolves to whether this load's answer was written.
   */
  async load(query: Query) {
    const isWritten = await this.start(query, false);
    if (isWritten || this.askedQuery !== query || !this.error || !this.heldQuery) return isWritten;
    if (this.source.canStay?.(this.heldQuery, query) ?? true) showFailureToast(this.error);
    else this.dropRows();
    return isWritten;
  }

  /**
   * Loads the rows anew for a user who comes back to them, without a word. With further pages in sight that would lose
   * the user's place, so these wait for an hour. A page that failed is asked for again.
   */
  catchUp(change?: Partial<Query>) {
    if (!this.heldQuery || this.startOver()) return;
    const isOld = this.first.isOld(this.lastFilledPage > 0 ? HOUR_MS : MINUTE_MS);
    if (isOld || this.first.isOutdated()) return void this.start({ ...this.heldQuery, ...change }, true);
    if (this.distances.error) this.countFromHere();
    if (this.more.status === 'failed') void this.loadMore();
  }

  /**
   * Counts the distances from where the user is by now. The rows keep their places, as one may be about to be tapped, and those of
   * further pages show none: that is better than a wrong one. Where the nearest come first, the list starts over instead.
   */
  countFromHere() {
    if (this.heldQuery && !this.startOver()) void this.distances.run(this.heldQuery);
  }

  retry() {
    this.first.retry();
  }

  async loadMore() {
    if (this.isFetching) this.isPageDue = this.isCatchingUp;
    else if (this.heldQuery && !this.more.isFetching) await this.more.run(this.heldQuery);
  }

  /** Keeps the rows, and takes the further pages from another query. */
  pageOn(query: Query, nextPage: number) {
    this.heldQuery = query;
    this.nextPage = nextPage;
    this.lastFilledPage = 0;
    this.wasLastPageEmpty = false;
    this.more.reset();
  }

  /** Drops the answers that are on their way. */
  cancel() {
    this.first.cancel();
    this.more.cancel();
    this.isPageDue = false;
  }

  clear() {
    this.cancel();
    this.dropRows();
    this.askedQuery = undefined;
    this.more.reset();
  }

  /** For a user who is elsewhere, and has the nearest first. Tells whether that is so. */
  private startOver() {
    if (!this.heldQuery || !this.isFromElsewhere || !this.source.isByDistance?.(this.heldQuery)) return false;
    // A tap may be on its way to a row.
    expectSecondTap();
    void this.start(this.heldQuery, false);
    return true;
  }

  private async start(query: Query, isCatchingUp: boolean) {
    this.isPageDue = isCatchingUp && (this.isPageDue || this.more.isFetching);
    this.askedQuery = query;
    this.isCatchingUp = isCatchingUp;
    this.more.cancel();
    this.distances.reset();
    const isWritten = await this.first.run(query);
    if (this.isPageDue && !this.isFetching) {
      this.isPageDue = false;
      void this.loadMore();
    }
    return isWritten;
  }

  private dropRows() {
    this.couponTypes = [];
    this.heldQuery = undefined;
  }
}
