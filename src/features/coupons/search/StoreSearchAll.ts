import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import { Load, type LoadStatus } from '@/core/state/Load';
import { tidyText } from '@/core/validation/tidyText';
import type { RootStore } from '@/shell/RootStore';
import { FitCreditPreload } from '../fitCreditPreload/FitCreditPreload';
import { CouponList } from '../lists/CouponList';
import { SortChoice } from '../sort/SortChoice';

const TYPING_PAUSE_MILLISEC = 600;

interface Query {
  searchText: string;
  sortOptionId?: number;
}

/** The search for coupons. It outlives its screen, so the text and the results are there on a return. */
export class StoreSearchAll {
  textSearch: string | null = '';

  readonly fitCreditPreload = new FitCreditPreload(performanceDataForBusinessOrigins.SEARCH);
  readonly sort = new SortChoice((sortOptionId) => this.getDataFreeTextSearch(sortOptionId));
  readonly suggestions = new Load('getSearchScreenData', () => httpCall('screens/searchCoupon/getSearchScreenData'));

  readonly list = new CouponList({
    tag: 'getDataFreeTextSearch',
    request: async (query: Query) => ({ couponTypes: (await this.search(query)).results }),
    canStay: (held, asked) => held.searchText === asked.searchText,
    onLoaded: (_answer, { searchText, sortOptionId }, isCatchingUp) => {
      this.sort.setLoadedOption(sortOptionId);
      if (!isCatchingUp) sendAnalyticsEvent(analyticsEvents.FREE_TEXT_SEARCH_TYPE, { textSearch: searchText });
    },
  });
  private timer: ReturnType<typeof setTimeout> | undefined = undefined;
  private isWaitingForPause = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'timer'>(this, { rootStore: false, timer: false }, { autoBind: true });
  }

  get searchResults() {
    return this.list.couponTypes;
  }

  /** The status of the results, which count as loading from the first letter. */
  get status(): LoadStatus {
    return this.isWaitingForPause ? 'loading' : this.list.status;
  }

  get error() {
    return this.list.error;
  }

  /** Only the search of users without a client segment takes a sort. */
  get isSortable() {
    return this.rootStore.userInfoStore.segmentId == null;
  }

  get lastTextsSearches() {
    return this.suggestions.data?.lastTextsSearches ?? [];
  }

  get popularSearchTexts() {
    return this.suggestions.data?.popularSearchTexts ?? [];
  }

  getSearchScreenData() {
    return this.suggestions.refresh();
  }

  /** Searches for the text once the typing has paused. */
  setTextSearch(text: string | null) {
    this.textSearch = text;
    this.stopSearching();
    if (!text) return;
    this.isWaitingForPause = true;
    this.timer = setTimeout(() => void this.getDataFreeTextSearch(), TYPING_PAUSE_MILLISEC);
  }

  async getDataFreeTextSearch(sortOptionId?: number) {
    this.stopSearching();
    if (this.textSearch) await this.list.load({ searchText: tidyText(this.textSearch), sortOptionId });
  }

  retry() {
    this.list.retry();
  }

  /** Empties the field and the results. */
  clearResults() {
    this.setTextSearch('');
    this.list.clear();
    this.sort.setLoadedOption();
  }

  private stopSearching() {
    clearTimeout(this.timer);
    this.isWaitingForPause = false;
    this.list.cancel();
  }

  private search({ searchText, sortOptionId }: Query) {
    if (this.isSortable) return httpCall('screens/searchCoupon/search', { searchText, sortOptionId });
    const { locationCoord } = this.rootStore.userInfoStore;
    return httpCall('screens/freeTextSearch/getData', { searchText, locationCoord });
  }
}
