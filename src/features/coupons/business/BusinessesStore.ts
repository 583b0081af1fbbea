import { makeAutoObservable, observableRef } from 'mobx';
import {
  fetchCouponTypesFailed,
  fetchCouponTypesStarting,
  fetchCouponTypesSucceeded,
} from '@/core/actions/slices/couponTypes';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import { getCouponPlace } from '../cards/locationLine';
import type { Business } from '../catalogue/contract';
import { getBusinessLogo, getCouponPhoto, type CouponType } from '../catalogue/couponType';
import { mergePage } from '../lists/CouponList';

type CouponTypes = NonNullable<AnswerOf<'screens/couponTypes/getData'>['couponTypes']>;

/** As much of a business as one of its coupon types tells. */
const describeBusiness = (item: CouponType) => ({
  name: item.businessName,
  description: item.description,
  location: getCouponPlace(item),
  image_url: getBusinessLogo(item),
  biz_pic_url: getCouponPhoto(item),
});

/** The businesses whose pages were opened. Their coupon types go to the action store. */
export class BusinessesStore {
  businessesById: Record<number, Business> = {};

  private readonly load = new Load(
    'fetchBusiness',
    (businessId: number) => this.requestAllPages(businessId),
    ({ business, couponTypes }) => {
      this.businessesById = { ...this.businessesById, [business.business_id]: business };
      const { business_id } = business;
      const records = couponTypes.map(({ couponTypeId, couponTitle: title, coins = 0, priceInCurrency, steps }) => [
        couponTypeId,
        { coupon_type_id: couponTypeId, business_id, title, coins, priceInCurrency, steps },
      ]);
      this.rootStore.reduxStore.dispatch(fetchCouponTypesSucceeded(Object.fromEntries(records)));
    },
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, businessesById: observableRef }, { autoBind: true });
  }

  get status() {
    return this.load.status;
  }

  get error() {
    return this.load.error;
  }

  /** For a user who comes back to the business's page. */
  catchUp(businessId: number) {
    if (this.load.isOld()) void this.load.refresh(businessId);
  }

  async fetchBusiness(businessId: number) {
    const { dispatch } = this.rootStore.reduxStore;
    dispatch(fetchCouponTypesStarting());
    await this.load.run(businessId);
    if (this.status === 'failed') dispatch(fetchCouponTypesFailed());
  }

  // The page orders the coupons by price, so it needs them all.
  private async requestAllPages(businessId: number) {
    const { locationCoord } = this.rootStore.userInfoStore;
    const ask = (pageNumber: number | null) =>
      httpCall('screens/couponTypes/getData', { businessId, locationCoord, pageNumber });

    const first = await ask(null);
    let couponTypes: CouponTypes = first.couponTypes ?? [];
    for (let page = 1, known = 0; couponTypes.length > known; page++) {
      known = couponTypes.length;
      couponTypes = mergePage(couponTypes, (await ask(page)).couponTypes ?? []);
    }
    const described = couponTypes[0] && describeBusiness(couponTypes[0]);
    return { couponTypes, business: { ...described, ...first.business, business_id: businessId } };
  }
}
