/*
 * Holds what the professional services screen shows: the categories and a paged list of coupons,
 * which load independently of each other. Mounting starts both, and choosing a category reloads
 * the list only. The chosen category is not stored separately but read back from the list's query.
 * The provider and hook at the end hand a store built on the root store to the components.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { CouponList } from '@/features/coupons/lists/CouponList';
import type { RootStore } from '@/shell/RootStore';

/**
 * Sent to the server as an ordinary category id, and used wherever none has been chosen.
 */
export const categoryAll = 0;

const PAGE_SIZE = 10;

/** The catalogue of professional services: its categories, and the coupons of the chosen one. */
export class ProfessionalsServiceStore {
  readonly categories = new Load('getScreenData professionalServices', () =>
    httpCall('screens/professionalServices/getCategoriesData', {}),
  );
  readonly list = new CouponList({
    tag: 'get Coupons By CategoryId professionalServices',
    // Pages count from 0 and a missing page means the first, so page 2 starts at offset 20. The
    // root store is read only when a request runs, after the constructor has set it.
    request: async ({ categoryId }: { categoryId: number }, page) => ({
      couponTypes: await httpCall('screens/professionalServices/getCouponTypesData', {
        locationCoord: this.rootStore.userInfoStore.locationCoord,
        categoryId,
        offset: (page ?? 0) * PAGE_SIZE,
        isGetAllCategories: false,
      }),
    }),
  });

  constructor(private readonly rootStore: RootStore) {}

  get selectedCategoryId(): number {
    return this.list.query?.categoryId ?? categoryAll;
  }

  /**
   * Calling without an id loads all services, but still sends the analytics event for a selection,
   * with its categoryId undefined.
   */
  onMount() {
    return Promise.all([this.categories.run(), this.setSelectedCategoryId()]);
  }

  /** For a user who comes back, or whose connection does. */
  catchUp() {
    // Categories are fetched again only after an error. A failed list is retried, and any other
    // decides for itself what to refresh.
    if (this.categories.error) void this.categories.run();
    if (this.list.status === 'failed') this.list.retry();
    else this.list.catchUp();
  }

  /**
   * Cancels the list only; a run of the categories that has begun is left to finish.
   */
  dispose() {
    this.list.cancel();
  }

  setSelectedCategoryId(categoryId?: number) {
    sendAnalyticsEvent(analyticsEvents.GET_PROFESSIONAL_SERVICES_COUPONS_CATEGORY_SELECTED, { categoryId });
    return this.list.load({ categoryId: categoryId ?? categoryAll });
  }
}

export const [ProfessionalsServicesStoreProvider, useProfessionalsServicesStore] = createStoreContext(
  (rootStore) => new ProfessionalsServiceStore(rootStore),
);
