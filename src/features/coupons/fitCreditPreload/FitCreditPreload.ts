import { makeAutoObservable } from 'mobx';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { CouponType } from '../catalogue/couponType';

/** Opens a list's coupons, and first explains those that are paid with fit credit. */
export class FitCreditPreload {
  modalPreloadFitCreditIsVisible = false;
  modalPreloadFitCreditIsVisibleCouponTypeId: number | undefined = undefined;

  /** `originAfterModal` is the one of `performanceDataForBusinessOrigins` with which the modal opens the coupon. */
  constructor(private readonly originAfterModal: number) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  openCoupon({ couponTypeId, isFitCredit }: Pick<CouponType, 'couponTypeId' | 'isFitCredit'>, origin: number) {
    if (!isFitCredit) return navigate(routes.COUPON_INFO_NEW, { couponTypeId, origin });
    this.modalPreloadFitCreditIsVisibleCouponTypeId = couponTypeId;
    this.modalPreloadFitCreditIsVisible = true;
  }

  onPressModalPreLoadFitCreditOk() {
    const couponTypeId = this.modalPreloadFitCreditIsVisibleCouponTypeId;
    this.modalPreloadFitCreditIsVisible = false;
    if (couponTypeId !== undefined) navigate(routes.COUPON_INFO_NEW, { couponTypeId, origin: this.originAfterModal });
  }

  onPressModalPreLoadFitCreditCancel() {
    this.modalPreloadFitCreditIsVisible = false;
  }
}
