import { makeAutoObservable } from 'mobx';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import type { RootStore } from '@/shell/RootStore';
import type { Business, CategoryId, CouponCategory } from '../catalogue/contract';
import { FIND_COUPONS_STRIP_TYPE_ALL, FIND_COUPONS_STRIP_TYPE_AUCTIONS } from '../categories/stripTypes';
import { FitCreditPreload } from '../fitCreditPreload/FitCreditPreload';
import { CouponList } from '../lists/CouponList';
import { FIND_COUPONS_SORT_SCORE, findCity, LOCATION_FILTER_NONE } from './filters';

type Choices = Pick<UiStoreFindCoupons, 'selectedCategoryId' | 'selectedSort' | 'selectedLocation'>;

/** The older store tab. Its choices and lists outlive the screen. */
export class UiStoreFindCoupons {
  selectedCategoryId: CategoryId = FIND_COUPONS_STRIP_TYPE_ALL;
  selectedSort: number = FIND_COUPONS_SORT_SCORE;
  selectedLocation: number = LOCATION_FILTER_NONE;

  businesses: Business[] = [];
  categories: CouponCategory[] = [];
  isSortModalOpen = false;
  isLocationModalOpen = false;

  readonly fitCreditPreload = new FitCreditPreload(performanceDataForBusinessOrigins.STORE);
  readonly list = new CouponList({
    tag: 'getScreenData store find coupons',
    request: ({ selectedCategoryId, selectedSort, selectedLocation }: Choices) =>
      httpCall('screens/findCoupons/getData', {
        locationCoord: this.rootStore.userInfoStore.locationCoord,
        categoryId: selectedCategoryId,
        sortBy: selectedSort,
        cityName: findCity(selectedLocation)?.name ?? null,
      }),
    onLoaded: ({ businesses, categories }) => {
      this.businesses = businesses ?? [];
      this.categories = categories ?? [];
    },
  });

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isAuctionsSelected() {
    return this.selectedCategoryId === FIND_COUPONS_STRIP_TYPE_AUCTIONS;
  }

  /** Loads the lists for the choices, with any of them changed. After a failure the choices fit the lists again. */
  async getScreenData(change: Partial<Choices> = {}) {
    Object.assign(this, change);
    const { selectedCategoryId, selectedSort, selectedLocation, list } = this;
    await list.load({ selectedCategoryId, selectedSort, selectedLocation });
    // The auctions have a load of their own.
    if (!this.isAuctionsSelected) Object.assign(this, list.query);
  }

  setIsSortModalOpen(isOpen: boolean) {
    this.isSortModalOpen = isOpen;
  }

  setIsLocationModalOpen(isOpen: boolean) {
    this.isLocationModalOpen = isOpen;
  }
}
