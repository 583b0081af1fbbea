import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/core/toast/showToast';
import { getLocationAndSave, requestLocationPermission } from '@/features/onboarding/location/position';
import type { RootStore } from '@/shell/RootStore';
import type { Business, CategoryId, CouponCategory } from '../catalogue/contract';
import { FIND_COUPONS_STRIP_TYPE_ALL, FIND_COUPONS_STRIP_TYPE_AUCTIONS } from '../categories/stripTypes';
import { FitCreditPreload } from '../fitCreditPreload/FitCreditPreload';
import { CouponList } from '../lists/CouponList';
import {
  FIND_COUPONS_SORT_DISTANCE,
  FIND_COUPONS_SORT_SCORE,
  findCity,
  LOCATION_FILTER_NEAR_ME,
  LOCATION_FILTER_NONE,
} from './filters';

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

  /** Asks the phone for its place, if that is not known yet. */
  readonly showNearMe: OneAtATime<void> = new OneAtATime('showNearMe', async () => {
    const { userInfoStore } = this.rootStore;
    if (!userInfoStore.locationCoord && (await requestLocationPermission())) await getLocationAndSave(this.rootStore);
    if (userInfoStore.locationCoord) await this.getScreenData({ selectedLocation: LOCATION_FILTER_NEAR_ME });
    else showToast(t('couponInfo:modalFarFromStore.noLocation.body'), 'error', true);
  });

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isAuctionsSelected() {
    return this.selectedCategoryId === FIND_COUPONS_STRIP_TYPE_AUCTIONS;
  }

  /** Loads the lists for the choices, with any of them changed. After a failure the choices fit the lists again. */
  async getScreenData(change: Partial<Choices> = {}) {
    Object.assign(this, change, this.getSideEffect(change));
    const { selectedCategoryId, selectedSort, selectedLocation, list } = this;
    await list.load({ selectedCategoryId, selectedSort, selectedLocation });
    // The auctions have a load of their own.
    if (!this.isAuctionsSelected) Object.assign(this, list.query);
  }

  /** For a user who comes back to the store. */
  catchUp() {
    this.list.catchUp();
  }

  /** "Near me" is the nearest first: it brings that sort along, and either of them ends with the other. */
  private getSideEffect({ selectedLocation, selectedSort }: Partial<Choices>): Partial<Choices> {
    if (selectedLocation === LOCATION_FILTER_NEAR_ME) return { selectedSort: FIND_COUPONS_SORT_DISTANCE };
    if (this.selectedLocation !== LOCATION_FILTER_NEAR_ME) return {};
    if (selectedLocation !== undefined) return { selectedSort: FIND_COUPONS_SORT_SCORE };
    const isStillNearest = selectedSort === undefined || selectedSort === FIND_COUPONS_SORT_DISTANCE;
    return isStillNearest ? {} : { selectedLocation: LOCATION_FILTER_NONE };
  }

  setIsSortModalOpen(isOpen: boolean) {
    this.isSortModalOpen = isOpen;
  }

  setIsLocationModalOpen(isOpen: boolean) {
    this.isLocationModalOpen = isOpen;
  }
}
