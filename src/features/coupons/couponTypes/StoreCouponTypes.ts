/*
 * Holds the list behind the coupon types screen and ties it to the chosen sort. An opening loads a
 * subject with the current sort, a new sort loads the held query again, and each answer reports
 * back the sort that it was loaded with.
 */
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import type { RootStore } from '@/shell/RootStore';
import type { CategoryId } from '../catalogue/contract';
import { FitCreditPreload } from '../fitCreditPreload/FitCreditPreload';
import { CouponList } from '../lists/CouponList';
import { SortChoice } from '../sort/SortChoice';

/** Whose coupon types are listed, and from where the list was opened. */
interface Subject {
  categoryId?: CategoryId;
  businessId?: number;
  couponTypesCollectionId?: number;
  reqOrigin?: number;
}

/**
 * `reqOrigin` is left out: it tells where the list was opened, not whose rows it holds.
 */
const SUBJECT_IDS = ['categoryId', 'businessId', 'couponTypesCollectionId'] as const;

/** The coupon types of one business, collection or category. A chosen sort stays in force for the next ones. */
export class StoreCouponTypes {
  readonly fitCreditPreload = new FitCreditPreload(performanceDataForBusinessOrigins.STORE);
  /**
   * `list` is created after this field, which works because the callback reads it only when a sort
   * is chosen.
   */
  readonly sort: SortChoice = new SortChoice((sortOptionId) => this.list.load({ ...this.list.query, sortOptionId }));
  readonly list = new CouponList({
    tag: 'getCouponTypes',
    // The position is read anew for each request, so later pages use the user's current one.
    request: (query: Subject & { sortOptionId: number }, pageNumber) => {
      const { locationCoord } = this.rootStore.userInfoStore;
      return httpCall('screens/couponTypes/getData', { ...query, locationCoord, pageNumber });
    },
    onLoaded: (_answer, { sortOptionId }) => this.sort.setLoadedOption(sortOptionId),
  });

  constructor(readonly rootStore: RootStore) {}

  getCouponTypes(subject: Subject) {
    // Rows of another subject must not show under the new one. The same subject keeps its rows
    // during the reload, and also if that fails.
    if (SUBJECT_IDS.some((id) => subject[id] !== this.list.heldQuery?.[id])) this.clearResults();
    return this.list.load({ ...subject, sortOptionId: this.sort.sortOptionId });
  }

  clearResults() {
    this.list.clear();
  }
}
