import confettiBall from 'fluentui-emoji/icons/flat/confetti-ball.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import partyingFace from 'fluentui-emoji/icons/flat/partying-face.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { images } from '@/editions/pictures/images';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { useStoreHome } from '../store/useStoreHome';
import { confirmUsersAmountGift, onPressRegistrationGiftOk } from './giftActions';
import type { PopupProps } from './HomePopups';

export function RegistrationGiftModal({ onClose }: PopupProps) {
  const storeHome = useStoreHome();
  return (
    <SimpleModal
      isVisible
      mainImage={<EditionPicture name="modalRegistrationGiftImg" />}
      title={t('home:registrationGift.title')}
      description={t('home:registrationGift.description')}
      okText={t('home:gift.button')}
      testIdOkBtn="registrationGiftOkBtn"
      onOkPress={() => onPressRegistrationGiftOk(storeHome)}
      onBackdropPress={onClose}
    />
  );
}

export function RegistrationGiftOutOfStockModal({ onClose }: PopupProps) {
  return (
    <SimpleModal
      isVisible
      mainImage={<EditionPicture name="modalRegistrationGiftOutOfStockImg" />}
      title={t('home:registrationGift.outOfStock.title')}
      description={t('home:registrationGift.outOfStock.description')}
      okText={t('common:button.okButton')}
      testIdOkBtn="registrationGiftOutOfStockOkBtn"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
}

/** A gift to everybody, when the community has grown to a round number. */
export const UsersAmountGiftModal = observer(function UsersAmountGiftModal({ onClose }: PopupProps) {
  const storeHome = useStoreHome();
  const confirm = useOneAtATime('confirmUsersAmountGift', confirmUsersAmountGift);
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[partyingFace, wrappedGift, confettiBall]} />}
      title={t('home:usersAmountGift.title')}
      description={t('home:usersAmountGift.description')}
      okText={t('home:gift.button')}
      testIdOkBtn="usersAmountGiftOkBtn"
      onOkPress={() => confirm.run(storeHome)}
      isLoading={confirm.isRunning}
      onBackdropPress={onClose}
    />
  );
});

export const FreeInitialCoinsModal = observer(function FreeInitialCoinsModal({ onClose }: PopupProps) {
  const coins = formatCoins(useStoreHome().freeInitialCoinsPopupParams?.freeInitialCoins);
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[images.coinsImage, partyPopper]} />}
      title={t('home:freeInitialCoins.title', { coins })}
      description={t('home:freeInitialCoins.description')}
      okText={t('home:freeInitialCoins.button')}
      testIdOkBtn="freeInitialCoinsOkBtn"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
});
