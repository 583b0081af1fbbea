import { appTypes, getAppType } from '@/core/appTypes';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { uncover } from '@/navigation/actions';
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

/** Another purchase, over which the page of this one was opened: from a basket's suggestion or from a notification. */
const UNFINISHED = [routes.DELIVERY_FORM, routes.MULTI_COUPON_PURCHASE_SCREEN, routes.PURCHASE_WITH_CREDIT_CARD];

/** Goes home, or back to a purchase that is waiting beneath. */
function goOn({ params }: OrderStore) {
  if (!uncover(routes.COUPON_INFO_NEW, UNFINISHED, { orderedAlone: params.couponTypeId })) navigateToHomeNew();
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
