/*
 * Thanks for a donation in a simple modal with a single outcome, as the button and the backdrop
 * both call `onOkPress`.
 */
import { t } from '@/core/i18n/t';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { PurchasePicture } from '../look/PurchasePicture';

interface Props {
  isVisible: boolean;
  /** Also a tap beside the modal. */
  onOkPress: () => void;
  isLoading?: boolean;
}

/** The thanks for a donation, in every edition. */
export function ModalAfterPurchaseDonationMerova(props: Props) {
  // The props are spread first, so the values set after them win; `isLoading` reaches the modal
  // only through this spread.
  return (
    <SimpleModal
      {...props}
      mainImage={<PurchasePicture name="donationThanksImg" />}
      title={t('CouponInfo:ModalAfterPurchaseDonationMerova.title')}
      description={t('CouponInfo:ModalAfterPurchaseDonationMerova.description')}
      okText={t('CouponInfo:ModalAfterPurchaseDonationMerova.okButton')}
      testIdOkBtn="donationOk"
      onBackdropPress={props.onOkPress}
    />
  );
}
