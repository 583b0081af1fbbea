import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isToday } from '@/core/format/dates';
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
      const isEmpty = activatedCoupons.length === 0;
      const further = isAppend ? [] : this.findFurther(activatedCoupons);
      this.setActivatedCouponsArray([...activatedCoupons, ...further], isAppend);
      if (further.length === 0) this.hasMore = !isEmpty;
      if (isAppend && !isEmpty) this.pagedAt = Date.now();
      if (isAppend || isEmpty) this.isPageDue = false;
    },
  );

  readonly shopCodes = new ShopCodes();
  readonly couponPurchases: CouponPurchases;

  /** Kept as it was: a reload brings the first page alone, and must not close an older coupon at the till. */
  private openedCoupon: ActivatedCoupon[] = [];
  private hasMore = false;
  /** When a further page last came. */
  private pagedAt = 0;
  /** A further page was asked for, and has yet to come. */
  private isPageDue = false;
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
      isLoadingMore: this.isPageDue && this.isFetching,
      onRetryMore: this.isPageDue && this.load.error ? loadMore : undefined,
    };
  }

  /** Reloads both lists, or with a date appends the bought coupons that follow it. Never rejects. */
  async getScreenData(lastActiveCouponDate?: string | null): Promise<void> {
    if (lastActiveCouponDate) this.isPageDue = true;
    this.asOf = Date.now();
    const isWritten = await this.load.refresh(lastActiveCouponDate ?? undefined);
    // A list asks for a page only once, also if that failed, or was overtaken by a return.
    if (isWritten && this.isPageDue) await this.getScreenData(this.lastActiveCouponDate);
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

  /**
   * What is in sight below the first page. A return loads that page alone, and must not take the rest from whoever has
   * scrolled there, until the day is over.
   */
  private findFurther(firstPage: ActivatedCoupon[]): ActivatedCoupon[] {
    const end = Date.parse(firstPage.at(-1)?.used_at ?? '');
    if (!isToday(this.pagedAt)) return [];
    return this.activatedCouponsArray.filter(
      ({ couponId, used_at }) =>
        Date.parse(used_at) < end && !firstPage.some((coupon) => isSameId(coupon.couponId, couponId)),
    );
  }

  private findLiked(couponTypeId: number | string) {
    return this.likedCouponsArray.find((coupon) => isSameId(coupon.couponTypeId, couponTypeId));
  }
}
