import confettiBall from 'fluentui-emoji/icons/flat/confetti-ball.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import partyingFace from 'fluentui-emoji/icons/flat/partying-face.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Illustration } from '@/ui/images/Illustration';
import { confirmUsersAmountGift, onPressRegistrationGiftOk } from './giftActions';
import type { PopupTable } from './HomePopups';
import { sendingPopup, simplePopup } from './simplePopup';

/** Tell the user of a gift that is theirs, or that has run out. */
export const giftPopups: PopupTable = {
  isRegistrationGiftModalVisible: sendingPopup(
    'onPressRegistrationGiftOk',
    ({ screens }) => onPressRegistrationGiftOk(screens.storeHome),
    () => ({
      mainImage: <EditionPicture name="modalRegistrationGiftImg" />,
      title: t('home:registrationGift.title'),
      description: t('home:registrationGift.description'),
      okText: t('home:gift.button'),
      testIdOkBtn: 'registrationGiftOkBtn',
    }),
  ),

  isRegistrationGiftOutOfStockModalVisible: simplePopup(() => ({
    mainImage: <EditionPicture name="modalRegistrationGiftOutOfStockImg" />,
    title: t('home:registrationGift.outOfStock.title'),
    description: t('home:registrationGift.outOfStock.description'),
    okText: t('common:button.okButton'),
    testIdOkBtn: 'registrationGiftOutOfStockOkBtn',
  })),

  // To everybody, when the community has grown to a round number.
  isUsersAmountGiftModalVisible: sendingPopup(
    'confirmUsersAmountGift',
    ({ screens }) => confirmUsersAmountGift(screens.storeHome),
    () => ({
      mainImage: <Illustration pictures={[partyingFace, wrappedGift, confettiBall]} />,
      title: t('home:usersAmountGift.title'),
      description: t('home:usersAmountGift.description'),
      okText: t('home:gift.button'),
      testIdOkBtn: 'usersAmountGiftOkBtn',
    }),
  ),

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
