import type { PurchaseRefusal } from '../contract';
import { purchaseErrorCodes as codes } from '../purchaseErrorCodes';
import type { StoreCouponInfo } from '../StoreCouponInfo';

const refusalsByCode = {
  [codes.ERROR_TYPE_NOT_ENOUGH_COINS]: 'notEnoughCoins',
  [codes.ERROR_TYPE_OUT_OF_STOCK]: 'outOfStock',
  [codes.ERROR_TYPE_PURCHASE_LIMIT_REACHED]: 'purchaseError',
  [codes.ERROR_TYPE_PURCHASE_CRITETION]: 'criterionNotMet',
  [codes.ERROR_TYPE_ALREADY_PURCHASED_COUPON_TYPE]: 'alreadyPurchased',
  [codes.ERROR_TYPE_PURCHASE_NOT_TUSLAN_USER]: 'notEligibleTuslan',
  [codes.ERROR_TYPE_PURCHASE_NOT_HALVREN]: 'notEligibleHalvren',
  [codes.ERROR_TYPE_PURCHASE_HALVREN_NOT_ALLOWED_TO_PURCHASE]: 'notEligibleHalvren',
  [codes.ERROR_TYPE_BLOCKED_FOR_SEGMENT_BUSINESS]: 'blocked',
  [codes.ERROR_TYPE_OUT_OF_BUDGET]: 'outOfBudget',
  [codes.ERROR_TYPE_PERSONAL_DETAILS_REQUIRED]: 'personalDetails',
  [codes.ERROR_TYPE_FAR_FROM_STORE]: 'farOrNoLocation',
} as const;

/** The modals that say why a purchase cannot go on. */
export type Refusal = (typeof refusalsByCode)[keyof typeof refusalsByCode] | 'basketFailed' | 'error';

const refusals: Partial<Record<number, Refusal>> = refusalsByCode;

/** Whether a code has words of its own: what it says is true of the offer or the user, not of one order. */
export const isExplained = (errorCode: number) => errorCode in refusals;

/** Keeps what the server said, and opens the modal of its code; the general one for a code that has none. */
export function checkErrorCode(store: StoreCouponInfo, errorCode: number, extra: PurchaseRefusal) {
  const refusal = refusals[errorCode] ?? 'error';
  store.isModalConfirmPurchaseVisible = false;
  store.extraInfo = extra;
  store.criterionInfo = extra.criterionInfo ?? {};
  store.modalFarOrNoLocationProximityResultIsFar = refusal === 'farOrNoLocation';

  const isAboutCriterion = refusal === 'criterionNotMet' || refusal === 'alreadyPurchased';
  if (isAboutCriterion && extra.criterionInfo?.isMeetsCriterion) return;
  store.openModalSoon(() => {
    store.refusal = refusal;
  });
}
