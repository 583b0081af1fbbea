/*
 * Turns a coupon's warnings into the texts for one place; a null list gives an empty array, and
 * warnings without a text are dropped.
 */
import { t } from '@/core/i18n/t';
import { type CouponWarning, couponWarningTypes, type WarningPlace } from './contract';

function toText({ name, text }: CouponWarning) {
  if (name === couponWarningTypes.FREE_TEXT) return text;
  if (name === couponWarningTypes.PERMISSION_GIVE_TUSLAN_PERSONAL_AND_PURCHASE_INFORMATION)
    return t('couponInfo:warnings.tuslanConsent');
  return undefined;
}

/**
 * Warnings without a `sort` go last. The sorting works on the array that `filter` made, so the
 * caller's list keeps its order.
 */
const rankOf = ({ sort }: CouponWarning) => sort ?? Number.MAX_SAFE_INTEGER;

/** The texts of the warnings that belong in a place, in the server's order. */
export const getWarningsText = (warnings: CouponWarning[] | null | undefined, place: WarningPlace): string[] =>
  (warnings ?? [])
    .filter((warning) => warning[place])
    .sort((first, second) => rankOf(first) - rankOf(second))
    .flatMap((warning) => toText(warning) || []);
