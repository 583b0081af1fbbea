import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';

/** The liked-coupons screen. Its list is that of `storeMyCoupons`, which a coupon's page refreshes when it closes. */
export class LikedCouponsStore {
  readonly load = new Load(
    'getScreenData store liked coupons',
    () => httpCall('screens/mycoupons/getData', { locationCoord: this.rootStore.userInfoStore.locationCoord }),
    ({ likedCoupons }) => this.rootStore.screens.storeMyCoupons.setLikedCouponsArray(likedCoupons ?? []),
  );

  constructor(readonly rootStore: RootStore) {}

  get likedCouponsArray() {
    return this.rootStore.screens.storeMyCoupons.likedCouponsArray;
  }

  onMount() {
    void this.load.run();
  }

  /**
   * The card stays until the next visit, with an empty heart: a slip can be undone, and the second of two quick taps does
   * not meet the card that would have moved up.
   */
  readonly unlikeTheCoupon = (couponTypeId: number) =>
    this.rootStore.screens.storeMyCoupons.toggleCouponLikeFlow(couponTypeId);
}

export const [LikedCouponsStoreProvider, useLikedCouponsStore] = createStoreContext(
  (rootStore) => new LikedCouponsStore(rootStore),
);
