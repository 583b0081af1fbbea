import { compareStructural, makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import type { PriceInCurrency } from '../catalogue/couponType';
import type { CouponInfo, PurchaseRefusal, PurchaseResult } from './contract';
import type { CriterionInfo } from './criterion/contract';
import { getDefaultDeliveryType, getRoadType, toDeliveryMethods } from './deliveryMethods';
import { toPickerOptions } from './options/colorAndSize';
import { checkErrorCode, type Refusal } from './refusals/checkErrorCode';
import { PersonalDetails } from './refusals/PersonalDetails';
import { askToConfirm, takeRoad } from './roads';
import type { CouponInfoParams } from './screens';
import { addShekels } from './shekels';
import { showPurchaseFailure } from './showPurchaseFailure';

const MODAL_DELAY_MILLISEC = 500;

/** One coupon's page. The delivery form and the payment screens are handed this store, and report back to it. */
export class StoreCouponInfo {
  isCouponLiked = false;
  selectedColor: string | undefined = undefined;
  selectedSize: string | undefined = undefined;
  colorSizeError: string | null = null;
  /** One of `multiOptionDeliveryTypes`. */
  selectedDeliveryMethod: number | undefined = undefined;
  readonly personalDetails = new PersonalDetails();

  /** The last purchase. */
  result: PurchaseResult = {};
  /** The last refusal: which modal tells of it, while that is open, and what the server sent with it. */
  refusal: Refusal | undefined = undefined;
  extraInfo: PurchaseRefusal = {};
  criterionInfo: CriterionInfo = {};
  modalFarOrNoLocationProximityResultIsFar = false;

  isModalConfirmPurchaseVisible = false;
  isModalSelectColorVisible = false;
  isModalSelectSizeVisible = false;
  isModalCriterionMetVisible = false;
  isModalAfterPurchaseCouponVisible = false;
  isModalAfterPurchaseDonationMerovaVisible = false;
  isModalAfterPurchaseFitCreditByHealthCoinsVisible = false;
  isModalCouponPurchaseSuccessVisible = false;
  isModalCouponByBraddelVisible = false;
  isMultiPurchaseSuccess = false;

  readonly load: Load<CouponInfo> = new Load(
    'getScreenData store coupon info',
    () => {
      const { couponTypeId, origin: reqOrigin = null, couponTypesCollectionId, screenType } = this.params;
      const params = { couponTypeId, reqOrigin, couponTypesCollectionId, screenType };
      return httpCall('screens/couponInfo/getData', params).then(extraOf);
    },
    ({ isCouponLiked = false }) => {
      this.isCouponLiked = isCouponLiked;
      const methods = this.multiOptionDeliveryTypes;
      const isStillOffered = methods.some(({ type }) => type === this.selectedDeliveryMethod);
      if (!isStillOffered) this.selectedDeliveryMethod = getDefaultDeliveryType(methods);
    },
  );
  /** The page's purchase button. */
  readonly start: OneAtATime<void> = new OneAtATime('purchasePressed', () => askToConfirm(this));
  /** The confirmation's button. */
  readonly purchase: OneAtATime<void> = new OneAtATime(
    'purchaseOkPressed',
    () => stayHere(() => takeRoad(this)),
    showPurchaseFailure,
  );

  private modalTimer: ReturnType<typeof setTimeout> | undefined = undefined;
  /** The price at the last refusal. */
  private refusedPrice: StoreCouponInfo['fullPrice'] | undefined = undefined;

  constructor(
    readonly rootStore: RootStore,
    readonly params: CouponInfoParams,
  ) {
    const records = { result: observableRef, extraInfo: observableRef, criterionInfo: observableRef };
    makeAutoObservable(this, { rootStore: false, params: false, ...records }, { autoBind: true });
  }

  get coupon(): CouponInfo | undefined {
    return this.load.data;
  }

  get couponTypeId() {
    return this.params.couponTypeId;
  }

  get dremwellChallengeId() {
    return this.params.challengeId;
  }

  get isPurchasing() {
    return this.purchase.isRunning;
  }

  get colorPickerOptions() {
    return toPickerOptions(this.coupon?.activationTypeAttributes?.colors);
  }

  get sizePickerOptions() {
    return toPickerOptions(this.coupon?.activationTypeAttributes?.sizes);
  }

  get multiOptionDeliveryTypes() {
    return toDeliveryMethods(this.coupon?.multiOptionDeliveryTypes);
  }

  /** The activation type, or the one that the chosen delivery method stands for. */
  get roadType() {
    return this.coupon && getRoadType(this.coupon.activationType, this.selectedDeliveryMethod);
  }

  /** What the chosen delivery adds to the price, in shekels. */
  get deliveryCost(): number {
    if (this.roadType === this.coupon?.activationType) return 0;
    return this.multiOptionDeliveryTypes.find(({ type }) => type === this.selectedDeliveryMethod)?.cost ?? 0;
  }

  /** The shekels that are shown and charged, with the chosen delivery's cost; nothing when coins are all it takes. */
  get priceInCurrency(): PriceInCurrency | undefined {
    const ils = addShekels(this.coupon?.priceInCurrency?.ils, this.deliveryCost);
    return ils ? { ils } : undefined;
  }

  private get fullPrice() {
    return { coins: this.coupon?.couponCoins, ils: this.priceInCurrency?.ils };
  }

  onMount() {
    void this.load.run();
  }

  dispose() {
    clearTimeout(this.modalTimer);
    void this.rootStore.screens.storeMyCoupons.getScreenData();
  }

  /** For a user who comes back: the price may have changed. Until the answer is there, nothing can be bought. */
  catchUp() {
    if (this.load.isOld() || this.load.isOutdated()) void this.load.refresh();
  }

  /**
   * After a return without a connection the price is asked for once more. Resolves to whether it is the one that was
   * shown; rejects when the server does not tell.
   */
  async makeSureOfPrice(): Promise<boolean> {
    if (this.load.error === undefined) return true;
    const shown = this.fullPrice;
    if (!(await this.load.refresh())) throw this.load.error;
    return compareStructural(shown, this.fullPrice);
  }

  toggleCouponLike() {
    const { couponTypeId } = this;
    const isLike = !this.isCouponLiked;
    this.isCouponLiked = isLike;
    void this.rootStore.screens.storeMyCoupons.toggleLikeServer(couponTypeId, isLike, (wasLiked) => {
      this.isCouponLiked = wasLiked;
    });
    sendAnalyticsEvent(analyticsEvents.COUPON_INFO_LIKE_PRESSED, { isLike, couponTypeId });
  }

  /** Closes the confirmation, and opens the modal that explains a refusal. */
  checkErrorCode(errorCode: number, extra?: PurchaseRefusal | null) {
    this.refusedPrice = this.fullPrice;
    checkErrorCode(this, errorCode, extra ?? {});
  }

  /** Opens a modal once the one before it has had time to leave. */
  openModalSoon(open: () => void) {
    clearTimeout(this.modalTimer);
    this.modalTimer = setTimeout(open, MODAL_DELAY_MILLISEC);
  }

  closeRefusal() {
    this.refusal = undefined;
  }

  /**
   * Presses the confirmation's button again, once the user has given what was missing. The confirmation shows that the
   * purchase is running, and is there to be pressed should the call fail, or the price have changed meanwhile.
   */
  repeatPurchase() {
    this.isModalConfirmPurchaseVisible = true;
    if (compareStructural(this.refusedPrice, this.fullPrice)) void this.purchase.run();
  }
}

export const [CouponInfoStoreProvider, useCouponInfoStore] = createStoreContext(
  (rootStore, { params }: { params: CouponInfoParams }) => new StoreCouponInfo(rootStore, params),
);
