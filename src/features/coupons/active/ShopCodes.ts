import { observable } from 'mobx';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { showToast } from '@/ui/toast/showToast';
import type { BoughtCoupon } from '../purchase/contract';

/** The gift codes of an outside online shop, which the server gives only when their coupon is opened. */
export class ShopCodes {
  private readonly fetching = observable.set<number>();

  isFetching(coupon: BoughtCoupon | undefined): boolean {
    return coupon !== undefined && this.fetching.has(coupon.couponId);
  }

  /** Writes the code into a shop coupon that has none yet. Never rejects. */
  async addAmazonCouponCode(coupon: BoughtCoupon): Promise<void> {
    const { couponId, isAmazonCoupon, activationCode } = coupon;
    if (!isAmazonCoupon || activationCode || this.isFetching(coupon)) return;
    this.fetching.add(couponId);
    try {
      coupon.activationCode = (await httpCall('getAmazonCodeByCoupon', { couponId })).code;
    } catch (error) {
      logException(error, 'addAmazonCouponCode');
      showToast(t('MyActiveCoupons:card:amazonCode:failed'));
    } finally {
      this.fetching.delete(couponId);
    }
  }
}
