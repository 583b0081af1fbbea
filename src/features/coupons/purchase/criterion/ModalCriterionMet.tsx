import { observer } from 'mobx-react-lite';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { openAfterPurchaseModal } from '../afterPurchaseLogic';
import { PurchasePicture } from '../look/PurchasePicture';
import { type StoreCouponInfo, useCouponInfoStore } from '../StoreCouponInfo';
import { type CriterionInfo, criterionTypes } from './contract';

function getAchievement({ criterionType, criterionSteps, daysSuccession: days, daysRange }: CriterionInfo) {
  const steps = formatSteps(criterionSteps);
  if (criterionType === criterionTypes.AMOUNT_STEPS && criterionSteps && days && days > 1)
    return t('couponInfo:modalCriterionMet.amountSteps', { steps, days });
  if (criterionType === criterionTypes.SUM_STEPS_IN_DAYS && criterionSteps && daysRange)
    return t('couponInfo:modalCriterionMet.sumStepsInDays', { steps, days: daysRange });
  return t('couponInfo:modalCriterionMet.description');
}

function showCoupon(store: StoreCouponInfo) {
  store.isModalCriterionMetVisible = false;
  openAfterPurchaseModal(store);
}

/** Congratulates on a finished challenge. The coupon is already bought, so every way out leads to it. */
export const ModalCriterionMet = observer(function ModalCriterionMet() {
  const store = useCouponInfoStore();
  return (
    <SimpleModal
      isVisible={store.isModalCriterionMetVisible}
      mainImage={<PurchasePicture name="victoryFlagImg" />}
      title={t('couponInfo:modalCriterionMet.title')}
      description={getAchievement(store.criterionInfo)}
      okText={t('couponInfo:modalCriterionMet.okButton')}
      testIdOkBtn="criterionMetOk"
      onOkPress={() => showCoupon(store)}
      onBackdropPress={() => showCoupon(store)}
    />
  );
});
