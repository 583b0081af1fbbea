import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { MEROVA_WARNING_RED } from '@/editions/colors';
import { TextMed } from '../text/texts';

/** The red line of the MEROVA edition's purchase confirmation; nothing in the other editions. */
export function DremwellWarning({ isDonation = false }) {
  if (getAppType() !== appTypes.MEROVA) return null;
  return (
    <TextMed isCentered fontSize={14} color={MEROVA_WARNING_RED}>
      {t(`CouponInfo:ModalConfirmPurchase.dremwellWarning${isDonation ? '.donation' : ''}`)}
    </TextMed>
  );
}
