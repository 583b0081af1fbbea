import { isOver } from '../../active/isOver';
import type { BoughtCoupon, CouponUsage } from '../contract';
import { getWarningsText } from '../getWarningsText';

export const CODE_PLACEHOLDER = '<couponcode>';

/**
 * Puts the code in the link's first placeholder. A link that is only the placeholder is the code itself, and one that
 * still waits for its code leads nowhere.
 */
function fillCouponCode(link: string | null | undefined, code: string | null | undefined) {
  if (!code) return link?.includes(CODE_PLACEHOLDER) ? undefined : link;
  if (!link) return link;
  return link === CODE_PLACEHOLDER ? code : link.replace(CODE_PLACEHOLDER, () => encodeURIComponent(code));
}

type Source = Pick<CouponUsage, 'activationType'> & Partial<BoughtCoupon>;

/** What `ModalAfterPurchaseCoupon` shows of a bought coupon. */
export const getAfterPurchaseProps = (coupon: Source) => ({
  couponTitle: coupon.couponTitle,
  businessName: coupon.businessName,
  businessLogo: coupon.businessLogo,
  businessPhone: coupon.businessPhone,
  displayAttributes: coupon.displayAttributes,
  activationType: coupon.activationType,
  activationTypeAttributes: coupon.activationTypeAttributes,
  activationCode: coupon.activationCode,
  externalLink: fillCouponCode(coupon.externalLink, coupon.activationCode),
  couponWarning: coupon.couponWarning || getWarningsText(coupon.couponWarnings, 'isShowAfterPurchase').join('\n'),
  endAtISOstring: coupon.endAtISOstring,
  hasEnded: isOver(coupon, Date.now()),
  instructionText: coupon.instructionText,
});

export type AfterPurchaseCoupon = ReturnType<typeof getAfterPurchaseProps>;

export interface AfterPurchaseProps extends AfterPurchaseCoupon {
  isVisible: boolean;
  /** The code is still on its way; until it comes, the button does nothing. */
  isFetchingCouponCode?: boolean;
  /** After the button has done its work. Like `onPressClose`, it hides the modal. */
  onPressOk: () => void;
  onPressClose: () => void;
  onPressPhoneCall?: () => void;
}

/** Some coupons' code is a web address, which is opened and never read. */
export const getIsLinkTheCode = ({ externalLink, activationCode }: AfterPurchaseCoupon) =>
  (externalLink || '') === (activationCode || '');
