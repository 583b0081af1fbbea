import { observable } from 'mobx';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { BoughtCoupon } from '../purchase/contract';

/** The gift codes of an outside online shop, which the server gives only when their coupon is opened. */
export class ShopCodes {
  private readonly fetching = observable.set<string>();
  // Kept apart from the coupons: a list that is loaded again comes without the codes.
  private readonly codes = observable.map<string, string>();

  isFetching(coupon: BoughtCoupon | undefined): boolean {
    return coupon !== undefined && this.fetching.has(String(coupon.couponId));
  }

  /** The coupon with its code, as far as it is known. */
  fillIn<Coupon extends BoughtCoupon>(coupon: Coupon): Coupon {
    const code = this.codes.get(String(coupon.couponId));
    return code && !coupon.activationCode ? { ...coupon, activationCode: code } : coupon;
  }

  /** Fetches the code of a shop coupon that has none yet. Never rejects. */
  async addAmazonCouponCode(coupon: BoughtCoupon): Promise<void> {
    const { couponId, isAmazonCoupon } = coupon;
    if (!isAmazonCoupon || this.fillIn(coupon).activationCode || this.isFetching(coupon)) return;
    this.fetching.add(String(couponId));
    try {
      const { code } = await httpCall('getAmazonCodeByCoupon', { couponId });
      if (!code) throw new Error('The answer has no code.');
      this.codes.set(String(couponId), code);
    } catch (error) {
      logException(error, 'addAmazonCouponCode');
      showFailureToast(error, 'MyActiveCoupons:card:amazonCode:failed');
    } finally {
      this.fetching.delete(String(couponId));
    }
  }
}
