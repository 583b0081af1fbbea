/*
 * Keeps a basket and takes it to payment. The coupon from the params and the `added` suggestions
 * are joined in `lines`, from which the ids, both totals and the remaining coins are computed, so
 * nothing has to be kept in step by hand. `checkout` first looks for an earlier purchase, then has
 * the server verify the basket, and hands the verified lines to the credit card screen. While it
 * runs, `toggle` does nothing.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { sumOf } from '@/core/math';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getCurrentRoute, navigate, push } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import type { CouponType } from '../../catalogue/couponType';
import { afterPurchaseLogic } from '../afterPurchaseLogic';
import type { PurchaseResult } from '../contract';
import type { MultiPurchaseScreenParams } from '../screens';
import { addShekels } from '../shekels';

/**
 * The fields that the params can supply for the first coupon as well, so that it is totalled
 * together with the suggestions.
 */
type Line = Pick<CouponType, 'couponTypeId' | 'coins' | 'priceInCurrency'>;

const getShekels = (lines: Line[]) => addShekels(...lines.map(({ priceInCurrency }) => priceInCurrency?.ils));
const getCoins = (lines: Line[]) => sumOf(lines, ({ coins = 0 }) => coins);

/** A basket: the coupon that the user came with, and the suggestions that they added to its payment. */
export class MultiPurchaseCouponScreenStore {
  /**
   * Observed by reference alone: it has to be replaced by a new array, as a push would not update
   * the totals or the buttons.
   */
  added: CouponType[] = [];

  readonly load = new Load('getScreenData multi purchase', () =>
    httpCall('screens/multiPurchase/getCouponSuggestions', { selectedCouponTypeId: this.params.couponTypeId }).then(
      extraOf,
    ),
  );
  readonly checkout: OneAtATime<void> = new OneAtATime('purchaseOkPressed', () =>
    stayHere(() => this.validateBeforeMultiPurchase()),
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

  /**
   * The coupon from the params comes first and is never part of `added`, so neither `toggle` nor
   * `takeOut` can remove it.
   */
  private get lines(): Line[] {
    const { couponTypeId, couponCoins, priceInCurrency } = this.params;
    return [{ couponTypeId, coins: couponCoins, priceInCurrency }, ...this.added];
  }

  get couponTypeIdBasket() {
    return this.lines.map(({ couponTypeId }) => couponTypeId);
  }

  /** In shekels. */
  get totalPrice() {
    // Delivery is added once for the whole basket, not for each line: coupons of 30 and 20 shekels
    // with a delivery of 15 come to 65.
    return addShekels(getShekels(this.lines), this.params.deliveryCost);
  }

  get totalPriceInCoins() {
    return getCoins(this.lines);
  }

  /** The coins that the basket leaves. */
  get availableBalance() {
    // A balance that isn't known counts as 0. With 100 coins, a first coupon of 40 and a
    // suggestion of 30, 30 are left: another one of 30 still fits, one of 31 doesn't.
    return (this.rootStore.userInfoStore.coinsTotal ?? 0) - this.totalPriceInCoins;
  }

  onMount() {
    void this.load.run();
  }

  isInBasket({ couponTypeId }: CouponType) {
    return this.couponTypeIdBasket.some((id) => isSameId(id, couponTypeId));
  }

  isOutOfCoins(coupon: CouponType) {
    // A coupon in the basket is exempt, because its coins are already taken off the balance.
    // Without this, `toggle` would refuse to take it out once the rest is less than its price.
    return !this.isInBasket(coupon) && this.availableBalance < (coupon.coins ?? 0);
  }

  /** Adds a suggestion, or takes it out again. While the server checks the basket, it stays as it is. */
  toggle(coupon: CouponType) {
    if (this.checkout.isRunning || this.isOutOfCoins(coupon)) return;
    if (this.isInBasket(coupon)) this.takeOut(coupon.couponTypeId);
    else this.added = [...this.added, coupon];
  }

  /**
   * An id that isn't among the suggestions changes nothing, and neither does the first coupon's.
   */
  takeOut(id: number) {
    this.added = this.added.filter(({ couponTypeId }) => !isSameId(couponTypeId, id));
  }

  private async validateBeforeMultiPurchase() {
    // The way from here leads to the credit card, so a basket without a shekel price goes no
    // further.
    if (!this.totalPrice) return;
    const { couponPurchases } = this.rootStore.screens.storeMyCoupons;
    // An earlier purchase that is found here is finished as a success, before anything is verified
    // or paid, so the user doesn't pay for the coupon twice.
    const earlier = await couponPurchases.findUnanswered(this.params.couponTypeId);
    if (earlier) {
      afterPurchaseLogic(this.rootStore, earlier);
      return navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseSuccess: true });
    }
    const { locationCoord } = this.rootStore.userInfoStore;
    const couponTypeIds = this.couponTypeIdBasket;
    const answer = await httpCall('screens/couponInfo/validateBeforeMultiPurchase', { couponTypeIds, locationCoord });
    // The user may have gone back, or on to a suggestion, while the server was answering.
    if (getCurrentRoute() !== routes.MULTI_COUPON_PURCHASE_SCREEN) return;
    // A refusal, or an answer without a list, counts as no verified coupons: `bought` is then
    // empty and the purchase ends as failed below.
    const verified = (answer.isSuccess && answer.verifiedCouponTypes) || [];
    // The server may have dropped a coupon, which is then not paid for either, and knows the prices of today.
    const bought = this.lines.flatMap((line): CouponType | [] => {
      // The line's own id is kept, while the server's prices win where it sends them: a line of 20
      // coins verified at 25 costs 25, and stays at 20 if `coins` is undefined in the answer.
      const coupon = verified.find(({ couponTypeId }) => isSameId(couponTypeId, line.couponTypeId));
      if (!coupon) return [];
      const { coins = line.coins, priceInCurrency = line.priceInCurrency } = coupon;
      return { ...coupon, couponTypeId: line.couponTypeId, coins, priceInCurrency };
    });
    const { couponTypeId, purchaseParams } = this.params;
    // The delivery and the challenge belong to the first coupon. If the server dropped it, a
    // remaining suggestion of 20 shekels is charged 20, without the delivery, and no challenge is
    // marked as used.
    const isOwnBought = bought.some((line) => isSameId(line.couponTypeId, couponTypeId));
    const deliveryCost = isOwnBought ? this.params.deliveryCost : undefined;
    const ils = getShekels(bought);
    if (!addShekels(ils, deliveryCost)) return navigate(routes.COUPON_INFO_NEW, { isMultiPurchaseFailed: true });

    const challengeId = isOwnBought ? purchaseParams.dremwellChallengeId : undefined;
    // The delivery cost travels beside `ils` and is not included in it.
    push(routes.PURCHASE_WITH_CREDIT_CARD, {
      couponTypesBasket: bought,
      // The coupon's page shows the success.
      onEzcountSuccess: (result?: PurchaseResult) => afterPurchaseLogic(this.rootStore, result, { challengeId }),
      locationCoord,
      priceInCurrency: { ils },
      deliveryCost,
      coins: getCoins(bought),
      purchaseParams,
    });
  }
}

export const [MultiPurchaseStoreProvider, useMultiPurchaseStore] = createStoreContext(
  (rootStore, { params }: { params: MultiPurchaseScreenParams }) =>
    new MultiPurchaseCouponScreenStore(rootStore, params),
);
