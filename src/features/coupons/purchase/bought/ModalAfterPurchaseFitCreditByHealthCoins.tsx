/*
 * Confirms that fit credit was loaded, listing the balance before, the amount loaded and the new
 * total. The three amounts come straight from the purchase result and none is computed from the
 * others, so each row can be missing on its own. The button and the backdrop both call `onClose`.
 */
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import type { PurchaseResult } from '../contract';
import { PurchasePicture } from '../look/PurchasePicture';
import { DetailRows } from './DetailRows';

interface Props extends Pick<PurchaseResult, 'fitCreditTotalBeforeLoad' | 'fitCreditToLoad' | 'fitCreditTotal'> {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Only a missing amount gives undefined. Zero still becomes a text that starts with ₪, so its row
 * survives the truthiness filter in `DetailRows`, which a bare 0 would not.
 */
const toShekels = (amount: number | undefined) => (amount == null ? undefined : `₪${formatWithCommas(amount)}`);

/** Tells that coins became fit credit, with the amounts that are known. */
export function ModalAfterPurchaseFitCreditByHealthCoins({ isVisible, onClose, ...amounts }: Props) {
  const details = [
    { title: t('CouponInfo:ModalAfterPurchaseFitCredit.before'), text: toShekels(amounts.fitCreditTotalBeforeLoad) },
    { title: t('CouponInfo:ModalAfterPurchaseFitCredit.loaded'), text: toShekels(amounts.fitCreditToLoad) },
    { title: t('CouponInfo:ModalAfterPurchaseFitCredit.total'), text: toShekels(amounts.fitCreditTotal) },
  ];
  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={<PurchasePicture name="fitCreditImg" />}
      title={t('CouponInfo:ModalAfterPurchaseFitCredit.title')}
      description={t('CouponInfo:ModalAfterPurchaseFitCredit.description')}
      bottomComponent={<DetailRows details={details} />}
      okText={t('CouponInfo:ModalAfterPurchase.okButton')}
      testIdOkBtn="fitCreditOk"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
}
