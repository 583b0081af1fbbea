import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import type { RootStore } from '@/shell/RootStore';
import type { CategoryId, CouponCategory } from '../catalogue/contract';
import {
  FIND_COUPONS_STRIP_TYPE_ALL,
  FIND_COUPONS_STRIP_TYPE_AUCTIONS,
  FIND_COUPONS_STRIP_TYPE_SEGMENT,
  FIND_COUPONS_STRIP_TYPE_TUSLAN,
  getIsSegmentCategory,
} from '../categories/stripTypes';
import { CouponList } from '../lists/CouponList';
import { SortChoice } from '../sort/SortChoice';

const PAGE_SIZE = 10;

type Answer = AnswerOf<'screens/findCouponsNew/getData'>;

interface Query {
  categoryId: CategoryId;
  sortOptionId?: number;
  /** The price filter of the Tuslan app segment's own category. */
  isCoinsOnly: boolean;
  isGetCategories?: boolean;
}

/** The coupon store: its categories, and the coupon types of the chosen one. */
export class FindCouponsNewStore {
  categories: CouponCategory[] = [];
  shouldOpenDefaultCategory = true;
  /** The auctions stand in place of the grid, which keeps its coupons. */
  isAuctionsSelected = false;

  readonly sort = new SortChoice((sortOptionId) => this.getScreenData(undefined, sortOptionId));
  readonly list = new CouponList<Query, Answer>({
    tag: 'getScreenData store find coupons new',
    pageTag: 'getCoupons screen find coupons new',
    request: (query, page) => this.request(query, page),
    onLoaded: (answer, query) => this.takeAnswer(answer, query),
  });

  constructor(
    readonly rootStore: RootStore,
    private readonly firstCategoryId?: CategoryId,
  ) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** Whether the categories are loading, with the first page. */
  get isFetching() {
    return (
      this.list.status === 'loading' && (this.list.query === undefined || Boolean(this.list.query.isGetCategories))
    );
  }

  get selectedCategoryId(): CategoryId {
    const fallback = this.isTuslanSegment ? FIND_COUPONS_STRIP_TYPE_TUSLAN : FIND_COUPONS_STRIP_TYPE_ALL;
    return this.list.query?.categoryId ?? fallback;
  }

  /** The strip entry to mark. */
  get activeCategoryId() {
    if (this.isAuctionsSelected) return FIND_COUPONS_STRIP_TYPE_AUCTIONS;
    if (this.selectedCategoryId !== FIND_COUPONS_STRIP_TYPE_SEGMENT) return this.selectedCategoryId;
    return this.categories.find(({ categoryId }) => getIsSegmentCategory(categoryId))?.categoryId;
  }

  /** Whether the Tuslan app segment's own category is shown, which has the price filter. */
  get isSegmentCatagorySelected() {
    return this.isTuslanSegment && getIsSegmentCategory(this.activeCategoryId);
  }

  get segmentCatagoryOnlyCostsHealthCoinsSelected() {
    return this.list.query?.isCoinsOnly ?? true;
  }

  /** The coupon types to show: the list holds both sides of the price filter. */
  get couponTypes() {
    const { couponTypes } = this.list;
    if (!this.isSegmentCatagorySelected) return couponTypes;
    return couponTypes.filter((item) => !item.priceInCurrency === this.segmentCatagoryOnlyCostsHealthCoinsSelected);
  }

  private get isTuslanSegment() {
    return this.rootStore.userInfoStore.segmentId === TUSLAN_APP_SEGMENT_ID;
  }

  onMount() {
    // A link's category may be on its way already.
    if (!this.list.isFetching) void this.getScreenData(this.firstCategoryId);
  }

  dispose() {
    this.list.cancel();
  }

  /** Shows a category, or the auctions, to a user who comes from elsewhere. */
  openCategory(categoryId: CategoryId) {
    this.isAuctionsSelected = categoryId === FIND_COUPONS_STRIP_TYPE_AUCTIONS;
    if (!this.isAuctionsSelected) void this.getScreenData(categoryId);
  }

  /** Loads the categories and the first page of one of them. */
  getScreenData(categoryId?: CategoryId, sortOptionId?: number) {
    return this.list.load({
      categoryId: categoryId || this.selectedCategoryId,
      sortOptionId,
      isCoinsOnly: this.segmentCatagoryOnlyCostsHealthCoinsSelected,
      isGetCategories: true,
    });
  }

  /** For a user who comes back to the store, which stays where it was. */
  catchUp() {
    this.list.catchUp({ isGetCategories: true });
  }

  async setSelectedCategoryId(categoryId: CategoryId) {
    const { segmentId } = this.rootStore.userInfoStore;
    sendAnalyticsEvent(analyticsEvents.FIND_COUPONS_CATEGORY_SELECTED, { categoryId, isNewScreen: true, segmentId });
    this.isAuctionsSelected = categoryId === FIND_COUPONS_STRIP_TYPE_AUCTIONS;
    if (!this.isAuctionsSelected) await this.list.load({ categoryId, isCoinsOnly: true });
  }

  async togglePriceFilter() {
    const { heldQuery, isFetching } = this.list;
    if (!heldQuery || isFetching) return;
    const isCoinsOnly = !heldQuery.isCoinsOnly;
    // Coupons for coins alone came with the load, unless it was made for the other side.
    const hasFirstPage = isCoinsOnly && Boolean(this.list.couponTypes[0] && !this.list.couponTypes[0].priceInCurrency);
    this.list.pageOn({ ...heldQuery, isCoinsOnly }, hasFirstPage ? 1 : 0);
    if (!hasFirstPage) await this.list.loadMore();
  }

  private request({ categoryId, sortOptionId, isCoinsOnly, isGetCategories }: Query, page: number | null) {
    const { shouldOpenDefaultCategory } = this;
    const params = { locationCoord: this.rootStore.userInfoStore.locationCoord, categoryId, shouldOpenDefaultCategory };
    if (page === null && !isGetCategories) return httpCall('screens/findCouponsNew/getData', params);

    const filter = { segmentCatagoryOnlyCostsHealthCoinsSelected: isCoinsOnly };
    return httpCall('screens/findCouponsNew/getData', {
      ...params,
      ...(page === null ? { isGetCategories } : { offset: page * PAGE_SIZE }),
      isSegmentCategory: this.isSegmentCatagorySelected ? filter : null,
      sortOptionId,
    });
  }

  private takeAnswer({ categories, categoryId }: Answer, query: Query) {
    this.sort.setLoadedOption(query.sortOptionId);
    if (!query.isGetCategories) return;
    this.categories = categories ?? [];
    this.shouldOpenDefaultCategory = false;
    this.list.pageOn({ ...query, categoryId: categoryId ?? FIND_COUPONS_STRIP_TYPE_ALL }, 1);
  }
}

/** The provider loads its `categoryId`, or the user's default category, when it mounts. */
export const [FindCouponsNewStoreProvider, useFindCouponsNewStore] = createStoreContext(
  (rootStore, { categoryId }: { categoryId?: CategoryId }) => new FindCouponsNewStore(rootStore, categoryId),
);
