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
import type { PopupProps, PopupTable } from './HomePopups';
import { simplePopup } from './simplePopup';

/** A gift to everybody, when the community has grown to a round number. */
const UsersAmountGiftModal = observer(function UsersAmountGiftModal({ onClose }: PopupProps) {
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

/** Tell the user of a gift that is theirs, or that has run out. */
export const giftPopups: PopupTable = {
  isRegistrationGiftModalVisible: simplePopup(({ screens: { storeHome } }) => ({
    mainImage: <EditionPicture name="modalRegistrationGiftImg" />,
    title: t('home:registrationGift.title'),
    description: t('home:registrationGift.description'),
    okText: t('home:gift.button'),
    testIdOkBtn: 'registrationGiftOkBtn',
    onOkPress: () => onPressRegistrationGiftOk(storeHome),
  })),

  isRegistrationGiftOutOfStockModalVisible: simplePopup(() => ({
    mainImage: <EditionPicture name="modalRegistrationGiftOutOfStockImg" />,
    title: t('home:registrationGift.outOfStock.title'),
    description: t('home:registrationGift.outOfStock.description'),
    okText: t('common:button.okButton'),
    testIdOkBtn: 'registrationGiftOutOfStockOkBtn',
  })),

  isUsersAmountGiftModalVisible: UsersAmountGiftModal,

  isFreeInitialCoinsModalVisible: simplePopup(({ screens: { storeHome } }) => ({
    mainImage: <Illustration pictures={[images.coinsImage, partyPopper]} />,
    title: t('home:freeInitialCoins.title', {
      coins: formatCoins(storeHome.freeInitialCoinsPopupParams?.freeInitialCoins),
    }),
    description: t('home:freeInitialCoins.description'),
    okText: t('home:freeInitialCoins.button'),
    testIdOkBtn: 'freeInitialCoinsOkBtn',
  })),
};
