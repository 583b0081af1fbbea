import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import type { LoadStatus } from '@/core/state/Load';
import { showToast } from '@/core/toast/showToast';
import { locateUser } from '@/features/onboarding/location/position';
import { rememberScreen } from '@/navigation/rememberScreen';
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
    isByDistance: ({ selectedSort }) => selectedSort === FIND_COUPONS_SORT_DISTANCE,
    onLoaded: ({ businesses, categories }) => {
      this.businesses = businesses ?? [];
      this.categories = categories ?? [];
    },
  });

  /** The phone is asked where the user is. */
  private isLocating = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** The status of the lists, which count as loading from the press on "Near me", unless another place is chosen meanwhile. */
  get status(): LoadStatus {
    return this.isNearMeDue ? 'loading' : this.list.status;
  }

  get error() {
    return this.list.error;
  }

  get isAuctionsSelected() {
    return this.selectedCategoryId === FIND_COUPONS_STRIP_TYPE_AUCTIONS;
  }

  /** Loads the lists for the choices, with any of them changed. After a failure the choices fit the lists again. */
  async getScreenData(change: Partial<Choices> = {}) {
    this.choose(change);
    const { selectedCategoryId, selectedSort, selectedLocation, list } = this;
    const isWritten = await list.load({ selectedCategoryId, selectedSort, selectedLocation });
    // The auctions have a load of their own, and "Near me" has yet to begin its own.
    if (!this.isAuctionsSelected && !this.isNearMeDue) Object.assign(this, list.query);
    return isWritten;
  }

  /** Finds out first where the user is now. The place that is known may be this morning's. */
  async showNearMe() {
    const isStillHere = rememberScreen();
    this.choose({ selectedLocation: LOCATION_FILTER_NEAR_ME });
    if (this.isLocating) return;
    this.isLocating = true;
    const isFound = await locateUser(this.rootStore);
    this.isLocating = false;
    // The user may have chosen another sort or place meanwhile.
    if (this.selectedLocation !== LOCATION_FILTER_NEAR_ME) return;
    if (!this.rootStore.userInfoStore.locationCoord) {
      Object.assign(this, this.list.query);
      // A category that was chosen meanwhile was asked for near them, too.
      if (this.selectedLocation === LOCATION_FILTER_NEAR_ME)
        void this.getScreenData({ selectedLocation: LOCATION_FILTER_NONE });
      if (isStillHere()) showToast(t('couponInfo:modalFarFromStore.noLocation.body'), 'error', true);
    } else if ((await this.getScreenData()) && !isFound && isStillHere()) {
      showToast(t('findCoupons:nearLastPlace'), undefined, true);
    }
  }

  retry() {
    this.list.retry();
  }

  private get isNearMeDue() {
    return this.isLocating && this.selectedLocation === LOCATION_FILTER_NEAR_ME;
  }

  private choose(change: Partial<Choices>) {
    Object.assign(this, change, this.getSideEffect(change));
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
