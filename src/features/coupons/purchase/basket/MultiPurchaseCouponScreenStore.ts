import { makeAutoObservable, observableRef } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getCurrentRoute, navigate, push } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { showFailureToast } from '@/ui/toast/showFailureToast';
import type { CouponType } from '../../catalogue/couponType';
import { keepPurchaseResult } from '../afterPurchaseLogic';
import type { PurchaseResult } from '../contract';
import type { MultiPurchaseScreenParams } from '../screens';
import { addShekels } from '../shekels';

/** A basket: the coupon that the user came with, and the suggestions that they added to its payment. */
export class MultiPurchaseCouponScreenStore {
  added: CouponType[] = [];

  readonly load = new Load('getScreenData multi purchase', () =>
    httpCall('screens/multiPurchase/getCouponSuggestions', { selectedCouponTypeId: this.params.couponTypeId }).then(
      extraOf,
    ),
  );
  readonly checkout: OneAtATime<void> = new OneAtATime(
    'purchaseOkPressed',
    () => this.validateBeforeMultiPurchase(),
    showFailureToast,
  );

  constructor(
    readonly rootStore: RootStore,
    readonly params: MultiPurchaseScreenParams,
  ) {
    makeAutoObservable(this, { rootStore: false, params: false, added: observableRef }, { autoBind: true });
  }

  get linkedCoupons(): CouponType[] {
    return this.load.data?.linkedCoupons ?? [];
  }

  get couponTypeIdBasket() {
    return [this.params, ...this.added].map(({ couponTypeId }) => couponTypeId);
  }

  /** In shekels. */
  get totalPrice() {
    return [this.params, ...this.added].reduce(
      (price, { priceInCurrency }) => addShekels(price, priceInCurrency?.ils),
      0,
    );
  }

  get totalPriceInCoins() {
    return this.added.reduce((sum, { coins = 0 }) => sum + coins, this.params.couponCoins);
  }

  /** The coins that the basket leaves. */
  get availableBalance() {
    return (this.rootStore.userInfoStore.coinsTotal ?? 0) - this.totalPriceInCoins;
  }

  onMount() {
    void this.load.run();
  }

  isInBasket({ couponTypeId }: CouponType) {
    return this.couponTypeIdBasket.includes(couponTypeId);
  }

  isOutOfCoins(coupon: CouponType) {
    return !this.isInBasket(coupon) && this.availableBalance < (coupon.coins ?? 0);
  }

  /** Adds a suggestion, or takes it out again. While the server checks the basket, it stays as it is. */
  toggle(coupon: CouponType) {
    if (this.checkout.isRunning || this.isOutOfCoins(coupon)) return;
    const others = this.added.filter(({ couponTypeId }) => !isSameId(couponTypeId, coupon.couponTypeId));
    this.added = this.isInBasket(coupon) ? others : [...others, coupon];
  }

  private async validateBeforeMultiPurchase() {
    if (!this.totalPrice) return;
    const { locationCoord } = this.rootStore.userInfoStore;
    const couponTypeIds = this.couponTypeIdBasket;
    const answer = await httpCall('screens/couponInfo/validateBeforeMultiPurchase', { couponTypeIds, locationCoord });
    // The user may have gone back, or on to a suggestion, while the server was answering.
    if (getCurrentRoute() !== routes.MULTI_COUPON_PURCHASE_SCREEN) return;
    if (!answer.isSuccess) return navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseFailed: true });

    push(routes.PURCHASE_WITH_CREDIT_CARD, {
      couponTypesBasket: answer.verifiedCouponTypes,
      // The coupon's page shows the success, so only the balances are left to write.
      onEzcountSuccess: (result?: PurchaseResult) => keepPurchaseResult(this.rootStore, result),
      locationCoord,
      priceInCurrency: { ils: this.totalPrice },
      coins: this.totalPriceInCoins,
      purchaseParams: this.params.purchaseParams,
    });
  }
}

export const [MultiPurchaseStoreProvider, useMultiPurchaseStore] = createStoreContext(
  (rootStore, { params }: { params: MultiPurchaseScreenParams }) =>
    new MultiPurchaseCouponScreenStore(rootStore, params),
);
