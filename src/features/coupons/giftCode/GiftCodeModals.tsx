/*
 * Two popups that show how sending a gift code ended. Both read the store of the surrounding
 * GiftCodeStoreProvider and appear when it holds a gift or an error text; closing them goes back
 * through the store, so neither keeps its own visibility.
 */
import { observer } from 'mobx-react-lite';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { openShareForRefferer } from '../referral/openShareForRefferer';
import { giftCodeTypes } from './contract';
import { getGiftCodeLook } from './giftCodeLook';
import { GiftPicture } from './GiftPicture';
import { useGiftCodeStore } from './StoreGiftCode';

/**
 * The element type includes undefined so that includes() accepts a gift whose giftCodeType may be
 * absent; such a gift gets the plain title.
 */
const JOINING_TYPES: (number | undefined)[] = [
  giftCodeTypes.GIFT_CODE_TYPE_REGISTRATION,
  giftCodeTypes.GIFT_CODE_TYPE_REFERRAL,
];

/** Tells what a code gave. Someone who was invited is offered to invite friends in turn. */
export const GiftCodePopup = observer(function GiftCodePopup() {
  const { gift, closePopup, rootStore } = useGiftCodeStore();
  if (!gift) return null;
  const { giftCodeType, coins, invitation } = gift;

  // OK closes the popup and leaves for home, while a press on the backdrop closes it and stays on
  // the screen.
  function goHome() {
    closePopup();
    navigateToHomeNew();
  }

  // The popup is mounted only while there is a gift, hence the constant isVisible. A gift of 0
  // coins still gets a description; only undefined leaves it out. Without a referral code nothing
  // is spread in, so the modal gets no invite action.
  return (
    <SimpleModal
      isVisible
      isFromGiftCodePopup
      giftCodeType={giftCodeType}
      mainImage={
        <GiftPicture
          name="giftCodeAccepted"
          picture={getGiftCodeLook(rootStore.userInfoStore.segmentId).giftCodeSuccessImg}
        />
      }
      title={t(JOINING_TYPES.includes(giftCodeType) ? 'more:giftCodePopup.title.welcome' : 'more:giftCodePopup.title')}
      description={coins === undefined ? undefined : t('more:giftCodePopup.coins', { coins: formatWithCommas(coins) })}
      okText={t('more:giftCodePopup.ok')}
      testIdOkBtn="giftCodeOk"
      onOkPress={goHome}
      onBackdropPress={closePopup}
      {...(invitation?.referralCode && {
        cancelText: t('more:giftCodePopup.invite'),
        testID: 'giftCodeInvite',
        onCancelPress: () => openShareForRefferer(invitation),
      })}
    />
  );
});

/**
 * Stays mounted, unlike the popup above, and is shown by the error text: null and an empty text
 * both hide it.
 */
export const ModalGiftCodeErrors = observer(function ModalGiftCodeErrors() {
  const { errorText, setErrorText, rootStore } = useGiftCodeStore();
  const { segmentId } = rootStore.userInfoStore;
  // Clearing the text is what hides the modal, so the button and the backdrop both do just that.
  const close = () => setErrorText(null);
  return (
    <SimpleModal
      isVisible={Boolean(errorText)}
      mainImage={<GiftPicture name="giftCodeRefused" picture={getGiftCodeLook(segmentId).giftCodeErrorImg} />}
      title={t('more:giftCodeErrorsTitle.noButt', null, segmentId)}
      description={errorText}
      okText={t('more:giftCodeErrors.noButt')}
      testIdOkBtn="merovaModalGiftCodeBtn"
      onOkPress={close}
      onBackdropPress={close}
    />
  );
});
