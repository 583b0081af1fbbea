import { appTypes, getAppType } from '@/core/appTypes';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { returnTo } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';

/** The store of a screen on which a product is ordered. */
export interface OrderStore {
  readonly rootStore: RootStore;
  isModalCouponPurchaseSuccessVisible: boolean;
  isModalCouponByBraddelVisible: boolean;
  readonly params: { couponTypeId: number };
}

const PARTNER_POPUP_DELAY_MILLISEC = 500;

/** Goes home, or back to the basket whose suggestion was ordered from its own page. */
function goOn({ params }: OrderStore) {
  const isInBasket = returnTo(routes.MULTI_COUPON_PURCHASE_SCREEN, { orderedAlone: params.couponTypeId });
  if (!isInBasket) navigateToHomeNew();
}

/** Closes the order's summary and goes on; Halvren's members pass the partner's popup on the way. */
export function leaveAfterOrder(store: OrderStore) {
  store.isModalCouponPurchaseSuccessVisible = false;
  const isHalvren = getAppType() === appTypes.HALVREN && store.rootStore.userInfoStore.segmentId === HALVREN_SEGMENT_ID;
  if (!isHalvren || !settings.HALVREN_PARTNER_POPUP_URL) return goOn(store);
  setTimeout(() => {
    store.isModalCouponByBraddelVisible = true;
  }, PARTNER_POPUP_DELAY_MILLISEC);
}

export function closePartnerPopup(store: OrderStore) {
  store.isModalCouponByBraddelVisible = false;
  goOn(store);
}
