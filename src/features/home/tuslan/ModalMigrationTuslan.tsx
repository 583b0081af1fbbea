/*
 * Draws the registration gift popup that Tuslan's popup table uses instead of a shared one. Its
 * `isVisible` is constant, so whoever renders it decides when it is on screen. The store supplies
 * the flag for the extra note, and the OK press is handed to the gift action with `storeHome`.
 */
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TitleBigTuslan } from '@/ui/text/texts';
import { onPressRegistrationGiftOk } from '../popups/giftActions';
import type { PopupProps } from '../popups/HomePopups';
import { useHomeTuslanStore } from './HomeTuslanStore';

/** Tuslan's registration gift, with a note for members of the earlier app. */
export const ModalMigrationTuslan = observer(function ModalMigrationTuslan({ onClose }: PopupProps) {
  // The store does not change this flag while the gift popup is open, so a refresh in the
  // background cannot add or remove the note while it is being read.
  const { isShowMigrationModal, rootStore } = useHomeTuslanStore();
  // The running state also drives the button's loading look. A backdrop press goes straight to
  // `onClose` and does not run this action.
  const accept = useOneAtATime('homeTuslan - onPressOkRecivedRegistrationGift', onPressRegistrationGiftOk);
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[wrappedGift, partyPopper]} />}
      title={t('home:registrationGift.title')}
      description={t('home:registrationGift.description')}
      additionalTextLines={
        isShowMigrationModal && (
          <TitleBigTuslan fontSize={16}>{t('MigrationModal:Tuslan.migrationNote')}</TitleBigTuslan>
        )
      }
      okText={t('MigrationModal:Tuslan.okButton')}
      testIdOkBtn="registrationGiftOkBtn"
      onOkPress={() => accept.run(rootStore.screens.storeHome)}
      isLoading={accept.isRunning}
      onBackdropPress={onClose}
    />
  );
});
