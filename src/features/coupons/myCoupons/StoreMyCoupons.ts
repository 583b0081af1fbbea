import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { FlipQueue } from '@/core/state/FlipQueue';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import { isOver } from '../active/isOver';
import { ShopCodes } from '../active/ShopCodes';
import type { CouponType } from '../catalogue/couponType';
import { sendLike } from '../likes/sendLike';
import { isOrder } from '../purchase/bought/isOrder';
import { CouponPurchases } from '../purchase/CouponPurchases';
import type { ActivatedCoupon } from './contract';

/** The coupon types that the user liked and the coupons that they bought. */
export class StoreMyCoupons {
  likedCouponsArray: CouponType[] = [];
  activatedCouponsArray: ActivatedCoupon[] = [];

  selectedActiveCouponId: number | string | undefined = undefined;
  /** The modal of the selected coupon. */
  modal: 'order' | 'coupon' | null = null;

  /** When the lists were last looked at: without a connection, too, a coupon that has ended counts as expired. */
  asOf = Date.now();

  readonly load = new Load(
    'getScreenData store my coupons',
    async (lastActiveCouponDate?: string) => {
      const { locationCoord } = this.rootStore.userInfoStore;
      const answer = await httpCall('screens/mycoupons/getData', { locationCoord, lastActiveCouponDate });
      return { ...answer, isAppend: Boolean(lastActiveCouponDate) };
    },
    ({ likedCoupons, activatedCoupons = [], isAppend }) => {
      this.couponPurchases.noteListed(activatedCoupons);
      this.setLikedCouponsArray(likedCoupons ?? []);
      const further = isAppend ? [] : this.findFurther(activatedCoupons);
      this.setActivatedCouponsArray([...activatedCoupons, ...further], isAppend);
      if (further.length === 0) this.hasMore = activatedCoupons.length > 0;
    },
  );

  readonly shopCodes = new ShopCodes();
  readonly couponPurchases: CouponPurchases;

  /** Kept as it was: a reload brings the first page alone, and must not close an older coupon at the till. */
  private openedCoupon: ActivatedCoupon[] = [];
  private hasMore = false;
  private firstPageSize = 0;
  /** The last request asked for a further page. */
  private isPaging = false;
  private readonly likes = new FlipQueue();

  constructor(readonly rootStore: RootStore) {
    this.couponPurchases = new CouponPurchases(rootStore);
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get isFetching() {
    return this.load.isFetching;
  }

  get activePurchasedCouponsArray() {
    return this.activatedCouponsArray.filter((coupon) => this.isActive(coupon));
  }

  get expiredCouponsArray() {
    return this.activatedCouponsArray.filter((coupon) => !this.isActive(coupon));
  }

  get selectedActiveCoupon() {
    const known = [...this.activatedCouponsArray, ...this.openedCoupon];
    const coupon = known.find(({ couponId }) => isSameId(couponId, this.selectedActiveCouponId));
    return coupon && this.shopCodes.fillIn(coupon);
  }

  get lastActiveCouponDate() {
    return this.activatedCouponsArray.at(-1)?.used_at ?? null;
  }

  /** The paging props of a `List` of the bought coupons. */
  get paging() {
    const loadMore = () => void this.getScreenData(this.lastActiveCouponDate);
    return {
      onEndReached: this.hasMore && !this.isFetching ? loadMore : undefined,
      isLoadingMore: this.isPaging && this.isFetching,
      onRetryMore: this.isPaging && this.load.error ? loadMore : undefined,
    };
  }

  /** Reloads both lists, or with a date appends the bought coupons that follow it. Never rejects. */
  getScreenData(lastActiveCouponDate?: string | null) {
    this.isPaging = Boolean(lastActiveCouponDate);
    this.asOf = Date.now();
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
    return this.likes.send(String(couponTypeId), isLike, () => sendLike(couponTypeId, isLike), putBack);
  }

  setLikedCouponsArray(list: CouponType[]) {
    // A record may come without the flag, and its heart would then like it again.
    this.likedCouponsArray = list.map((coupon) => ({ ...coupon, isLike: true }));
  }

  setActivatedCouponsArray(list: ActivatedCoupon[], isAppend = false) {
    this.activatedCouponsArray = isAppend ? [...this.activatedCouponsArray, ...list] : list;
  }

  setSelectedActiveCoupon(couponId: number | string) {
    this.selectedActiveCouponId = couponId;
  }

  async openPurchasedCoupon(coupon: ActivatedCoupon) {
    this.openedCoupon = [coupon];
    this.setSelectedActiveCoupon(coupon.couponId);
    this.modal = isOrder(coupon) ? 'order' : 'coupon';
    this.report(analyticsEvents.MY_COUPONS_ACTIVATED_COUPONS_LIST);
    await this.shopCodes.addAmazonCouponCode(coupon);
  }

  closeModal(eventName?: string) {
    this.modal = null;
    if (eventName) this.report(eventName);
  }

  private isActive(coupon: ActivatedCoupon) {
    const { isActiveCouponTypeExpireDate, isActiveDuration } = coupon;
    return Boolean(isActiveCouponTypeExpireDate && isActiveDuration) && !isOver(coupon, this.asOf);
  }

  private report(eventName: string) {
    const { activationType, couponTypeId } = this.selectedActiveCoupon ?? {};
    sendAnalyticsEvent(eventName, { activationType, couponTypeId });
  }

  /** The coupons of further pages. A return loads the first one alone, and must not take them from who has scrolled there. */
  private findFurther(firstPage: ActivatedCoupon[]): ActivatedCoupon[] {
    const isWholeList = firstPage.length < this.firstPageSize;
    this.firstPageSize = Math.max(firstPage.length, this.firstPageSize);
    const isIn = (page: ActivatedCoupon[], id: number) => page.some(({ couponId }) => isSameId(couponId, id));
    const last = this.activatedCouponsArray.findIndex(({ couponId }) => isIn(firstPage.slice(-1), couponId));
    if (isWholeList || last < 0) return [];
    return this.activatedCouponsArray.slice(last + 1).filter(({ couponId }) => !isIn(firstPage, couponId));
  }

  private findLiked(couponTypeId: number | string) {
    return this.likedCouponsArray.find((coupon) => isSameId(coupon.couponTypeId, couponTypeId));
  }
}
