import { makeAutoObservable, reaction } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { sumOf } from '@/core/math';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { addShekels } from '@/features/coupons/purchase/shekels';
import { showPurchaseFailure } from '@/features/coupons/purchase/showPurchaseFailure';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import type { CardPurchaseData } from '../contract';
import type { CardPurchaseParams } from '../screens';
import { Discount } from './Discount';
import { startPurchase, type PaymentWay } from './startPurchase';

/** The payment in money for a coupon, a basket or a running group. */
export class StorePurchaseWithCreditCard {
  isOtherCard = false;
  isSaveForLater = false;
  isConfirmed = false;
  isShowMustConfirmError = false;
  /** The screen has closed, or is on its way out. */
  isLeft = false;
  /** The page that saves a card was opened from here, and may have been paid on. */
  hasOpenedPage = false;

  readonly discount = new Discount(() => this.params.couponTypeId);

  readonly load = new Load(
    'getScreenData purchaseWithCreditCard',
    () => this.getScreenData(),
    ({ isOtherCard, isSaveForLater }) => {
      // An offer for coins alone may still cost its delivery.
      if (this.listedPrice == null && !this.deliveryCost) throw new Error('Nothing here has a price.');
      if (this.hasChoices) return;
      this.hasChoices = true;
      this.isOtherCard = Boolean(isOtherCard);
      this.isSaveForLater = Boolean(isSaveForLater);
    },
  );
  /** From then on a load leaves the choices as the user made them. */
  private hasChoices = false;

  readonly purchase = new OneAtATime(
    'startPurchaseCouponWithCurrencyPrice',
    () => stayHere(() => startPurchase(this)),
    showPurchaseFailure,
  );

  constructor(
    readonly rootStore: RootStore,
    readonly params: CardPurchaseParams,
  ) {
    makeAutoObservable(this, { rootStore: false, params: false }, { autoBind: true });
    // Nobody has approved the new price.
    reaction(
      () => `${this.sumToCharge} ${this.coins}`,
      () => this.clearConfirmation(),
    );
  }

  get couponTypesBasketIds() {
    return this.params.couponTypesBasket?.map(({ couponTypeId }) => couponTypeId);
  }

  get lastFourDigits() {
    return this.load.data?.lastFourDigits;
  }

  /** Only the hosted page takes a basket or a code, and only the save-card page takes a group. */
  get requiredWay(): Exclude<PaymentWay, 'savedCard'> | undefined {
    if (this.params.isFromTrainingGroups) return 'saveCard';
    return this.params.couponTypesBasket || this.discount.discountCode ? 'hostedPage' : undefined;
  }

  get way(): PaymentWay {
    if (this.requiredWay) return this.requiredWay;
    if (this.lastFourDigits && !this.isOtherCard) return 'savedCard';
    return this.isSaveForLater ? 'saveCard' : 'hostedPage';
  }

  private get listedPrice() {
    const { priceInCurrency, runningGroupSubscriptionPrice } = this.params;
    return this.load.data?.priceInCurrency?.ils ?? priceInCurrency?.ils ?? runningGroupSubscriptionPrice;
  }

  private get deliveryCost() {
    return this.params.storeCouponInfo?.deliveryCost ?? this.params.deliveryCost;
  }

  /** In shekels, with the delivery. */
  get price() {
    return addShekels(this.listedPrice, this.deliveryCost);
  }

  /** A code lowers the coupon's price, not its delivery. */
  get priceAfterDiscount() {
    const { priceAfterDiscount } = this.discount;
    return priceAfterDiscount === undefined ? undefined : addShekels(priceAfterDiscount, this.deliveryCost);
  }

  get coins() {
    return this.params.storeCouponInfo?.coupon?.couponCoins ?? this.load.data?.basketCoins ?? this.params.coins;
  }

  get sumToCharge() {
    return this.priceAfterDiscount ?? this.price;
  }

  /** The pay button takes no presses now. */
  get isBusy() {
    return this.purchase.isRunning || this.load.isRefreshing || this.discount.check.isRunning;
  }

  onMount() {
    this.isLeft = false;
    void this.load.run();
  }

  dispose() {
    this.isLeft = true;
  }

  setIsOtherCard(value: boolean) {
    this.isOtherCard = value;
  }

  toggleIsSaveForLater() {
    this.isSaveForLater = !this.isSaveForLater;
  }

  toggleIsConfirmed() {
    this.isConfirmed = !this.isConfirmed;
    this.isShowMustConfirmError = false;
  }

  async pay() {
    // While a code is being checked, or the price loads again, the sum on the screen is about to change.
    if (this.isLeft || this.discount.check.isRunning || this.load.isRefreshing) return;
    if (this.load.error !== undefined && !(await this.load.refresh())) return showFailureToast(this.load.error);
    if (this.load.data?.isDiscountAvailable && this.discount.isUnchecked) return this.checkDiscount();
    this.isShowMustConfirmError = !this.isConfirmed;
    if (this.isConfirmed) await this.purchase.run();
  }

  /** Whoever pays with a code that was never applied expects its price, and has to see what became of it first. */
  private async checkDiscount() {
    // Another may be typed meanwhile.
    await saveLatest(
      () => this.discount.discountInput,
      () => this.discount.check.run(),
    );
    if (this.discount.isUnchecked) return;
    this.isConfirmed = false;
    this.isShowMustConfirmError = true;
  }

  private clearConfirmation() {
    this.isConfirmed = false;
  }

  private async getScreenData(): Promise<CardPurchaseData & { basketCoins?: number }> {
    const { couponTypeId, storeCouponInfo } = this.params;
    // The price in coins is the coupons' own, and was new when the screen opened.
    if (this.hasChoices && storeCouponInfo && !(await storeCouponInfo.load.refresh())) throw storeCouponInfo.load.error;
    const basketCoins = this.hasChoices ? await this.getBasketCoins() : undefined;
    const couponTypeIdBasket = this.couponTypesBasketIds;
    if (!couponTypeId && !couponTypeIdBasket) return {};
    const data = await httpCall('screens/purchaseWithCreditCard/getData', { couponTypeId, couponTypeIdBasket });
    if (data.priceInCurrency?.ils !== this.load.data?.priceInCurrency?.ils) await this.discount.renew();
    return { ...data, basketCoins };
  }

  /** What the basket costs by now; what it cost before while the server refuses it, as it will refuse the payment. */
  private async getBasketCoins(): Promise<number | undefined> {
    const { couponTypesBasket, locationCoord } = this.params;
    if (!couponTypesBasket) return undefined;
    const couponTypeIds = couponTypesBasket.map(({ couponTypeId }) => couponTypeId);
    const answer = await httpCall('screens/couponInfo/validateBeforeMultiPurchase', { couponTypeIds, locationCoord });
    const verified = (answer.isSuccess && answer.verifiedCouponTypes) || [];
    const coins = couponTypeIds.map((id) => verified.find(({ couponTypeId }) => isSameId(couponTypeId, id))?.coins);
    return coins.includes(undefined) ? this.coins : sumOf(coins, (each = 0) => each);
  }
}

export const [CardPurchaseStoreProvider, useCardPurchaseStore] = createStoreContext(
  (rootStore, { params }: { params: CardPurchaseParams }) => new StorePurchaseWithCreditCard(rootStore, params),
);
