import { appTypes, getAppType } from '@/core/appTypes';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';

/** The store of a screen on which a product is ordered. */
export interface OrderStore {
  readonly rootStore: RootStore;
  isModalCouponPurchaseSuccessVisible: boolean;
  isModalCouponByBraddelVisible: boolean;
}

const PARTNER_POPUP_DELAY_MILLISEC = 500;

/** Closes the order's summary and goes home; Halvren's members pass the partner's popup on the way. */
export function leaveAfterOrder(store: OrderStore) {
  store.isModalCouponPurchaseSuccessVisible = false;
  const isHalvren = getAppType() === appTypes.HALVREN && store.rootStore.userInfoStore.segmentId === HALVREN_SEGMENT_ID;
  if (!isHalvren || !settings.HALVREN_PARTNER_POPUP_URL) return navigateToHomeNew();
  setTimeout(() => {
    store.isModalCouponByBraddelVisible = true;
  }, PARTNER_POPUP_DELAY_MILLISEC);
}

export function closePartnerPopup(store: OrderStore) {
  store.isModalCouponByBraddelVisible = false;
  navigateToHomeNew();
}
