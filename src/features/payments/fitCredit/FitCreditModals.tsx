import ladder from 'fluentui-emoji/icons/flat/ladder.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { ModalNotEligibleUserTuslan } from '@/features/help/notEligible/ModalNotEligibleUserTuslan';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Popups } from '@/ui/overlay/Popups';
import { loadFitBalanceErrors as errors } from './contract';
import { useFitCreditStore, type StoreFitCredit } from './StoreFitCredit';

const notices = [
  { name: 'alreadyHaveCredit', picture: images.CreditCardIcon },
  { name: 'noCredit', picture: images.emptyWallet },
  { name: 'loadLevels', picture: ladder },
] as const;

const EXPLAINED_ERRORS = [
  errors.LIMITATION_AMOUNT,
  errors.LIMITATION_LOADS_COUNT,
  errors.NOT_IN_PERIOD,
  errors.NO_MORE_LOADS,
] as const;

function describeFailure({ errorCode, limit }: StoreFitCredit['failure']) {
  const code = EXPLAINED_ERRORS.find((explained) => explained === errorCode) ?? 'general';
  const reason = t(`FitCredit:failure.${code}`);
  if (limit == null) return reason;
  return `${reason} ${t('FitCredit:failure.limit', { limit: code === errors.LIMITATION_AMOUNT ? `₪${limit}` : limit })}`;
}

export const FitCreditModals = observer(function FitCreditModals() {
  const store = useFitCreditStore();
  const closing = {
    okText: t('FitCredit:ModalOverloadFitCredit.buttonconfirm'),
    onOkPress: store.closeModal,
    onBackdropPress: store.closeModal,
    testIdOkBtn: 'fitCreditModalOk',
  };
  return (
    <Popups>
      {notices.map(({ name, picture }) => (
        <SimpleModal
          key={name}
          isVisible={store.modal === name}
          mainImage={<Illustration pictures={[picture]} size={130} />}
          title={t(`FitCredit:${name}.title`)}
          description={t(`FitCredit:${name}.description`)}
          {...closing}
        />
      ))}
      <SimpleModal
        isVisible={store.modal === 'failedLoad'}
        mainImage={<Illustration pictures={[images.groupRun]} size={130} />}
        title={t('FitCredit:ModalOverloadFitCredit.title1')}
        description={describeFailure(store.failure)}
        {...closing}
      />
      <ModalNotEligibleUserTuslan
        isVisible={store.modal === 'notEligible'}
        onClose={store.closeModal}
        mailSubject={t('couponInfo:modalNotEligibleUser.errorPopup.tuslan.subject')}
      />
    </Popups>
  );
});
