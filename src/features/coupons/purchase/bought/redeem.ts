import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getPhoneLink } from '@/core/links/buildLinks';
import { getAddress, getWebAddress, openLink } from '@/core/links/openLink';
import { LOG_LEVEL_WARN, logException, sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID, type SegmentId, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { convertAppTypeToSegment } from '@/editions/segments';
import { clipboard } from '@/platform/sharing';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import {
  type AfterPurchaseCoupon,
  type AfterPurchaseProps,
  CODE_PLACEHOLDER,
  getIsLinkTheCode,
} from './afterPurchaseProps';

const { CODE, LINK, CODE_AND_LINK, CODE_AND_PHONE_CALL, DELIVERY } = activationTypeCodes;

export function getButtonText(coupon: AfterPurchaseCoupon): string {
  const plainText = t(coupon.hasEnded ? 'common:button.okButton' : 'CouponInfo:ModalAfterPurchase.okButton');
  // A button that promised a way and led nowhere would seem broken.
  if (isLinkMissing(coupon)) return plainText;
  const ownText = coupon.activationTypeAttributes?.afterPurchaseButtonText;
  if (ownText) return ownText;
  // A link may also lead to a chat or a call.
  const isSite = getWebAddress(coupon.externalLink) !== undefined;
  switch (coupon.activationType) {
    case LINK:
      return t(
        getIsLinkTheCode(coupon) || !isSite
          ? 'CouponInfo:ModalAfterPurchase.redirectNew'
          : 'CouponInfo:ModalAfterPurchase.redirect',
      );
    case CODE_AND_LINK:
      return t(`CouponInfo:ModalAfterPurchase.${isSite ? 'redirectWithCode' : 'openWithCode'}`);
    case CODE_AND_PHONE_CALL:
      if (getIsCorvenaOrg()) return t('CorvenaOrg:CouponInfo:ModalAfterPurchase.phoneCallCoupon.okButton');
      return t('CouponInfo:ModalAfterPurchase.phoneCallCoupon.okButton', null, convertAppTypeToSegment());
    case DELIVERY:
      return t('CouponInfo:ModalAfterPurchase.redirect');
    default:
      return plainText;
  }
}

export const hasLink = (activationType: number) => activationType === LINK || activationType === CODE_AND_LINK;

/** Whether the button is to open a link: the business's site, or its phone number. */
const isOpening = (activationType: number) =>
  hasLink(activationType) || activationType === DELIVERY || activationType === CODE_AND_PHONE_CALL;

/** Where the button leads. */
const getLink = ({ activationType, externalLink, businessPhone }: AfterPurchaseCoupon) =>
  activationType === CODE_AND_PHONE_CALL ? getPhoneLink(businessPhone) : getAddress(externalLink);

const isLinkMissing = (coupon: AfterPurchaseCoupon) => isOpening(coupon.activationType) && !getLink(coupon);

/** Whether the button opens the coupon itself, so that nobody needs to read its code. In a chat or a call it is asked for. */
export function isOpenedByLink(coupon: AfterPurchaseCoupon): boolean {
  const { activationType, externalLink } = coupon;
  const address = isOpening(activationType) && getLink(coupon);
  if (!address) return false;
  // A code such as "happy.birthday" may only look like a site's name.
  if (getIsLinkTheCode(coupon))
    return address === externalLink?.trim() && (activationType === LINK || getAppType() === appTypes.MEROVA);
  return activationType === LINK && getWebAddress(externalLink) !== undefined;
}

/** How to use the coupon; empty where the segment's coupons explain themselves, and while the way is missing. */
export function getTextBody(coupon: AfterPurchaseCoupon, segmentId: SegmentId | undefined): string {
  const { activationType, activationCode } = coupon;
  if (segmentId === TUSLAN_APP_SEGMENT_ID) return '';
  if (activationType === CODE || activationType === CODE_AND_PHONE_CALL)
    return activationCode ? t('CouponInfo:ModalAfterPurchase.bodyCode') : '';
  return hasLink(activationType) && getWebAddress(coupon.externalLink) && segmentId !== HALVREN_SEGMENT_ID
    ? t('CouponInfo:ModalAfterPurchase.bodyLink', null, segmentId)
    : '';
}

function logMissingLink({ activationType, activationCode, externalLink, businessPhone }: AfterPurchaseCoupon) {
  // The link may hold the code, which must not reach the log.
  const withoutCode = activationCode
    ? externalLink
        ?.replaceAll(activationCode, CODE_PLACEHOLDER)
        .replaceAll(encodeURIComponent(activationCode), CODE_PLACEHOLDER)
    : externalLink;
  const extra = { activationType, externalLink: withoutCode, businessPhone };
  sendLog('externalLink is null', getRootStore().userInfoStore.userId, extra, LOG_LEVEL_WARN);
}

/** The modal's button: opens the coupon's link or dials its business, and closes the modal. */
export async function redeem(props: AfterPurchaseProps): Promise<void> {
  const { activationType, activationCode } = props;
  if (props.isFetchingCouponCode) return;
  if (isLinkMissing(props)) logMissingLink(props);
  else if (isOpening(activationType)) {
    if (activationType === CODE_AND_LINK && activationCode) await copyCode(activationCode);
    void openLink(getLink(props));
    if (activationType === CODE_AND_PHONE_CALL) props.onPressPhoneCall?.();
  }
  props.onPressOk();
}

async function copyCode(code: string) {
  try {
    await clipboard.copy(code);
  } catch (error) {
    logException(error, 'copy coupon code');
    showFailureToast(error);
  }
}
