import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { RootStore } from '@/shell/RootStore';
import { setHideActiveCouponReason } from '../hide/setHideActiveCouponReason';
import { isOrder } from '../purchase/bought/isOrder';
import type { ActiveCoupon } from './contract';
import { isOver } from './isOver';
import { ShopCodes } from './ShopCodes';

/** The coupons that the user can still use, and the one that is open. */
export class StoreMyActiveCoupons {
  currentSelectedCouponId: number | null = null;
  /** The modal of the selected coupon. */
  modal: 'order' | 'coupon' | 'hide' | null = null;

  readonly shopCodes = new ShopCodes();
  readonly load = new Load(
    'StoreMyActiveCoupons-getScreenData',
    () => {
      const { locationCoord } = this.rootStore.userInfoStore;
      return httpCall('screens/myActiveCoupons/getMyActiveCoupons', { locationCoord });
    },
    ({ activeCoupons }) => {
      this.rootStore.screens.storeMyCoupons.couponPurchases.noteListed(activeCoupons);
      this.loadedCoupons = activeCoupons ?? [];
    },
  );

  /** When the list was last looked at: without a connection, too, a coupon that has ended is not offered. */
  asOf = Date.now();

  private loadedCoupons: ActiveCoupon[] = [];
  // Kept apart from the list while the server is told, so that a card can return to its own place.
  private readonly hiddenIds = new Set<string>();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get activeCoupons() {
    return this.loadedCoupons.filter(
      (coupon) => !this.hiddenIds.has(String(coupon.couponId)) && !isOver(coupon, this.asOf),
    );
  }

  get currentSelectedCoupon() {
    const coupon = this.activeCoupons.find(({ couponId }) => isSameId(couponId, this.currentSelectedCouponId));
    return coupon && this.shopCodes.fillIn(coupon);
  }

  /** Never rejects. The list stays in sight meanwhile, and after a failure. */
  getScreenData() {
    this.asOf = Date.now();
    return this.load.refresh();
  }

  async openCoupon(coupon: ActiveCoupon) {
    this.currentSelectedCouponId = coupon.couponId;
    this.modal = isOrder(coupon) ? 'order' : 'coupon';
    await this.shopCodes.addAmazonCouponCode(coupon);
  }

  askToHide({ couponId }: ActiveCoupon) {
    this.currentSelectedCouponId = couponId;
    this.modal = 'hide';
  }

  closeModal() {
    this.currentSelectedCouponId = null;
    this.modal = null;
  }

  /** Takes the selected card away at once, and puts it back if the server does not follow. */
  async insertHideActiveCouponReason(hideType: number) {
    const couponId = this.currentSelectedCouponId;
    if (couponId === null) return;
    this.closeModal();
    this.hiddenIds.add(String(couponId));
    try {
      await setHideActiveCouponReason(couponId, hideType);
      this.takeOff(couponId);
    } catch (error) {
      logException(error, 'StoreMyActiveCoupons-insertHideActiveCouponReason');
      showFailureToast(error);
    }
    this.hiddenIds.delete(String(couponId));
  }

  /** The server has hidden this coupon: it is gone from here and from the home, also without a connection. */
  takeOff(hiddenId: number) {
    const { sharedHome } = this.rootStore;
    this.loadedCoupons = this.loadedCoupons.filter(({ couponId }) => !isSameId(couponId, hiddenId));
    sharedHome.setActiveCouponsArray(
      sharedHome.activeCouponsArray?.filter(({ couponId }) => !isSameId(couponId, hiddenId)),
    );
  }
}

/** It outlives the screen: in a shop without reception, the next visit still shows the codes of the last one. */
export const useMyActiveCouponsStore = () => useRootStore().screens.storeMyActiveCoupons;
