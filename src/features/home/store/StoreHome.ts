// oxlint-disable typescript/no-unsafe-declaration-merging -- the constructor adds the fields that the interface declares
import { extendObservable, makeAutoObservable, observableRef } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import { namesOf, setterOf } from '@/core/state/fields';
import { Load } from '@/core/state/Load';
import type { LocationCoord } from '@/core/user/fields/phone';
import { FitCreditPreload } from '@/features/coupons/fitCreditPreload/FitCreditPreload';
import { appState } from '@/platform/appState';
import type { RootStore } from '@/shell/RootStore';
import { checkShouldShowEncourageStepsPopup } from '../banners/encourageSteps';
import type { EncourageStepsParams, HomeActiveCoupon, HomeScreenData } from '../contract';
import { openActiveCouponModal } from '../startChecks/openActiveCouponModal';
import type { StartStep } from '../startChecks/startChecks';
import { type HomeFields, homeFields } from './fields/all';
import { type PopupFlag, popupFlags, type StoredPopupFlag } from './fields/popups';
import type { ModalLocationMode } from './fields/run';
import { applyHomeData, fetchHomeData, getScreenData } from './getScreenData';
import { persistHome } from './homeRecord';

/** What a home screen tells the store while it is mounted. */
export interface MountedHome {
  /** The popups that it draws. */
  popups: readonly PopupFlag[];
  /** Its data. */
  load: Pick<Load<unknown>, 'isOutdated'>;
  /** Loads its data again: quietly for whoever comes back to the app, and is to find the page as they left it. */
  reload(isQuiet?: boolean): unknown;
  /** What it does on a return to the app: it syncs the steps, and loads what has become old. */
  onResume(): unknown;
}

type LocationAnswer = 'ok' | 'cancel';

const ALL_POPUPS = namesOf(popupFlags);

export interface StoreHome extends HomeFields {}

/** The generic home's data, and what all homes share: the deposit and the popups. Its fields are in `fields/`. */
export class StoreHome {
  readonly load: Load<HomeScreenData> = new Load(
    'StoreHome-getScreenData',
    () => fetchHomeData(this.rootStore),
    (answer) => applyHomeData(answer, this.rootStore),
  );
  readonly fitCreditPreload = new FitCreditPreload(performanceDataForBusinessOrigins.MODAL_PRE_LOAD_FIT_CREDIT_HOME);
  mountedHome: MountedHome | undefined = undefined;
  modalLocationMode: ModalLocationMode = 'MODAL_LOCATION_MODE_HIDDEN';
  modalLocationPromiseResolve: ((answer: LocationAnswer) => void) | undefined = undefined;
  /** The user has come to the home, and its next answer greets them, whichever load brings it. No other load greets. */
  isGreetingDue = true;
  /** Opens what a popup that was in the way has held back. */
  goOnGreeting: (() => void) | undefined = undefined;
  readonly heldBack = new Set<StartStep>();
  private runningLoads = 0;

  setDailySteps = setterOf(this, 'dailySteps');
  setAvailableStepsForDeposit = setterOf(this, 'availableStepsForDeposit');
  setRemainingStepsForDeposit = setterOf(this, 'remainingStepsForDeposit');
  setIsRemovedIllegalStepsByAlgorithm = setterOf(this, 'isRemovedIllegalStepsByAlgorithm');
  setModalDepositIsOpen = setterOf(this, 'modalDepositIsOpen');
  setModalDepositCoins = setterOf(this, 'modalDepositCoins');
  setModalDepositSteps = setterOf(this, 'modalDepositSteps');
  setModalDepositSuccessMsg = setterOf(this, 'modalDepositSuccessMsg');
  setModalNotEnoughStepsIsVisible = setterOf(this, 'modalNotEnoughStepsIsVisible');
  setActiveCouponsArray = setterOf(this, 'activeCouponsArray');
  setModalMandatoryJsIsVisible = setterOf(this, 'modalMandatoryJsIsVisible');
  setModalForceNativeIsVisible = setterOf(this, 'modalForceNativeIsVisible');
  setModalTermsAndConditionsIsVisible = setterOf(this, 'modalTermsAndConditionsIsVisible');
  setIsLocationModalNewVisible = setterOf(this, 'isLocationModalNewVisible');
  setModalOrganizationContactInfoVisible = setterOf(this, 'isModalOrganizationContactInfoVisible');

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {
        rootStore: false,
        mountedHome: observableRef,
        modalLocationPromiseResolve: false,
        goOnGreeting: false,
        heldBack: false,
      },
      { autoBind: true },
    );
    extendObservable(this, homeFields);
  }

  get isFetching(): boolean {
    return this.runningLoads > 0;
  }

  /** The server's answer is still to come. `isFetching` lasts until the checks that follow it have ended too. */
  get isAwaitingData(): boolean {
    return this.isFetching && (this.load.isFetching || this.load.status === 'loading');
  }

  /** A deposit or a step sync is running, so a press on the deposit button does nothing. */
  get isDepositBlocked(): boolean {
    return this.isDepositInProgress || this.isSyncingStepsBuckets;
  }

  /** What is known of today's steps may be too little for another half a minute. */
  get isAwaitingGarmin(): boolean {
    return this.isSyncingStepsBuckets && Boolean(this.rootStore.userInfoStore.isGarmin);
  }

  get drawnPopups(): readonly PopupFlag[] {
    return this.mountedHome?.popups ?? ALL_POPUPS;
  }

  /** A popup that the mounted home does not draw can never be closed, so it must not hold back the others. */
  get isHomeShowingModal(): boolean {
    return this.drawnPopups.some((flag) => this[flag]);
  }

  get isModalFillPersonalInfoVisible(): boolean {
    const { segmentFeatures, pendrixSegmentFeatures } = this.rootStore.userInfoStore;
    const isAsked = this.showModalFillPersonalInfo && this.showModalFillPersonalInfo.isShowModalFillPersonalInfo;
    return Boolean(isAsked && (segmentFeatures ?? pendrixSegmentFeatures)?.isShowModalFillPersonalInfo);
  }

  get isModalLocationVisible(): boolean {
    return this.modalLocationMode !== 'MODAL_LOCATION_MODE_HIDDEN';
  }

  get isCompetitionWinnerPopupVisible(): boolean {
    return this.rootStore.homeCorvenaOrgStore.win.isCompetitionWinnerPopupVisible;
  }

  get modalPreloadFitCreditIsVisible(): boolean {
    return this.fitCreditPreload.modalPreloadFitCreditIsVisible;
  }

  get selectedActiveCoupon(): HomeActiveCoupon | undefined {
    return this.activeCouponsArray?.find(({ couponId }) => isSameId(couponId, this.selectedActiveCouponId));
  }

  /** Returns what to call when that home unmounts. */
  mount(home: MountedHome): () => void {
    this.mountedHome = home;
    this.goOnGreeting = undefined;
    this.welcome();
    const unsubscribe = appState.subscribe((state) => state === 'active' && this.welcome());
    return () => {
      unsubscribe();
      if (this.mountedHome === home) this.mountedHome = undefined;
    };
  }

  /** The user has come to the home, or back to the app. */
  welcome(): void {
    this.isGreetingDue = true;
    this.isBannerActualStepsVisible = true;
  }

  /** Whether the answer that has just been written is to greet the user. */
  takeGreeting(): boolean {
    const isDue = this.isGreetingDue;
    this.isGreetingDue = false;
    return isDue;
  }

  showPopup(flag: StoredPopupFlag): void {
    this[flag] = true;
  }

  hidePopup(flag: PopupFlag): void {
    if (flag === 'isModalLocationVisible') this.hideModalLocation();
    else if (flag === 'isModalFillPersonalInfoVisible') this.showModalFillPersonalInfo = false;
    else if (flag === 'modalPreloadFitCreditIsVisible') this.fitCreditPreload.onPressModalPreLoadFitCreditCancel();
    else if (flag === 'isCompetitionWinnerPopupVisible') this.rootStore.homeCorvenaOrgStore.win.hide();
    else this[flag] = false;
    if (flag === 'isFreeInitialCoinsModalVisible') this.freeInitialCoinsPopupParams = undefined;
    this.popupsClosedAt[flag] = new Date().toISOString();
    void persistHome(this);
  }

  /** What it says of today is wrong, or its sums are: a load is due. */
  isOutdated(): boolean {
    return this.load.isOutdated() || this.hasBoughtSinceLoad;
  }

  /** Clears the day's figures at midnight. The next sync brings new ones, and may have to wait for a connection. */
  endDay(): void {
    this.dailySteps = undefined;
    this.stepsPercentage = undefined;
    this.encourageStepsPopupIsVisible = false;
  }

  /** Loads the home and runs the start checks. Never rejects. A quiet load draws no loading views over data that is shown. */
  getScreenData(isQuiet = false): Promise<void> {
    return getScreenData(this.rootStore, isQuiet && this.load.status === 'ready');
  }

  /** A later page of a category's carousel. Rejects when the call fails. */
  getCouponsForCarousel(locationCoord: LocationCoord | undefined, categoryId: number, page: number) {
    return httpCall('screens/home/getCouponsForCarousel', { locationCoord, categoryId, page });
  }

  /** Keeps `isFetching` set until `work` ends, however it ends. */
  async whileFetching(work: () => Promise<void>): Promise<void> {
    this.runningLoads += 1;
    try {
      await work();
    } finally {
      this.runningLoads -= 1;
    }
  }

  /** Opens the banner when it is due, and tells whether it did. */
  checkShouldShowEncourageStepsPopup(params: EncourageStepsParams | null | undefined): boolean {
    return checkShouldShowEncourageStepsPopup(this, params);
  }

  hideEncourageStepsBanner(): void {
    this.encourageStepsPopupIsVisible = false;
  }

  /** Opens the modal that fits one of the active coupons, unless another is open. */
  openActiveCouponModal(couponId: number): void {
    openActiveCouponModal(this, couponId);
  }

  /** A coupon that waits for its activation asks first. */
  pressActiveCoupon({ couponId, isAwaitingActivation }: HomeActiveCoupon): void {
    if (!isAwaitingActivation) return this.openActiveCouponModal(couponId);
    this.selectedPurchasedCouponId = couponId;
    this.modalConfirmActivateIsVisible = true;
  }

  askToHideActiveCoupon(couponId: number): void {
    this.selectedActiveCouponId = couponId;
    this.isModalDeleteActiveCouponVisible = true;
  }

  /** Shows the older location modal, and resolves to the button that was pressed. */
  showModalLocation(mode: ModalLocationMode): Promise<LocationAnswer> {
    this.modalLocationMode = mode;
    return new Promise((resolve) => {
      this.modalLocationPromiseResolve = resolve;
    });
  }

  /** The check that opened it waits for an answer, so one that was not given counts as a refusal. */
  hideModalLocation(): void {
    this.modalLocationPromiseResolve?.('cancel');
    this.modalLocationMode = 'MODAL_LOCATION_MODE_HIDDEN';
  }
}
