import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import type { CouponType } from '../catalogue/couponType';
import { LikeQueue } from '../likes/LikeQueue';
import type { DeliveryInfo } from '../purchase/contract';
import type { ActivatedCoupon } from './contract';

const isActive = (coupon: ActivatedCoupon) => Boolean(coupon.isActiveCouponTypeExpireDate && coupon.isActiveDuration);

/** The coupon types that the user liked and the coupons that they bought. */
export class StoreMyCoupons {
  likedCouponsArray: CouponType[] = [];
  activatedCouponsArray: ActivatedCoupon[] = [];

  selectedActiveCouponId: number | string | undefined = undefined;
  selectedDeliveryInfo: DeliveryInfo | undefined = undefined;
  isModalAfterPurchaseCouponVisible = false;
  isModalAfterPurchaseDonationMerovaVisible = false;
  isModalCouponPurchaseSuccess = false;

  readonly load = new Load(
    'getScreenData store my coupons',
    async (lastActiveCouponDate?: string) => {
      const { locationCoord } = this.rootStore.userInfoStore;
      const answer = await httpCall('screens/mycoupons/getData', { locationCoord, lastActiveCouponDate });
      return { ...answer, isAppend: Boolean(lastActiveCouponDate) };
    },
    ({ likedCoupons, activatedCoupons, isAppend }) => {
      this.setLikedCouponsArray(likedCoupons ?? []);
      this.setActivatedCouponsArray(activatedCoupons ?? [], isAppend);
    },
  );

  private readonly likes = new LikeQueue();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isFetching() {
    return this.load.isFetching;
  }

  get activePurchasedCouponsArray() {
    return this.activatedCouponsArray.filter(isActive);
  }

  get expiredCouponsArray() {
    return this.activatedCouponsArray.filter((coupon) => !isActive(coupon));
  }

  get selectedActiveCoupon() {
    return this.activatedCouponsArray.find(({ couponId }) => String(couponId) === String(this.selectedActiveCouponId));
  }

  get lastActiveCouponDate() {
    return this.activatedCouponsArray.at(-1)?.used_at ?? null;
  }

  /** Reloads both lists, or with a date appends the bought coupons that follow it. Never rejects. */
  getScreenData(lastActiveCouponDate?: string | null) {
    return this.load.refresh(lastActiveCouponDate ?? undefined);
  }

  /** Flips the heart of a liked coupon. It stays in the list, so a second press likes it again. */
  toggleCouponLikeFlow(couponTypeId: number | string) {
    const coupon = this.findLiked(couponTypeId);
    if (!coupon) return;

    const isLike = !coupon.isLike;
    coupon.isLike = isLike;
    void this.toggleLikeServer(coupon.couponTypeId, isLike, (wasLiked) => {
      // A reload may have replaced the record meanwhile.
      (this.findLiked(couponTypeId) ?? coupon).isLike = wasLiked;
    });
    sendAnalyticsEvent(analyticsEvents.MY_COUPONS_LIKE_PRESSED, {
      couponTypeId,
      isLike,
      isFitCredit: coupon.isFitCredit,
    });
  }

  /** Tells the server of a flipped heart. After a failure `putBack` gets the value that the server holds. */
  toggleLikeServer(couponTypeId: number, isLike: boolean, putBack: (isLike: boolean) => void) {
    return this.likes.send(couponTypeId, isLike, putBack);
  }

  setLikedCouponsArray(list: CouponType[]) {
    this.likedCouponsArray = list;
  }

  setActivatedCouponsArray(list: ActivatedCoupon[], isAppend = false) {
    this.activatedCouponsArray = isAppend ? [...this.activatedCouponsArray, ...list] : list;
  }

  setSelectedActiveCoupon(couponId: number | string) {
    this.selectedActiveCouponId = couponId;
  }

  setModalAfterPurchaseCouponIsVisible(isVisible: boolean) {
    this.isModalAfterPurchaseCouponVisible = isVisible;
  }

  setIsModalCouponPurchaseSuccess(isVisible: boolean) {
    this.isModalCouponPurchaseSuccess = isVisible;
  }

  setFullAddress(deliveryInfo: DeliveryInfo | undefined) {
    this.selectedDeliveryInfo = deliveryInfo;
  }

  private findLiked(couponTypeId: number | string) {
    return this.likedCouponsArray.find((coupon) => String(coupon.couponTypeId) === String(couponTypeId));
  }
}
